import type { Market, User } from '../data/model';
import { type Fields, readFields, type Values } from './fields';
import type { Received } from './received';
import { refuse } from './refuse';

type None = Record<never, never>;
type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
type Line = `${Method} /${string}`;
type Names<L> = L extends `${string}{${infer Name}}${infer Rest}` ? Name | Names<Rest> : never;
type Path<L> = {
  [Name in Exclude<Names<L>, 'user'>]: Name extends 'id' | `${string}Id` ? number : string;
};

/**
 * What the function of a call receives: the signed-in user, the market, and the checked values of path, query
 * and body.
 */
export interface Ask<Me, L, Query extends Fields, Body extends Fields> {
  me: Me;
  market: Market;
  path: Path<L>;
  query: Values<Query>;
  body: Values<Body>;
  /** See `Received`. */
  work: Promise<void> | undefined;
}

export interface Call {
  method: string;
  path: string;
  takes: { query?: Fields; body?: Fields };
  answer(received: Received, path: Record<string, string>, market: Market): unknown;
}

function whoAsks({ headers }: Received, market: Market): User {
  const token = /^Bearer (.+)$/.exec(headers.authorization ?? '')?.[1];
  const user = market.users.get(market.sessions.get(token ?? '') ?? -1);
  if (!user) throw refuse(401, 'Sign in first');
  user.lastActivity = new Date();
  return user;
}

/** `user` and `buyer` in a body may only be the id of the signed-in user. */
function mustBeMine({ user, buyer }: { user?: unknown; buyer?: unknown }, me: User | undefined) {
  const ids = [user, buyer].filter((value) => typeof value === 'number' || typeof value === 'string');
  if (me && ids.some((id) => Number(id) !== me.id)) throw refuse(403, 'The body has the id of another user');
}

function pathValues(path: Record<string, string>, me: User | undefined) {
  const values = Object.entries(path).map(([name, value]) => {
    if (name === 'user' && value !== String(me?.id)) throw refuse(403, 'This belongs to another user');
    if (!/^id$|Id$|^user$/.test(name)) return [name, value];
    if (!/^\d{1,15}$/.test(value)) throw refuse(404, 'Not found');
    return [name, Number(value)];
  });
  return Object.fromEntries(values);
}

function declare<Me>(asker: (received: Received, market: Market) => User | undefined) {
  /**
   * Declares one call of the API. `{user}` in the path has to be the id of the signed-in user. Values of the
   * path whose name is "id" or ends in "Id" are numbers, all others are strings. A returned value is sent
   * with status 200, undefined as 204, a Response unchanged.
   */
  return <const L extends Line, Query extends Fields = None, Body extends Fields = None>(
    line: L,
    takes: { query?: Query; body?: Body },
    answer: (ask: Ask<Me, L, Query, Body>) => unknown,
  ): Call => {
    const [method, path] = line.split(' ') as [string, string];
    return {
      method,
      path,
      takes,
      answer(received, found, market) {
        const me = asker(received, market);
        const values = pathValues(found, me);
        if (received.fault) throw received.fault;
        const body = received.body ?? {};
        if (takes.body && (typeof body !== 'object' || Array.isArray(body))) {
          throw refuse(400, 'The body must be an object');
        }
        mustBeMine(body, me);
        return answer({
          me: me as Me,
          market,
          path: values as Path<L>,
          query: readFields(takes.query ?? ({} as Query), received.query),
          body: readFields(takes.body ?? ({} as Body), body as object),
          work: received.work,
        });
      },
    };
  };
}

/** For signed-in users only. */
export const member = declare<User>(whoAsks);
/** For everybody. If a token is sent, it must be valid, and `me` is its user. */
export const anyone = declare<User | undefined>((received, market) =>
  received.headers.authorization ? whoAsks(received, market) : undefined,
);
/** For everybody. A token is ignored. */
export const open = declare<undefined>(() => undefined);
