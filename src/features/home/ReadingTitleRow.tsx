/*
 * Draws the heading above the daily reading, with a link at the far end that hands the tap to the
 * caller. It keeps no state, and its words follow the app's language through the translation hook.
 */
import { StyleSheet, View } from 'react-native';

import { Tappable } from '@/components/Tappable';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

export function ReadingTitleRow({ theme, onViewAll }: { theme: Theme; onViewAll(): void }) {
  const { t } = useI18n();
  const styles = createStyles(theme);
  return (
    <View style={styles.row}>
      <Text style={styles.title} role="heading">
        {t('home.dailyReading')}
      </Text>
      <Tappable role="link" onPress={onViewAll} style={styles.link}>
        <Text style={styles.linkText}>{t('home.viewAll')}</Text>
        <Icon name="chevron-right" size={18} color={theme.colors.text.tertiary} />
      </Tappable>
    </View>
  );
}

/**
 * The title may shrink, so a long translation wraps instead of pushing the link off the row. The
 * link's minimum height of 44 keeps it easy to hit though its caption is small.
 */
const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: spacing.lg,
      marginTop: spacing.md,
      marginBottom: spacing.xs,
    },
    title: { ...typography.textStyles.sectionTitle, flexShrink: 1, color: colors.text.primary },
    link: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
    linkText: { ...typography.textStyles.caption, color: colors.text.tertiary },
  });
