import { ActivityIndicator, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { RecordingRing } from '@/components/voice/RecordingRing';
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
  const reading = useReadAloud(question, practice);
  const { isAssessing, words, score, failure } = reading;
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

function RecordControl({ reading }: { reading: ReturnType<typeof useReadAloud> }) {
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const { isInitializing, isRecording, handleToggleRecord } = reading;
  const { primary, text } = theme.colors;
  const hint = isInitializing
    ? 'Connecting...'
    : isRecording
      ? 'Recording, read the sentence'
      : 'Tap to start reading';
  return (
    <View style={styles.control}>
      <Text style={styles.hint}>{hint}</Text>
      <View style={styles.ring}>
        {isRecording ? <RecordingRing color={primary} durationMs={MAX_READING_MS} /> : null}
        <Tappable
          aria-label={isRecording ? 'Tap again to stop' : hint}
          aria-busy={isInitializing}
          disabled={isInitializing}
          onPress={handleToggleRecord}
          style={[
            styles.record,
            isRecording && styles.recording,
            isInitializing && styles.connecting,
          ]}
        >
          {isInitializing ? (
            <ActivityIndicator size="large" color={primary} />
          ) : (
            <Icon
              name={isRecording ? 'stop' : 'mic'}
              size={36}
              color={isRecording ? text.inverse : primary}
            />
          )}
        </Tappable>
      </View>
      <Text style={styles.hint}>{isRecording ? 'Tap again to stop' : ' '}</Text>
    </View>
  );
}
