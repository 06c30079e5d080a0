import { Refusal } from '../server/refusal';
import type { Clock } from '../world/clock';
import type { RegionWorld } from '../world/regionWorld';
import type { Scene } from './frames';
import { faceMessageOf, POSES, type PoseName } from './poses';

export const HOTSPOT_PASSWORD = '20481632';
const SERVICE = '00000077-0000-1000-8000-00805f9b34fb';
const CHARACTERISTIC = '00000079-0000-1000-8000-00805f9b34fb';
const START = 'start_deployment';
const STOP = 'stop_deployment_mode';
const HEIGHTS = /^set-camera-height(-([1-9]\d{0,2}|1000)){3}$/;
const STREAM_CHANGE = /^change-stream-(driver|road|combined)$/;

/** The driver of a freshly linked camera sits outside the box for so long. */
const SETTLING_TIME = 4000;

export type Facing = 'driver' | 'road';
type BluetoothStep = 'advertising' | 'connected' | 'discovered';

interface Advertisement {
  id: string;
  localName?: string;
}

/** One camera's time in deployment mode. */
export class Deployment {
  private stream = 'driver';
  private linkedAt?: number;
  private pose?: PoseName;
  private readonly ending = new AbortController();
  /** Aborted when the camera leaves deployment mode, and with it its hotspot. */
  readonly ended = this.ending.signal;

  constructor(private readonly clock: Clock) {}

  link(): void {
    this.linkedAt ??= this.clock.now();
  }

  setPose(pose: PoseName): void {
    this.pose = pose;
  }

  private currentPose(): PoseName {
    const hasSettled = this.linkedAt !== undefined && this.clock.now() - this.linkedAt >= SETTLING_TIME;
    return this.pose ?? (hasSettled ? 'ahead' : 'away');
  }

  private shows = (facing: Facing) => this.stream === facing || this.stream === 'combined';

  sceneOf(facing: Facing): Scene {
    if (!this.shows(facing)) return 'standby';
    return facing === 'road' ? 'road' : this.currentPose();
  }

  /** What the camera has to say about the driver now. */
  faceMessage(): string | undefined {
    const pose = this.currentPose();
    return this.shows('driver') && pose !== 'silent' ? faceMessageOf(POSES[pose]) : undefined;
  }

  /** False for what is no command. */
  obey(command: string): boolean {
    const stream = STREAM_CHANGE.exec(command)?.[1];
    if (stream) this.stream = stream;
    if (command === STOP) this.end();
    return stream !== undefined || command === STOP || HEIGHTS.test(command);
  }

  end(): void {
    this.ending.abort();
  }
}

/** Every camera of the registers, as one phone meets them. Each step of the link unlocks the next. */
export class Cameras {
  /** What the cameras were told, over Bluetooth and the WebSocket, the latest last. */
  readonly commands: string[] = [];
  /** By serial number, which is also a camera's Bluetooth id. */
  private readonly steps = new Map<string, BluetoothStep>();
  private readonly deployments = new Map<string, Deployment>();
  private lastJoined?: Deployment;

  constructor(
    private readonly regions: readonly RegionWorld[],
    private readonly clock: Clock,
  ) {}

  /**
   * Devices that the app must pass over come first, and each camera twice. One that was left in deployment mode is
   * among them, so that an abandoned installation can begin again.
   */
  scan(service: string): Advertisement[] {
    if (service !== SERVICE) throw new Refusal(400, 'no camera advertises this service');
    const serials = new Set(this.regions.flatMap(({ devices }) => devices.cameras.map(({ imei }) => imei)));
    for (const serial of serials) this.steps.set(serial, 'advertising');
    const cameras = [...serials].map((serial) => ({ id: serial, localName: serial }));
    const lookalikes = [...serials]
      .filter((serial) => serial !== serial.toLowerCase())
      .map((serial) => ({ id: `lookalike-${serial}`, localName: serial.toLowerCase() }));
    return [
      { id: 'nameless' },
      { id: 'radio', localName: 'Cab radio' },
      ...lookalikes,
      ...cameras,
      ...cameras,
    ];
  }

  private advance(id: string, from: BluetoothStep, to: BluetoothStep): void {
    const step = this.steps.get(id);
    if (step !== from) throw new Refusal(409, step ? `the camera is ${step}, not ${from}` : 'not a camera');
    this.steps.set(id, to);
  }

  connect(id: string): void {
    this.advance(id, 'advertising', 'connected');
  }

  discover(id: string): void {
    this.advance(id, 'connected', 'discovered');
  }

  write(id: string, service: string, characteristic: string, bytes: number[]): void {
    if (service !== SERVICE || characteristic !== CHARACTERISTIC) {
      throw new Refusal(400, 'no such characteristic');
    }
    if (!Buffer.from(bytes).equals(Buffer.from(START))) throw new Refusal(400, 'not the start command');
    this.advance(id, 'discovered', 'discovered');
    this.commands.push(START);
    this.deployments.get(id)?.end();
    this.deployments.set(id, new Deployment(this.clock));
  }

  /** A phone may cancel a connection that never came about. */
  disconnect(id: string): void {
    if (this.steps.has(id)) this.steps.set(id, 'advertising');
  }

  /** False when no such hotspot is up, which a lost start command leads to. */
  join(ssid: string, password: string): boolean {
    if (password !== HOTSPOT_PASSWORD) throw new Refusal(403, 'wrong password');
    const deployment = this.deployments.get(ssid);
    if (!deployment || deployment.ended.aborted) return false;
    this.lastJoined = deployment;
    return true;
  }

  /** The camera on whose hotspot the phone is. */
  get joined(): Deployment | undefined {
    return this.lastJoined?.ended.aborted ? undefined : this.lastJoined;
  }
}
