import type { PoseName } from './camera/poses';
import type { Notice } from './routes/notices';
import type { Fault } from './server/faults';
import type { Sandbox } from './startSandbox';

/** A running sandbox, and what a test may do to it. */
export class SandboxControl {
  readonly url: string;
  readonly sampleUsers: Sandbox['sampleUsers'];

  constructor({ url, sampleUsers }: Sandbox) {
    this.url = url;
    this.sampleUsers = sampleUsers;
  }

  private async send(method: 'GET' | 'POST' | 'DELETE', path: string, body?: object) {
    const response = await fetch(`${this.url}control/${path}`, {
      method,
      headers: body && { 'content-type': 'application/json' },
      body: body && JSON.stringify(body),
    });
    if (!response.ok) throw new Error(`The sandbox refused ${path}: ${await response.text()}`);
    return response.json();
  }

  /** Makes requests whose address contains `path` go wrong: `fail('vehicle/getlist', { status: 500, times: 1 })`. */
  async fail(path: string, fault: Omit<Fault, 'path'>): Promise<void> {
    await this.send('POST', 'faults', { path, ...fault });
  }

  /** Ends all faults. */
  async recover(): Promise<void> {
    await this.send('DELETE', 'faults');
  }

  /** Cuts the live feed's connections and refuses new ones, or lets them in again. */
  async cutFeed(cut = true): Promise<void> {
    await this.send('POST', 'feed', { cut });
  }

  /** Ends a user's sessions, as an operator or another device would. */
  async endSessions(username: string): Promise<void> {
    await this.send('POST', 'expire', { username });
  }

  /** Gives a user's account so many more geofences, along the roads. */
  async addGeofences(username: string, count: number): Promise<void> {
    await this.send('POST', 'geofences', { username, count });
  }

  /** Puts a notice above everybody's screens for a day; the app reads it at its next start. */
  async announce(notice: Notice): Promise<void> {
    await this.send('POST', 'notices', notice);
  }

  /** The code in the last text message that went to a phone; digits only, with the calling code. */
  async readCode(phone: string): Promise<string> {
    return (await this.send('GET', `messages/${phone}`)).code;
  }

  /** The size in bytes of each stored file whose name begins so. */
  async listObjects(prefix: string): Promise<Record<string, number>> {
    return this.send('GET', `objects?${new URLSearchParams({ prefix })}`);
  }

  /** Seats the driver whom the camera that is being installed sees. */
  async setCameraPose(pose: PoseName): Promise<void> {
    await this.send('POST', 'camera/pose', { pose });
  }

  /** What the dash cameras have been told, the latest last. */
  async listCameraCommands(): Promise<string[]> {
    return this.send('GET', 'camera/commands');
  }

  /** Pushes a user's newest notification of a kind again. Rejects when their phone isn't registered or they don't get it. */
  async sendPush(username: string, kind: string): Promise<void> {
    await this.send('POST', 'push', { username, kind });
  }

  async moveClock(milliseconds: number): Promise<void> {
    await this.send('POST', 'clock', { forward: milliseconds });
  }

  async setClock(time: number): Promise<void> {
    await this.send('POST', 'clock', { now: time });
  }

  /** The requests that no correct client sends, each with what was wrong. */
  async listRefusals(): Promise<string[]> {
    return this.send('GET', 'refusals');
  }
}
