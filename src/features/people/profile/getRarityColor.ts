/**
 * Maps a rarity name to a hex colour, with grey for names not listed.
 */
const COLORS: Record<string, string> = {
  legendary: '#FF6B00',
  epic: '#A855F7',
  rare: '#3B82F6',
};

/**
 * Looking only at own keys keeps inherited names such as "toString" from being returned as
 * colours.
 */
export const getRarityColor = (rarity: string): string =>
  Object.hasOwn(COLORS, rarity) ? COLORS[rarity]! : '#6B7280';
