import type { StoryQuestion } from '@/api/stories';

import { ConversationQuestion } from './ConversationQuestion';
import { OptionQuestion } from './OptionQuestion';
import type { PanelProps } from './panelProps';
import { PronunciationQuestion } from './PronunciationQuestion';

/** Where the learner answers the question that waits. */
export function AnswerPanel({ question, ...props }: PanelProps<StoryQuestion>) {
  switch (question.question_type) {
    case 'conversation':
      return <ConversationQuestion question={question} {...props} />;
    case 'pronunciation':
      return <PronunciationQuestion question={question} {...props} />;
    default:
      return <OptionQuestion question={question} {...props} />;
  }
}
