import { useState } from 'react';

import { withStatus } from '@/wordViews/withStatus';
import type { WordWithProgress } from '@/database';
import type { WordId } from '@/ids';
import { createLog } from '@/log';
import { useUserStore } from '@/session';

const log = createLog('LevelLearn');

type Mark = 'learned' | 'skipped';

/** What the learner has decided for each word of the cards; the latest decision holds. */
export function useMarks(words: readonly WordWithProgress[]) {
  const userId = useUserStore((state) => state.userId);
  const learnWord = useUserStore((state) => state.learnWord);
  const skipWord = useUserStore((state) => state.skipWord);
  const [marks, setMarks] = useState<ReadonlyMap<WordId, Mark>>(new Map());
  /** Played again, a level doesn't send such words back to be reviewed. */
  const wasMastered = (wordId: WordId) =>
    words.find(({ id }) => id === wordId)?.progress?.status === 'mastered';

  const mark = (wordId: WordId, as: Mark) => setMarks((before) => new Map(before).set(wordId, as));
  const idsOf = (wanted: Mark) => [...marks].flatMap(([id, as]) => (as === wanted ? id : []));

  function showMark(word: WordWithProgress): WordWithProgress {
    const as = marks.get(word.id);
    if (!as || word.progress?.status === 'mastered') return word;
    return withStatus(word, userId, as === 'learned' ? 'learned' : 'mastered');
  }

  return {
    /** The words with the status that their cards show now. */
    cards: words.map(showMark),
    learnedWordIds: idsOf('learned'),
    skippedWordIds: idsOf('skipped'),
    processedCount: marks.size,
    handleLearnWord({ id }: WordWithProgress) {
      mark(id, 'learned');
      if (wasMastered(id)) return;
      learnWord(id).catch((error: unknown) => log.error('标记学习失败:', error));
    },
    handleSkipWord({ id }: WordWithProgress) {
      mark(id, 'skipped');
      skipWord(id).catch((error: unknown) => log.error('标记跳过失败:', error));
    },
  };
}
