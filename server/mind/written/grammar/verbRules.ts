/*
 * Holds the corrections for verbs: a missing or surplus "be", the -s after he or she, negatives
 * and questions with "do", and the form that follows a modal, "to" or "enjoy". Much of the table
 * is regular expressions assembled once, at load, from the subject fragments and from lists of
 * verb forms. Where a fixed replacement isn't enough, a function gets the matched groups, looks
 * the verb up under the form it was written in and puts another form in its place. Such a function
 * can also return null, which leaves the learner's words alone where the pattern alone can't
 * decide.
 */
import { findWord } from '../../../dictionary';
import { isUnclear, PAST_RULE } from './pastRules';
import { rule, type Rule } from './rule';
import { ONE, OFTEN, START } from './subjects';
import { anyVerb, verbOf } from './verbs';

/**
 * These are bare alternations such as "add|agree|allow", with no brackets of their own, so a
 * pattern has to wrap them in a group. The \b after that group makes the engine go on to a longer
 * verb when a shorter one fits only its beginning. "be" is not among them; the rule for modals
 * with "to" adds it by hand.
 */
const BASE = anyVerb('base');
const THIRD = anyVerb('third');
/**
 * Some of these forms look just like the plain one: "put", "cut", "read", "cost". A match on PAST
 * therefore doesn't prove a mistake, and rules that use it compare the base with what was written
 * before they answer.
 */
const PAST = anyVerb('past');

/** For the rarer verbs, in their plain form: after "he" no noun can follow, after "my" one can. */
function thirdInDictionary(who: string, text: string): string | null {
  const hit = findWord(text);
  // Verbs of our own table are left to the rules built from that table. The look at the past
  // matters most: "he went" is right and must not gain an -s. A hit that carries a note is
  // declined too.
  if (!hit || hit.note !== null || verbOf(text, 'past') || verbOf(text, 'base')) return null;
  const { meanings, forms } = hit.entry;
  // After "my brother" a meaning that isn't a verb is enough to decline, since the pattern may
  // have caught "my school bag" with "bag" in the place of the verb. After "he" or "she" only
  // adjectives and adverbs stand in the way, because a word like "quickly" may come before the
  // real verb.
  const others = /^my/i.test(who) ? /^[^v]/ : /^ad/;
  // The first meaning listed has to be a verb; an entry without meanings fails here, as the empty
  // string doesn't begin with "v".
  const isVerb = /^v/.test(meanings[0]?.pos ?? '') && !meanings.some(({ pos }) => others.test(pos));
  return isVerb ? (forms.find(({ type }) => type === 'third_person')?.text ?? null) : null;
}

/**
 * The form of "be" for a subject. All but I, you, we and they falls through to "is", which suits
 * he, she, it and "my brother", so callers must not pass a plural noun. "my brother 12 years old"
 * becomes "my brother is 12 years old". Capitals don't matter, as the subject arrives the way it
 * was typed.
 */
const beOf = (who: string): string => {
  if (/^i$/i.test(who)) return 'am';
  return /^(you|we|they)$/i.test(who) ? 'are' : 'is';
};

const isAlsoNoun = (verb: string): boolean =>
  /^(help|work|rest|love|water|hope|fish|dress|plant|phone|paint|snow|rain|change|fight|ride|dream|record|answer|order|promise)$/i.test(
    verb,
  );

/**
 * A replacement stands for the whole match, so whatever a pattern consumes must be put back: START
 * is captured as `before` for this reason, and some patterns end in a space that the replacement
 * repeats. Words that are only a condition belong in a lookahead or lookbehind, which consumes
 * nothing. START, ONE and OFTEN contain only non-capturing groups; a capturing one there would
 * shift $1, $2 and the function arguments here. The patterns are in lower case without an i flag
 * and rely on being matched regardless of capitals. Example: "can plays" finds "plays" as a third
 * form, takes its base and gives "can play".
 */
export const VERB_RULES: readonly Rule[] = [
  rule(
    'like 前不加 be 和 very：I really like …',
    /\b(i|you|we|they)(?: am| are|'m|'re) (?:very|really|so) (like|love|enjoy|want)\b/,
    '$1 really $2',
  ),
  rule(
    'like 前不加 be 和 very：he really likes …',
    /\b(he|she)(?: is|'s) (?:very|really|so) (like|love|enjoy|want)\b/,
    '$1 really $2s',
  ),
  rule(
    '一个句子里只要一个谓语：动词前不再加 be。',
    /\bi am (like|love) (?=\w+(?:ing|s)\b|to\b|it\b|my\b)/,
    'I $1 ',
  ),
  rule(
    'very 修饰形容词；修饰动词要用 really，或把 very much 放在句末。',
    /\bvery (like|love|enjoy|want|hate|miss|need|hope)\b/,
    'really $1',
  ),
  rule(
    'very much 放在句末：like … very much。',
    /\b(like|love|enjoy) very much ([a-z]+(?: [a-z]+)?)(?=[.!?,]|$)/,
    '$1 $2 very much',
  ),
  rule(
    'agree 本身就是动词，前面不用 be。',
    /\b(i|you|we|they)(?: am| are|'m|'re) (not )?agree\b/,
    (_, who = '', not) => `${who} ${not ? "don't " : ''}agree`,
  ),
  rule(
    '一个句子里只要一个谓语：动词前不再加 be。',
    /\b(i)(?: am|'m) (go|want|eat|live|know|think|need|come|have|see|get|believe|hope|speak|buy|feel|understand)\b/,
    '$1 $2',
  ),
  rule(
    '一个句子里只要一个谓语：动词前不再加 be。',
    /\b(you|we|they)(?: are|'re) (go|want|eat|live|know|think|need|have|see|get|believe|hope|speak|buy|feel|understand|like|love)\b/,
    '$1 $2',
  ),
  rule(
    '一个句子里只要一个谓语：动词前不再加 be。',
    /\b(he|she|it)(?: is|'s) (go|want|eat|live|know|think|need|have|love|speak|feel)\b/,
    (_, who = '', verb = '') => `${who} ${verbOf(verb, 'base')?.third ?? verb}`,
  ),
  rule(
    'can、will、must、should 后面直接用动词原形，不加 to。',
    new RegExp(`\\b(can|could|must|should|will|would|may|might) to (${BASE}|be)\\b`),
    '$1 $2',
  ),
  rule(
    'can、will、must、should 后面用动词原形。',
    new RegExp(`\\b(can|could|must|should|will|would|can't|won't|shouldn't) (${THIRD})\\b`),
    (_, modal = '', verb = '') => `${modal} ${verbOf(verb, 'third')?.base ?? verb}`,
  ),
  rule(
    'do、does、did 后面用动词原形。',
    new RegExp(
      `\\b(do|does|did|don't|doesn't|didn't)( (?:i|you|he|she|it|we|they|your \\w+))? (${THIRD}|${PAST})\\b`,
    ),
    (found, helper = '', who, verb = '') => {
      // The pattern accepts both forms, so both are tried. In "did she went" the helper is "did",
      // `who` is " she" with its leading space, and "went" leads to "go": "did she go".
      const base = (verbOf(verb, 'third') ?? verbOf(verb, 'past'))?.base;
      // "did put" matches as well, since "put" is its own past. Base and written verb are then
      // equal and null says that there is nothing to mend.
      return base && base !== verb.toLowerCase() ? `${helper}${who ?? ''} ${base}` : null;
    },
  ),
  rule(
    '主语是 he、she、it 时用 doesn’t。',
    new RegExp(`(?<!\\b(?:make|let|if|and) )\\b(${ONE}) don't\\b`),
    "$1 doesn't",
  ),
  rule('主语是 I、you、we、they 时用 don’t。', /\b(i|you|we|they) doesn't\b/, "$1 don't"),
  rule(
    '否定句要借助 don’t：I don’t …',
    new RegExp(`\\b(i|you|we|they) (?:no|not|don't to) (${BASE})\\b`),
    "$1 don't $2",
  ),
  rule(
    '否定句要借助 doesn’t：he doesn’t …',
    new RegExp(`\\b(he|she|it) (?:no|not) (${BASE})s?\\b`),
    "$1 doesn't $2",
  ),
  rule(
    '说“没有”用 don’t have。',
    /\b(i|you|we|they) (?:have not|haven't|don't has|not has) (?=(?:a|an|any|money|time|brothers|sisters|friends)\b)/,
    "$1 don't have ",
  ),
  rule(
    '形容词不能单独作谓语，前面要有 be。',
    new RegExp(
      `(${START})(i|you|he|she|we|they) ((?:very |so |really |too |always )?(?:happy|sad|tired|hungry|thirsty|tall|beautiful|busy|sick|ill|angry|afraid|late|young|sorry|sure|ready|bored|excited|good at|interested in|worried|nervous|lonely|clever|kind))\\b`,
    ),
    (_, before = '', who = '', how = '') => `${before}${who} ${beOf(who)} ${how}`,
  ),
  rule(
    '这个句子少了动词 be。',
    new RegExp(
      `^(i|he|she|we|they|${ONE}) ((?:from|at|in) \\w+|an? \\w+|\\d+ years old)(?=$|[.!?,]| and\\b)`,
    ),
    (_, who = '', rest = '') => `${who} ${beOf(who)} ${rest}`,
  ),
  rule('这个句子少了动词 be。', /^(my name) (?=(?!is|was)[a-z]+(?: [a-z]+)?[.!]?$)/, '$1 is '),
  rule(
    'go 后面接地点要加 to。',
    /\b(go|goes|went|going) (school|work|bed|beijing|shanghai|china|hospital)\b/,
    '$1 to $2',
  ),
  rule(
    '从过去一直到现在的事，用 have + 过去分词。',
    /\b(i|we) (have(?= (?:an?|this|my)\b)|learn|study|live|work|know|play)\b([^,.!?]*) (?=since \w+|for (?:\w+ )?(?:years|months)\b)/,
    (_, who = '', verb = '', rest = '') =>
      `${who} have ${verbOf(verb, 'base')?.participle ?? verb}${rest} `,
  ),
  PAST_RULE,
  rule(
    '主语是 he、she、it 或一个人时，动词要加 -s。',
    new RegExp(`(${START})(${ONE}) (${OFTEN})(${BASE})\\b(?! (?:and|or) \\w+ (?:are|were)\\b)`),
    (_, before = '', who = '', often = '', verb = '') =>
      // "Ann and his wife teach"
      isUnclear(verb) || (/and $/i.test(before) && / /.test(who))
        ? null
        : `${before}${who} ${often}${verbOf(verb, 'base')?.third ?? verb}`,
  ),
  rule(
    '主语是 he、she、it 或一个人时，动词要加 -s。',
    new RegExp(`(${START})(he|she|my \\w+) (${OFTEN})([a-z]{3,})\\b`),
    (_, before = '', who = '', often = '', verb = '') => {
      const third = thirdInDictionary(who, verb);
      // A second word ending in s is taken for a plural: "my parents" needs the plain verb, so the
      // rule declines. The pattern asks for a space before that word, which "he" and "she" don't
      // have.
      return third && !/ \w+s$/i.test(who) ? `${before}${who} ${often}${third}` : null;
    },
  ),
  rule(
    '主语是 I、you、we、they 时，动词不加 -s。',
    new RegExp(`\\b(i|we|they|you) (${OFTEN})(${THIRD})\\b`),
    (_, who = '', often = '', verb = '') => `${who} ${often}${verbOf(verb, 'third')?.base ?? verb}`,
  ),
  rule('be 动词要和主语一致：I am。', /(?<!\band |\bor )\bi (?:is|are)\b/, 'I am'),
  rule('be 动词要和主语一致：he is。', /\b(he|she) (?:are|am)\b/, '$1 is'),
  rule(
    'be 动词要和主语一致：they are。',
    /\b(we|they|you|my (?:parents|friends|classmates|grandparents)) (?:is|am)\b/,
    '$1 are',
  ),
  rule('be 动词要和主语一致。', /\b(we|they|you) was\b/, '$1 were'),
  rule(
    'people 是复数，用 are。',
    /((?:^|\b(?:chinese|many|some|young|old) )people) is\b/,
    '$1 are',
  ),
  rule(
    '“某处有……”用 there is 或 there are，不用 have。',
    /\bthere (?:have|has) (a|an|one)\b/,
    'there is $1',
  ),
  rule(
    '“某处有……”用 there is 或 there are，不用 have。',
    /\bthere (?:have|has) (two|three|four|five|many|some|a lot of|lots of)\b/,
    'there are $1',
  ),
  rule(
    '复数用 there are。',
    /\bthere is (two|three|four|five|six|many|a lot of \w+s)\b/,
    'there are $1',
  ),
  rule(
    'want 后面接 to：want to …',
    new RegExp(
      `\\b(i|you|we|they|he|she|don't|doesn't|also|really)( (?:want|wants|wanted|hope|hopes|plan|would like|decided)) (${BASE})\\b(?! (?:is|are))`,
    ),
    (found, who = '', want = '', verb = '') =>
      isAlsoNoun(verb) ? null : `${who}${want} to ${verb}`,
  ),
  rule(
    'to 后面用动词原形。',
    new RegExp(
      `\\b(want|wants|wanted|like|likes|hope|need|needs|have|has|had|going) to (${PAST}|${THIRD})\\b`,
    ),
    (_, want = '', verb = '') => {
      // "want to went" leads through the past form to "want to go". Should neither lookup know the
      // verb, it stands in for its own base and the next check declines.
      const base = (verbOf(verb, 'third') ?? verbOf(verb, 'past'))?.base ?? verb;
      // "to read" is right although "read" is also a past form. "found" and "lay" are past forms
      // of "find" and "lie" but also plain verbs of their own, as in "to lay the table", so they
      // stay.
      return base === verb.toLowerCase() || /^(found|lay)$/i.test(verb)
        ? null
        : `${want} to ${base}`;
    },
  ),
  rule(
    'like、love 后面的动词用 -ing 或 to：like playing。',
    /\b(like|likes|love|loves|hate|hates) (play|eat|watch|read|swim|run|sing|dance|go|listen|draw|write|cook|travel|study|learn|ride|sleep|talk|speak|make|do|buy|visit)\b(?!-)/,
    (_, like = '', verb = '') => `${like} ${verbOf(verb, 'base')?.ing ?? verb}`,
  ),
  rule(
    'enjoy、finish、practise、keep、mind 后面用 -ing。',
    new RegExp(
      `\\b(enjoy|enjoys|enjoyed|finish|finished|practise|practice|keep|mind) (?:to )?(play|eat|watch|read|swim|run|sing|dance|go|listen|draw|write|cook|do|speak|talk|learn|study)\\b`,
    ),
    (_, enjoy = '', verb = '') => `${enjoy} ${verbOf(verb, 'base')?.ing ?? verb}`,
  ),
  rule(
    'look forward to 后面用 -ing。',
    new RegExp(`\\b(look|looking) forward to (${BASE})\\b(?! from)`),
    (_, look = '', verb = '') =>
      /^(visit|work|change|rest|dance|travel|return|answer|start|walk|play|call)$/i.test(verb)
        ? null
        : `${look} forward to ${verbOf(verb, 'base')?.ing ?? verb}`,
  ),
  rule(
    'hobby 后面说活动用 -ing。',
    /\b(hobby is|hobbies are) (play|read|watch|swim|run|sing|dance|draw|write|cook|travel|listen|collect)\b/,
    (_, hobby = '', verb = '') => `${hobby} ${verbOf(verb, 'base')?.ing ?? verb}`,
  ),
  rule(
    'thank you for 后面用 -ing。',
    /\b(thanks|thank you) for (help|tell|teach|invite|listen|come|ask|wait)\b(?! (?:with|from)\b)/,
    (_, thanks = '', verb = '') => `${thanks} for ${verbOf(verb, 'base')?.ing ?? verb}`,
  ),
  rule(
    '疑问句要借助 do：What do you …?',
    new RegExp(`^(what|where|when|why|how|who) (you|we|they|i) (${BASE})\\b(?=[^,]*\\?$)`),
    '$1 do $2 $3',
  ),
  rule(
    '疑问句要借助 does：What does he …?',
    new RegExp(`^(what|where|when|why|how) (he|she|it) (${THIRD})\\b`),
    (_, what = '', who = '', verb = '') =>
      `${what} does ${who} ${verbOf(verb, 'third')?.base ?? verb}`,
  ),
  rule(
    'be 动词放在主语前：Where are you …?',
    /^(what|where|when|why|how|who) (you|they|we) are (?=\w+ing\b|from\b|$|\?)/,
    '$1 are $2 ',
  ),
  rule('疑问句里 do 和 be 只用一个。', /\bdo you are\b/, 'are you'),
];
