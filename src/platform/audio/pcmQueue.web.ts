import { getAudioContext } from './audioContext.web';
import { SAMPLE_RATE, type PcmQueue, type Samples } from './types';

const LEAD_SECONDS = 0.03; // time to hand over the next buffer before the first has begun

interface Sound {
  samples: Samples;
  node: AudioBufferSourceNode;
  startsAt: number;
}

export function createPcmQueue(context: BaseAudioContext = getAudioContext()): PcmQueue {
  const output = context.createGain();
  output.connect(context.destination);
  const live = new Set<Sound>();
  let end = 0; // context time at which the queue runs dry
  let held: Samples[] | null = null; // while it is paused: others play on in the same context

  function silence() {
    for (const { node } of live) node.stop();
    live.clear();
    end = 0;
  }

  function play(samples: Samples) {
    const node = context.createBufferSource();
    node.buffer = context.createBuffer(1, samples.length, SAMPLE_RATE);
    node.buffer.copyToChannel(samples, 0);
    node.connect(output);
    if (end < context.currentTime) end = context.currentTime + LEAD_SECONDS;
    const startsAt = Math.round(end * SAMPLE_RATE) / SAMPLE_RATE; // between two samples, Chromium would blur them
    node.start(startsAt);
    end += node.buffer.duration;
    const sound = { samples, node, startsAt };
    live.add(sound);
    node.onended = () => live.delete(sound);
  }

  const notYetHeard = ({ samples, startsAt }: Sound) =>
    samples.subarray(Math.max(0, Math.round((context.currentTime - startsAt) * SAMPLE_RATE)));

  function stop() {
    silence();
    held = null;
  }

  return {
    stop,
    enqueue(samples) {
      if (samples.length === 0) return; // an empty buffer throws
      if (held) held.push(samples);
      else play(samples);
    },
    pendingMs() {
      if (!held) return Math.max(0, end - context.currentTime) * 1000;
      return (held.reduce((sum, { length }) => sum + length, 0) / SAMPLE_RATE) * 1000;
    },
    pause() {
      if (held) return;
      held = [...live].map(notYetHeard).filter(({ length }) => length > 0);
      silence();
    },
    resume() {
      const rest = held ?? [];
      held = null;
      rest.forEach(play);
    },
    async close() {
      stop();
      output.disconnect();
    },
  };
}
