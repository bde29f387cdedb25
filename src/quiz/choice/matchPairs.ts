export interface Matching {
  /** The English item that waits for its Chinese. */
  chosen: string | null;
  matched: readonly string[];
  /** Two items that don't belong together, while they show it. */
  wrong: { left: string; right: string } | null;
}

export type MatchingStep = { side: 'left' | 'right'; id: string } | 'endFlash';

export const UNMATCHED: Matching = { chosen: null, matched: [], wrong: null };

/** Items are matched by the id of their pair: two may have the same text. */
export function matchPairs(state: Matching, step: MatchingStep): Matching {
  const { chosen, matched } = state;
  if (step === 'endFlash') return { chosen: null, matched, wrong: null };
  if (matched.includes(step.id)) return state;
  if (step.side === 'left') return { chosen: step.id, matched, wrong: null };
  if (chosen === null) return state;
  return step.id === chosen
    ? { chosen: null, matched: [...matched, chosen], wrong: null }
    : { chosen, matched, wrong: { left: chosen, right: step.id } };
}
