/*
 * Gives the window's size, once or as a hook that renders again when it changes.
 */
import { Dimensions, useWindowDimensions } from 'react-native';

import type { WindowSize } from './types';

export const getWindowSize = (): WindowSize => Dimensions.get('window');

export function useWindowSize(): WindowSize {
  const { width, height } = useWindowDimensions();
  return { width, height };
}
