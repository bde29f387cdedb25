import type {
  ConversationEvaluation,
  StoryAnswer,
  StoryOption,
  StoryQuestion,
  StoryScriptLine,
} from '@/api/stories';
import type { AlignedWord } from '@/audio';

export interface LearnerLine {
  type: 'learner';
  line: string;
  /** Where it can be heard, if it was spoken. */
  voiceUri: string | undefined;
  /** Of a sentence that was read aloud. */
  pronunciationWords: readonly AlignedWord[] | undefined;
}

/** What an answer was worth; whoever wants to know more opens it. */
export interface StoryEvaluation {
  type: 'evaluation';
  questionType: StoryAnswer['questionType'];
  /** Of a conversation 0 to 10, of a pronunciation 0 to 100. */
  score?: number;
  correct: boolean;
  correctAnswer?: string;
  feedback?: string;
  corrections?: ConversationEvaluation['corrections'];
}

export type StoryTranscriptItem = StoryScriptLine | LearnerLine | StoryEvaluation;

export type QuestionOf<Kind extends StoryQuestion['question_type']> = Extract<
  StoryQuestion,
  { question_type: Kind }
>;

const QUESTION_KINDS: Record<StoryQuestion['question_type'], true> = {
  ...{ conversation: true, choice: true, pronunciation: true, listening: true },
};

/** A newer server may send lines that this application can't play. */
export const canPlay = (line: StoryScriptLine): boolean =>
  line.type === 'question'
    ? Object.hasOwn(QUESTION_KINDS, line.question_type)
    : line.type === 'narrator' || line.type === 'dialogue';

export const getRightOption = (options: readonly StoryOption[]): string =>
  options.find(({ correct }) => correct)?.text ?? '';
