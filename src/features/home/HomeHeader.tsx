import { StyleSheet, View } from 'react-native';

import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useLearnerName } from '@/components/useLearnerName';
import type { Theme } from '@/theme';

import { GreetingLine } from './GreetingLine';
import type { useHome } from './useHome';

/** Greets the learner by name and shows how many days in a row they have learned. */
export function HomeHeader({ home, theme }: { home: ReturnType<typeof useHome>; theme: Theme }) {
  const { t, user, streakDays } = home;
  const styles = createStyles(theme);
  const name = useLearnerName(user) || t('home.defaultUser');
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <Text style={styles.greeting} numberOfLines={2} role="heading">
          {t('home.greeting', { name })}
        </Text>
        {streakDays > 0 ? (
          <Tappable
            role={home.openStudyStats ? 'button' : 'img'}
            aria-label={`${t('home.streakDays')} ${streakDays}`}
            disabled={!home.openStudyStats}
            onPress={home.openStudyStats}
            style={styles.streak}
          >
            <Text style={styles.streakText}>{`🔥 ${streakDays}`}</Text>
          </Tappable>
        ) : null}
      </View>
      <View style={styles.line}>
        <GreetingLine theme={theme} />
      </View>
    </View>
  );
}

const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    header: { paddingHorizontal: spacing.lg, paddingTop: spacing.lg, gap: spacing.xs },
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing[3] },
    greeting: {
      flex: 1,
      fontSize: typography.fontSize['2xl'],
      fontWeight: typography.fontWeight.bold,
      color: colors.text.primary,
    },
    // The bird on the card below stands beside it.
    line: { marginRight: 96 },
    streak: {
      minHeight: 44,
      justifyContent: 'center',
      paddingHorizontal: spacing.spacing[3],
      borderRadius: spacing.borderRadius.full,
      backgroundColor: colors.reward.soft,
    },
    streakText: {
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.bold,
      color: colors.reward.text,
    },
  });
