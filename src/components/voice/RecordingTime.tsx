import { useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { twoDigits } from '@/twoDigits';

/** 65 seconds are "01:05". */
export const formatRecordingTime = (seconds: number): string =>
  `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`;

interface RecordingTimeProps {
  /** In milliseconds. */
  duration: SharedValue<number>;
  isInitializing: boolean;
  style: StyleProp<TextStyle>;
}

/** Drawn again once a second, however often the duration changes. */
export function RecordingTime({ duration, isInitializing, style }: RecordingTimeProps) {
  const { t } = useI18n();
  const [seconds, setSeconds] = useState(0);
  useAnimatedReaction(
    () => Math.floor(duration.get() / 1000),
    (next, previous) => {
      if (next !== previous) scheduleOnRN(setSeconds, next);
    },
  );
  return (
    <Text style={style}>
      {isInitializing ? t('voiceRecord.preparing') : formatRecordingTime(seconds)}
    </Text>
  );
}
