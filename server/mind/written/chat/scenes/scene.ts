import type { Line } from '../line';

/** One exchange of a situation: what the partner says, and what a fitting answer sounds like. */
export interface Step {
  say: Line;
  hears: RegExp;
  /** To a fitting answer. */
  reply: Line;
  /** For somebody who is stuck. */
  example: string;
  /** Only for learners who can take a complication. */
  isHard?: boolean;
}

export interface Scene {
  steps: readonly Step[];
  /** What the learner may ask at any time. */
  asked: readonly (readonly [RegExp, Line])[];
  end: Line;
}
