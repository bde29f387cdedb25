/*
 * Leads a spoken answer from the first tap to its score. The recording itself belongs to `spoken`,
 * made by the parent with useSpokenAnswer; this component turns its flags into an icon, a label
 * and a button, and its taps into handleToggleRecord. A failure adds a way to skip, and once the
 * question is answered the score and verdict replace the button.
 */
import { View } from 'react-native';

import { Icon, type IconName } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

import { PronunciationScore } from './PronunciationScore';
import type { QuestionStyles } from '../questionStyles';
import { SkipQuestion } from '../SkipQuestion';
import { Verdict } from '../Verdict';
import type { SpokenAnswer } from './useSpokenAnswer';

interface RecordControlProps {
  spoken: SpokenAnswer;
  isAnswered: boolean;
  idleText: string;
  recordingText: string;
  /** Called before the microphone opens. */
  onStart?(): void;
  /**
   * Used here for skipping alone; a score is reported by `spoken`.
   */
  onAnswer(isCorrect: boolean): void;
  /** It can't be used for a moment. */
  isResting?: boolean;
  styles: QuestionStyles;
  theme: Theme;
}

/** The button to speak an answer, with a way on when speaking fails; then the answer's score. */
export function RecordControl({
  spoken,
  isAnswered,
  idleText,
  recordingText,
  onStart,
  onAnswer,
  isResting = false,
  styles,
  theme,
}: RecordControlProps) {
  // Must stay above the early return, as hooks have to run in the same order on each render.
  const { t } = useI18n();
  const { isInitializing, isRecording, isAssessing, failure, result, handleToggleRecord } = spoken;
  // A skipped question has no result: the score is left out and isCorrect is null.
  if (isAnswered)
    return (
      <>
        {result ? <PronunciationScore result={result} styles={styles} theme={theme} /> : null}
        <Verdict isCorrect={spoken.isCorrect} />
      </>
    );
  // The same test as in handleToggleRecord, where an active state means that a tap stops instead
  // of starting.
  const isActive = isRecording || isAssessing;
  const icon: IconName = isRecording ? 'stop' : isAssessing ? 'hourglass-top' : 'mic';
  const label = isRecording
    ? recordingText
    : isAssessing
      ? t('exercise.flashcard.assessing')
      : idleText;
  // `error` is a colour here; what went wrong is in `failure`.
  const { error, text } = theme.colors;
  return (
    <View style={{ gap: theme.spacing.sm }}>
      <Tappable
        aria-label={label}
        aria-busy={isInitializing || isAssessing}
        disabled={isInitializing || isResting}
        onPress={() => {
          // Runs for a tap that starts a recording, not for one that stops it, and comes first so
          // that playback has been told to stop before the microphone opens.
          if (!isActive) onStart?.();
          handleToggleRecord();
        }}
        style={[styles.recordButton, isActive && styles.recordButtonActive, isResting && RESTING]}
      >
        <Icon name={icon} size={32} color={isActive ? text.inverse : error} />
      </Tappable>
      <Text style={[theme.typography.textStyles.caption, CENTRED, { color: text.tertiary }]}>
        {label}
      </Text>
      {failure ? <SkipQuestion reason={failure} onAnswer={onAnswer} theme={theme} /> : null}
    </View>
  );
}

const RESTING = { opacity: 0.4 };
const CENTRED = { textAlign: 'center' } as const;
