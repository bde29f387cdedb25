/** What learners count, and what English doesn't count. */

const PEOPLE =
  'student teacher doctor nurse boy girl man woman child driver engineer writer singer dancer farmer worker ' +
  'lawyer manager scientist actor artist player cook waiter baby friend brother sister son daughter cousin ' +
  'aunt uncle classmate neighbour neighbor policeman firefighter designer programmer pilot soldier person kid adult vet';

/**
 * The list is split at single spaces, so every piece but the last must end in one, or two words
 * would run together where the strings join.
 */
const THINGS =
  'dog cat rabbit bird hamster turtle pet horse pig duck chicken tiger lion monkey elephant panda bear ' +
  'car bike bicycle bus train plane boat ship book pen pencil bag ruler phone computer camera watch clock toy ball ' +
  'kite house flat room bed table desk chair window door garden tree flower leaf apple orange banana pear egg ' +
  'sandwich hamburger cake cookie sweet dumpling song film movie game story question answer idea dream hobby problem ' +
  'job test exam lesson word letter picture photo card gift present party trip holiday day week month year ' +
  'hour minute night umbrella hat cap shirt dress skirt coat shoe box cup glass bottle plate knife city country ' +
  'school shop park river lake mountain plan secret favourite subject';

const IRREGULAR_PLURALS: Readonly<Record<string, string>> = {
  man: 'men',
  woman: 'women',
  child: 'children',
  policeman: 'policemen',
  person: 'people',
  leaf: 'leaves',
  knife: 'knives',
};

/**
 * Expects a singular in lower case: "Child" would miss the table and come out as "Childs".
 */
export function pluralOf(noun: string): string {
  // The table must be asked first, since the general endings below would give "mans" and "knifes".
  const irregular = IRREGULAR_PLURALS[noun];
  if (irregular) return irregular;
  // Only a y after a consonant changes: city becomes cities, but day becomes days.
  if (/[^aeiou]y$/.test(noun)) return `${noun.slice(0, -1)}ies`;
  // A hissing ending takes -es, so watch becomes watches and box becomes boxes.
  return noun + (/(s|x|z|ch|sh)$/.test(noun) ? 'es' : 's');
}

/**
 * These are bare alternatives without a group. A pattern must wrap them in brackets.
 */
export const PERSON = PEOPLE.split(' ').join('|');
/**
 * Shorter words can stand before longer ones, as car does before card, so a pattern needs a
 * boundary after the group to keep from stopping inside a word.
 */
export const COUNTABLE = `${PEOPLE} ${THINGS}`.split(' ').join('|');

/** Those that get a wrong -s. */
export const UNCOUNTABLE =
  'homework|housework|information|advice|furniture|knowledge|money|music|luggage|equipment|news|bread|rice|traffic|weather';

/** By sound, not by letter: "an hour", "a university". */
export const articleFor = (word: string): 'a' | 'an' =>
  /^(hour|honest|honou?r|heir)/i.test(word) ||
  (/^[aeiou]/i.test(word) && !/^(uni([^mn]|$)|use|usu|eu|one|once|ufo|ur)/i.test(word))
    ? 'an'
    : 'a';
