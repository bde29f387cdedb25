import { getSmartDistractorMeanings, getSmartDistractorWords, type LocalWord } from '@/database';
import { sharesGloss } from '@/sharesGloss';
import { shuffleArray } from '@/shuffleArray';

import { blankOut } from './blankOut';
import { getFirstExample, getRandomExample } from './examples';
import type { QuestionBody, QuizQuestion } from './records';
import { splitIntoChunks } from './splitIntoChunks';

/** What the generators read of a dictionary word. */
export type QuizWord = Pick<
  LocalWord,
  'id' | 'word' | 'meaningCn' | 'phoneticUs' | 'phoneticUk' | 'examples'
>;

const DISTRACTORS = 3;
const MOST_PAIRS = 5;
const FEWEST_WORDS = 3;

const generateId = () => `q_${Date.now()}_${Math.random().toString(36).slice(2, 8).padEnd(6, '0')}`;

type WithoutId<Body> = Body extends unknown ? Omit<Body, 'id'> : never;

const ask = (
  { id, word }: Pick<QuizWord, 'id' | 'word'>,
  body: WithoutId<QuestionBody>,
): QuizQuestion => ({
  type: body.type,
  question: { id: generateId(), ...body },
  wordId: id,
  word,
});

async function chooseMeaning({ id, meaningCn }: QuizWord) {
  const others = await getSmartDistractorMeanings(id, meaningCn, DISTRACTORS);
  return { options: shuffleArray([meaningCn, ...others]), answer: meaningCn };
}

async function chooseWord({ id, word }: QuizWord) {
  const others = await getSmartDistractorWords(id, word, DISTRACTORS);
  return { options: shuffleArray([word, ...others]), answer: word };
}

export async function generateMeaningChoice(word: QuizWord): Promise<QuizQuestion> {
  const sentence = getFirstExample(word)?.en ?? word.word;
  const choice = await chooseMeaning(word);
  return ask(word, { type: 'meaning_choice', sentence, highlightWord: word.word, ...choice });
}

export async function generateListenChoice(word: QuizWord): Promise<QuizQuestion> {
  return ask(word, { type: 'listen_choice', audio: word.word, ...(await chooseWord(word)) });
}

/** Needs at least one word. Of words that mean the same only one takes part. */
export function generateMatchingPairs(words: readonly QuizWord[]): QuizQuestion {
  const taken: QuizWord[] = [];
  for (const word of shuffleArray(words)) {
    if (taken.length === MOST_PAIRS) break;
    if (!taken.some(({ meaningCn }) => sharesGloss(meaningCn, word.meaningCn))) taken.push(word);
  }
  return ask(taken[0]!, {
    type: 'matching_pairs',
    pairs: taken.map(({ id, word, meaningCn }) => ({ id, english: word, chinese: meaningCn })),
  });
}

export async function generateFillBlank(word: QuizWord): Promise<QuizQuestion | null> {
  const example = getRandomExample(word);
  const sentence = example && blankOut(example.en, word.word);
  if (!sentence) return null;
  const choice = await chooseWord(word);
  return ask(word, { type: 'fill_blank', sentence, ...choice, explanation: word.meaningCn });
}

export function generateCompleteTranslation(word: QuizWord): QuizQuestion | null {
  const example = getRandomExample(word);
  const sentenceEn = example && blankOut(example.en, word.word);
  if (!sentenceEn) return null;
  return ask(word, {
    type: 'complete_translation',
    sentenceCn: example.cn,
    sentenceEn,
    answer: word.word,
    hint: word.word.charAt(0),
  });
}

export function generateWordPuzzle(word: QuizWord): QuizQuestion {
  const correctParts = splitIntoChunks(word.word);
  const parts = correctParts.map((text, at) => ({ id: `p_${at}`, text, isDistractor: false }));
  return ask(word, {
    type: 'word_puzzle',
    parts: shuffleArray(parts),
    correctParts,
    word: word.word,
    meaningCn: word.meaningCn,
  });
}

export async function generateReadRespond(word: QuizWord): Promise<QuizQuestion | null> {
  const example = getRandomExample(word);
  if (!example) return null;
  const choice = await chooseMeaning(word);
  return ask(word, {
    type: 'read_respond',
    sentence: example.en,
    highlightWord: word.word,
    ...choice,
  });
}

export function generatePerfectPronunciation(word: QuizWord): QuizQuestion {
  return ask(word, {
    type: 'perfect_pronunciation',
    targetWord: word.word,
    phonetic: word.phoneticUs || word.phoneticUk || '',
    weakPhonemes: [],
    exampleSentence: getFirstExample(word)?.en ?? '',
    tips: '',
  });
}

/** Without the punctuation around them; "don't" keeps its apostrophe. */
const splitIntoWords = (sentence: string): string[] =>
  sentence
    .split(/\s+/)
    .map((word) => word.replace(/^[.,!?;:'"]+|[.,!?;:'"]+$/g, ''))
    .filter(Boolean);

export function generateSentenceShuffle(word: QuizWord): QuizQuestion | null {
  const example = getRandomExample(word);
  const correctWords = splitIntoWords(example?.en ?? '');
  if (!example || correctWords.length < FEWEST_WORDS) return null;
  return ask(word, {
    type: 'sentence_shuffle',
    sentenceCn: example.cn,
    correctWords,
    shuffledWords: shuffleArray(correctWords),
  });
}

export function generateTranslation(word: QuizWord): QuizQuestion | null {
  const example = getRandomExample(word);
  if (!example?.cn) return null; // nothing to translate from
  return ask(word, { type: 'translation', sentenceCn: example.cn, answer: example.en });
}

const sentenceGenerator =
  (type: 'read_aloud' | 'dictation' | 'listen_repeat') =>
  (word: QuizWord): QuizQuestion | null => {
    const example = getRandomExample(word);
    return example ? ask(word, { type, sentence: example.en, sentenceCn: example.cn }) : null;
  };

export const generateReadAloud = sentenceGenerator('read_aloud');
export const generateDictation = sentenceGenerator('dictation');
export const generateListenRepeat = sentenceGenerator('listen_repeat');
