import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Sheet } from '@/components/Sheet';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { Wheel } from '@/components/Wheel';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

interface PagePickerProps {
  currentPage: number;
  totalPages: number;
  color: string;
  onJump(page: number): void;
  /** The picker has left: take it away. */
  onClosed(): void;
}

/** Goes to any page at once. */
export function PagePicker({ currentPage, totalPages, color, onJump, onClosed }: PagePickerProps) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const styles = createStyles(theme);
  const [isOpen, setIsOpen] = useState(true);
  const [pickerPage, setPickerPage] = useState(currentPage);
  const close = () => setIsOpen(false);
  const title = t('wordBook.jumpToPage', { page: pickerPage });
  const jump = () => {
    onJump(pickerPage);
    close();
  };
  return (
    <Sheet
      isOpen={isOpen}
      onClose={close}
      onClosed={onClosed}
      accessibilityLabel={title}
      scrolls={false}
    >
      <View style={styles.content}>
        <View style={styles.header}>
          <Tappable onPress={close} style={styles.action}>
            <Text style={styles.cancel}>{t('wordBook.cancel')}</Text>
          </Tappable>
          <Text style={styles.title} role="heading">
            {title}
          </Text>
          <Tappable onPress={jump} style={[styles.action, styles.confirm]}>
            <Text style={[styles.confirmText, { color }]}>{t('wordBook.confirm')}</Text>
          </Tappable>
        </View>
        <Wheel
          length={totalPages}
          initialIndex={currentPage - 1}
          getLabel={(index) => String(index + 1)}
          onChange={(index) => setPickerPage(index + 1)}
          color={color}
          accessibilityLabel={title}
        />
        <Text style={styles.total}>{t('wordBook.totalPages', { total: totalPages })}</Text>
      </View>
    </Sheet>
  );
}

const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    content: { gap: spacing.sm, paddingHorizontal: spacing.lg, paddingBottom: spacing.md },
    header: { flexDirection: 'row', alignItems: 'center' },
    action: { minWidth: 64, minHeight: 48, justifyContent: 'center' },
    confirm: { alignItems: 'flex-end' },
    cancel: { fontSize: typography.fontSize.base, color: colors.text.secondary },
    confirmText: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
    },
    title: {
      flex: 1,
      textAlign: 'center',
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      fontVariant: ['tabular-nums'],
      color: colors.text.primary,
    },
    total: {
      textAlign: 'center',
      fontSize: typography.fontSize.sm,
      color: colors.text.tertiary,
    },
  });
