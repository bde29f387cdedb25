import type { Log } from '@/log';

import { openMicrophoneStream } from './microphoneStream';

const LAST_WORDS_MS = 5000;

export interface AsrConfig {
  engine?: string;
  /** "auto": one of the candidates. */
  language?: string;
  candidateLanguages?: string[];
}

export interface RecognitionState {
  isConnected: boolean;
  /** What is being said; each text replaces the last. */
  recognizingText: string;
  /** What was said. */
  recognizedText: string;
  error: string | null;
}

export interface Recognition {
  push(chunk: string): void;
  /** The whole text, once the server has it; never fails. The state doesn't change afterwards. */
  finish(): Promise<string>;
  /** What the server said went wrong. */
  lastError(): string | null;
  close(): void;
}

export const joinTexts = (...texts: string[]): string => texts.filter(Boolean).join(' ');

/** Turns speech into text while it is spoken. */
export function startRecognition(
  { engine = 'azure', language = 'auto', candidateLanguages = ['zh-CN', 'en-US'] }: AsrConfig,
  userId: string | undefined,
  log: Log,
  onChange: (change: Partial<RecognitionState>) => void,
): Recognition {
  let finalText = '';
  let partialText = '';
  let isStarted = false;
  let lastError: string | null = null;
  /** Set when the recording has ended: from then on only the whole text counts. */
  let settle: (() => void) | null = null;

  const stream = openMicrophoneStream({
    path: `/ws/asr/stream?engine=${engine}`,
    config: { language, candidateLanguages, user_id: userId },
    log,
    texts: { signedOut: '未登录', timeout: 'WebSocket 连接超时', lost: 'WebSocket 连接错误' },
    readyTypes: ['started'],
    onOpen: () => onChange({ isConnected: true, error: null }),
    onFrame({ type, text = '', error }) {
      switch (type) {
        case 'started':
          isStarted = true;
          return;
        case 'recognizing':
          if (settle) return;
          partialText = text;
          return onChange({ recognizingText: text });
        case 'recognized':
          finalText = joinTexts(finalText, text);
          partialText = ''; // it is part of the final text now, also when this comes after the end
          return settle ? undefined : onChange({ recognizedText: finalText, recognizingText: '' });
        case 'stopped':
          return settle?.();
        case 'error':
          log.error('ASR 错误:', error);
          lastError = error || '识别错误';
          return settle ? undefined : onChange({ error: lastError });
      }
    },
    onClose: () => (settle ? settle() : onChange({ isConnected: false })),
    onFail(error) {
      if (settle) return settle();
      if (!isStarted) log.error('WebSocket 连接失败:', error);
      const text = isStarted ? error.message : 'ASR 连接失败，录音继续';
      onChange({ isConnected: false, error: text });
    },
  });

  return {
    push: stream.push,
    close: stream.close,
    lastError: () => lastError,
    async finish() {
      if (stream.finish())
        await new Promise<void>((resolve) => {
          const timer = setTimeout(resolve, LAST_WORDS_MS);
          settle = () => {
            clearTimeout(timer);
            resolve();
          };
        });
      else onChange({ recognizedText: joinTexts(finalText, partialText), recognizingText: '' });
      stream.close();
      return joinTexts(finalText, partialText);
    },
  };
}
