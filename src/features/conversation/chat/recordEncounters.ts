import type { LearnedWordRef } from '@/chat';
import { recordEncounter } from '@/database/wordEncounters';
import type { UserId } from '@/ids';
import { createLog } from '@/log';

const log = createLog('useChatSession');

/** Notes every word that occurs in the text, also inside a longer one. */
export function recordEncounters(
  userId: UserId,
  text: string,
  learnedWords: readonly LearnedWordRef[],
): void {
  const heard = text.toLowerCase();
  for (const { wordId, word } of learnedWords) {
    if (!heard.includes(word.toLowerCase())) continue;
    recordEncounter(userId, wordId, 'conversation', text).catch((error) =>
      log.error('recordEncounter failed:', error),
    );
  }
}
