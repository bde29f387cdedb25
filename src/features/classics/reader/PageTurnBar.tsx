/*
 * Shows a button back, the place in the chapter and a button onward. It doesn't work out any turns
 * itself: the parent passes each as an object that says what to do and whether it leaves the
 * chapter, or null where there is nowhere to go. A null turn disables its button and dims it.
 */
import { View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { CLASSICS } from '@/data/classics';

import { useBookTexts } from '../useBookTexts';
import type { ReaderStyles } from './styles';

/**
 * leadsToChapter changes only the button's words, "Next Ch." instead of "Next"; go does the turn
 * in either case.
 */
interface Turn {
  leadsToChapter: boolean;
  go(): void;
}

interface PageTurnBarProps {
  previous: Turn | null;
  next: Turn | null;
  chapterNumber: number;
  currentPage: number;
  pageCount: number;
  styles: ReaderStyles;
}

/** The buttons that turn pages, and on which page the reader is. */
export function PageTurnBar({
  previous,
  next,
  chapterNumber,
  currentPage,
  pageCount,
  styles,
}: PageTurnBarProps) {
  const { pick } = useBookTexts();
  // Pages count from 0 in code and from 1 on screen, so currentPage 0 of 12 reads "1/12". With no
  // pages the text is left empty, as it would say "1/0".
  const place = `${currentPage + 1}/${pageCount}`;
  return (
    <View style={styles.bar}>
      <Tappable
        style={[styles.turn, !previous && styles.disabled]}
        disabled={!previous}
        onPress={previous?.go}
      >
        <Icon name="chevron-left" size={22} color={CLASSICS.ink} />
        <Text style={styles.turnText}>
          {previous?.leadsToChapter ? pick('Prev Ch.', '上一章') : pick('Prev', '上一页')}
        </Text>
      </Tappable>
      <Text style={styles.place} numberOfLines={1}>
        {pageCount > 0
          ? pick(`Ch. ${chapterNumber} · ${place}`, `第 ${chapterNumber} 章 · ${place}`)
          : ''}
      </Text>
      <Tappable
        style={[styles.turn, styles.nextTurn, !next && styles.disabled]}
        disabled={!next}
        onPress={next?.go}
      >
        <Text style={styles.turnText}>
          {next?.leadsToChapter ? pick('Next Ch.', '下一章') : pick('Next', '下一页')}
        </Text>
        <Icon name="chevron-right" size={22} color={CLASSICS.ink} />
      </Tappable>
    </View>
  );
}
