import type { Clock } from './clock';
import type { Secrets } from './secrets';

const MINUTE = 60_000;
const LIFETIME = 10 * MINUTE;
const CODES_PER_PERIOD = 3;
const WRONG_TRIES = 3;

const RESEND_LIMIT = 'OTP resend requests limit reached. Please try again after 10 minutes';
const TRY_LIMIT = 'Too many attempts. Please try again after 10 minutes';

interface Exchange {
  startedAt: number;
  sent: number;
  wrongTries: number;
  /** Gone once it has been accepted. */
  code?: string;
}

/** Codes sent by text message: three within ten minutes, three wrong tries, and each is accepted once. */
export class OneTimeCodes {
  private readonly exchanges = new Map<string, Exchange>();
  private readonly messages = new Map<string, string>();
  /** The phone that was written to last. */
  lastSent?: { phone: string; at: number };

  constructor(
    private readonly clock: Clock,
    private readonly secrets: Secrets,
  ) {}

  /** The exchange under way; a phone starts afresh after ten minutes. */
  private exchangeOf(phone: string): Exchange {
    const known = this.exchanges.get(phone);
    if (known && this.clock.now() - known.startedAt < LIFETIME) return known;
    const fresh = { startedAt: this.clock.now(), sent: 0, wrongTries: 0 };
    this.exchanges.set(phone, fresh);
    return fresh;
  }

  /** Sends a code to a phone (calling code and number, digits only) or tells which limit has been reached. */
  send(phone: string): { limit?: string } {
    const exchange = this.exchangeOf(phone);
    if (exchange.wrongTries >= WRONG_TRIES) return { limit: TRY_LIMIT };
    if (exchange.sent >= CODES_PER_PERIOD) return { limit: RESEND_LIMIT };
    exchange.sent += 1;
    exchange.code = this.secrets.code();
    this.messages.set(phone, `Marsolv OTP - ${exchange.code} is your one-time code. Don't share it.`);
    this.lastSent = { phone, at: this.clock.now() };
    return {};
  }

  check(phone: string, code: string): { accepted: boolean; limit?: string } {
    const exchange = this.exchangeOf(phone);
    if (exchange.wrongTries >= WRONG_TRIES) return { accepted: false, limit: TRY_LIMIT };
    if (exchange.code !== undefined && exchange.code === code) {
      exchange.code = undefined;
      return { accepted: true };
    }
    exchange.wrongTries += 1;
    return exchange.wrongTries < WRONG_TRIES ? { accepted: false } : { accepted: false, limit: TRY_LIMIT };
  }

  /** The last text message that a phone got. */
  lastMessage(phone: string): string | undefined {
    return this.messages.get(phone);
  }
}
