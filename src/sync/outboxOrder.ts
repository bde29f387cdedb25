import type { WordId } from '@/ids';
import { safeJsonParse } from '@/safeJsonParse';

import type { OutboxEntry } from './outbox';

type Concern = Pick<OutboxEntry, 'id' | 'op_type' | 'payload'>;

/** "favorite", "difficult", "word" or "vocab". */
const familyOf = ({ op_type }: Concern) => op_type.slice(0, op_type.indexOf('_'));

/** What an entry is about: entries about different things may overtake each other. */
function subjectOf(entry: Concern): string {
  if (entry.op_type === 'difficult_clear') return familyOf(entry);
  const wordId = safeJsonParse<{ wordId?: WordId } | null>(entry.payload, null)?.wordId;
  return `${familyOf(entry)} ${wordId ?? entry.id}`;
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
    const subject = subjectOf(entry);
    if (!oldest.has(subject)) oldest.set(subject, entry.id);
  };
  waiting.forEach(hold);
  return {
    hold,
    isHeld(entry) {
      // It settles all that came before, so one entry that always fails can't block it for ever.
      if (entry.op_type === 'difficult_clear') return false;
      return [subjectOf(entry), familyOf(entry)].some(
        (subject) => (oldest.get(subject) ?? Infinity) < entry.id,
      );
    },
  };
}
