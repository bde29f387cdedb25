import { useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/components/text';
import { type Theme, useTheme } from '@/theme';

export const WHEEL_ITEM_HEIGHT = 44;
const VISIBLE_ITEMS = 5;
/** Lets the first and the last item reach the middle. */
const EDGE = ((VISIBLE_ITEMS - 1) / 2) * WHEEL_ITEM_HEIGHT;
/** Items drawn above and below the middle, however many there are. */
const DRAWN = 12;
/** A browser doesn't stop at whole items by itself. */
const REST_MS = 120;

interface WheelProps {
  length: number;
  /** Where the wheel stands at first; afterwards it moves by itself. */
  initialIndex: number;
  getLabel(index: number): string;
  onChange(index: number): void;
  accessibilityLabel: string;
  color?: string;
}

/** Chooses one of many values by turning until it stands in the middle. */
export function Wheel({ length, initialIndex, getLabel, onChange, color, ...props }: WheelProps) {
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const chosenColor = color ?? theme.colors.primary;
  const [index, setIndex] = useState(initialIndex);
  const scroller = useRef<ScrollView>(null);
  const isHeld = useRef(false);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [start] = useState(initialIndex * WHEEL_ITEM_HEIGHT);

  useLayoutEffect(() => {
    scroller.current?.scrollTo({ y: start, animated: false });
    return () => clearTimeout(rest.current);
  }, [start]);

  function waitForRest(offset: number) {
    clearTimeout(rest.current);
    rest.current = setTimeout(() => {
      const whole = Math.round(offset / WHEEL_ITEM_HEIGHT) * WHEEL_ITEM_HEIGHT;
      if (!isHeld.current && Math.abs(whole - offset) >= 1)
        scroller.current?.scrollTo({ y: whole, animated: true });
    }, REST_MS);
  }

  const offset = useRef(start);
  function follow(y: number) {
    offset.current = y;
    waitForRest(y);
    const middle = Math.min(length - 1, Math.max(0, Math.round(y / WHEEL_ITEM_HEIGHT)));
    if (middle === index) return;
    setIndex(middle);
    onChange(middle);
  }

  const first = Math.max(0, index - DRAWN);
  const drawn = Math.min(length, index + DRAWN + 1) - first;
  return (
    <View
      role="spinbutton"
      aria-label={props.accessibilityLabel}
      aria-valuemin={0}
      aria-valuemax={length - 1}
      aria-valuenow={index}
      aria-valuetext={getLabel(index)}
      style={styles.wheel}
      onTouchStart={() => {
        isHeld.current = true;
      }}
      onTouchEnd={() => {
        isHeld.current = false;
        waitForRest(offset.current);
      }}
    >
      <View style={[styles.band, { borderColor: `${chosenColor}40` }]} />
      <ScrollView
        ref={scroller}
        contentOffset={{ x: 0, y: start }}
        contentContainerStyle={{ height: length * WHEEL_ITEM_HEIGHT + 2 * EDGE }}
        showsVerticalScrollIndicator={false}
        snapToInterval={WHEEL_ITEM_HEIGHT}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
      >
        {Array.from({ length: drawn }, (_, i) => {
          const item = first + i;
          const isChosen = item === index;
          return (
            <View key={item} style={[styles.item, { top: EDGE + item * WHEEL_ITEM_HEIGHT }]}>
              <Text style={[styles.text, isChosen && [styles.chosen, { color: chosenColor }]]}>
                {getLabel(item)}
              </Text>
            </View>
          );
        })}
      </ScrollView>
    </View>
  );
}

const createStyles = ({ colors, typography }: Theme) =>
  StyleSheet.create({
    wheel: { height: VISIBLE_ITEMS * WHEEL_ITEM_HEIGHT },
    band: {
      position: 'absolute',
      top: EDGE,
      left: 0,
      right: 0,
      height: WHEEL_ITEM_HEIGHT,
      borderWidth: 1.5,
      borderRadius: 12,
      backgroundColor: colors.background.secondary,
    },
    item: {
      position: 'absolute',
      left: 0,
      right: 0,
      height: WHEEL_ITEM_HEIGHT,
      alignItems: 'center',
      justifyContent: 'center',
    },
    text: { fontSize: 20, fontVariant: ['tabular-nums'], color: colors.text.secondary },
    chosen: { fontSize: 22, fontWeight: typography.fontWeight.bold },
  });
