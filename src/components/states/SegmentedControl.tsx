/*
 * Draws a row of tabs and slides a block to the selected one. The parent owns the selection: a tap
 * only calls `onChange`, and the block moves once a new `activeIndex` comes back. The block's
 * place is a shared value that counts in segments, fractions included, and is turned into a
 * percentage of the track's width.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

import { Text } from '@/components/text';
import type { Theme } from '@/theme';

import { Tappable } from '../Tappable';
import { spring } from '../motion';

interface SegmentedControlProps {
  /**
   * Each label is also the key of its tab, so no two may be equal; the widths need at least one.
   */
  segments: readonly string[];
  activeIndex: number;
  onChange(index: number): void;
  theme: Theme;
}

/** Equal tabs with a block that slides behind the selected one. */
export function SegmentedControl({
  segments,
  activeIndex,
  onChange,
  theme,
}: SegmentedControlProps) {
  const styles = createStyles(theme);
  // Starts at the selected tab, so the first drawing shows the block already in place.
  const position = useSharedValue(activeIndex);
  useEffect(() => {
    position.set(withSpring(activeIndex, spring(300, 30)));
  }, [activeIndex, position]);
  const count = segments.length;
  // With three segments, index 1 gives 1 / 3 * 100, so the block starts at 33.3% and is as wide;
  // halfway from 0 to 1 it stands at 16.7%.
  const place = useAnimatedStyle(() => ({ left: `${(position.get() / count) * 100}%` }));
  return (
    <View style={styles.track} role="tablist">
      <Animated.View style={[styles.indicator, { width: `${100 / count}%` }, place]} />
      {segments.map((label, index) => (
        <Tappable
          key={label}
          role="tab"
          aria-selected={index === activeIndex}
          onPress={() => onChange(index)}
          style={styles.segment}
        >
          <Text
            numberOfLines={1}
            maxFontSizeMultiplier={1.1} // the longest label would lose its end
            adjustsFontSizeToFit
            style={[styles.label, index === activeIndex && styles.selectedLabel]}
          >
            {label}
          </Text>
        </Tappable>
      ))}
    </View>
  );
}

/**
 * The block lies 3 inside the track at top and bottom, and its corner radius is smaller by the
 * same 3, which keeps the two curves parallel.
 */
const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    track: {
      flexDirection: 'row',
      borderRadius: spacing.borderRadius.base,
      backgroundColor: colors.background.secondary,
    },
    indicator: {
      position: 'absolute',
      top: 3,
      bottom: 3,
      borderRadius: spacing.borderRadius.base - 3,
      backgroundColor: colors.card,
      ...spacing.shadows.sm,
    },
    segment: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
    label: {
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.medium,
      color: colors.text.secondary,
    },
    selectedLabel: { fontWeight: typography.fontWeight.semibold, color: colors.text.primary },
  });
