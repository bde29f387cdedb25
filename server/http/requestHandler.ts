/*
 * Takes a request from the origin check to the bytes of its reply. Preflights and the controls
 * under `/dev/` branch off early; other requests are logged, may meet a fault in `answer`, and
 * reach a route or a static file in `reply`. One log entry travels along and is filled in on the
 * way, with the body once it is read and the status just before sending. Thrown errors become
 * replies in `toReply`, while a cut or stalled exchange ends without one.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';

import type { ServerContext } from '../context';
import { REQUEST_FAULTS, type Fault } from '../faults';
import type { LoggedRequest } from '../requestLog';
import { isWelcome } from './callers';
import { Deliveries } from './deliveries';
import { ok, Refusal, refusalReply, unsuccessful, type Reply } from './reply';
import { readBody, type RequestBody } from './requestBody';
import { matchRoute, type Route } from './route';
import { serveFile } from './staticFiles';

const CORS = {
  'access-control-allow-headers':
    'Authorization, Content-Type, x-app-version, x-app-language, x-request-id',
  'access-control-allow-methods': 'GET, POST, PUT, DELETE',
  'access-control-max-age': '86400',
};

export interface HandlerOptions {
  routes: readonly Route[];
  /** Neither logged, nor subject to faults, nor open to pages of other addresses. */
  controls: readonly Route[];
  webDir?: string;
  /** Other addresses at which the application's pages lie. */
  appOrigins: readonly string[];
}

type RequestHandler = (request: IncomingMessage, response: ServerResponse) => Promise<void>;

export function createRequestHandler(
  server: ServerContext,
  { routes, controls, webDir, appOrigins }: HandlerOptions,
): RequestHandler {
  // Shared by all requests of this handler, because a repeat can only join a request that is still
  // running if both look into the same map.
  const deliveries = new Deliveries(server.store);
  const reply = async (request: IncomingMessage, entry: LoggedRequest, body: RequestBody) => {
    const match = matchRoute(routes, entry.method, entry.path);
    if (match) {
      const { route, params } = match;
      // Another handler can be put in, so a repeat runs with the same sign-in check and the same
      // context as the route.
      const run = (handle = route.handle) =>
        runRoute(server, { ...route, handle }, params, request, entry, body);
      const requestId = entry.headers['x-request-id'];
      // Without a user and an id a repeat can't be recognized, so the route runs each time.
      if (!entry.userId || !requestId) return run();
      // A route without its own `repeat` answers a request already done with success and null
      // data.
      const repeat = () => run(route.repeat ?? (() => ok()));
      return deliveries.once(entry.userId, requestId, run, repeat);
    }
    // An unknown path under `/api/` skips the web build and gets the JSON 404 below.
    const isPage = entry.method === 'GET' && !entry.path.startsWith('/api/');
    const unpacks = /\bgzip\b/.test(entry.headers['accept-encoding'] ?? '');
    const file = webDir && isPage ? await serveFile(webDir, decode(entry.path), unpacks) : null;
    if (file) return file;
    if (entry.path === '/')
      throw new Refusal(404, 'NOT_FOUND', 'No web build here yet: run "npm run build:web"');
    throw new Refusal(404, 'NOT_FOUND', `Nothing at ${entry.method} ${entry.path}`);
  };

  /** The reply, or how the exchange ends without one. */
  const answer = async (
    request: IncomingMessage,
    entry: LoggedRequest,
  ): Promise<Reply | 'cut' | 'stalled'> => {
    const body = await readBody(request);
    entry.body = body.fields.raw;
    const { path, method, userId } = entry;
    // A request may carry a refresh token instead of a valid access token; its owner is looked up
    // so that faults meant for one user strike here too.
    const owner = userId ?? server.accounts.ownerOfRefreshToken(body.fields.raw.refreshToken);
    // Asking uses the fault up, so it is done just once per request.
    const fault = server.faults.next(REQUEST_FAULTS, { path, method, userId: owner });
    if (fault?.kind === 'cut' && fault.ms) await hold(request, entry, fault.ms);
    // Returns before `reply` is called, so nothing has been done when the connection ends or
    // hangs.
    if (fault?.kind === 'cut' || fault?.kind === 'stalled') return fault.kind;
    const instead = fault && (await strike(fault));
    // Route errors are turned into replies here, so that a lost reply is cut even when the route
    // failed.
    const usual = instead ?? (await reply(request, entry, body).catch(toReply(server, entry)));
    return fault?.kind === 'lostReply' ? 'cut' : usual;
  };

  // Lists the entry as held while it waits. When the sender closes the connection it leaves the
  // list at once, but the wait still runs to its end.
  const hold = async (request: IncomingMessage, entry: LoggedRequest, ms: number) => {
    const { held } = server.faults;
    held.add(entry);
    request.socket.once('close', () => held.delete(entry)); // the sender has given up
    await new Promise((resolve) => setTimeout(resolve, ms));
    held.delete(entry);
  };

  const control = async (request: IncomingMessage, entry: LoggedRequest): Promise<Reply> => {
    const match = matchRoute(controls, entry.method, entry.path);
    if (!match) throw new Refusal(404, 'NOT_FOUND', 'No such control');
    // POST and PUT need the JSON type even with an empty body, which `readBody` alone would let
    // through, as it would a form.
    const isJson = request.headers['content-type']?.startsWith('application/json');
    if (!isJson && ['POST', 'PUT'].includes(entry.method))
      throw new Refusal(415, 'INVALID_REQUEST', 'Send JSON');
    const body = await readBody(request);
    return runRoute(server, match.route, match.params, request, entry, body);
  };

  return async (request, response) => {
    if (!isWelcome(request, appOrigins)) {
      const refusal = new Refusal(403, 'FOREIGN_PAGE', 'Not for pages of other addresses');
      send(request, response, refusalReply(refusal), {});
      return;
    }
    const { origin } = request.headers;
    // The reply depends on the origin, so caches are told to keep one for each.
    const cors = {
      vary: 'Origin',
      ...(origin && { ...CORS, 'access-control-allow-origin': origin }),
    };
    if (request.method === 'OPTIONS') {
      // Controls get no CORS headers, so a browser won't go on with a request from another origin
      // that needed this preflight.
      response.writeHead(204, request.url?.startsWith('/dev/') ? {} : cors).end();
      return;
    }
    const entry = createEntry(server, request);
    if (entry.path.startsWith('/dev/')) {
      send(request, response, await control(request, entry).catch(toReply(server, entry)), {});
      return;
    }
    // Logged before it is answered, so cut and stalled requests appear too, with their status left
    // at null.
    server.requests.add(entry);
    // Catches what fails ahead of the route, such as a body that is too large.
    const ending = await answer(request, entry).catch(toReply(server, entry));
    // Comes before the endings without a reply, because a request whose reply is lost has still
    // changed the store.
    if (entry.method !== 'GET') server.store.saveSoon(entry.userId);
    if (ending === 'stalled') return;
    if (ending === 'cut') {
      request.socket.destroy();
      return;
    }
    entry.status = ending.status;
    send(request, response, ending, cors);
  };
}

/** What a fault answers instead of the route; null when the route is to run. */
async function strike(fault: Fault): Promise<Reply | null> {
  // After the wait none of the other kinds fits, so this ends in null and the route runs, only
  // later.
  if (fault.kind === 'late') await new Promise((resolve) => setTimeout(resolve, fault.ms));
  if (fault.kind === 'expiredToken') return refusalReply(notSignedIn());
  if (fault.kind === 'unsuccessful') return unsuccessful(fault.error ?? 'Refused', fault.errorCode);
  if (fault.kind !== 'status') return null;
  const { status, errorCode = 'SWITCHED_FAULT', error = `Refused with ${status}` } = fault;
  return refusalReply(new Refusal(status, errorCode, error));
}

const notSignedIn = (): Refusal =>
  new Refusal(401, 'INVALID_TOKEN', 'The access token is missing or has run out');

async function runRoute(
  server: ServerContext,
  route: Route,
  params: Record<string, string>,
  request: IncomingMessage,
  entry: LoggedRequest,
  body: RequestBody,
): Promise<Reply> {
  if (!route.open && !entry.userId) throw notSignedIn();
  const extras: Record<string, unknown> = {};
  const reply = await route.handle({
    server,
    userId: entry.userId,
    params: Object.fromEntries(
      Object.entries(params).map(([name, value]) => [name, decode(value)]),
    ),
    query: new URLSearchParams(entry.query),
    body: body.fields,
    files: body.files,
    headers: entry.headers,
    language: entry.headers['x-app-language'] === 'zh-CN' ? 'zh-CN' : 'en',
    origin: `http://${request.headers.host ?? 'localhost'}`,
    extras,
  });
  // Extras are spread last and so win over body fields of the same name; a `Buffer` can't carry
  // them.
  return Buffer.isBuffer(reply.body) ? reply : { ...reply, body: { ...reply.body, ...extras } };
}

function createEntry(server: ServerContext, request: IncomingMessage): LoggedRequest {
  const url = new URL(`http://server${request.url ?? '/'}`);
  // The token is taken out of the headers so that it doesn't enter the log; only the user found by
  // it does.
  const { authorization, ...others } = request.headers;
  const headers = Object.entries(others).map(([name, value]) => [name, String(value)]);
  return {
    method: request.method ?? 'GET',
    path: url.pathname,
    query: Object.fromEntries(url.searchParams),
    userId: server.accounts.userOfToken(authorization?.replace(/^Bearer /, '') ?? ''),
    headers: Object.fromEntries(headers) as Record<string, string>,
    body: {},
    at: server.now(),
    status: null,
  };
}

/**
 * A `Refusal` is an intended answer and goes out as it is. Anything else is logged with its stack,
 * and the client learns only of a general 500.
 */
const toReply =
  (server: ServerContext, { method, path }: LoggedRequest) =>
  (error: unknown): Reply => {
    if (error instanceof Refusal) return refusalReply(error);
    server.log(`${method} ${path} failed: ${error instanceof Error ? error.stack : String(error)}`);
    return refusalReply(new Refusal(500, 'INTERNAL', 'The server failed'));
  };

/**
 * `decodeURIComponent` throws on broken escapes such as `%zz`; without the catch they would end as
 * a 500 instead of a 400.
 */
function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    throw new Refusal(400, 'INVALID_REQUEST', 'The address is damaged');
  }
}

function send(
  request: IncomingMessage,
  response: ServerResponse,
  reply: Reply,
  headers: Record<string, string>,
): void {
  const isFile = Buffer.isBuffer(reply.body);
  const body = Buffer.isBuffer(reply.body) ? reply.body : Buffer.from(JSON.stringify(reply.body));
  // Players ask for a part when the listener jumps ahead.
  const range = isFile ? /^bytes=(\d+)-(\d*)$/.exec(request.headers.range ?? '') : null;
  const start = Number(range?.[1] ?? 0);
  // An open end is an empty text, hence `||`, and the last byte caps it: for 1000 bytes,
  // `bytes=500-` gives 500 to 999. A start behind the end sends the whole file.
  const end = Math.min(Number(range?.[2] || Infinity), body.length - 1);
  const isPart = range !== null && start <= end;
  const sent = isPart ? body.subarray(start, end + 1) : body;
  // Later entries win, so a reply's own content type replaces the JSON default.
  response
    .writeHead(isPart ? 206 : reply.status, {
      'content-type': 'application/json; charset=utf-8',
      'content-length': String(sent.length),
      'x-content-type-options': 'nosniff',
      ...(isFile && { 'accept-ranges': 'bytes' }),
      ...(isPart && { 'content-range': `bytes ${start}-${end}/${body.length}` }),
      ...headers,
      ...reply.headers,
    })
    .end(sent);
}
