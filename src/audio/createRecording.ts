import { createStore } from 'zustand/vanilla';

import { createLog } from '@/log';
import { files } from '@/platform/files/files';

import { type Capture, createCapture } from './capture';
import {
  type AsrConfig,
  type Recognition,
  type RecognitionState,
  startRecognition,
} from './recognition';
import { addLevel } from './volume';

const log = createLog('useRecording');

const PENDING_ACTION_MS = 100;

export interface RecordingOptions {
  /** Turn the speech into text while it is recorded. */
  enableASR?: boolean;
  maxDuration?: number;
  asrConfig?: AsrConfig;
  userId?: string;
}

export interface RecordingStopResult {
  filePath: string;
  duration: number;
  /** What was said; only with recognition. Never fails. */
  textPromise?: Promise<string>;
  /** Why there is no text, in the server's words, once the promise has resolved. */
  whyNoText?(): string | null;
}

export interface RecordingState extends RecognitionState {
  isInitializing: boolean;
  isRecording: boolean;
}

export interface RecordingActions {
  /** Resolves when the microphone runs, or when the start was given up. */
  start(options?: RecordingOptions): Promise<void>;
  stop(): Promise<RecordingStopResult>;
  /** Leaves no file. */
  cancel(): Promise<void>;
  /** Ends everything and keeps the file. */
  cleanup(): Promise<void>;
  deleteFile(path: string): void;
  /** While the recording is still starting, keeps the action until it runs and gives true; else runs it now. */
  setPendingAction<T>(argument: T, action: (argument: T) => unknown): boolean;
}

/** A value that an animation reads without the view being drawn again. */
export interface SharedCell<T> {
  get(): T;
  set(value: T): void;
}
export interface RecordingMeters {
  durationShared: SharedCell<number>;
  volumeHistoryShared: SharedCell<number[]>;
}

interface Attempt {
  capture: Capture;
  recognition: Recognition | null;
  isStopping: boolean;
  pendingAction: (() => unknown) | null;
}

const IDLE: RecordingState = {
  isInitializing: false,
  isRecording: false,
  error: null,
  isConnected: false,
  recognizingText: '',
  recognizedText: '',
};

const messageOf = (error: unknown, otherwise: string) =>
  (error instanceof Error && error.message) || otherwise;

/** Records speech into a file, one recording at a time, and turns it into text if asked. */
export function createRecording({ durationShared, volumeHistoryShared }: RecordingMeters) {
  let isOpen = true;
  let attempt: Attempt | null = null;

  const store = createStore<RecordingState & RecordingActions>()(() => ({
    ...IDLE,
    start,
    cancel,
    cleanup,
    setPendingAction,
    deleteFile,
    async stop() {
      const result = await finish();
      if (!result) throw new Error('录音未在进行中');
      return result;
    },
  }));
  const { setState: set } = store;

  async function start(options: RecordingOptions = {}) {
    if (!isOpen) return;
    if (attempt) return set({ error: '已有录音正在进行中' });
    const { enableASR = false, maxDuration = 60_000, asrConfig = {}, userId } = options;
    const own: Attempt = {
      recognition: null,
      isStopping: false,
      pendingAction: null,
      capture: createCapture({
        fileName: `recording_${Date.now()}.wav`,
        reason: '语音录制',
        maxDuration,
        onPermitted() {
          if (!enableASR) return;
          own.recognition = startRecognition(asrConfig, userId, log, (change) => {
            if (attempt === own) set(change);
          });
        },
        onChunk(chunk) {
          if (!own.recognition) return;
          own.recognition.push(chunk);
          volumeHistoryShared.set(addLevel(volumeHistoryShared.get(), chunk));
        },
        onTick: (elapsedMs) => durationShared.set(elapsedMs),
        onMustStop: () => void finish().catch(() => {}), // the state tells what went wrong
      }),
    };
    attempt = own;
    volumeHistoryShared.set([]);
    durationShared.set(0);
    set({ ...IDLE, isInitializing: true });
    try {
      if (!(await own.capture.start())) {
        if (attempt === own) await cancel();
        return;
      }
    } catch (error) {
      own.recognition?.close();
      if (attempt !== own) return;
      attempt = null;
      set({ isInitializing: false, error: messageOf(error, '开始录音失败') });
      throw error;
    }
    set({ isInitializing: false, isRecording: true });
    const { pendingAction } = own;
    own.pendingAction = null;
    if (pendingAction) setTimeout(() => isOpen && pendingAction(), PENDING_ACTION_MS);
  }

  async function finish(): Promise<RecordingStopResult | null> {
    const own = attempt;
    if (!own?.capture.isRunning() || own.isStopping) return null;
    own.isStopping = true;
    try {
      const file = await own.capture.stop();
      const textPromise = own.recognition?.finish();
      if (attempt === own) {
        attempt = null;
        set({ isRecording: false, isConnected: false });
      }
      return textPromise ? { ...file, textPromise, whyNoText: own.recognition?.lastError } : file;
    } catch (error) {
      own.recognition?.close();
      if (attempt === own) {
        attempt = null;
        const text = messageOf(error, '停止录音失败');
        set({ isRecording: false, isConnected: false, error: text });
      }
      throw error;
    }
  }

  /** Takes the attempt out of the way at once; the microphone may take a moment. */
  function giveUp(): Attempt | null {
    const own = attempt;
    attempt = null;
    own?.recognition?.close();
    return own;
  }

  async function cancel() {
    if (attempt?.isStopping) return;
    const own = giveUp();
    set(IDLE);
    await own?.capture.cancel();
  }

  async function cleanup() {
    const own = giveUp();
    set(IDLE);
    if (own?.capture.isRunning()) await own.capture.stop().catch(() => {});
    else if (!own?.isStopping) await own?.capture.cancel();
  }

  function setPendingAction<T>(argument: T, action: (argument: T) => unknown) {
    if (attempt && store.getState().isInitializing) {
      attempt.pendingAction = () => action(argument);
      return true;
    }
    action(argument);
    return false;
  }

  function deleteFile(path: string) {
    try {
      files.delete(path);
    } catch (error) {
      log.error('删除录音文件失败:', error);
    }
  }

  return {
    store,
    /** Takes the recording into use; call what it gives when nobody uses it any more. */
    open() {
      isOpen = true;
      return () => {
        isOpen = false;
        const own = giveUp();
        set(IDLE);
        if (!own?.isStopping) void own?.capture.cancel();
      };
    },
  };
}
