/*
 * Fetches the learning path and shows it as four sections under one title. The loader goes to
 * Screen, which calls its child function with the loaded path; the sections fetch nothing
 * themselves and share one style object.
 */
import { apiClient } from '@/api/apiClient';
import { useFocusLoader } from '@/components/loaders/useFocusLoader';
import { Screen } from '@/components/Screen';
import { useI18n } from '@/i18n';
import { createLog } from '@/log';
import { afterPush } from '@/session';
import { useTheme } from '@/theme';

import { PhaseCard } from './PhaseCard';
import { Recommendations } from './Recommendations';
import { createStyles } from './styles';
import { TodayGoal } from './TodayGoal';
import { WeekBars } from './WeekBars';

const log = createLog('LearningPath');

/**
 * Defined outside the component, so the loader hook gets the same function at every render.
 */
async function loadPath() {
  try {
    // The await matters: without it a rejected request would leave the function past the catch,
    // unlogged.
    return await afterPush(() => apiClient.getLearningPath());
  } catch (error) {
    log.error('加载学习路径失败:', error);
    // Thrown again so that the loader learns of the failure too.
    throw error;
  }
}

/** Where the learner stands, what is done today and this week, and what would help most now. */
export function LearningPathScreen() {
  const { t } = useI18n();
  const styles = createStyles(useTheme().theme);
  const loader = useFocusLoader(loadPath);
  return (
    <Screen title={t('learningPath.title')} loader={loader} empty={null} scrolls>
      {(path) => (
        <>
          <PhaseCard path={path} styles={styles} />
          <TodayGoal path={path} styles={styles} />
          <WeekBars activity={path.weeklyActivity} styles={styles} />
          <Recommendations items={path.recommendations} styles={styles} />
        </>
      )}
    </Screen>
  );
}
