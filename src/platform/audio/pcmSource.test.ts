/*
 * Checks that stopping the source still delivers the piece being recorded at that moment, but not
 * what the stream emits from its own stop. The fake stream numbers its pieces and runs on fake
 * timers.
 */
import { createPcmSource } from './pcmSource';

type Listener = (buffer: { data: ArrayBuffer; sampleRate: number }) => void;
/** Like the device's stream: it hands over every 100 ms what was heard in them. */
class MockStream {
  listener: Listener | null = null;
  timer?: ReturnType<typeof setInterval>;
  addListener = (_: string, listener: Listener) => (this.listener = listener);
  removeAllListeners = () => (this.listener = null);
  release = jest.fn();
  async start() {
    let piece = 0;
    this.timer = setInterval(() => {
      const data = new Uint8Array([++piece]).buffer;
      setTimeout(() => this.listener?.({ data, sampleRate: 16000 }), 20); // on its way
    }, 100);
  }
  stop() {
    clearInterval(this.timer);
    this.listener?.({ data: new Uint8Array([255]).buffer, sampleRate: 16000 }); // never recorded
  }
}
/**
 * Jest lets a mock factory use an outer variable only when its name begins with `mock`.
 */
const mockStreams: MockStream[] = [];
jest.mock('expo-audio', () => ({
  requestRecordingPermissionsAsync: async () => ({ granted: true }),
  AudioModule: {
    AudioStream: function () {
      // `push` gives the new length, so this is the stream just added, and `new` yields it because
      // the function returns an object.
      return mockStreams[mockStreams.push(new MockStream()) - 1];
    },
  },
}));

it.each([310, 390])('delivers what was said up to its end, %d ms after the start', async (ms) => {
  jest.useFakeTimers();
  const heard: number[] = [];
  const source = createPcmSource();
  await source.start((bytes) => heard.push(...bytes), jest.fn());
  await jest.advanceTimersByTimeAsync(ms);
  const stopped = source.stop();
  await jest.advanceTimersByTimeAsync(200);
  await stopped;
  // Piece four arrives at 420 ms, before the source's wait ends at 460 or 540; in the later case a
  // fifth arrives at 520, hence the slice.
  expect(heard.slice(0, 4)).toEqual([1, 2, 3, 4]); // the fourth piece holds the moment of the request
  expect(heard).not.toContain(255);
  expect(mockStreams.at(-1)!.release).toHaveBeenCalled();
  expect(jest.getTimerCount()).toBe(0);
});
