import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { navigationRef } from '@/navigation/handle';

/** Longer than the pause within a double tap. */
const PAUSE_MS = 350;

const FIRST_SCREEN = 'Main';
const getOpenScreens = () =>
  navigationRef
    .getRootState()!
    .routes.map(({ name }) => name)
    .join('/');

/**
 * Lies over the screens for a moment whenever one takes another's place: the second tap of a double tap would
 * reach what has just appeared below the finger.
 */
export function TapPause() {
  const [open, setOpen] = useState(FIRST_SCREEN);
  const [settled, setSettled] = useState(open);
  useEffect(() => navigationRef.addListener('state', () => setOpen(getOpenScreens())), []);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(open), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [open]);
  return open === settled ? null : <View style={StyleSheet.absoluteFill} />;
}
