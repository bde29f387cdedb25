import type { AssistantAction } from '@/api/companion';
import type { ConversationEvaluation } from '@/api/stories';
import type { SentenceEvaluation, WordExplanationRequest } from '@/api/words';
import type { ConversationStyle, DifficultyLevel, EnglishVariant } from '@/navigation/records';

/**
 * Every answer that needs understanding. All functions answer always: what a language model can't do in time,
 * or when there is none, is answered from written texts and by rule.
 */
export interface Mind {
  /** The partner's next words; without turns the first ones. */
  chat(request: ChatRequest): Promise<ChatReply>;
  /** What was wrong in something the learner wrote or said, and how good it was. */
  review(request: ReviewRequest): Promise<Review>;
  translate(text: string, to: 'zh' | 'en'): Promise<Translation>;
  /** A short spoken lesson in Chinese. */
  explainWord(word: WordExplanationRequest): Promise<string>;
  /** What is worth knowing about a sentence of a book, to be read aloud after its translation; may be empty. */
  explainSentence(sentence: TranslatedSentence): Promise<string>;
  /** A sentence written to practise one word. */
  scoreSentence(request: SentenceRequest): Promise<SentenceEvaluation>;
  correctDiary(request: DiaryRequest): Promise<DiaryCorrection>;
  /** The study assistant, who knows the learner's numbers. */
  assist(request: AssistantRequest): Promise<AssistantAnswer>;
  /** Whether an answer reaches the goal of a story's or scene's question. */
  judgeAnswer(request: AnswerRequest): Promise<ConversationEvaluation>;
  /** The next words of an adventure's character, and what the learner has reached so far. */
  playAdventure(request: AdventureRequest): Promise<AdventureAnswer>;
  /** In Chinese, why the right answer of an exercise is right. */
  explainExercise(request: ExerciseRequest): Promise<string>;
}

export interface Turn {
  from: 'learner' | 'partner';
  text: string;
}

/** Who talks with the learner: a character, somebody in a situation, or a character who plays a part in one. */
export interface Partner {
  characterId?: string;
  scene?: { id?: string; role: string; situation: string };
  level: DifficultyLevel;
  variant: EnglishVariant;
  style: ConversationStyle;
}

/** What a partner keeps of a learner when the chat itself is cleared. Plain JSON; start with `{}`. */
export interface Memory {
  name?: string;
  /** "pet": "a cat called Mimi" */
  facts?: Record<string, string>;
}

export interface ChatRequest {
  partner: Partner;
  /** The whole chat, oldest first; the learner's newest words stand last. */
  turns: readonly Turn[];
  memory: Memory;
  /** Words learned lately, to be used where they fit. */
  learnedWords?: readonly string[];
}

export interface ChatReply {
  text: string;
  /** Written for this text, never word by word. */
  translation: string;
  /** To be kept for the next time. */
  memory: Memory;
}

export interface ReviewRequest {
  text: string;
  /** What the learner answers, when that matters: an answer to something else scores lower. */
  question?: string;
  level?: DifficultyLevel;
}

export interface Mistake {
  original: string;
  corrected: string;
  /** In Chinese. */
  reason: string;
}

export interface Review {
  /** The whole text in right English. */
  corrected: string;
  mistakes: Mistake[];
  /** What to mend, for the learner, in Chinese; null when there is nothing to say. */
  tips: string | null;
  /** 0 to 10. */
  score: number;
}

export interface Translation {
  translation: string;
  /** What is worth learning in the text, in Chinese. */
  notes?: string;
  /** Put together word by word from the dictionary, in the order of the original. */
  isLiteral?: boolean;
}

export interface TranslatedSentence {
  en: string;
  zh: string;
}

export interface SentenceRequest {
  word: string;
  meaningCn: string;
  sentence: string;
}

export interface DiaryRequest {
  topic: string;
  text: string;
}

export interface DiaryCorrection {
  correction: string;
  suggestion: string;
  /** 0 to 10. */
  score: number;
}

export interface AssistantRequest {
  message: string;
  turns: readonly Turn[];
  /** What the server knows of the learner now. */
  progress: StudyProgress;
  /** Of the application's texts, and so of the answer. */
  language: 'en' | 'zh-CN';
}

export interface StudyProgress {
  learnedToday: number;
  reviewedToday: number;
  learned: number;
  mastered: number;
  streakDays: number;
  /** Those answered wrong most often, first. */
  difficultWords: readonly string[];
  /** Learned longest ago and not yet mastered, first. */
  dueWords: readonly string[];
}

export interface AssistantAnswer {
  text: string;
  /** Buttons under the answer. */
  actions: readonly AssistantAction[];
}

export interface AnswerRequest {
  goal: string;
  expectedAnswer: string;
  answer: string;
}

export interface AdventureRequest {
  /** One of `content/adventures.ts`. */
  title: string;
  objectives: readonly string[];
  /** The whole conversation, oldest first; the learner's newest words stand last. */
  turns: readonly Turn[];
}

export interface AdventureAnswer {
  text: string;
  /** The places of the objectives reached, in any order. */
  reached: readonly number[];
}

export interface ExerciseRequest {
  /** The whole item, as the application has it. */
  question: Readonly<Record<string, unknown>>;
  isCorrect: boolean;
}
