/*
 * Works out where a learner stands and what to do next. getLearningPath collects totals, the
 * vocabulary estimate and today's counts, derives the phase from them and passes the counts on to
 * recommend, which puts test, review, new words and practices in order. Days are local date
 * strings, and the current time comes from server.now().
 */
import type { LearningPathData, PathRecommendation } from '@/api/exams';
import type { UserId } from '@/ids';
import { DAY_MS, getLocalDateString, parseLocalDate } from '@/localDate';

import { DAILY_GOALS } from './content/goals';
import { PHASES, PRACTICE_STEPS } from './content/learningPath';
import type { ServerContext } from './context';
import { dailyStats, vocabularyTests } from './learning';
import { periodOf } from './periods';
import { countReviewed, getPractices } from './practices';
import { getLevel, getXp } from './rewards';
import { getTotals, words } from './totals';

/** Where a learner stands, and what would help most now. */
export function getLearningPath(server: ServerContext, userId: UserId): LearningPathData {
  const { learned, mastered, streakDays } = getTotals(server, userId);
  const today = getLocalDateString(server.now());
  const estimatedVocabulary = getVocabulary(server, userId);
  // The estimate may be missing or lower than what has been learned, so the larger number counts:
  // 2900 and 12 give 2900.
  const size = Math.max(estimatedVocabulary ?? 0, learned);
  // Finds the first phase that begins above size; the one before it is the current phase. With no
  // such phase, -1 picks the last. PHASES must ascend by from and its first entry must begin at 0,
  // or a small size would give index -1 and land in the last phase.
  const next = PHASES.findIndex(({ from }) => from > size);
  const phase = PHASES.at(next < 0 ? -1 : next - 1)!;
  const stats = {
    learned: countLearned(server, userId, today),
    reviewed: countReviewed(server, userId, today),
  };
  return {
    phase: phase.name,
    level: getLevel(getXp(server, userId)).level,
    phaseProgress: Math.min(100, Math.floor(((size - phase.from) / phase.words) * 100)),
    totalLearned: learned,
    totalMastered: mastered,
    streakDays,
    ...(estimatedVocabulary && { estimatedVocabulary }),
    todayStats: stats,
    dailyGoals: DAILY_GOALS,
    weeklyActivity: listWeek(server).map(
      (day) => countLearned(server, userId, day) + countReviewed(server, userId, day),
    ),
    recommendations: recommend(server, userId, stats, estimatedVocabulary !== undefined),
  };
}

const countLearned = ({ store }: ServerContext, userId: UserId, day: string): number =>
  store.ofUser(userId, dailyStats)[day]?.learnedCount ?? 0;

/** By the latest test. */
function getVocabulary({ store }: ServerContext, userId: UserId): number | undefined {
  // Object.values makes a new array, so sorting leaves the stored table as it is. Without a test
  // the result is undefined, which the caller reads as not tested.
  const tests = Object.values(store.ofUser(userId, vocabularyTests));
  const latest = tests.sort((a, b) => Number(b.eventTime) - Number(a.eventTime))[0];
  return latest && Number(latest.estimatedVocabulary);
}

function listWeek(server: ServerContext): string[] {
  // The week runs from Monday and includes the days still to come, which count as 0 while they
  // have no records.
  const monday = parseLocalDate(periodOf('week', server.now()).from).getTime();
  return Array.from({ length: 7 }, (_, index) => getLocalDateString(monday + index * DAY_MS));
}

/** The most useful first: the application's first page shows the first that it can open. */
function recommend(
  server: ServerContext,
  userId: UserId,
  done: LearningPathData['todayStats'],
  isTested: boolean,
): PathRecommendation[] {
  const { toReview } = words.of(server, userId);
  // Falls below zero once the goal is passed: a goal of 10 with 12 learned gives -2. The texts and
  // the order therefore test for more than 0.
  const newWords = DAILY_GOALS.newWords - done.learned;
  const test: PathRecommendation = {
    type: 'vocabulary_test',
    reason: 'Find out how many words you know',
    reasonZh: '测一测你认识多少单词',
    targetRoute: 'VocabularyTest',
  };
  const review: PathRecommendation = {
    type: 'word_review',
    reason:
      toReview === 1 ? 'One word is ready to review' : `${toReview} words are ready to review`,
    reasonZh: `${toReview} 个单词已到复习时间`,
    targetRoute: 'Practice',
  };
  const learn: PathRecommendation = {
    type: 'word_learn',
    reason:
      newWords > 0
        ? `${newWords} more new ${newWords === 1 ? 'word' : 'words'} to reach today's goal`
        : "Today's goal is reached. Fancy a few more?",
    reasonZh:
      newWords > 0 ? `再学 ${newWords} 个新词，完成今日目标` : '今日目标已完成，还能再学几个',
    targetRoute: 'LevelMap',
  };
  const isReviewOpen = done.reviewed < DAILY_GOALS.review && toReview > 0;
  // The two conditions for learn are opposites, so it appears exactly once and the list is never
  // empty. Review likewise comes early or late but not twice, and is missing when no word waits.
  return [
    ...(isTested ? [] : [test]),
    ...(isReviewOpen ? [review] : []),
    ...(newWords > 0 ? [learn] : []),
    ...recommendPractices(server, userId),
    ...(newWords > 0 ? [] : [learn]),
    ...(!isReviewOpen && toReview > 0 ? [review] : []),
  ];
}

const PRACTICES_SHOWN = 2;

/** Practices not done today, each day beginning with another. */
function recommendPractices(server: ServerContext, userId: UserId): PathRecommendation[] {
  const today = getLocalDateString(server.now());
  const done = getPractices(server, userId, today);
  // The day number modulo the number of steps moves the start on by one each day. With four steps,
  // day 19795 begins at index 3 and the next day at 0.
  const first = Math.floor(parseLocalDate(today).getTime() / DAY_MS) % PRACTICE_STEPS.length;
  // Finished practices are dropped before the cut, so the next in turn moves up; the list is
  // shorter when fewer than two are left.
  return [...PRACTICE_STEPS.slice(first), ...PRACTICE_STEPS.slice(0, first)]
    .filter(({ type }) => !done.includes(type))
    .slice(0, PRACTICES_SHOWN);
}
