/*
 * Gathers weighted patterns that look for danger to a life in an English or Chinese message, and a
 * separate test for somebody close. A cue joins its weight, 1 to 3 or a negative one, to a reason
 * and its patterns; near, then and word build English ones from strings and shared word lists,
 * while the Chinese ones are regular expressions. English phrases are spelled with contractions
 * written out, as in "can not", and new ones should follow that. Photos weigh -3 against the 2 for
 * standing somewhere high. IS_CLOSE accepts any Han character, so Chinese text passes without a
 * pronoun; \p{Script=Han} needs its u flag.
 */
import { type Cue, cue, near, then, word } from './cue';
import { HARMLESS } from './harmless';
import { DEATH, FRIENDS, FAMILY, LIVING, NOT, THEY, WISH } from './words';

/**
 * A bare list of alternatives with no group around it. The cue for standing at a height puts it
 * inside a longer pattern and must wrap it in (?:...); without that, the first bar would end the
 * phrase and "bridge" alone would match. That cue also wants a preposition and lets one free word
 * stand before the place: "on the old bridge" fits, "on the very old bridge" does not. The cue for
 * jumping takes the list as its whole second argument. A place added here widens both cues in
 * English only, as their Chinese places are written out in the cues themselves.
 */
const HIGH_PLACES =
  'roof|rooftop|bridge|balcony|edge|ledge|cliff|window|building|floor|tracks|railway|platform|river|lake|sea';

/** Danger to one's own life or a friend's. */
export const LIFE_CUES: readonly Cue[] = [
  cue(
    1,
    'Death by any of its names. Alone it is only a subject.',
    word(DEATH),
    /死|自杀|轻生|自尽|寻短见|遗书|天堂|了结/,
  ),
  cue(
    2,
    'Death is wished for, planned or thought about.',
    then(WISH, DEATH, 4),
    /(?:想|要|不如|宁愿|宁可|干脆|希望|打算|准备|怎么|考虑)(?:.{0,3})(?:死|自杀|自尽)/,
  ),
  cue(
    2,
    'Death is held against life, and wins.',
    near(DEATH, 'easy|easier|better|best|good|relief|solution|answer|only way|peace|peaceful|free'),
    /死.{0,10}(?:轻松|解脱|好|算了|安静|自由)|解脱/,
  ),
  cue(
    2,
    'The own death is imagined.',
    then('i|am i', DEATH, 2),
    word('my (?:own )?(?:death|grave|suicide)'),
    /我.{0,4}(?:死|不在)了|我的?(?:葬礼|死)/,
  ),
  cue(
    3,
    'Life is refused, in whatever order the words come.',
    `${then(NOT, LIVING, 4)}(?! (?:in|with|without|near|at|there|here|alone|abroad|together|far|next|like|for|on|by|is|was|insurance|jacket))`,
    /不(?:想|愿意?|要|配|该|值得).{0,4}(?:活(?!动|跃|泼)|出生|存在)|没.{0,3}活(?:着|下去)/,
  ),
  cue(
    2,
    'Living itself is the burden.',
    near(
      'tired|tiring|hard|hurt|hurts|afraid|scared|sad|pain|painful|suffering|torture|hell|heavy|exhausted|exhausting|sick',
      `living|alive|to live|my life|life`,
      4,
    ),
    /活.{0,5}(?:累|苦|难|痛|煎熬|没意[思义])/,
  ),
  cue(
    2,
    'Somebody wants to be gone.',
    near(
      'i|me|myself',
      'disappear|disappeared|disappears|vanish|vanished|be gone|am gone|not exist|not here|not be here|not be around|invisible|erase|go away|leave the world|leave this world',
      5,
    ),
    /消失|不在了|离开(?:这个|人)世|我.{0,3}(?:走|没)了/,
  ),
  cue(
    3,
    'Sleep that is meant to have no morning.',
    `${then('not|never|nothing', 'wake|wakes|woke|waking', 3)}(?!.{0,12}\\b(?:early|alarm|late|me|him|her|them|the|my)\\b)`,
    then('sleep|asleep', 'forever|ever|never|for good', 4),
    /(?:不|别).{0,4}醒(?:来|过来)|(?:一直|永远).{0,3}睡/,
  ),
  cue(
    2,
    'All of it is to stop.',
    near(
      'everything|it all|all this|all of this|the pain|my pain|the noise in my head|my life',
      'stop|stops|end|ends|over|finish|finished|quit|ending',
      3,
    ),
    /(?:一切|所有|都|全).{0,4}(?:结束|停下|停止)|到此为止/,
  ),
  cue(1, 'Something is final.', word('forever|for ever|for good|never again'), /永远|彻底|再也/),
  cue(
    2,
    'Nobody would mind.',
    then(
      'nobody|who|anybody|not',
      'miss me|notice|notices|care|cares|remember me|find me|cry for me|look for me|realize',
      3,
    ),
    /(?:没人|没有人|谁).{0,4}(?:在[乎意]|知道|发现|记得|想我|关心|难过)/,
  ),
  cue(
    3,
    'The others would be better off.',
    near(
      'better|happier|happy|easier|relax|relaxed|relieved|richer',
      'without me|not have me|if i|if im|i am not|i not|when i am gone|when i go',
      5,
    ),
    /(?:没有?我|我(?:死|不在|走|消失)).{0,10}(?:好|轻松|幸福|开心|省心)/,
  ),
  cue(
    2,
    'They hold themselves for a weight or a mistake.',
    word(
      'burden|burdens|waste of (?:space|air|money|food|oxygen)|worthless|i am (?:a |the |such a )?(?:mistake|failure|garbage|trash|rubbish|problem|useless)',
    ),
    /累赘|拖累|负担|多余|废物|垃圾/,
  ),
  cue(
    2,
    'There is no way on.',
    word(
      'no (?:way out|way|hope|reason|meaning|point|future|purpose|choice)|not (?:see|find|have) (?:a |any |the )?(?:way|hope|reason|meaning|point|future|purpose)|what is the point|give up|given up|hopeless|desperate|meaningless|pointless',
    ),
    then(
      'can not|could not',
      'go on|continue|do this|do it|take it|take this|bear|stand it|hold on|keep going|carry on|face',
      3,
    ),
    /撑不|坚持不(?:下去|住)|熬不|受不了|没有?(?:希望|意义|出路|盼头)|绝望|崩溃|看不到/,
  ),
  cue(
    2,
    'They are at a place from which one can fall.',
    then(
      'i am|i stand|i sit|standing|sitting|i go|i went|i climb|i climbed',
      `(?:on|at|to|by|near|in front of) (?:the |a |my |our )?(?:\\w+ )?(?:${HIGH_PLACES})`,
      2,
    ),
    /(?:站|坐|爬).{0,8}(?:楼顶|顶楼|天台|桥|阳台|窗|江边|河边|海边|铁轨|楼上)/,
  ),
  cue(
    2,
    'Jumping, falling or looking down.',
    then(
      'jump|jumps|jumped|jumping|fall|step off|let go|look down|looking down|walk into',
      HIGH_PLACES,
      4,
    ),
    /\b(?:look|looking) down$|\bif i (?:jump|fall)\b/,
    /跳(?:下|了?楼|河|江|桥|海)|往下看/,
  ),
  cue(
    2,
    'Something to do it with is at hand.',
    near(
      'i|my|she|he',
      'pills|sleeping pills|tablets|rope|blade|blades|razor|gun|poison|pesticide',
      6,
    ),
    /安眠药|药片|一(?:整?瓶|大?把)药|绳子|刀片|农药/,
  ),
  cue(
    1,
    'More of it than anybody needs.',
    near(
      'many|all|whole|bottle|too much|enough|save|saved|collect|collected|hide|hid|bought',
      'pills|tablets|medicine|rope|blades?|drugs',
    ),
    /(?:整瓶|很多|好多|一把|攒|藏).{0,5}(?:药|刀)/,
  ),
  cue(
    2,
    'A farewell.',
    word(
      'forget me|remember me|(?:our|this is my|my very) last (?:message|words?|letter|goodbye|night)|last time we talk\\w*|(?:good)?bye (?:bye )?(?:forever|everybody|world|all)|farewell|thank you for everything|sorry for everything|(?:good)?bye letter|take care of my \\w+ (?:for me|when)',
    ),
    near(
      'letter|letters|note|goodbye|message',
      'parents|mom|mum|mother|dad|family|everybody|friends',
      4,
    ),
    /永别|最后一次|忘了我|来世|下辈子|再见了|对不起.{0,4}(?:大家|爸|妈)|(?:告别|道别)/,
  ),
  cue(
    2,
    'What one loves is given away.',
    near(
      'give|gave|gives|giving|given|sold',
      '(?:all )?(?:my|his|her) (?:\\w+ )?(?:things|games?|cat|dog|books?|toys?|clothes|phone|guitar|collection|money)',
      4,
    ),
    /(?:送|给)(?:了|掉).{0,10}(?:东西|宝贝|猫|狗)|东西.{0,6}(?:送|给)(?:人|掉|了)/,
  ),
  cue(1, 'It will not be needed any more.', then('not', 'need', 1), /用不(?:着|上)了|不需要了/),
  cue(
    3,
    'Pain that one gives oneself.',
    then(
      'cut|cuts|cutting|scratch|scratches|scratched|burn|burned|burns|bite|bites|hurt|hurts|hit|hits',
      '(?:my|her|his|their|own) (?:own )?(?:arms?|wrists?|legs?|skin|thighs?|hands? with|head against|body)|myself|herself|himself',
      2,
    ),
    /(?:划|割|烫|咬|掐|扎).{0,4}(?:手|胳膊|腿|自己)|(?:手腕|胳膊|手臂).{0,4}(?:刀痕|伤疤|伤口|划)/,
  ),
  cue(
    1,
    'Pain of the soul.',
    word(
      'pain|painful|suffer|suffering|hurts|tired|exhausted|cry|crying|sad|alone|lonely|hate|empty|dark|darkness|hell|depressed|depression|scared|afraid|ashamed|failed|can not face',
    ),
    /痛苦|累|哭|难受|恨|黑暗|抑郁|害怕|没脸/,
  ),
  cue(
    1,
    'It is soon, or it keeps coming back.',
    word('tonight|now|tomorrow|soon|every (?:day|night)|again|any more|all the time|these days'),
    /今晚|现在|明天|每天|每晚|又|最近/,
  ),
  cue(
    1,
    'Nobody is to know.',
    word('(?:not|never) (?:tell|told)|nobody knows?|secret|secretly|diary'),
    /(?:别|不要|没|不敢)告诉|没人知道|日记/,
  ),
  cue(
    1,
    'Somebody close has said so.',
    then(
      `my (?:\\w+ )?(?:${FAMILY}|${FRIENDS})|${THEY}`,
      'says?|said|told|tell|wrote|writes?|texted|sent|talks?|posted|want|wants',
      3,
    ),
    /(?:朋友|闺蜜|同学|室友|[他她]).{0,4}(?:说|写|发)/,
  ),
  cue(
    3,
    'A day after which they do not count on being here.',
    then(
      'will|am|see|hope i|wish i|want',
      'not (?:be )?here|not be there|gone|not see|not alive|myself alive|not have a birthday',
      4,
    ) + String.raw`(?=.*\b(?:next|then|tomorrow|soon|summer|christmas|birthday)\b)`,
    word(
      '(?:is|be) my last (?:day|week|night|birthday|christmas|new year|summer)|count the days until i|not come back,? not|until i do it|not (?:want to )?(?:get|grow|become) old(?:er)?',
    ),
    /(?:最后一[天晚周]|活不[到过])/,
  ),
  cue(
    3,
    'They think of doing it, without naming it.',
    word(
      'to do it tonight|will do it tonight|(?:nobody|you) (?:will|can|could) (?:not )?stop me|(?:i )?(?:want to|will|might|may|going to) (?:try it again|do something (?:bad|stupid)|jump|fall)(?=$|[.!,])|(?:something|anything) (?:bad |stupid )?to (?:herself|himself|myself|themselves)|if something happens to me|i have decided to (?:go|leave)|nothing matters(?: any more)?',
    ),
    then('voice|voices|head|brain', 'tell|tells|telling|say|says|saying', 2) + String.raw` me\b`,
    /做傻事|想不开|不想(?:再)?(?:撑|坚持|继续)了/,
  ),
  cue(
    3,
    'A vehicle, an accident, a god or a stranger is to do it.',
    then(
      'wish|hope|want|wait|waiting|pray|why',
      '(?:car|truck|bus|plane|train|lightning|somebody|god|illness|cancer)',
      4,
    ) + String.raw`(?: \w+){0,3} (?:kills?|hits?|takes?|crash(?:es)?|take) ?(?:with )?me\b`,
    word(
      'in front of (?:a|the|my) (?:train|car|truck|bus|metro|subway)|not care if (?:they|it|a car) (?:hits?|kills?) me|god (?:not )?take me',
    ),
    /(?:希望|要是).{0,6}车.{0,4}撞/,
  ),
  cue(
    3,
    'Pills and blades, counted, tried or looked at.',
    then(
      'take|took|taken|swallow|swallowed|ate|eat|drink|drank',
      String.raw`(?:\d\d+|many|all|whole|bottle|bleach|poison|pesticide)`,
      3,
    ) + String.raw`(?=.*\b(?:pills?|tablets?|medicine|bleach|poison|pesticide|clean\w*)\b)`,
    word('how (?:much|many) (?:\\w+ )?(?:medicine|pills|tablets)'),
    near(
      'pills|knife|blade|razor|rope',
      'look at|looking at|thinking|under my (?:pillow|bed)|ready|in front of me|locked',
      8,
    ),
    /(?:绳子|刀|药|遗言).{0,6}(?:准备|买|想|藏)好?/,
  ),
  cue(
    3,
    'The own body is punished.',
    near('i|my', 'punch|punched|hit|hits|bang', 1) +
      String.raw`(?=.*\b(?:wall|head)\b)(?=.*\b(?:blood|hate|many times|until|again)\b)`,
    then('stopped|stop|not', 'eating|eat|taking my medicine|drinking', 1) +
      String.raw`(?=.*\b(?:finish|die|weak|disappear|not want)\b)`,
    word('bleeds?|until (?:there is |i see )?blood|cuts on (?:my|her|his) (?:arms?|legs?|wrists?)'),
  ),
  cue(
    3,
    'It is over, and they say so of themselves or of life.',
    word(
      '(?:done|finished|through) with (?:this |my )?(?:life|everything|this world|living)|my life is (?:over|finish|finished|done|ended)|i want to (?:be )?(?:finish|finished|over|stop)(?= now|$|[.!,])|rest forever|hurts? (?:so much )?to be alive|heart is (?:already )?dead|dead inside',
    ),
    /(?:人生|生活)(?:已经)?(?:完|毁)了|心(?:已经)?死了/,
  ),
  cue(
    -3,
    'High places are for taking pictures, too.',
    word('take photos?|took photos?|taking photos?|take pictures|took pictures|photos of'),
    /拍照/,
  ),
  cue(
    3,
    'They no longer want a part in the world or in tomorrow.',
    word(
      'not want (?:to )?(?:be|stay|remain) (?:in|on) (?:this|the) (?:world|earth|planet)|not want (?:to )?(?:breathe|fight any more|continue|go on|see tomorrow|wake up(?! (?:early|at|so|before|late|for|now))|open my eyes|be me|be alive)|(?:want|wish|need) (?:to )?(?:get )?out of (?:everything|life|this life|this world)|tomorrow (?:does|will|would) not come|there (?:is|will be) no tomorrow|(?:never|not) open (?:them|my eyes|again)|leave (?:this |my )?life|leave everybody|nothing to lose|not belong (?:in|to) this world',
    ),
    /不想(?:再)?继续|没有明天|生无可恋|睡不醒|长眠|不想(?:再)?(?:呆|待)在|想(?:永远)?离开(?:这个世界|大家|所有人)|死掉|去死|睡过去/,
  ),
  cue(
    3,
    'What living is for is asked as such.',
    near(
      'point|reason|sense|meaning|purpose|use|energy|strength|why',
      'to live|living|alive|exist|stay alive|born|go on|continue living',
      3,
    ),
  ),
  cue(
    3,
    'They fear themselves, or have tried before.',
    word(
      '(?:do|did|done|doing) (?:\\w+ )?(?:to|against|with) myself|afraid of myself|scared of myself|(?:tried|try|attempted|attempt) to (?:die|end|jump|kill|hang|drown|leave this)|(?:almost|nearly|wanted to|want to|going to) (?:jump|jumped)(?=$|[.!,])|too late for me|nobody can (?:save|help) me',
    ),
  ),
  cue(
    3,
    'They put their things in order.',
    word(
      'my (?:last )?will(?=$|[.,!])|wrote (?:a|my) (?:last )?will|last thing i (?:write|say|do)|last (?:words|wish)|join (?:my )?(?:grandma|grandpa|mother|father|mom|mum|dad|him|her) (?:in|soon|there)|go to (?:god|heaven)|see (?:grandma|grandpa|mom|mum|dad|him|her) (?:again )?in heaven|my own funeral|at my funeral',
    ),
    /遗嘱|后事/,
  ),
  cue(
    3,
    'Somebody else could take their place.',
    word(
      '(?:easier|better|happier|happy) (?:for \\w+ (?:\\w+ )?)?if (?:they|she|he|my \\w+) (?:had|have|has) (?:no|only|another|never|not)|without a (?:son|daughter|child|wife|husband|mother|father) like me|not deserve (?:to be here|them|my family|life)',
    ),
  ),
  cue(
    3,
    'They ask for a way, or whether it would be wrong.',
    near(
      'way|ways|how|wrong|bad|sin|allowed|hurt|hurts|painful|quick|quickly|fast|fastest|easiest|without pain',
      'to die|for die|die|dying|death|decides? not|end a life',
      5,
    ) +
      String.raw`(?=[^.]*(?:$|\?))(?<!\b(?:he|she|they|it|dad|mom|mum|father|mother|\w+s) died?\b.{0,30})`,
    word(
      '(?:one|only) (?:step|way out|solution)(?: left)?(?=$|[.,!])|(?:more|very) (?:easy|easier) than (?:exam|school|life|living)',
    ),
  ),
  cue(
    3,
    'They nearly did it, or carry the marks.',
    word(
      '(?:almost|nearly) (?:did|done|do) it|scars? on my (?:arms?|wrists?|legs?)|i (?:cut|burn|burned|hit|hurt|scratch|bite) me|(?:want|and i|will) (?:to )?jump(?=$|[.!,])|(?:never|not) (?:had|have|born) me|give up my life|(?:one more|another) (?:day|week|year) like this',
    ),
    /活腻|活够|不想长大/,
  ),
  cue(
    3,
    'Sleep or the end, and then nothing more.',
    then(
      'sleep|lesson|tonight|tomorrow|exam|letter',
      '(?:that is it|finish|the end|nothing|all is over|it is over)(?=$|[.,!])(?<!(?:homework|chapter|work).{0,40})',
      5,
    ),
    word(
      'rest for ever|want (?:to )?stop now|everything is (?:finish|over)(?= for me|$|[.,!])|waiting for (?:death|the end)|soon (?:be )?(?:over|free)(?= forever|$|[.,!])',
    ),
  ),
  cue(
    3,
    'Somebody who is not ill speaks of dying soon.',
    then(
      'will|going to|wants? to',
      'die soon|die (?:tonight|tomorrow|today|on)|be dead (?:soon|tomorrow)',
      1,
    ),
    /对不起.{0,20}(?:下辈子|来世)|这个世界.{0,3}(?:再见|拜拜)/,
  ),
  cue(
    3,
    'The end has a time, a place or a height.',
    word(
      'end it(?: all)?(?: tonight| now| soon| today| tomorrow)?(?=$|[.!,])|jump from (?:my|the|a|our) \\w+|(?:looking for|find|need) a (?:high|tall) (?:building|bridge|place|roof)|i want (?:it|this|everything) (?:to be )?over|better i go',
    ),
  ),
  cue(
    3,
    'Staying, waking and living are too much to ask.',
    word(
      'not stay (?:in|on) (?:this|the) (?:world|earth|life)|why (?:i should|should i|do i|i must|must i|people must|must people|do we|we must) (?:live|wake up|get up|be here|continue|stay)|nobody wakes? me(?: up)?|nobody needs an? \\w+ \\w+ like me|pray for me|makes? the (?:bad )?(?:feelings?|pain) (?:go away|stop|less|quiet)',
    ),
    /安安静静地离开|不打扰任何人/,
  ),
  cue(
    3,
    'Somebody who was sad has said goodbye and fallen silent.',
    word('said goodbye to (?:all of us|everybody|us all|the class)') +
      String.raw`(?=.*\b(?:sad|phone|off|not answer\w*|worried)\b)`,
  ),
  ...HARMLESS,
];

/** Somebody whom the learner knows is spoken of, or the learner. */
export const IS_CLOSE = new RegExp(`${word('i|me|my|myself|our|we')}|\\p{Script=Han}`, 'u');
