import type { IncomingMessage, Server } from 'node:http';

import { WebSocket, WebSocketServer } from 'ws';

import type { UserId } from '@/ids';

import type { ServerContext } from './context';
import { OPENING_FAULTS, SOCKET_FAULTS } from './faults';
import { isWelcome } from './http/callers';
import { Fields } from './http/fields';

/** One socket whose user is known. */
export interface Connection {
  readonly server: ServerContext;
  readonly path: string;
  readonly query: URLSearchParams;
  /** The address by which the caller reached this server, for locations in messages. */
  readonly origin: string;
  readonly userId: UserId;
  send(message: object): void;
  /** Every later frame, parsed. Listen before the first wait, or frames are lost. */
  onMessage(listener: (type: string, message: Fields) => void): void;
  onClose(listener: () => void): void;
  close(code?: number, reason?: string): void;
  isOpen(): boolean;
  /** Whether a test has switched on this fault of the route's own for this socket. */
  hasFault(name: string): boolean;
}

export interface SocketRoute {
  readonly path: string;
  /** Called once the first frame has been accepted, with all that it says. */
  readonly open: (connection: Connection, first: Fields) => void;
  /** The type of the first frame; its field "token" tells who the user is. */
  readonly firstType: string;
}

export const socketRoute = (
  path: string,
  open: SocketRoute['open'],
  firstType = 'auth',
): SocketRoute => ({ path, open, firstType });

const AUTHENTICATION_MS = 10_000;

/** The open sockets of one server. */
export class Connections {
  private readonly open = new Set<Connection>();

  add(connection: Connection): void {
    this.open.add(connection);
    connection.onClose(() => this.open.delete(connection));
  }

  list(path: string, userId?: string): Connection[] {
    return [...this.open].filter(
      (connection) =>
        connection.path === path && (userId === undefined || connection.userId === userId),
    );
  }

  /** Sends to every socket of the user on that path; gives how many there were. */
  send(path: string, userId: string, message: object): number {
    const receivers = this.list(path, userId);
    for (const connection of receivers) connection.send(message);
    return receivers.length;
  }

  close(path: string, code: number, userId?: string): void {
    for (const connection of this.list(path, userId)) connection.close(code);
  }
}

export function serveSockets(
  http: Server,
  server: ServerContext,
  routes: readonly SocketRoute[],
  appOrigins: readonly string[],
): WebSocketServer {
  const upgrader = new WebSocketServer({ noServer: true, maxPayload: 4 * 1024 * 1024 });
  http.on('upgrade', (request: IncomingMessage, stream, head) => {
    // First of all: a connection that breaks now would otherwise end the process.
    stream.on('error', (error) => server.log(`A socket broke while it opened: ${error.message}`));
    const refuse = (status: string) =>
      void stream.end(`HTTP/1.1 ${status}\r\nConnection: close\r\n\r\n`);
    if (!isWelcome(request, appOrigins)) return refuse('403 Forbidden');
    const address = `http://${request.headers.host ?? 'localhost'}${request.url ?? '/'}`;
    if (!URL.canParse(address)) return refuse('400 Bad Request');
    const url = new URL(address);
    const route = routes.find(({ path }) => path === url.pathname);
    if (!route) return refuse('404 Not Found');
    const fault = server.faults.next(OPENING_FAULTS, { path: url.pathname, userId: null });
    if (fault?.kind === 'cut') {
      stream.destroy();
      return;
    }
    setTimeout(
      () =>
        upgrader.handleUpgrade(request, stream, head, (socket) =>
          authenticate(socket, server, route, url),
        ),
      fault?.kind === 'late' ? fault.ms : 0,
    );
  });
  return upgrader;
}

function authenticate(
  socket: WebSocket,
  server: ServerContext,
  route: SocketRoute,
  url: URL,
): void {
  const timeout = setTimeout(() => socket.close(4000, 'No authentication'), AUTHENTICATION_MS);
  socket.on('error', (error) => server.log(`${route.path}: ${error.message}`));
  socket.once('close', () => clearTimeout(timeout));
  socket.once('message', (data) => {
    clearTimeout(timeout);
    const first = parse(String(data));
    const token = first?.raw.type === route.firstType ? first.raw.token : null;
    const userId = typeof token === 'string' ? server.accounts.userOfToken(token) : null;
    const fault = server.faults.next(SOCKET_FAULTS, { path: route.path, userId });
    if (!first || !userId || fault?.kind === 'rejectedToken') {
      const error = { type: 'error', code: 'INVALID_TOKEN', error: 'The token is not valid' };
      socket.send(JSON.stringify(error));
      socket.close(4000, error.code);
      return;
    }
    const connection = createConnection(socket, server, url, userId);
    server.connections.add(connection);
    guard(connection, () => route.open(connection, first));
    if (fault?.kind === 'closed') connection.close(fault.code);
  });
}

const createConnection = (
  socket: WebSocket,
  server: ServerContext,
  { pathname: path, searchParams: query, origin }: URL,
  userId: UserId,
): Connection => {
  const connection: Connection = {
    server,
    path,
    query,
    origin,
    userId,
    send: (message) => {
      if (socket.readyState === WebSocket.OPEN) socket.send(JSON.stringify(message));
    },
    onMessage: (listener) =>
      void socket.on('message', (data) => {
        const message = parse(String(data));
        if (message) guard(connection, () => listener(String(message.raw.type), message));
      }),
    onClose: (listener) => void socket.once('close', listener),
    close: (code, reason) => socket.close(code, reason),
    isOpen: () => socket.readyState === WebSocket.OPEN,
    hasFault: (name) => server.faults.hasCustom(name, { path, userId }),
  };
  return connection;
};

/** One failing socket must not end the server. */
function guard(connection: Connection, step: () => void): void {
  try {
    step();
  } catch (error) {
    connection.server.log(`${connection.path} failed: ${String(error)}`);
    connection.close(1011, 'The server failed');
  }
}

function parse(text: string): Fields | null {
  try {
    return new Fields(JSON.parse(text));
  } catch {
    return null; // Not ours: a frame that is no JSON is passed over.
  }
}
