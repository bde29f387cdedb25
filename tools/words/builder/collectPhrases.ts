// Phrases by the content word that they belong to ("pay attention to" under attention).
import type { Collocation } from '../dictionaryWord';
import { readTranslation, shortMeaning } from './chineseGlosses';
import type { Sources } from './entry';

const MAX_PER_WORD = 8;
const SMALL_WORDS = new Set(
  `a an the of to in on at for from with by about into onto out up down off over under through after before behind against
  along across around away back forward together apart as like than and or not no one one's oneself sb sth it is all`.split(
    /\s+/,
  ),
);
/** Verbs that say little by themselves: the phrase belongs to another word if it can. */
const LIGHT_VERBS = new Set(
  `be do have get give go keep make pay put take come catch draw bring hold run set turn play fall lose cut break call look
  see tell say`.split(/\s+/),
);

/** The project's own phrases first, then those that a learners' dictionary lists. */
export function collectPhrases(
  { tables, ecdict }: Sources,
  holds: (key: string) => boolean,
): Map<string, Collocation[]> {
  const listed = ecdict.phrases.flatMap(({ word, translation }) => {
    if (tables.phrases.has(word) || !/^[a-z]+( [a-z']+){1,3}$/.test(word)) return [];
    const [group] = /(^| )(sb|sth)( |$)/.test(word) ? [] : readTranslation(translation);
    return group ? [{ pattern: word, cn: shortMeaning(group.senses) }] : [];
  });
  const authored = [...tables.phrases].map(([pattern, cn]) => ({ pattern, cn }));
  const found = new Map<string, Collocation[]>();
  for (const phrase of [...authored.filter(({ cn }) => cn !== '-'), ...listed]) {
    const key = contentWordOf(phrase.pattern);
    if (!key || !holds(key)) continue;
    const phrases = found.get(key) ?? [];
    found.set(key, phrases);
    if (phrases.length < MAX_PER_WORD && !phrases.some(({ cn }) => cn === phrase.cn)) {
      phrases.push(phrase);
    }
  }
  return found;
}

function contentWordOf(pattern: string): string | undefined {
  const content = pattern.split(' ').filter((word) => !SMALL_WORDS.has(word));
  return content.filter((word) => !LIGHT_VERBS.has(word)).at(-1) ?? content[0];
}
