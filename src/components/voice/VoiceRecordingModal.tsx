import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';

import { useWindowSize } from '@/platform/windowSize/windowSize';
import { type Theme, useTheme } from '@/theme';

import { RecordingPanel } from './RecordingPanel';
import { RecordingTime } from './RecordingTime';
import { useRecordingMotion } from './useRecordingMotion';
import { Waveform } from './Waveform';

export interface VoiceRecordingModalProps {
  visible: boolean;
  durationShared: SharedValue<number>;
  volumeHistoryShared: SharedValue<number[]>;
  isInCancelZone: boolean;
  isInitializing?: boolean;
  /** It has left the screen. */
  onExitComplete?: () => void;
}

/** What is seen while the learner holds the microphone button; every touch passes through it. */
export function VoiceRecordingModal({
  visible,
  durationShared,
  volumeHistoryShared,
  isInCancelZone,
  isInitializing = false,
  onExitComplete,
}: VoiceRecordingModalProps) {
  const { isRendered, overlayStyle, bubbleStyle, panelStyle } = useRecordingMotion(
    visible,
    onExitComplete,
  );
  const { theme } = useTheme();
  const { width } = useWindowSize();
  if (!isRendered) return null;
  const styles = createStyles(theme);
  const colors = theme.colors.recording;
  const bubble = isInitializing
    ? colors.bubbleInitializing
    : isInCancelZone
      ? colors.bubbleCancel
      : colors.bubble;
  return (
    <View style={styles.layer} pointerEvents="none">
      <Animated.View style={[styles.backdrop, overlayStyle]}>
        <Animated.View
          style={[styles.bubble, { width: 0.55 * width, backgroundColor: bubble }, bubbleStyle]}
        >
          {isInitializing ? (
            <ActivityIndicator size="large" color={colors.waveform} />
          ) : (
            <Waveform
              history={volumeHistoryShared}
              color={isInCancelZone ? colors.waveformCancel : colors.waveform}
            />
          )}
          <View style={[styles.tail, { borderTopColor: bubble }]} />
        </Animated.View>
        <RecordingTime
          duration={durationShared}
          isInitializing={isInitializing}
          style={styles.time}
        />
      </Animated.View>
      <Animated.View style={[styles.panel, panelStyle]}>
        <RecordingPanel isInCancelZone={isInCancelZone} isInitializing={isInitializing} />
      </Animated.View>
    </View>
  );
}

const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    layer: { ...StyleSheet.absoluteFill, zIndex: 1000 },
    backdrop: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      paddingBottom: '40%', // The bubble stands above the middle.
      backgroundColor: colors.recording.overlay,
    },
    bubble: {
      minHeight: 100,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: spacing.borderRadius.lg,
    },
    tail: {
      position: 'absolute',
      top: '100%',
      borderTopWidth: 10,
      borderLeftWidth: 8,
      borderRightWidth: 8,
      borderLeftColor: 'transparent',
      borderRightColor: 'transparent',
    },
    time: {
      marginTop: spacing.lg,
      fontSize: typography.fontSize.base,
      color: colors.recording.durationText,
    },
    panel: { position: 'absolute', bottom: 0, left: 0, right: 0 },
  });
