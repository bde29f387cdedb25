import { useI18n } from '@/i18n';

import { StageBreak } from './StageBreak';
import type { LearnPartProps } from './types';

/** After the cards. */
export function Transition1({ learn, styles }: LearnPartProps) {
  const { t } = useI18n();
  const skipped = learn.skippedWordIds.length;
  return (
    <StageBreak
      learn={learn}
      styles={styles}
      symbol="📝"
      title={t('levelLearn.transition1Title')}
      stats={
        t('levelLearn.transition1StatsLearned', { count: learn.learnedWordIds.length }) +
        (skipped > 0 ? t('levelLearn.transition1StatsSkipped', { count: skipped }) : '')
      }
      subtitle={t('levelLearn.transition1Subtitle')}
    />
  );
}

/** Between the two quizzes. */
export function Transition2({ learn, styles }: LearnPartProps) {
  const { t } = useI18n();
  const { correctCount: correct = 0, totalCount: total = 0 } = learn.stage2Result ?? {};
  const rate = total > 0 ? Math.round((correct / total) * 100) : 0;
  return (
    <StageBreak
      learn={learn}
      styles={styles}
      symbol="🚀"
      title={t('levelLearn.transition2Title')}
      stats={t('levelLearn.transition2Stats', { rate, correct, total })}
      subtitle={t('levelLearn.transition2Subtitle')}
    />
  );
}
