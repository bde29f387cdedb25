import type { WordId } from '@/ids';

/** What each type of question holds besides its type and id. */
interface Contents {
  meaning_choice: Choice & { sentence: string; highlightWord?: string };
  /** `audio` is the text that is spoken. */
  listen_choice: Choice & { audio: string };
  matching_pairs: { pairs: readonly MatchingPair[] };
  /** The sentence has BLANK where the answer belongs. */
  fill_blank: Choice & { sentence: string; explanation?: string };
  complete_translation: { sentenceCn: string; sentenceEn: string; answer: string; hint?: string };
  /** Joined, `correctParts` are the word. */
  word_puzzle: {
    parts: readonly PuzzlePart[];
    correctParts: readonly string[];
    word: string;
    meaningCn: string;
  };
  read_respond: Choice & { sentence: string; highlightWord: string };
  perfect_pronunciation: {
    targetWord: string;
    phonetic: string;
    weakPhonemes: readonly string[];
    exampleSentence: string;
    tips: string;
  };
  sentence_shuffle: {
    sentenceCn: string;
    correctWords: readonly string[];
    /** May hold words that don't belong to the sentence. */
    shuffledWords: readonly string[];
  };
  /** `words` are offered to build the answer from. */
  translation: {
    sentenceCn: string;
    answer: string;
    acceptableAnswers?: readonly string[];
    words?: readonly string[];
  };
  read_aloud: Sentence;
  dictation: Sentence & { words?: readonly string[] };
  listen_repeat: Sentence;
}

interface Choice {
  options: readonly string[];
  /** One of the options. */
  answer: string;
}

interface Sentence {
  sentence: string;
  sentenceCn: string;
}

export interface MatchingPair {
  id: string;
  english: string;
  chinese: string;
}

export interface PuzzlePart {
  id: string;
  text: string;
  isDistractor: boolean;
}

/** Stands in a sentence where the answer belongs. */
export const BLANK = '_____';

export type QuestionType = keyof Contents;

/** The content of one question; `QuestionBody<'dictation'>` is that of one type. */
export type QuestionBody<Type extends QuestionType = QuestionType> = {
  [One in Type]: { type: One; id: string } & Contents[One];
}[Type];

/** One item of a quiz. Other features may ask with bodies of their own. */
export interface QuizQuestion<Body extends { type: string } = QuestionBody> {
  type: Body['type'];
  question: Body;
  /** The word that the answer counts for. */
  wordId: WordId;
  word: string;
}
