import type { AssistantAnswer, AssistantRequest } from '../types';

export function writeAssistantAnswer({ progress }: AssistantRequest): AssistantAnswer {
  const { learnedToday, reviewedToday, learned, streakDays } = progress;
  return {
    text: `今天你学了 ${learnedToday} 个新单词，复习了 ${reviewedToday} 个。到现在一共学过 ${learned} 个单词，连续学习 ${streakDays} 天。`,
    actions: [],
  };
}
