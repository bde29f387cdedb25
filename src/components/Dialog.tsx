import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { type Theme, useTheme } from '@/theme';

import { Icon, type IconName } from './icons/Icon';
import { Layer } from './layers/Layer';
import { dialogCard } from './overlays/dialogCard';
import { useCardMotion } from './overlays/useCardMotion';
import { usePassage, usePresence } from './overlays/usePresence';
import { Text } from './text';

interface DialogProps {
  /** It enters and leaves by itself when this changes, and keeps its last content while it leaves. */
  isOpen: boolean;
  /** What the back button does: set `isOpen` to false. Left out, only the dialog's own controls close it. */
  onClose?: () => void;
  /** A tap beside it does the same: for a dialog that tells something and asks nothing. */
  closesBeside?: boolean;
  /** It has left the screen. */
  onClosed?: () => void;
  /** A pictogram above the title. */
  icon?: IconName;
  iconColor?: string;
  title: string;
  /** Scrolls when it is long. */
  message?: string;
  children?: ReactNode;
  /** One or two `Button`s with size "small"; they stand side by side and share the width. */
  buttons?: ReactNode;
}

/**
 * A card in the middle, over everything. For a plain question use `confirm` from `@/stores/confirmStore`.
 * Its content may use no context of the screen around it.
 */
export function Dialog({ onClosed, ...props }: DialogProps) {
  const { isThere, onGone } = usePresence(props.isOpen, onClosed);
  return isThere ? <PresentDialog {...props} onGone={onGone} /> : null;
}

function PresentDialog({
  isOpen,
  onClose,
  closesBeside = false,
  onGone,
  icon,
  iconColor,
  title,
  message,
  children,
  buttons,
}: Omit<DialogProps, 'onClosed'> & { onGone(): void }) {
  const { theme } = useTheme();
  const motion = useCardMotion({ from: 0.9 });
  usePassage(isOpen, motion, onGone);
  const styles = createStyles(theme);
  return (
    <Layer isLeaving={!isOpen} onBack={onClose} accessibilityLabel={title}>
      <Animated.View style={[styles.overlay, motion.overlayStyle]}>
        {closesBeside ? (
          <Pressable aria-hidden tabIndex={-1} style={StyleSheet.absoluteFill} onPress={onClose} />
        ) : null}
        <Animated.View style={[styles.card, motion.cardStyle]}>
          {icon ? (
            <View style={styles.disc}>
              <Icon name={icon} size={32} color={iconColor ?? theme.colors.primary} />
            </View>
          ) : null}
          <Text style={styles.title} role="heading">
            {title}
          </Text>
          {message ? (
            <ScrollView style={styles.messageArea}>
              <Text style={styles.message}>{message}</Text>
            </ScrollView>
          ) : null}
          {children}
          {buttons ? <View style={styles.buttons}>{buttons}</View> : null}
        </Animated.View>
      </Animated.View>
    </Layer>
  );
}

const createStyles = (theme: Theme) => {
  const { colors, spacing, typography, fontScale } = theme;
  return StyleSheet.create({
    overlay: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      padding: 32,
      backgroundColor: colors.overlay,
    },
    card: {
      ...dialogCard(theme),
      width: '100%',
      maxWidth: 340,
      maxHeight: '100%',
      gap: spacing.md,
    },
    disc: {
      alignSelf: 'center',
      width: 64,
      height: 64,
      borderRadius: 32,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.background.secondary,
    },
    title: {
      textAlign: 'center',
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    messageArea: { flexGrow: 0, flexShrink: 1 },
    message: {
      textAlign: 'center',
      fontSize: typography.fontSize.sm,
      lineHeight: fontScale(20),
      color: colors.text.secondary,
    },
    buttons: { flexDirection: 'row', gap: spacing.spacing[3] },
  });
};
