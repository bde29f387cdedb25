/*
 * Lets the user turn a wheel to a page and confirm it. Turning changes only a local number; the
 * book moves when the choice is confirmed. Closing takes two steps: the sheet is told to close,
 * and once it has gone `onClosed` lets the parent unmount the picker.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PickerHeader } from '@/components/PickerHeader';
import { Sheet } from '@/components/Sheet';
import { Text } from '@/components/text';
import { Wheel } from '@/components/Wheel';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

interface PagePickerProps {
  /**
   * Counted from 1, while the wheel counts from 0: page 5 is index 4, and its label is "5" again.
   */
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
  // Takes the current page only on mounting, so each opening needs a fresh picker to start at the
  // right place.
  const [pickerPage, setPickerPage] = useState(currentPage);
  // Doesn't call `onClosed` itself, which would remove the sheet before it has left the screen.
  const close = () => setIsOpen(false);
  const title = t('wordBook.jumpToPage', { page: pickerPage });
  // The only way to `onJump`; cancelling or dismissing the sheet drops the chosen page.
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
        <PickerHeader
          title={title}
          cancelLabel={t('wordBook.cancel')}
          confirmLabel={t('wordBook.confirm')}
          color={color}
          onCancel={close}
          onConfirm={jump}
        />
        <Wheel
          length={totalPages}
          index={pickerPage - 1}
          getLabel={(index) => String(index + 1)}
          onTurn={(index) => setPickerPage(index + 1)}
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
    total: {
      textAlign: 'center',
      fontSize: typography.fontSize.sm,
      color: colors.text.tertiary,
    },
  });
