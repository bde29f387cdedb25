/*
 * Runs the web queue against a simulated output whose clock the test sets by hand. Each source
 * node notes when it starts and stops, and `heard` works out from these times and the clock which
 * samples have sounded so far.
 */
import { createPcmQueue } from './pcmQueue.web';
import { SAMPLE_RATE, type Samples } from './types';

/** A browser's output as far as the queue needs it. */
class Output {
  currentTime = 0;
  destination = {};
  private nodes: { buffer: Samples & { duration: number }; from: number; until: number }[] = [];
  createGain = () => ({ connect() {}, disconnect() {} });
  createBuffer = (_: number, length: number) =>
    Object.assign(new Float32Array(length), {
      duration: length / SAMPLE_RATE,
      copyToChannel(this: Samples, samples: Samples) {
        this.set(samples);
      },
    });
  createBufferSource = () => {
    const node = {
      buffer: this.createBuffer(1, 0),
      from: 0,
      until: Infinity,
      connect() {},
      start: (at: number) => void (node.from = at),
      stop: () => void (node.until = this.currentTime),
    };
    this.nodes.push(node);
    return node;
  };
  heard = () =>
    this.nodes.flatMap(({ buffer, from, until }) => {
      // A stopped node counts only up to its stop, and one that hasn't started yet gives a
      // negative time, which becomes no samples.
      const seconds = Math.min(until, this.currentTime) - from;
      return [...buffer.subarray(0, Math.max(0, Math.round(seconds * SAMPLE_RATE)))];
    });
}

it('is silent while it is paused, and then plays every sample it has not played', () => {
  const output = new Output();
  const queue = createPcmQueue(output as unknown as BaseAudioContext);
  // Each sample's value is its index, so a lost, repeated or misplaced one shows.
  const sound = Float32Array.from({ length: SAMPLE_RATE }, (_, i) => i);
  for (let at = 0; at < 12_000; at += 4000) queue.enqueue(sound.slice(at, at + 4000));
  // Of the 12000 samples queued, 6400 have sounded; the other 5600 and the 4000 added during the
  // pause make 600 ms pending.
  output.currentTime = 0.4;
  queue.pause();
  const before = output.heard();
  queue.enqueue(sound.slice(12_000));
  const pendingMs = queue.pendingMs();
  output.currentTime = 9;
  queue.pause();
  expect(output.heard()).toEqual(before);
  expect(queue.pendingMs()).toBe(pendingMs);
  queue.resume();
  output.currentTime = 11;
  expect(output.heard()).toEqual([...sound]);
  expect(queue.pendingMs()).toBe(0);

  // Due to start at 11.03 but stopped at 11, this sound adds nothing to what was heard.
  queue.enqueue(sound);
  queue.pause();
  queue.stop();
  queue.enqueue(sound.slice(0, 160));
  output.currentTime = 12;
  expect(output.heard()).toHaveLength(SAMPLE_RATE + 160);
});
