import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { useTheme } from '@/theme';

import { Layer } from '../layers/Layer';
import { dialogCard } from './dialogCard';
import { type CardMotionOptions, useCardMotion } from './useCardMotion';
import { usePassage, usePresence } from './usePresence';

export interface CardProps {
  /** It enters and leaves by itself when this changes, and keeps its last content while it leaves. */
  isOpen: boolean;
  /** What the back button does; left out, the button does nothing. */
  onClose?: () => void;
  /** A tap beside the card does the same. */
  closesBeside?: boolean;
  /** It has left the screen. */
  onClosed?: () => void;
  /** Of the card. */
  style?: StyleProp<ViewStyle>;
}

interface BareCardProps extends CardProps {
  accessibilityLabel: string;
  motion?: CardMotionOptions;
  /** Over the dimmed screen and behind the card. */
  behind?: ReactNode;
  children: ReactNode;
}

/** What every dialog consists of: the dimmed screen and an empty card that springs up in its middle. */
export function Card({ onClosed, ...props }: BareCardProps) {
  const { isThere, onGone } = usePresence(props.isOpen, onClosed);
  return isThere ? <PresentCard {...props} onGone={onGone} /> : null;
}

function PresentCard({
  isOpen,
  onClose,
  closesBeside = false,
  onGone,
  style,
  accessibilityLabel,
  motion: options,
  behind,
  children,
}: Omit<BareCardProps, 'onClosed'> & { onGone(): void }) {
  const { theme } = useTheme();
  const motion = useCardMotion(options);
  usePassage(isOpen, motion, onGone);
  const dimmed = { backgroundColor: theme.colors.overlay };
  return (
    <Layer isLeaving={!isOpen} onBack={onClose} accessibilityLabel={accessibilityLabel}>
      <Animated.View style={[styles.screen, dimmed, motion.overlayStyle]}>
        {closesBeside ? (
          <Pressable aria-hidden tabIndex={-1} style={StyleSheet.absoluteFill} onPress={onClose} />
        ) : null}
        {behind}
        <Animated.View style={[dialogCard(theme), styles.card, style, motion.cardStyle]}>
          {children}
        </Animated.View>
      </Animated.View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  card: { width: '100%', maxWidth: 340, maxHeight: '100%' },
});
