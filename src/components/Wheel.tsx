import { useRef } from 'react';
import { ScrollView, StyleSheet, type TextStyle, View } from 'react-native';

import { Text } from '@/components/text';
import { type Theme, useTheme } from '@/theme';

import { useWheel } from './useWheel';

export interface WheelLook {
  rowHeight: number;
  height: number;
  text: TextStyle;
  /** On top of `text`. */
  chosen: TextStyle;
  /** Around the middle; left out where the wheel's owner marks it. */
  box?: { borderColor: string; backgroundColor: string };
}

interface WheelProps {
  length: number;
  /** The chosen item, which the wheel follows unless it is being turned; below 0: none. */
  index: number;
  getLabel(index: number): string;
  /** Gets every item that passes the middle. */
  onTurn?(index: number): void;
  /** Gets the item on which the wheel has come to rest, if it is another than `index`. */
  onRest?(index: number): void;
  /** Its rest is told before this. */
  onTurningChange?(isTurning: boolean): void;
  accessibilityLabel: string;
  color?: string;
  look?: WheelLook;
}

/** Chooses one of many values by turning until it stands in the middle. */
export function Wheel({ color, ...props }: WheelProps) {
  const { length, index, getLabel } = props;
  const { theme } = useTheme();
  const look = props.look ?? createLook(theme, color ?? theme.colors.primary);
  const { rowHeight, height, box } = look;
  const scroller = useRef<ScrollView>(null);
  const wheel = useWheel(scroller, { ...props, rowHeight });
  const { start, middle } = wheel;

  // Lets the first and the last item reach the middle.
  const edge = (height - rowHeight) / 2;
  // However many items there are, only those around the middle are drawn.
  const reach = Math.ceil((2 * height) / rowHeight);
  const first = Math.max(0, middle - reach);
  const drawn = Math.min(length, middle + reach + 1) - first;
  return (
    <View
      role="spinbutton"
      aria-label={props.accessibilityLabel}
      aria-valuemin={0}
      aria-valuemax={length - 1}
      aria-valuenow={middle}
      aria-valuetext={getLabel(middle)}
      style={{ height }}
      {...wheel.touches}
    >
      {box ? <View style={[styles.box, { top: edge, height: rowHeight }, box]} /> : null}
      <ScrollView
        ref={scroller}
        contentOffset={{ x: 0, y: start }}
        contentContainerStyle={{ height: length * rowHeight + 2 * edge }}
        showsVerticalScrollIndicator={false}
        snapToInterval={rowHeight}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => wheel.follow(nativeEvent.contentOffset.y)}
        {...wheel.drags}
      >
        {Array.from({ length: drawn }, (_, i) => {
          const item = first + i;
          return (
            <View
              key={item}
              style={[styles.item, { top: edge + item * rowHeight, height: rowHeight }]}
            >
              <Text style={[styles.text, look.text, item === index && look.chosen]}>
                {getLabel(item)}
              </Text>
            </View>
          );
        })}
      </ScrollView>
    </View>
  );
}

const createLook = ({ colors, typography }: Theme, color: string): WheelLook => ({
  rowHeight: 44,
  height: 5 * 44,
  text: { fontSize: 20, color: colors.text.secondary },
  chosen: { fontSize: 22, fontWeight: typography.fontWeight.bold, color },
  box: { borderColor: `${color}40`, backgroundColor: colors.background.secondary },
});

const styles = StyleSheet.create({
  box: { position: 'absolute', left: 0, right: 0, borderWidth: 1.5, borderRadius: 12 },
  item: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { fontVariant: ['tabular-nums'] },
});
