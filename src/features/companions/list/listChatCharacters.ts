import type { Character, StoryLine } from '@/api';
import {
  CHARACTER_EMOJIS,
  CHARACTER_THEME_COLORS,
  UNLOCK_CONDITIONS,
  type UnlockCondition,
} from '@/data/characters';

export interface ChatCharacter {
  character: Character;
  themeColor: string;
  emoji: string;
  isUnlocked: boolean;
  /** Says how a locked one is unlocked. */
  unlockConditionKey?: UnlockCondition;
}

const conditions: Readonly<Record<string, UnlockCondition | undefined>> = UNLOCK_CONDITIONS;

/** Whom the learner can chat with; who has no story line, or one without a condition, is unlocked. */
export const listChatCharacters = (
  characters: readonly Character[],
  storyLines: readonly Pick<StoryLine, 'characterId' | 'unlockCondition'>[],
): ChatCharacter[] =>
  characters
    .filter(({ roles }) => roles.includes('conversation'))
    .map((character) => ({
      character,
      themeColor: CHARACTER_THEME_COLORS[character.id] ?? '#7C5CFC',
      emoji: CHARACTER_EMOJIS[character.id] ?? '💬',
      isUnlocked: !storyLines.find(({ characterId }) => characterId === character.id)
        ?.unlockCondition,
      unlockConditionKey: conditions[character.id],
    }));
