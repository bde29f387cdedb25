import { createCapture } from '@/audio/capture';
import { type MicrophoneStream, openMicrophoneStream } from '@/audio/microphoneStream';
import type { Frame } from '@/audio/serverStream';
import { i18n } from '@/i18n';
import { createLog } from '@/log';
import { files } from '@/platform/files/files';

const log = createLog('useTranslation');

const MAX_DURATION_MS = 60_000;
/** How long a server that isn't listening yet may take once everything has been said. */
const READY_MS = 3000;
const LAST_WORDS_MS = 5000;

export interface TranslationStreamOptions {
  /** Left out, the server finds out. */
  sourceLanguage?: string;
  targetLanguage: string;
  maxDuration?: number;
}

export interface TranslationStreamResult {
  sourceText: string;
  translatedText: string;
  detectedLanguage?: string;
}

export interface SpokenTranslationListener {
  onChunk(chunk: string): void;
  onTick(elapsedMs: number): void;
  /** The microphone has stopped, whatever stopped it; the translation is on its way. */
  onRecorded(file: { filePath: string; duration: number }): void;
  /** Mostly one; they may also come while the learner still speaks. */
  onResult(result: TranslationStreamResult): void;
  /** Comes once, and last; with the reason when something went wrong. */
  onEnd(error: string | null): void;
}

/** One use of the button: what is said while it is held, and what the server makes of it. */
export interface SpokenTranslation {
  /** Whether it records: false when it was cancelled first. Fails without a microphone. */
  start(): Promise<boolean>;
  /** Ends the recording; resolves when the microphone is free. */
  stop(): Promise<void>;
  /** Like `stop`, but nothing comes of it, and no file stays. */
  cancel(): Promise<void>;
  /** Ends everything at once. */
  close(): void;
}

interface TranslationFrame extends Frame, Partial<TranslationStreamResult> {
  error?: string;
}

/** `starting`, then `recording` and, while the microphone closes, `stopping`, then `translating`. */
type Phase = 'starting' | 'recording' | 'stopping' | 'translating' | 'over';

export function createSpokenTranslation(
  { sourceLanguage, targetLanguage, maxDuration }: TranslationStreamOptions,
  listener: SpokenTranslationListener,
): SpokenTranslation {
  let phase: Phase = 'starting';
  let isCancelled = false;
  /** The server has said that it listens. */
  let isConnected = false;
  /** Why nothing can be translated, though the learner may still speak. */
  let problem: string | null = null;
  let stream: MicrophoneStream | undefined;
  let lastWords: ReturnType<typeof setTimeout> | undefined;
  let microphoneClosed: Promise<void> | undefined;
  const isOver = () => phase === 'over';

  const capture = createCapture({
    fileName: `translation_${Date.now()}.wav`,
    reason: '语音翻译',
    maxDuration: maxDuration || MAX_DURATION_MS,
    onPermitted: () => (stream = openStream()),
    onChunk(chunk) {
      stream?.push(chunk);
      listener.onChunk(chunk);
    },
    onTick: listener.onTick,
    onMustStop: () => void stop(),
  });

  const openStream = () =>
    openMicrophoneStream<TranslationFrame>({
      path: '/ws/translation/stream',
      config: { sourceLanguage: sourceLanguage || 'auto', targetLanguage },
      log,
      texts: {
        signedOut: i18n.t('interpretation.error.ERR_NO_AUTH'),
        timeout: i18n.t('common.networkError'),
        lost: i18n.t('common.networkError'),
      },
      readyTypes: ['started'],
      holdsStopMs: READY_MS,
      onFrame,
      onFail({ message }) {
        log.warn('WebSocket 连接失败:', message);
        problem = message;
        if (isConnected || phase === 'translating') end();
      },
    });

  function onFrame({
    type,
    sourceText,
    translatedText,
    detectedLanguage,
    error,
  }: TranslationFrame) {
    switch (type) {
      case 'started':
        isConnected = true;
        if (phase === 'translating') awaitLastWords();
        return;
      case 'translated':
        if (sourceText && translatedText && !isCancelled)
          listener.onResult({ sourceText, translatedText, detectedLanguage });
        return;
      case 'stopped':
        return end();
      case 'error':
        log.error('翻译错误:', error);
        problem = error || '翻译错误';
        return end();
    }
  }

  function awaitLastWords() {
    lastWords = setTimeout(() => {
      problem = i18n.t('common.networkError');
      end();
    }, LAST_WORDS_MS);
  }

  function end() {
    if (isOver()) return;
    if (phase === 'starting' || phase === 'recording') microphoneClosed = capture.cancel();
    phase = 'over';
    clearTimeout(lastWords);
    stream?.close();
    listener.onEnd(isCancelled ? null : problem);
  }

  async function stop() {
    if (phase !== 'recording') return;
    phase = 'stopping';
    try {
      const file = await capture.stop();
      if (isCancelled || isOver()) files.delete(file.filePath);
      else listener.onRecorded(file);
    } catch (error) {
      log.error('停止翻译失败:', error);
      problem = i18n.t('voiceRecord.stopFailed');
      end();
    }
    if (isOver()) return;
    phase = 'translating';
    if (!stream?.finish()) end();
    else if (isConnected) awaitLastWords();
  }

  return {
    async start() {
      try {
        const isRunning = await capture.start();
        if (isRunning) phase = 'recording';
        else end();
        return isRunning;
      } catch (error) {
        problem = i18n.t('voiceRecord.startFailed');
        end();
        throw error;
      }
    },
    stop,
    async cancel() {
      isCancelled = true;
      if (phase === 'starting') end();
      else await stop();
      await microphoneClosed;
    },
    close() {
      isCancelled = true;
      end();
    },
  };
}
