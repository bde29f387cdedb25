import type { SessionResult } from '@/quiz';
import type { LevelResult } from '@/navigation/records';

/** A stage that did not run counts nothing. */
const NOTHING: SessionResult = { correctCount: 0, totalCount: 0, comboMax: 0, wrongWordIds: [] };

export function toLevelResult(
  marked: Pick<LevelResult, 'learnedCount' | 'skippedCount'>,
  stage2 = NOTHING,
  stage3 = NOTHING,
): LevelResult {
  return {
    ...marked,
    stage2Correct: stage2.correctCount,
    stage2Total: stage2.totalCount,
    stage3Correct: stage3.correctCount,
    stage3Total: stage3.totalCount,
    comboMax: Math.max(stage2.comboMax, stage3.comboMax),
    wrongWordIds: [...new Set([...stage2.wrongWordIds, ...stage3.wrongWordIds])],
  };
}
