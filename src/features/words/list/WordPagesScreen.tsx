import type { ReactNode } from 'react';

import { Pager } from '@/components/lists/Pager';
import { Screen } from '@/components/Screen';
import { LoadingView } from '@/components/states/LoadingView';
import { WordList } from '@/wordViews/WordList';
import type { LocalWord } from '@/database';
import { useTheme } from '@/theme';

import { getPageTotal, type WordPages } from './useWordPages';

interface WordPagesScreenProps<Word extends LocalWord> {
  title: string;
  /** At the right edge of the header. */
  right: ReactNode;
  pages: WordPages<Word>;
  order?: string;
  /** In place of a page without words. */
  empty: ReactNode;
  /** Scrolls with the rows, above them. */
  top?: ReactNode;
  renderRow(word: Word): ReactNode;
  /** Below the pager, and what lies over the screen. */
  children?: ReactNode;
}

/** A list of the learner's own words with its pages. */
export function WordPagesScreen<Word extends LocalWord>({
  title,
  right,
  pages: { shown, isSlow, page, turnTo },
  order = '',
  empty,
  top,
  renderRow,
  children,
}: WordPagesScreenProps<Word>) {
  const { theme } = useTheme();
  return (
    <Screen title={title} right={right}>
      {isSlow ? <LoadingView /> : null}
      {shown && !isSlow ? (
        <>
          <WordList
            id={`${order}${shown.page}`}
            words={shown.words}
            renderRow={renderRow}
            top={top}
            empty={empty}
          />
          <Pager
            page={page}
            pageTotal={getPageTotal(shown.count)}
            color={theme.colors.primary}
            onTurn={turnTo}
          />
        </>
      ) : null}
      {children}
    </Screen>
  );
}
