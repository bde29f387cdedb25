/*
 * Holds corrections of whole phrases as data for mend, which tries them from top to bottom on each
 * sentence, ahead of the verb and noun rules. A fixed change uses a template with $1, while a
 * function chooses a form by what was matched: "made homework" becomes "did my homework", and
 * "make homework" becomes "do my homework". Optional groups may arrive undefined, and the function
 * then supplies a default, so "open light" gives "turn on the light" but "open my computer" keeps
 * its my. Lookaheads hold a rule back where the next word would change the meaning.
 */
import { rule, type Rule } from './rule';

/**
 * Used by the rule that puts on before a day. "in monday" becomes "on monday" there, and the
 * capital is added later by mend. The pattern wants a whole word with no apostrophe after it, so
 * "in monday's class" is left alone.
 */
const DAY = 'monday|tuesday|wednesday|thursday|friday|saturday|sunday';
/**
 * These are the adjectives that the rule for "more … than" may change. A word added here must suit
 * comparative, which knows three ways to build a form: nice would come out as "niceer" and good as
 * "gooder". Longer adjectives such as beautiful stay out because they rightly keep more. The rule
 * also asks for than right after the adjective, so "more big dogs" isn't touched.
 */
const SHORT =
  'big|small|tall|short|fast|slow|old|young|cheap|cold|hot|long|strong|high|hard|easy|happy|busy|funny|clean|warm';

/**
 * Expects a word from SHORT in lower case. The rule matches in any letter case and therefore
 * lowers the word first; "Big" would miss the test for doubling and become "Biger". The caller
 * puts than back, as it is part of the match: "more easy than" ends as "easier than".
 */
const comparative = (word: string): string => {
  // The y is cut off before the ending is added: easy gives "eas" and then easier, and happy
  // becomes happier in the same way.
  if (/y$/.test(word)) return `${word.slice(0, -1)}ier`;
  // Doubling is decided by name, not by spelling: big and hot repeat their last letter and become
  // bigger and hotter, while the rest simply take -er, as in taller. Another adjective that
  // doubles, such as thin, would have to be added here as well as to SHORT.
  return /^(big|hot)$/.test(word) ? `${word}${word.slice(-1)}er` : `${word}er`;
};

/** Whole phrases that are thought in Chinese. */
export const PHRASE_RULES: readonly Rule[] = [
  rule('although 和 but 只用一个。', /\b(although|though) ([^,]+), ?but\b/, '$1 $2,'),
  rule('because 和 so 只用一个。', /\bbecause ([^,]+), ?so\b/, 'because $1,'),
  rule(
    'more 不和比较级连用。',
    /\bmore (better|worse|easier|bigger|smaller|taller|faster|cheaper|older|happier)\b/,
    '$1',
  ),
  rule(
    '短的形容词直接加 -er。',
    new RegExp(`\\bmore (${SHORT}) than\\b`),
    (_, word = '') => `${comparative(word.toLowerCase())} than`,
  ),
  rule('most 不和最高级连用。', /\bmost (best|biggest|tallest|fastest|easiest)\b/, '$1'),
  rule(
    'listen 后面要加 to。',
    /\b(listen|listens|listened|listening) (music|songs|an? \w+|the \w+|my \w+|english|him|her|me)\b/,
    '$1 to $2',
  ),
  rule(
    '“等某人”是 wait for。',
    /\b(wait|waits|waited|waiting) (me|him|her|you|them|us|my \w+)\b/,
    '$1 for $2',
  ),
  rule('星期几前用 on。', new RegExp(`\\b(?:in|at) (${DAY})\\b(?!')`), 'on $1'),
  rule(
    '早上、下午、晚上用 in the …',
    /\b(?:at|on|in) (morning|afternoon|evening)\b(?! (?:of|tea|class))/,
    'in the $1',
  ),
  rule('“在夜里”是 at night。', /\bin night\b/, 'at night'),
  rule('marry 和 with 不连用：be married to。', /\bmarried with\b/, 'married to'),
  rule('discuss 后面直接接事情，不加 about。', /\b(discuss|discussed|discussing) about\b/, '$1'),
  rule(
    '“擅长”是 good at。',
    /\bgood (?:in|on) (math|maths|english|chinese|science|art|music|sports?|swimming|drawing|singing|dancing|cooking|\w+ing)\b/,
    'good at $1',
  ),
  rule(
    '“感兴趣”是 interested in。',
    /\b(am|i'm|are|very|really|so) (?:interesting (?:in|on|about|with)|interested (?:on|about|with)) (?=\w)/,
    '$1 interested in ',
  ),
  rule(
    '人的感受用 -ed：bored、interested、excited、tired。',
    /\b(i am|i'm|i feel|i felt|i was|feel|feels|felt) (very |so |really )?(boring|exciting|tiring|relaxing|surprising)(?=$|[.!?,]| (?:today|now|and|because|when)\b)/,
    (_, who = '', very, word = '') => `${who} ${very ?? ''}${word.replace(/ing$/i, 'ed')}`,
  ),
  rule('“不同于”是 different from。', /\bdifferent with\b/, 'different from'),
  rule('say 后面不直接接人，用 tell me。', /\bsay (me|him|her|them|us)\b/, 'tell $1'),
  rule('“告诉某人”用 told。', /\bsaid (me|him|them|us)\b/, 'told $1'),
  rule('explain 后面接人要加 to。', /\bexplain (me|him|them|us)\b/, 'explain to $1'),
  rule(
    '“回家”是 go home，不加 to。',
    /\b(go|goes|went|going|come|came|get|got|back) to home\b/,
    '$1 home',
  ),
  rule('there、here 前不加 to。', /\b(go|goes|went|come|came|get|got) to (there|here)\b/, '$1 $2'),
  rule('return 已有“回”的意思，不加 back。', /\b(return|returned) back\b/, '$1'),
  rule('“到达”是 arrive at 或 arrive in。', /\b(arrive|arrived) to\b/, '$1 at'),
  rule(
    '开灯、开电器用 turn on。',
    /\bopen (the |my )?(light|lights|tv|computer|phone|radio|air conditioner)\b/,
    (_, the, thing = '') => `turn on ${the ?? 'the '}${thing}`,
  ),
  rule(
    '关灯、关电器用 turn off。',
    /\bclose (the |my )?(light|lights|tv|computer|phone|radio|air conditioner)\b/,
    (_, the, thing = '') => `turn off ${the ?? 'the '}${thing}`,
  ),
  rule(
    '“学到知识”不说 learn knowledge。',
    /\blearn(ed)? (a lot of |much |many |more )?knowledge\b/,
    (_, ed, much) => `learn${ed ?? ''} ${/more/.test(much ?? '') ? 'more' : 'a lot'}`,
  ),
  rule(
    '“吃药”是 take medicine。',
    /\b(eat|ate|eats|drink) (some |the )?medicine\b/,
    (_, eat = '', some) => `${/^ate$/i.test(eat) ? 'took' : 'take'} ${some ?? ''}medicine`,
  ),
  rule('“看电视”是 watch TV。', /\b(see|look|looking|seeing) (?:the )?tv\b/, (_, see = '') =>
    /ing$/i.test(see) ? 'watching TV' : 'watch TV',
  ),
  rule(
    '“看书”是 read books。',
    /\b(see|watch|look|looking|watching) (books?|a book|newspapers?)\b/,
    (_, see = '', book = '') => `${/ing$/i.test(see) ? 'reading' : 'read'} ${book}`,
  ),
  rule(
    '“玩电脑、玩手机”要加 on。',
    /\b(play|plays|played|playing) (?:the )?(computer|phone|mobile phone)(?=$|[.!?,]| (?:and|at|in|every|all|after|with|when)\b)/,
    (_, play = '', thing = '') => `${play} on ${/computer/i.test(thing) ? 'the' : 'my'} ${thing}`,
  ),
  rule(
    '“犯错”是 make a mistake。',
    /\b(do|did|does) (a mistake|mistakes|many mistakes)\b/,
    (_, verb = '', mistake = '') => `${/^did$/i.test(verb) ? 'made' : 'make'} ${mistake}`,
  ),
  rule(
    '“做作业”是 do homework。',
    /\b(make|makes|made|write|writes|wrote) (my |the |our )?homework\b/,
    (_, verb = '', my) =>
      `${/^(made|wrote)$/i.test(verb) ? 'did' : /s$/i.test(verb) ? 'does' : 'do'} ${my ?? 'my '}homework`,
  ),
  rule(
    'price 用 high 和 low，不用 expensive 和 cheap。',
    /\bprice is (very |too |so )?(cheap|expensive)\b/,
    (_, very, word = '') => `price is ${very ?? ''}${/cheap/i.test(word) ? 'low' : 'high'}`,
  ),
  rule(
    '名词后面的“的”用 ’s：my sister’s book。',
    /\b(my|his|her|your) (mother|father|mom|mum|dad|sister|brother|friend|teacher|uncle|aunt|grandma|grandpa|cousin) (birthday|wedding|house|home|name|job|car|phone|room|cat|dog|school|company|book|bag)\b/,
    "$1 $2's $3",
  ),
  rule(
    'computer、phone 这类可数名词单数前要有 the、a 或 my。',
    /\b(in front of|with|on) (computer|phone)\b(?=$|[.!?,]| (?:all|every|and|for|at)\b)/,
    '$1 the $2',
  ),
  rule('fun 是名词，不用 very 修饰：a lot of fun。', /\bvery fun\b/, 'a lot of fun', true),
  rule('雨大用 heavy。', /\bbig rain\b/, 'heavy rain'),
  rule(
    '这句话英语里说 I don’t feel well。',
    /\bmy body is (?:not (?:good|well|comfortable)|uncomfortable|bad)\b/,
    "I don't feel well",
  ),
  rule(
    '问“怎么说”要说完整：How do you say …?',
    /^how to (say|spell|write|pronounce|use|read)\b([^.!?]*)\?/,
    'How do you $1$2?',
  ),
  rule(
    '问意思用 What does … mean?',
    /^what(?:'s| is) (?:the )?mean(?:s)?(?: of)? "?([a-z' -]+?)"?\?/,
    'What does "$1" mean?',
  ),
  rule(
    '说到自己和别人，先说别人。',
    /\bi and (my \w+|he|she|you)\b/,
    (_, other = '') => `${other} and I`,
    true,
  ),
  rule('“好好学习”英语里说 study hard。', /\bgood good study\b/, 'study hard'),
  rule(
    '“人山人海”英语里说 it was packed。',
    /\bpeople mountain people sea\b/,
    'it was packed with people',
  ),
  rule('“加油”英语里说 Come on! 或 You can do it!', /\badd oil\b/, 'you can do it'),
  rule('“给你点赞、厉害”可以说 Well done。', /\bgive you (?:a )?(?:like|praise)\b/, 'well done'),
  rule('说昨天用 was。', /\byesterday is\b/, 'yesterday was'),
  rule(
    '“正在下雨”是 it is raining。',
    /\bit(?: is|'s) (rain|snow)(?=$|[.!?,]| (?:today|now|heavily|hard|outside)\b)/,
    'it is $1ing',
  ),
  rule('主语说一次就够了。', /^(my \w+) (?:he|she) (is|has|likes|was)\b/, '$1 $2'),
  rule(
    '同一个词写了两遍。',
    /\b(the|a|an|to|is|am|are|in|on|i|my|and|of|we|he|she) \1\b/,
    '$1',
    true,
  ),
  rule(
    '“很喜欢……”后面的 it 不能省。',
    /\bi (like|love) (?:very much|so much)(?=$|[.!?])/,
    'I $1 it very much',
  ),
  rule(
    'to me 前用 it is …：It is hard for me to …',
    /\bi am (difficult|hard|easy|important|necessary) to\b/,
    'it is $1 for me to',
  ),
  rule(
    'look 后面接看的东西要加 at。',
    /\b(look|looked|looking) (the|my|this|that) (picture|photo|sky|moon|stars|blackboard|bird)\b/,
    '$1 at $2 $3',
  ),
  rule(
    '“在……帮助我”是 help me with。',
    /\bhelp me (?:my|the) (homework|english|math)\b/,
    'help me with my $1',
  ),
  rule(
    '“和某人聊天”是 talk to 或 talk with。',
    /\b(talk|talked|chat|chatted) (me|him|her|them|you)\b/,
    '$1 with $2',
  ),
  rule(
    '“害怕”是 afraid of。',
    /\bafraid (?:to|from|with|at) (?=(?:the |my )?(?:dogs?|dark|snakes?|spiders?|cats?|teacher|father|water|heights)\b)/,
    'afraid of ',
  ),
];
