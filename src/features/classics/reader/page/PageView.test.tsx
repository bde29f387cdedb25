/*
 * Draws one long page against the real reader store and checks what is drawn again, what a touch
 * reports and what Chinese mode falls back to. Each test starts with open, which returns the list
 * that both touch handlers write to. Later store changes reach the paragraphs through their own
 * selectors, without new props from the page.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { lightTheme } from '@/theme';

import { expandToFrames, paginate, type ReadMode } from '../pagination';
import { classicsReaderActions } from '../readerStore';
import { createStyles } from '../styles';
import { PageView } from './PageView';
import * as tokens from './tokenizeText';

const { reset, setActivePara, setHighlightKey } = classicsReaderActions;
const tokenize = jest.spyOn(tokens, 'tokenizeText');

/** Sixty paragraphs of five sentences on one page, which begins in the middle of the first. */
function open(readMode: ReadMode) {
  // Numbers 1, 4, 7 differ from places 0, 1, 2, so mixing up paraDbIndex and paraArrayIdx would
  // show.
  const frames = expandToFrames(
    Array.from({ length: 60 }, (_, i) => ({
      index: 3 * i + 1,
      text: '',
      englishSentences: Array.from({ length: 5 }, (__, j) => `Say p${i}s${j}, please.`),
      sentenceTranslations: i === 1 ? ['第一句。', '第二句。'] : null,
    })),
  );
  // The height of 1e6 keeps all 298 remaining frames on one page, and its first frame has sentIdx
  // 2.
  const [page] = paginate(frames.slice(2), readMode, 1e6, 342);
  const touched: unknown[][] = [];
  render(
    <PageView
      page={page!}
      readMode={readMode}
      width={390}
      styles={createStyles(lightTheme)}
      highlightBgColor="#FFEECC"
      restorePos={null}
      coveredHeight={0}
      onWordTap={(...word) => touched.push(word)}
      onSentenceLongPress={(...sentence) => touched.push(sentence)}
    />,
  );
  return touched;
}

beforeEach(() => act(reset));

it.each(['original', 'bilingual'] as const)(
  'draws one or two paragraphs again when the next sentence is spoken: %s',
  (readMode) => {
    open(readMode);
    const countDrawn = (change: () => void) => {
      // The spy still runs the real tokenizeText, once for each sentence drawn; calls from earlier
      // steps must not count.
      tokenize.mockClear();
      act(change);
      return tokenize.mock.calls.length;
    };
    // Each paragraph has five sentences. Going from 7 to 8 unmarks one paragraph and marks
    // another, hence 10; p-13 is place 4, as 3 * 4 + 1 = 13.
    expect([
      countDrawn(() => setActivePara(7, 'Say p7s3, please.')),
      countDrawn(() => setActivePara(7, 'Say p7s4, please.')),
      countDrawn(() => setActivePara(8, 'Say p8s0, please.')),
      countDrawn(() => setHighlightKey('p-13-pageStart-0-s0-t0')),
    ]).toEqual([5, 5, 10, 5]);
  },
);

// "Say p0s3, please." is cut into "Say", " " and "p0s3,", so the word is t2. In "original" the
// sentence is the second on a page that starts at 2, hence pageStart-2-s1; in "bilingual" its own
// sentIdx 3 is in the name and its list has one entry, hence s0.
it.each([
  ['original', 'p-1-pageStart-2-s1-t2'],
  ['bilingual', 'p-1-s-3-s0-t2'],
] as const)('names the word and the sentence that are touched: %s', (readMode, wordKey) => {
  const touched = open(readMode);
  const word = screen.getByText('p0s3,');
  fireEvent.press(word);
  fireEvent(word, 'longPress', { nativeEvent: { pageY: 300 } });
  expect(touched).toEqual([
    ['p0s3,', wordKey],
    [0, 3, 300],
  ]);
  act(() => setHighlightKey(wordKey));
  expect(screen.getByText('p0s3,')).toHaveStyle({ textDecorationLine: 'underline' });
});

it('shows English where a translation is missing', () => {
  open('chinese');
  expect(
    screen.getByText('第一句。第二句。Say p1s2, please.Say p1s3, please.Say p1s4, please.'),
  ).toBeTruthy();
});
