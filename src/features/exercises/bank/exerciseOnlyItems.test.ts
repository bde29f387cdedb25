/*
 * Checks the items of the types that only exercises have: ten to a list, each within the rules of
 * its type, and right answers that don't favour one place. Questions nested in radio talks and
 * stories are flattened first, so their places are judged across the whole list.
 */
import { findPlaceProblems } from './checks';
import type { ExerciseOnlyItem } from './exerciseOnlyTypes';
import { findExerciseOnlyProblems } from './findExerciseOnlyProblems';
import { EXERCISE_BANK } from './index';

const LISTS: readonly (readonly ExerciseOnlyItem[])[] = [
  EXERCISE_BANK.arrange_words,
  EXERCISE_BANK.minimal_pairs,
  EXERCISE_BANK.listen_fill,
  EXERCISE_BANK.speak_translation,
  EXERCISE_BANK.flashcard,
  EXERCISE_BANK.immersive_fill,
  EXERCISE_BANK.immersive_reading,
  EXERCISE_BANK.immersive_dialogue,
  EXERCISE_BANK.dialogue_speaking,
  EXERCISE_BANK.timed_match,
  EXERCISE_BANK.duo_radio,
  EXERCISE_BANK.story,
  EXERCISE_BANK.adventure,
];

// The first item gives the test its name. An empty list would therefore fail while the tests are
// being set up, before its length is checked.
test.each(LISTS.map((items) => [items[0]!.type, items] as const))(
  'the items of %s keep the rules of their type',
  (_, items) => {
    expect(items).toHaveLength(10);
    expect(
      items.flatMap((item) =>
        findExerciseOnlyProblems(item).map((problem) => `${item.id}: ${problem}`),
      ),
    ).toEqual([]);
  },
);

/**
 * Dialogue elements have no answer, so only the exercises of the stories stay, pooled from all of
 * them.
 */
const storyQuestions = EXERCISE_BANK.story
  .flatMap(({ storyElements }) => storyElements)
  .filter((element) => element.elementType === 'exercise');

// Statements that are true or false are left out because their answer is a boolean and they have
// no options to find it in.
test.each([
  ['listen_fill', EXERCISE_BANK.listen_fill],
  ['immersive_fill', EXERCISE_BANK.immersive_fill],
  ['immersive_reading', EXERCISE_BANK.immersive_reading],
  ['immersive_dialogue', EXERCISE_BANK.immersive_dialogue],
  [
    'duo_radio',
    EXERCISE_BANK.duo_radio.flatMap(({ comprehensionQuestions }) => comprehensionQuestions),
  ],
  ['story', storyQuestions.filter((question) => question.exerciseType !== 'true_false')],
] as const)('in %s the right answer moves about', (_, questions) => {
  expect(findPlaceProblems(questions)).toEqual([]);
});

test('stories hold true and false statements', () => {
  const answers = storyQuestions.map(({ answer }) => answer);
  // Asks only that both values occur. Their order doesn't matter, nor do the text answers of the
  // choice questions in the same list.
  expect(answers).toEqual(expect.arrayContaining([true, false]));
});
