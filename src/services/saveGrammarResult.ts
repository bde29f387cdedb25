import type { OutboxPayloads } from '@/database/outboxOperations';
import { runWriteTransaction } from '@/database/query';
import { writeLearningEvent } from '@/database/statistics';
import type { UserId } from '@/ids';
import { insertOutboxEntry } from '@/sync';

export type GrammarResultKind = 'grammar_lesson' | 'grammar_practice';

/** Keeps the result of a grammar lesson or practice until the server has it, and counts it; gives the outbox entry's id. */
export function saveGrammarResult<Kind extends GrammarResultKind>(
  userId: UserId,
  kind: Kind,
  report: OutboxPayloads[Kind],
): Promise<number> {
  const eventType = report.isMastered ? 'grammar_mastered' : 'grammar_practiced';
  return runWriteTransaction(async (execute) => {
    const entryId = await insertOutboxEntry(execute, userId, kind, report);
    await writeLearningEvent(execute, userId, eventType, report.pointCode, 'grammar');
    return entryId;
  });
}
