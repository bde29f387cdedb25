/*
 * Shows a sentence to read aloud and, after the reading, the same place filled with its scored
 * words and a verdict. useReadAloud does the recording and hands the score to the practice; this
 * part only turns its state into a view. Scored words come first, then the progress sign, then the
 * record control, so just one of the three is on view.
 */
import { View } from 'react-native';

import { Text } from '@/components/text';
import { RecordButton } from '@/components/voice/RecordButton';
import { SkipQuestion } from '@/quiz/SkipQuestion';
import { getWordScoreColor, useTheme } from '@/theme';

import type { QuestionOf } from '../storyItems';
import { ScoredWords } from '../transcript/ScoredWords';
import { judgeReading } from '../verdicts';
import { Evaluating } from './Evaluating';
import type { PanelProps } from './panelProps';
import { createStyles } from './styles';
import { MAX_READING_MS, useReadAloud } from './useReadAloud';

/** A sentence to read aloud; it is scored word by word. */
export function PronunciationQuestion({
  question,
  practice,
}: PanelProps<QuestionOf<'pronunciation'>>) {
  const { theme } = useTheme();
  const styles = createStyles(theme);
  // It reports a failure only when nothing is running and there is no result, so the offer to skip
  // appears along with the record control and the learner may also try again.
  const reading = useReadAloud(question, practice);
  const { isAssessing, words, score, failure } = reading;
  // The score is 0 until there is a result. The verdict is computed all the same, but it is drawn
  // only together with the words.
  const { text: verdict, look } = judgeReading(score);
  return (
    <View style={styles.panel}>
      {words ? (
        <ScoredWords
          words={words}
          getColor={(each) => getWordScoreColor(each, theme)}
          style={styles.sentence}
        />
      ) : (
        <Text style={styles.sentence}>{question.sentence}</Text>
      )}
      {words ? (
        <Text role="status" style={[styles.verdict, { color: theme.colors[look] }]}>
          {verdict}
        </Text>
      ) : isAssessing ? (
        <Evaluating size="large" />
      ) : (
        <RecordControl reading={reading} />
      )}
      {failure ? (
        <SkipQuestion
          reason={failure}
          onAnswer={() => practice.skipQuestion(question)}
          theme={theme}
        />
      ) : null}
    </View>
  );
}

/**
 * The whole reading is passed, as the hints and the button depend on the same two flags.
 */
function RecordControl({ reading }: { reading: ReturnType<typeof useReadAloud> }) {
  const styles = createStyles(useTheme().theme);
  const { isInitializing, isRecording, handleToggleRecord } = reading;
  // Connecting is tested first, so the learner isn't told to read before the recording runs.
  const hint = isInitializing
    ? 'Connecting...'
    : isRecording
      ? 'Recording, read the sentence'
      : 'Tap to start reading';
  // While recording, this is also the button's label, since a press then stops it.
  const tip = isRecording ? 'Tap again to stop' : '';
  return (
    <View style={styles.control}>
      <Text style={styles.hint}>{hint}</Text>
      <RecordButton
        label={tip || hint}
        isInitializing={isInitializing}
        isRecording={isRecording}
        maxDurationMs={MAX_READING_MS}
        onPress={handleToggleRecord}
      />
      <Text style={styles.hint}>{tip}</Text>
    </View>
  );
}
