import { createHmac, timingSafeEqual } from 'node:crypto';

/** Tokens, codes and signatures: different for each seed, and always the same for one. */
export class Secrets {
  private readonly counts = new Map<string, number>();

  constructor(private readonly seed: string) {}

  sign(text: string): string {
    return createHmac('sha256', this.seed).update(text).digest('base64url');
  }

  isSigned(text: string, signature: string): boolean {
    const expected = Buffer.from(this.sign(text));
    const given = Buffer.from(signature);
    return expected.length === given.length && timingSafeEqual(expected, given);
  }

  /** The next token of a kind. */
  token(kind: string): string {
    const count = (this.counts.get(kind) ?? 0) + 1;
    this.counts.set(kind, count);
    return this.sign(`${kind}:${count}`);
  }

  /** Four digits. */
  code(): string {
    const digits = Buffer.from(this.token('code'), 'base64url').readUInt32BE() % 10_000;
    return String(digits).padStart(4, '0');
  }
}
