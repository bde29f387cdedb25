import type { ContentLevel } from '@/api/reading';

export interface ArticleText {
  id: string;
  title: string;
  titleZh: string;
  level: ContentLevel;
  category: 'science' | 'culture' | 'travel' | 'food' | 'health' | 'education' | 'general';
  /** English and its translation. */
  paragraphs: readonly (readonly [en: string, zh: string])[];
}

/** What the teacher makes of an article. */
export interface ArticleStudy {
  /** Words worth keeping, in the meaning they have here. */
  words: readonly (readonly [word: string, pos: string, meaningCn: string])[];
  /** Said aloud, each about the sentence that the quotation is taken from; '' for none. */
  lesson: readonly (readonly [quotation: string, comment: string])[];
  /** The right answer is the first option; learners see them in another order. */
  questions: readonly {
    ask: readonly [en: string, zh: string];
    options: readonly [right: string, ...wrong: string[]];
    why: string;
  }[];
}

export interface ArticleContent extends ArticleText {
  /** None where there is only the text to read. */
  study?: ArticleStudy;
}
