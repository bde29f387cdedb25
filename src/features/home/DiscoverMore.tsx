import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import type { WayIn } from '@/components/defineFeature';
import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { type PlainTextKey, useI18n } from '@/i18n';
import { openServerRoute } from '@/navigation/handle';
import type { AppNavigation } from '@/navigation/types';
import type { Theme } from '@/theme';

interface Group {
  title: PlainTextKey;
  /** The most used first. */
  order: readonly WayIn['screen'][];
}

const GROUPS: Record<WayIn['group'], Group> = {
  learn: {
    title: 'discover.groupLearn',
    order: ['ListeningList', 'ExerciseHome', 'SentenceChallenge', 'ExamList', 'ClassicsHome'],
  },
  talk: {
    title: 'discover.groupTalk',
    order: ['ConversationList', 'AssistantChat', 'SpeakingDiary', 'StoryList'],
  },
  progress: {
    title: 'discover.groupProgress',
    order: [
      'DailyTask',
      'DailyChallenge',
      'Achievement',
      'StudyStats',
      'Leaderboard',
      'Community',
      'Invite',
      'UserSearch',
    ],
  },
};

/** Cards that open what has no other entrance. */
export function DiscoverMore({ waysIn, theme }: { waysIn: readonly WayIn[]; theme: Theme }) {
  const { t } = useI18n();
  const navigation = useNavigation<AppNavigation>();
  const styles = createStyles(theme);
  const known = navigation.getParent<AppNavigation>()?.getState().routeNames ?? [];
  const groups = Object.entries(GROUPS)
    .map(([name, { title, order }]) => ({
      title,
      ways: waysIn
        .filter(({ group, screen }) => group === name && known.includes(screen))
        .sort((one, other) => order.indexOf(one.screen) - order.indexOf(other.screen)),
    }))
    .filter(({ ways }) => ways.length > 0);
  if (groups.length === 0) return null;
  return (
    <View style={styles.section}>
      <Text style={styles.heading} role="heading">
        {t('home.discoverMore')}
      </Text>
      {groups.map(({ title, ways }) => (
        <View key={title} style={styles.group}>
          <Text style={styles.groupTitle}>{t(title)}</Text>
          <View style={styles.ways}>
            {ways.map((way) => (
              <Tappable
                key={way.screen}
                aria-label={`${t(way.title)}, ${t(way.text)}`}
                onPress={() => openServerRoute(way.screen)}
                style={styles.way}
              >
                <Icon name={way.icon} size={22} color={theme.colors.primary} />
                <Text style={styles.title} numberOfLines={2}>
                  {t(way.title)}
                </Text>
              </Tappable>
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}

const createStyles = ({ colors, spacing, typography, screen }: Theme) =>
  StyleSheet.create({
    section: { paddingHorizontal: spacing.lg, marginTop: spacing.xl, gap: spacing.md },
    heading: { ...typography.textStyles.sectionTitle, color: colors.text.primary },
    group: { gap: spacing.sm },
    groupTitle: { ...typography.textStyles.caption, color: colors.text.tertiary },
    ways: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
    way: {
      // Two beside each other.
      width: (screen.width - 2 * spacing.lg - spacing.sm) / 2 - 0.5,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 6,
      minHeight: 56,
      paddingHorizontal: 10,
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.surface,
    },
    title: {
      flex: 1,
      ...typography.textStyles.caption,
      fontWeight: typography.fontWeight.medium,
      color: colors.text.primary,
    },
  });
