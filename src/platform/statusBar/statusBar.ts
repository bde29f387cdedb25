/*
 * Passes style and visibility on to expo-status-bar; hiding and showing both fade.
 */
import { setStatusBarHidden, setStatusBarStyle } from 'expo-status-bar';
import type { StatusBar } from './types';

export const statusBar: StatusBar = {
  setStyle: (style) => setStatusBarStyle(style),
  setHidden: (hidden) => setStatusBarHidden(hidden, 'fade'),
};
