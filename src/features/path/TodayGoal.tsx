/*
 * Sets today's learned and reviewed words against their daily goals, side by side in one card.
 * Both goals go through the same layout and differ only in label, numbers and bar colour.
 */
import { View } from 'react-native';

import type { LearningPathData } from '@/api/exams';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { ProgressBar } from '@/quiz';
import { useTheme } from '@/theme';

import type { PathStyles } from './styles';

/**
 * The bar is capped but the text is not: 3 of 10 fills 0.3, while 12 of 10 fills 1 and still reads
 * 12/10. A goal of 0 counts as reached, which also avoids a division by zero.
 */
export function TodayGoal({ path, styles }: { path: LearningPathData; styles: PathStyles }) {
  const { t } = useI18n();
  const { primary, success } = useTheme().theme.colors;
  const { todayStats, dailyGoals } = path;
  const goals = [
    { label: t('learningPath.newWords'), done: todayStats.learned, goal: dailyGoals.newWords },
    { label: t('learningPath.review'), done: todayStats.reviewed, goal: dailyGoals.review },
  ];
  return (
    <View style={styles.section}>
      <Text style={styles.sectionTitle} role="heading">
        {t('learningPath.todayGoal')}
      </Text>
      <View style={[styles.card, styles.goals]}>
        {goals.map(({ label, done, goal }, index) => (
          <View key={label} style={styles.goal}>
            <Text style={styles.done}>
              {done}
              <Text style={styles.of}>{`/${goal}`}</Text>
            </Text>
            <Text style={styles.label}>{label}</Text>
            <ProgressBar
              progress={goal > 0 ? Math.min(done / goal, 1) : 1}
              height={6}
              color={index === 0 ? primary : success}
            />
          </View>
        ))}
      </View>
    </View>
  );
}
