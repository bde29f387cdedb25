/*
 * Captures the microphone in a browser as 16-bit PCM bytes. An audio worklet converts the float
 * samples and posts them in pieces of up to 2048, which the page passes to `onBytes`. The worklet
 * module is loaded once for the page, while each source keeps its own capture from `start` to
 * `stop`. Stopping first asks the worklet for its unsent rest and only then disconnects the input
 * and ends the tracks.
 */
import { getAudioContext } from './audioContext.web';
import type { PcmSource } from './types';

// A text, because the bundler can't load a worklet from a file.
const WORKLET = `registerProcessor('pcm-capture', class extends AudioWorkletProcessor {
  constructor() {
    super();
    this.buffer = new Int16Array(2048);
    this.fill = 0;
    this.on = true;
    this.port.onmessage = () => {
      this.send();
      this.on = false;
      this.port.postMessage(null);
    };
  }
  send() {
    const part = this.buffer.slice(0, this.fill);
    this.fill = 0;
    if (part.length) this.port.postMessage(part.buffer, [part.buffer]);
  }
  process([[samples]]) {
    if (this.on && samples) for (const sample of samples) {
      this.buffer[this.fill++] = Math.max(-1, Math.min(1, sample)) * 32767;
      if (this.fill === 2048) this.send();
    }
    return this.on;
  }
});`;
/**
 * Plain values are wishes to the browser, so a device that can't meet one still opens.
 */
const CONSTRAINTS = {
  channelCount: 1,
  echoCancellation: false,
  noiseSuppression: false,
  autoGainControl: false,
};
const LAST_BYTES_MS = 500;

interface Capture {
  stream: MediaStream;
  input: MediaStreamAudioSourceNode;
  node: AudioWorkletNode;
}

/**
 * Keeps the promise itself, so that two starts at once share one load: registering a processor
 * name twice in the same context throws.
 */
let worklet: Promise<void> | undefined;
function loadWorklet(context: AudioContext): Promise<void> {
  if (worklet) return worklet;
  const url = URL.createObjectURL(new Blob([WORKLET], { type: 'text/javascript' }));
  worklet = context.audioWorklet.addModule(url).finally(() => URL.revokeObjectURL(url));
  // A failed load is forgotten so that the next start tries again; the present caller still gets
  // the rejection.
  worklet.catch(() => {
    worklet = undefined;
  });
  return worklet;
}

export function createPcmSource(): PcmSource {
  let capture: Capture | null = null;

  return {
    async start(onBytes, onError) {
      const stream = await navigator.mediaDevices.getUserMedia({ audio: CONSTRAINTS });
      try {
        const context = getAudioContext();
        await Promise.all([loadWorklet(context), context.resume()]);
        // The processor reads only the first channel, so the explicit count of one has further
        // channels mixed into it.
        const node = new AudioWorkletNode(context, 'pcm-capture', {
          numberOfOutputs: 0,
          channelCount: 1,
          channelCountMode: 'explicit',
        });
        node.port.onmessage = ({ data }: MessageEvent<ArrayBuffer | null>) => {
          if (data) onBytes(new Uint8Array(data));
        };
        // Calling `stop` on a track fires no `ended` event, so closing the capture doesn't report
        // an error.
        for (const track of stream.getAudioTracks())
          track.onended = () => onError(new Error('the microphone was taken away'));
        const input = context.createMediaStreamSource(stream);
        input.connect(node);
        capture = { stream, input, node };
      } catch (error) {
        // Otherwise a start that fails after permission was given would leave the microphone open.
        release(stream);
        throw error;
      }
    },
    async stop() {
      const closing = capture;
      capture = null;
      if (!closing) return;
      await deliverLastBytes(closing.node.port);
      closing.input.disconnect();
      release(closing.stream);
    },
  };
}

const release = (stream: MediaStream) => stream.getTracks().forEach((track) => track.stop());

function deliverLastBytes(port: MessagePort) {
  const deliver = port.onmessage;
  return new Promise<void>((resolve) => {
    setTimeout(resolve, LAST_BYTES_MS); // a context that the browser has silenced doesn't answer
    // The worklet posts its rest and then null. A port keeps the order, so null means that no
    // piece is still to come.
    port.onmessage = (event: MessageEvent<ArrayBuffer | null>) => {
      if (event.data) deliver?.call(port, event);
      else resolve();
    };
    port.postMessage('stop');
  });
}
