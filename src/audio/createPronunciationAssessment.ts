/*
 * Holds the state of one pronunciation attempt in a store and moves it from microphone to scores.
 * A start creates a capture; in streaming mode its chunks go to an assessment stream while they
 * are recorded, and in once mode the finished file is uploaded after the stop. The stop returns
 * the file without waiting for the scores, whose promise may settle after a newer attempt has
 * begun. Two guards keep late work off the state: comparing the variable attempt with the attempt
 * a function began with, and a token from awaited that tells whose scores may be shown.
 */
import { createStore } from 'zustand/vanilla';

import { apiClient, getErrorMessage, isAppError, type PronunciationResult } from '@/api';
import { i18n } from '@/i18n';
import { createLatest } from '@/latest';
import { createLog } from '@/log';

import {
  type AssessmentOutcome,
  type AssessmentStream,
  openAssessmentStream,
} from './assessmentStream';
import { type Capture, createCapture } from './capture';
import { addLevel } from './volume';

const log = createLog('usePronunciationAssessment');
const onceLog = createLog('pronunciation:once');

const MAX_DURATION_MS = 30_000;
/**
 * Caps the texts in the warning about a missing result, so a long passage does not fill the log.
 */
const LOGGED_LENGTH = 120;

export interface AssessmentOptions {
  /** What the learner reads. */
  referenceText: string;
  /**
   * Defaults are filled in for streaming only. An upload passes the language, the granularity and
   * the two switches on as given, undefined included, and does not use the engine.
   */
  language?: string;
  granularity?: 'phoneme' | 'word';
  enableProsody?: boolean;
  enableMiscue?: boolean;
  engine?: string;
  /** "once" sends the finished recording; otherwise it is scored while it is made. */
  mode?: 'once' | 'stream';
  /**
   * In milliseconds; 0 counts as not given and becomes 30,000.
   */
  maxDuration?: number;
}

export interface AssessmentStopResult {
  filePath: string;
  duration: number;
  /** Never fails. */
  assessmentPromise: Promise<PronunciationResult | null>;
}

export interface AssessmentState {
  isInitializing: boolean;
  isRecording: boolean;
  isAssessing: boolean;
  duration: number;
  isConnected: boolean;
  /** What has been heard so far. */
  recognizingText: string;
  result: PronunciationResult | null;
  recordingUri: string | null;
  error: string | null;
  /** The levels of the newest chunks, from 0 to 1, the oldest first. */
  volumeHistory: number[];
}

export interface PronunciationAssessment extends AssessmentState {
  /** Resolves when the microphone runs, or when the start was refused or given up. */
  start(options: AssessmentOptions): Promise<void>;
  /** Null when nothing is being recorded. */
  stop(): Promise<AssessmentStopResult | null>;
  cancel(): Promise<void>;
  reset(): void;
}

interface Attempt {
  options: AssessmentOptions;
  capture: Capture;
  /**
   * Null until the microphone is permitted, and for good in once mode.
   */
  stream: AssessmentStream | null;
  /**
   * Set by stop and not cleared again. From then on cancel does nothing, and giving up leaves the
   * capture to the stop that is already ending it.
   */
  isStopping: boolean;
}

/**
 * Used whole to wipe the previous attempt. Its volumeHistory array is shared by the states made
 * from it, so a new level has to come in a new array and not be pushed into this one.
 */
const IDLE: AssessmentState = {
  isInitializing: false,
  isRecording: false,
  isAssessing: false,
  duration: 0,
  isConnected: false,
  recognizingText: '',
  result: null,
  recordingUri: null,
  error: null,
  volumeHistory: [],
};

/** Records the learner reading a text and has the pronunciation scored, one attempt at a time. */
export function createPronunciationAssessment() {
  let isOpen = true;
  // Serves as lock and as identity: while it is set a start is refused, and a function that
  // resumes after an await compares it with its own attempt to learn whether that was given up
  // meanwhile.
  let attempt: Attempt | null = null;
  /** The scores that are being waited for: those of an earlier attempt reach only their promise. */
  const awaited = createLatest();

  const store = createStore<PronunciationAssessment>()(() => ({
    ...IDLE,
    start,
    stop,
    async cancel() {
      if (!attempt?.isStopping) await giveUp(IDLE);
    },
    reset() {
      // The scores still reach their promise; they just no longer touch the state.
      awaited.cancel();
      set(IDLE);
    },
  }));
  const { getState: get, setState: set } = store;

  async function start(options: AssessmentOptions) {
    if (!isOpen) return;
    // Both refusals merge nothing but an error into the state, so an attempt that is running goes
    // on undisturbed.
    if (!options.referenceText) return set({ error: '参考文本不能为空' });
    if (attempt) return set({ error: '已有评估正在进行中' });
    const own: Attempt = {
      options,
      stream: null,
      isStopping: false,
      capture: createCapture({
        fileName: `pronunciation_${Date.now()}.wav`,
        reason: '发音评估',
        maxDuration: options.maxDuration || MAX_DURATION_MS,
        onPermitted() {
          // The callbacks may refer to own, although this very statement declares it, because
          // capture.start is called after the assignment.
          if (options.mode !== 'once') own.stream = openStream(own);
        },
        onChunk(chunk) {
          own.stream?.push(chunk);
          // A chunk of an attempt that was given up must not be drawn into the state of its
          // successor.
          if (attempt === own) set({ volumeHistory: addLevel(get().volumeHistory, chunk) });
        },
        onTick: (duration) => set({ duration }),
        // stop rethrows after fail has written the error; nobody awaits this call, so without the
        // catch it would be an unhandled rejection.
        onMustStop: () => void stop().catch(() => {}), // the state tells what went wrong
      }),
    };
    // Taken before the first await, so a second start in the same moment already finds it and is
    // refused.
    attempt = own;
    awaited.cancel();
    set({ ...IDLE, isInitializing: true });
    try {
      // When the capture reports that it did not start, the attempt is cleared away here, unless
      // somebody has already given it up and the state is no longer its own.
      if (await own.capture.start()) set({ isInitializing: false, isRecording: true });
      else if (attempt === own) await giveUp(IDLE);
    } catch (error) {
      fail(own, error, '开始录音失败');
      throw error;
    }
  }

  function openStream(own: Attempt) {
    const { engine = 'azure', referenceText, enableProsody, enableMiscue } = own.options;
    const { language = 'en-US', granularity = 'phoneme' } = own.options;
    return openAssessmentStream(
      engine,
      {
        ...{ referenceText, language, granularity },
        enableProsody: enableProsody !== false,
        enableMiscue: enableMiscue !== false,
      },
      log,
      {
        onConnected: (isConnected) => set({ isConnected }),
        onText: (recognizingText) => set({ recognizingText }),
        onResult: (result) =>
          set({ isAssessing: false, result, recognizingText: result.recognizedText }),
        // IDLE would blank the levels, so they are carried over and stay visible beside the error.
        onRefused: (error) => void giveUp({ ...IDLE, error, volumeHistory: get().volumeHistory }),
      },
    );
  }

  // Ends the recording and frees the attempt at a time that depends on the mode: streaming lets a
  // new start in at once, while once mode holds it until the upload settles.
  async function stop(): Promise<AssessmentStopResult | null> {
    const own = attempt;
    if (!own?.capture.isRunning()) return null;
    own.isStopping = true;
    try {
      const file = await own.capture.stop();
      // Given up while the file was being finished, for example by closing: the caller still gets
      // the file, but the state is left alone and no scores will come.
      if (attempt !== own) return { ...file, assessmentPromise: Promise.resolve(null) };
      set({
        ...{ isRecording: false, isAssessing: true },
        ...{ duration: file.duration, recordingUri: file.filePath },
      });
      const isShown = showOnlyThis();
      if (own.options.mode === 'once') {
        // upload turns its failures into null, so the caller needs no catch. The comparison
        // protects an attempt begun after this one was given up.
        const assessmentPromise = upload(own.options, file, isShown).finally(() => {
          if (attempt === own) attempt = null;
        });
        return { ...file, assessmentPromise };
      }
      attempt = null;
      const outcome = own.stream?.finish();
      // With no outcome to wait for, nothing later would set isAssessing back to false.
      if (!outcome) set({ isAssessing: false, isConnected: false });
      const assessmentPromise = outcome
        ? outcome.then((settled) => settle(settled, own.options, file.duration, isShown))
        : Promise.resolve(null);
      return { ...file, assessmentPromise };
    } catch (error) {
      fail(own, error, '停止评估失败');
      throw error;
    }
  }

  // The returned check turns false when a later stop begins a token or awaited is cancelled, so
  // ask it at the moment of writing and not before an await.
  function showOnlyThis() {
    const token = awaited.begin();
    return () => awaited.isCurrent(token);
  }

  function settle(
    { result, error, frames, isTimedOut }: AssessmentOutcome,
    { referenceText }: AssessmentOptions,
    duration: number,
    isShown: () => boolean,
  ) {
    // A result needs at least one word to be shown as scores. One without words still goes to the
    // promise, but the state gets an error instead.
    if (result?.words.length) {
      // An empty text in the result falls back on what was heard along the way.
      const recognizingText = result.recognizedText || get().recognizingText;
      if (isShown()) set({ isAssessing: false, isConnected: false, result, recognizingText });
      return result;
    }
    log.warn('no valid result', {
      referenceText: referenceText.slice(0, LOGGED_LENGTH),
      ...{ duration, isTimedOut, frames },
      hasResult: result !== null,
      recognizedText: result?.recognizedText.slice(0, LOGGED_LENGTH),
    });
    if (isShown())
      set({
        ...{ isAssessing: false, isConnected: false, result: null, recognizingText: '' },
        ...{ duration: 0, error: error ?? '未检测到完整发音，请清晰朗读后重试' },
      });
    return result;
  }

  async function upload(
    { referenceText, language, granularity, enableProsody, enableMiscue }: AssessmentOptions,
    { filePath, duration }: { filePath: string; duration: number },
    isShown: () => boolean,
  ): Promise<PronunciationResult | null> {
    const show = (change: Partial<AssessmentState>) => {
      if (isShown()) set({ isAssessing: false, ...change });
    };
    try {
      const { success, data, error } = await apiClient.assessPronunciationOnce({
        ...{ audioUri: filePath, audioDurationMs: duration },
        ...{ referenceText, language, granularity, enableProsody, enableMiscue },
      });
      // A success without data falls through to the error path.
      if (success && data) {
        show({ result: data });
        return data;
      }
      onceLog.warn('服务端返回 success=false', referenceText, error);
      show({ error: error || i18n.t('pronunciation.assessFailed') });
    } catch (error) {
      // An error of another kind leaves both fields undefined and so ends at the general message.
      const { errorCode, isNetworkError } = isAppError(error) ? error : {};
      onceLog.warn('评估失败', referenceText, errorCode, getErrorMessage(error));
      if (errorCode === 'NO_SPEECH_DETECTED')
        show({ error: i18n.t('pronunciation.noSpeechDetected') });
      else if (isNetworkError) show({ error: i18n.t('common.networkError') });
      else show({ error: i18n.t('pronunciation.assessFailed') });
    }
    return null;
  }

  function fail(own: Attempt, error: unknown, otherwise: string) {
    // Closed before the comparison, because the stream belongs to this attempt even when a newer
    // one owns the state.
    own.stream?.close();
    if (attempt !== own) return;
    attempt = null;
    set({
      ...{ isInitializing: false, isRecording: false, isAssessing: false, isConnected: false },
      error: (error instanceof Error && error.message) || otherwise,
    });
  }

  /** Takes the attempt out of the way at once; the microphone may take a moment. */
  async function giveUp(state: AssessmentState) {
    const own = attempt;
    // Cleared before the stream is closed and the state set, so a pending start or stop that
    // compares against it afterwards leaves the state alone.
    attempt = null;
    awaited.cancel();
    own?.stream?.close();
    set(state);
    // A stop under way already ends the capture, and it finds out by itself that the attempt is
    // gone.
    if (!own?.isStopping) await own?.capture.cancel();
  }

  return {
    store,
    /** Takes the assessment into use; call what it gives when nobody uses it any more. */
    open() {
      isOpen = true;
      return () => {
        // Set first, so a late start from a view that has gone returns without doing anything;
        // opening again lifts that.
        isOpen = false;
        void giveUp(IDLE);
      };
    },
  };
}
