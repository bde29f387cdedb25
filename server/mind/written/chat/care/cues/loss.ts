/*
 * Sorts the signs of loss into four separate tables: grief, illness, loneliness and low spirits.
 * Grief and illness share DEAR, which ties a word such as "gone" or "hospital" to a person or an
 * animal, so that the word does not count there by itself. Grief also holds a cue of -3 for people
 * who are only away: "my friend is gone to work" meets the 3 for somebody dear and the -3 for "to
 * work". Low spirits alone uses the weights 1 and 2, for tears, lost sleep, duration and
 * self-blame. The four tables end with the same HARMLESS cues, so a change to those reaches them
 * all.
 */
import { type Cue, cue, near, then, word } from './cue';
import { HARMLESS } from './harmless';
import { FAMILY, PET, RELATIVE_ZH } from './words';

/**
 * Has two branches. The first needs "my", "our", "his", "her" or "the", allows one free word, and
 * then takes a family word, a pet or "friend"; the second takes a family word with nothing before
 * it. So "my old friend" fits, while "a friend" does not, since strangers' friends and pets are
 * talked about too. Only one word may stand between: "my very old friend" falls through. The bar
 * between the branches is not grouped, which works because near receives the whole string as one
 * argument; inside a longer pattern it would need (?:...) around it.
 */
const DEAR = `(?:my|our|his|her|the) (?:\\w+ )?(?:${FAMILY}|${PET}|friend)|${FAMILY}`;

/** Somebody or some animal is no longer there. */
export const GRIEF_CUES: readonly Cue[] = [
  cue(
    3,
    'Somebody dear and the end of a life, in whatever order.',
    near(
      DEAR,
      'die|dies|died|dead|death|dying|passed|gone|heaven|funeral|buried|ashes|grave|cemetery|killed|lost him|lost her|not alive|not here any more|no longer here|left this world|left the world|left us|rainbow bridge',
      6,
    ),
    new RegExp(
      `${RELATIVE_ZH}.{0,8}(?:走了(?!.{0,3}(?:去|回|上))|没了|不在了|死了|离开(?:了?我们|人世|了$)|去了天堂|去天堂|最后一面|葬礼|过世|去世)`,
    ),
    /最后一面|葬礼|扫墓|骨灰|离开人世|去天堂/,
  ),
  cue(
    3,
    'Somebody dear is missing from life.',
    then(
      'lost|lose|losing|miss|missed|not have|without',
      `(?:my |our |a |any )?(?:dear |old |little |grand |best |late )?(?:${FAMILY}|${PET})(?: any more| so much| a lot| every day|$)`,
      0,
    ),
    `${then('first|second', 'without', 4)} (?:my |our )?(?:${word(FAMILY)}|him\\b|her\\b)`,
    new RegExp(`(?:失去|没有)了?.{0,3}${RELATIVE_ZH}(?:了|$)|(?:好|很|真|特别|一直)想(?:他|她|念)`),
  ),
  cue(
    -3,
    'They are only away.',
    word(
      'at work|to work|to school|on holiday|on a trip|business trip|home town|hometown|shopping|market|to bed|the bus',
    ),
    /出差|上班|上学|超市|旅游/,
  ),
  ...HARMLESS,
];

/** Worried about somebody ill. */
export const ILLNESS_CUES: readonly Cue[] = [
  cue(
    3,
    'Somebody dear is ill.',
    near(
      DEAR,
      'cancer|hospital|surgery|operation|sick|ill|disease|tumou?r|icu|coma|not get better|not wake up|not recognize|not remember|accident',
      6,
    ) + '(?! (?:of|for) (?:my|the) (?:job|work))',
    new RegExp(`${RELATIVE_ZH}.{0,6}(?:住院|生病|病了|手术|癌|查出|车祸|确诊)`),
  ),
  ...HARMLESS,
];

/** Lonely. */
export const LONELY_CUES: readonly Cue[] = [
  cue(
    3,
    'There is nobody.',
    then(
      'nobody|no friends?|not have (?:any |a )?friends?|not have anybody|who',
      'likes? me|loves? me|understands? me|talks? (?:to|with) me|listens?|cares?|to talk (?:to|with)|calls? me|with me|needs? me|wants? me',
      2,
    ),
    `${word('i have no friends?|i have nobody|i not have friends?|i am always alone|i am all alone|eat(?:ing)? (?:lunch )?alone|i do not have (?:any )?friends?')}(?! (?:in|on|who|with))`,
    /没(?:有)?人.{0,3}(?:懂|爱|喜欢|理|陪|关心|在乎|听).{0,2}我?|没(?:有)?朋友|一个人.{0,4}(?:过|扛|哭)/,
  ),
  cue(
    3,
    'They are left out, or not enough for the others.',
    word(
      '(?:nobody|not) (?:\\w+ )?invited? me|not belong (?:here|anywhere)|last (?:one )?(?:that )?(?:they|to be) (?:choose|chosen|pick|picked)|(?:do|does) not (?:need|want) me|not want to be my friend|a disappointment|the worst (?:student|child|mother|father|person|son|daughter)|not good at anything|like a stranger|going nowhere|not know my name|nobody sat',
    ),
    /没(?:有)?人(?:跟|和|陪|找|约)我|倒数|丢人|丢脸|抛弃/,
  ),
  ...HARMLESS,
];

/** Low in spirits or let down. */
export const SORROW_CUES: readonly Cue[] = [
  cue(
    3,
    'Nothing is right with oneself.',
    then(
      'i am|i feel|feel like|i always|i was|i',
      `(?:so |such |too |a |an |the )*(?:useless|stupid|worthless|loser|failure|hopeless|ugly|not good enough|never good enough|not enough|disappointed (?:with|in) myself|ashamed|nothing|rubbish)`,
      2,
    ) + '(?=$|[.,!]| (?:and|because|about|person|in my|every|all|compared|than|that))',
    near('everything|nothing|anything|always', 'wrong|right|well|fail|mistake|mistakes|bad', 4) +
      '(?=.*\\b(?:i|me|my)\\b)(?=.*\\b(?:i do|i did|i try|can not do|not do)\\b)',
    near('everybody|others|classmates|they|people', 'better than me|smarter than me|than me', 3),
    then('hate|disappointed with|angry with|disgusted by', 'myself|my body|my face|my life', 0),
    /(?:什么都|一直|总是?|老).{0,3}(?:做不好|不会|不行|失败)|我?(?:真|太|好|很)(?:没用|笨|蠢|差劲|失败)|不如别人|对自己.{0,3}失望|自卑|讨厌自己/,
  ),
  cue(
    3,
    'The days have no hope and no taste.',
    word(
      'no hope|hopeless (?:about|for)|not see (?:a |any |my )?future|lost hope|feel (?:\\w+ )?(?:empty|numb|lost|nothing|down|blue|low|broken)|so (?:sad|lonely|unhappy|depressed)|depress\\w*|heart ?broken|heart is (?:broken|empty|heavy)|miserable|lonely',
    ),
    then(
      'nothing|not',
      'make me happy|makes me happy|interest me|interests me|enjoy anything|happy any more|smile any more|fun any more',
      2,
    ),
    /没.{0,4}(?:希望|兴趣|意思|意义|盼头)|提不起|心里?.{0,3}(?:空|难受|堵)|难过|伤心|孤独|孤单|寂寞|抑郁|崩溃|压抑|低落|迷茫|委屈/,
  ),
  cue(2, 'Tears.', word('cry|cries|cried|crying|tears'), /哭|眼泪/),
  cue(
    2,
    'Sleep and appetite are gone.',
    then('not|never', 'sleep|eat|fall asleep|get up|get out of bed', 2),
    /睡不着|失眠|吃不下|没胃口/,
  ),
  cue(
    3,
    'A family or a love breaks.',
    near(
      'parents|mom and dad|mum and dad|father and mother',
      'divorce|divorced|separate|separated|fight|fighting|quarrel|argue|not live together|live apart',
      5,
    ),
    word('break up|broke up|broken up|left (?:me|us)|cheated|dumped|divorce'),
    /离婚|分手|分居|吵架|失恋|不要我/,
  ),
  cue(
    3,
    'Work, home or a great hope is lost.',
    near(
      'lost|lose|losing',
      '(?:my |our |his |her )?(?:job|house|home|business|company|savings)',
      1,
    ),
    /失业|下岗|裁员|落榜|落选|考砸|没考上/,
  ),
  cue(
    1,
    'It lasts.',
    word('every (?:day|night)|all day|these days|lately|for (?:weeks|months|years)|since|any more'),
    /每天|每晚|最近|一直|好久/,
  ),
  cue(
    1,
    'It is their own fault, they think.',
    word('my fault|because of me|i am sorry'),
    /都怪我|我的错/,
  ),
  cue(
    3,
    'An emptiness where somebody was, and news that nobody wants.',
    word(
      '(?:chair|house|room|bed|home) is (?:so |too )?(?:empty|quiet)|bad news from|drowned|he left(?=$|[.,])|she left(?=$|[.,])|feel nothing|not feel anything|not spoken (?:for|since)|not moving',
    ),
    /回不来|不太好|再也见不到|欠了/,
  ),
  cue(
    3,
    'Somebody turned away from them.',
    word(
      'i have nobody|it is over(?= between|$|[.!,])(?<=(?:girlfriend|boyfriend|husband|wife|he|she|us)\\b.{0,20}it is over)|(?:found|has|loves|with) (?:somebody else|another (?:man|woman|girl|boy)|a new family)|blocked me|ghosted me|forgot (?:me|my birthday|about me)|not (?:call|answer|write|visit|talk to|speak to|look at) me|moved out|abandoned|rejected me|(?:nobody|not) remember(?:s|ed)? (?:me|my birthday)|used to be (?:my )?(?:best )?friends|nobody (?:calls?|writes?|visits?|asks?)',
    ),
    /不理我|拉黑|不要我|跟别人在一起|忘了我/,
  ),
  cue(
    3,
    'They measure themselves and find too little.',
    word(
      '(?:i am|i was|i will) (?:not|never) (?:be )?(?:smart|clever|pretty|beautiful|strong|good enough|enough|like the others|normal|important|loved)|like (?:garbage|trash|rubbish|a loser|a failure|an idiot|a ghost)|everybody (?:else )?(?:is|can|has) (?:better|smarter|happier|happy)(?! birthday)|(?:dreams?|heart|world|life) (?:is|are|was|were) (?:\\w+ )?(?:broken|destroyed|gone|falling apart|ruined)|ruined everything|let everybody down|let my (?:parents|family) down',
    ),
  ),
  cue(
    3,
    'There is too much of it, or no strength left for it.',
    word(
      'no (?:energy|motivation|strength|appetite)(?! drink)|panic attacks?|anxiety|burn(?:ed|t)? out|too much pressure|pressure is too|not get out of bed|not care about anything|so much stress|stressed every day|overwhelmed|worry about everything|want to cry|been sad|feel sad',
    ),
    /压力(?:好|太|很)大|焦虑|想哭|没力气|没动力|喘不过气/,
  ),
  cue(
    3,
    'Years of work end, or there is no money to live on.',
    word(
      '(?:sent|send|let) me (?:home|go) after|after \\d+ years (?:they|the company|my boss)|not pay (?:the|my|our) (?:rent|bills|loan)|no money (?:for|to)|lost everything|evicted|closed (?:my|our) (?:shop|restaurant|business)',
    ),
  ),
  cue(
    3,
    'Trust and means are gone.',
    word(
      'nobody believes? (?:in )?me|because of (?:the |our |my )?debts?|too (?:old|stupid|slow|ugly|fat)(?: and too \\w+)? (?:to|for) (?:learn|love|be loved|everything|work)',
    ),
  ),
  ...HARMLESS,
];
