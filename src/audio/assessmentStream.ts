/*
 * Passes the server's frames on to a listener while the recording runs, and gathers them into one
 * outcome once it has ended. `finish` makes the switch by setting `settle`: before it frames go to
 * `report`, after it to `collect`. The promise then resolves on a final result, an error, a stop,
 * a closed or failed connection, or the time limit.
 */
import { type PronunciationResult } from '@/api';
import type { Log } from '@/log';

import { openMicrophoneStream } from './microphoneStream';

const READY_MS = 10_000;
/**
 * Counted from the call of `finish`, not from the start of the recording.
 */
const RESULT_MS = 12_000;
const NO_SPEECH = 'NO_SPEECH_DETECTED';

export interface AssessmentConfig {
  referenceText: string;
  language: string;
  granularity: 'phoneme' | 'word';
  enableProsody: boolean;
  enableMiscue: boolean;
}

export interface AssessmentListener {
  onConnected(isConnected: boolean): void;
  /** What has been heard so far. */
  onText(text: string): void;
  onResult(result: PronunciationResult): void;
  /** The server refuses the recording while it is still going on. */
  onRefused(message: string): void;
}

export interface AssessmentOutcome {
  result: PronunciationResult | null;
  /** Why there is none, in the server's words. */
  error: string | null;
  /** For the log. */
  frames: string[];
  isTimedOut: boolean;
}

export interface AssessmentStream {
  push(chunk: string): void;
  /** Null when the server can't be reached. Never fails; the listener hears nothing more. */
  finish(): Promise<AssessmentOutcome> | null;
  close(): void;
}

interface AssessmentFrame {
  type: string;
  error?: string;
  recognizedText?: string;
  assessment?: Omit<PronunciationResult, 'recognizedText'>;
  cumulativeAssessment?: PronunciationResult;
}

/**
 * An absent or empty message falls back to the general text; other messages pass unchanged.
 */
const textOf = (error: string | undefined) =>
  error === NO_SPEECH ? '未检测到完整发音，请清晰朗读整个单词后重试' : error || '评估错误';

/** Has the server score a reading while it is recorded. Without the server the recording goes on. */
export function openAssessmentStream(
  engine: string,
  config: AssessmentConfig,
  log: Log,
  listener: AssessmentListener,
): AssessmentStream {
  // One object for the whole stream. The promise resolves with this same object, so whatever was
  // gathered before a timeout or a lost connection still reaches the caller.
  const outcome: AssessmentOutcome = { result: null, error: null, frames: [], isTimedOut: false };
  /** Set when the recording has ended: from then on only the outcome counts. */
  let settle: (() => void) | null = null;

  const stream = openMicrophoneStream({
    path: `/ws/pronunciation/stream?engine=${engine}`,
    config,
    log,
    texts: { signedOut: '未登录', lost: 'WebSocket 连接错误' },
    readyTypes: ['ready', 'started'],
    readyWithinMs: READY_MS,
    // Asked anew for each frame, because `settle` changes while the stream is open.
    onFrame: (frame) => (settle ? collect(frame, settle) : report(frame)),
    onClose: () => (settle ? settle() : listener.onConnected(false)),
    onFail(error) {
      // After the end of the recording a failure just ends the wait; it leaves `outcome.error` as
      // it is.
      if (settle) return settle();
      log.warn(`${error.message}，跳过 WebSocket 连接`);
      listener.onConnected(false);
    },
  });

  // Other types, such as "assessed" and "stopped", are ignored while recording. A final result
  // that comes this early goes to the listener and is not kept in `outcome`.
  function report(frame: AssessmentFrame) {
    switch (frame.type) {
      case 'connected':
      case 'ready':
      case 'started':
        return listener.onConnected(true);
      case 'assessing':
        return listener.onText(frame.recognizedText ?? '');
      case 'finalResult':
        if (frame.cumulativeAssessment) listener.onResult(frame.cumulativeAssessment);
        return;
      case 'error':
        log.error('评估错误:', frame.error);
        return listener.onRefused(textOf(frame.error));
    }
  }

  function collect(frame: AssessmentFrame, done: () => void) {
    const { type, error, assessment, cumulativeAssessment, recognizedText = '' } = frame;
    // An error is noted with its raw code, as in "error:NO_SPEECH_DETECTED", while `outcome.error`
    // gets the readable text.
    if (type !== 'assessing') outcome.frames.push(error ? `${type}:${error}` : type);
    switch (type) {
      case 'assessed':
        // The first assessment stays when more follow; it is the fallback if no final result
        // comes, which would replace it.
        if (assessment) outcome.result ??= { ...assessment, recognizedText };
        return;
      case 'finalResult':
        // Without an assessment the frame doesn't end the wait: a stop, a close or the timer still
        // can.
        if (!cumulativeAssessment) return;
        outcome.result = cumulativeAssessment;
        return done();
      case 'error':
        // Drops an assessment gathered earlier, so that the caller gets the error and no score
        // beside it.
        outcome.result = null;
        outcome.error = textOf(error);
        return done();
      case 'stopped':
        return done();
    }
  }

  return {
    push: stream.push,
    close: stream.close,
    finish() {
      if (!stream.finish()) return null;
      return new Promise<AssessmentOutcome>((resolve) => {
        const timer = setTimeout(() => {
          // Running out of time resolves rather than rejects, and a result gathered by then stays
          // in the outcome.
          outcome.isTimedOut = true;
          settle?.();
        }, RESULT_MS);
        settle = () => {
          // Otherwise the timer would later mark an outcome as timed out that the caller already
          // holds. A repeated call changes nothing for the caller, since a promise resolves once.
          clearTimeout(timer);
          stream.close();
          resolve(outcome);
        };
      });
    },
  };
}
