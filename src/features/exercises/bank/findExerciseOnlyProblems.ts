/*
 * Checks items of the kinds in ExerciseOnlyItem and gives back its complaints as short phrases; an
 * empty list means that nothing was found. The entry function first holds the item's fields
 * against the table of sizes, picked by the item's type, and then applies the rules of that type.
 * The longer kinds (dialogues, timed matches and stories) have a function of their own, and a
 * story passes its elements on one by one. Complaints are collected with spreads instead of
 * stopping at the first, so one run can name several for the same item.
 */
import { BLANK } from '@/services/quiz';

import { CONTRASTS } from '@/data/phonemes/contrasts';

import {
  findOptionProblems,
  findSizeProblems,
  findTileProblems,
  hasDoubles,
  hasOneBlank,
  type Range,
  when,
} from './checks';
import type {
  DialogueSpeakingItem,
  ExerciseOnlyItem,
  ImmersiveDialogueItem,
  StoryElement,
  StoryItem,
  TimedMatchItem,
} from './exerciseOnlyTypes';

/**
 * The keys are plain strings, so the compiler doesn't notice a field name that is misspelled here.
 */
type Sizes = Readonly<Record<string, Range>>;

/**
 * Fewest and most for the fields of each type: characters for a text, entries for a list. Equal
 * numbers ask for an exact count, as [3, 3] does for options. A type that is added to
 * ExerciseOnlyItem doesn't compile until it has an entry here.
 */
const SIZES: Readonly<Record<ExerciseOnlyItem['type'], Sizes>> = {
  arrange_words: { hint: [14, 31], correctWords: [5, 6] },
  minimal_pairs: { targetWord: [3, 5], pairWord: [3, 5] },
  listen_fill: { sentence: [32, 43], options: [3, 3] },
  speak_translation: { sentenceCn: [7, 11], expectedEnglish: [16, 41], acceptableAnswers: [1, 2] },
  flashcard: { word: [7, 11], meaningCn: [3, 10], exampleSentence: [24, 43] },
  immersive_fill: {
    passage: [68, 100],
    blankSentence: [42, 54],
    options: [3, 3],
    explanation: [42, 87],
  },
  immersive_reading: {
    passage: [115, 157],
    questionText: [28, 47],
    options: [3, 3],
    explanation: [57, 81],
  },
  immersive_dialogue: { context: [8, 22], dialogue: [3, 3], options: [3, 3] },
  dialogue_speaking: { title: [14, 27], lines: [4, 5] },
  timed_match: { rounds: [2, 3] },
  duo_radio: {
    title: [9, 17],
    transcript: [355, 458],
    transcriptCn: [90, 130],
    comprehensionQuestions: [2, 3],
  },
  story: { title: [12, 18], storyElements: [7, 8] },
  adventure: {
    scenarioTitle: [10, 24],
    scenarioDescription: [67, 105],
    objectives: [3, 3],
    openingLine: [47, 136],
  },
};

/** What a program can find wrong with an item of a kind that only exercises have. */
export const findExerciseOnlyProblems = (item: ExerciseOnlyItem): string[] => [
  ...findSizeProblems(item, SIZES[item.type]),
  ...findTypeProblems(item),
];

/**
 * The switch has no default: with strict checks, a new type without a case leaves a path that
 * returns nothing, and the compiler rejects that. Sizes that the table can't express, such as
 * those of the texts within a list, are checked here.
 */
function findTypeProblems(item: ExerciseOnlyItem): string[] {
  switch (item.type) {
    // The capital gives away the first word, so no other tile may have one. "I" isn't counted
    // because it is a capital anywhere in a sentence. Of "the opening you window are Could open"
    // only "Could" counts, which makes the one that is needed. Should correctWords be empty, its
    // first entry is undefined, which the pattern reads as the text "undefined" and reports
    // instead of throwing.
    case 'arrange_words':
      return [
        ...findTileProblems(item.shuffledWords, item.correctWords),
        ...when(!item.shuffledWords.every(isWord), 'has a tile that is no single word'),
        ...when(
          item.shuffledWords.filter((word) => /^[A-Z]/.test(word) && word !== 'I').length !== 1 ||
            !/^[A-Z]/.test(item.correctWords[0]!),
          'needs one tile with a capital: the first word',
        ),
      ];
    // One comparison of the joined texts covers the number, the words and their order: a third
    // option or a swapped pair gives another string.
    case 'minimal_pairs':
      return [
        ...when(
          item.options.join(' ') !== `${item.targetWord} ${item.pairWord}`,
          'must offer its target and then its pair',
        ),
        ...when(!isContrast(item.targetWord, item.pairWord), 'is no pair of the sound contrasts'),
      ];
    // Putting the answer where the blank was must give back the full sentence to the letter, marks
    // and capitals included. This keeps the two fields in step when either of them is edited.
    case 'listen_fill':
      return [
        ...findOptionProblems(item.options, item.answer),
        ...findTextSizeProblems('option', item.options, [3, 8]),
        ...when(!item.options.every(isWord), 'has an option that is no single word'),
        ...when(!hasOneBlank(item.blankSentence), 'needs one blank'),
        ...when(
          item.blankSentence.split(BLANK).join(item.answer) !== item.sentence,
          'does not give its sentence with the answer in the blank',
        ),
      ];
    // The expected answer joins the list of acceptable ones, so an acceptable answer that merely
    // repeats it is found as well. The stop must be a period: a question or an exclamation is
    // reported.
    case 'speak_translation': {
      const answers = [item.expectedEnglish, ...item.acceptableAnswers];
      return [
        ...when(hasDoubles(answers), 'has an answer twice'),
        ...when(!answers.every((answer) => answer.endsWith('.')), 'has an answer without a stop'),
      ];
    }
    // The transcription needs one slash at both ends, something between them and no slash inside.
    // The word is looked up as a piece of text with its exact capitals, so "bake" would be found
    // in "baked" but not in "Bake". Meanings are counted by the full-width Chinese comma: one
    // comma makes two meanings and passes, two commas make three.
    case 'flashcard':
      return [
        ...when(!/^\/[^/]+\/$/.test(item.phonetic), 'has a transcription without slashes'),
        ...when(!item.exampleSentence.includes(item.word), 'has an example without its word'),
        ...when(item.meaningCn.split('，').length > 2, 'has more than two meanings'),
      ];
    // The blank belongs to blankSentence alone, so even a single underscore in the passage is
    // reported.
    case 'immersive_fill':
      return [
        ...findOptionProblems(item.options, item.answer),
        ...when(!item.options.every(isWord), 'has an option that is no single word'),
        ...when(!hasOneBlank(item.blankSentence), 'needs one blank'),
        ...when(item.passage.includes('_'), 'has a blank in its passage'),
      ];
    case 'immersive_reading':
      return [
        ...findOptionProblems(item.options, item.answer),
        ...findTextSizeProblems('option', item.options, [3, 46]),
        ...when(!item.questionText.endsWith('?'), 'asks without a question mark'),
      ];
    case 'immersive_dialogue':
      return findDialogueProblems(item);
    case 'dialogue_speaking':
      return findSpeakingProblems(item);
    case 'timed_match':
      return findMatchProblems(item);
    // The table limits how many questions there are, not what they hold, so their options and
    // lengths are checked here. Several messages quote the question, to tell which one of the two
    // or three is meant.
    case 'duo_radio':
      return [
        ...when(item.transcript.includes('\n'), 'breaks its lines'),
        ...item.comprehensionQuestions.flatMap(({ question, options, answer }) => [
          ...findOptionProblems(options, answer),
          ...findTextSizeProblems('question', [question], [28, 63]),
          ...findTextSizeProblems('option', options, [7, 36]),
          ...when(options.length !== 3, `"${question}" needs 3 options`),
          ...when(!question.endsWith('?'), `"${question}" lacks its question mark`),
        ]),
      ];
    case 'story':
      return findStoryProblems(item);
    // Splitting at blanks counts the words of the role: "Airline agent" gives two and passes.
    case 'adventure':
      return [
        ...findTextSizeProblems('objective', item.objectives, [16, 34]),
        ...when(hasDoubles(item.objectives), 'has an objective twice'),
        ...when(item.character.split(' ').length > 2, 'has a role of more than two words'),
      ];
  }
}

function findDialogueProblems(item: ImmersiveDialogueItem): string[] {
  const { dialogue, blankLineIndex, options, answer } = item;
  // The line with the blank holds no speech, so it is kept out of the length check for spoken
  // lines.
  const spoken = dialogue.filter((_, index) => index !== blankLineIndex);
  // An index outside the dialogue reads undefined, which differs from BLANK and is reported
  // instead of throwing. As the blank can't be the first line, at least one spoken line leads up
  // to it. The speaker of the blank line counts towards the two.
  return [
    ...findOptionProblems(options, answer),
    ...findTextSizeProblems('option', options, [12, 54]),
    ...findTextSizeProblems(
      'line',
      spoken.map(({ text }) => text),
      [18, 48],
    ),
    ...when(dialogue[blankLineIndex]?.text !== BLANK, 'has no blank where it says'),
    ...when(blankLineIndex === 0, 'begins with its blank'),
    ...when(new Set(dialogue.map(({ speaker }) => speaker)).size !== 2, 'needs two speakers'),
  ];
}

/**
 * Lengths count the marks too: "走路要多久？" has 6 characters and just passes for Chinese. The last
 * line is compared with undefined, which equals no speaker, so it needs no special case.
 */
const findSpeakingProblems = ({ lines }: DialogueSpeakingItem): string[] => [
  ...findTextSizeProblems(
    'line',
    lines.map(({ text }) => text),
    [17, 56],
  ),
  ...findTextSizeProblems(
    'Chinese line',
    lines.map(({ textCn }) => textCn),
    [6, 18],
  ),
  ...when(
    lines.some(({ speaker }, index) => speaker === lines[index + 1]?.speaker),
    'lets one side speak twice in a row',
  ),
];

function findMatchProblems({ rounds }: TimedMatchItem): string[] {
  // The rounds are laid end to end because ids and doubles are checked across them: with 5 pairs
  // to a round, the second one begins at p6, and a word from the first round may not come back in
  // it.
  const pairs = rounds.flatMap((round) => round.pairs);
  const [words, meanings] = [
    pairs.map(({ english }) => english),
    pairs.map(({ chinese }) => chinese),
  ];
  return [
    ...when(
      rounds.some((round) => round.pairs.length !== 5),
      'has a round without exactly 5 pairs',
    ),
    ...when(
      pairs.some(({ id }, index) => id !== `p${index + 1}`),
      'does not number its pairs on from p1',
    ),
    ...findTextSizeProblems('word', words, [3, 11]),
    ...findTextSizeProblems('meaning', meanings, [1, 4]),
    ...when(!words.every(isWord), 'has an English side that is no single word'),
    ...when(hasDoubles(words) || hasDoubles(meanings), 'has a word or a meaning twice'),
  ];
}

function findStoryProblems({ storyElements }: StoryItem): string[] {
  // Exercises have no speaker, so they add an empty list, which flatMap drops. The set counts a
  // speaker once, however many lines they have.
  const speakers = new Set(
    storyElements.flatMap((element) =>
      element.elementType === 'dialogue' ? [element.speaker] : [],
    ),
  );
  const kinds = storyElements.map(({ elementType }) => elementType);
  const exercises = kinds.filter((kind) => kind === 'exercise').length;
  // No elements at all fail the first two checks, since undefined is neither kind. The narrator
  // counts among the 3 to 5 speakers, which leaves room for two to four others. With 7 elements,
  // two dialogues, an exercise, three dialogues and an exercise would pass the checks on order and
  // number.
  return [
    ...when(kinds[0] !== 'dialogue', 'begins with an exercise'),
    ...when(kinds.at(-1) !== 'exercise', 'ends without an exercise'),
    ...when(
      kinds.some((kind, index) => kind === 'exercise' && kinds[index + 1] === 'exercise'),
      'has two exercises in a row',
    ),
    ...when(exercises < 2 || exercises > 3, `has ${exercises} exercises`),
    ...when(!speakers.has('Narrator'), 'has no narrator'),
    ...when(speakers.size < 3 || speakers.size > 5, `has ${speakers.size} speakers`),
    ...storyElements.flatMap(findElementProblems),
  ];
}

/**
 * It is handed straight to flatMap, which also passes an index and the list; a second parameter
 * added here would receive that index.
 */
function findElementProblems(element: StoryElement): string[] {
  if (element.elementType === 'dialogue')
    return [
      ...findTextSizeProblems('line', [element.text], [25, 130]),
      ...findTextSizeProblems('Chinese line', [element.textCn], [8, 37]),
    ];
  const { question } = element;
  // A statement to judge or to complete ends in a period, a real question in a question mark.
  const ending = { true_false: '.', fill_blank: '.', comprehension: '?', meaning: '?' };
  // Only true_false is without options, so its explanation is measured instead. The blank pattern
  // wants exactly three underscores with none beside them, so a run of five doesn't count. The
  // comparison of two booleans reports both mistakes: a fill_blank without such a blank, and
  // another kind that has one.
  return [
    ...findTextSizeProblems('question', [question], [21, 47]),
    ...when(!question.endsWith(ending[element.exerciseType]), `"${question}" ends wrongly`),
    ...(element.exerciseType === 'true_false'
      ? findTextSizeProblems('explanation', [element.explanation], [36, 76])
      : [
          ...findOptionProblems(element.options, element.answer),
          ...when(element.options.length !== 3, `"${question}" needs 3 options`),
          ...when(
            (element.exerciseType === 'fill_blank') !== /(?<!_)___(?!_)/.test(question),
            `"${question}" needs a blank of three strokes, or none`,
          ),
        ]),
  ];
}

/**
 * Both limits are still allowed. The length counts UTF-16 units, so a common Chinese character
 * counts as one, just like a letter or a mark.
 */
const findTextSizeProblems = (
  name: string,
  texts: readonly string[],
  [fewest, most]: Range,
): string[] =>
  texts
    .filter(({ length }) => length < fewest || length > most)
    .map((text) => `${name} "${text}" has a length of ${text.length}`);

/**
 * Apostrophes, hyphens, digits, blanks and the empty text all fail.
 */
const isWord = (text: string): boolean => /^[A-Za-z]+$/.test(text);

/**
 * The order of the two words doesn't matter: both ways round are looked up.
 */
const isContrast = (one: string, other: string): boolean =>
  CONTRASTS.some(([, , pairs]) => {
    // The third entry of a contrast is one text with its pairs parted by a comma and white space.
    // "ship sheep, bit beat" would become two entries, and the lookup then needs a whole entry to
    // match, not a part of one.
    const all = pairs.split(/,\s+/);
    return all.includes(`${one} ${other}`) || all.includes(`${other} ${one}`);
  });
