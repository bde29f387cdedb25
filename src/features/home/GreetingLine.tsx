import { useAnimatedStyle } from 'react-native-reanimated';

import { AnimatedText, useTextScale } from '@/components/text';
import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

import { useGreetingLine } from './useGreetingLine';

/** The greeting of the day. It keeps its changes to itself, and the height of two lines whatever it says. */
export function GreetingLine({ theme }: { theme: Theme }) {
  const { t } = useI18n();
  const { greetingText, greetingLoading, greetingOpacity } = useGreetingLine();
  const fade = useAnimatedStyle(() => ({ opacity: greetingOpacity.get() }));
  const { caption } = theme.typography.textStyles;
  const height = caption.lineHeight * 2 * useTextScale();
  return (
    <AnimatedText
      style={[caption, { height, color: theme.colors.text.secondary }, fade]}
      numberOfLines={2}
    >
      {greetingLoading ? '...' : greetingText || t('home.subtitle')}
    </AnimatedText>
  );
}
