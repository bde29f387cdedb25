import {
  type Frame,
  openServerStream,
  type ServerStreamOptions,
  type StreamFrame,
} from './serverStream';

const KEPT_CHUNKS = 500;

export interface MicrophoneStreamOptions<
  Received extends Frame = StreamFrame,
> extends ServerStreamOptions<Received> {
  /** The frames that say that the server listens. */
  readyTypes: readonly string[];
  /** Past this time the sound is kept back until the end. */
  readyWithinMs?: number;
  /** Which chunks stay when there are too many before the server listens; the newest unless said otherwise. */
  keeps?: 'first' | 'newest';
  /**
   * How long an open stream that ends before the server listens waits for that, to send everything then; past it
   * the stream fails. Without it everything is sent at once.
   */
  holdsStopMs?: number;
}

export interface MicrophoneStream {
  /** Sends a `PcmAudioChunk`, or keeps it while the server isn't ready, up to 500 of them. */
  push(chunk: string): void;
  /** Sends what was kept, and "stop", perhaps after a wait; false when the stream isn't open, and then it is closed. */
  finish(): boolean;
  /** Nothing is reported afterwards. */
  close(): void;
}

/** The learner's voice on its way to the server while it is being recorded. */
export function openMicrophoneStream<Received extends Frame = StreamFrame>({
  readyTypes,
  readyWithinMs = Infinity,
  keeps = 'newest',
  holdsStopMs,
  ...options
}: MicrophoneStreamOptions<Received>): MicrophoneStream {
  let kept: string[] = [];
  let isReady = false;
  let heldStop: ReturnType<typeof setTimeout> | undefined;
  const latestReadyAt = Date.now() + readyWithinMs;

  const stream = openServerStream<Received>({
    ...options,
    onOpen() {
      isReady = false; // a stream that is opened anew has to say so anew
      options.onOpen?.();
    },
    onFrame(frame) {
      if (readyTypes.includes(frame.type) && Date.now() < latestReadyAt) {
        isReady = true;
        sendKept();
        if (heldStop !== undefined) sendStop();
      }
      options.onFrame(frame);
    },
  });

  function sendKept() {
    const unsent = kept.findIndex((audio) => !stream.send('audio', { audio }));
    kept = unsent < 0 ? [] : kept.slice(unsent);
  }

  function sendStop() {
    clearTimeout(heldStop);
    heldStop = undefined;
    return stream.send('stop');
  }

  return {
    push(chunk) {
      if (keeps === 'newest') kept = kept.slice(1 - KEPT_CHUNKS);
      if (kept.length < KEPT_CHUNKS) kept.push(chunk);
      if (isReady) sendKept();
    },
    finish() {
      if (holdsStopMs !== undefined && !isReady && stream.isOpen()) {
        heldStop = setTimeout(() => stream.fail(), holdsStopMs);
        return true;
      }
      sendKept();
      if (sendStop()) return true;
      stream.close();
      return false;
    },
    close: stream.close,
  };
}
