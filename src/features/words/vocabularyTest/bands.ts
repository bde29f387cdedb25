import { VOCABULARY_LEVELS } from '@/services/vocabularyTest';

export interface Band {
  level: string;
  description: string;
  /** Such as "3.5k": the size at which the band ends. */
  label: string;
  barHeight: number;
  state: 'reached' | 'current' | 'ahead';
}

/** The bars of the result's chart, lowest band first; `level` names the learner's own. */
export const listBands = (size: number, level: string): Band[] =>
  VOCABULARY_LEVELS.map((band) => ({
    level: band.level,
    description: band.description,
    label: `${(band.max / 1000).toFixed(1).replace('.0', '')}k`,
    barHeight: Math.max(8, (band.max / 15000) * 60),
    state: band.level === level ? 'current' : band.min <= size ? 'reached' : 'ahead',
  }));
