import type { Meaning } from './dictionaryWord';
import type { Sentence, WordWithSentences } from './readDictionary';

export interface MeaningWithSentence extends Meaning {
  sentence: Sentence | null;
}

/**
 * Gives each meaning the sentence that shows it: the one of its part of speech, or whose translation holds one of its senses.
 * What is left over goes to the main meaning.
 */
export function placeSentences({
  meanings,
  sentences,
}: Pick<WordWithSentences, 'meanings' | 'sentences'>): MeaningWithSentence[] {
  const left = new Set(sentences);
  const take = (sentence: Sentence | undefined) => {
    if (sentence) left.delete(sentence);
    return sentence ?? null;
  };
  const placed = meanings.map((meaning) => {
    const senses = meaning.cn.split('；');
    const shows = ({ cn, pos }: Sentence) =>
      pos ? pos === meaning.pos : senses.some((sense) => cn.includes(sense));
    return { ...meaning, sentence: take([...left].find(shows)) };
  });
  placed[0]!.sentence ??= take([...left].find(({ pos }) => !pos));
  return placed;
}
