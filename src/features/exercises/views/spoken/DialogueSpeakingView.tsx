/*
 * Shows a dialogue line by line and lets the learner read one part aloud. useDialogue holds the
 * course of it: which line is current, the scores and the average. For a line of the learner a
 * LineRecorder is mounted, whose score goes to dialogue.scoreLine; that moves the dialogue on and
 * so brings the next line. When the question is answered, the average and the verdict take the
 * recorder's place.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import {
  QuestionFrame,
  RecordControl,
  ScoreCircle,
  SENTENCE,
  useSpokenScore,
  Verdict,
} from '@/quiz';
import { getPercentColor, type Theme } from '@/theme';

import type { ExerciseStyles } from '../../exerciseStyles';
import { Bubble } from '../Bubble';
import type { ExerciseViewProps } from '../exerciseViewProps';
import { useDialogue } from './useDialogue';

/** A dialogue in which the learner reads one of the two parts. */
export function DialogueSpeakingView({
  question,
  isAnswered,
  onAnswer,
  styles,
  theme,
}: ExerciseViewProps<'dialogue_speaking'>) {
  const { t } = useI18n();
  const dialogue = useDialogue({ dialogue: question, isAnswered, onAnswer });
  // isUserLine decides whether there is a recorder at all. isScored covers the time between a
  // score and the next line, in which the recorder is still there but must not take another one.
  const { currentLine, isUserLine, isScored, average } = dialogue;
  const own = createOwnStyles(theme);
  // The recorder is keyed by the line, so each line mounts a fresh one and the result of the line
  // before can't be taken for its own. While the other side speaks, nothing stands below the
  // bubbles.
  return (
    <QuestionFrame task={question.title} styles={styles}>
      <View style={own.lines}>
        {question.lines.map(({ speaker, text, textCn }, at) => {
          const isLearner = speaker === 'user';
          // Undefined until the line has a score, which is not the same as 0: a skipped line shows
          // its 0 points.
          const score = dialogue.getScore(at);
          // Lines still to come show dots and are faded, so the learner can't read ahead. The
          // translation appears under the learner's own lines once they are past.
          return (
            <Bubble
              key={at}
              isLearner={isLearner}
              speaker={t(isLearner ? 'exercise.dialogue.you' : 'exercise.dialogue.otherSide')}
              text={at > currentLine ? '...' : text}
              style={at > currentLine ? own.later : at === currentLine && own.current}
              theme={theme}
            >
              {isLearner && at < currentLine ? <Text style={own.translation}>{textCn}</Text> : null}
              {score === undefined ? null : (
                <Text style={[own.score, { color: getPercentColor(score, theme.colors) }]}>
                  {`${score}${t('exercise.flashcard.scoreUnit')}`}
                </Text>
              )}
            </Bubble>
          );
        })}
      </View>
      {isAnswered ? (
        <>
          <ScoreCircle
            score={average}
            label={t('exercise.dialogue.avgScore')}
            styles={styles}
            theme={theme}
          />
          <Verdict isCorrect={dialogue.isPassed} />
        </>
      ) : isUserLine ? (
        <LineRecorder
          key={currentLine}
          text={question.lines[currentLine]?.text ?? ''}
          isScored={isScored}
          onScore={dialogue.scoreLine}
          styles={styles}
          theme={theme}
        />
      ) : null}
    </QuestionFrame>
  );
}

interface LineRecorderProps {
  text: string;
  isScored: boolean;
  onScore(score: number): void;
  styles: ExerciseStyles;
  theme: Theme;
}

/** Takes one line of the learner; a line that can't be read aloud is skipped without points. */
function LineRecorder({ text, isScored, onScore, styles, theme }: LineRecorderProps) {
  const { t } = useI18n();
  // Takes over the judging: it compares what is said with the text and calls onScore, which leads
  // straight to the dialogue.
  const spoken = useSpokenScore({ text, kind: SENTENCE, onScore });
  // isCorrect is null as a single line has no verdict, just points towards the average. A failure
  // is hidden once the line has its score, or a skipped line would go on showing why it failed.
  // onAnswer is reached by skipping, hence the 0, and isResting holds the button until the next
  // line comes.
  return (
    <RecordControl
      spoken={{ ...spoken, isCorrect: null, failure: isScored ? null : spoken.failure }}
      isAnswered={false}
      isResting={isScored}
      idleText={t('exercise.dialogue.tapToRead')}
      recordingText={t('exercise.flashcard.recording')}
      onAnswer={() => onScore(0)}
      styles={styles}
      theme={theme}
    />
  );
}

/**
 * later and current exclude each other; a line already past gets neither.
 */
const createOwnStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    lines: { flexGrow: 1, gap: spacing.spacing[3] },
    later: { opacity: 0.3 },
    current: { borderColor: colors.primary },
    translation: { ...typography.textStyles.caption, color: colors.text.secondary },
    score: { fontSize: typography.fontSize.sm, fontWeight: typography.fontWeight.semibold },
  });
