/*
 * Holds the content written for the server against the exercise bank. The two are joined by plain
 * strings, notes by item id and adventure scenes by scenario title, so no type would notice when
 * one side is renamed. These tests do.
 */
import { ADVENTURE_SCENES } from '../../../../server/content/adventures';
import { EXERCISE_NOTES } from '../../../../server/content/exerciseNotes';
import { SCENARIOS } from '../../../../server/content/scenarios';
import { findScene } from '../../../../server/mind/written/chat/scenes';
import { EXERCISE_BANK, type ExerciseQuestion } from './index';

/** What has no options or tiles can be explained from its own fields. */
const WITHOUT_NOTES: readonly ExerciseQuestion['type'][] = [
  'read_aloud',
  'matching_pairs',
  'listen_repeat',
  'speak_translation',
  'flashcard',
  'dialogue_speaking',
  'timed_match',
  'perfect_pronunciation',
  'adventure',
];

/**
 * Flattened over all kinds first, so that a new kind needs notes unless it is listed above.
 */
const explained = Object.values(EXERCISE_BANK)
  .flatMap((items): readonly ExerciseQuestion[] => items)
  .filter(({ type }) => !WITHOUT_NOTES.includes(type));

test('every choice and every sentence to build has a note of its own', () => {
  // Comparing the whole sorted lists also catches a note whose item is gone.
  expect(Object.keys(EXERCISE_NOTES).sort()).toEqual(explained.map(({ id }) => id).sort());
  // A set keeps equal texts once, so two items that share a note make it too small.
  expect(new Set(Object.values(EXERCISE_NOTES)).size).toBe(explained.length);
});

test('a note is written in Chinese and names the word that was asked for', () => {
  // A good note has at least two sentences closed by a Chinese full stop, the last at its very
  // end, and no half-width mark right after a Chinese character. Failures are collected so that
  // one run names them all.
  const wrong = explained.filter((item) => {
    const note = EXERCISE_NOTES[item.id] ?? '';
    const asked = 'targetWord' in item ? item.targetWord : 'answer' in item ? item.answer : '';
    // An answer with a space or an apostrophe isn't searched for in the note, and neither is the
    // empty text of an item without these fields.
    const isOneWord = /^[a-z]+$/i.test(asked);
    return (
      !/\p{Script=Han}.*。.*。$/u.test(note) ||
      /\p{Script=Han}[,.?!:;]/u.test(note) ||
      (isOneWord && !note.includes(asked))
    );
  });
  expect(wrong.map(({ id }) => id)).toEqual([]);
});

test.each(EXERCISE_BANK.adventure.map((item) => [item.scenarioTitle, item] as const))(
  '"%s" plays a written scene',
  (title, { openingLine }) => {
    // A title without a scene fails on the next line, where its scenarioId is read.
    const played = ADVENTURE_SCENES[title]!;
    const scenario = SCENARIOS.find(({ id }) => id === played.scenarioId)!;
    const scene = findScene({
      scene: scenario,
      level: 'starter',
      variant: 'american',
      style: 'casual',
    })!;
    expect(scene.steps[0]!.say[0]).toBe(openingLine);
    // A hard step is left out for most learners, who could never reach its objective.
    expect(played.objectives.map(({ step }) => scene.steps[step]?.isHard ?? false)).toEqual([
      false,
      false,
      false,
    ]);
  },
);
