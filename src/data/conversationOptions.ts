import { CEFR_LEVEL_COLORS } from './colors';

/** The voices of what the application itself says. */
export const SYSTEM_VOICE = { EN: 'taozi', ZH: 'annie' } as const;

export const DIFFICULTY_LEVELS = [
  { value: 'starter', cefr: 'A1', vocab: '500-1000', color: CEFR_LEVEL_COLORS.A1 },
  { value: 'elementary', cefr: 'A2', vocab: '2k-3k', color: CEFR_LEVEL_COLORS.A2 },
  { value: 'cet4', cefr: 'B1', vocab: '4k-5k', color: CEFR_LEVEL_COLORS.B1 },
  { value: 'cet6', cefr: 'B2', vocab: '5.5k-6.5k', color: CEFR_LEVEL_COLORS.B2 },
  { value: 'ielts7_tem8', cefr: 'C1', vocab: '8k-10k', color: CEFR_LEVEL_COLORS.C1 },
  { value: 'native', cefr: 'C2', vocab: '10k+', color: CEFR_LEVEL_COLORS.C2 },
] as const;

export const ENGLISH_VARIANTS = [
  { value: 'american', flagCode: 'US' },
  { value: 'british', flagCode: 'GB' },
] as const;

export const CONVERSATION_STYLES = [
  { value: 'formal', iconName: 'work' },
  { value: 'casual', iconName: 'groups' },
  { value: 'slang', iconName: 'record-voice-over' },
] as const;

/** What a talk without a given situation bears in place of a scenario's id. */
export const FREE_CONVERSATION_SCENARIO_ID = 'free_conversation';
