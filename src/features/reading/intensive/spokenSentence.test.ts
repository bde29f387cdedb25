/*
 * Checks the path from a playing time to a sentence, on to the lit piece of text and to a scroll
 * position, all with plain functions and no rendering.
 */
import type { IntensiveArticle } from '@/api/reading';

import { splitAtSentence } from './articleTokens';
import { findSpokenSentence } from './spokenSentence';
import { findScrollTarget } from './useSentenceScroll';

const article: IntensiveArticle = {
  ...{ id: '1', title: '', level: 'beginner', category: 'food', wordCount: 0 },
  audioTimestamps: [
    { startMs: 0, paragraphIndex: 7, sentence: 'One.' },
    { startMs: 2000, paragraphIndex: 7, sentence: 'Two.' },
  ],
  explanationMapping: [
    { startMs: 1000, paragraphIndex: 7, englishSentence: 'Two.' },
    { startMs: 3000, paragraphIndex: 7 },
  ],
};

// A sentence begins exactly on its startMs, so 1999 still gives the first and 2000 the second. The
// start of the id picks the list that is searched.
it.each([
  ['full_1', 1999, 'One.'],
  ['full_1', 2000, 'Two.'],
  ['explanation_1', 500, undefined],
  ['explanation_1', 1500, 'Two.'],
  ['explanation_1', 3500, undefined], // a general remark: what was lit stays lit
])('%s after %i ms is at %s', (id, ms, sentence) => {
  expect(findSpokenSentence(article, id, ms)?.sentence).toBe(sentence);
});

it('lights the first place where the sentence stands, and nothing where it stands nowhere', () => {
  const lit = (sentence: string) =>
    splitAtSentence('0', 'Go. Stop. Go.', sentence).map(({ text, isLit }) => [text, isLit]);
  // The piece before the sentence is kept even when it has no text, and the second "Go." stays
  // unlit.
  expect(lit('Go.')).toEqual([
    ['', false],
    ['Go.', true],
    [' Stop. Go.', false],
  ]);
  expect(lit('Wait.')).toEqual([['Go. Stop. Go.', false]]);
});

describe('scrolling to a sentence', () => {
  const paragraph = { index: 7, en: 'One. Two.' };
  const lines = [
    { start: 0, end: 5, top: 0 },
    { start: 5, end: 9, top: 30 },
  ];
  // "Two." starts at character 5, so on the second line: 200 + 30 = 230, and the expected target
  // is 30 above that. Content of 250 in a view of 100 can scroll to 150 at most.
  const measures = { viewHeight: 100, contentHeight: 500, tops: { 7: 200 }, lines: { 7: lines } };
  it.each([
    ['to its line', {}, 200],
    ['to its paragraph while the lines are unknown', { lines: {} }, 170],
    ['no farther than the end', { contentHeight: 250 }, 150],
    ['not at all in a text that fits', { contentHeight: 80 }, 0],
    ['nowhere before anything is measured', { tops: {} }, null],
  ])('goes %s', (_, change, target) => {
    expect(findScrollTarget({ ...measures, ...change }, paragraph, 'Two.')).toBe(target);
  });
});
