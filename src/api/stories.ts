import { ENDPOINTS } from './endpoints';
import { type ApiResponse, type Http, IN_BACKGROUND, type RequestMetadata } from './http';
import { pathOf } from './paths';

/** One character's story line. */
export interface StoryLine {
  id: string;
  characterId: string;
  title: string;
  description: string;
  difficulty: string;
  totalEpisodes: number;
  themeColor: string;
  emoji: string;
  imageUrl?: string | null;
  unlockCondition?: string | null;
  episodes: StoryEpisode[];
  chapters?: StoryLineChapter[];
}

export interface StoryEpisode {
  episodeId: string;
  /** From 1. */
  episodeNumber: number;
  title: string;
  titleZh: string;
  imageUrl?: string | null;
  isPublished: boolean;
}

export interface StoryLineChapter {
  id: string;
  chapterNumber: number;
  /** The episode numbers that belong to it, both ends included. */
  episodeFrom: number;
  episodeTo: number;
  title: string;
  titleZh: string;
  imageUrl?: string | null;
}

export interface EpisodeProgress {
  episodeId: string;
  /** "unlocked", "in_progress" or "completed"; anything else counts as locked. */
  status: string;
  stars?: number;
  grade?: string;
}

/** By the id of the story line; a line without an entry has no progress. */
export type StoryProgress = Partial<Record<string, EpisodeProgress[]>>;

export interface EpisodeConfig {
  episode_id: string;
  title: string;
  title_zh?: string;
  title_audio_url?: string | null;
  script: StoryScriptLine[];
  learning_points: LearningPoint[];
  next_episode_hook?: string;
}

export interface LearningPoint {
  id: string;
  /** "expression" or "slang"; anything else counts as vocabulary. */
  category: string;
  english: string;
  chinese: string;
  audioUrl?: string | null;
}

export type StoryScriptLine =
  | {
      type: 'narrator';
      text: string;
      text_zh?: string;
      /** Read where `text_zh` is missing. */
      translation?: string;
      audioUrl?: string | null;
    }
  | {
      type: 'dialogue';
      /** A character's id or name. */
      character: string;
      line: string;
      line_zh?: string;
      /** Read where `line_zh` is missing. */
      translation?: string;
      audioUrl?: string | null;
    }
  | StoryQuestion;

export type StoryQuestion = { type: 'question' } & (
  | {
      question_type: 'conversation';
      goal: string;
      goal_zh?: string;
      goal_description?: string;
      expected_answer: string;
      hint?: string;
      hint_zh?: string;
    }
  | {
      question_type: 'choice';
      prompt: string;
      prompt_zh?: string;
      options: StoryOption[];
      explanation: string;
      explanation_zh?: string;
    }
  | { question_type: 'pronunciation'; sentence: string }
  | { question_type: 'listening'; prompt: string; prompt_zh?: string; options: StoryOption[] }
);

export interface StoryOption {
  text: string;
  correct: boolean;
}

export interface StoryAnswer {
  /** The question's place in the script, from 0. */
  scriptIndex: number;
  questionType: StoryQuestion['question_type'];
  correct: boolean;
  /** Of a conversation 0 to 10, of a pronunciation 0 to 100, otherwise missing. */
  score?: number;
}

export interface EvaluationRequest {
  goal: string;
  /** The goal itself when the question has none. */
  goal_description: string;
  expected_answer: string;
  user_answer: string;
  difficulty_level: 'cet4';
}

export interface ConversationEvaluation {
  achieved: boolean;
  /** 0 to 10. */
  score: number;
  feedback: string;
  corrections?: { original: string; corrected: string }[];
  highlights?: unknown[];
  summary?: string;
}

/**
 * Story lines and their episodes. Unlike the others these complete with the envelope's `data`,
 * and with nothing when the reply has none.
 */
export const storyMethods = (http: Http) => {
  const dataOf = async <Data>(reply: Promise<ApiResponse<Data>>) => (await reply).data;

  return {
    getStoryList: (metadata?: RequestMetadata) =>
      dataOf(http.get<ApiResponse<StoryLine[]>>(ENDPOINTS.STORY_LIST, { metadata })),
    getStoryProgress: () => dataOf(http.get<ApiResponse<StoryProgress>>(ENDPOINTS.STORY_PROGRESS)),
    updateStoryProgress: (progress: {
      episodeId: string;
      status: 'completed';
      stars: number;
      answers: StoryAnswer[];
    }) => dataOf(http.post<ApiResponse>(ENDPOINTS.STORY_PROGRESS, progress, IN_BACKGROUND)),
    getEpisodeConfig: (episodeId: string) =>
      dataOf(http.get<ApiResponse<EpisodeConfig>>(pathOf(ENDPOINTS.STORY_EPISODES, episodeId))),
    evaluateConversation: (request: EvaluationRequest) =>
      dataOf(http.post<ApiResponse<ConversationEvaluation>>(ENDPOINTS.STORY_EVALUATE, request)),
  };
};
