import { appState } from '@/platform/appState/appState';
import { createRecorder } from '@/platform/audio/recorder';

import { requestAudioPermission } from './requestAudioPermission';

const TICK_MS = 100;

export interface CaptureOptions {
  /** Of the file; without a folder it lies among the recordings. */
  fileName: string;
  folder?: string;
  /** The sound counts, also when the device has no place for its file: then `stop` fails. */
  isFileOptional?: boolean;
  reason: string;
  maxDuration: number;
  /** The microphone may be used, and is about to be opened. */
  onPermitted?(): void;
  /** One `PcmAudioChunk` after the other; the last one comes before `stop` resolves. */
  onChunk?(chunk: string): void;
  onTick(elapsedMs: number): void;
  /** It has to be stopped now: its time is up, the user left the application, the microphone is gone. */
  onMustStop(): void;
}

/** One use of the microphone, from the question for permission to the finished file. */
export interface Capture {
  /** Whether it runs: false when it was cancelled first, or the user has left the application meanwhile. */
  start(): Promise<boolean>;
  isRunning(): boolean;
  stop(): Promise<{ filePath: string; duration: number }>;
  /** At any time; leaves neither an open microphone nor a file. Never fails. */
  cancel(): Promise<void>;
}

export function createCapture(options: CaptureOptions): Capture {
  const recorder = createRecorder();
  let state: 'starting' | 'running' | 'over' = 'starting';
  let startedAt = 0;
  let release = () => {};
  const isOver = () => state === 'over';

  function watch() {
    const ticker = setInterval(() => options.onTick(Date.now() - startedAt), TICK_MS);
    const limit = setTimeout(options.onMustStop, options.maxDuration);
    let last = appState.current();
    const unsubscribe = appState.onChange((next) => {
      if (last === 'active' && next !== 'active') options.onMustStop();
      last = next;
    });
    return () => {
      clearInterval(ticker);
      clearTimeout(limit);
      unsubscribe();
    };
  }

  return {
    async start() {
      const isAllowed = await requestAudioPermission(options.reason);
      if (isOver()) return false;
      if (!isAllowed) throw new Error('录音权限被拒绝');
      options.onPermitted?.();
      try {
        await recorder.start({
          fileName: options.fileName,
          folder: options.folder,
          isFileOptional: options.isFileOptional,
          onChunk: (chunk) => options.onChunk?.(chunk),
          onError: () => state === 'running' && options.onMustStop(),
        });
      } catch (error) {
        if (isOver()) return false;
        state = 'over';
        throw error;
      }
      // Not asked right after the permission: its dialog may still count as being away.
      if (isOver() || appState.current() !== 'active') {
        state = 'over';
        await recorder.cancel();
        return false;
      }
      state = 'running';
      startedAt = Date.now();
      release = watch();
      return true;
    },
    isRunning: () => state === 'running',
    async stop() {
      state = 'over';
      release();
      const duration = Date.now() - startedAt;
      const { uri } = await recorder.stop();
      return { filePath: uri, duration };
    },
    async cancel() {
      state = 'over';
      release();
      await recorder.cancel().catch(() => {}); // Nobody waits for this recording any more.
    },
  };
}
