/**
 * Scripted chapters that need no server. English texts have their Simplified Chinese beside them, in fields
 * that end in `Zh` or `Translation`, or are called `translation`.
 */

/** Chapters that follow one character. */
export interface ScenarioArc {
  id: string;
  title: string;
  titleZh: string;
  description: string;
  descriptionZh: string;
  characterId: string;
  coverImage: string;
  /** The ids of its chapters, in the order of play. */
  chapters: readonly string[];
}

export interface ScenarioChapter {
  id: string;
  arcId: string;
  /** From 1. */
  chapterNumber: number;
  title: string;
  titleZh: string;
  description: string;
  descriptionZh: string;
  coverImage: string;
  difficulty: string;
  estimatedMinutes: number;
  scenes: readonly ScenarioScene[];
  summary: ScenarioSummary;
}

export interface ScenarioScene {
  id: string;
  title: string;
  titleZh: string;
  steps: readonly ScenarioStep[];
}

/** A `characterId` names who speaks, and so the voice. */
export type ScenarioStep = { id: string } & (
  | { type: 'narration'; text: string; translation: string }
  | { type: 'dialogue'; characterId: string; text: string; translation: string }
  | { type: 'illustration'; image: string; caption?: string }
  | {
      type: 'choice';
      prompt: string;
      promptTranslation: string;
      options: readonly ScenarioOption[];
      correctOptionId: string;
      feedback: ChoiceFeedback;
    }
  | {
      type: 'listening';
      characterId: string;
      audioText: string;
      audioTranslation: string;
      question: string;
      questionTranslation: string;
      options: readonly ScenarioOption[];
      correctOptionId: string;
    }
  | { type: 'read_aloud'; characterId: string; text: string; translation: string }
  | {
      type: 'conversation';
      characterId: string;
      /** What the learner must say. */
      goal: string;
      goalZh: string;
      /** Model answers. */
      hints: readonly string[];
      hintsTranslation: readonly string[];
      maxAttempts: number;
      /** What an acceptable answer contains, and how strictly to judge it. */
      evaluationPrompt: string;
    }
);

export interface ScenarioOption {
  /** "a", "b", "c" in order. */
  id: string;
  text: string;
  translation: string;
}

export interface ChoiceFeedback {
  correct: string;
  correctTranslation: string;
  incorrect: string;
  incorrectTranslation: string;
}

export interface ScenarioSummary {
  keyPhrases: readonly KeyPhrase[];
  scoreDimensions: readonly string[];
}

export interface KeyPhrase {
  phrase: string;
  translation: string;
  example: string;
  exampleTranslation: string;
}
