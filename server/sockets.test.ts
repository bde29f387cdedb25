/*
 * Runs serveSockets behind a real HTTP server and talks to it with a real client, to check a route
 * whose first frame has a type other than the default.
 */
import { once } from 'node:events';
import { createServer as createHttpServer } from 'node:http';
import type { AddressInfo } from 'node:net';

import { WebSocket } from 'ws';

import { createServer } from './createServer';
import { serveSockets, socketRoute } from './sockets';
import { signInTestUser } from './testing/testUser';

test('a route can have a first frame of its own, and hears all that it says', async () => {
  const server = await createServer();
  const user = await signInTestUser(server, '13800000001');
  const page = socketRoute(
    '/ws/page',
    ({ userId, send }, first) => send({ userId, page: first.raw.page }),
    'init',
  );
  // Port 0 lets the system pick a free port, which can be read once the server is listening.
  const http = createHttpServer().listen(0, '127.0.0.1');
  await once(http, 'listening');
  serveSockets(http, server, [page], []);

  const answerTo = async (type: string) => {
    const socket = new WebSocket(`ws://127.0.0.1:${(http.address() as AddressInfo).port}/ws/page`);
    // A send before the socket is open would throw.
    await once(socket, 'open');
    socket.send(JSON.stringify({ type, token: user.tokens.accessToken, page: 3 }));
    // once resolves to the array of the event's arguments, hence the destructuring.
    const [data] = (await once(socket, 'message')) as [Buffer];
    socket.close();
    return JSON.parse(data.toString()) as unknown;
  };
  expect(await answerTo('init')).toEqual({ userId: user.id, page: 3 });
  // The token is the same valid one; the type alone differs. authenticate then ignores the token
  // and answers with the error frame, of which just the code is compared.
  expect(await answerTo('auth')).toMatchObject({ code: 'INVALID_TOKEN' });

  http.close();
  await server.close();
});
