/*
 * Shows at most one toast at the top and one at the bottom, each taken from its own slot in the
 * store. A toast slides in, waits and slides out, by its timer or by a tap; only after that does
 * it tell the store that its slot is free. The motion lives in a hook whose timer and leaving flag
 * belong to a single toast, so each toast must be mounted anew.
 */
import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import { Text } from '@/components/text';
import { type ToastItem, type ToastPosition, useToastStore } from '@/stores/toastStore';
import { type Theme, useTheme } from '@/theme';

import { Icon } from '../icons/Icon';
import { spring } from '../motion';

/**
 * Has to cover every toast type, since the icon is looked up by it.
 */
const GLYPHS = {
  info: 'info',
  success: 'check-circle',
  error: 'error',
  warning: 'warning',
} as const;

/** Title and back button stay free. */
const HEADER_HEIGHT = 56;

/** The transient messages, above everything; what lies beside a banner keeps its touches. */
export function GlobalToast() {
  return (
    <>
      <ToastBanner position="top" />
      <ToastBanner position="bottom" />
    </>
  );
}

function ToastBanner({ position }: { position: ToastPosition }) {
  // Selects one slot, so a change in the other does not draw this banner again.
  const item = useToastStore((state) => state.current[position]);
  // The id as key mounts a new component for each toast; without it, a following toast would
  // inherit the ended motion and never enter.
  return item ? <ToastContent key={item.id} item={item} /> : null;
}

function ToastContent({ item }: { item: ToastItem }) {
  const { theme } = useTheme();
  const insets = useSafeAreaInsets();
  const styles = createStyles(theme);
  const { hide, style } = useToastMotion(item);
  const isTop = item.position === 'top';
  // The other types are themselves names of theme colours; info takes the primary one.
  const color = item.type === 'info' ? theme.colors.primary : theme.colors[item.type];
  return (
    <View
      pointerEvents="box-none"
      style={[styles.layer, isTop ? { top: insets.top + HEADER_HEIGHT } : styles.bottomLayer]}
    >
      <Animated.View style={style}>
        <Pressable
          onPress={hide}
          role="alert"
          aria-live="polite"
          style={isTop ? [styles.top, { borderLeftColor: color }] : styles.bottom}
        >
          <Icon name={GLYPHS[item.type]} size={18} color={color} />
          <Text numberOfLines={2} style={isTop ? styles.topText : styles.bottomText}>
            {item.message}
          </Text>
          {isTop ? <Icon name="close" size={18} color={theme.colors.text.tertiary} /> : null}
        </Pressable>
      </Animated.View>
    </View>
  );
}

/** Enters at once, stays for the toast's duration and leaves; then the store may show the next. */
function useToastMotion({ position, duration }: ToastItem) {
  // Where the toast waits unseen: 180 above its place at the top, 50 below it at the bottom. It
  // leaves to the same point.
  const hiddenOffset = position === 'top' ? -180 : 50;
  const offset = useSharedValue(hiddenOffset);
  const opacity = useSharedValue(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // A ref, so that the timer's hide, which comes from the first render, and a tap's hide from a
  // later one see the same value.
  const isLeaving = useRef(false);

  // Reached from a tap and from the timer; the first call wins, and a second tap during the 250 ms
  // does not start the motion over.
  function hide() {
    if (isLeaving.current) return;
    isLeaving.current = true;
    clearTimeout(timer.current);
    // Names only the position, not the toast, so it must not run once another toast has taken the
    // slot.
    const dismiss = () => useToastStore.getState().dismiss(position);
    offset.set(withTiming(hiddenOffset, { duration: 250 }));
    opacity.set(
      withTiming(0, { duration: 250 }, (isFinished) => {
        // The callback runs on the UI thread, while the store lives on the JavaScript thread,
        // hence the scheduling. An animation that was broken off reports false and leaves the
        // store alone.
        if (isFinished) scheduleOnRN(dismiss);
      }),
    );
  }

  useEffect(() => {
    const isTop = position === 'top';
    // The top one springs with stiffness (80 - 30) * 3.62 + 194 = 375 and damping (12 - 8) * 3 +
    // 25 = 37.
    offset.set(isTop ? withSpring(0, spring(80, 12)) : withTiming(0, { duration: 300 }));
    opacity.set(withTiming(1, { duration: isTop ? 200 : 300 }));
    // Counts from mounting, so the entrance is part of the duration and the exit comes on top:
    // 2000 ms frees the slot after about 2250.
    timer.current = setTimeout(hide, duration);
    // A toast that is replaced early would otherwise still call hide later and free the slot of
    // its successor.
    return () => clearTimeout(timer.current);
    // Each toast is a component of its own: it enters once.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  const style = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: offset.get() }],
  }));
  return { hide, style };
}

const createStyles = ({ colors, spacing, typography, screen }: Theme) =>
  StyleSheet.create({
    layer: { position: 'absolute', left: 0, right: 0 },
    bottomLayer: { bottom: 100, alignItems: 'center' },
    top: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 10,
      marginHorizontal: spacing.md,
      paddingVertical: spacing.spacing[3],
      paddingHorizontal: spacing.spacing[3],
      borderRadius: spacing.borderRadius.base,
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: colors.border.light,
      borderLeftWidth: 4,
      backgroundColor: colors.card,
      ...spacing.shadows.lg,
    },
    topText: {
      flex: 1,
      fontSize: typography.fontSize.sm,
      lineHeight: typography.fontSize.sm * 1.4,
      color: colors.text.primary,
    },
    bottom: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 10,
      minWidth: 120,
      maxWidth: screen.width - 32,
      paddingVertical: spacing.spacing[3],
      paddingHorizontal: spacing.md,
      borderRadius: spacing.borderRadius.base,
      borderWidth: 1,
      borderColor: colors.border.light,
      backgroundColor: colors.card,
      ...spacing.shadows.md,
    },
    bottomText: {
      flexShrink: 1,
      fontSize: 15,
      lineHeight: 22,
      fontWeight: '500',
      color: colors.text.primary,
    },
  });
