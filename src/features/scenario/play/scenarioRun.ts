/*
 * Holds the rules of a run as pure functions, apart from React. A chapter is flattened into steps
 * that remember their scene, results are stored by step id, and both the permission to go on and
 * the final score are derived from those results.
 */
import type { ScenarioChapter, ScenarioScene, ScenarioStep } from '../data';

export interface FlatStep {
  step: ScenarioStep;
  scene: ScenarioScene;
}

export type StepResult =
  | {
      stepId: string;
      type: 'choice' | 'listening';
      correct: boolean;
      selectedOptionId: string;
    }
  /** `score` from 0 to 100. */
  | { stepId: string; type: 'read_aloud' | 'conversation'; score: number };

/**
 * Partial makes a lookup possibly undefined, which is how an unanswered step looks.
 */
export type StepResults = Readonly<Partial<Record<string, StepResult>>>;

/** All from 0 to 100. */
export interface ScenarioScore {
  comprehension: number;
  expression: number;
  pronunciation: number;
  overall: number;
  stars: 1 | 2 | 3;
}

/**
 * A type missing from this list counts as done at once, so a new kind of question has to be added
 * here to hold the learner.
 */
const INTERACTIVE: readonly ScenarioStep['type'][] = [
  'choice',
  'read_aloud',
  'conversation',
  'listening',
];

export const listSteps = (chapter: ScenarioChapter | undefined): FlatStep[] =>
  chapter?.scenes.flatMap((scene) => scene.steps.map((step) => ({ step, scene }))) ?? [];

/** Whether the learner may go on from this step. */
export const isDone = (step: ScenarioStep | undefined, results: StepResults): boolean =>
  !step || !INTERACTIVE.includes(step.type) || results[step.id] !== undefined;

/** The scene that begins with the step at this place. */
export function getSceneTransition(
  steps: readonly FlatStep[],
  index: number,
): ScenarioScene | undefined {
  const scene = steps[index]?.scene;
  if (index === 0) return scene;
  // Scenes are compared by id, so neighbouring scenes need different ids. An index past the end
  // gives undefined.
  const before = steps[index - 1]?.scene;
  return scene && before && scene.id !== before.id ? scene : undefined;
}

/**
 * An empty list counts as 100, so a chapter without some kind of step loses nothing for it. The
 * check also guards reduce, which throws on an empty array without a start value.
 */
const meanOf = (values: readonly number[]): number =>
  values.length === 0 ? 100 : Math.round(values.reduce((sum, it) => sum + it) / values.length);

export function calculateScore(results: StepResults): ScenarioScore {
  const all = Object.values(results).flatMap((result) => result ?? []);
  const scoresOf = (type: 'conversation' | 'read_aloud') =>
    all.flatMap((result) => (result.type === type ? result.score : []));
  const comprehension = meanOf(
    all.flatMap((result) => ('correct' in result ? (result.correct ? 100 : 0) : [])),
  );
  const expression = meanOf(scoresOf('conversation'));
  const pronunciation = meanOf(scoresOf('read_aloud'));
  // A mean of three rounded means: each dimension weighs a third, however many steps it had. 100,
  // 80 and 85 give 88, so two stars.
  const overall = meanOf([comprehension, expression, pronunciation]);
  return {
    comprehension,
    expression,
    pronunciation,
    overall,
    stars: overall >= 90 ? 3 : overall >= 70 ? 2 : 1,
  };
}
