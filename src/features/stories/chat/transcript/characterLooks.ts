/**
 * Maps the name of a speaker to a colour and an emoji through one fixed table, with a fallback for
 * speakers that the table lacks.
 */
interface CharacterLook {
  color: string;
  emoji: string;
}

/**
 * Shared by two keys of the table, an id and a written name, so that both spellings look the same.
 */
const MR_JOHNSON: CharacterLook = { color: '#5E5CE6', emoji: '👨‍🏫' };

/** How a speaker is drawn; the scripts name those who aren't characters of the application by their names. */
const LOOKS: Readonly<Record<string, CharacterLook | undefined>> = {
  mia: { color: '#FF9500', emoji: '👧' },
  mr_johnson: MR_JOHNSON,
  'Mr Johnson': MR_JOHNSON,
  alex: { color: '#4A90D9', emoji: '🧑‍🦱' },
  emma: { color: '#E85D75', emoji: '👩' },
  margaret: { color: '#FF6B81', emoji: '👵' },
  sophie: { color: '#AF52DE', emoji: '💁‍♀️' },
  mike: { color: '#34C759', emoji: '💪' },
  jack: { color: '#FF453A', emoji: '🎸' },
  oliver: { color: '#5E5CE6', emoji: '🎩' },
  Zoe: { color: '#00A3A3', emoji: '👱‍♀️' },
  Noah: { color: '#4A90D9', emoji: '👦' },
  Leo: { color: '#34C759', emoji: '🧒' },
  'Ms Lee': { color: '#AF52DE', emoji: '👩‍🏫' },
  'Ms Rossi': { color: '#FF453A', emoji: '👩‍🦱' },
  'Mrs Murphy': { color: '#5E5CE6', emoji: '👩‍🦳' },
  Dan: { color: '#FF9500', emoji: '👨' },
  user: { color: '#7C5CFC', emoji: '🧑' },
};

/**
 * The key must match exactly, case included: 'Zoe' is found, but 'zoe' gets the colour passed as
 * otherwise and the plain bust emoji.
 */
export const getCharacterLook = (character: string, otherwise: string): CharacterLook =>
  LOOKS[character] ?? { color: otherwise, emoji: '👤' };
