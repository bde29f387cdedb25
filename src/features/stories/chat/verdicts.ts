import type { StoryEvaluation } from './storyItems';

type Band = readonly [from: number, text: string, isGood: boolean];

const CONVERSATION: readonly Band[] = [
  [9, 'Excellent!', true],
  [7, 'Good!', true],
  [5, 'Not Bad!', false],
  [0, 'Keep Going!', false],
];
const PRONUNCIATION: readonly Band[] = [
  [90, 'Excellent!', true],
  [75, 'Good!', true],
  [60, 'Not Bad!', false],
  [0, 'Keep Going!', false],
];

const findBand = (bands: readonly Band[], score: number) => {
  const [, text, isGood] = bands.find(([from]) => score >= from) ?? bands.at(-1)!;
  return { text, look: isGood ? ('success' as const) : ('warning' as const) };
};

/** For a sentence that was read aloud, of 100. */
export const judgeReading = (score: number) => findBand(PRONUNCIATION, score);

/** What a card says of an answer, and the colour of the theme that it has. */
export function judgeAnswer({ questionType, correct, score = 0 }: StoryEvaluation) {
  if (questionType === 'conversation') return findBand(CONVERSATION, score);
  if (questionType === 'pronunciation') {
    const { text, look } = judgeReading(score);
    return { text: `🎤 ${text}`, look };
  }
  return correct
    ? { text: '✅ Correct', look: 'success' as const }
    : { text: '❌ Incorrect', look: 'error' as const };
}
