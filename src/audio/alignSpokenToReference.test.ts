/*
 * Checks, row by row, which spoken word lends its score to each word of a text. A row holds the
 * text, the assessed words and the expected alignment as short tuples; the test body turns the
 * tuples into objects, aligns them and turns the result back into tuples to compare.
 */
import type { AssessedWord } from '@/api';

import { alignSpokenToReference } from './alignSpokenToReference';

type Spoken = [word: string, accuracyScore: number, errorType?: AssessedWord['errorType']];

it.each<[reference: string, spoken: Spoken[], aligned: Spoken[]]>([
  [
    'The cat sat.',
    [
      ['the', 90, 'None'],
      ['sat', 70, 'Mispronunciation'],
    ],
    [
      ['The', 90, 'None'],
      ['cat', 0, 'Omission'],
      ['sat', 70, 'Mispronunciation'],
    ],
  ],
  [
    'Well-known!',
    [
      ['well', 80],
      ['er', 5, 'Insertion'],
      ['gnome', 60],
    ],
    [
      ['Well', 80, 'None'],
      ['known', 60, 'None'],
    ],
  ],
  [
    'I have 2 cats',
    [
      ['i', 91],
      ['have', 92],
      ['two', 93],
      ['cats', 94],
      ['now', 95],
    ],
    [
      ['I', 91, 'None'],
      ['have', 92, 'None'],
      ['2', 93, 'None'],
      ['cats', 94, 'None'],
    ],
  ],
  [
    "It's over",
    [['its', 88]],
    [
      ["It's", 0, 'Omission'],
      ['over', 88, 'None'],
    ],
  ],
  [
    'a a',
    [['a', 75]],
    [
      ['a', 0, 'Omission'],
      ['a', 75, 'None'],
    ],
  ],
  [
    'I don’t know',
    [
      ["don't", 85],
      ['know', 95],
    ],
    [
      ['I', 0, 'Omission'],
      ['don’t', 85, 'None'],
      ['know', 95, 'None'],
    ],
  ],
  ['Hello', [], [['Hello', 0, 'Omission']]],
  ['…', [['hello', 90]], []],
])('aligns what was spoken with "%s"', (reference, spoken, aligned) => {
  // A tuple without its third element gives an undefined `errorType`, which comes back as "None".
  const words = spoken.map(([word, accuracyScore, errorType]) => ({
    word,
    accuracyScore,
    errorType,
  }));
  expect(
    alignSpokenToReference(reference, words).map(({ word, accuracyScore, errorType }) => [
      word,
      accuracyScore,
      errorType,
    ]),
  ).toEqual(aligned);
});
