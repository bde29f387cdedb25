/**
 * The model of the adaptive vocabulary test. Three scales meet here: a word's frequency band (1 to 25, read as
 * thousands of words), an item's difficulty and the learner's ability, both in logits. One band is a quarter of a logit.
 */

export const CAT_CONFIG = {
  minQuestions: 50,
  maxQuestions: 80,
  /** 4000 words. */
  initialTheta: -2.25,
  /** 100 words. */
  minTheta: -3.225,
  /** 25000 words. */
  maxTheta: 3,
  /** Below this standard error the test may end early. */
  seThreshold: 0.25,
  /** The chance of guessing right among four options; the model has no term for it. */
  guessingParam: 0.25,
} as const;

const MIN_BAND = 1;
const MAX_BAND = 25;

const limit = (value: number, min: number, max: number) => Math.min(Math.max(value, min), max);

export function bncLevelToDifficulty(level: number): number {
  return (level - 13) / 4;
}

export function difficultyToBncLevel(difficulty: number): number {
  return limit(Math.round(4 * difficulty + 13), MIN_BAND, MAX_BAND);
}

/** The chance that a learner of this ability answers an item of this difficulty rightly. */
export function raschProbability(theta: number, difficulty: number): number {
  return 1 / (1 + Math.exp(difficulty - theta));
}

export function fisherInformation(theta: number, difficulty: number): number {
  const chance = raschProbability(theta, difficulty);
  return chance * (1 - chance);
}

/** The ability in closed form, from three running totals. */
export function estimateTheta(difficultySum: number, answered: number, correct: number): number {
  if (answered === 0) return CAT_CONFIG.initialTheta;
  const wrong = answered - correct;
  // Half an answer stands in for the missing side, or the logarithm would be infinite.
  const logOdds = Math.log(
    wrong === 0 ? 2 * correct - 1 : correct === 0 ? 1 / (2 * wrong - 1) : correct / wrong,
  );
  return limit(difficultySum / answered + logOdds, CAT_CONFIG.minTheta, CAT_CONFIG.maxTheta);
}

export function calculateStandardError(theta: number, difficulties: readonly number[]): number {
  const information = difficulties.reduce((sum, item) => sum + fisherInformation(theta, item), 0);
  return information === 0 ? Infinity : 1 / Math.sqrt(information);
}

/** The band that tells most about the learner, or a neighbour of it. */
export function selectOptimalBncLevel(theta: number): number {
  const offset = Math.floor(Math.random() * 3) - 1;
  return limit(difficultyToBncLevel(theta) + offset, MIN_BAND, MAX_BAND);
}

export function thetaToVocabulary(theta: number): number {
  return Math.round(limit(4 * theta + 13, 0.1, MAX_BAND) * 100) * 10;
}

/** The bands around one, nearest first and the harder before the easier. */
export function listBandsAround(band: number, distance: number): number[] {
  const bands = [band];
  for (let step = 1; step <= distance; step++) bands.push(band + step, band - step);
  return bands.filter((near) => near >= MIN_BAND && near <= MAX_BAND);
}
