import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

import { Tappable } from '../Tappable';

interface PagerProps {
  page: number;
  pageTotal: number;
  color: string;
  onTurn(page: number): void;
  /** Makes the page number a control. */
  onPressPage?(): void;
}

/** Below a list of more than one page: back, the page of all pages, and on. */
export function Pager({ page, pageTotal, color, onTurn, onPressPage }: PagerProps) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const styles = createStyles(theme);
  if (pageTotal <= 1) return null;
  const turn = (icon: IconName, label: string, to: number) => {
    const isDisabled = to < 1 || to > pageTotal;
    return (
      <Tappable
        aria-label={label}
        disabled={isDisabled}
        onPress={() => onTurn(to)}
        style={[styles.button, isDisabled && styles.disabled]}
      >
        <Icon name={icon} size={24} color={isDisabled ? theme.colors.text.disabled : color} />
      </Tappable>
    );
  };
  return (
    <View style={styles.bar}>
      {turn('chevron-left', t('wordBook.previousPage'), page - 1)}
      <Tappable
        role={onPressPage ? 'button' : undefined}
        disabled={!onPressPage}
        onPress={onPressPage}
        style={styles.indicator}
      >
        <Text style={styles.total}>
          <Text style={[styles.page, { color }]}>{page}</Text>
          {` / ${pageTotal}`}
        </Text>
      </Tappable>
      {turn('chevron-right', t('wordBook.nextPage'), page + 1)}
    </View>
  );
}

const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.md,
      paddingVertical: spacing.xs,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: colors.border.light,
    },
    button: {
      width: 44,
      height: 44,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 22,
    },
    disabled: { opacity: 0.5 },
    indicator: { minWidth: 88, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
    total: {
      fontSize: typography.fontSize.sm,
      fontVariant: ['tabular-nums'],
      color: colors.text.tertiary,
    },
    page: { fontSize: typography.fontSize.base, fontWeight: typography.fontWeight.bold },
  });
