/*
 * Translates the application's strengths and notices into expo-haptics constants and starts the
 * feedback. Callers have nothing to await: `void` drops the promise, and `ignore` takes its
 * rejection, which would otherwise go unhandled.
 */
import {
  impactAsync,
  ImpactFeedbackStyle,
  notificationAsync,
  NotificationFeedbackType,
} from 'expo-haptics';
import type { Haptics } from './types';

const IMPACTS = {
  light: ImpactFeedbackStyle.Light,
  medium: ImpactFeedbackStyle.Medium,
  heavy: ImpactFeedbackStyle.Heavy,
};
const NOTICES = {
  success: NotificationFeedbackType.Success,
  warning: NotificationFeedbackType.Warning,
};
const ignore = () => {}; // a phone without a vibrator must not disturb anybody

export const haptics: Haptics = {
  impact: (strength) => void impactAsync(IMPACTS[strength]).catch(ignore),
  notify: (kind) => void notificationAsync(NOTICES[kind]).catch(ignore),
};
