/*
 * Alternates the greeting between two languages: the shared opacity fades out, the language flips
 * while the text is invisible, and the opacity returns to 1. Until greetings arrive the text is
 * null and no timer runs.
 */
import { useEffect, useState } from 'react';
import { cancelAnimation, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useI18n } from '@/i18n';

import { useDailyGreeting } from './useDailyGreeting';

const SHOWN_MS = 8000;
const FADE = { duration: 400 };

/** The greeting of the day, in one language and then in the other. */
export function useGreetingLine() {
  const { effectiveLanguage } = useI18n();
  const { greetings, loading } = useDailyGreeting();
  const [isChinese, setIsChinese] = useState(effectiveLanguage === 'zh-CN');
  const opacity = useSharedValue(1);
  // A plain flag for the effect to depend on, so the timer follows the presence of greetings.
  const hasGreetings = greetings !== null;

  useEffect(() => {
    if (!hasGreetings) return;
    const flip = () => {
      setIsChinese((chinese) => !chinese);
      opacity.set(withTiming(1, FADE));
    };
    const timer = setInterval(() => {
      opacity.set(
        withTiming(0, FADE, (isFinished) => {
          // A cancelled fade must not flip the text. The callback runs on the UI thread, so the
          // state change is scheduled back onto the React Native one.
          if (isFinished) scheduleOnRN(flip);
        }),
      );
    }, SHOWN_MS);
    return () => {
      clearInterval(timer);
      cancelAnimation(opacity);
    };
  }, [hasGreetings, opacity]);

  return {
    greetingText: greetings ? greetings[isChinese ? 'zhCN' : 'enUS'] : null,
    greetingLoading: loading,
    greetingOpacity: opacity,
  };
}
