/*
 * Runs an adaptive vocabulary test: after each answer it estimates the learner's ability anew and
 * picks the next word from the frequency band that suits it. A session object carries all the
 * state. The caller starts one, then alternates getNextQuestion and recordResponse until the first
 * gives null; calculateResult and getProgress only read the session and work at any time. The test
 * ends after the maximum of questions, once the estimate is precise enough, or when no unused word
 * is left near the wanted band.
 */
import {
  type CATResult,
  getDistractorMeanings,
  getWordForVocabularyTest,
  type VocabTestWord,
} from '@/database';
import { findVocabularyLevel } from '@/database/vocabularyLevels';
import {
  bncLevelToDifficulty,
  calculateStandardError,
  CAT_CONFIG,
  estimateTheta,
  listBandsAround,
  selectOptimalBncLevel,
  thetaToVocabulary,
} from '@/database/vocabularyModel';
import type { WordId } from '@/ids';
import { createLog } from '@/log';
import { shuffleArray } from '@/shuffleArray';
import { twoDigits } from '@/twoDigits';

export { getVocabularyLevelInfo, VOCABULARY_LEVELS } from '@/database/vocabularyLevels';
export { CAT_CONFIG } from '@/database/vocabularyModel';
export type { CATResult } from '@/database';

const log = createLog('VocabularyTestService');

/** How far from the wanted band a word may be when that band has run out. */
const WIDEST_SEARCH = 5;
/**
 * Letters go to the shuffled texts by position. A question can't have more texts than there are
 * letters here.
 */
const OPTION_IDS = ['A', 'B', 'C', 'D'] as const;

type OptionId = (typeof OPTION_IDS)[number];

export interface CATOption {
  id: OptionId;
  text: string;
  isCorrect: boolean;
}

export interface CATQuestion {
  /** The word's id. */
  id: WordId;
  word: string;
  phoneticUs?: string;
  pos?: string;
  meaningCn: string;
  bncLevel: number;
  difficulty: number;
  options: CATOption[];
  correctOptionId: OptionId;
}

export interface CATResponse {
  questionId: WordId;
  word: string;
  bncLevel: number;
  difficulty: number;
  /** "SKIP": the learner doesn't know the word. */
  selectedOptionId: string;
  isCorrect: boolean;
  /** Milliseconds. */
  responseTime: number;
  /**
   * The ability estimate with this answer included.
   */
  thetaAfter: number;
}

/** One running test. It belongs to the screen that started it; the functions below change it in place. */
export interface CATSession {
  startTime: number;
  /**
   * Counts answered questions, not asked ones: it moves in recordResponse, so it is 0 while the
   * first question is on the screen.
   */
  currentQuestionIndex: number;
  questions: CATQuestion[];
  responses: CATResponse[];
  /**
   * Filled when a question is handed out, not when it is answered, so an unanswered word doesn't
   * come back either.
   */
  usedWordIds: Set<WordId>;
  theta: number;
  /**
   * Infinity until the first answer.
   */
  standardError: number;
  totalCorrect: number;
  totalWrong: number;
  /**
   * Sum of the difficulties of all answered questions. It must grow together with the two
   * counters, because estimateTheta takes the sum and the counts as one set.
   */
  difficultySum: number;
  currentEstimate: number;
  isComplete: boolean;
}

export interface CATProgress {
  currentQuestion: number;
  minQuestions: number;
  maxQuestions: number;
  currentEstimate: number;
  theta: number;
  standardError: number;
  canFinishEarly: boolean;
  /**
   * Share of the maximum, so 20 answers out of 80 give 25. A test that ends early stops below 100.
   */
  progressPercent: number;
}

export async function initVocabTestSession(): Promise<CATSession> {
  return {
    startTime: Date.now(),
    currentQuestionIndex: 0,
    questions: [],
    responses: [],
    usedWordIds: new Set(),
    theta: CAT_CONFIG.initialTheta,
    standardError: Infinity,
    totalCorrect: 0,
    totalWrong: 0,
    difficultySum: 0,
    currentEstimate: thetaToVocabulary(CAT_CONFIG.initialTheta),
    isComplete: false,
  };
}

export const initCATSession = initVocabTestSession;

/** The next question, or null when the test is over. After a failure the session is as it was. */
export async function getNextQuestion(session: CATSession): Promise<CATQuestion | null> {
  // Checked before the search, so a finished test makes no query.
  const isOver = session.responses.length >= CAT_CONFIG.maxQuestions || canFinishEarly(session);
  const word = isOver ? null : await findWord(session);
  if (!word) {
    session.isComplete = true;
    return null;
  }
  const question = await createQuestion(word, session.usedWordIds);
  // The session changes only after both queries have succeeded. Marking the word as used any
  // earlier would lose it when the distractors can't be read.
  session.questions.push(question);
  session.usedWordIds.add(word.id);
  return question;
}

/**
 * Both conditions must hold: a small error after few answers doesn't end the test, nor do many
 * answers with a large error.
 */
function canFinishEarly({ responses, standardError }: CATSession): boolean {
  return responses.length >= CAT_CONFIG.minQuestions && standardError < CAT_CONFIG.seThreshold;
}

async function findWord({ theta, usedWordIds }: CATSession): Promise<VocabTestWord | null> {
  // The first band with an unused word wins, so the order that listBandsAround gives decides which
  // neighbour is tried first.
  for (const band of listBandsAround(selectOptimalBncLevel(theta), WIDEST_SEARCH)) {
    const word = await getWordForVocabularyTest(band, [...usedWordIds]);
    if (word) return word;
  }
  return null;
}

async function createQuestion(
  { level, ...word }: VocabTestWord,
  usedWordIds: ReadonlySet<WordId>,
): Promise<CATQuestion> {
  const { meaningCn } = word;
  // The word itself is added by hand, since it enters usedWordIds only after its question is
  // complete.
  const excluded = [...usedWordIds, word.id];
  // The right meaning goes along because options are told apart by text: a distractor with the
  // same text would count as correct too.
  const distractors = await getDistractorMeanings(level, excluded, word.pos, meaningCn);
  const texts = shuffleArray([meaningCn, ...distractors]);
  return {
    ...word,
    bncLevel: level,
    difficulty: bncLevelToDifficulty(level),
    options: texts.map((text, i) => ({
      id: OPTION_IDS[i]!,
      text,
      isCorrect: text === meaningCn,
    })),
    correctOptionId: OPTION_IDS[texts.indexOf(meaningCn)]!,
  };
}

/** Scores an answer: the letter of an option, or "SKIP". */
export function recordResponse(
  session: CATSession,
  questionId: string,
  selectedOptionId: string,
  responseTime: number,
): void {
  // Answer each question once; a second call with the same id is counted as a further answer.
  const question = session.questions.find(({ id }) => id === questionId);
  if (!question) {
    log.warn('题目未找到:', questionId);
    return;
  }
  const { word, bncLevel, difficulty } = question;
  // "SKIP" equals no letter and so counts as wrong, like a wrong option.
  const isCorrect = selectedOptionId === question.correctOptionId;
  if (isCorrect) session.totalCorrect++;
  else session.totalWrong++;
  session.difficultySum += difficulty;

  // Taken from the counters because this answer isn't in responses yet; its length would be one
  // too small here.
  const answered = session.totalCorrect + session.totalWrong;
  const theta = estimateTheta(session.difficultySum, answered, session.totalCorrect);
  session.responses.push({
    questionId: question.id,
    word,
    bncLevel,
    difficulty,
    selectedOptionId,
    isCorrect,
    responseTime,
    thetaAfter: theta,
  });
  session.theta = theta;
  // Must follow the push above, so that the error covers this answer's difficulty as well.
  session.standardError = calculateStandardError(
    theta,
    session.responses.map((response) => response.difficulty),
  );
  session.currentEstimate = thetaToVocabulary(theta);
  session.currentQuestionIndex++;
}

export function calculateResult(session: CATSession): CATResult {
  const { theta, standardError, responses, totalCorrect } = session;
  // Rounded to hundreds: 8249 becomes 8200. The level is looked up with the rounded number, so the
  // two agree in the result.
  const estimatedVocabulary = Math.round(thetaToVocabulary(theta) / 100) * 100;
  const { level, description } = findVocabularyLevel(estimatedVocabulary);
  // 1.96 standard errors to each side make a 95% interval under a normal distribution: an error of
  // 0.2 gives a margin of 0.392. Before the first answer the margin is infinite and the bounds
  // fall on the ends of the scale.
  const margin = 1.96 * standardError;
  return {
    estimatedVocabulary,
    theta,
    standardError,
    confidenceInterval: {
      lower: thetaToVocabulary(theta - margin),
      upper: thetaToVocabulary(theta + margin),
    },
    totalQuestions: responses.length,
    totalCorrect,
    accuracy: responses.length === 0 ? 0 : totalCorrect / responses.length,
    vocabularyLevel: level,
    levelDescription: description,
    testDuration: Date.now() - session.startTime,
    responseHistory: responses.map(({ bncLevel, isCorrect, thetaAfter }, i) => ({
      questionIndex: i + 1,
      bncLevel,
      isCorrect,
      thetaAfter,
    })),
  };
}

export function getProgress(session: CATSession): CATProgress {
  const { minQuestions, maxQuestions } = CAT_CONFIG;
  return {
    currentQuestion: session.currentQuestionIndex,
    minQuestions,
    maxQuestions,
    currentEstimate: session.currentEstimate,
    theta: session.theta,
    standardError: session.standardError,
    canFinishEarly: canFinishEarly(session),
    progressPercent: (session.currentQuestionIndex / maxQuestions) * 100,
  };
}

/** "2分05秒". */
export function formatDuration(durationMs: number): string {
  // Whole seconds only: 59,999 ms gives 59 seconds, not a minute.
  const seconds = Math.floor(durationMs / 1000);
  return `${Math.floor(seconds / 60)}分${twoDigits(seconds % 60)}秒`;
}
