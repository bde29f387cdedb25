import type { WordPractice } from '@/api/words';
import { withoutSharedGlosses } from '@/sharesGloss';
import { shuffleArray } from '@/shuffleArray';

import { blankOut } from './blankOut';
import { BLANK } from './records';

/** A sentence that shows one meaning of a word. */
interface TaughtSentence {
  en: string;
  cn: string;
  meaningCn: string;
}

/** What is read here of a word and its details. */
export interface TaughtWord {
  word: string;
  meaningCn: string;
  meanings: readonly {
    meaningCn: string;
    exampleEn: string | null;
    exampleCn: string | null;
  }[];
  collocations: readonly { pattern: string; meaningCn?: string }[];
}

/** The word's own sentences; its set phrases where there are none. A sentence with only an inflected form is left out. */
function getTaughtSentences(taught: TaughtWord): TaughtSentence[] {
  const hasWord = ({ en }: TaughtSentence) => blankOut(en, taught.word) !== null;
  const sentences = taught.meanings.flatMap(({ meaningCn, exampleEn, exampleCn }) =>
    exampleEn && exampleCn
      ? { en: exampleEn, cn: exampleCn, meaningCn: toShortMeaning(meaningCn) }
      : [],
  );
  const phrases = taught.collocations.flatMap(({ pattern, meaningCn: cn }) =>
    cn ? { en: pattern, cn, meaningCn: toShortMeaning(taught.meaningCn) } : [],
  );
  const usable = sentences.filter(hasWord);
  return usable.length > 0 ? usable : phrases.filter(hasWord);
}

/** Short enough for an answer button: as the other meanings offered are. */
const toShortMeaning = (meaningCn: string) => meaningCn.split('；').slice(0, 2).join('；');

export interface WrongAnswers {
  words: readonly string[];
  meanings: readonly string[];
}

/** What can be asked about a word with its own sentences, one item of each kind; without any it is to be spelled. */
export function makeSentencePractices(
  taught: TaughtWord,
  wrong: WrongAnswers,
  random: () => number = Math.random,
): WordPractice[] {
  const { word, meaningCn } = taught;
  const usable = shuffleArray(getTaughtSentences(taught), random);
  if (usable.length === 0)
    return [
      {
        type: 'complete_translation',
        sentenceCn: meaningCn,
        sentenceWithBlank: BLANK,
        answer: word,
      },
    ];
  const take = (place: number) => usable[place % usable.length]!;
  const among = (answer: string, others: readonly string[]) =>
    shuffleArray([...new Set([answer, ...others])], random);
  const [filled, completed, read] = [take(0), take(1), take(2)];
  const explain = ({ meaningCn }: TaughtSentence) => `${word}：${meaningCn}`;
  return [
    {
      type: 'fill_blank',
      sentence: blankOut(filled.en, word)!,
      sentenceCn: filled.cn,
      answer: word,
      options: among(word, wrong.words),
      explanation: explain(filled),
    },
    {
      type: 'complete_translation',
      sentenceCn: completed.cn,
      sentenceWithBlank: blankOut(completed.en, word)!,
      answer: word,
      explanation: explain(completed),
    },
    {
      type: 'read_respond',
      sentence: markWord(read.en, word),
      answer: read.meaningCn,
      options: among(read.meaningCn, withoutSharedGlosses(read.meaningCn, wrong.meanings)),
      explanation: read.cn,
    },
  ];
}

/** Puts two asterisks on each side of the word where it first stands. */
function markWord(sentence: string, word: string): string {
  const start = blankOut(sentence, word)!.indexOf(BLANK);
  const end = start + word.length;
  return `${sentence.slice(0, start)}**${sentence.slice(start, end)}**${sentence.slice(end)}`;
}
