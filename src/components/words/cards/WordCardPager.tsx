import { memo, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

import { useTextScale } from '@/components/text';
import type { WordWithProgress } from '@/database';
import { useI18n } from '@/i18n';
import type { WordId } from '@/ids';
import { clipping } from '@/platform/clipping/clipping';
import { useTheme } from '@/theme';

import { createStyles } from './styles';
import { useCardPager } from './useCardPager';
import { WordCard, type WordCardProps } from './WordCard';

interface WordCardPagerProps {
  /** May grow at its end while the learner pages; `progress` of a word may change. */
  words: readonly WordWithProgress[];
  /** Where the pager stands when it appears. */
  initialIndex?: number;
  /** The learner has come to another card. */
  onIndexChange?(index: number): void;
  favoritedIds: ReadonlySet<WordId>;
  practiceLabel: string;
  onPractice(word: WordWithProgress): void;
  /** The word is known and shall not be taught. */
  onSkip(word: WordWithProgress): void;
  onFavoriteChange(wordId: WordId, isFavorited: boolean): void;
  onClose(): void;
  /** Which card comes by itself once one of the two buttons was pressed on this one; left out: none. */
  getIndexAfterChoice?(index: number): number;
}

/** Cards kept on each side of the current one. */
const NEIGHBOURS = 2;

/** Words as cards to learn, one a page; a swipe brings the next. It fills the room that it's given. */
export function WordCardPager({
  words,
  initialIndex = 0,
  onIndexChange,
  getIndexAfterChoice,
  ...actions
}: WordCardPagerProps) {
  const pager = useCardPager({ count: words.length, initialIndex, onIndexChange });
  const { currentIndex, cardHeight, isScrolling } = pager;
  const { theme } = useTheme();
  const cardStyles = createStyles(theme, cardHeight, useTextScale());
  // The neighbours come when the phone has time for them.
  const centre = useDeferredValue(currentIndex);
  const neighbours = useDeferredValue(NEIGHBOURS, 1);
  const reach = Math.abs(currentIndex - centre) > neighbours ? 1 : neighbours;
  const goOn = () => {
    if (getIndexAfterChoice) pager.goTo(getIndexAfterChoice(currentIndex));
  };
  const handleKnownAnimatingChange = (isAnimating: boolean) => {
    pager.handleKnownAnimatingChange(isAnimating);
    if (!isAnimating) goOn();
  };
  const handlePractice = (word: WordWithProgress) => {
    actions.onPractice(word);
    goOn();
  };
  const isMounted = (index: number) => Math.abs(index - centre) <= reach || index === currentIndex;
  return (
    <GestureHandlerRootView style={styles.window} onLayout={pager.handleLayout}>
      <GestureDetector gesture={pager.gesture}>
        <Animated.View style={[{ height: cardHeight * words.length }, pager.pileStyle]}>
          {words.map((word, index) => {
            if (!isMounted(index)) return null;
            const isActive = index === currentIndex;
            return (
              <Page
                key={word.id}
                {...actions}
                onPractice={handlePractice}
                word={word}
                top={index * cardHeight}
                theme={theme}
                styles={cardStyles}
                isActive={isActive}
                // A mouse that has dragged a card away still clicks on it.
                isScrolling={isScrolling || !isActive}
                isFavorited={actions.favoritedIds.has(word.id)}
                onNext={pager.handleNext}
                onFlipChange={pager.handleFlipChange}
                onKnownAnimatingChange={handleKnownAnimatingChange}
              />
            );
          })}
        </Animated.View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

interface PageProps
  extends
    Pick<WordCardPagerProps, 'practiceLabel' | 'onPractice' | 'onSkip'>,
    Pick<
      WordCardProps,
      | 'word'
      | 'theme'
      | 'styles'
      | 'isActive'
      | 'isScrolling'
      | 'onNext'
      | 'onFlipChange'
      | 'onKnownAnimatingChange'
      | 'onFavoriteChange'
      | 'onClose'
    > {
  top: number;
  isFavorited: boolean;
}

/** Drawn anew only when something of its own has changed, not whenever another card moves. */
const Page = memo(function Page({ top, isFavorited, onPractice, onSkip, ...card }: PageProps) {
  const { t } = useI18n();
  const { word } = card;
  return (
    <View style={[styles.page, { top }]}>
      <WordCard
        {...card}
        onEnterPractice={() => onPractice(word)}
        onMarkKnown={() => onPractice(word)}
        onSkip={() => onSkip(word)}
        initialFavorited={isFavorited}
        knownLabel={t('words.masteredStatus')}
        knownHint={t('words.markMasteredDesc')}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  window: { flex: 1, ...clipping },
  page: { position: 'absolute', left: 0, right: 0 },
});
