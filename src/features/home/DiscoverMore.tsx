import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';

import type { WayIn } from '@/components/defineFeature';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { type PlainTextKey, useI18n } from '@/i18n';
import { openServerRoute } from '@/navigation/handle';
import type { AppNavigation } from '@/navigation/types';
import type { Theme } from '@/theme';

const GROUPS: Record<WayIn['group'], PlainTextKey> = {
  learn: 'discover.groupLearn',
  talk: 'discover.groupTalk',
  progress: 'discover.groupProgress',
};

/** Cards that open what has no other entrance. */
export function DiscoverMore({ waysIn, theme }: { waysIn: readonly WayIn[]; theme: Theme }) {
  const { t } = useI18n();
  const navigation = useNavigation<AppNavigation>();
  const styles = createStyles(theme);
  const known = navigation.getParent<AppNavigation>()?.getState().routeNames ?? [];
  const groups = Object.entries(GROUPS)
    .map(([name, title]) => ({
      title,
      ways: waysIn.filter(({ group, screen }) => group === name && known.includes(screen)),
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
          <View style={styles.grid}>
            {ways.map((way) => (
              <Pressable
                key={way.screen}
                role="button"
                onPress={() => openServerRoute(way.screen)}
                style={({ pressed }) => [styles.card, pressed && styles.pressed]}
              >
                <View style={styles.disc}>
                  <Icon name={way.icon} size={22} color={theme.colors.primary} />
                </View>
                <Text style={styles.title} numberOfLines={2}>
                  {t(way.title)}
                </Text>
                <Text style={styles.text} numberOfLines={2}>
                  {t(way.text)}
                </Text>
              </Pressable>
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}

const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    section: { paddingHorizontal: spacing.lg, marginTop: spacing.xl, gap: spacing.md },
    heading: { ...typography.textStyles.sectionTitle, color: colors.text.primary },
    group: { gap: spacing.sm },
    groupTitle: {
      ...typography.textStyles.caption,
      fontWeight: '600',
      color: colors.text.tertiary,
    },
    grid: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.spacing[3] },
    card: {
      // Two a row, whatever the width.
      flexBasis: '45%',
      flexGrow: 1,
      gap: spacing.xs,
      padding: spacing.md,
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.surface,
    },
    pressed: { opacity: 0.7 },
    disc: {
      width: 40,
      height: 40,
      marginBottom: spacing.xs,
      borderRadius: spacing.borderRadius.base,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: `${colors.primary}1A`,
    },
    title: {
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    text: {
      fontSize: typography.fontSize.xs,
      lineHeight: typography.fontSize.xs * 1.4,
      color: colors.text.secondary,
    },
  });
