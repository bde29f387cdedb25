/*
 * Runs the rules over the real part files and then over small made-up cases. The cases share one
 * vocabulary, built from the real table, so their results depend on the bands and libraries of
 * that table. Expected faults are fragments of the messages, in the order in which the rules
 * report them.
 */
import { PART_FOLDERS, partFiles } from '../inputs';
import { readTable } from '../table';
import { checkParts } from './checkParts';
import { checkCollocation, checkDefinition } from './definitionRules';
import { checkExample } from './exampleRules';
import { findNearDuplicates, findPatterns } from './repetition';
import { createVocabulary } from './vocabulary';

/**
 * Built without the corrections that checkParts applies, so the cases below see the table as it
 * stands.
 */
const vocabulary = createVocabulary(readTable());
const names = new Set(['Anna', 'Omar']);

test('all sentences, definitions and collocations keep the rules', () => {
  const { faults } = checkParts(PART_FOLDERS.flatMap(partFiles));
  // Faults become lines of text, so that a failing run shows file, line and word at once.
  expect(faults.map(({ file, line, word, text }) => `${file}:${line} ${word}: ${text}`)).toEqual(
    [],
  );
});

// Each row holds the word, the sentence, its translation and the expected faults. The two storm
// sentences belong together: a word of band 3 is too hard beside "run" but passes beside
// "gangster", as the limit depends on the word that is shown.
test.each([
  [
    'run',
    "Anna's children don't run home at 7:30 on Mondays.",
    '安娜的孩子们星期一7:30不跑回家。',
    [],
  ],
  ['listen', 'Listen to the story, please.', '请听故事。', []],
  ['run', 'They were the first ones to run home.', '他们是最先跑回家的。', []],
  ['run', 'He runs home after school.', '他放学后跑回家。', ['does not stand']],
  ['art', 'Start the party after lunch today.', '今天午饭后开始聚会。', ['does not stand']],
  ['run', 'Run home now.', '现在跑回家。', ['3 words']],
  ['run', 'They run past the quahog every day.', '他们每天跑过那里。', ['quahog (band 25)']],
  ['run', 'They run to Bobville every day.', '他们每天跑去那里。', ['Bobville (unknown)']],
  ['run', 'They run home before a storm.', '暴风雨前他们跑回家。', ['storm (band 3)']],
  ['gangster', 'The gangster hid from the storm.', '匪徒躲避暴风雨。', []],
  ['run', 'they run home every day', '他们每天跑回家。', ['small letter', 'needs . ? or !']],
  ['run', 'They run home every day.', 'They run home.', ['no Chinese', 'at its end']],
  ['run', 'They run home every day.', '他们每天跑回家.', ['Western marks', 'at its end']],
  ['run', 'They run home every day.', '他們每天跑回家。', ['traditional']],
  ['run', 'They run home every day.', '他们每天run回家。', ['not translated: run']],
  ['run', 'Do they run home every day?', '他们每天跑回家。', ['question']],
  [
    'english',
    'I like my English lessons a lot.',
    '我很喜欢英语课。',
    ['no word of the dictionary'],
  ],
])('%s in "%s" / %s', (word, en, cn, faults) => {
  // The lists must have the same length, so a fault that no fragment names fails the case too.
  expect(checkExample({ word, en, cn }, vocabulary, names)).toEqual(
    faults.map((text) => expect.stringContaining(text)),
  );
});

// Four sentences that differ only in the last word are enough for both kinds of repetition.
test('finds near-duplicates and frames that return too often', () => {
  const example = (word: string, en: string) => ({ word, en, cn: '' });
  const places = ['park', 'shop', 'bank', 'farm'].map((place) =>
    example(place, `Omar and his friends walked slowly to the new ${place}.`),
  );
  // Of two similar sentences, the later one is blamed.
  expect(findNearDuplicates(places.slice(0, 2))).toMatchObject([{ example: places[1] }]);
  // The first three uses pass; the fourth is reported twice, for its opening and for its frame.
  expect(findPatterns(places, names)).toMatchObject([
    { example: places[3], fault: expect.stringContaining('opening "omar and his"') },
    { example: places[3], fault: expect.stringContaining('frame') },
  ]);
  // A few shared words, here "had lunch", do not make near-duplicates.
  expect(
    findNearDuplicates([
      example('park', 'We had lunch in the park.'),
      example('rain', 'The rain stopped before we had lunch.'),
    ]),
  ).toEqual([]);
});

// The last case has 13 words, one more than allowed, and a full stop, so it must give two faults.
test.each([
  ['teacher', 'a person who helps students learn', []],
  ['teacher', 'someone who teaches', []],
  ['run', 'the act of running', ['by itself: running']],
  ['run', 'to move with a rapid gait', ['not easier than the word: rapid, gait']],
  ['run', 'to go so fast that both of your feet can leave the ground.', ['13 words', 'no mark']],
])('definition of %s: %s', (word, definition, faults) => {
  expect(checkDefinition(word, definition, vocabulary)).toEqual(
    faults.map((text) => expect.stringContaining(text)),
  );
});

// "make decisions" and "thousands of people" show that an inflected form is enough here, while an
// example sentence needs the word exactly as it is.
test.each([
  ['attention', 'pay attention to sth', '注意某事', []],
  ['decision', 'make decisions', '做决定', []],
  ['thousand', 'thousands of people', '成千上万的人', []],
  ['decision', 'make up your mind', '下定决心', ['does not stand']],
  ['decision', 'make a decision', '做决定。', ['no mark']],
])('collocation of %s: %s', (word, pattern, meaningCn, faults) => {
  expect(checkCollocation(word, pattern, meaningCn, vocabulary)).toEqual(
    faults.map((text) => expect.stringContaining(text)),
  );
});
