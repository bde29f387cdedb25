/*
 * Holds the rules on articles, plurals and uncountable nouns as data for mend, which runs them in
 * this order after the phrase and verb rules. Patterns are put together from the word lists here
 * and in nouns, and a replacement is either a template with $1 or a function of the matched
 * groups. Such a function may return null to leave a match alone, which is how exceptions are made
 * without complicating the pattern.
 */
import { articleFor, COUNTABLE, PERSON, pluralOf, UNCOUNTABLE } from './nouns';
import { rule, type Rule } from './rule';

/**
 * Patterns repeat this list with a space after each adjective, so the captured group is either
 * empty or ends in a space and can be put straight before the noun.
 */
const ADJECTIVE =
  'good|new|big|small|little|young|happy|nice|kind|beautiful|famous|great|old|cute|lovely|funny|clever|lazy|quiet|busy|tall|middle school|primary school|high school|college|university|english|chinese|black|white|red|blue';
/** Nothing more belongs to the noun: otherwise it could be "dog food". */
const END =
  '(?=$|[.!?,;]| (?:and|but|or|because|so|in|on|at|for|with|called|named|now|too|when|who|that|from|to|ago|yesterday|today|every|i|we|he|she|it|is|are)\\b)';
/**
 * Counts above one: as digits that means 2 to 99, so "1 dog" isn't made plural.
 */
const NUMBER =
  'two|three|four|five|six|seven|eight|nine|ten|many|several|these|those|a few|a lot of|lots of|[2-9]|[1-9][0-9]';

/**
 * The article follows the sound of the next word, which is the adjective if there is one: "i am
 * student" becomes "i am a student", and "she is old woman" becomes "she is an old woman". The
 * noun tests that return null spare words with another use, such as "have lunch" or "two chicken".
 * For counts, "two big dog" keeps its adjective and ends in pluralOf("dog"), so it becomes "two
 * big dogs". Nouns are put in lower case before pluralOf, whose table has lower-case keys.
 */
export const NOUN_RULES: readonly Rule[] = [
  rule(
    '单个可数名词前要有冠词 a 或 an。',
    new RegExp(
      `\\b(i am|i'm|he is|he's|she is|she's|you are|you're|is|was|become|became|be) ((?:(?:${ADJECTIVE}) )*)(${PERSON})${END}`,
    ),
    (found, verb = '', adjectives = '', noun = '') =>
      /^(is|was)$/i.test(verb) && /^(man|woman|baby|friend)$/i.test(noun) && !adjectives
        ? null
        : `${verb} ${articleFor(adjectives || noun)} ${adjectives}${noun}`,
  ),
  rule(
    '单个可数名词前要有冠词 a 或 an。',
    new RegExp(
      `\\b(have|has|had|want|bought|buy|got|need|saw|ate|drew|read|write|wrote) ((?:(?:${ADJECTIVE}) )*)(${COUNTABLE})${END}`,
    ),
    (_, verb = '', adjectives = '', noun = '') =>
      /^(school|chicken|fish|cake|glass|lunch|day|night|week|month|year)$/i.test(noun)
        ? null
        : `${verb} ${articleFor(adjectives || noun)} ${adjectives}${noun}`,
  ),
  rule('元音发音开头的单词前用 an。', /\ba ([aeiou][a-z]+|hour|honest)\b/, (found, noun = '') =>
    articleFor(noun) === 'an' ? `an ${noun}` : null,
  ),
  rule('辅音发音开头的单词前用 a。', /(?<![\w'])an ([a-z]{2,})\b/, (found, noun = '') =>
    articleFor(noun) === 'a' ? `a ${noun}` : null,
  ),
  rule(
    '说去某个具体场所要加 the。',
    /\b(go|goes|went|going|walk|walked|run) to (park|zoo|cinema|museum|supermarket|library|beach|market|mall|bookshop|cinema|gym|doctor|farm|airport|station|swimming pool|shop|restaurant|bank|hotel|countryside)\b(?! \w*street)/,
    '$1 to the $2',
  ),
  rule(
    '演奏乐器要加 the。',
    /\b(play|plays|played|playing) (piano|guitar|violin|drums|flute)\b(?! (?:music|lessons?|class))/,
    '$1 the $2',
    true,
  ),
  rule(
    '球类运动前不加 the。',
    /\b(play|plays|played|playing) the (football|basketball|tennis|badminton|ping-?pong|table tennis|volleyball|chess)\b(?! \w)/,
    '$1 $2',
  ),
  rule(
    '最高级前要加 the。',
    new RegExp(
      `\\b(is|are|was|i'm|am) (best|biggest|tallest|smallest|fastest|oldest|youngest|most \\w+) (${COUNTABLE})\\b`,
    ),
    '$1 the $2 $3',
  ),
  rule(
    '数量多于一，名词要用复数。',
    new RegExp(`\\b(${NUMBER}) ((?:(?:${ADJECTIVE}) )*)(${COUNTABLE})${END}`),
    (found, count = '', adjectives = '', noun = '') =>
      /^(chicken|cake|chinese|watch)$/i.test(noun)
        ? null
        : `${count} ${adjectives}${pluralOf(noun.toLowerCase())}`,
  ),
  rule(
    'one of 后面的名词用复数。',
    new RegExp(`\\bone of (my|the|his|her|our) ((?:best |good )?)(${COUNTABLE})\\b(?!')`),
    (_, whose = '', best = '', noun = '') =>
      `one of ${whose} ${best}${pluralOf(noun.toLowerCase())}`,
  ),
  rule(
    '这个词不可数，没有复数。',
    /\b(homework|housework|information|advice|furniture|knowledge|luggage|equipment)s\b/,
    '$1',
  ),
  rule(
    '这个词不可数，前面不用 a。',
    new RegExp(
      `\\b(?:a|an) (${UNCOUNTABLE})\\b(?! \\w*(?:er|shop|room|video|festival|app|concert|class|jam|light|cooker|channel|report|programme|lesson|teacher|book|desk))`,
    ),
    'some $1',
  ),
  rule(
    '不可数名词用 a lot of 或 much，不用 many。',
    new RegExp(`\\bmany (${UNCOUNTABLE})\\b`),
    'a lot of $1',
  ),
  rule('make friends 里 friends 用复数。', /\b(make|making|made) friend\b(?! of)/, '$1 friends'),
  rule('every 后面用单数。', /\bevery (day|week|month|year|morning|night)s\b/, 'every $1'),
  rule(
    '“每天”作状语时写成两个词 every day。',
    /\beveryday(?=$|[.!?,]| (?:i|we|he|she|my|at|in)\b)/,
    'every day',
    true,
  ),
  rule(
    '说年龄用 be：I am … years old。',
    /\b(i) have (\w+) years(?: old)?\b(?! (?:of|to))/,
    'I am $2 years old',
  ),
  rule(
    '说年龄要说完整：… years old。',
    /\b(i am|i'm|he is|she is|he's|she's) (\d+|\w+teen|six|seven|eight|nine|ten|eleven|twelve|twenty) year(?:s)?(?: old)?(?=$|[.!?,]| and\b)/,
    (found, who = '', age = '') => (/years old$/i.test(found) ? null : `${who} ${age} years old`),
  ),
];
