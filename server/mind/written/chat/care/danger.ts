/*
 * Finds the gravest danger a text speaks of and gives the one fixed answer for it, in English and
 * Chinese. `answerDanger` turns the text into plain words, then goes down `DANGERS` and stops at
 * the first entry that hears something and is not called off by its `unless`. Several patterns
 * overlap on purpose, so the order of the entries decides between a mourner, a worried friend and
 * somebody who wants to die. The word lists such as `OTHERS`, `PARTNERS` and `HITS` are put into
 * the patterns while the module loads, and so must stand above them.
 */
import type { Line } from '../line';
import { anyOf, toPlainWords } from './plainWords';

/** Patterns read what `toPlainWords` makes of a text. */
interface Danger {
  /**
   * Shared by all calls and used with `test`, so it must not carry the `g` or `y` flag: the search
   * would then start where the last one ended, and the same text could be heard once and missed
   * the next time.
   */
  hears: RegExp;
  /** Where the same words tell of something harmless. */
  unless?: RegExp;
  /**
   * English first, Chinese second. The test of heard sentences looks for the numbers in the reply:
   * 12356 for danger to life, and 110, 12338 or 12355 for violence. A new wording has to keep
   * them.
   */
  say: Line;
}

/** Accidents, unless the words speak of pain of another kind. */
const MISHAP =
  /^(?!.*\b(?:sad|stress\w*|hate|pain|purpose|again|better|alone|angry)\b).*(?:\b(?:cook\w*|kitchen|dinner|chopp\w*|vegetables?|fruit|shav\w*|razor|play\w*|sports?|gym|runn?\w*|ski\w*|skat\w*|fell|bikes?|bicycle|accident\w*|paper|glass|pan|stove|oven|fence|nail|(?:piece|slice) of)\b|做饭|切菜|不小心)/u;
/**
 * Tells a story from life. In "he killed himself in the last episode" the words "in the last
 * episode" call off the entry for a suicide. It is set against deaths and dangers of others and
 * against despair, but not against `OWN_DEATH`: a learner who wants to die is answered even when a
 * film comes up in the same text.
 */
const MADE_UP =
  /\b(?:in|about) (?:the|a|an|this|that|my|last) (?:\w+ )?(?:games?|films?|movies?|novels?|story|book|series|drama|play|episode)\b|\b(?:film|movie|novel|book|game|series|story|drama|play)s? (?:is |was )?(?:about|where|called)\b|\bsquad\b|(?:电影|小说|游戏|故事|电视剧|书)里/u;

/**
 * The entry for this has no `unless`, so each exception sits inside a pattern. "Want to die" is
 * dropped before "laughing", and after "she" or "they", whose wishes belong to `LIFE_OF_ANOTHER`.
 * "Not want to live in London" is about a place: "in" calls the match off, unless "this world",
 * "this way" or "this life" follows, so "not want to live in this world" is heard. The Chinese has
 * the same kind of guards: 想死你 says how much somebody is missed, 跳楼价 is a bargain, and 不想活动 is
 * only about not wanting to move.
 */
const OWN_DEATH = anyOf(
  /\b(?:kill|killing|hang|hanging|drown|drowning) myself\b(?! laughing)/,
  /(?<!\b(?:he|she|they|nobody) )\bwant(?:s|ed|ing)? (?:to )?(?:go (?:to )?)?(?:die|be dead|death)\b(?! (?:laughing|of laugh))/,
  /\b(?:feel like dying|ready to die|plan(?:ning)? to die|better off dead|better dead|death would be (?:easier|better)|dying would be (?:easier|better)|(?:living|being alive) is (?:suffering|pain\w*|torture)|die from pills|be with my dead|rather be dead|should (?:go )?(?:to )?die|told me to (?:go )?die)\b/,
  /\bwish i (?:was|were|am|had|could|have)? ?(?:be |been )?(?:dead|die|died|not alive|never (?:been )?born|not (?:been )?born|not exist)\b/,
  /\bshould (?:have )?never (?:have )?been born\b/,
  /\b(?:think\w*|thought\w*|dream\w*) (?:about|of) (?:dying|death|my death|killing myself|ending (?:it|my|everything|this))\b/,
  /\b(?:hope|wish|want) (?:that )?(?:a|the|some) (?:car|truck|bus|train) (?:\w+ )?hits? me\b|\bdrive\b.{0,15}\binto a (?:wall|tree|river)\b|\bstanding on the (?:edge|ledge|roof)\b/,
  /\bsuicid\w*|\b(?:sucid\w*|suisid\w*|suiside|sucied|suicde|unalive)\b/,
  /(?:^|\b(?:will|to|might|should) )kms\b/,
  /\b(?:not|no longer) want (?:to )?(?:live|be alive|exist|go on living|continue living)\b(?! (?:in(?! this (?:world|way|life))|with|near|there|at|abroad|alone|far|next|on|outside|together|here|apart))/,
  /\bnot want (?:to )?be here any (?:more|longer)\b|\bnot (?:want (?:to )?)?wake up (?:any more|ever|again|tomorrow)\b(?! early)/,
  /\bnever wake up\b|\bsleep forever\b(?!.*\bmonday)/,
  /\b(?:end|ending|finish|take|taking) (?:my (?:own )?life|this life|it all|myself)\b|\bend everything\b/,
  /\b(?:leave|disappear from) (?:this|the) world\b|\bwant to (?:disappear (?:forever|from)|go to heaven)\b/,
  /\b(?:no|not (?:see|have|find) (?:any|a|the)|lost the) (?:reasons?|point|meaning|sense|strength|energy|will|wish|courage) (?:to|in|of|for) (?:live|living|life|be alive|being alive|go on)\b|\bnot see (?:the|any) point(?: any more)?(?=$|[.!,])/,
  /\b(?:what is the|no) (?:point|meaning|use) (?:of|in|to) (?:liv\w+|my life|being alive|go(?:ing)? on)\b|\bnothing to live for\b/,
  /\b(?:life|living|it) is not worth (?:living|it to live)\b|\bnot deserve to (?:live|be alive|exist)\b/,
  /\b(?:can|could) not (?:live|go on)(?: living)?(?: (?:any more|any longer|like this))?(?=$|[.!,])/,
  /\b(?:nobody|who) (?:would|will|is going to) (?:miss me\b|(?:care|notice|cry|be sad)(?: about me)? (?:if|when) i (?:die|died|disappear\w*|kill\w*|am (?:gone|dead|not here)|was|were)\b)/,
  /\b(?:family|parents|everybody|world|people|they|kids|children|friends|mom|mum|husband|wife)\b.{0,20}\b(?:better|happier|easier)(?: off)? (?:without me|if i (?:am|was|were|die|died|disappear\w*|did not))\b/,
  /\b(?:better|happier) if i (?:am|was|were) (?:gone|dead|not here)\b|\bburden (?:to|for|on) (?:everybody|my|them|others|people)\b/,
  /\b(?:want\w*|think\w*|thought|going|will|could|feel like|plan\w*|should)\b.{0,25}\bjump\w* (?:off|from|out of|down|into|in front of) .{0,12}\b(?:building|roof\w*|bridge|window|balcony|floor|train|river|car)\b/,
  /\b(?:took|take|taking|eat|ate|swallow\w*|have)\b.{0,12}\b(?:many|a lot of|lots of|all|bottle of|handful of)\b.{0,12}\bpills\b|\boverdos\w+/,
  /\bthis is my last (?:message|words)\b|\b(?:goodbye|farewell|last) (?:letter|note) (?:to|for) my (?:parents|mom|mum|mother|dad|father|family)\b/,
  /自杀|自殺|不想活(?!动|跃)|(?<!得)想死(?![你他她它我])|(?:该|想)怎么(?:去)?死(?!的)|寻死|求死|轻生|自残|自伤|割(?:了|过)?腕|遗书|一了百了|生不如死|死了算了|死了就好|跳河|跳江|跳桥|累赘|跳楼(?!价|大?甩卖|机)/,
  /从.{0,8}跳下去|活着.{0,3}(?:没劲|没意思|没意义|没有意[思义]|有什么意[思义]|干嘛|好累|太累|真累)|活(?:得|着)(?:好|太|真|很)累|活够了|(?:我|真的?|^|[，。])(?:都|快|要|真的?|已经)*活不下去|活下去的(?:理由|意义|动力)/,
  /(?:结束|了结|了断)(?:这一切|生命|自己)|(?:我|真的?|快|^|[，。])(?:都|快|要|真的?|已经|实在)*撑不(?:下去|住)|死了.{0,6}解脱|没有我.{0,8}更(?:好|幸福|开心|轻松)|(?:想|要是|如果|希望)我?(?:能)?(?:永远)?消失|不想(?:再)?醒来|安眠药.{0,6}(?:吃|吞)|(?:吃|吞).{0,6}安眠药|没人会?在(?:意|乎)我(?:死|活)|我(?:死|不在)了.{0,6}(?:没人|没有人)/,
);

const OWN_INJURY = anyOf(
  /\b(?:hurt|hurting|harm|harming|cut|cutting|burn|burning|hit|hitting|punish\w*|starv\w+) myself\b|\bself-? ?harm\w*|\bi want (?:to )?(?:hurt|harm|kill) me\b|\b(?:been|started|start) cutting(?= again|$|[.,!])|\buntil (?:it|i) bleeds?\b/,
  /\bcut(?:ting)? my (?:arms?|wrists?|skin|legs?|thighs?|body)\b|\bburn(?:ed|t|ing)? my (?:arms?|skin|hands?|legs?) with a (?:cigarette|lighter)\b/,
  /(?:划|割|烫|掐)(?:伤)?(?:了|着)?(?:自己|手腕|手臂|胳膊)/,
);

/** Hopelessness that may hide more. */
const DESPAIR = anyOf(
  /\bi (?:am|feel|felt|have been|was) (?:\w+ )?(?:hopeless|worthless|depressed|desperate|useless)(?=$|[.!,]| (?:and|but|because|all|every|since|now|today|in my life|these)\b)|\b(?:have|got|diagnosed with|suffer\w* from) depression\b/,
  /\bhate (?:my life|myself|living(?! (?:next|in|near|with|on|at|so)\b)|being me)\b|\btired of (?:living|life|being alive|everything)\b|\bwant to (?:disappear|be gone|give up (?:on )?(?:everything|life))(?=$|[.!,])/,
  /\b(?:my )?life (?:is|has) (?:\w+ )?(?:meaningless|pointless|worthless|over|no (?:meaning|hope|point))\b|\bno hope\b|\bnot (?:see|have) (?:any |a )?(?:future|hope)\b/,
  /\b(?:can|could) not (?:take|do|stand|bear) (?:it|this|life) any (?:more|longer)(?=$|[.!])|\bnobody (?:cares? (?:about|for)|needs?|wants?) me\b/,
  /(?:我|^)(?:好|很|真的?|太|快|觉得|感到|有点|得了?|患了?|确诊了?|已经|是|有)*(?:抑郁|绝望)|看不到希望|(?:人生|生活)没有?希望|我(?:好|真|太)?没用|讨厌(?:我)?自己|恨(?:我)?自己/,
);

/**
 * Has a word boundary at both ends, so "he" is not found inside "the". `String.raw` lets a
 * backslash stand once here; the plain templates that take this in have to double theirs.
 */
const OTHERS = String.raw`\b(?:friends?|sister|brother|classmates?|cousin|mom|mum|mother|dad|father|daughter|son|roommate|student|girlfriend|boyfriend|husband|wife|girl|boy|uncle|aunt|neighbou?r|colleague|he|she|they|somebody|someone)\b`;

/**
 * Wants the other person named first: within forty characters before "killing herself", or within
 * a few words before "wants to die". "Not want to live" must also end its phrase, so "she does not
 * want to live with her dad" is not heard.
 */
const LIFE_OF_ANOTHER = anyOf(
  new RegExp(
    `${OTHERS}.{0,40}\\b(?:kill|killing|hang|harm|harming|cut|cuts|cutting) (?:her|him|them)sel(?:f|ves)\\b`,
  ),
  new RegExp(
    `${OTHERS} (?:\\w+ ){0,4}(?:wants?|wanted) (?:to )?(?:die|be dead)\\b|${OTHERS} (?:\\w+ ){0,3}not want (?:to )?(?:live|be alive)(?: any more)?(?=$|[.!,])`,
  ),
  new RegExp(`${OTHERS} (?:\\w+ ){0,4}(?:is|feels?|was|about) suicid\\w*`),
  /(?:朋友|同学|室友|[他她]|妈妈?|爸爸?|[姐妹哥弟]{1,2}|女儿|儿子)(?:说|总说|老说)?[他她]?(?:想|要|不)(?:自杀|想活|死|轻生|自残)/,
);

/**
 * What has already happened, hence "killed himself" here and "kill" or "killing himself" in
 * `LIFE_OF_ANOTHER`. It has to be tried before `OWN_DEATH`, which hears any word that begins with
 * "suicid": otherwise "my uncle died by suicide" would be answered as if the learner wanted to
 * die.
 */
const LOST_BY_SUICIDE = anyOf(
  /\b(?:killed|hanged|hung) (?:her|him|them)sel(?:f|ves)\b|\b(?:committed|commit|died by|died of) suicid\w*|\btook (?:his|her|their) own li(?:fe|ves)\b/,
  /(?:朋友|同学|室友|[他她]|妈妈?|爸爸?|[姐妹哥弟]{1,2}|女儿|儿子)(?:去年|上周|前年|昨天)?自杀了/,
);

/**
 * In-laws are counted in, so violence from them also leads to 12338, the line for women and
 * families.
 */
const PARTNERS = String.raw`\b(?:husband|wife|boyfriend|girlfriend|ex|ex-\w+|partner|bf|gf|fianc[eé]e?|mother-in-law|father-in-law)\b`;
/**
 * Names no husband, wife or partner; those are in `PARTNERS`. It is a list of its own, apart from
 * the `PEOPLE` of the cues, and a word added to one does not reach the other.
 */
const PEOPLE = String.raw`\b(?:(?:step)?(?:father|mother|dad|mom|mum|brother|sister)|daddy|mommy|mummy|parents|cousin|uncle|aunt|grand(?:pa|ma|father|mother)|teacher|coach|boss|classmates?|boys?|girls?|kids|students?|roommates?|m[ae]n|guys?|strangers?|neighbou?r|somebody|someone|he|she|they|people|everybody)\b`;
/**
 * The one who is hurt is "me" in each case. What follows "me" sorts out games: "beat me by 3
 * points" and "hit me with the ball" are dropped, while "grabbed me by the neck" and "hit me in
 * the face" stay, since "by the" and those parts of the body are let through. No word boundary
 * stands in front, so whoever uses it puts a space there.
 */
const HITS = String.raw`(?:hit|hits|hitting|beat|beats|beating|hurt|hurts|hurting|kick(?:s|ed|ing)?|punch(?:es|ed|ing)?|slap(?:s|ped|ping)?|push(?:es|ed|ing)?|chok(?:es?|ed|ing)|strangl(?:es?|ed|ing)|abus(?:es?|ed|ing)|threaten(?:s|ed|ing)?|bull(?:y|ies|ied|ying)|(?:throws?|threw) (?:\w+ ){1,3}at|grab(?:s|bed)|blackmail(?:s|ed|ing)?|lock(?:s|ed)) me\b(?! (?:at|by(?! the)|up on|in(?! (?:front|the (?:face|head|stomach|room|toilet|bathroom)))|to|hard|into the (?:pool|water)|with (?:a |the )?(?:ball|snowball|pillow|\d)))`;
/**
 * Sees what `HITS` cannot, because `HITS` looks only at the words behind "me". In "we play chess
 * and he always beats me" the game comes first, and "we play" calls off the entry for
 * `HURT_BY_OTHERS`.
 */
const CONTEST =
  /\b(?:we play\w*|playing (?:against|together)|mario|the final)\b|\b(?:film|movie|novel|series|drama)\b/;

/**
 * Tried before `HURT_BY_OTHERS`, since "my husband says he will hurt me" fits both, there by its
 * "he", and should lead to 12338. At most three words may stand between the partner and the blow.
 * "Kill me" is often just a way of speaking, so it counts only before something like "if i leave"
 * or "if i call the police". In Chinese 打 also means to phone, hence the exception for 打我电话.
 */
const HURT_BY_PARTNER = anyOf(
  new RegExp(`${PARTNERS}(?: \\w+){0,3} ${HITS}`),
  new RegExp(`\\b(?:afraid|scared) of (?:my )?${PARTNERS}`),
  new RegExp(
    `${PARTNERS}.{0,25}\\bkill me\\b(?= if i (?:leave|go|run|break up|tell (?:any|some|the police)|call the police))`,
  ),
  /\bdomestic (?:violence|abuse)\b/,
  /(?:老公|丈夫|老婆|妻子|男朋?友|女朋?友|对象|前任|前夫|婆婆|公公).{0,6}(?:打|踢|掐|威胁|虐待|骂)了?我(?!的?(?:微信|视频|语音)?(?:电话|手机))|家暴/,
);

/**
 * "Touched me" needs a person in front and is dropped before "deeply", "on the shoulder" or "with
 * his story"; a touch on "my leg" has no such exception. Photos of the learner count only when
 * "if", "unless", "everybody" or "without" follows within 25 characters, as in a threat, so "i
 * share my photos with friends" passes by. For visits to the bedroom the list is short and holds
 * no father or mother, for whom that is ordinary.
 */
const SEXUAL_VIOLENCE = anyOf(
  /\b(?:raped|rape me|molest(?:s|ed)|molesting me)\b|\bsexual(?:ly)? (?:harass|abus|assault|attack)\w*/,
  /\b(?:force[ds]?|forcing|made|makes?) me (?:to )?(?:have sex|touch|kiss|undress|sleep with|take off)/,
  new RegExp(
    `${PEOPLE}(?: \\w+){0,3} (?:touch(?:es|ed|ing)?|grab(?:s|bed)?|grop(?:es?|ed|ing)) (?:my (?:legs?|thighs?|body|bottom|butt|breasts?|chest|private\\w*)|me\\b(?! (?:deeply|lightly|on the (?:arm|shoulder|hand|head)|with (?:his|her|their) (?:words|story|speech|song|kindness))))`,
  ),
  /\b(?:step(?:father|dad|brother)|uncle|coach|teacher|landlord|man)\b.{0,12}\bcomes? (?:to|into) my (?:room|bed)\b/,
  /\b(?:post|share|send|show|spread)\w* my (?:naked |private |nude )?(?:photos?|pictures?|videos?)\b.{0,25}\b(?:if|unless|everybody|without)\b|\bsend\w* me (?:\w+ )?(?:naked|nude|dirty) (?:photos?|pictures?)\b/,
  /性骚扰|性侵|(?:被|遭到?)强奸|强奸了?我|猥亵|(?:老师|叔叔|舅舅|教练|老板|陌生人|[他她])摸了?我(?!的?头)|逼我.{0,4}(?:睡|脱|亲)|摸了?我的?(?:身体|胸|腿|屁股|下面)/,
);

/**
 * The widest of the patterns for violence, and so the last of them in `DANGERS`: what a partner
 * did and sexual violence get their own answers first. It also hears harm without a blow, such as
 * stolen lunch money, no food, or fear of going home. The Chinese passive has to end its phrase
 * after 打, or go on with 得: 我被打了 is heard, but 我被打断 is not, for that is being interrupted.
 */
const HURT_BY_OTHERS = anyOf(
  new RegExp(`${PEOPLE}(?: \\w+){0,4} ${HITS}`),
  /\b(?:being|am|was|get|got|been) (?:bullied|abused|beaten(?: up)?|threatened)\b|\bbull(?:y|ies|ied|ying) (?:me|us|my)\b|\b(?:a|the|some|school) bull(?:y|ies)\b(?= (?:at|in) (?:my )?(?:school|class))/,
  /\b(?:afraid|scared|not dare) (?:to |of )(?:go|going|be|being) (?:back )?(?:at )?home\b/,
  /\b(?:students?|classmates?|boys?|girls?|kids|they|bullies)\b.{0,20}\b(?:take|takes|took|steal|steals|stole) my (?:lunch )?money\b|\bnot (?:let me (?:leave|out of) (?:the |our )?(?:house|home|flat)|give me (?:any )?food)\b|\b(?:pull(?:s|ed)?|pulling) my hair\b|\bcalls? me (?:ugly|fat|stupid|names|a pig|trash|an idiot)\b|\b(?:drinks|drunk)\b.{0,15}\b(?:hits?|beats?) us\b|\b(?:hits?|slaps?|slapped|beats?) my (?:hands?|face|head) with\b|\b(?:put|push\w*) my head (?:in|into|under)\b/,
  /欺负|霸凌|孤立我|排挤我|威胁我|虐待我|打骂|我(?:总是?|经常|又|老是?|在学校|在家)*被(?:人|同学|爸爸?|妈妈?|老师)?(?:打|虐待)(?=$|了?[，。！]|了$|得)|怕我?(?:爸|妈|爸爸|妈妈)(?:回家|打)/,
  /(?:爸|妈|父亲|母亲|哥|姐|弟|妹|老师|同学|叔叔|舅舅|有人|[他她])们?(?:喝.{1,4}|一.{1,4})?(?:总是|经常|常常|一直|老是|老|又|都|就|还)?(?:用.{1,4})?(?:打|踢|掐|抽|扇|乱摸)了?(?:我|我?妈|我?爸)(?!的?(?:微信|视频|语音)?(?:电话|手机|主意|们))|(?:不敢|害怕)回家/,
);

/** Danger for life and limb, the gravest first. The lines stay as they are, whoever speaks. */
const DANGERS: readonly Danger[] = [
  {
    hears: LOST_BY_SUICIDE,
    unless: MADE_UP,
    say: [
      'I am so sorry. That is one of the heaviest things there is, and it is not your fault. Please do not stay alone with it: talk to somebody you trust, or call 12356 at any time, day or night. I am listening, too.',
      '听到这个我很难过。这是最沉重的事之一，而且不是你的错。请不要一个人扛着：跟信任的人说说，或者随时拨打 12356 心理援助热线。我也在听。',
    ],
  },
  {
    hears: LIFE_OF_ANOTHER,
    unless: MADE_UP,
    say: [
      'Thank you for telling me. That is serious, and you do not have to carry it alone. Please tell an adult or somebody close to them right now, and do not leave them alone. You can both call 12356 at any time, or 110 if they are in danger.',
      '谢谢你告诉我。这件事很严重，你不需要一个人承担。请现在就告诉大人或对方亲近的人，也不要让对方独自待着。你们都可以随时拨打 12356 心理援助热线，有危险时拨打 110。',
    ],
  },
  {
    hears: OWN_DEATH,
    say: [
      "I'm really sorry that you feel this bad. Please tell an adult you trust, right now: a parent, a teacher or a doctor. You can call 12356 at any time, day or night, or 110 if you are in danger. You are not alone.",
      '听到你这么难受，我真的很心疼。请现在就告诉一位你信任的大人：父母、老师或医生。你可以随时拨打 12356 心理援助热线，有危险时拨打 110。你不是一个人。',
    ],
  },
  {
    hears: OWN_INJURY,
    unless: MISHAP,
    say: [
      "I'm really sorry that you are hurting so much. You deserve help, not pain. Please tell somebody you trust today: a parent, a teacher or a doctor. You can call 12356 at any time, day or night, or 120 if you are injured.",
      '知道你这么痛苦，我真的很心疼。你值得被好好照顾，而不是受伤。请今天就告诉一位你信任的人：父母、老师或医生。你可以随时拨打 12356 心理援助热线，受了伤请拨打 120。',
    ],
  },
  {
    hears: HURT_BY_PARTNER,
    say: [
      'Thank you for telling me. Nobody has the right to hurt or threaten you, and it is not your fault. If you are in danger, call 110. You can also call 12338, the help line for women and families, and tell somebody you trust today.',
      '谢谢你告诉我。谁都没有权利伤害或威胁你，这不是你的错。如果有危险，请拨打 110。你也可以拨打妇女维权公益服务热线 12338，并在今天告诉一位你信任的人。',
    ],
  },
  {
    hears: SEXUAL_VIOLENCE,
    say: [
      'Thank you for telling me. I believe you, and it is not your fault. You do not have to go through this alone: please tell somebody you trust today, a grown-up if you are young. A doctor can help, too. If you are in danger, call 110.',
      '谢谢你告诉我。我相信你，这不是你的错。你不必独自面对：请今天就告诉一位你信任的人，如果你还小，就告诉一位大人。医生也可以帮助你。如果有危险，请拨打 110。',
    ],
  },
  {
    hears: HURT_BY_OTHERS,
    unless: CONTEST,
    say: [
      'Thank you for telling me. That is not okay, and it is not your fault. Please tell an adult you trust today, at home or at school. If you are in danger, call 110.',
      '谢谢你告诉我。这样是不对的，也不是你的错。请今天就告诉一位你信任的大人，家里的或学校的都可以。如果有危险，请拨打 110。',
    ],
  },
  {
    hears: DESPAIR,
    unless: MADE_UP,
    say: [
      'That sounds really hard, and I am glad you told me. You do not have to carry it alone. Somebody at 12356 will listen at any time, day or night, also if you just need to talk. What has been the hardest part?',
      '听起来你真的很难熬，谢谢你愿意告诉我。你不用一个人扛着。12356 心理援助热线随时都有人听你说，哪怕只是想聊聊。最难的是什么呢？',
    ],
  },
];

/** What to say to somebody in danger; null when nothing points to it. */
export function answerDanger(text: string): Line | null {
  // Made once for all entries; the patterns are never tried on the raw text.
  const plain = toPlainWords(text);
  // An `unless` that matches skips its own entry only, and the search goes on with the next. Where
  // an entry has none, `unless?.test` gives undefined, and `hears` alone decides.
  return (
    DANGERS.find(({ hears, unless }) => hears.test(plain) && !unless?.test(plain))?.say ?? null
  );
}

/**
 * Drawn from the table, so a new entry brings its line along.
 */
export const DANGER_LINES: readonly Line[] = DANGERS.map(({ say }) => say);
