import { WebSocket as NodeWebSocket } from 'ws';

import type { SessionHost } from '@/session/host';

import { createFakeAppState } from './fakes/device';
import { createMemoryKeyValue } from './fakes/memoryKeyValue';

/** What sessions need of the device, for tests in plain Node: real sockets, everything else in memory. */
export function createTestSessionHost() {
  return {
    keyValue: createMemoryKeyValue(),
    appState: createFakeAppState(),
    getCurrentRouteName: () => 'Reading',
    loadAuthenticatedResources: jest.fn(async () => undefined),
    createSocket(url: string) {
      const socket = new NodeWebSocket(url);
      socket.on('error', () => undefined); // unheard, an error would end the process; not so in a browser
      return socket as unknown as WebSocket;
    },
  } satisfies SessionHost;
}
