import { listOperations, type OutboxFamily } from './outboxOperations';

/**
 * For statements that take over a pulled row, with the word bound as ?2 and the user as ?3: holds while the server
 * hasn't heard of all that the user did here to the word. It must be asked by the writing statement itself: a word
 * that is taken off a list between the question and the write would come back for good.
 */
export const isUnsent = (family: OutboxFamily): string =>
  `EXISTS (SELECT 1 FROM sync_outbox WHERE user_id = ?3 AND op_type IN (${listOperations(family)})
     AND COALESCE(payload ->> 'wordId', ?2) = ?2)`; // clearing a whole list names no word
