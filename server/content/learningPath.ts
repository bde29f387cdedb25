/*
 * Sets out the vocabulary phases of the learning path and the activities offered next to word
 * study. The phases join up, each later one starting where the one before it ends: 2000 + 1500 =
 * 3500, so a learner with 3500 known words is already intermediate. Changing the size of one phase
 * means moving the start of those after it.
 */
import type { LearningPathData, PathRecommendation } from '@/api/exams';

import type { Practice } from '../practices';

/** From how many known words on a learner is in each phase, and how many words it holds. */
export const PHASES: readonly { name: LearningPathData['phase']; from: number; words: number }[] = [
  { name: 'beginner', from: 0, words: 2000 },
  { name: 'elementary', from: 2000, words: 1500 },
  { name: 'intermediate', from: 3500, words: 3000 },
  { name: 'upper_intermediate', from: 6500, words: 3500 },
  { name: 'advanced', from: 10_000, words: 10_000 },
];

/**
 * type has to satisfy both PathRecommendation and Practice, so a step for anything that is not a
 * practice does not compile. The list is not checked the other way round: a Practice without a
 * step raises no error.
 */
type PracticeStep = PathRecommendation & { type: Practice };

/** What there is to practise beside words. */
export const PRACTICE_STEPS: readonly PracticeStep[] = [
  {
    type: 'conversation',
    reason: 'Pick a scene and say a few sentences',
    reasonZh: '挑个场景，开口说几句英语',
    targetRoute: 'ConversationList',
  },
  {
    type: 'reading',
    reason: 'Read a short article',
    reasonZh: '挑一篇短文读一读',
    targetRoute: 'ReadingList',
  },
  {
    type: 'listening',
    reason: 'Listen to a short text and write it down',
    reasonZh: '听一段短文，把它写下来',
    targetRoute: 'ListeningList',
  },
  {
    type: 'pronunciation',
    reason: "Practice a sound until it's clear",
    reasonZh: '挑一个音标，把它读准',
    targetRoute: 'PhonemePractice',
  },
  {
    type: 'diary',
    reason: 'Tell your day in a few sentences',
    reasonZh: '用几句英语说说今天',
    targetRoute: 'SpeakingDiary',
  },
  {
    type: 'story',
    reason: 'Play a part in an English story',
    reasonZh: '走进一集英语故事',
    targetRoute: 'StoryList',
  },
];
