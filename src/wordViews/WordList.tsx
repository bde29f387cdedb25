import {
  memo,
  type ReactNode,
  startTransition,
  useDeferredValue,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import type { LocalWord } from '@/database';

/** More than a screen shows. */
const SCREENFUL = 12;
const NONE: readonly never[] = [];

interface WordListProps<Word extends LocalWord> {
  /** Another list, such as the next page, begins at its top. */
  id: string;
  words: readonly Word[];
  renderRow(word: Word): ReactNode;
  /** Scrolls with the rows, above them. */
  top?: ReactNode;
  /** In place of the rows when there are none. */
  empty?: ReactNode;
}

/**
 * Some tens of words. The first screenful changes at once, the second right afterwards and the others with
 * the first scrolling; and rows are filled anew rather than replaced. So the next page or search appears
 * without a pause.
 */
export function WordList<Word extends LocalWord>(props: WordListProps<Word>) {
  const { id, words, renderRow } = props;
  const scroller = useRef<ScrollView>(null);
  const offset = useRef(0);
  const [scrolledId, setScrolledId] = useState<string>();
  useLayoutEffect(() => {
    // Without need, a browser would have to lay everything out for it at once.
    if (offset.current > 0) scroller.current?.scrollTo({ y: 0, animated: false });
  }, [id]);
  const settled = useDeferredValue(words, NONE);
  const end = Math.min(words.length, scrolledId === id ? Infinity : 2 * SCREENFUL);
  const rows = [...words.slice(0, SCREENFUL), ...settled.slice(SCREENFUL, end)];
  const follow = (y: number) => {
    offset.current = y;
    if (y > 0 && scrolledId !== id) startTransition(() => setScrolledId(id));
  };
  return (
    <ScrollView
      ref={scroller}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    >
      {words.length > 0 ? props.top : props.empty}
      {rows.map((word, place) => (
        <Row key={place} word={word} renderRow={renderRow} />
      ))}
    </ScrollView>
  );
}

type RowProps<Word extends LocalWord> = Pick<WordListProps<Word>, 'renderRow'> & { word: Word };

const Row = memo(function Row<Word extends LocalWord>({ word, renderRow }: RowProps<Word>) {
  return renderRow(word);
}) as <Word extends LocalWord>(props: RowProps<Word>) => ReactNode;

const styles = StyleSheet.create({ content: { flexGrow: 1, paddingBottom: 24 } });
