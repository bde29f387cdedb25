import { useEffect, useEffectEvent, useState } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

export const PANEL_HEIGHT = 200;
const TIMING = { duration: 250, easing: Easing.out(Easing.ease) };
const HIDDEN_SCALE = 0.8;

/** The overlay comes and goes within 250 ms; shown again while it goes, it just comes back. */
export function useRecordingMotion(visible: boolean, onExitComplete: (() => void) | undefined) {
  const [isRendered, setIsRendered] = useState(visible);
  const slideAnim = useSharedValue(PANEL_HEIGHT);
  const overlayOpacity = useSharedValue(0);
  const bubbleScale = useSharedValue(HIDDEN_SCALE);
  if (visible && !isRendered) setIsRendered(true);

  const finishExit = useEffectEvent(() => {
    setIsRendered(false);
    bubbleScale.set(HIDDEN_SCALE);
    onExitComplete?.();
  });

  useEffect(() => {
    if (!isRendered) return;
    slideAnim.set(withTiming(visible ? 0 : PANEL_HEIGHT, TIMING));
    if (visible) {
      overlayOpacity.set(withTiming(1, TIMING));
      bubbleScale.set(withTiming(1, TIMING));
      return;
    }
    overlayOpacity.set(
      withTiming(0, TIMING, (isFinished) => {
        if (isFinished) scheduleOnRN(finishExit);
      }),
    );
  }, [visible, isRendered, slideAnim, overlayOpacity, bubbleScale]);

  return {
    isRendered,
    overlayStyle: useAnimatedStyle(() => ({ opacity: overlayOpacity.get() })),
    bubbleStyle: useAnimatedStyle(() => ({ transform: [{ scale: bubbleScale.get() }] })),
    panelStyle: useAnimatedStyle(() => ({ transform: [{ translateY: slideAnim.get() }] })),
  };
}
