import { toUsualMarks } from '@/toUsualMarks';

/** A typed text as the dictionary writes it: without anything around the word. */
export const toDictionaryForm = (text: string): string =>
  toUsualMarks(text).replace(/^[^\p{L}\p{N}]+|[^\p{L}\p{N}]+$/gu, '');
