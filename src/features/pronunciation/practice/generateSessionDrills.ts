/*
 * Builds the drills of one session from a sound's word list and its minimal pairs. The pairs of
 * the confusable sounds go into one shuffled pool, from which the same-or-different drills draw
 * first and the identify drills carry on; the speaking drills come from the word list instead.
 * Without confusable sounds the session is speaking only, and with confusable sounds but no usable
 * pairs it is null. Randomness goes through the function passed in, so a seeded one makes a
 * session repeatable.
 */
import type { WordVoice } from '@/data/phonemes';
import type { MinimalPair, Phoneme, PhonemeWord } from '@/data/phonemeRecords';
import { shuffleArray } from '@/shuffleArray';

interface DrillBase {
  id: string;
  /**
   * The record that was handed in, not a symbol, so a session keeps the data it was built with.
   */
  targetPhoneme: Phoneme;
  confusablePhoneme: Phoneme | null;
}

/** Two words are heard: is it the same one? */
export interface SameDifferentDrill extends DrillBase {
  type: 'same_different';
  word1: PhonemeWord;
  word2: PhonemeWord;
  isSame: boolean;
  contrastInfo: { phoneme1: string; phoneme2: string };
  voice1: WordVoice;
  voice2: WordVoice;
}

/** One word is heard: which of two is it? */
export interface ListenIdentifyDrill extends DrillBase {
  type: 'listen_identify';
  playWord: PhonemeWord;
  /** The trained sound that is in it. */
  playPhoneme: string;
  options: { word: string; phonetic: string; phonemeSymbol: string }[];
  /**
   * The place in options after they were put in random order, 0 or 1.
   */
  correctIndex: number;
}

/** The learner says a word. */
export interface SpeakDrill extends DrillBase {
  type: 'speak';
  word: PhonemeWord;
}

export type PhonemeDrill = SameDifferentDrill | ListenIdentifyDrill | SpeakDrill;

export interface SessionDrills {
  drills: PhonemeDrill[];
  /** The first sound that the target is set against. */
  confusablePhoneme: Phoneme | null;
}

/**
 * A pair together with the two sounds it sets apart, because the pool mixes pairs of several
 * confusable sounds.
 */
interface PoolEntry {
  pair: MinimalPair;
  target: Phoneme;
  confusable: Phoneme;
}
type Random = () => number;

const SPOKEN_ONLY = 10;

/** The better a sound is known, the more there is to say and the less to hear. */
function getDrillCounts(masteryLevel: string) {
  // An unknown level falls to the default, as 'none' does. The sums are 10, 10 and 10 at most;
  // fewer speaking drills come out when the sound has fewer words.
  switch (masteryLevel) {
    case 'advanced':
    case 'mastered':
      return { sdCount: 2, liCount: 2, speakCount: 6 };
    case 'intermediate':
      return { sdCount: 2, liCount: 3, speakCount: 5 };
    default:
      return { sdCount: 3, liCount: 3, speakCount: 4 };
  }
}

/** The drills of one practice, first to hear and then to say; null when there are no pairs to tell apart. */
export function generateSessionDrills(
  target: Phoneme,
  getPhoneme: (symbol: string) => Phoneme | undefined,
  masteryLevel = 'none',
  random: Random = Math.random,
): SessionDrills | null {
  // The server may leave these out.
  const { confusableWith = [], minimalPairs = {}, words } = target;
  if (confusableWith.length === 0) {
    // A short list is gone through three times, each round shuffled by itself. Four words give 12,
    // cut to 10; three words give only 9.
    const rounds = words.length >= SPOKEN_ONLY ? 1 : 3;
    const spoken = Array.from({ length: rounds }, () => shuffleArray(words, random)).flat();
    return {
      drills: toSpeakDrills(spoken.slice(0, SPOKEN_ONLY), target, null),
      confusablePhoneme: null,
    };
  }
  const pool = shuffleArray(
    confusableWith.flatMap((symbol): PoolEntry[] => {
      // A symbol without a record adds nothing to the pool, and neither does one without pairs.
      const confusable = getPhoneme(symbol);
      return confusable
        ? (minimalPairs[symbol] ?? []).map((pair) => ({ pair, target, confusable }))
        : [];
    }),
    random,
  );
  if (pool.length === 0) return null;
  // Both assertions hold because the pool isn't empty: at least one symbol has a record and pairs.
  // This follows the order of confusableWith, not the shuffled pool, so single drills may name
  // another sound.
  const confusablePhoneme = getPhoneme(
    confusableWith.find((symbol) => getPhoneme(symbol) && minimalPairs[symbol]?.length)!,
  )!;
  const { sdCount, liCount, speakCount } = getDrillCounts(masteryLevel);
  // Wraps round when the pairs run out. With 4 pairs and 3 drills of each kind, the first kind
  // takes places 0, 1, 2 and the second 3, 0, 1. An empty pool would give undefined, hence the
  // return above.
  const entryAt = (place: number) => pool[place % pool.length]!;
  const numbers = (count: number) => Array.from({ length: count }, (_, n) => n);
  // The first identify drill plays the target and the second the confusable sound, so both are
  // heard in each session; from the third on chance decides.
  return {
    drills: [
      ...numbers(sdCount).map((n) => makeSDFromPair(entryAt(n), n, n % 2 === 0, random)),
      ...numbers(liCount).map((n) =>
        makeLIFromPair(entryAt(sdCount + n), n, n < 2 ? n === 0 : random() < 0.5, random),
      ),
      ...toSpeakDrills(shuffleArray(words, random).slice(0, speakCount), target, confusablePhoneme),
    ],
    confusablePhoneme,
  };
}

const toSpeakDrills = (
  words: readonly PhonemeWord[],
  targetPhoneme: Phoneme,
  confusablePhoneme: Phoneme | null,
): SpeakDrill[] =>
  words.map((word, n) => ({
    id: `speak_${n}`,
    type: 'speak',
    targetPhoneme,
    confusablePhoneme,
    word,
  }));

const toWord = (word: string, phonetic: string): PhonemeWord => ({
  word,
  phonetic,
  position: 'middle',
});

const flip = <T>(one: T, other: T, random: Random): [T, T] =>
  random() < 0.5 ? [one, other] : [other, one];

function makeSDFromPair(
  { pair, target, confusable }: PoolEntry,
  n: number,
  isSame: boolean,
  random: Random,
): SameDifferentDrill {
  const own = toWord(pair.word1, pair.phonetic1);
  const [voice1, voice2] = flip<WordVoice>('sonia', 'ryan', random);
  // word1 of a pair belongs to the target and word2 to the confusable sound. The two voices differ
  // even when the word is the same, so the recordings can't simply be matched by ear.
  const [word1, word2] = isSame
    ? [own, own]
    : flip(own, toWord(pair.word2, pair.phonetic2), random);
  return {
    id: `sd_${n}`,
    type: 'same_different',
    targetPhoneme: target,
    confusablePhoneme: confusable,
    ...{ word1, word2, isSame, voice1, voice2 },
    contrastInfo: { phoneme1: target.symbol, phoneme2: confusable.symbol },
  };
}

function makeLIFromPair(
  { pair, target, confusable }: PoolEntry,
  n: number,
  playsTarget: boolean,
  random: Random,
): ListenIdentifyDrill {
  const own = { word: pair.word1, phonetic: pair.phonetic1, phonemeSymbol: target.symbol };
  const other = { word: pair.word2, phonetic: pair.phonetic2, phonemeSymbol: confusable.symbol };
  const played = playsTarget ? own : other;
  // The options must stay the very objects made above: indexOf compares by identity, and copies
  // would give -1.
  const options = flip(own, other, random);
  return {
    id: `li_${n}`,
    type: 'listen_identify',
    targetPhoneme: target,
    confusablePhoneme: confusable,
    playWord: toWord(played.word, played.phonetic),
    playPhoneme: played.phonemeSymbol,
    options,
    correctIndex: options.indexOf(played),
  };
}
