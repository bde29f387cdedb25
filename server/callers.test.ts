/*
 * Checks which callers the server answers, over real connections to one server shared by all the
 * tests. Plain requests go through Node's own client, which lets a test choose Host and Origin;
 * socket openings are written by hand as raw HTTP.
 */
import { EventEmitter, once } from 'node:events';
import { type IncomingMessage, request } from 'node:http';
import { connect } from 'node:net';

import { ENDPOINTS } from '@/api/endpoints';

import { createServer, type RunningServer } from './createServer';

const APP = 'http://localhost:8081';

let server: RunningServer;
/**
 * Turns the server's log into events, so that a test can wait for a line.
 */
const log = new EventEmitter();
beforeAll(async () => {
  server = await createServer({ appOrigins: [APP], log: (line) => log.emit('line', line) });
});
afterAll(() => server.close());

/**
 * A function, because the port is known only after beforeAll; the table's rows take it as an
 * argument for the same reason.
 */
const portOf = () => new URL(server.url).port;
/**
 * The body is drained unread: left alone, it would keep the connection busy.
 */
const ask = async (path: string, headers: Record<string, string>, method = 'GET') => {
  const asked = request(server.url + path, { method, headers }).end();
  const [answer] = (await once(asked, 'response')) as [IncomingMessage];
  answer.resume();
  return answer;
};

test.each<[string, number, (port: string) => Record<string, string>]>([
  ['a program', 200, () => ({})],
  [
    'its own page',
    200,
    (port) => ({ host: `localhost:${port}`, origin: `http://localhost:${port}` }),
  ],
  ["the application's page", 200, () => ({ origin: APP })],
  ['a phone in the same network', 200, (port) => ({ host: `192.168.0.9:${port}` })],
  ['any other page', 403, () => ({ origin: 'https://example.com' })],
  ['a page without an address', 403, () => ({ origin: 'null' })],
  ['a name made to point here', 403, (port) => ({ host: `example.com:${port}` })],
])('answers %s with %i', async (_who, status, headers) => {
  for (const path of [ENDPOINTS.HEALTH, '/dev/requests'])
    expect((await ask(path, headers(portOf()))).statusCode).toBe(status);
});

// A page may send text/plain to another origin without a preflight, but not JSON; that is why the
// type matters here.
test('takes only JSON as a control', async () => {
  const answer = await ask('/dev/tokens/expire', { 'content-type': 'text/plain' }, 'POST');
  expect(answer.statusCode).toBe(415);
});

/**
 * The last element adds the blank line that ends the headers; without it the server would go on
 * waiting for more.
 */
const open = (address: string, origin = APP) => {
  const socket = connect(Number(portOf()), '127.0.0.1');
  socket.write(
    [
      `GET ${address} HTTP/1.1`,
      `Host: localhost:${portOf()}`,
      `Origin: ${origin}`,
      'Connection: Upgrade',
      'Upgrade: websocket',
      'Sec-WebSocket-Version: 13',
      'Sec-WebSocket-Key: dGhlIHNhbXBsZSBub25jZQ==',
      '\r\n',
    ].join('\r\n'),
  );
  return socket;
};

test.each([
  ['/ws/push', APP, '101'],
  ['/ws/push', 'https://example.com', '403'],
  [':99999', APP, '400'],
])('opens the socket %s for %s: %s', async (address, origin, status) => {
  const socket = open(address, origin);
  const [head] = (await once(socket, 'data')) as [Buffer];
  socket.destroy();
  expect(String(head)).toContain(`HTTP/1.1 ${status}`);
});

// The fault is set to 100 ms and the reset comes 50 ms after connecting, so the connection breaks
// before the handshake is answered. resetAndDestroy sends a reset rather than a normal close,
// hence ECONNRESET in the log. The wait for the line begins in the same tick as the reset, so the
// line can't slip by.
test('outlives a connection that breaks while its socket opens', async () => {
  server.faults.add({ path: '/ws/push', kind: 'late', ms: 100 });
  const socket = open('/ws/push');
  await once(socket, 'connect');
  await new Promise((resolve) => setTimeout(resolve, 50));
  socket.resetAndDestroy();
  const [line] = await once(log, 'line');
  expect(line).toContain('ECONNRESET');
});
