import { apiClient } from '@/api';
import type { ConversationEvaluation } from '@/api/stories';

import type { QuestionOf } from './storyItems';

/** What the server makes of an answer in free words; a reply without a judgement is a failure, too. */
export async function evaluateAnswer(
  { goal, goal_description, expected_answer }: QuestionOf<'conversation'>,
  user_answer: string,
): Promise<ConversationEvaluation> {
  const evaluation = await apiClient.evaluateConversation({
    ...{ goal, goal_description: goal_description || goal, expected_answer },
    ...{ user_answer, difficulty_level: 'cet4' },
  });
  if (typeof evaluation?.score !== 'number') throw new Error('no evaluation');
  return evaluation;
}
