import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedProps,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';

import { perTheme, useTheme } from '@/theme';

import { Icon } from '../icons/Icon';
import { Tappable } from '../Tappable';

const RADIUS = 46;
const LENGTH = 2 * Math.PI * RADIUS;
const AnimatedCircle = Animated.createAnimatedComponent(Circle);

interface RecordButtonProps {
  label: string;
  /** The microphone isn't open yet. */
  isInitializing: boolean;
  isRecording: boolean;
  /** So long a recording may take: a ring around the button closes meanwhile. */
  maxDurationMs: number;
  onPress(): void;
}

/** Starts and ends the recording of something short. */
export function RecordButton({
  label,
  isInitializing,
  isRecording,
  maxDurationMs,
  onPress,
}: RecordButtonProps) {
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const { primary, text } = theme.colors;
  return (
    <View style={styles.frame}>
      {isRecording ? <Ring color={primary} durationMs={maxDurationMs} /> : null}
      <Tappable
        aria-label={label}
        aria-busy={isInitializing}
        disabled={isInitializing}
        onPress={onPress}
        style={[
          styles.button,
          isRecording && styles.recording,
          isInitializing && styles.initializing,
        ]}
      >
        {isInitializing ? (
          <ActivityIndicator size="large" color={primary} />
        ) : (
          <Icon
            name={isRecording ? 'stop' : 'mic'}
            size={36}
            color={isRecording ? text.inverse : primary}
          />
        )}
      </Tappable>
    </View>
  );
}

function Ring({ color, durationMs }: { color: string; durationMs: number }) {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withTiming(1, { duration: durationMs, easing: Easing.linear }));
  }, [durationMs, progress]);
  const arc = useAnimatedProps(() => ({ strokeDashoffset: LENGTH * (1 - progress.get()) }));
  const circle = { cx: 50, cy: 50, r: RADIUS, strokeWidth: 4, fill: 'none' };
  return (
    <View style={StyleSheet.absoluteFill} aria-hidden>
      <Svg viewBox="0 0 100 100">
        <Circle {...circle} stroke={`${color}30`} />
        <AnimatedCircle
          {...circle}
          stroke={color}
          strokeLinecap="round"
          strokeDasharray={[LENGTH]}
          transform="rotate(-90 50 50)"
          animatedProps={arc}
        />
      </Svg>
    </View>
  );
}

const createStyles = perTheme(({ colors, scale }) => {
  const size = scale(80);
  const frame = 1.25 * size;
  return StyleSheet.create({
    frame: { width: frame, height: frame, alignItems: 'center', justifyContent: 'center' },
    button: {
      width: size,
      height: size,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 2,
      borderColor: colors.primary,
      borderRadius: size / 2,
      backgroundColor: `${colors.primary}10`,
    },
    recording: { backgroundColor: colors.primary },
    initializing: { opacity: 0.6 },
  });
});
