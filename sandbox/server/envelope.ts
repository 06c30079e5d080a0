/** The body of every answer; some endpoints put their data beside `result`. */
export interface Envelope {
  status: { code: number; msg: unknown; err?: string };
  [field: string]: unknown;
}

export const ok = (data: Record<string, unknown> = {}): Envelope => ({
  status: { code: 200, msg: 'OK' },
  ...data,
});

export const fail = (code: number, msg: unknown, data: Record<string, unknown> = {}): Envelope => ({
  status: { code, msg },
  ...data,
});

export const sessionExpired = () => fail(12000, 'Session expired');
export const noSuchUser = () => ({ code: '12005', msg: 'User does not exist' });
