/*
 * Describes what is exchanged about words and builds the requests for it on the `http` passed in.
 * Each method sends one request and keeps nothing, so paging, caching and merging are left to the
 * caller. Ids go into the path or the body, search text into an encoded query string. Reports of
 * progress, favourites and difficult words carry `IN_BACKGROUND`. Several replies name no data
 * type, so their callers have to establish the shape themselves.
 */
import type { WordId } from '@/ids';

import { ENDPOINTS } from './endpoints';
import { type ApiResponse, type Http, IN_BACKGROUND } from './http';
import { buildQuery, pathOf } from './paths';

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

/**
 * Flat, with room for one prefix, one root and one suffix. `WordExplanationRequest` takes lists of
 * roots and affixes, so this cannot be passed on unchanged.
 */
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

/** A missing list hides nothing: the dictionary's own value stays. */
export interface WordDetails {
  id: WordId;
  phoneticUs?: string | null;
  phoneticUk?: string | null;
  /** The names of these two differ from those of a stored word. */
  audioUsUrl?: string | null;
  audioUkUrl?: string | null;
  audioAiExplanationUrl?: string | null;
  meanings?: WordMeaning[];
  examples?: WordExample[];
  etymology?: WordEtymology | null;
  collocations?: WordCollocation[];
  inflections?: WordInflection[];
  tags?: string[];
}

interface PracticeBase {
  explanation?: string;
}
/**
 * Every kind of practice but `usage_judge`, which has `isCorrect` in place of an answer text.
 */
interface AnsweredPractice extends PracticeBase {
  answer: string;
}
/**
 * Shared by `fill_blank`, `scene_choice` and `collocation_choice`.
 */
interface SentencePractice extends AnsweredPractice {
  sentence: string;
  sentenceCn: string;
  options: string[];
}

/** One practice item about one word. A blank is a run of five or more underscores. */
export type WordPractice =
  | ({ type: 'fill_blank' } & SentencePractice)
  | ({
      /**
       * Has no `options`: the answer is not picked from a list that comes with the item.
       */
      type: 'complete_translation';
      sentenceCn: string;
      sentenceWithBlank: string;
    } & AnsweredPractice)
  | ({
      type: 'read_respond';
      /** The word stands between two pairs of asterisks. */
      sentence: string;
      questionText?: string;
      /** Read where `questionText` is empty. */
      question?: string;
      options: string[];
    } & AnsweredPractice)
  | ({ type: 'scene_choice'; scene: string } & SentencePractice)
  | ({ type: 'collocation_choice' } & SentencePractice)
  | ({
      type: 'usage_judge';
      sentence: string;
      sentenceCn: string;
      targetWord: string;
      isCorrect: boolean;
      /**
       * Optional, so it can be missing even where `isCorrect` is false.
       */
      correctSentence?: string;
    } & PracticeBase);

/**
 * `meanings` is a list even when `meaning` is null. Check `wordId` for null before handing it to a
 * method that takes a `WordId`.
 */
export interface AiWordLookup {
  text: string;
  found: boolean;
  lemma: string | null;
  phonetic: string | null;
  partOfSpeech: string | null;
  meaning: string | null;
  meanings: { pos: string; definition: string }[];
  notes: string | null;
  source: string | null;
  wordId: WordId | null;
  audioUrlUs: string | null;
  audioUrlUk: string | null;
}

/** The three single scores run from 0 to 10. */
export interface SentenceEvaluation {
  grammarScore: number;
  usageScore: number;
  naturalScore: number;
  /**
   * The range given above is for the three single scores and does not speak of this one.
   */
  overallScore: number;
  feedback: string;
  improvedSentence: string;
}

/** What a generated explanation is made from. */
export interface WordExplanationRequest {
  word: string;
  phonetic: string;
  /**
   * `WordMeaning` has null for a missing English meaning. Null does not fit here, so the field has
   * to be left out instead.
   */
  meanings: { pos: string; meaningCn: string; meaningEn?: string }[];
  examples: WordExample[];
  /** Their patterns. */
  collocations: string[];
  etymology?: {
    roots: { root: string; meaning: string }[];
    affixes: { affix: string; type: 'prefix' | 'suffix'; meaning: string }[];
  };
}

/**
 * The results stand beside `success`, not under `data`, so `unwrapReply` would find nothing in
 * this reply.
 */
export interface WordExplanationReply {
  success: boolean;
  explanation?: string;
  audioUrl?: string;
  error?: string;
}

/** Words, the learner's progress with them, favourites and difficult words. */
export const wordMethods = (http: Http) => ({
  getWordsForLearning: (tag: string, limit = 10) =>
    http.get<ApiResponse>(ENDPOINTS.WORDS_LEARN, { params: { tag, limit } }),
  // Unlike the batch below, this does not promise `WordDetails` in its type.
  getWordDetail: (wordId: WordId) => http.get<ApiResponse>(pathOf(ENDPOINTS.WORDS_DETAIL, wordId)),
  // The ids go in the body, so a long list does not lengthen the URL.
  getWordDetailsBatch: (ids: readonly WordId[]) =>
    http.post<ApiResponse<WordDetails[]>>(ENDPOINTS.WORDS_DETAILS_BATCH, { ids }, IN_BACKGROUND),
  getWordTags: () => http.get<ApiResponse>(ENDPOINTS.WORDS_TAGS),
  getTodayWords: (tag: string, limit = 10) =>
    http.get<ApiResponse>(ENDPOINTS.WORDS_TODAY, { params: { tag, limit } }),
  // Gives one page; the caller moves `offset` on. With the default limit, the calls for three
  // pages pass 0, 100 and 200.
  downloadWords: (tag: string, offset = 0, limit = 100) =>
    http.get<ApiResponse>(ENDPOINTS.WORDS_DOWNLOAD, { params: { tag, offset, limit } }),

  markWordLearned: (wordId: WordId) =>
    http.post<unknown>(ENDPOINTS.WORDS_PROGRESS_LEARNED, { wordId }, IN_BACKGROUND),
  markWordMastered: (wordId: WordId, isSkipped: boolean) =>
    http.post<unknown>(ENDPOINTS.WORDS_PROGRESS_MASTERED, { wordId, isSkipped }, IN_BACKGROUND),

  getFavorites: () => http.get<ApiResponse>(ENDPOINTS.WORDS_FAVORITES),
  getFavoriteCount: () => http.get<ApiResponse>(ENDPOINTS.WORDS_FAVORITES_COUNT),
  checkFavorite: (wordId: WordId) =>
    http.get<ApiResponse>(pathOf(ENDPOINTS.WORDS_FAVORITES_CHECK, wordId)),
  // Adding and removing share an endpoint: the id is in the body of a POST here, and in the path
  // of the DELETE below.
  addFavorite: (wordId: WordId) =>
    http.post<unknown>(ENDPOINTS.WORDS_FAVORITES, { wordId }, IN_BACKGROUND),
  removeFavorite: (wordId: WordId) =>
    http.delete<unknown>(pathOf(ENDPOINTS.WORDS_FAVORITES, wordId), IN_BACKGROUND),

  getDifficultWords: () => http.get<ApiResponse>(ENDPOINTS.WORDS_DIFFICULT),
  getDifficultCount: () => http.get<ApiResponse>(ENDPOINTS.WORDS_DIFFICULT_COUNT),
  // Repeated calls are not merged: calling this twice for one answer reports two wrong answers.
  recordWrongAnswer: (wordId: WordId) =>
    http.post<unknown>(ENDPOINTS.WORDS_DIFFICULT_WRONG, { wordId }, IN_BACKGROUND),
  recordCorrectAnswer: (wordId: WordId) =>
    http.post<unknown>(ENDPOINTS.WORDS_DIFFICULT_CORRECT, { wordId }, IN_BACKGROUND),
  removeDifficultWord: (wordId: WordId) =>
    http.delete<unknown>(pathOf(ENDPOINTS.WORDS_DIFFICULT_REMOVE, wordId), IN_BACKGROUND),
  // No word is named, and the endpoint alone sets this apart from removing a single word.
  clearAllDifficultWords: () =>
    http.delete<unknown>(ENDPOINTS.WORDS_DIFFICULT_CLEAR, IN_BACKGROUND),

  /** A word may be missing from the reply, or have an empty list. Without a server the device makes its own. */
  getWordPracticesBatch: (wordIds: readonly WordId[], questionsPerWord = 3) =>
    http.post<ApiResponse<Partial<Record<WordId, WordPractice[]>>>>(
      ENDPOINTS.WORDS_PRACTICES_BATCH,
      { wordIds, questionsPerWord },
      IN_BACKGROUND,
    ),
  // The text is encoded as in web forms: "give up" is sent as `?text=give+up`. An empty text is
  // not dropped but sent as `?text=`, since `buildQuery` leaves out only null and undefined.
  lookupWord: (text: string) =>
    http.get<ApiResponse<AiWordLookup>>(ENDPOINTS.WORDS_LOOKUP + buildQuery({ text })),
  // The scores are the reply itself, without an envelope around them, so there is no `success` to
  // check.
  evaluateSentence: (request: {
    word: string;
    wordId: WordId;
    meaningCn: string;
    sentence: string;
  }) => http.post<SentenceEvaluation>(ENDPOINTS.WORDS_SENTENCE_CHALLENGE, request),
  /** The card that asks says itself what went wrong. */
  generateWordExplanation: (request: WordExplanationRequest) =>
    http.post<WordExplanationReply>(ENDPOINTS.CHAT_WORD_EXPLANATION, request, {
      metadata: { skipErrorToast: true },
    }),
});
