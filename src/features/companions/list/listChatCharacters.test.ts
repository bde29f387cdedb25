import type { Character } from '@/api';

import { listChatCharacters } from './listChatCharacters';

test('characters to chat with are unlocked unless their story line has a condition', () => {
  const characters = ['mia', 'mike', 'margaret', 'newcomer', 'taozi'].map(
    (id) => ({ id, roles: [id === 'taozi' ? 'reading_teacher' : 'conversation'] }) as Character,
  );
  const list = listChatCharacters(characters, [
    { characterId: 'mike', unlockCondition: 'any:5' },
    { characterId: 'margaret', unlockCondition: 'any:10' },
    { characterId: 'mia', unlockCondition: '' },
  ]);
  expect(
    list.map(({ character, isUnlocked, unlockConditionKey, emoji }) => [
      character.id,
      isUnlocked,
      unlockConditionKey,
      emoji,
    ]),
  ).toEqual([
    ['mia', true, undefined, '🎒'],
    ['mike', false, 'unlockMike', '💪'],
    ['margaret', false, undefined, '☕'],
    ['newcomer', true, undefined, '💬'],
  ]);
});
