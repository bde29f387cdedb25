import type { UserId, WordId } from '@/ids';

import { ENDPOINTS } from './endpoints';
import type { ApiResponse, Http } from './http';
import { buildQuery, pathOf } from './paths';

export interface TodayChallenge {
  /** Year-month-day; sent back with the result. */
  date: string;
  totalQuestions: number;
  /** Seconds for the whole run. */
  timeLimit: number;
  questions: ChallengeQuestion[];
}

export interface ChallengeQuestion {
  /** "meaningChoice", "wordChoice", "listenChoice", "sentenceFill" or a later kind. */
  type: string;
  wordId: WordId;
  word: string;
  meaningCn: string;
  /** May be empty. */
  sentence: string;
  options: string[];
  correctIndex: number;
}

export interface ChallengeStats {
  totalDays: number;
  bestScore: number;
  avgScore: number;
  currentStreak: number;
}

export interface ChallengeRankEntry {
  userId: UserId;
  /** May be empty. */
  nickname: string;
  score: number;
}

export interface ChallengeSubmission {
  date: string;
  score: number;
  correctCount: number;
  totalQuestions: number;
  maxCombo: number;
  /** Whole seconds. */
  duration: number;
}

export interface DailyTaskList {
  daily: DailyTaskItem[];
  weekly: DailyTaskItem[];
  dailyBonus: DailyBonusInfo | null;
}

export interface DailyTaskItem {
  id: string;
  nameZh: string;
  nameEn: string;
  /** A short text, such as an emoji. */
  icon: string;
  currentValue: number;
  targetValue: number;
  isCompleted: boolean;
  isClaimed: boolean;
  xpReward: number;
}

export interface DailyBonusInfo {
  allCompleted: boolean;
  isClaimed: boolean;
  xpReward: number;
}

export interface XpAwardResult {
  /** Whether the claim took effect. */
  success: boolean;
  xpGained: number;
  levelUp: boolean;
  newLevel: number | null;
}

/** The daily challenge, and the tasks of the day and the week. */
export const dailyGoalMethods = (http: Http) => ({
  getDailyChallenge: () => http.get<ApiResponse<TodayChallenge>>(ENDPOINTS.DAILY_CHALLENGE_TODAY),
  submitDailyChallenge: (result: ChallengeSubmission) =>
    http.post<ApiResponse<{ rank: number }>>(ENDPOINTS.DAILY_CHALLENGE_SUBMIT, result),
  /** `myRank` is null until the learner has played. */
  getDailyChallengeLeaderboard: (date?: string) =>
    http.get<ApiResponse<{ leaderboard: ChallengeRankEntry[]; myRank: number | null }>>(
      ENDPOINTS.DAILY_CHALLENGE_LEADERBOARD + buildQuery({ date }),
    ),
  getDailyChallengeStats: () =>
    http.get<ApiResponse<ChallengeStats>>(ENDPOINTS.DAILY_CHALLENGE_MY_STATS),

  getDailyTasks: () => http.get<ApiResponse<DailyTaskList>>(ENDPOINTS.TASKS_DAILY),
  claimTaskReward: (taskId: string) =>
    http.post<ApiResponse<XpAwardResult>>(pathOf(ENDPOINTS.TASKS_CLAIM, taskId, 'claim')),
  claimDailyBonus: () => http.post<ApiResponse<XpAwardResult>>(ENDPOINTS.TASKS_DAILY_BONUS),
});
