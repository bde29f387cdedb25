/** English, and its Simplified Chinese. */
export type Bilingual = readonly [en: string, zh: string];

/** A character with a story of several episodes. */
export interface StoryLineContent {
  /** Also begins the ids of its episodes. */
  id: string;
  characterId: string;
  title: string;
  /** In Chinese, for somebody who chooses a story. */
  description: string;
  difficulty: 'elementary' | 'cet4' | 'cet6';
  themeColor: string;
  emoji: string;
  chapters: readonly ChapterContent[];
}

export interface ChapterContent {
  title: Bilingual;
  episodes: readonly EpisodeContent[];
}

export interface EpisodeContent {
  title: Bilingual;
  script: readonly ScriptLine[];
  /** What is learned; each stands in the script. */
  points: readonly Point[];
  /** Makes one want the next episode. */
  hook: string;
}

export type Point = readonly [
  category: 'expression' | 'slang' | 'vocabulary',
  en: string,
  zh: string,
];

/** Who speaks is "narrator", a character's id, or the name of a side character as it is shown. */
export type SpokenLine = readonly [speaker: string, en: string, zh: string];

export type ScriptLine = SpokenLine | Question;

export type Question = Choice | Listening | Reading | Talk;

interface Choice {
  type: 'choice';
  prompt: Bilingual;
  /** The right one first; learners see them in another order. */
  options: readonly string[];
  why: Bilingual;
}

/** Asks for something that was said shortly before. */
interface Listening {
  type: 'listening';
  prompt: Bilingual;
  /** The right one first. */
  options: readonly string[];
}

interface Reading {
  type: 'pronunciation';
  sentence: string;
}

export interface Talk {
  type: 'conversation';
  /** What the learner has to say, as an order to them. */
  goal: Bilingual;
  expected: string;
  /** The beginning of an answer. */
  hint: string;
  /** All of them belong in an answer. */
  ideas: readonly Idea[];
  /** Says something else although all ideas are in it: somebody else is lost, the gift is for another. */
  unless?: RegExp;
}

/**
 * Something an answer has to say, named for the learner who left it out, with every wording of it.
 * The wordings match whole words of an answer as `toPlainWords` writes it: in lower case and
 * without contractions ("i am", "can not"). A "not" before them turns the idea round, so an idea that
 * needs one has it in its wording: /not your fault/. `\w+` is any word but such a "not".
 */
export type Idea = readonly [name: string, wordings: RegExp];

export const choose = (prompt: Bilingual, options: readonly string[], why: Bilingual): Choice => ({
  type: 'choice',
  prompt,
  options,
  why,
});

export const listen = (prompt: Bilingual, options: readonly string[]): Listening => ({
  type: 'listening',
  prompt,
  options,
});

export const readAloud = (sentence: string): Reading => ({ type: 'pronunciation', sentence });

export const talk = (goal: Bilingual, answer: Omit<Talk, 'type' | 'goal'>): Talk => ({
  type: 'conversation',
  goal,
  ...answer,
});

export const isSpoken = (line: ScriptLine): line is SpokenLine => !('type' in line);
