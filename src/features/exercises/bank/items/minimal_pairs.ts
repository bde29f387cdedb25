/*
 * Builds ten listening contrasts, each a pair of English words that sound nearly alike.
 */
import type { MinimalPairsItem } from '../exerciseOnlyTypes';

/**
 * Derives options from the two words, so the choices cannot drift from targetWord and pairWord:
 * write('min01', 'feel', 'fill') gives options ['feel', 'fill'], with the target first.
 */
const write = (id: string, targetWord: string, pairWord: string): MinimalPairsItem => ({
  type: 'minimal_pairs',
  id,
  targetWord,
  pairWord,
  options: [targetWord, pairWord],
});

export const minimalPairs: readonly MinimalPairsItem[] = [
  write('min01', 'feel', 'fill'),
  write('min02', 'man', 'men'),
  write('min03', 'cut', 'cat'),
  write('min04', 'full', 'fool'),
  write('min05', 'late', 'light'),
  write('min06', 'think', 'sink'),
  write('min07', 'van', 'fan'),
  write('min08', 'glass', 'grass'),
  write('min09', 'wing', 'win'),
  write('min10', 'chair', 'share'),
];
