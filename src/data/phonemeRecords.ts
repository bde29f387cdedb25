/** The phoneme reference as the built-in table and the server give it. */
export interface PhonemeCategory {
  id: string;
  name: string;
  description: string;
  phonemes: Phoneme[];
}

export interface Phoneme {
  /** The IPA symbol without slashes; the key by which everything names the phoneme. */
  symbol: string;
  type: 'vowel' | 'consonant';
  subtype:
    | 'short-vowel'
    | 'long-vowel'
    | 'diphthong'
    | 'voiceless'
    | 'voiced'
    | 'nasal'
    | 'liquid'
    | 'glide';
  name: string;
  description: string;
  mouthTip: string;
  commonMistakes: string[];
  /** 1 to 4, a higher number for a harder sound. */
  difficulty: number;
  hardForChinese: boolean;
  confusableWith: string[];
  /** By a symbol of `confusableWith`; one of them may have no list. */
  minimalPairs: Record<string, MinimalPair[]>;
  words: PhonemeWord[];
}

/** `word1` has the owning phoneme, `word2` the one it is confused with. */
export interface MinimalPair {
  word1: string;
  phonetic1: string;
  word2: string;
  phonetic2: string;
}

export interface PhonemeWord {
  word: string;
  phonetic: string;
  position: 'beginning' | 'middle' | 'end';
}
