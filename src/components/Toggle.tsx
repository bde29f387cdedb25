import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { type Theme, useTheme } from '@/theme';

import { Tappable } from './Tappable';

interface ToggleProps {
  value: boolean;
  onChange(value: boolean): void;
  accessibilityLabel: string;
  /** While it is on; the theme's primary colour if left out. */
  color?: string;
}

/** A switch that looks the same on the phone and in the browser. */
export function Toggle({ value, onChange, accessibilityLabel, color }: ToggleProps) {
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const position = useSharedValue(value ? 1 : 0);
  useEffect(() => {
    position.set(withTiming(value ? 1 : 0, { duration: 180 }));
  }, [value, position]);
  const fill = useAnimatedStyle(() => ({ opacity: position.get() }));
  const place = useAnimatedStyle(() => ({ transform: [{ translateX: position.get() * 20 }] }));
  return (
    <Tappable
      role="switch"
      aria-checked={value}
      aria-label={accessibilityLabel}
      onPress={() => onChange(!value)}
      style={styles.area}
    >
      <Animated.View style={styles.track}>
        <Animated.View
          style={[StyleSheet.absoluteFill, styles.fill, color && { backgroundColor: color }, fill]}
        />
        <Animated.View style={[styles.thumb, place]} />
      </Animated.View>
    </Tappable>
  );
}

const createStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    area: { minWidth: 50, minHeight: 44, justifyContent: 'center' },
    track: {
      width: 50,
      height: 30,
      padding: 2,
      borderRadius: 15,
      overflow: 'hidden',
      backgroundColor: colors.border.dark,
    },
    fill: { backgroundColor: colors.primary },
    thumb: {
      width: 26,
      height: 26,
      borderRadius: 13,
      backgroundColor: '#FFFFFF',
      ...spacing.shadows.sm,
    },
  });
