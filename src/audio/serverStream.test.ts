import { tokenManager } from '@/api';
import { createLog } from '@/log';

import { ServerEnd } from '../../test/fakes/serverEnd';

import { type MicrophoneStreamOptions, openMicrophoneStream } from './microphoneStream';
import { openServerStream } from './serverStream';

const mockSockets: ServerEnd[] = [];
const mockOpenSocket = () => mockSockets[mockSockets.push(new ServerEnd()) - 1];
jest.mock('@/session', () => ({
  tryGetSession: () => ({ openWebSocket: mockOpenSocket }),
}));

const server = () => mockSockets.at(-1)!;
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);
const listener = () => ({ onFrame: jest.fn(), onClose: jest.fn(), onFail: jest.fn() });
const BASE = {
  path: '/ws/test',
  log: createLog('Test'),
  texts: { signedOut: 'signed out', lost: 'lost' },
};
let invalidate: jest.SpyInstance;

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(tokenManager, 'peek').mockReturnValue('token');
  invalidate = jest.spyOn(tokenManager, 'invalidate').mockReset().mockResolvedValue('new');
});

it('begins with a handshake of its own, once more when its token had run out', async () => {
  const heard = listener();
  const handshake = (token: string) => ({ type: 'init', token, page: 3 });
  openServerStream({ ...BASE, ...heard, handshake });
  await pass(0);
  server().accept();
  expect(server().sent).toEqual([{ type: 'init', token: 'token', page: 3 }]);
  jest.spyOn(tokenManager, 'peek').mockReturnValue('new');
  server().say('error', { code: 'INVALID_TOKEN' });
  await pass(0);
  server().accept();
  expect(server().sent).toEqual([{ type: 'init', token: 'new', page: 3 }]);
  expect(invalidate.mock.calls).toEqual([['token']]);
  server().say('error', { code: 'INVALID_TOKEN' });
  expect(heard.onFrame).toHaveBeenCalledTimes(1);
});

it('reads raw bytes like text, and has a token renewed that the server closes for', async () => {
  const heard = listener();
  openServerStream({ ...BASE, ...heard, config: {} });
  await pass(0);
  server().accept();
  const text = JSON.stringify({ type: 'translated', text: '你好' });
  server().onmessage?.({ data: new TextEncoder().encode(text).buffer });
  expect(heard.onFrame).toHaveBeenCalledWith({ type: 'translated', text: '你好' });
  server().close(4000, 'refused: INVALID_TOKEN');
  expect(invalidate.mock.calls).toEqual([['token']]);
  expect(heard.onClose).toHaveBeenCalledTimes(1);
  expect(heard.onFail).not.toHaveBeenCalled();
});

describe('a microphone that ends before the server listens', () => {
  const open = async (options: Partial<MicrophoneStreamOptions>) => {
    const heard = listener();
    const stream = openMicrophoneStream({
      ...{ ...BASE, ...heard, config: {}, readyTypes: ['started'] },
      ...options,
    });
    await pass(0);
    for (let i = 0; i < 600; i++) stream.push(String(i));
    return { stream, heard };
  };
  const sent = () => server().sent.slice(2);

  it('sends the first chunks, and its stop, once the server does', async () => {
    const { stream } = await open({ keeps: 'first', holdsStopMs: 3000 });
    server().accept();
    expect(stream.finish()).toBe(true);
    await pass(2999);
    expect(sent()).toEqual([]);
    server().say('started');
    expect(sent()).toHaveLength(501);
    expect([sent()[0], sent()[499], sent()[500]]).toEqual([
      { type: 'audio', audio: '0' },
      { type: 'audio', audio: '499' },
      { type: 'stop' },
    ]);
    await pass(5000);
    expect(server().readyState).toBe(1);
  });

  it('gives up when the server takes too long, and at once without a connection', async () => {
    const { stream, heard } = await open({ holdsStopMs: 3000 });
    server().accept();
    stream.finish();
    await pass(3000);
    expect(heard.onFail.mock.calls).toEqual([[new Error('lost')]]);
    expect([server().readyState, sent()]).toEqual([3, []]);
    expect((await open({ holdsStopMs: 3000 })).stream.finish()).toBe(false);
  });
});
