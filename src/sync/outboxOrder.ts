import { findOperation } from '@/database/outboxOperations';
import { safeJsonParse } from '@/safeJsonParse';

import type { OutboxEntry } from './outbox';

type Concern = Pick<OutboxEntry, 'id' | 'op_type' | 'payload'>;

/** What an entry is about: its family and, unless it is about all of that, something in it. */
function describe({ id, op_type, payload }: Concern): [family: string, subject: string | null] {
  const operation = findOperation(op_type);
  if (!operation) return [op_type, String(id)];
  const { family, subject } = operation;
  if (subject === null) return [family, null];
  if (subject === undefined) return [family, `${family} ${id}`];
  const content = safeJsonParse<Record<string, unknown> | null>(payload, null);
  return [family, `${family} ${content?.[subject] ?? id}`];
}

export interface OutboxOrder {
  /** The entry waits, and with it all later ones about the same thing. */
  hold(entry: Concern): void;
  isHeld(entry: Concern): boolean;
}

/**
 * Keeps a retried "add" from undoing the "remove" that came after it. An entry without any tries left
 * holds up the later ones too, since it gets new tries in the next session.
 */
export function createOutboxOrder(waiting: readonly Concern[]): OutboxOrder {
  const oldest = new Map<string, number>();
  const hold = (entry: Concern) => {
    const [family, subject] = describe(entry);
    if (!oldest.has(subject ?? family)) oldest.set(subject ?? family, entry.id);
  };
  waiting.forEach(hold);
  return {
    hold,
    isHeld(entry) {
      const [family, subject] = describe(entry);
      // It settles all that came before, so one entry that always fails can't block it for ever.
      if (subject === null) return false;
      return [subject, family].some((key) => (oldest.get(key) ?? Infinity) < entry.id);
    },
  };
}
