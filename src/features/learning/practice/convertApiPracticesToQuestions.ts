import type { WordPractice } from '@/api';
import type { QuizQuestion } from '@/quiz';
import type { ReviewCandidate } from '@/database';
import type { WordId } from '@/ids';
import { shuffleArray } from '@/shuffleArray';

export type PracticesByWord = Partial<Record<WordId, readonly WordPractice[]>>;

/** Every word's first item in random order, then every word's second, and so on. */
export function convertApiPracticesToQuestions(
  practices: PracticesByWord,
  selection: readonly Pick<ReviewCandidate, 'id' | 'word'>[],
): QuizQuestion<WordPractice>[] {
  const byWord = selection.map(({ id, word }) =>
    (practices[id] ?? [])
      .filter(canBeAnswered)
      .map((item) => ({ type: item.type, question: item, wordId: id, word })),
  );
  const passes = Math.max(0, ...byWord.map(({ length }) => length));
  return Array.from({ length: passes }, (_, pass) =>
    shuffleArray(byWord.flatMap((questions) => questions[pass] ?? [])),
  ).flat();
}

/** A question that can't be answered would hold up the whole run. */
function canBeAnswered(item: WordPractice): boolean {
  switch (item.type) {
    case 'fill_blank':
    case 'read_respond':
    case 'scene_choice':
    case 'collocation_choice':
      return !!item.sentence && !!item.answer && !!item.options?.includes(item.answer);
    case 'complete_translation':
      return !!item.answer && !!item.sentenceWithBlank;
    case 'usage_judge':
      return !!item.sentence && !!item.targetWord && typeof item.isCorrect === 'boolean';
    default:
      return false; // a kind that this version doesn't know yet
  }
}
