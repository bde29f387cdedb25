/*
 * Leads the learner through reading one sentence aloud: idle, recording, assessing, scores. The
 * state lives in the one `usePronunciationAssessment` of `Shadowing`; the parts below get it, or
 * pieces of it, as props and hold none themselves. A press in `Idle` starts the recording, a press
 * in `Recording` ends it, and the result then colours the sentence above and fills `Scores`.
 * Trying again resets the assessment, and closing goes to the parent through `onClose`.
 */
import { ActivityIndicator, ScrollView, View } from 'react-native';

import { type PronunciationAssessment, usePronunciationAssessment } from '@/audio';
import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { CLASSICS } from '@/data/classics';
import { useTheme } from '@/theme';

import { useBookTexts } from '../../useBookTexts';
import { ReadSentence } from './ReadSentence';
import { RecordingLevels } from './RecordingLevels';
import { Scores } from './Scores';
import { createStyles } from './styles';

interface ShadowingProps {
  sentence: string;
  onClose(): void;
}

/**
 * `enableMiscue` has the words compared with the reference text, so that a skipped word comes back
 * as an `Omission`, which `ReadSentence` draws faint. `enableProsody` asks for the score that
 * `Scores` shows only if it is there.
 */
const SETTINGS = {
  language: 'en-US',
  granularity: 'word',
  enableProsody: true,
  enableMiscue: true,
  maxDuration: 60_000,
  engine: 'azure',
} as const;

/** A sentence, the learner's voice, and how well it was read. */
export function Shadowing({ sentence, onClose }: ShadowingProps) {
  const { t } = useBookTexts();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const assessment = usePronunciationAssessment();
  const { isRecording, isAssessing, result, error } = assessment;

  // The reset comes first so that nothing of an earlier attempt, such as its error, stands beside
  // the new one. The sentence itself is the reference text, the same string that `ReadSentence`
  // later aligns the heard words with.
  function record() {
    assessment.reset();
    assessment.start({ ...SETTINGS, referenceText: sentence }).catch(() => {}); // The state tells.
  }

  // The order of the cases matters: a result wins over assessing, assessing over recording, and
  // idle is what remains. The error stands outside this choice, so after a failed attempt it can
  // appear under the microphone button, ready for another try.
  return (
    <View style={styles.sheet}>
      <View style={styles.header}>
        <Text style={styles.title} role="heading">
          {t('classics.shadowing.title')}
        </Text>
        <Tappable aria-label={t('common.close')} style={styles.close} onPress={onClose}>
          <Icon name="close" size={22} color={CLASSICS.inkMuted} />
        </Tappable>
      </View>
      <ScrollView style={styles.sentenceBox}>
        <ReadSentence sentence={sentence} words={result?.words ?? null} />
      </ScrollView>
      <View style={styles.body}>
        {result ? (
          <Scores result={result} onRetry={assessment.reset} onDone={onClose} />
        ) : isAssessing ? (
          <>
            <ActivityIndicator size="large" color={CLASSICS.accent} />
            <Text style={styles.hint}>{t('classics.shadowing.assessing')}</Text>
          </>
        ) : isRecording ? (
          <Recording assessment={assessment} />
        ) : (
          <Idle isStarting={assessment.isInitializing} onPress={record} />
        )}
        {error ? (
          <Text role="alert" style={styles.error}>
            {error}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

function Recording({ assessment }: { assessment: PronunciationAssessment }) {
  const { t } = useBookTexts();
  const styles = createStyles(useTheme().theme);
  // `stop` is called here apart from its object, as is `reset` in `Scores`, so neither may rely on
  // `this`. The duration is in milliseconds: 12340 is shown as 12.3s.
  const { volumeHistory, recognizingText, duration, stop } = assessment;
  return (
    <>
      <RecordingLevels volumes={volumeHistory} />
      <Text numberOfLines={3} style={styles.heard}>
        {recognizingText || t('classics.shadowing.speaking')}
      </Text>
      <Text style={styles.hint}>{`${(duration / 1000).toFixed(1)}s`}</Text>
      <Tappable
        aria-label={t('classics.shadowing.tapToFinish')}
        style={[styles.round, styles.stop]}
        onPress={() => void stop().catch(() => {})} // The state tells.
      >
        <Icon name="stop" size={32} color="#FFFFFF" />
      </Tappable>
      <Text style={styles.hint}>{t('classics.shadowing.tapToFinish')}</Text>
    </>
  );
}

/**
 * While the recorder starts, the button is disabled, so a second press can't start it twice.
 */
function Idle({ isStarting, onPress }: { isStarting: boolean; onPress(): void }) {
  const { t } = useBookTexts();
  const styles = createStyles(useTheme().theme);
  return (
    <>
      <Tappable
        aria-label={t('classics.shadowing.tapToRecord')}
        aria-busy={isStarting}
        disabled={isStarting}
        style={styles.round}
        onPress={onPress}
      >
        {isStarting ? (
          <ActivityIndicator size="small" color="#FFFFFF" />
        ) : (
          <Icon name="mic" size={32} color="#FFFFFF" />
        )}
      </Tappable>
      <Text style={styles.hint}>{t('classics.shadowing.tapToRecord')}</Text>
    </>
  );
}
