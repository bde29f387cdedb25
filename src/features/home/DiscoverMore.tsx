import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { Tappable } from '@/components/Tappable';
import type { WayIn } from '@/components/defineFeature';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { type PlainTextKey, useI18n } from '@/i18n';
import { openServerRoute } from '@/navigation/handle';
import type { AppNavigation } from '@/navigation/types';
import type { Theme, ThemeColors } from '@/theme';

interface Group {
  title: PlainTextKey;
  color(colors: ThemeColors): string;
  /** The most used first. */
  order: readonly WayIn['screen'][];
}

const GROUPS: Record<WayIn['group'], Group> = {
  learn: {
    title: 'discover.groupLearn',
    color: ({ success }) => success,
    order: ['ListeningList', 'ExerciseHome', 'SentenceChallenge', 'ExamList', 'ClassicsHome'],
  },
  talk: {
    title: 'discover.groupTalk',
    color: ({ primary }) => primary,
    order: ['ConversationList', 'AssistantChat', 'SpeakingDiary', 'StoryList'],
  },
  progress: {
    title: 'discover.groupProgress',
    color: ({ warning }) => warning,
    order: [
      'DailyTask',
      'DailyChallenge',
      'Achievement',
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
    .map(([name, { title, color, order }]) => ({
      title,
      color: color(theme.colors),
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
      {groups.map(({ title, color, ways }) => (
        <View key={title} style={[styles.group, { backgroundColor: `${color}14` }]}>
          <Text style={[styles.groupTitle, { color }]}>{t(title)}</Text>
          {ways.map((way) => (
            <Tappable
              key={way.screen}
              onPress={() => openServerRoute(way.screen)}
              style={styles.way}
            >
              <View style={[styles.disc, { backgroundColor: color }]}>
                <Icon name={way.icon} size={20} color={theme.colors.text.inverse} />
              </View>
              <View style={styles.texts}>
                <Text style={styles.title} numberOfLines={2}>
                  {t(way.title)}
                </Text>
                <Text style={styles.text} numberOfLines={2}>
                  {t(way.text)}
                </Text>
              </View>
              <Icon name="chevron-right" size={20} color={theme.colors.text.tertiary} />
            </Tappable>
          ))}
        </View>
      ))}
    </View>
  );
}

const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    section: { paddingHorizontal: spacing.lg, marginTop: spacing.xl, gap: spacing.md },
    heading: { ...typography.textStyles.sectionTitle, color: colors.text.primary },
    group: {
      paddingHorizontal: spacing.md,
      paddingVertical: spacing.spacing[3],
      borderRadius: spacing.borderRadius.lg,
    },
    groupTitle: { ...typography.textStyles.caption, fontWeight: '700' },
    way: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing[3],
      minHeight: 60,
      paddingVertical: spacing.sm,
    },
    disc: {
      width: 40,
      height: 40,
      borderRadius: spacing.borderRadius.base,
      alignItems: 'center',
      justifyContent: 'center',
    },
    texts: { flex: 1, gap: 2 },
    title: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    text: { fontSize: typography.fontSize.xs, color: colors.text.secondary },
  });
