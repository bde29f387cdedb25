/*
 * Holds the parts of a speaking drill that come before its feedback: hearing the word, recording
 * it and waiting for the assessment. PracticeView mounts one at a time by the practice step. They
 * keep no state and only call handlers, so moving from one to the next is up to the practice
 * object. Each takes just the view props it uses.
 */
import { ActivityIndicator, View } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/text';
import { RecordButton } from '@/components/voice/RecordButton';
import { useI18n } from '@/i18n';

import { MAX_RECORDING_MS } from '../createPhonemePractice';
import type { ViewProps } from './viewProps';

/** The word is heard first; whoever knows it needn't wait. */
export function ListenStep({ practice, styles }: Omit<ViewProps, 'theme'>) {
  const { t } = useI18n();
  // Recording is offered whenever the word is neither loading nor playing, even if it hasn't been
  // heard. While it plays the same handler stays on the button, now under a stop icon.
  const { isLoading, isPlaying } = practice.tts;
  return (
    <View style={styles.step}>
      <Button
        label={
          isPlaying ? t('phonemePractice.speak.playing') : t('phonemePractice.speak.listenStandard')
        }
        icon={isPlaying ? 'stop' : 'volume-up'}
        isBusy={isLoading}
        isStoppable
        onPress={practice.handlePlayStandard}
      />
      <Text style={styles.hint}>
        {isPlaying
          ? t('phonemePractice.speak.listeningHint')
          : t('phonemePractice.speak.recordHint')}
      </Text>
      {isLoading || isPlaying ? null : (
        <Button
          label={t('phonemePractice.speak.startRecord')}
          look="secondary"
          icon="mic"
          onPress={practice.handleStartRecording}
        />
      )}
    </View>
  );
}

/**
 * Goes through idle, initializing and recording, and shows the side actions only when idle.
 * Replaying the word is held back in the other two states, so that its sound doesn't run into the
 * recording.
 */
export function RecordStep({ practice, styles }: Omit<ViewProps, 'theme'>) {
  const { t } = useI18n();
  // An error adds a way to skip the drill, so a learner whose recording keeps failing isn't stuck
  // on it. It is hidden again during a new attempt, even if the old error is still set.
  const { isInitializing, isRecording, error } = practice.pronunciation;
  // Used both for the button and for the line below it. It still says tap to start while
  // initializing; the hint above is what tells of that state.
  const label = isRecording
    ? t('phonemePractice.speak.stopRecord')
    : t('phonemePractice.speak.tapStart');
  return (
    <View style={styles.step}>
      <Text style={styles.hint}>
        {isInitializing
          ? t('phonemePractice.speak.initializing')
          : isRecording
            ? t('phonemePractice.speak.recording')
            : t('phonemePractice.speak.tapToRecord')}
      </Text>
      <RecordButton
        label={label}
        isInitializing={isInitializing}
        isRecording={isRecording}
        maxDurationMs={MAX_RECORDING_MS}
        onPress={isRecording ? practice.handleStopRecording : practice.handleStartRecording}
      />
      <Text style={styles.hint}>{label}</Text>
      {isRecording || isInitializing ? null : (
        <Button
          label={t('phonemePractice.speak.replayStandard')}
          look="quiet"
          size="small"
          icon="volume-up"
          onPress={practice.handlePlayStandard}
        />
      )}
      {error && !isRecording && !isInitializing ? (
        <Button
          label={t('scenario.skip')}
          look="quiet"
          size="small"
          onPress={practice.handleSkipDrill}
        />
      ) : null}
    </View>
  );
}

/**
 * Offers no action, and needs nothing from the practice object: the step ends when drillStep
 * changes.
 */
export function AssessingStep({ styles, theme }: Omit<ViewProps, 'practice'>) {
  const { t } = useI18n();
  return (
    <View style={styles.step}>
      <ActivityIndicator size="large" color={theme.colors.primary} style={styles.ring} />
      <Text style={styles.hint}>{t('phonemePractice.speak.assessing')}</Text>
    </View>
  );
}
