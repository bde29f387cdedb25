import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DOUBLE_TAP_MS } from '../createDoubleTapGuard';

interface TapPauseProps {
  /** Names the view that shows now; null for one that sees to double taps itself. */
  shown: string | null;
}

/**
 * Lies over its neighbours for a moment whenever one view has taken another's place: the second tap of a double tap
 * would reach what has just appeared below the finger.
 */
export function TapPause({ shown }: TapPauseProps) {
  const [settled, setSettled] = useState(shown);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(shown), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, [shown]);
  return shown === null || shown === settled ? null : <View style={StyleSheet.absoluteFill} />;
}
