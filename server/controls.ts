import { ok } from './http/reply';
import { openRoute, type Route } from './http/route';
import { FAULT_KINDS, type Fault } from './faults';
import { PUSH_PATH } from './push';
import { release } from './release';

/**
 * How a test in another process steers the server. Never served in production, and without CORS,
 * so that no page in a browser reaches it from another address.
 */
export const controlRoutes: readonly Route[] = [
  /** Body: a `Fault`, see faults.ts. */
  openRoute('POST', '/dev/faults', ({ server, body }) => {
    body.text('path');
    body.oneOf('kind', FAULT_KINDS);
    server.faults.add(body.raw as unknown as Fault);
    return ok();
  }),
  openRoute('DELETE', '/dev/faults', ({ server, query }) => {
    server.faults.clear(query.get('path') ?? undefined);
    return ok();
  }),
  /** What arrived, in order; `path` as in `RequestLog.list`. */
  openRoute('GET', '/dev/requests', ({ server, query }) =>
    ok(server.requests.list(query.get('path') ?? undefined)),
  ),
  openRoute('DELETE', '/dev/requests', ({ server }) => {
    server.requests.clear();
    return ok();
  }),
  /** Ends access tokens (and with `refresh` true refresh tokens) of `userId`, or of all users. */
  openRoute('POST', '/dev/tokens/expire', ({ server, body }) => {
    const userId = body.optionalText('userId') ?? undefined;
    server.accounts.expireAccessTokens(userId);
    if (body.has('refresh') && body.boolean('refresh')) server.accounts.revokeRefreshTokens(userId);
    return ok();
  }),
  /** Body: `rotateRefreshTokens`, `accessTokenMs`, `refreshTokenMs`, each optional. */
  openRoute('PUT', '/dev/tokens/settings', ({ server, body }) => {
    const { settings } = server.accounts;
    if (body.has('rotateRefreshTokens'))
      settings.rotateRefreshTokens = body.boolean('rotateRefreshTokens');
    settings.accessTokenMs = body.optionalNumber('accessTokenMs') ?? settings.accessTokenMs;
    settings.refreshTokenMs = body.optionalNumber('refreshTokenMs') ?? settings.refreshTokenMs;
    return ok(settings);
  }),
  /** Body: `latestVersion`, `oldestVersion`, `androidUrl`, each optional: what the version check judges by. */
  openRoute('PUT', '/dev/release', ({ server, body }) => {
    const current = server.store.shared(release);
    for (const field of ['latestVersion', 'oldestVersion', 'androidUrl'] as const)
      current[field] = body.optionalText(field) ?? current[field];
    return ok(current);
  }),
  /** Sends `message` to the user's sockets on `path` (the push channel, unless said otherwise). */
  openRoute('POST', '/dev/sockets/send', ({ server, body }) => {
    const message = body.inner('message').raw;
    const path = body.optionalText('path') ?? PUSH_PATH;
    return ok({ receivers: server.connections.send(path, body.text('userId'), message) });
  }),
  /** Closes sockets on `path` with `code`; of one user when `userId` is given. */
  openRoute('POST', '/dev/sockets/close', ({ server, body }) => {
    const path = body.optionalText('path') ?? PUSH_PATH;
    server.connections.close(path, body.number('code'), body.optionalText('userId') ?? undefined);
    return ok();
  }),
];
