import type { UserId, WordId } from '@/ids';

/** One dictionary word; its detail fields are JSON text. */
export interface LocalWord {
  id: WordId;
  word: string;
  phoneticUs: string | null;
  phoneticUk: string | null;
  audioUrlUs: string | null;
  audioUrlUk: string | null;
  audioAiExplanationUrl: string | null;
  pos: string | null;
  meaningCn: string;
  meaningEn: string | null;
  level: number | null;
  meanings: string;
  examples: string;
  etymology: string | null;
  collocations: string;
  inflections: string;
  tags: string;
  syncedAt: number;
}

export interface WordMeaning {
  id: string;
  pos: string;
  meaningCn: string;
  meaningEn: string | null;
  exampleEn: string | null;
  exampleCn: string | null;
  orderIndex: number;
  register: string | null;
}

export interface WordExample {
  en: string;
  cn: string;
}

export interface WordEtymology {
  prefix?: string;
  prefixMeaning?: string;
  root?: string;
  rootMeaning?: string;
  suffix?: string;
  suffixMeaning?: string;
  analysis?: string;
}

export interface WordCollocation {
  id: string;
  pattern: string;
  meaningCn?: string;
  /** A list of sentences, or the JSON text of one. */
  examples?: string[] | string;
}

export interface WordInflection {
  id: string;
  inflection: string;
  /** "ai_notes" marks the notes of an AI look-up. */
  type: string;
}

export interface ParsedLocalWord {
  word: LocalWord;
  meanings: WordMeaning[];
  examples: WordExample[];
  etymology: WordEtymology | null;
  collocations: WordCollocation[];
  inflections: WordInflection[];
  tags: string[];
}

export type WordStatus = 'new' | 'learning' | 'learned' | 'mastered';

export interface LocalProgress {
  id: string;
  wordId: WordId;
  userId: UserId;
  status: WordStatus;
  learnedAt: number | null;
  masteredAt: number | null;
  isSkipped: 0 | 1;
  syncedAt: number | null;
  updatedAt: number;
}

export interface WordWithProgress {
  word: LocalWord;
  progress: LocalProgress | null;
}

export interface FavoriteWord {
  id: string;
  wordId: WordId;
  userId: UserId;
  createdAt: number;
  syncedAt: number | null;
}

export interface DifficultWord {
  id: string;
  wordId: WordId;
  userId: UserId;
  wrongCount: number;
  correctCount: number;
  lastWrongAt: number;
  createdAt: number;
  syncedAt: number | null;
}

export interface DifficultWordDetail extends LocalWord {
  wrongCount: number;
  correctCount: number;
  lastWrongAt: number;
}

export interface VocabTestRecord {
  id: string;
  userId: UserId;
  estimatedVocabulary: number;
  totalQuestions: number;
  correctCount: number;
  /** Seconds. */
  duration: number;
  level: string;
  levelDescription: string;
  confidenceLower: number;
  confidenceUpper: number;
  eventTime: number;
  syncStatus: string;
  syncedAt: number | null;
}

export interface VocabTestWord {
  id: WordId;
  word: string;
  meaningCn: string;
  pos?: string;
  phoneticUs?: string;
  /** The word's frequency band, 1 to 25. */
  level: number;
}

export interface LibraryInfo {
  tag: string;
  wordCount: number;
}
