import type { WordPractice } from '@/api/words';
import { DELICATE_WORDS } from '@/data/delicateWords';
import { makeSentencePractices } from '@/services/quiz/sentencePractices';
import { sharesGloss } from '@/sharesGloss';
import { shuffleArray } from '@/shuffleArray';

import type { WordWithSentences } from '../tools/words/readDictionary';
import { getWrittenPractices } from './content/wordPractices';
import { loadDictionary, toWordDetails } from './dictionary';

const WRONG_ANSWERS = 3;
/** Rarer words would give themselves away as wrong answers. */
const COMMON_BANDS = 5;
/** There are only a few articles to choose from. */
const ENOUGH_ALIKE = 30;

/** Items about one word, each of another kind as far as its data allows. */
export function makePractices(
  entry: WordWithSentences,
  count: number,
  random: () => number,
): WordPractice[] {
  const others = findOthers(entry, random);
  const wrong = {
    words: others.map((other) => other.word),
    meanings: others.map((other) => other.meaningCn),
  };
  const { word, meaningCn } = entry;
  const { meanings = [], collocations = [] } = toWordDetails(entry);
  const taught = { word, meaningCn, meanings, collocations };
  const possible = [
    ...getWrittenPractices(entry, random),
    ...makeSentencePractices(taught, wrong, random),
    ...makeCollocationChoice(entry, random),
  ];
  return shuffleArray(possible, random).slice(0, count);
}

/** By their part of speech. */
type WordGroups = ReadonlyMap<string, WordWithSentences[]>;

/** The words that `isFit` lets through, without those that no one should be asked about. */
export function groupWords(isFit: (entry: WordWithSentences) => boolean): WordGroups {
  const groups = new Map<string, WordWithSentences[]>();
  for (const entry of loadDictionary().words.values()) {
    if (!isFit(entry) || DELICATE_WORDS.includes(entry.id)) continue;
    const { pos } = entry.meanings[0]!;
    const group = groups.get(pos);
    if (group) group.push(entry);
    else groups.set(pos, [entry]);
  }
  return groups;
}

let commonWords: WordGroups | null = null;

export const getCommonWords = (): WordGroups =>
  (commonWords ??= groupWords(
    ({ band, libraries }) => band <= COMMON_BANDS && libraries.length > 0,
  ));

const NAME = /^[A-Z]/;

/**
 * Words of the same kind that mean something else: two that share a sign may mean the same. `isFit` may refuse more.
 * A name is no wrong answer about a common word: its capital would give it away.
 * They come from the common words unless others are given.
 */
export function findOthers(
  entry: WordWithSentences,
  random: () => number,
  isFit: (other: WordWithSentences) => boolean = () => true,
  groups = getCommonWords(),
): WordWithSentences[] {
  const { pos } = entry.meanings[0]!;
  const alike = groups.get(pos) ?? [];
  const pool = alike.length >= ENOUGH_ALIKE ? alike : groups.get('n.')!;
  const signs = new Set(
    entry.meanings
      .map(({ cn }) => cn)
      .join('')
      .replaceAll('的', ''),
  );
  const found = new Set<WordWithSentences>();
  for (let tries = 0; found.size < WRONG_ANSWERS && tries < 100; tries++) {
    const other = pool[Math.floor(random() * pool.length)]!;
    const isAlike =
      [...other.meaningCn.replaceAll('；', '')].some((sign) => signs.has(sign)) ||
      [...found].some(({ meaningCn }) => sharesGloss(meaningCn, other.meaningCn));
    const isOddName = NAME.test(other.word) && !NAME.test(entry.word);
    if (other !== entry && !isAlike && !isOddName && isFit(other)) found.add(other);
  }
  return [...found];
}

/** For a word with a set phrase that stands as it is in one of its sentences. */
function makeCollocationChoice(entry: WordWithSentences, random: () => number): WordPractice[] {
  const { collocations, sentences } = entry;
  for (const { pattern, cn } of shuffleArray(collocations, random))
    for (const sentence of sentences) {
      const start = sentence.en.toLowerCase().indexOf(pattern.toLowerCase());
      if (start <= 0) continue;
      const options = [pattern, ...findOtherPhrases(entry, pattern, random)];
      if (options.length <= WRONG_ANSWERS) continue;
      return [
        {
          type: 'collocation_choice',
          sentence: `${sentence.en.slice(0, start)}_____${sentence.en.slice(start + pattern.length)}`,
          sentenceCn: sentence.cn,
          answer: pattern,
          options: shuffleArray(options, random),
          explanation: `${pattern}：${cn}`,
        },
      ];
    }
  return [];
}

/** Phrases of as many words, of other words of the same kind. */
function findOtherPhrases(
  entry: WordWithSentences,
  pattern: string,
  random: () => number,
): string[] {
  const pool = getCommonWords().get(entry.meanings[0]!.pos) ?? [];
  const length = pattern.split(' ').length;
  const found = new Set<string>();
  for (let tries = 0; found.size < WRONG_ANSWERS && tries < 300; tries++) {
    const other = pool[Math.floor(random() * pool.length)];
    const phrase = other?.collocations.find(
      (one) => one.pattern.split(' ').length === length && !one.pattern.includes(entry.word),
    );
    if (phrase && other !== entry) found.add(phrase.pattern);
  }
  return [...found];
}
