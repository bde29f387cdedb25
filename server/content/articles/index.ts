/*
 * Builds the combined article list from the three levels and joins each text to its study material
 * by id. All of it runs once, when the module is first loaded, and the source arrays are left
 * unmodified. The type is imported for use here and exported again separately, because a re-export
 * creates no local name.
 */
import { ADVANCED_ARTICLES } from './advanced';
import { BEGINNER_ARTICLES } from './beginner';
import { INTERMEDIATE_ARTICLES } from './intermediate';
import { ADVANCED_STUDY } from './study/advanced';
import { BEGINNER_STUDY } from './study/beginner';
import { INTERMEDIATE_STUDY } from './study/intermediate';
import type { ArticleContent } from './types';

export type { ArticleContent } from './types';

/**
 * The order here is the order within each round: index 0 gives the-cat-at-the-station, then
 * the-town-that-turned-off-its-lights, then the first advanced article. The longest list sets the
 * number of rounds. A shorter list yields undefined past its end, which becomes an empty array and
 * so leaves no gap. An article's slot comes from the list it sits in; its level field isn't read
 * here.
 */
const byLevel = [BEGINNER_ARTICLES, INTERMEDIATE_ARTICLES, ADVANCED_ARTICLES];
/**
 * One flat lookup across the levels, so ids must be unique over all of them, not just within one.
 * With a duplicate key the later spread wins, advanced over intermediate over beginner, and both
 * articles would get the same study entry. An id with no entry doesn't throw; its article ends up
 * with study undefined.
 */
const studies = { ...BEGINNER_STUDY, ...INTERMEDIATE_STUDY, ...ADVANCED_STUDY };

/** The levels take turns. */
export const ARTICLES: readonly ArticleContent[] = Array.from(
  { length: Math.max(...byLevel.map((articles) => articles.length)) },
  (_, index) => byLevel.flatMap((articles) => articles[index] ?? []),
)
  .flat()
  .map((article) => ({ ...article, study: studies[article.id] }));
