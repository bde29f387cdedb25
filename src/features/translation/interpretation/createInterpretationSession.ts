/*
 * Runs one interpretation from the microphone to the saved record. Microphone chunks go through
 * the capture into a file and on to the server stream; frames come back through onFrame, which
 * updates the subtitles, stores the spoken translation and, in 's2s' mode, plays it. The phase
 * variable guards the order: start() moves 'starting' to 'running', stop() moves that to
 * 'stopping', and each ending passes through end(), which takes effect once. A session is not
 * reused: its id, files and finished promise belong to a single run.
 */
import { createCapture } from '@/audio/capture';
import { type MicrophoneStream, openMicrophoneStream } from '@/audio/microphoneStream';
import { i18n } from '@/i18n';
import type { UserId } from '@/ids';
import { createLog } from '@/log';
import { fromBase64, pcmToFloat32 } from '@/platform/audio/pcm';
import { files } from '@/platform/files/files';
import { keepAwake } from '@/platform/keepAwake/keepAwake';
import {
  completeRecording,
  deleteDraft,
  getDraftsFolder,
  writeDraft,
} from '@/services/interpretationDrafts';
import {
  createRecordId,
  type InterpretationRecordInput,
  saveInterpretationRecord,
} from '@/services/interpretationRecordService';
import { toast } from '@/stores/toastStore';

import { addSubtitle } from './addSubtitle';
import { createSpokenOutput } from './createSpokenOutput';
import { createTranslationFile } from './createTranslationFile';
import {
  ErrorCode,
  type InterpretationConfig,
  type InterpretationFrame,
  type InterpretationState,
} from './types';

const log = createLog('Interpretation');

const MAX_DURATION_MS = 1_800_000;
/** How long the server may take for its last words. */
const LAST_WORDS_MS = 3000;

export interface SessionListener {
  onTick(elapsedMs: number): void;
  onChange(change: Partial<InterpretationState>): void;
}

/** From the question for the microphone to the saved record. */
export interface InterpretationSession {
  /** Resolves when it runs or has failed; never fails itself. */
  start(): Promise<void>;
  /** The server may still finish its last sentence. */
  stop(): Promise<void>;
  /** Ends it at once; what there is gets saved. */
  close(): void;
  /** Resolves when the record is saved, or there is none to save. */
  finished: Promise<void>;
}

type Phase = 'starting' | 'running' | 'stopping' | 'over';

/**
 * Tells the codes of ErrorCode from free text, which is not shown to the user when a connection
 * fails.
 */
const isCode = (text: string) => text.startsWith('ERR_');

export function createInterpretationSession(
  config: InterpretationConfig,
  userId: UserId,
  { onTick, onChange }: SessionListener,
): InterpretationSession {
  const { sourceLanguage, targetLanguage, mode, speakerId } = config;
  // The draft and the record share this id, so a successful save can delete exactly its own draft.
  const id = createRecordId();
  // Colons and dots are replaced for use in a file name: '10:20:30.500Z' becomes '10-20-30-500Z'.
  const time = new Date().toISOString().replace(/[:.]/g, '-');
  const sourceFile = `interpretation_source_${time}.wav`;
  const sourceUri = `${getDraftsFolder()}/${sourceFile}`;
  const translationFile = createTranslationFile(`interpretation_translation_${time}.wav`);
  const output = mode === 's2s' ? createSpokenOutput() : null;

  let phase: Phase = 'starting';
  // Tells a refused microphone from a later failure when capture.start() throws.
  let isPermitted = false;
  let startedAt = 0;
  let segments: InterpretationState['segments'] = [];
  let stream: MicrophoneStream | undefined;
  /** What was heard before there was a stream. */
  const early: string[] = [];
  let lastWords: ReturnType<typeof setTimeout> | undefined;
  let letSleep = () => {};
  let finish = () => {};
  // A promise runs its executor at once, so finish is the real resolver before anything can call
  // end().
  const finished = new Promise<void>((resolve) => (finish = resolve));
  const isOver = () => phase === 'over';

  const capture = createCapture({
    fileName: sourceFile,
    folder: getDraftsFolder(),
    isFileOptional: true,
    reason: '同声传译',
    maxDuration: MAX_DURATION_MS,
    onPermitted: () => (isPermitted = true),
    // The capture may deliver sound before start() has opened the stream; such chunks wait in
    // early.
    onChunk: (chunk) => (stream ? stream.push(chunk) : early.push(chunk)),
    onTick,
    onMustStop: () => void stop(),
  });

  async function start() {
    // Sends the still empty segments, which clears the subtitles of the session before.
    onChange({ isInitializing: true, error: null, segments });
    try {
      // No capture and no error either. If close() has already ended the session, this end() does
      // nothing.
      if (!(await capture.start())) return end();
    } catch (error) {
      log.error('Start failed:', error);
      return end(isPermitted ? ErrorCode.START_FAILED : ErrorCode.MIC_PERMISSION_DENIED);
    }
    phase = 'running';
    startedAt = Date.now();
    letSleep = keepAwake('interpretation');
    stream = openStream();
    // Runs in the same turn as the opening, so no new chunk can get in before the earlier ones.
    early.forEach(stream.push);
    onChange({ isInitializing: false, isActive: true });
  }

  const openStream = () =>
    openMicrophoneStream<InterpretationFrame>({
      path: '/ws/interpretation/stream',
      config: { sourceLanguage, targetLanguage, mode, ...(speakerId && { speakerId }) },
      log,
      texts: {
        signedOut: ErrorCode.NO_ACCESS_TOKEN,
        timeout: ErrorCode.CONNECT_TIMEOUT,
        lost: ErrorCode.CONNECT_FAILED,
      },
      readyTypes: ['started'],
      keeps: 'first',
      onFrame,
      onFail({ message }) {
        // Once the user has stopped, a lost connection just means that no more words will come,
        // which is no error.
        if (phase === 'stopping') return end();
        log.error('WS connect failed:', message);
        end(isCode(message) ? message : ErrorCode.CONNECT_FAILED);
      },
    });

  function onFrame(frame: InterpretationFrame) {
    switch (frame.type) {
      case 'started':
        return onChange({ isConnected: true });
      case 'stopped':
        return end();
      case 'error':
        log.error('Server error:', frame.error);
        // An empty text also falls back to the general code.
        return end(frame.error || ErrorCode.SERVER);
      case 'ttsAudio':
        return hear(frame.audio);
      case 'ttsSentenceEnd':
        return output?.endSentence();
    }
    const next = addSubtitle(segments, frame);
    // addSubtitle returns the same list for frames that change nothing, so the store is not
    // touched.
    if (next === segments) return;
    segments = next;
    onChange({ segments });
    // One draft for each finished sentence: if the application is ended, at most the words since
    // then are lost.
    if (frame.type === 'translationSubtitleEnd') keepDraft();
  }

  // The file gets the sound in both modes and also while stopping; playing it is left to output,
  // which is null in 's2t' mode.
  function hear(audio = '') {
    let bytes: Uint8Array;
    try {
      bytes = fromBase64(audio);
    } catch {
      return; // not base64
    }
    if (bytes.length === 0) return;
    translationFile.append(bytes);
    output?.push(pcmToFloat32(bytes));
  }

  const describe = (): InterpretationRecordInput => ({
    ...{ userId, sourceLanguage, targetLanguage, mode, segments },
    durationMs: startedAt ? Date.now() - startedAt : 0,
    sourceAudioCacheUri: sourceUri,
    translationAudioCacheUri: translationFile.uri,
  });

  function keepDraft() {
    try {
      if (segments.length > 0) writeDraft({ ...describe(), id, endedAt: Date.now() });
    } catch (error) {
      log.error('The draft could not be kept:', error);
    }
  }

  /** It may be on the way already. */
  let microphoneClosed: Promise<unknown> | undefined;
  // stop() and end() may both ask for this; the kept promise makes the capture stop once and lets
  // both wait for it. A failure is only logged, so the words can still be saved.
  const closeMicrophone = () =>
    (microphoneClosed ??= capture
      .stop()
      .catch((error: unknown) => log.warn('No recording of the speaker:', error)));

  async function stop() {
    if (phase !== 'running') return;
    phase = 'stopping';
    log.info('Stopping...');
    keepDraft(); // In the background the application may be ended before the server has answered.
    output?.close();
    await closeMicrophone();
    // While the microphone was closing, an error or close() may have ended the session.
    if (isOver()) return;
    // When the stream cannot finish in order, there is no answer to wait for.
    if (!stream?.finish()) return end();
    lastWords = setTimeout(() => {
      log.warn('Stop ack timeout, finalizing locally');
      end();
    }, LAST_WORDS_MS);
  }

  function end(error: string | null = null) {
    if (isOver()) return;
    const hasStarted = phase !== 'starting';
    // Set before the stream is closed, so that whatever the closing sets off finds the session
    // over. The record is described right after, so its duration leaves out the time that saving
    // takes.
    phase = 'over';
    const record = describe();
    clearTimeout(lastWords);
    stream?.close();
    output?.close();
    letSleep();
    onChange({
      ...{ isInitializing: false, isActive: false, isConnected: false },
      ...(error && { error }),
    });
    // A session that never ran has its capture cancelled instead of saved. finish comes last,
    // because a new session may start only after it.
    void (hasStarted ? closeMicrophone().then(() => save(record)) : capture.cancel()).then(finish);
  }

  async function save(record: InterpretationRecordInput) {
    const sounds = {
      sourceAudioCacheUri: completeRecording(sourceUri),
      translationAudioCacheUri: translationFile.finish(),
    };
    // Without subtitles the sounds are worth nothing, so the files just completed are deleted.
    if (record.segments.length === 0)
      return Object.values(sounds).forEach((uri) => uri && files.delete(uri));
    try {
      // The draft goes only after the record is in the database; the other way round, a failed
      // save would lose the words.
      await saveInterpretationRecord({ ...record, ...sounds }, id);
      deleteDraft(id);
    } catch (error) {
      log.error('Save record failed:', error); // The draft stays for the next start.
      toast.bottom.error(i18n.t('interpretation.saveFailed'));
    }
  }

  return { start, stop, close: () => end(), finished };
}
