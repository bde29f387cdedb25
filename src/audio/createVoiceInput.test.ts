import { useToastStore } from '@/stores/toastStore';

import { createVoiceInput, type VoiceMessage } from './createVoiceInput';

let duration: number;
let text: string;
let pending: (() => unknown) | null;
let isStarting: boolean;
let calls: string[];
let sent: VoiceMessage[];
let input: ReturnType<typeof createVoiceInput>;
const failures = new Set<string>();
const call = async (name: string) => {
  calls.push(name);
  if (failures.has(name)) throw new Error(name);
};
const pass = () => jest.advanceTimersByTimeAsync(0);
const notice = () => useToastStore.getState().current.bottom?.message ?? null;

beforeEach(() => {
  jest.useFakeTimers();
  useToastStore.getState().reset();
  [duration, text, pending, isStarting, calls, sent] = [0, ' Hello ', null, false, [], []];
  failures.clear();
  input = createVoiceInput();
  input.setHost({
    start: () => call('start'),
    async stop() {
      await call('stop');
      return { filePath: 'a.wav', duration: 2350, textPromise: Promise.resolve(text) };
    },
    cancel: () => call('cancel'),
    deleteFile: (path) => void call(`delete ${path}`),
    setPendingAction(argument, action) {
      if (isStarting) pending = () => action(argument);
      else action(argument);
      return isStarting;
    },
    durationShared: { get: () => duration },
    onVoiceMessageSend: (message) => sent.push(message),
  });
});

interface Gesture {
  heldMs?: number;
  moves?: number[];
  said?: string;
  fails?: string;
  calls: string[];
  notice?: string;
}
it.each<[string, Gesture]>([
  ['a quick tap', { heldMs: 900, calls: ['start', 'cancel'], notice: '说话时间太短' }],
  ['a slide up', { moves: [419], calls: ['start', 'cancel'] }],
  ['a slide up and back', { moves: [300, 420], calls: ['start', 'stop'] }],
  [
    'speech without words',
    { said: ' ', calls: ['start', 'stop', 'delete a.wav'], notice: '未识别到语音内容' },
  ],
  [
    'a recording that has ended',
    { fails: 'stop', calls: ['start', 'stop'], notice: '停止录音失败' },
  ],
])('after %s', async (_, { heldMs = 2300, moves = [], said = 'Hello', fails, ...expected }) => {
  if (fails) failures.add(fails);
  text = said;
  input.press(500);
  expect(input.store.getState()).toMatchObject({ showVoiceModal: true, isInCancelZone: false });
  duration = heldMs;
  moves.forEach(input.move);
  input.release();
  await pass();
  expect(calls).toEqual(expected.calls);
  expect(input.store.getState().showVoiceModal).toBe(false);
  expect(notice()).toBeNull();
  input.overlayGone();
  expect(notice()).toBe(expected.notice ?? null);
  expect(sent).toHaveLength(expected.calls.length === 2 && calls[1] === 'stop' && !fails ? 1 : 0);
});

it('hands over the text, the file and the time that was shown', async () => {
  input.press(500);
  duration = 2300;
  input.release();
  await pass();
  expect(sent).toEqual([{ text: 'Hello', filePath: 'a.wav', duration: 2300 }]);
});

it('decides when the finger leaves, also while the recording is still starting', async () => {
  isStarting = true;
  input.press(500);
  input.release();
  expect(calls).toEqual(['start']);
  duration = 5000;
  pending!();
  await pass();
  expect(calls).toEqual(['start', 'cancel']);
});

it('tells at once what it learns after the overlay has gone', async () => {
  let answer = (_: string) => {};
  text = new Promise<string>((resolve) => (answer = resolve)) as never;
  input.press(500);
  duration = 2000;
  input.release();
  await pass();
  input.overlayGone();
  expect(notice()).toBeNull();
  answer('');
  await pass();
  expect(notice()).toBe('未识别到语音内容');
});

it('says that the microphone could not be used', async () => {
  failures.add('start');
  input.press(500);
  await pass();
  input.overlayGone();
  expect(notice()).toBe('开始录音失败，请检查麦克风权限');
});
