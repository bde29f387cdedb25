/*
 * Loads the chapter named by the route and shows it once both the chapter and the read mode are
 * there. The mode is held here, above the reader, since the title, the pages and the sheet that
 * changes it all depend on it. The header button opens that sheet and appears only with a loaded
 * chapter.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { HeaderButton } from '@/components/HeaderButton';
import { IconNames } from '@/components/icons/IconNames';
import { Screen } from '@/components/Screen';
import { CLASSICS } from '@/data/classics';
import type { AppScreens } from '@/navigation/screens';
import { useClassicsChapter, useCurrentBookProgress } from '@/session/queries/classicsQueries';
import { useTheme } from '@/theme';

import { useBookTexts } from '../useBookTexts';
import { ChapterReader } from './ChapterReader';
import { useReadMode } from './readModes';
import { ReadModeSheet } from './ReadModeSheet';
import { createStyles } from './styles';

/** A chapter of a book, page by page. */
export function ClassicsReaderScreen() {
  // Both values also make up the key of ChapterReader, so another chapter or book mounts a new
  // reader and no page position or player state is carried over.
  const { slug, chapterNumber } = useRoute<RouteProp<AppScreens, 'ClassicsReader'>>().params;
  const { pick } = useBookTexts();
  const styles = createStyles(useTheme().theme);
  const loader = useClassicsChapter(slug, chapterNumber);
  const progress = useCurrentBookProgress(slug);
  // readMode can be null, and then no pages are drawn even if the chapter has loaded.
  const { readMode, chooseReadMode } = useReadMode();
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  // Before the chapter is there the title is empty. The Chinese title is used only in Chinese
  // mode, and the other one steps in if it is missing or empty.
  const { bookTitle = '', bookTitleZh } = loader.data ?? {};
  return (
    <>
      <Screen
        title={(readMode === 'chinese' && bookTitleZh) || bookTitle}
        font={CLASSICS.serifBold}
        right={
          loader.data ? (
            <HeaderButton
              icon={IconNames.transcript}
              label={pick('Reading Mode', '阅读模式')}
              onPress={() => setIsMenuOpen(true)}
            />
          ) : null
        }
        loader={loader}
        empty={null}
      >
        {(chapter) =>
          readMode ? (
            <ChapterReader
              key={`${slug} ${chapterNumber}`}
              slug={slug}
              chapter={chapter}
              readMode={readMode}
              progress={progress}
            />
          ) : null
        }
      </Screen>
      <ReadModeSheet
        isOpen={isMenuOpen}
        onClose={() => setIsMenuOpen(false)}
        readMode={readMode}
        onChoose={chooseReadMode}
        styles={styles}
      />
    </>
  );
}
