/*
 * Turns the loose draft of the setup form into a choice that is sure to be complete.
 */
import type { Scenario } from '@/navigation/records';

/** What the conversation shall be about. */
export type ModeChoice =
  | { mode: 'free' }
  | { mode: 'scenario'; scenarioType: 'predefined'; scenario: Scenario }
  | { mode: 'scenario'; scenarioType: 'custom'; aiRole: string; scenarioDesc: string };

export const ROLE_LENGTH = 20;
export const SCENARIO_LENGTH = 50;
/**
 * Counts the text as typed, blanks included: ten blanks and a letter pass, ten blanks alone fail
 * the trim test.
 */
const SHORTEST_SCENARIO = 10;

export interface ModeDraft {
  mode: ModeChoice['mode'] | null;
  scenarioType: 'predefined' | 'custom';
  scenario: Scenario | null;
  aiRole: string;
  scenarioDesc: string;
}

/** Null while something is still missing. Texts stay as they were typed. */
export function toModeChoice(draft: ModeDraft): ModeChoice | null {
  const { mode, scenarioType, scenario, aiRole, scenarioDesc } = draft;
  // A null mode comes back as null, and 'free' gives `{ mode: 'free' }` whatever the other fields
  // hold.
  if (mode !== 'scenario') return mode && { mode };
  if (scenarioType === 'predefined') return scenario && { mode, scenarioType, scenario };
  const isComplete =
    aiRole.trim() !== '' && scenarioDesc.trim() !== '' && scenarioDesc.length >= SHORTEST_SCENARIO;
  return isComplete ? { mode, scenarioType, aiRole, scenarioDesc } : null;
}
