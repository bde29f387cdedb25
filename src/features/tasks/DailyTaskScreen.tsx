/*
 * Shows the daily tasks, the bonus and the weekly tasks, in that order. The data and both claim
 * handlers come from useDailyTask; the rows only report a press. Screen gets the loader and the
 * test for emptiness, and the render function draws whichever groups have something in them.
 */
import { View } from 'react-native';

import type { DailyTaskItem } from '@/api/dailyGoals';
import { RowPanel } from '@/components/ListRow';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { BonusRow } from './BonusRow';
import { createStyles } from './styles';
import { TaskRow } from './TaskRow';
import { useDailyTask } from './useDailyTask';

export function DailyTaskScreen() {
  const { t } = useI18n();
  const styles = createStyles(useTheme().theme);
  const { tasks, claimingId, claimingBonus, handleClaimTask, handleClaimBonus } = useDailyTask();
  // An empty group gives null, so no heading stands without rows. Since claimingId is a single id,
  // at most the row with that id looks busy.
  const list = (title: string, items: readonly DailyTaskItem[]) =>
    items.length > 0 ? (
      <View style={styles.section}>
        <Text style={styles.sectionTitle} role="heading">
          {title}
        </Text>
        <RowPanel>
          {items.map((task) => (
            <TaskRow
              key={task.id}
              task={task}
              isClaiming={task.id === claimingId}
              onClaim={() => handleClaimTask(task.id)}
              styles={styles}
            />
          ))}
        </RowPanel>
      </View>
    ) : null;
  return (
    <Screen
      title={t('dailyTask.title')}
      loader={tasks}
      scrolls
      empty={{
        icon: 'task-alt',
        title: t('dailyTask.empty'),
        // A bonus alone is enough to keep the screen from counting as empty. In that case the
        // bonus row is drawn, and the line at the bottom says that there are no tasks.
        isEmpty: ({ daily, weekly, dailyBonus }) =>
          daily.length === 0 && weekly.length === 0 && !dailyBonus,
      }}
    >
      {({ daily, weekly, dailyBonus }) => (
        <>
          {list(t('dailyTask.dailyTitle'), daily)}
          {dailyBonus ? (
            <BonusRow
              bonus={dailyBonus}
              isClaiming={claimingBonus}
              onClaim={handleClaimBonus}
              styles={styles}
            />
          ) : null}
          {list(t('dailyTask.weeklyTitle'), weekly)}
          {daily.length === 0 && weekly.length === 0 ? (
            <Text style={styles.empty}>{t('dailyTask.empty')}</Text>
          ) : null}
        </>
      )}
    </Screen>
  );
}
