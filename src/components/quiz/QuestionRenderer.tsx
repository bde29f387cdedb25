import type { ComponentType } from 'react';
import { ScrollView } from 'react-native';

import type { QuestionType, QuizQuestion } from '@/services/quiz';
import { useTheme } from '@/theme';

import { createStyles } from './questionStyles';
import type { CheckedViewProps } from './viewProps';

interface QuestionRendererProps extends Pick<
  CheckedViewProps,
  'isAnswered' | 'onAnswer' | 'submitRef' | 'onSubmitReady'
> {
  question: QuizQuestion;
}

const VIEWS: { [Type in QuestionType]?: ComponentType<CheckedViewProps<Type>> } = {};

/** Draws a question with the view of its type; the host places its check button below. */
export function QuestionRenderer({ question, ...answering }: QuestionRendererProps) {
  const { theme } = useTheme();
  const styles = createStyles(theme);
  // The type says which view fits the body, which the compiler can't follow.
  const QuestionView = VIEWS[question.type] as ComponentType<CheckedViewProps> | undefined;
  return (
    <ScrollView
      key={question.question.id}
      style={styles.questionSection}
      contentContainerStyle={CONTENT}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    >
      {QuestionView ? (
        <QuestionView question={question.question} {...answering} styles={styles} theme={theme} />
      ) : null}
    </ScrollView>
  );
}

const CONTENT = { flexGrow: 1 };
