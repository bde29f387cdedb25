/*
 * Shows label and value pairs as rows of a titled sheet. The caller owns the open state: the sheet
 * reports the wish to close through onClose, and stays open until isOpen comes back as false.
 */
import { StyleSheet, View } from 'react-native';

import { Sheet } from '@/components/Sheet';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

interface SessionInfoSheetProps {
  isOpen: boolean;
  /**
   * The label is also the React key of its row, so labels must differ within one list.
   */
  items: readonly { label: string; value: string }[];
  onClose(): void;
}

export function SessionInfoSheet({ isOpen, items, onClose }: SessionInfoSheetProps) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const styles = createStyles(theme);
  return (
    <Sheet isOpen={isOpen} onClose={onClose} title={t('conversation.sessionInfo.title')}>
      <View>
        {items.map(({ label, value }) => (
          <View key={label} style={styles.row}>
            <Text style={styles.label}>{label}</Text>
            <Text style={styles.value}>{value}</Text>
          </View>
        ))}
      </View>
    </Sheet>
  );
}

/**
 * A value may take up to 60% of the row and wraps beyond that, which keeps room for the label on
 * its left.
 */
const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.md,
      paddingVertical: spacing.spacing[3],
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: colors.border.light,
    },
    label: { fontSize: typography.fontSize.base, color: colors.text.secondary },
    value: {
      maxWidth: '60%',
      textAlign: 'right',
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.medium,
      color: colors.text.primary,
    },
  });
