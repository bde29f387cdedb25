/*
 * What each answer panel receives, generic so that a panel accepts only its own kind of question.
 */
import type { StoryQuestion } from '@/api/stories';

import type { StoryPractice, StoryPracticeState } from '../createStoryPractice';

export interface PanelProps<Question extends StoryQuestion> {
  question: Question;
  answerStep: StoryPracticeState['answerStep'];
  practice: StoryPractice;
}
