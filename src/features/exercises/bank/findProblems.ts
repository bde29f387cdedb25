/*
 * Checks the exercise types that aren't in ExerciseOnlyItem, and the texts of an item of any type.
 * The first check joins the sizes from a table with the rules of the type. The second ignores the
 * type: it walks through the item, collects the strings with their field names and judges them by
 * those names. Both return phrases, and an empty list means that nothing was found.
 */
import {
  findOptionProblems,
  findSizeProblems,
  findTileProblems,
  hasDoubles,
  hasOneBlank,
  type Range,
  takeTiles,
  toTiles,
  when,
} from './checks';
import type { ExerciseOnlyItem } from './exerciseOnlyTypes';
import type { ExerciseItem, ExerciseQuestion, ExerciseType } from './types';

/**
 * Worked out by exclusion: a new exercise type lands here unless ExerciseOnlyItem has it, and the
 * table below then demands an entry for it.
 */
type QuizType = Exclude<ExerciseType, ExerciseOnlyItem['type']>;

const SIZES: { readonly [Type in QuizType]: Readonly<Record<string, Range>> } = {
  translation: {
    sentenceCn: [6, 11],
    answer: [18, 32],
    acceptableAnswers: [1, 20],
    words: [7, 10],
  },
  sentence_shuffle: { sentenceCn: [7, 13], correctWords: [5, 8], shuffledWords: [7, 10] },
  dictation: { sentence: [29, 44], words: [9, 11] },
  listen_choice: { audio: [5, 9], options: [4, 4] },
  read_aloud: { sentence: [31, 48] },
  matching_pairs: { pairs: [5, 5] },
  fill_blank: { sentence: [28, 45], options: [4, 4], explanation: [14, 37] },
  meaning_choice: { sentence: [24, 42], options: [4, 4] },
  complete_translation: { sentenceCn: [8, 13], sentenceEn: [27, 42], answer: [5, 11] },
  read_respond: { sentence: [42, 56], highlightWord: [7, 10], options: [3, 3] },
  listen_repeat: { sentence: [33, 42] },
  perfect_pronunciation: {
    targetWord: [5, 12],
    weakPhonemes: [1, 2],
    exampleSentence: [25, 42],
    tips: [41, 69],
  },
};

/** What a program can find wrong with an item that a question view of the quizzes draws. */
export const findProblems = (item: ExerciseItem<QuizType>): string[] => [
  ...findSizeProblems(item, SIZES[item.type]),
  ...findTypeProblems(item),
];

/** What can be wrong with an item of any type. */
export const findTextProblems = (item: ExerciseQuestion): string[] =>
  listTexts(item).flatMap(([field, text]) => [
    ...when(
      text.trim() === '' || text !== text.trim(),
      `${field} is empty or has blanks around it`,
    ),
    ...when(/(?:Cn|^chinese)$/.test(field) && !HAN.test(text), `${field} is not in Chinese`),
    ...when(/\p{Script=Han}[,.?!:;]/u.test(text), `${field} has an English mark in Chinese`),
  ]);

/**
 * One Chinese character is enough for a match, so names or numbers may stand beside it. Without
 * the g flag, test keeps no position between calls, which lets the pattern be shared.
 */
const HAN = /\p{Script=Han}/u;

/** Every text with the name of the field that holds it, also those in lists and records. */
export function listTexts(value: unknown, field = ''): [field: string, text: string][] {
  // The name comes from the nearest record: { id: 'x', lines: [{ textCn: '好' }] } gives ['id',
  // 'x'] and ['textCn', '好'], so nested Chinese fields are recognized by their ending too.
  if (typeof value === 'string') return [[field, value]];
  // Lists must be caught before records, or their indexes would become field names. An empty list
  // counts as an empty text, which makes findTextProblems report it instead of passing over it.
  if (Array.isArray(value))
    return value.length > 0 ? value.flatMap((entry) => listTexts(entry, field)) : [[field, '']];
  // Numbers, booleans, null and undefined hold no text.
  if (typeof value !== 'object' || value === null) return [];
  return Object.entries(value).flatMap(([name, inner]) => listTexts(inner, name));
}

function findTypeProblems(item: ExerciseItem<QuizType>): string[] {
  switch (item.type) {
    case 'translation': {
      const { answer, acceptableAnswers, words } = item;
      // What remains of the tiles once those of the answer are taken out are the wrong ones; null
      // stands for a tile that the answer needs and the list lacks. The count below is skipped for
      // null, so a lacking tile brings one complaint and not two.
      const left = takeTiles(words, toTiles(answer));
      return [
        ...findSentenceProblems(answer),
        ...acceptableAnswers.flatMap(findSentenceProblems),
        ...when(hasDoubles([answer, ...acceptableAnswers]), 'has an answer twice'),
        ...when(hasDoubles(words), 'has a tile twice'),
        ...when(left === null, 'lacks a tile'),
        ...when(left !== null && ![3, 4].includes(left.length), 'needs 3 or 4 wrong tiles'),
      ];
    }
    // The tiles are joined so that one test finds a mark in any of them. Apostrophes are allowed.
    case 'sentence_shuffle':
      return [
        ...findTileProblems(item.shuffledWords, item.correctWords),
        ...when(!/^[A-Z]/.test(item.correctWords[0]!), 'begins without a capital'),
        ...when(/[.,!?]/.test(item.shuffledWords.join('')), 'has a tile with a mark'),
      ];
    case 'dictation': {
      // The tiles must start with the sentence in its own order; whatever follows is wrong on
      // purpose. With 8 words in the sentence and 10 tiles, the last 2 are the wrong ones. The set
      // lets the sentence use a word twice, while a wrong tile that equals a right one or another
      // wrong one is still reported.
      const words = toTiles(item.sentence);
      const wrong = item.words.slice(words.length);
      return [
        ...findSentenceProblems(item.sentence),
        ...when(
          item.words.slice(0, words.length).join(' ') !== words.join(' '),
          'has tiles that do not begin with the sentence',
        ),
        ...when(![2, 3].includes(wrong.length), 'needs 2 or 3 wrong tiles'),
        ...when(hasDoubles([...new Set(words), ...wrong]), 'has a wrong tile that is a right one'),
      ];
    }
    case 'listen_choice':
      return [
        ...findOptionProblems(item.options, item.answer),
        ...when(item.audio !== item.answer, 'speaks another word than its answer'),
        ...when(!item.options.every(isWord), 'has an option that is no single word'),
      ];
    case 'read_aloud':
    case 'listen_repeat':
      return findSentenceProblems(item.sentence);
    // Ids count from p0 here, unlike those of timed_match, which count from p1. English and
    // Chinese sides go into one list to look for doubles.
    case 'matching_pairs':
      return [
        ...when(
          item.pairs.some(({ id }, index) => id !== `p${index}`),
          'has pairs with other ids than p0 to p4',
        ),
        ...when(
          !item.pairs.every(({ english }) => isWord(english) && isWithin(english, [3, 10])),
          'has an English side that is no word of 3 to 10 letters',
        ),
        ...when(
          !item.pairs.every(({ chinese }) => isWithin(chinese, [2, 4])),
          'has a Chinese side that is not of 2 to 4 characters',
        ),
        ...when(
          hasDoubles(item.pairs.flatMap(({ english, chinese }) => [english, chinese])),
          'has a word or a meaning twice',
        ),
      ];
    case 'fill_blank':
      return [
        ...findSentenceProblems(item.sentence),
        ...findOptionProblems(item.options, item.answer),
        ...when(!hasOneBlank(item.sentence), 'needs one blank'),
        ...when(!/\p{Script=Han}{2}/u.test(item.explanation), 'explains nothing in Chinese'),
      ];
    case 'meaning_choice':
      return [
        ...findSentenceProblems(item.sentence),
        ...findOptionProblems(item.options, item.answer),
      ];
    // The hint is the first letter, filled up with underscores to the length of the answer:
    // "quiet" needs "q____".
    case 'complete_translation':
      return [
        ...findSentenceProblems(item.sentenceEn),
        ...when(!hasOneBlank(item.sentenceEn), 'needs one blank'),
        ...when(!isWord(item.answer), 'has an answer that is no single word'),
        ...when(
          item.hint !== item.answer.charAt(0).padEnd(item.answer.length, '_'),
          'has a hint that does not fit its answer',
        ),
      ];
    // Splitting gives two parts when the word occurs exactly once. Occurrences inside longer words
    // count too: "late" would be found twice in "late or later".
    case 'read_respond':
      return [
        ...findSentenceProblems(item.sentence),
        ...findOptionProblems(item.options, item.answer),
        ...when(
          item.sentence.split(item.highlightWord).length !== 2,
          'does not hold its word exactly once',
        ),
      ];
    // The example is put in lower case before the lookup, so a targetWord with a capital isn't
    // found in it. The slashes are cut off before a phoneme is looked for, and the length check is
    // what stops an empty phoneme, since any text includes the empty one.
    case 'perfect_pronunciation':
      return [
        ...findSentenceProblems(item.exampleSentence),
        ...when(
          !toTiles(item.exampleSentence.toLowerCase()).includes(item.targetWord),
          'has an example without its word',
        ),
        ...when(!/^\/[^/]+\/$/.test(item.phonetic), 'has a transcription without slashes'),
        ...item.weakPhonemes.flatMap((phoneme) =>
          when(
            !item.phonetic.slice(1, -1).includes(phoneme) || !isWithin(phoneme, [1, 4]),
            `/${phoneme}/ is no short part of ${item.phonetic}`,
          ),
        ),
        ...when(!/\/[^/]+\//.test(item.tips), 'has tips without a symbol'),
      ];
  }
}

/**
 * A sentence may open with its blank of five underscores in place of a capital. A line break
 * inside it or a closing quotation mark after the stop makes it fail.
 */
const findSentenceProblems = (sentence: string): string[] =>
  when(!/^(?:[A-Z]|_____).*[.!?]$/.test(sentence), `"${sentence}" is no whole sentence`);

const isWord = (text: string): boolean => /^[A-Za-z]+$/.test(text);

/**
 * Both limits are allowed: [2, 4] takes 2, 3 and 4 characters.
 */
const isWithin = ({ length }: string, [fewest, most]: Range): boolean =>
  length >= fewest && length <= most;
