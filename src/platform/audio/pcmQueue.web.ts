import { getAudioContext } from './audioContext.web';
import { SAMPLE_RATE, type PcmQueue } from './types';

const LEAD_SECONDS = 0.03; // time to hand over the next buffer before the first has begun

export function createPcmQueue(context: BaseAudioContext = getAudioContext()): PcmQueue {
  const output = context.createGain();
  output.connect(context.destination);
  const live = new Set<AudioBufferSourceNode>();
  let end = 0; // context time at which the queue runs dry

  function stop() {
    for (const node of live) node.stop();
    live.clear();
    end = 0;
  }

  return {
    stop,
    enqueue(samples) {
      if (samples.length === 0) return; // an empty buffer throws
      const node = context.createBufferSource();
      node.buffer = context.createBuffer(1, samples.length, SAMPLE_RATE);
      node.buffer.copyToChannel(samples, 0);
      node.connect(output);
      if (end < context.currentTime) end = context.currentTime + LEAD_SECONDS;
      node.start(Math.round(end * SAMPLE_RATE) / SAMPLE_RATE); // between two samples, Chromium would blur them
      end += node.buffer.duration;
      live.add(node);
      node.onended = () => live.delete(node);
    },
    pendingMs: () => Math.max(0, end - context.currentTime) * 1000,
    async close() {
      stop();
      output.disconnect();
    },
  };
}
