/*
 * Derives a face from a person's index in PEOPLE. Colours come from the index, except that grey
 * hair overrides its palette, and the other features come from looks, so moving somebody in PEOPLE
 * can change their colours.
 */
import type { Face } from '../../pictures';
import { type InventedPerson, PEOPLE } from './people';

const HAIR = ['#2B2523', '#3A2A22', '#1F1B24', '#4A3428', '#2E2A3A'] as const;
const SKIN = ['#F3CFB3', '#EFC3A0', '#E5B48E', '#F7D9C2'] as const;
const SHIRTS = [
  '#6C8EBF',
  '#D98A6A',
  '#7FA67C',
  '#B583B5',
  '#D9B45B',
  '#5F9EA0',
  '#C46F7C',
] as const;
const BACKS = [
  ...['#DDE8F5', '#FBE6D8', '#E1F0E2', '#EFE2F3', '#FCF0CF', '#DCEFEF', '#F8DFE2', '#E6E4F7'],
] as const;

/**
 * The remainder wraps any index into the palette: place 5 asks for skin 15, and 15 % 4 gives entry
 * 3, '#F7D9C2'.
 */
const pick = <Color>(colors: readonly Color[], place: number): Color =>
  colors[place % colors.length]!;

/** The picture of the invented person at this place. */
export function lookOf(place: number): Face {
  // An index outside PEOPLE throws here, because undefined cannot be destructured.
  const { looks }: InventedPerson = PEOPLE[place]!;
  return {
    back: pick(BACKS, place),
    hair: looks.includes('grey') ? '#B9B6B3' : pick(HAIR, place),
    skin: pick(SKIN, place * 3),
    shirt: pick(SHIRTS, place * 2),
    long: looks.includes('long'),
    beard: looks.includes('beard'),
    glasses: looks.includes('glasses'),
  };
}
