import type { createTTS } from '@/audio';
import type { WordVoice } from '@/data/phonemes';
import type { PhonemeWord } from '@/data/phonemeRecords';
import { i18n } from '@/i18n';
import { toast } from '@/stores/toastStore';

import { createWordPlayer, type PlaybackEnd } from './createWordPlayer';
import type { PhonemeDrill } from './generateSessionDrills';
import { soundsOf } from './soundsOf';

const BETWEEN_WORDS_MS = 800;

export type DrillStep =
  | 'listen'
  | 'record'
  | 'assessing'
  | 'playing'
  | 'playing_first'
  | 'playing_second'
  | 'choosing'
  | 'feedback';

const FIRST_STEPS = {
  speak: 'listen',
  listen_identify: 'playing',
  same_different: 'playing_first',
} as const;

interface DrillSoundsHost {
  speech: ReturnType<typeof createTTS>;
  getDrill(): PhonemeDrill | null;
  getStep(): DrillStep;
  setStep(step: DrillStep): void;
}

/** Lets the words of a drill be heard in their turn, and moves it on when they have ended. */
export function createDrillSounds({ speech, getDrill, getStep, setStep }: DrillSoundsHost) {
  const words = createWordPlayer(speech);
  /** The next word to be played; there is never more than one. */
  let timer: ReturnType<typeof setTimeout> | undefined;
  let unheard = new Set<PhonemeWord>();

  const isSounding = () => speech.getView().isPlaying || speech.getView().isLoading;

  function later(ms: number, act: () => void) {
    clearTimeout(timer);
    timer = setTimeout(act, ms);
  }

  function play(
    id: string,
    word: PhonemeWord,
    voice: WordVoice,
    onEnd?: (end: PlaybackEnd) => void,
  ) {
    clearTimeout(timer);
    words.play(id, word.word, voice, (end) => {
      if (end === 'heard') unheard.delete(word);
      if (end === 'failed') toast.error(i18n.t('common.networkError'));
      onEnd?.(end);
    });
  }

  /** The word of a drill that has only one. */
  function playWord() {
    const drill = getDrill();
    if (!drill || drill.type === 'same_different') return;
    const word = drill.type === 'speak' ? drill.word : drill.playWord;
    play(`word_${word.word}`, word, 'sonia', () => {
      if (getStep() === 'listen') setStep('record');
      if (getStep() === 'playing') setStep('choosing');
    });
  }

  function playBoth() {
    const drill = getDrill();
    if (drill?.type !== 'same_different') return;
    const { word1, word2, voice1, voice2 } = drill;
    play(`sd_w1_${word1.word}`, word1, voice1, (end) => {
      if (end === 'failed') return setStep('choosing');
      later(BETWEEN_WORDS_MS, () => {
        setStep('playing_second');
        play(`sd_w2_${word2.word}`, word2, voice2, () => setStep('choosing'));
      });
    });
  }

  return {
    /** Follows the player until the function that it gives is called. */
    open() {
      const unfollow = words.open();
      return () => {
        clearTimeout(timer);
        unfollow();
      };
    },
    /** Puts a drill on its first step and plays it after a moment. */
    begin(drill: PhonemeDrill, delayMs: number) {
      unheard = new Set(soundsOf(drill).map(([word]) => word));
      setStep(FIRST_STEPS[drill.type]);
      later(delayMs, drill.type === 'same_different' ? playBoth : playWord);
    },
    wasHeard: () => unheard.size === 0,
    /** Plays the word of the drill once more, or stops it. */
    playStandard: () => (isSounding() ? speech.getView().stop() : playWord()),
    /** The same for one of two words. */
    playSDWord(n: 1 | 2) {
      const drill = getDrill();
      if (drill?.type !== 'same_different' || !['choosing', 'feedback'].includes(getStep())) return;
      if (isSounding()) return speech.getView().stop();
      const word = drill[`word${n}`];
      play(`sd_replay_${word.word}_${n}`, word, drill[`voice${n}`]);
    },
    stop() {
      clearTimeout(timer);
      words.stop();
    },
  };
}
