/*
 * Picks the panel that fits the type of the waiting question and passes the answer step and the
 * practice on unchanged.
 */
import type { StoryQuestion } from '@/api/stories';

import { ConversationQuestion } from './ConversationQuestion';
import { ChoiceQuestion, ListeningQuestion } from './OptionQuestion';
import type { PanelProps } from './panelProps';
import { PronunciationQuestion } from './PronunciationQuestion';

/** Where the learner answers the question that waits. */
export function AnswerPanel({ question, ...props }: PanelProps<StoryQuestion>) {
  // Each case narrows the question to its own type. There is no default: another type at run time
  // gives undefined, which draws nothing.
  switch (question.question_type) {
    case 'conversation':
      return <ConversationQuestion question={question} {...props} />;
    case 'pronunciation':
      return <PronunciationQuestion question={question} {...props} />;
    case 'choice':
      return <ChoiceQuestion question={question} {...props} />;
    case 'listening':
      return <ListeningQuestion question={question} {...props} />;
  }
}
