import type { HeardSound } from './alignment';
import { hearPhones } from './phoneHearing';
import { createPreview } from './preview';
import type { Phones } from './pronunciations';
import { isRecognizerInstalled, recognizeLive, transcribe } from './recognizer';
import { ruledHearing } from './ruledHearing';
import { fromBytes } from './samples';
import { judgeWord } from './wordJudge';

export interface TranscriptListener {
  /** What has been heard of the utterance so far; each one replaces the last. */
  onPartial(text: string): void;
  onUtterance(text: string): void;
  /** Something was said that is no English. */
  onForeign(): void;
}
export interface Transcript {
  write(sound: Buffer): void;
  /** Resolves after the last utterance. */
  end(): Promise<void>;
}
export interface Hearing {
  transcribe(sound: Int16Array): Promise<string>;
  openTranscript(listener: TranscriptListener): Transcript;
  /** The sounds made while reading words, each given with the ways to say it. */
  hearReading(
    sound: Int16Array,
    words: readonly (readonly Phones[])[],
    twins?: readonly Phones[],
  ): Promise<HeardSound[]>;
  /** A closer look at a recording of one word. */
  judgeWord?: typeof judgeWord;
}

const recognizerHearing: Hearing = {
  transcribe: (sound) => transcribe(sound),
  openTranscript({ onPartial, onUtterance, onForeign }) {
    const preview = createPreview(transcribe, onPartial);
    const live = recognizeLive(({ text, isClear }) => {
      preview.clear();
      if (isClear) onUtterance(text);
      else onForeign();
    });
    return {
      write(sound) {
        live.write(sound);
        preview.add(fromBytes(sound));
      },
      end() {
        preview.end();
        return live.end();
      },
    };
  },
  hearReading: hearPhones,
  judgeWord,
};

/** What the learner reads where nobody listens. */
export const NOBODY_LISTENS = {
  en: 'Speech recognition is not available right now',
  'zh-CN': '语音识别暂不可用',
};

export const NOT_ENGLISH = '没听清，请说英语 (Please speak English)';

/** Null where nothing understands the language; with `isRuled` fixed rules answer instead. */
export function chooseHearing(language: string, isRuled: boolean): Hearing | null {
  if (!language.startsWith('zh') && isRecognizerInstalled()) return recognizerHearing;
  return isRuled ? ruledHearing(language) : null;
}
