/*
 * Builds sentences to be put in order from tiles, some of which are left over. A small helper
 * turns two plain strings into the lists of right words and of offered tiles, so an item reads as
 * one call.
 */
import type { ArrangeWordsItem } from '../exerciseOnlyTypes';

/**
 * Both texts are cut at single blanks, so a double blank would make an empty tile. For aw01 this
 * gives 5 right words and 7 tiles, with "opening" and "are" left over. Sentences go without an end
 * mark, because a tile may hold letters only.
 */
const write = (id: string, hint: string, sentence: string, tiles: string): ArrangeWordsItem => ({
  type: 'arrange_words',
  id,
  hint,
  correctWords: sentence.split(' '),
  shuffledWords: tiles.split(' '),
});

/** No sentence has another order, and no tile that is left over makes a second one. */
export const arrangeWords: readonly ArrangeWordsItem[] = [
  write(
    'aw01',
    'Asking for some fresh air',
    'Could you open the window',
    'the opening you window are Could open',
  ),
  write(
    'aw02',
    'Telling where my sister works',
    'My sister works at a bank',
    'bank works on My a work sister at',
  ),
  write(
    'aw03',
    'Comparing a son and his dad',
    'He is taller than his father',
    'father tall than He then is his taller',
  ),
  write(
    'aw04',
    'Advice for a sick friend',
    'You should see a doctor today',
    'seeing today a You see seen doctor should',
  ),
  write(
    'aw05',
    'Asking for a price in a shop',
    'How much does this shirt cost',
    'costs this cost How do shirt much does',
  ),
  write(
    'aw06',
    'How Mom and Dad first met',
    'My parents met at a party',
    'party on met parents a meets at My',
  ),
  write(
    'aw07',
    'What I saw in the fridge',
    'There was no milk left',
    'milk were left There leave was no',
  ),
  write(
    'aw08',
    'One of her questions to me',
    'She asked me where I lived',
    'where living I asked were She lived me',
  ),
  write(
    'aw09',
    'Grandpa has lost something',
    'He cannot find his glasses',
    'finding glasses his to He find cannot',
  ),
  write(
    'aw10',
    "Praising a friend's cooking",
    'This soup tastes better than mine',
    'than my soup better more This mine tastes',
  ),
];
