import { memo, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';

import { PagePile } from '@/components/draggable';
import type { PagePilePosition } from '@/components/pages/PagePile';
import { useTextScale } from '@/components/text';
import type { WordWithProgress } from '@/database';
import { useI18n } from '@/i18n';
import type { WordId } from '@/ids';
import { useTheme } from '@/theme';

import { createStyles } from './styles';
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
  /** Once every word is marked: the way on. */
  goOn?: WordCardProps['goOn'];
}

/** Cards kept on each side of the current one. */
const NEIGHBOURS = 2;

/** Words as cards to learn, one a page; a swipe brings the next. It fills the room that it's given. */
export function WordCardPager({ initialIndex = 0, onIndexChange, ...cards }: WordCardPagerProps) {
  return (
    <PagePile count={cards.words.length} initialIndex={initialIndex} onIndexChange={onIndexChange}>
      {(position) => <Cards {...cards} position={position} />}
    </PagePile>
  );
}

interface CardsProps extends Omit<WordCardPagerProps, 'initialIndex' | 'onIndexChange'> {
  position: PagePilePosition;
}

function Cards({ words, position, getIndexAfterChoice, ...actions }: CardsProps) {
  const { currentIndex, pageHeight, isScrolling } = position;
  const { theme } = useTheme();
  const cardStyles = createStyles(theme, pageHeight, useTextScale());
  // The neighbours come when the phone has time for them.
  const centre = useDeferredValue(currentIndex);
  const neighbours = useDeferredValue(NEIGHBOURS, 1);
  const reach = Math.abs(currentIndex - centre) > neighbours ? 1 : neighbours;
  const goOn = () => {
    if (getIndexAfterChoice) position.goTo(getIndexAfterChoice(currentIndex));
  };
  const handleKnownAnimatingChange = (isAnimating: boolean) => {
    position.handleKnownAnimatingChange(isAnimating);
    if (!isAnimating) goOn();
  };
  const handlePractice = (word: WordWithProgress) => {
    actions.onPractice(word);
    goOn();
  };
  const isMounted = (index: number) => Math.abs(index - centre) <= reach || index === currentIndex;
  return words.map((word, index) => {
    if (!isMounted(index)) return null;
    const isActive = index === currentIndex;
    return (
      <Page
        key={word.id}
        {...actions}
        onPractice={handlePractice}
        goOn={isActive ? actions.goOn : undefined}
        word={word}
        top={index * pageHeight}
        theme={theme}
        styles={cardStyles}
        isActive={isActive}
        // A mouse that has dragged a card away still clicks on it.
        isScrolling={isScrolling || !isActive}
        isFavorited={actions.favoritedIds.has(word.id)}
        onNext={position.handleNext}
        onFlipChange={position.handleFlipChange}
        onKnownAnimatingChange={handleKnownAnimatingChange}
      />
    );
  });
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
      | 'goOn'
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
  page: { position: 'absolute', left: 0, right: 0 },
});
