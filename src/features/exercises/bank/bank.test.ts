/*
 * Checks the content of the exercise bank and the way the next question is drawn from it. Most
 * tests collect problems as texts or items and expect an empty list, so a failure names all
 * offenders at once. The dictionary of the server is the measure for words, transcriptions and
 * meanings.
 */
import { exercise as englishTexts } from '@/i18n/en/exercise';
import { exercise as chineseTexts } from '@/i18n/zh/exercise';
import { twoDigits } from '@/twoDigits';

import { findPlural, findWord, loadDictionary } from '../../../../server/dictionary';
import { findPlaceProblems } from './checks';
import type { ExerciseOnlyItem } from './exerciseOnlyTypes';
import { findProblems, findTextProblems, listTexts } from './findProblems';
import {
  EXERCISE_BANK,
  type ExerciseItem,
  type ExerciseQuestion,
  getRandomQuestion,
} from './index';

/**
 * Leaving out the exercise-only types makes the compiler refuse such a list among the quiz items
 * below.
 */
type QuizItem = Exclude<ExerciseQuestion, ExerciseOnlyItem>;

/**
 * The record type demands a prefix for each type, so a new type doesn't compile until it has one
 * here.
 */
const PREFIXES: Readonly<Record<ExerciseQuestion['type'], string>> = {
  translation: 'tr',
  sentence_shuffle: 'ss',
  dictation: 'dc',
  listen_choice: 'lc',
  read_aloud: 'ra',
  matching_pairs: 'mp',
  fill_blank: 'fb',
  meaning_choice: 'mc',
  complete_translation: 'ct',
  read_respond: 'rr',
  arrange_words: 'aw',
  minimal_pairs: 'min',
  listen_fill: 'lf',
  listen_repeat: 'lr',
  speak_translation: 'st',
  flashcard: 'fc',
  immersive_fill: 'if',
  immersive_reading: 'ir',
  immersive_dialogue: 'id',
  dialogue_speaking: 'ds',
  timed_match: 'tm',
  perfect_pronunciation: 'pp',
  duo_radio: 'dr',
  story: 'story',
  adventure: 'ad',
};

const lists: [string, readonly ExerciseQuestion[]][] = Object.entries(EXERCISE_BANK);
const quizItems: QuizItem[] = [
  ...EXERCISE_BANK.translation,
  ...EXERCISE_BANK.sentence_shuffle,
  ...EXERCISE_BANK.dictation,
  ...EXERCISE_BANK.listen_choice,
  ...EXERCISE_BANK.read_aloud,
  ...EXERCISE_BANK.matching_pairs,
  ...EXERCISE_BANK.fill_blank,
  ...EXERCISE_BANK.meaning_choice,
  ...EXERCISE_BANK.complete_translation,
  ...EXERCISE_BANK.read_respond,
  ...EXERCISE_BANK.listen_repeat,
  ...EXERCISE_BANK.perfect_pronunciation,
];

/**
 * Takes the id first, so the result can be passed to map and put the id before each problem.
 */
const withId = (id: string) => (problem: string) => `${id}: ${problem}`;
/** Inflected forms have no transcription of their own. */
const soundOf = (word: string) =>
  loadDictionary().words.get(word.toLowerCase())?.phoneticUs ?? word;

test.each(lists)('%s has ten sound items with ids in order', (type, items) => {
  const prefix = PREFIXES[type as ExerciseQuestion['type']];
  // Type and id are compared together, so an item filed under the wrong type fails too. For
  // translation the list runs from "translation tr01" to "translation tr10".
  expect(items.map((item) => `${item.type} ${item.id}`)).toEqual(
    Array.from({ length: 10 }, (_, i) => `${type} ${prefix}${twoDigits(i + 1)}`),
  );
  expect(items.flatMap((item) => findTextProblems(item).map(withId(item.id)))).toEqual([]);
});

test('every type has a name and a description in both languages', () => {
  const keys = lists.flatMap(([type]) => [`types.${type}`, `types.${type}_desc`]);
  // A key is reported when either language lacks it.
  expect(keys.filter((key) => !(key in englishTexts && key in chineseTexts))).toEqual([]);
});

test('the items that quizzes can draw keep the rules of their types', () => {
  expect(quizItems.flatMap((item) => findProblems(item).map(withId(item.id)))).toEqual([]);
});

test.each(['listen_choice', 'fill_blank', 'meaning_choice', 'read_respond'] as const)(
  'in %s the right answer moves about',
  (type) => {
    // A place is reported when it holds more than half of the right answers: of ten, five in one
    // place pass and six don't.
    expect(findPlaceProblems(EXERCISE_BANK[type])).toEqual([]);
  },
);

test('learners can look up every English word', () => {
  // Names, ids and transcriptions are left out. The pattern takes runs of two or more small
  // letters that don't touch another letter or an apostrophe, follow a hyphen or run into a blank.
  // "London isn't well-known" thus yields only "well".
  const words = lists
    .flatMap(([, items]) => items)
    .flatMap((item) =>
      listTexts(item)
        .filter(
          ([field]) =>
            !['type', 'id', 'speaker', 'phonetic', 'weakPhonemes', 'tips'].includes(field),
        )
        .flatMap(([, text]) => text.match(/(?<![\p{L}'’-])[a-z]{2,}(?![\p{L}'’_])/gu) ?? []),
    );
  expect([...new Set(words)].filter((word) => !findWord(word) && !findPlural(word))).toEqual([]);
});

test('transcriptions are the American ones of the dictionary', () => {
  // A word without a transcription falls back to its own spelling in soundOf, so its item is
  // reported unless it has just that between slashes.
  const wrong = [...EXERCISE_BANK.perfect_pronunciation, ...EXERCISE_BANK.flashcard].filter(
    (item) =>
      item.phonetic !== `/${soundOf(item.type === 'flashcard' ? item.word : item.targetWord)}/`,
  );
  expect(wrong).toEqual([]);
});

test('what is heard has one spelling among the words on offer', () => {
  // A dictation may use a word twice in its sentence, so its words are reduced to different ones
  // first.
  const heard = [
    ...EXERCISE_BANK.listen_choice.map(({ id, options }) => ({ id, words: options })),
    ...EXERCISE_BANK.dictation.map(({ id, words }) => ({ id, words: [...new Set(words)] })),
  ];
  // Fewer sounds than spellings means that two words sound alike: if "sea" and "see" share a
  // transcription, two spellings give one sound. Words without a transcription count as sounds of
  // their own.
  const unclear = heard.filter(
    ({ words }) => new Set(words.map(soundOf)).size < new Set(words).size,
  );
  expect(unclear).toEqual([]);
});

test('no word of a matching question also means what another one does', () => {
  // Each round of a timed match is a list of its own, because only words shown together can be
  // confused.
  const pairs: ExerciseItem<'matching_pairs'>['pairs'][] = [
    ...EXERCISE_BANK.matching_pairs.map((item) => item.pairs),
    ...EXERCISE_BANK.timed_match.flatMap(({ rounds }) => rounds.map((round) => round.pairs)),
  ];
  // An entry is split at Chinese and Western commas and semicolons, and the parts must equal a
  // meaning exactly: "大，巨大的" gives "大" and "巨大的". A word that isn't in the dictionary has no
  // meanings and can't be reported.
  const meaningsOf = (word: string) =>
    (loadDictionary().words.get(word)?.meanings ?? []).flatMap(({ cn }) => cn.split(/[，；、,;]/));
  // Each word is held against the meanings of the other pairs, so a clash is found from either
  // side.
  const unclear = pairs.flatMap((round) =>
    round.flatMap(({ english }) =>
      round
        .filter((other) => other.english !== english)
        .filter(({ chinese }) => meaningsOf(english).includes(chinese))
        .map(({ chinese }) => `${english} also means ${chinese}`),
    ),
  );
  expect(unclear).toEqual([]);
});

describe('the next question', () => {
  const ids = EXERCISE_BANK.translation.map(({ id }) => id);
  /** What comes for ten draws that lie evenly between 0 and 1. */
  const draw = (type: string, seen?: string[]) =>
    ids.map((_, i) => {
      // With ten ids the values are 0.05, 0.15 and so on up to 0.95. Each lies in the middle of
      // its tenth, away from the borders where rounding could pick a neighbour.
      jest.spyOn(Math, 'random').mockReturnValue((i + 0.5) / ids.length);
      return getRandomQuestion(type, seen)?.id;
    });
  afterEach(() => jest.restoreAllMocks());

  // An even draw from the whole list returns the ids in order. With only the first one unseen, all
  // ten draws must give that one.
  test.each([
    ['is any of the type at first', undefined, ids],
    ['is the one that is left', ids.slice(1), ids.map(() => ids[0])],
    ['is any again once all were seen', [...ids, ...ids].reverse(), ids],
    ['does not mind ids of other types', ['fb01', 'nothing'], ids],
  ])('%s', (_, seen, expected) => {
    expect(draw('translation', seen)).toEqual(expected);
  });

  // "toString" is a name that plain objects inherit, so a bare lookup by key would find something
  // there; "Translation" shows that capitals matter.
  test.each(['mistake_review', 'Translation', 'toString', ''])('is none for "%s"', (type) => {
    expect(getRandomQuestion(type)).toBeNull();
  });
});
