import { openServerStream, type ServerStreamOptions } from './serverStream';

const KEPT_CHUNKS = 500;

export interface MicrophoneStreamOptions extends ServerStreamOptions {
  /** The frames that say that the server listens. */
  readyTypes: readonly string[];
  /** Past this time the sound is kept back until the end. */
  readyWithinMs?: number;
}

export interface MicrophoneStream {
  /** Sends a `PcmAudioChunk`, or keeps it while the server isn't ready; of those the newest 500. */
  push(chunk: string): void;
  /** Sends what was kept, and "stop"; false when the stream isn't open, and then it is closed. */
  finish(): boolean;
  /** Nothing is reported afterwards. */
  close(): void;
}

/** The learner's voice on its way to the server while it is being recorded. */
export function openMicrophoneStream({
  readyTypes,
  readyWithinMs = Infinity,
  ...options
}: MicrophoneStreamOptions): MicrophoneStream {
  let kept: string[] = [];
  let isReady = false;
  const latestReadyAt = Date.now() + readyWithinMs;

  const stream = openServerStream({
    ...options,
    onOpen() {
      isReady = false; // a stream that is opened anew has to say so anew
      options.onOpen?.();
    },
    onFrame(frame) {
      if (readyTypes.includes(frame.type) && Date.now() < latestReadyAt) {
        isReady = true;
        sendKept();
      }
      options.onFrame(frame);
    },
  });

  function sendKept() {
    const unsent = kept.findIndex((audio) => !stream.send('audio', { audio }));
    kept = unsent < 0 ? [] : kept.slice(unsent);
  }

  return {
    push(chunk) {
      kept = [...kept.slice(1 - KEPT_CHUNKS), chunk];
      if (isReady) sendKept();
    },
    finish() {
      sendKept();
      if (stream.send('stop')) return true;
      stream.close();
      return false;
    },
    close: stream.close,
  };
}
