import { SAMPLE_RATE, type PcmSource } from './types';

const WORKLET = `registerProcessor('pcm-capture', class extends AudioWorkletProcessor {
  constructor() { super(); this.buffer = new Int16Array(2048); this.fill = 0; this.on = true;
    this.port.onmessage = () => { this.send(); this.on = false; this.port.postMessage(null); }; }
  send() { const part = this.buffer.slice(0, this.fill); this.fill = 0; if (part.length) this.port.postMessage(part.buffer, [part.buffer]); }
  process([[x]]) {
    if (this.on && x) for (const v of x) {
      this.buffer[this.fill++] = Math.max(-1, Math.min(1, v)) * 32767;
      if (this.fill === 2048) this.send();
    }
    return this.on;
  }
});`;
const CONSTRAINTS = {
  channelCount: 1,
  echoCancellation: false,
  noiseSuppression: false,
  autoGainControl: false,
};
export function createPcmSource(): PcmSource {
  let context: AudioContext | undefined,
    stream: MediaStream | undefined,
    node: AudioWorkletNode | undefined;
  const release = async () => {
    stream?.getTracks().forEach((t) => t.stop());
    await context?.close();
    context = stream = node = undefined;
  };
  return {
    async start(onBytes, onError) {
      try {
        stream = await navigator.mediaDevices.getUserMedia({ audio: CONSTRAINTS });
        context = new AudioContext({ sampleRate: SAMPLE_RATE }); // Chromium resamples the microphone
        const url = URL.createObjectURL(new Blob([WORKLET], { type: 'text/javascript' }));
        await context.audioWorklet.addModule(url).finally(() => URL.revokeObjectURL(url));
        node = new AudioWorkletNode(context, 'pcm-capture', {
          numberOfOutputs: 0,
          channelCount: 1,
          channelCountMode: 'explicit',
        });
        node.port.onmessage = (e) => {
          if (e.data) onBytes(new Uint8Array(e.data));
        };
        stream.getAudioTracks()[0].onended = () => onError(new Error('microphone was taken away'));
        context.createMediaStreamSource(stream).connect(node);
      } catch (error) {
        await release();
        throw error;
      }
    },
    async stop() {
      // resolves after the last bytes
      const port = node?.port,
        deliver = port?.onmessage;
      if (port)
        await new Promise<void>((done) => {
          port.onmessage = (e) => (e.data ? deliver?.call(port, e) : done());
          port.postMessage('stop');
        });
      await release();
    },
  };
}
