/*
 * Stacks the benches in one scrolling column and keeps the hold-to-talk button below it. That
 * button is outside the ScrollView, so it stays in place while the list moves. A tap on a bench
 * button counts at once even when the keyboard is open, because handled taps persist.
 */
import { ScrollView } from 'react-native';

import { Screen } from '@/components/Screen';
import { useTheme } from '@/theme';

import { AssessReading } from './AssessReading';
import { CacheBench } from './CacheBench';
import { HoldToTalk } from './HoldToTalk';
import { PictureBench } from './PictureBench';
import { PlaySound } from './PlaySound';
import { RecordSpeech } from './RecordSpeech';
import { SpeakCached } from './SpeakCached';
import { SpeakStreamed } from './SpeakStreamed';

/**
 * The order here is the order on the screen; the list is constant, which makes the index good
 * enough as a key.
 */
const BENCHES = [
  SpeakCached,
  SpeakStreamed,
  PlaySound,
  RecordSpeech,
  AssessReading,
  PictureBench,
  CacheBench,
];

/** Every service of speech, sound and pictures, to try by hand; with the development aids only. */
export function SpeechBenchScreen() {
  const { colors, spacing } = useTheme().theme;
  return (
    <Screen title="SpeechBench">
      <ScrollView
        style={{ backgroundColor: colors.background.secondary }}
        contentContainerStyle={{ gap: spacing.sm, paddingBottom: spacing.xl }}
        keyboardShouldPersistTaps="handled"
      >
        {BENCHES.map((View, index) => (
          <View key={index} />
        ))}
      </ScrollView>
      <HoldToTalk />
    </Screen>
  );
}
