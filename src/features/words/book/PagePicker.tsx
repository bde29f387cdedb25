import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Layer } from '@/components/layers/Layer';
import { useCardMotion } from '@/components/overlays/useCardMotion';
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
  const { bottom } = useSafeAreaInsets();
  const styles = createStyles(theme);
  const [pickerPage, setPickerPage] = useState(currentPage);
  const { overlayStyle, enter, leave } = useCardMotion({ from: 1, leaveTo: 1 });
  const hasEntered = useRef(false);
  useEffect(() => {
    if (hasEntered.current) return;
    hasEntered.current = true;
    enter();
  });
  const close = () => leave(onClosed);
  const title = t('wordBook.jumpToPage', { page: pickerPage });
  const jump = () => {
    onJump(pickerPage);
    close();
  };
  return (
    <Layer onBack={close} accessibilityLabel={title}>
      <Animated.View style={[styles.overlay, overlayStyle]}>
        <Pressable aria-hidden tabIndex={-1} style={StyleSheet.absoluteFill} onPress={close} />
        <View style={[styles.sheet, { paddingBottom: theme.spacing.md + bottom }]}>
          <View style={styles.header}>
            <Pressable role="button" onPress={close} style={styles.action}>
              <Text style={styles.cancel}>{t('wordBook.cancel')}</Text>
            </Pressable>
            <Text style={styles.title} role="heading">
              {title}
            </Text>
            <Pressable role="button" onPress={jump} style={[styles.action, styles.confirm]}>
              <Text style={[styles.confirmText, { color }]}>{t('wordBook.confirm')}</Text>
            </Pressable>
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
      </Animated.View>
    </Layer>
  );
}

const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    overlay: { flex: 1, justifyContent: 'flex-end', backgroundColor: colors.overlay },
    sheet: {
      gap: spacing.sm,
      paddingHorizontal: spacing.lg,
      paddingTop: spacing.sm,
      // In the dark theme the sheet has the colour of what lies behind it.
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: colors.border.light,
      borderTopLeftRadius: spacing.borderRadius.xl,
      borderTopRightRadius: spacing.borderRadius.xl,
      backgroundColor: colors.background.primary,
    },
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
