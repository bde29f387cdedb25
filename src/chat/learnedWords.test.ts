/*
 * Checks which words of a text are recognized as learned ones. Each case goes through
 * indexLearnedWords and parseTextSegments, and mark writes the segments back as one string, so a
 * wrong match shows up in plain sight.
 */
import type { WordId } from '@/ids';

import { indexLearnedWords, parseTextSegments } from './learnedWords';

/** The text with its learned words in brackets, each followed by the word it was learned as. */
function mark(text: string, ...words: string[]): string {
  const index = indexLearnedWords(words.map((word) => ({ wordId: word as WordId, word })));
  const segments = parseTextSegments(text, index);
  // Segments must add up to the exact text, with nothing lost, doubled or reordered.
  expect(segments.map((segment) => segment.text).join('')).toBe(text);
  return segments
    .map(({ text: piece, matchedWord }) => (matchedWord ? `[${piece}=${matchedWord.word}]` : piece))
    .join('');
}

// Inflected forms match in either direction, but not all do: "goes" isn't found for "go". Learned
// entries with a space or hyphen stay unmarked, and "careers" goes to "career", not to "care".
test.each([
  ['Played, PLAY!', ['play'], '[Played=play], [PLAY=play]!'],
  ['Be quick.', ['quickly'], 'Be [quick=quickly].'],
  ['happiness, action, active', ['happy', 'act'], 'happiness, action, [active=act]'],
  ['She goes. Go!', ['go'], 'She goes. [Go=go]!'],
  ['look after the well-known', ['look after', 'well-known'], 'look after the well-known'],
  ["a learner's word2", ['learner', 'word'], "a [learner=learner]'s [word=word]2"],
  ['我喜欢football。', ['football'], '我喜欢[football=football]。'],
  ['uses careers', ['use', 'used', 'care', 'career'], '[uses=use] [careers=career]'],
  ['', ['use'], ''],
])('%s', (text, words, marked) => {
  expect(mark(text, ...words)).toBe(marked);
});
