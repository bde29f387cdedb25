import type { OutboxPayloads } from '@/database/outboxOperations';
import { runWriteTransaction } from '@/database/query';
import { writeLearningEvent } from '@/database/statistics';
import type { UserId } from '@/ids';
import { insertOutboxEntry } from '@/sync';

export type GrammarResultKind = 'grammar_lesson' | 'grammar_practice';

/** Keeps the result of a grammar lesson or practice until the server has it, and counts it. */
export function saveGrammarResult<Kind extends GrammarResultKind>(
  userId: UserId,
  pointCode: string,
  kind: Kind,
  payload: OutboxPayloads[Kind],
  isMastered: boolean,
): Promise<void> {
  const eventType = isMastered ? 'grammar_mastered' : 'grammar_practiced';
  return runWriteTransaction(async (execute) => {
    await insertOutboxEntry(execute, userId, kind, payload);
    await writeLearningEvent(execute, userId, eventType, pointCode, 'grammar');
  });
}
