import { toBase64 } from '@/platform/audio/pcm';

/** The server's end of a stream: a socket that the application opened, played by the test. */
export class ServerEnd {
  readonly OPEN = 1;
  readyState = 0;
  /** The application's frames. */
  sent: { type: string; [field: string]: unknown }[] = [];
  onopen: (() => void) | null = null;
  onmessage: ((event: { data: unknown }) => void) | null = null;
  onclose: ((event: { reason: string }) => void) | null = null;
  send(text: string) {
    this.sent.push(JSON.parse(text));
  }
  close(_code?: number, reason = '') {
    this.readyState = 3;
    this.onclose?.({ reason });
  }
  accept() {
    this.readyState = 1;
    this.onopen?.();
  }
  say(type: string, fields: object = {}) {
    this.onmessage?.({ data: JSON.stringify({ type, ...fields }) });
  }
  /** `ms` of sound, each sample with the given value. */
  speak(value: number, ms: number) {
    const samples = new Int16Array(ms * 16).fill(value);
    this.say('audio', { audio: toBase64(new Uint8Array(samples.buffer)) });
  }
}
