/*
 * Draws the title above a chapter's text in the language of the read mode: Chinese alone, or
 * English, with the Chinese below it in bilingual mode.
 */
import { View } from 'react-native';

import type { ClassicsChapter } from '@/api/classics';
import { Text } from '@/components/text';

import { formatChapterTitle, formatChapterTitleZh } from '../chapterTitle';
import type { ReadMode } from './pagination';
import type { ReaderStyles } from './styles';

interface ChapterHeadingProps {
  chapter: ClassicsChapter;
  readMode: ReadMode;
  styles: ReaderStyles;
}

export function ChapterHeading({ chapter, readMode, styles }: ChapterHeadingProps) {
  const { title, titleZh, chapterNumber } = chapter;
  const english = formatChapterTitle(title, chapterNumber);
  // Gets the English title as well. If both results are the same text, bilingual mode leaves out
  // the second line rather than show the title twice.
  const chinese = formatChapterTitleZh(titleZh, title, chapterNumber);
  return (
    <View style={styles.heading}>
      <Text style={styles.chapterTitle} role="heading">
        {readMode === 'chinese' ? chinese : english}
      </Text>
      {readMode === 'bilingual' && chinese !== english ? (
        <Text style={styles.chapterTitleZh}>{chinese}</Text>
      ) : null}
      <View style={styles.headingLine} />
    </View>
  );
}
