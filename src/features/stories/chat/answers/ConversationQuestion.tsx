/*
 * Takes a typed or spoken answer to a conversation question. The hook keeps the text, the voice
 * mode and the last failure, while answerStep decides what is on view: the input bar when open, a
 * progress sign when judging.
 */
import { View } from 'react-native';

import { SpokenChatInput } from '@/chat';
import { SkipQuestion } from '@/quiz/SkipQuestion';
import { useTheme } from '@/theme';

import type { QuestionOf } from '../storyItems';
import { Evaluating } from './Evaluating';
import type { PanelProps } from './panelProps';
import { createStyles } from './styles';
import { useConversationAnswer } from './useConversationAnswer';

export function ConversationQuestion({
  question,
  answerStep,
  practice,
}: PanelProps<QuestionOf<'conversation'>>) {
  const { theme } = useTheme();
  const styles = createStyles(theme);
  // A failure is offered with a way to skip only while the question is open, so it never stands
  // beside a judgement in progress.
  const { failure, bar } = useConversationAnswer(question, practice);
  return (
    <>
      {failure && answerStep === 'open' ? (
        <View style={styles.failure}>
          <SkipQuestion
            reason={failure}
            onAnswer={() => practice.skipQuestion(question)}
            theme={theme}
          />
        </View>
      ) : null}
      {answerStep === 'judging' ? <Evaluating /> : null}
      <SpokenChatInput {...bar} isBarHidden={answerStep !== 'open'} />
    </>
  );
}
