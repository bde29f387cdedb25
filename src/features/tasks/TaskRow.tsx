/*
 * Draws one task with its icon, name, progress and reward. Everything shown follows from the task
 * and the isClaiming flag, as the row keeps no state; a press on the claim button goes up through
 * onClaim.
 */
import { View } from 'react-native';

import type { DailyTaskItem } from '@/api/dailyGoals';
import { ListRow } from '@/components/ListRow';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { ProgressBar } from '@/quiz';
import { useTheme } from '@/theme';

import { Reward } from './Reward';
import type { TaskStyles } from './styles';

interface TaskRowProps {
  task: DailyTaskItem;
  isClaiming: boolean;
  onClaim(): void;
  styles: TaskStyles;
}

export function TaskRow({ task, isClaiming, onClaim, styles }: TaskRowProps) {
  // Only zh-CN gets the Chinese name; every other language gets the English one.
  const { t, effectiveLanguage } = useI18n();
  const { success } = useTheme().theme.colors;
  // The bar is cut at full: 3 of 4 gives 0.75 and 7 of 5 gives 1, while a target of 0 gives 0 and
  // avoids the division. The text beside it shows the numbers uncut.
  const { currentValue: current, targetValue: target, isCompleted, isClaimed } = task;
  return (
    <View style={isClaimed && styles.claimedRow}>
      <ListRow
        picture={<Text style={styles.icon}>{task.icon}</Text>}
        title={effectiveLanguage === 'zh-CN' ? task.nameZh : task.nameEn}
        below={
          <View style={styles.progress}>
            <View style={styles.bar}>
              <ProgressBar
                progress={target > 0 ? Math.min(current / target, 1) : 0}
                height={6}
                {...(isCompleted && { color: success })}
              />
            </View>
            <Text style={styles.count}>{t('dailyTask.progress', { current, target })}</Text>
          </View>
        }
        control={
          <Reward
            xp={`+${task.xpReward} XP`}
            state={isClaimed ? t('dailyTask.claimed') : undefined}
            claim={isCompleted ? t('dailyTask.claim') : undefined}
            isClaiming={isClaiming}
            onClaim={onClaim}
            styles={styles}
          />
        }
      />
    </View>
  );
}
