import { useEffect, useEffectEvent } from 'react';

import { useTTS } from '@/audio';
import { parseLocalWord, type WordWithProgress } from '@/database';
import { useI18n } from '@/i18n';
import type { WordId } from '@/ids';
import type { Theme } from '@/theme';

import { fetchPronunciation, preparePronunciation, pronounceWord } from '../pronounceWord';
import { useCardFlip } from './useCardFlip';
import { useExplanation } from './useExplanation';
import { useFavoriteStar } from './useFavoriteStar';
import { useKnownBurst } from './useKnownBurst';

export interface WordCardInputs {
  word: WordWithProgress;
  /** The card is the pager's current page. */
  isActive: boolean;
  /** The pager is dragged or comes to rest. */
  isScrolling: boolean;
  /** The card shows its back, or its front again; it must not move meanwhile. */
  onFlipChange(isFlipped: boolean): void;
  /** The burst after "mastered" begins or has ended; the card must not move meanwhile. */
  onKnownAnimatingChange(isAnimating: boolean): void;
  onMarkKnown(): void;
  /** Called in place of `onMarkKnown` where given. */
  onSkip?(): void;
  theme: Theme;
  /** Read when the card is created. */
  initialFavorited?: boolean;
  /** A change of the star has been stored. */
  onFavoriteChange?(wordId: WordId, isFavorited: boolean): void;
}

/** What one word card shows and does. */
export function useWordCard({
  word,
  isActive,
  isScrolling,
  onFlipChange,
  onKnownAnimatingChange,
  onMarkKnown,
  onSkip,
  theme,
  initialFavorited,
  onFavoriteChange,
}: WordCardInputs) {
  const { t } = useI18n();
  const parsed = parseLocalWord(word);
  const tts = useTTS();
  const star = useFavoriteStar({ wordId: word.id, initialFavorited, onFavoriteChange });
  const isMastered = word.progress?.status === 'mastered';
  const { start: startBurst, ...burst } = useKnownBurst(isMastered, onKnownAnimatingChange);
  const { turn, ...flip } = useCardFlip({ isActive, onFlipChange });
  const { isFlipped } = flip;
  const explanation = useExplanation(parsed, isActive && isFlipped);
  const { aiTts, handleAiExplanation } = explanation;

  const spoken = { ...word, audioUrlUs: word.audioUrlUs ?? word.audioUrlUk };
  const handlePlayPronunciation = () => void pronounceWord(tts, spoken, 'us');

  const arrive = useEffectEvent(() => {
    // Asked for in this way, a missing network is no reason for a message at every card.
    void fetchPronunciation(spoken, 'us');
    handlePlayPronunciation();
  });
  const leave = useEffectEvent(() => {
    tts.stop();
    aiTts.stop();
  });
  const waitForTurn = useEffectEvent(() =>
    fetchPronunciation(spoken, 'us').then(() => preparePronunciation(tts, spoken, 'us')),
  );
  useEffect(() => {
    if (!isActive) return void waitForTurn();
    arrive();
    return () => leave();
  }, [isActive]);

  return {
    parsed,
    tts,
    ...explanation,
    ...flip,
    ...burst,
    ...star,
    status: getStatus(),
    handlePlayPronunciation,
    handleFlip() {
      if (isScrolling || burst.isKnownAnimating) return;
      if (isFlipped) aiTts.stop();
      turn(() => {
        if (!isFlipped) void handleAiExplanation();
      });
    },
    handleKnownPress() {
      if (isScrolling || burst.isKnownAnimating) return;
      startBurst();
      (onSkip ?? onMarkKnown)();
    },
  };

  function getStatus() {
    const { primary, warning, success } = theme.colors;
    if (word.progress?.status === 'learned')
      return { text: t('words.learnedStatus'), color: warning };
    if (isMastered) return { text: t('words.masteredStatus'), color: success };
    return { text: t('words.newWord'), color: primary };
  }
}

export type WordCardView = ReturnType<typeof useWordCard>;
