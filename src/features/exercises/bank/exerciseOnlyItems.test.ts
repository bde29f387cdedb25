import { findPlaceProblems } from './checks';
import type { ExerciseOnlyItem } from './exerciseOnlyTypes';
import { findExerciseOnlyProblems } from './findExerciseOnlyProblems';
import { adventure } from './items/adventure';
import { arrangeWords } from './items/arrange_words';
import { dialogueSpeaking } from './items/dialogue_speaking';
import { duoRadio } from './items/duo_radio';
import { flashcard } from './items/flashcard';
import { immersiveDialogue } from './items/immersive_dialogue';
import { immersiveFill } from './items/immersive_fill';
import { immersiveReading } from './items/immersive_reading';
import { listenFill } from './items/listen_fill';
import { minimalPairs } from './items/minimal_pairs';
import { speakTranslation } from './items/speak_translation';
import { story } from './items/story';
import { timedMatch } from './items/timed_match';

const LISTS: readonly (readonly ExerciseOnlyItem[])[] = [
  adventure,
  arrangeWords,
  dialogueSpeaking,
  duoRadio,
  flashcard,
  immersiveDialogue,
  immersiveFill,
  immersiveReading,
  listenFill,
  minimalPairs,
  speakTranslation,
  story,
  timedMatch,
];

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

const storyQuestions = story
  .flatMap(({ storyElements }) => storyElements)
  .filter((element) => element.elementType === 'exercise');

test.each([
  ['listen_fill', listenFill],
  ['immersive_fill', immersiveFill],
  ['immersive_reading', immersiveReading],
  ['immersive_dialogue', immersiveDialogue],
  ['duo_radio', duoRadio.flatMap(({ comprehensionQuestions }) => comprehensionQuestions)],
  ['story', storyQuestions.filter((question) => question.exerciseType !== 'true_false')],
] as const)('in %s the right answer moves about', (_, questions) => {
  expect(findPlaceProblems(questions)).toEqual([]);
});

test('stories hold true and false statements', () => {
  const answers = storyQuestions.map(({ answer }) => answer);
  expect(answers).toEqual(expect.arrayContaining([true, false]));
});
