/*
 * Runs React Native's real WebSocket on a fake native module and checks that closing, early or
 * late, leaves no connection behind.
 */
import { DeviceEventEmitter } from 'react-native';

import { openSocket } from './openSocket';

const mockConnected = new Set<number>();
/** Like the phone's module: it closes only what has connected. */
jest.mock('react-native/Libraries/WebSocket/NativeWebSocketModule', () => ({
  __esModule: true,
  default: {
    connect() {},
    close: (_code: number, _reason: string, id: number) => mockConnected.delete(id),
    addListener() {},
    removeListeners() {},
  },
}));

beforeAll(() => {
  // `openSocket` creates its socket from the global, so the real class must stand there first.
  globalThis.WebSocket = jest.requireActual('react-native/Libraries/WebSocket/WebSocket').default;
});

it.each([
  ['while it connects', true],
  ['when it is open', false],
])('leaves no connection when it is closed %s', (_, isEarly) => {
  const socket = openSocket('wss://server.example/ws/push');
  const id = (socket as unknown as { _socketId: number })._socketId;
  const onOpen = jest.fn();
  socket.onopen = onOpen;
  if (isEarly) socket.close();
  // The early close came before this id was in the set and removed nothing. Only a second close,
  // when the open event arrives, can empty it, and the owner must not hear of that event.
  mockConnected.add(id);
  DeviceEventEmitter.emit('websocketOpen', { id, protocol: '' });
  expect(onOpen).toHaveBeenCalledTimes(isEarly ? 0 : 1);
  if (!isEarly) socket.close();
  expect(mockConnected.size).toBe(0);
});
