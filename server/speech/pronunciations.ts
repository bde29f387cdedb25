import { existsSync, readFileSync } from 'node:fs';

import { findWord } from '../dictionary';
import { engineThread } from './engineThread';

export const MODEL = '/usr/share/pocketsphinx/model/en-us';
export const DICTIONARY = `${MODEL}/cmudict-en-us.dict`;

/** Sounds are written in ARPAbet without stress, in lower case: "sh iy p". */
export type Phones = readonly string[];

/** All that the recogniser can tell apart. */
export const SOUNDS =
  'aa ae ah ao aw ay b ch d dh eh er ey f g hh ih iy jh k l m n ng ow oy p r s sh t th uh uw v w y z zh'.split(
    ' ',
  );

/** What the synthesiser writes for a sound, where it isn't one ARPAbet code alone. */
const IPA: Record<string, string> = {
  ...{ ɑː: 'aa', ɑ: 'aa', ɒ: 'aa', a: 'aa', æ: 'ae', ʌ: 'ah', ə: 'ah', ɐ: 'ah', ɔː: 'ao', ɔ: 'ao' },
  ...{ oː: 'ao', aʊ: 'aw', aɪ: 'ay', ɛ: 'eh', e: 'eh', ɜː: 'er', ɜ: 'er', ɚ: 'er', eɪ: 'ey' },
  ...{ ɪ: 'ih', i: 'iy', iː: 'iy', oʊ: 'ow', əʊ: 'ow', o: 'ow', ɔɪ: 'oy', ʊ: 'uh', u: 'uw' },
  ...{ uː: 'uw', b: 'b', tʃ: 'ch', d: 'd', ð: 'dh', f: 'f', ɡ: 'g', g: 'g', h: 'hh', dʒ: 'jh' },
  ...{ k: 'k', l: 'l', m: 'm', n: 'n', ŋ: 'ng', p: 'p', ɹ: 'r', r: 'r', s: 's', ʃ: 'sh', t: 't' },
  ...{ ɾ: 't', ʔ: 't', θ: 'th', v: 'v', w: 'w', j: 'y', z: 'z', ʒ: 'zh' },
};

/** "/ˈæpəl/" is "ae p ah l"; signs without a sound of their own are passed over. */
export function ipaToPhones(ipa: string): string[] {
  const phones: string[] = [];
  for (let at = 0; at < ipa.length;) {
    const length = [2, 1].find((size) => Object.hasOwn(IPA, ipa.slice(at, at + size)));
    if (length) phones.push(IPA[ipa.slice(at, at + length)]!);
    at += length ?? 1;
  }
  return phones;
}

interface Dictionary {
  /** Every way to say a word, the usual one first. */
  ways: Map<string, Phones[]>;
  /** The words that sound like this; keys as in "sh iy p". */
  wordsOf: Map<string, string[]>;
}
let dictionary: Dictionary | undefined;

function readDictionary(): Dictionary {
  if (dictionary) return dictionary;
  if (!existsSync(DICTIONARY)) return { ways: new Map(), wordsOf: new Map() }; // it may come yet
  dictionary = { ways: new Map(), wordsOf: new Map() };
  const lines = readFileSync(DICTIONARY, 'utf8').split('\n');
  for (const line of lines) {
    const [entry = '', ...codes] = line.toLowerCase().trim().split(/\s+/);
    const word = entry.replace(/\(\d+\)$/, '');
    if (codes.length === 0) continue;
    dictionary.ways.set(word, [...(dictionary.ways.get(word) ?? []), codes]);
    const sound = codes.join(' ');
    dictionary.wordsOf.set(sound, [...(dictionary.wordsOf.get(sound) ?? []), word]);
  }
  return dictionary;
}

const RARE_FROM_BAND = 15;

/** The most usual word that sounds like this; names and what no learner meets are left out. */
export function wordThatSounds(phones: Phones): string | undefined {
  const words = readDictionary().wordsOf.get(phones.join(' ')) ?? [];
  const known = words.flatMap((word) => {
    const band = findWord(word)?.entry.band;
    return band === undefined || band >= RARE_FROM_BAND ? [] : [{ word, band }];
  });
  return known.sort((a, b) => a.band - b.band)[0]?.word;
}

/** Every accepted way to say each word. A word that no dictionary holds is read by rule. */
export async function pronounce(words: readonly string[]): Promise<Phones[][]> {
  const { ways } = readDictionary();
  return Promise.all(
    words.map(async (word) => {
      const known = ways.get(word.toLowerCase().replaceAll('’', "'"));
      if (known) return known;
      const read = await engineThread.transcribe(word);
      return [read.flat().flatMap(ipaToPhones)];
    }),
  );
}
