import { createQueue } from '@/async';

import type { Mind } from '../mind';
import type { Hearing } from './hearing';
import { durationMs, fromBytes } from './samples';
import { translateSpeech, writeDown } from './speechTranslation';
import { frameLevels, QUIETEST_SPEECH } from './voiceActivity';

export interface Interpretation {
  hearing: Hearing;
  from: 'zh' | 'en';
  to: 'zh' | 'en';
  mind: Mind;
  send(frame: object): void;
  /** Left out when the translation is only read. */
  speak?(text: string): Promise<void>;
}

/** Turns speech into subtitles while it goes on, and each sentence into its translation. */
export function createInterpreter({ hearing, from, to, mind, send, speak }: Interpretation) {
  let heardMs = 0;
  /** When the sentence began that is being said. */
  let voiceFrom: number | null = null;
  let isOpen = false;
  /** Subtitles don't say which sentence they belong to: the next one waits until the last is translated. */
  const inTurn = createQueue();
  const aloud = createQueue();
  let unfinished = 0;

  function openSubtitle(startTime: number) {
    if (!isOpen) send({ type: 'sourceSubtitleStart', startTime, speakerChanged: false });
    isOpen = true;
  }

  async function finishSentence(heard: string, startTime: number, endTime: number) {
    if (!heard && !isOpen) return;
    const text = writeDown(heard, from);
    openSubtitle(startTime);
    send({ type: 'sourceSubtitleEnd', text, endTime });
    const translation = text && (await translateSpeech(mind, text, to));
    send({ type: 'translationSubtitleEnd', text: translation ?? '' });
    isOpen = false;
    if (translation && speak) void aloud(() => speak(translation));
  }

  function endSentence(text: string) {
    const startTime = voiceFrom ?? heardMs;
    voiceFrom = null;
    unfinished++;
    void inTurn(() => finishSentence(text, startTime, heardMs)).finally(() => unfinished--);
  }

  const transcript = hearing.openTranscript({
    onPartial(text) {
      if (unfinished > 0) return;
      openSubtitle(voiceFrom ?? heardMs);
      send({ type: 'sourceSubtitle', text: writeDown(text, from) });
    },
    onUtterance: endSentence,
    onForeign: () => endSentence(''), // an error would end the session
  });

  return {
    write(sound: Buffer) {
      const samples = fromBytes(sound);
      if (frameLevels(samples).some((level) => level >= QUIETEST_SPEECH)) voiceFrom ??= heardMs;
      heardMs += durationMs(samples);
      transcript.write(sound);
    },
    /** Resolves when the last sentence has been translated and spoken. */
    async end() {
      await transcript.end();
      await inTurn(async () => {});
      await aloud(async () => {});
    },
  };
}
