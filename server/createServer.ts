import { createServer as createHttpServer } from 'node:http';
import type { AddressInfo } from 'node:net';

import { Accounts, type TokenSettings } from './accounts';
import { inventPeople } from './community/invented';
import type { ServerContext } from './context';
import { controlRoutes } from './controls';
import { Faults } from './faults';
import { createRequestHandler } from './http/requestHandler';
import { createMind, type LanguageModelSettings } from './mind';
import { createRandom } from './random';
import { RequestLog } from './requestLog';
import { routes, socketRoutes } from './routes';
import { Connections, serveSockets } from './sockets';
import { Store } from './store';

export interface ServerOptions {
  /** 0, the default, takes any free port. */
  port?: number;
  /** Only this machine, unless said otherwise. */
  host?: string;
  /** The exported web build to serve. */
  webDir?: string;
  /** Other addresses at which the application's pages lie, for example "http://localhost:8081". */
  appOrigins?: readonly string[];
  /** Keeps the state between runs. */
  stateFolder?: string;
  /** No fixed code, no controls, no log of requests. */
  production?: boolean;
  /** People who have posts and places in the ranking already; never in production. */
  inventedPeople?: boolean;
  /** Speech that nothing here can recognise is answered by fixed rules; for tests only. */
  ruledHearing?: boolean;
  /** Whom to ask for conversations, corrections and translations; otherwise written texts answer. */
  languageModel?: LanguageModelSettings;
  now?: () => number;
  seed?: number;
  tokens?: Partial<TokenSettings>;
  log?: (line: string) => void;
}

/** The context is at hand for tests in the same process: `faults`, `requests`, `accounts`, `connections`. */
export interface RunningServer extends ServerContext {
  /** The origin, for example "http://127.0.0.1:4000". */
  readonly url: string;
  close(): Promise<void>;
}

const HOUR_MS = 3_600_000;

export async function createServer(options: ServerOptions = {}): Promise<RunningServer> {
  const { host = '127.0.0.1', production = false, now = Date.now, appOrigins = [] } = options;
  const log = options.log ?? (() => undefined);
  const store = new Store(options.stateFolder, log);
  const context: ServerContext = {
    store,
    accounts: new Accounts(store, now, {
      accessTokenMs: 2 * HOUR_MS,
      refreshTokenMs: 30 * 24 * HOUR_MS,
      rotateRefreshTokens: true,
      ...options.tokens,
    }),
    faults: new Faults(),
    requests: new RequestLog(!production),
    connections: new Connections(),
    mind: createMind(options.languageModel ?? null, log),
    production,
    ruledHearing: options.ruledHearing ?? false,
    now,
    random: createRandom(options.seed ?? 1),
    log,
  };
  if (options.inventedPeople && !production) inventPeople(context);
  const handle = createRequestHandler(context, {
    routes,
    controls: production ? [] : controlRoutes,
    webDir: options.webDir,
    appOrigins,
  });
  const http = createHttpServer((request, response) => {
    // A browser silently repeats a request that breaks off on a connection used before. Switched faults
    // would go unseen, so each request outside production has a connection of its own.
    response.shouldKeepAlive = production;
    handle(request, response).catch((error: unknown) => {
      context.log(`A request failed: ${String(error)}`);
      request.socket.destroy();
    });
  });
  const sockets = serveSockets(http, context, socketRoutes, appOrigins);
  await new Promise<void>((resolve, reject) => {
    http.once('error', reject).listen(options.port ?? 0, host, resolve);
  });
  const { port } = http.address() as AddressInfo;
  return {
    ...context,
    url: `http://${host.includes(':') ? `[${host}]` : host}:${port}`,
    close: async () => {
      for (const socket of sockets.clients) socket.terminate();
      const closed = new Promise((resolve) => http.close(resolve));
      http.closeAllConnections();
      await closed;
      store.close();
    },
  };
}
