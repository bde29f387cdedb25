import { StyleSheet, View } from 'react-native';

import { Tappable } from '@/components/Tappable';
import { Icon, type IconName } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { type PlainTextKey, useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

import type { DifficultSort, useDifficultWords } from './useDifficultWords';

const SORTS: readonly { key: DifficultSort; label: PlainTextKey; icon: IconName }[] = [
  { key: 'time', label: 'words.difficult.sortByTime', icon: 'schedule' },
  { key: 'alpha', label: 'words.difficult.sortByAlpha', icon: 'sort-by-alpha' },
];

/** Above the rows: practise them, order them, or forget them all. */
export function DifficultWordsTop({
  difficult,
}: {
  difficult: ReturnType<typeof useDifficultWords>;
}) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const styles = createStyles(theme);
  const { colors } = theme;
  const { batchMode, sortBy, count } = difficult;
  return (
    <View style={styles.top}>
      {batchMode ? null : (
        <Tappable onPress={difficult.handlePractice} style={styles.practice}>
          <Icon name="fitness-center" size={22} color={colors.text.inverse} />
          <Text style={styles.practiceText}>{t('words.difficult.practice')}</Text>
          <Text style={styles.practiceCount}>{t('words.difficult.practiceCount', { count })}</Text>
        </Tappable>
      )}
      <View style={styles.sorts}>
        {SORTS.map(({ key, label, icon }) => {
          const isChosen = key === sortBy;
          const color = isChosen ? colors.primary : colors.text.tertiary;
          return (
            <Tappable
              key={key}
              role="radio"
              aria-checked={isChosen}
              hitSlop={4}
              onPress={() => difficult.setSortBy(key)}
              style={[styles.sort, isChosen && styles.chosenSort]}
            >
              <Icon name={icon} size={16} color={color} />
              <Text style={[styles.sortText, { color }]}>{t(label)}</Text>
            </Tappable>
          );
        })}
        {batchMode ? null : (
          <Tappable onPress={difficult.handleClearAll} style={styles.clear}>
            <Text style={styles.clearText}>{t('words.difficult.clearAll')}</Text>
          </Tappable>
        )}
      </View>
    </View>
  );
}

const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    top: { paddingHorizontal: spacing.lg, paddingTop: spacing.sm, gap: spacing.sm },
    practice: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sm,
      minHeight: 52,
      paddingHorizontal: spacing.md,
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.primary,
    },
    practiceText: {
      flex: 1,
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.inverse,
    },
    practiceCount: { fontSize: typography.fontSize.sm, color: `${colors.text.inverse}CC` },
    sorts: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, minHeight: 48 },
    sort: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 4,
      minHeight: 36,
      paddingHorizontal: spacing.spacing[3],
      borderRadius: spacing.borderRadius.full,
      backgroundColor: colors.background.secondary,
    },
    chosenSort: { backgroundColor: `${colors.primary}15` },
    sortText: { fontSize: typography.fontSize.xs, fontWeight: typography.fontWeight.medium },
    clear: {
      minHeight: 44,
      marginLeft: 'auto',
      paddingLeft: spacing.md,
      justifyContent: 'center',
    },
    clearText: { fontSize: typography.fontSize.sm, color: colors.error },
  });
