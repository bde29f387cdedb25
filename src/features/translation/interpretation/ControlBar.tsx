/*
 * Draws the bar that starts and stops interpretation: a large button in the middle, time or a
 * clear button on the left, and the connection on the right. It holds no session state; the flags
 * come from the parent and presses go back to it. While active, the stop icon pulses, in an
 * animation that lives exactly as long as that icon is mounted.
 */
import { useEffect } from 'react';
import { ActivityIndicator, View } from 'react-native';
import Animated, {
  cancelAnimation,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import { HeaderButton } from '@/components/HeaderButton';
import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { RecordingTime } from '@/components/voice/RecordingTime';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { createInterpretationStyles } from './interpretationStyles';

interface ControlBarProps {
  isInitializing: boolean;
  isActive: boolean;
  /**
   * Matters only while isActive is set; otherwise no connection is shown.
   */
  isConnected: boolean;
  /**
   * A shared value can change without rendering the bar again.
   */
  duration: SharedValue<number>;
  onPress(): void;
  /** Null where there is nothing to clear. */
  onClear: (() => void) | null;
}

export function ControlBar({
  isInitializing,
  isActive,
  isConnected,
  duration,
  onPress,
  onClear,
}: ControlBarProps) {
  const { t } = useI18n();
  const { theme } = useTheme();
  const styles = createInterpretationStyles(theme);
  const { success, warning, onDark } = theme.colors;
  // Initializing comes before active: the button shows a spinner and takes no press, so a second
  // tap can't start or stop anything meanwhile. Both side views are rendered even when empty,
  // which keeps their places beside the button. Clearing is offered only when not active.
  return (
    <View style={styles.bar}>
      <View style={styles.side}>
        {isActive ? (
          <RecordingTime duration={duration} isInitializing={false} style={styles.duration} />
        ) : onClear ? (
          <HeaderButton icon="delete-outline" label={t('translation.clear')} onPress={onClear} />
        ) : null}
      </View>
      <Tappable
        aria-label={t(isActive ? 'translation.stopListening' : 'translation.startListening')}
        aria-busy={isInitializing}
        disabled={isInitializing}
        onPress={onPress}
        style={[styles.main, isActive && styles.active]}
      >
        {isInitializing ? (
          <ActivityIndicator color={onDark} />
        ) : isActive ? (
          <Pulse>
            <Icon name="stop" size={36} color={onDark} />
          </Pulse>
        ) : (
          <Icon name="mic" size={32} color={onDark} />
        )}
      </Tappable>
      <View style={[styles.side, styles.right]}>
        {isActive ? (
          <>
            <View style={[styles.status, { backgroundColor: isConnected ? success : warning }]} />
            <Text style={styles.statusText}>
              {t(
                isConnected
                  ? 'translation.interpretationLive'
                  : 'translation.interpretationConnecting',
              )}
            </Text>
          </>
        ) : null}
      </View>
    </View>
  );
}

/** Shows that the microphone hears everything. */
function Pulse({ children }: { children: React.ReactNode }) {
  // Begins fully opaque, the same value to which each cycle returns.
  const opacity = useSharedValue(1);
  useEffect(() => {
    // -1 repeats without end and true runs every second pass backwards: 1 to 0.4 in 800 ms and
    // back in another 800, without a jump.
    opacity.set(withRepeat(withTiming(0.4, { duration: 800 }), -1, true));
    // An endless animation has to be cancelled when the icon goes, or it would run on without a
    // view.
    return () => cancelAnimation(opacity);
  }, [opacity]);
  return (
    <Animated.View style={useAnimatedStyle(() => ({ opacity: opacity.get() }))}>
      {children}
    </Animated.View>
  );
}
