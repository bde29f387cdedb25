import type { UserId } from '@/ids';

import type { ServerContext } from '../context';
import type { Fields } from './fields';
import type { Reply } from './reply';

export type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

type ParamsOf<Path extends string> = Path extends `${string}:${infer Name}/${infer Rest}`
  ? Name | ParamsOf<Rest>
  : Path extends `${string}:${infer Name}`
    ? Name
    : never;

export interface UploadedFile {
  field: string;
  name: string;
  type: string;
  bytes: Buffer;
}

/** One request, as its handler sees it. */
export interface Call<Params extends string = string, User = UserId> {
  readonly server: ServerContext;
  /** Who asks; null in an open route when nobody is signed in. */
  readonly userId: User;
  readonly params: Readonly<Record<Params, string>>;
  readonly query: URLSearchParams;
  /** The JSON object, or the texts of a multipart form. */
  readonly body: Fields;
  readonly files: readonly UploadedFile[];
  readonly headers: Readonly<Record<string, string | undefined>>;
  readonly language: 'en' | 'zh-CN';
  /** The address by which the caller reached this server, for locations in replies. */
  readonly origin: string;
  /** Fields that ride on top of the JSON reply, whatever it is. */
  readonly extras: Record<string, unknown>;
}

export type Handler<Params extends string, User> = (
  call: Call<Params, User>,
) => Reply | Promise<Reply>;

export interface Route {
  readonly method: Method;
  readonly path: string;
  readonly open: boolean;
  readonly handle: Handler<string, UserId | null>;
  /** Answers a delivery that was dealt with before; without it, that is an empty success. */
  readonly repeat?: Handler<string, UserId | null>;
}

/** A route for signed-in users. `:name` in the path is a parameter: `${ENDPOINTS.FOLLOW}/:userId`. */
export const route = <Path extends string>(
  method: Method,
  path: Path,
  handle: Handler<ParamsOf<Path>, UserId>,
  repeat?: Handler<string, UserId>,
): Route => ({
  method,
  path,
  open: false,
  // The server never calls a route that isn't open without a user.
  handle: (call) => handle(call as Call<ParamsOf<Path>>),
  repeat: repeat && ((call) => repeat(call as Call)),
});

/** A route that needs no sign-in. */
export const openRoute = <Path extends string>(
  method: Method,
  path: Path,
  handle: Handler<ParamsOf<Path>, UserId | null>,
): Route => ({ method, path, open: true, handle });

export interface RouteMatch {
  route: Route;
  params: Record<string, string>;
}

/** The route that fits best: "/words/difficult/all" goes before "/words/difficult/:wordId". */
export function matchRoute(
  routes: readonly Route[],
  method: string,
  path: string,
): RouteMatch | null {
  let best: RouteMatch | null = null;
  for (const candidate of routes) {
    if (candidate.method !== method) continue;
    const params = matchPath(candidate.path, path);
    if (params && (!best || Object.keys(params).length < Object.keys(best.params).length))
      best = { route: candidate, params };
  }
  return best;
}

function matchPath(pattern: string, path: string): Record<string, string> | null {
  const wanted = pattern.split('/');
  const given = path.split('/');
  if (wanted.length !== given.length) return null;
  const params: Record<string, string> = {};
  for (const [index, part] of wanted.entries()) {
    const value = given[index] ?? '';
    if (part.startsWith(':') && value !== '') params[part.slice(1)] = value;
    else if (part !== value) return null;
  }
  return params;
}
