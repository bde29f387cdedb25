import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ScreenHeader } from '@/components/ScreenHeader';
import { useTheme } from '@/theme';

import { AssessReading } from './AssessReading';
import { CacheBench } from './CacheBench';
import { HoldToTalk } from './HoldToTalk';
import { PictureBench } from './PictureBench';
import { PlaySound } from './PlaySound';
import { RecordSpeech } from './RecordSpeech';
import { SpeakCached } from './SpeakCached';
import { SpeakStreamed } from './SpeakStreamed';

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
  const navigation = useNavigation();
  return (
    <SafeAreaView style={[styles.screen, { backgroundColor: colors.background.secondary }]}>
      <ScreenHeader title="SpeechBench" onBack={() => navigation.goBack()} />
      <ScrollView
        contentContainerStyle={{ gap: spacing.sm, paddingBottom: spacing.xl }}
        keyboardShouldPersistTaps="handled"
      >
        {BENCHES.map((View, index) => (
          <View key={index} />
        ))}
      </ScrollView>
      <HoldToTalk />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
