import { SAMPLE_RATE, type PcmQueue } from './types';

export function createPcmQueue(
  context: BaseAudioContext = new AudioContext({ sampleRate: SAMPLE_RATE }),
): PcmQueue & { output: GainNode } {
  const output = context.createGain(),
    live = new Set<AudioBufferSourceNode>();
  output.connect(context.destination);
  let end = 0; // context time at which the queue runs dry
  const stop = () => {
    live.forEach((node) => node.stop());
    live.clear();
    end = 0;
  };
  return {
    output,
    stop,
    enqueue(samples) {
      if (!samples.length) return;
      const node = context.createBufferSource();
      node.buffer = context.createBuffer(1, samples.length, SAMPLE_RATE);
      node.buffer.getChannelData(0).set(samples);
      node.connect(output);
      if (end < context.currentTime) end = context.currentTime + 0.03; // first buffer, or run dry
      node.start(Math.round(end * SAMPLE_RATE) / SAMPLE_RATE); // on a whole sample, else Chromium interpolates
      end += samples.length / SAMPLE_RATE;
      live.add(node);
      node.onended = () => live.delete(node);
    },
    pendingMs: () => Math.max(0, end - context.currentTime) * 1000,
    async close() {
      stop();
      if (context instanceof AudioContext) await context.close();
    },
  };
}
