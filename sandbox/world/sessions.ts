/*
 * Keeps a region's sign-ins in memory, looked up by token. Blocked sign-ins have a map of their
 * own, so a temporary token never opens a session. The methods hand out the stored session objects
 * themselves, not copies, so later activity shows in them.
 */
import type { Clock } from './clock';
import type { Secrets } from './secrets';

export interface Session {
  id: string;
  token: string;
  personId: string;
  deviceType: string;
  lastActivity: number;
  place: { ip: string; city?: string; region?: string };
}

type Device = Pick<Session, 'deviceType' | 'place'>;

/** Who is signed in where. */
export class Sessions {
  private readonly byToken = new Map<string, Session>();
  /** Temporary tokens of blocked sign-ins, each good for one try. */
  private readonly blocked = new Map<string, string>();

  constructor(
    private readonly clock: Clock,
    private readonly secrets: Secrets,
  ) {}

  /**
   * Doesn't check maxSessions; a caller who wants the limit kept has to count with of first.
   * RegionWorld passes an earlier lastActivity for sample devices.
   */
  open(personId: string, device: Device, lastActivity = this.clock.now()): Session {
    const token = this.secrets.token('session');
    const session = { id: token.slice(0, 12), token, personId, lastActivity, ...device };
    this.byToken.set(token, session);
    return session;
  }

  /** The session behind a token, which counts as active now. */
  use(token: string): Session | undefined {
    const session = this.byToken.get(token);
    if (session) session.lastActivity = this.clock.now();
    return session;
  }

  of(personId: string): Session[] {
    return [...this.byToken.values()].filter((session) => session.personId === personId);
  }

  end(sessions: readonly Session[]): void {
    for (const { token } of sessions) this.byToken.delete(token);
  }

  /**
   * Works on the array that of has built, so deleting doesn't disturb the walk.
   */
  endAll(personId: string): Session[] {
    const ended = this.of(personId);
    this.end(ended);
    return ended;
  }

  block(personId: string): string {
    const temporaryToken = this.secrets.token('blocked');
    this.blocked.set(temporaryToken, personId);
    return temporaryToken;
  }

  /**
   * Deleted on reading, so a second try gets undefined, just like an unknown token.
   */
  takeBlocked(temporaryToken: string): string | undefined {
    const personId = this.blocked.get(temporaryToken);
    this.blocked.delete(temporaryToken);
    return personId;
  }
}
