import type { FastifyRequest } from 'fastify';
import { z } from 'zod';
import { mayUse } from '../world/access';
import type { Person } from '../world/people';
import type { RegionWorld } from '../world/regionWorld';
import type { Session } from '../world/sessions';
import { type Envelope, fail, sessionExpired } from './envelope';
import { readQuery } from './query';
import { Refusal } from './refusal';

/** An answer that is a file instead of an envelope. */
export class FileAnswer {
  constructor(
    readonly contentType: string,
    readonly body: Uint8Array,
    /** The name that it suggests for itself. */
    readonly fileName?: string,
  ) {}
}

export type Answer = Envelope | FileAnswer;

export interface Call<Query, Body> {
  region: RegionWorld;
  /** The variable parts of the path. */
  params: Record<string, string>;
  query: Query;
  body: Body;
  token?: string;
  accountId?: string;
  /** Scheme, host and port that the client reached this back end by. */
  origin: string;
  client: { ip: string; deviceType: string; timeZone?: string; userAgent?: string };
}

type Handler<Query, Body> = (call: Call<Query, Body>) => Answer | Promise<Answer>;
type Request = FastifyRequest<{ Params: Record<string, string> }>;

/** One request that the back end understands, and nothing beside it. */
export interface Endpoint {
  method: 'GET' | 'POST';
  /** Below the region's base URL; ":name" stands for a variable part. */
  path: string;
  handle(request: Request, region: RegionWorld): Promise<Answer>;
}

/** No parameters besides the session token and the account id. */
export const noQuery = z.strictObject({});
export const noBody = z.undefined();

/** Turns what has arrived into what the endpoint works with. */
type Schema<Value> = z.ZodType<Value, z.ZodTypeDef, unknown>;

function read<Value>(what: string, schema: Schema<Value>, value: unknown): Value {
  const { success, data, error } = schema.safeParse(value);
  if (success) return data;
  const problems = error.issues.map(({ path, message }) => `${[what, ...path].join('.')}: ${message}`);
  throw new Refusal(400, problems.join('; '));
}

const headerText = (value: string | string[] | undefined) => (typeof value === 'string' ? value : undefined);

export const post = <Query, Body>(
  path: string,
  querySchema: Schema<Query>,
  bodySchema: Schema<Body>,
  answer: Handler<Query, Body>,
): Endpoint => ({
  method: 'POST',
  path,
  async handle(request, region) {
    const { token, acc_id, ...query } = readQuery(request.url);
    if (Array.isArray(token)) throw new Refusal(400, '"token" is sent twice');
    return answer({
      region,
      params: request.params,
      query: read('query', querySchema, query),
      body: read('body', bodySchema, request.body ?? undefined),
      token: token ?? headerText(request.headers['marsolv-user-token']),
      // Clients that add the account to an address that names one already send it twice; the last one counts.
      accountId: [acc_id].flat().at(-1) || undefined,
      origin: `${request.protocol}://${request.host}`,
      client: {
        ip: request.ip,
        userAgent: request.headers['user-agent'],
        deviceType: headerText(request.headers['marsolv-session-type']) ?? 'unknown',
        timeZone: headerText(request.headers['marsolv-user-tz']),
      },
    });
  },
});

export const get = <Query>(
  path: string,
  query: Schema<Query>,
  answer: Handler<Query, undefined>,
): Endpoint => ({ ...post(path, query, noBody, answer), method: 'GET' });

export interface SignedInCall<Query, Body> extends Call<Query, Body> {
  session: Session;
  person: Person;
}

/** Lets only signed-in people through, and only to accounts that are open to them. */
export const signedIn =
  <Query, Body>(
    answer: (call: SignedInCall<Query, Body>) => Answer | Promise<Answer>,
  ): Handler<Query, Body> =>
  (call) => {
    if (!call.token) throw new Refusal(200, 'no session token', sessionExpired());
    const session = call.region.sessions.use(call.token);
    const person = session && call.region.personById(session.personId);
    if (!session || !person) return sessionExpired();
    // Someone without an account of their own stands in for it by their own id.
    const isOwnId = call.accountId === person.record.id;
    if (call.accountId && !isOwnId && !mayUse(person, call.accountId)) {
      return fail(403, 'No access to this account');
    }
    return answer({ ...call, session, person });
  };
