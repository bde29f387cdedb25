/*
 * Draws one chapter of a book as a row that opens it: a mark for its state, the number, the title,
 * and its length in words and minutes. In Chinese the English title stands below the Chinese one.
 */
import { View } from 'react-native';

import type { ClassicsChapterSummary } from '@/api/classics';
import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { CLASSICS } from '@/data/classics';

import { formatChapterTitle, formatChapterTitleZh } from '../chapterTitle';
import { useBookTexts } from '../useBookTexts';
import type { ChapterState } from './bookFigures';
import type { DetailStyles } from './styles';

interface ChapterRowProps {
  chapter: ClassicsChapterSummary;
  /**
   * Also the key of a style: styles[state] picks the mark's look, so each state needs a style of
   * the same name.
   */
  state: ChapterState;
  onOpen(chapterNumber: number): void;
  styles: DetailStyles;
}

export function ChapterRow({ chapter, state, onOpen, styles }: ChapterRowProps) {
  const { t, isChinese } = useBookTexts();
  const { chapterNumber, title, titleZh, wordCount, estMinutes } = chapter;
  const english = formatChapterTitle(title, chapterNumber);
  // Falls back to the English title, and then both are equal and the second line is left out. A
  // bare number such as "XIV" gives two different headings, so both are shown.
  const chinese = formatChapterTitleZh(titleZh, title, chapterNumber);
  // False for other states, which React Native skips in a style array.
  const muted = state === 'done' && styles.muted;
  return (
    <Tappable style={styles.row} onPress={() => onOpen(chapterNumber)}>
      <View style={[styles.mark, styles[state]]}>
        {state === 'done' ? <Icon name="check" size={14} color="#FFFFFF" /> : null}
        {state === 'current' ? <View style={styles.currentDot} /> : null}
      </View>
      <Text style={[styles.number, muted]}>{chapterNumber}</Text>
      <View style={styles.texts}>
        <Text style={[styles.chapterTitle, muted]} numberOfLines={2}>
          {isChinese ? chinese : english}
        </Text>
        {isChinese && english !== chinese ? (
          <Text style={styles.chapterEnglish} numberOfLines={1}>
            {english}
          </Text>
        ) : null}
        <Text style={styles.meta}>
          {`${wordCount.toLocaleString()} ${t('classics.detail.words')} · ${estMinutes} min`}
        </Text>
      </View>
      <Icon name="chevron-right" size={20} color={CLASSICS.inkFaint} />
    </Tappable>
  );
}
