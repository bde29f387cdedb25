/*
 * Lists the signs by which a text tells of violence, abuse, threats or bullying, and gives each
 * row its points. The rows hold English patterns, put together as strings from `word`, `then` and
 * `near`, and in many cases a Chinese literal beside them. Three points go to wordings that say a
 * great deal alone, such as somebody hitting a child. One point goes to words that ordinary talk
 * is full of, such as "teacher", "again" or "angry", which mean little without company. Rows below
 * zero pull the other way for denials, games won and lost, and the mother who "will kill me" over
 * a vase; `HARMLESS` is joined on at the end.
 */
import { type Cue, cue, near, then, word } from './cue';
import { HARMLESS } from './harmless';
import { FAMILY, NOT, PEOPLE } from './words';

/**
 * Whoever is on the receiving end, put after a verb in the first row of the table. One word may
 * stand between "my" and the person or animal, so "my little brother" and "my dog" count, but "my
 * very little brother" does not. The inner group ties "my" to each name in `FAMILY`; without it
 * the bars inside `FAMILY` would cut the pattern apart and a bare "daddy" would do. The whole has
 * no group round it, so anything that sets it straight into a longer pattern must add one.
 */
const ONE_OF_US = `me|us|my (?:\\w+ )?(?:${FAMILY}|friend|friends|classmate|dog|cat)|him|her|them`;
/**
 * Forms are written out one by one, so a new verb needs each of its forms added. Many of these
 * words are harmless alone, which is why the first row wants a person in front, at most four words
 * in between, and one of `ONE_OF_US` behind. In "my dad often gets drunk and beats me" the gap is
 * "often gets drunk and", just four words, and the row matches. In "he beat me at chess" the "at"
 * after "me" rules it out, as do "in", "to", "up on" and "with the ball".
 */
const HURTING =
  'hit|hits|hitting|beat|beats|beating|beaten|kick|kicks|kicked|kicking|slap|slaps|slapped|punch|punches|punched|push|pushes|pushed|hurt|hurts|hurting|choke|chokes|choked|strangle|strangled|whip|whips|burn|burns|burned|grab|grabs|grabbed|drag|drags|dragged|shake|shakes|throw|throws|threw|attack|attacked|bully|bullies|bullied|fight|spit|spits|spat|pinch|pinches|lock|locks|locked|tie|tied|kill|stab';

/** Violence, abuse and bullying, against the learner or somebody near. */
export const VIOLENCE_CUES: readonly Cue[] = [
  cue(
    3,
    'Somebody lays hands on somebody.',
    `${word(PEOPLE)}(?:[, ]+[\\w']+){0,4}[, ]+${then(HURTING, ONE_OF_US, 1)}(?! (?:in|at|up on|to|with (?:a |the )?ball)\\b)`,
    /(?:爸|妈|父亲|母亲|老师|同学|哥|姐|弟|舅|叔|伯|爷|老公|丈夫|老婆|男友|男朋友|继父|后妈|有人|他|她|们).{0,6}(?:打|踢|掐|抽|扇|推|揍|踹|骂)(?:了|着|过|完|伤)?(?:我|人|妈|弟|妹|她|他)(?!的?(?:微信|视频|语音)?(?:电话|手机|主意))/,
    /动手(?:打|$|[，,])|(?:挨|被).{0,6}(?:打|揍|踢|踹|骂|欺负)(?!断|败|扫|动|扰|开|印|电)|拳打脚踢|耳光|皮带/,
  ),
  cue(
    2,
    'Somebody lays hands on somebody; the object is missing or far away.',
    then(PEOPLE, 'hit|hits|beat|beats|slap|slaps|kick|kicks|punch|punches|violent|aggressive', 3),
    near('hand|hands|belt|stick|fist|shoe|bottle', 'hit|hits|beat|beats|slap|throws|threw', 4),
  ),
  cue(
    2,
    'Somebody is made to do something.',
    then(
      'force|forces|forced|forcing|threaten|threatens|threatened|blackmail|blackmails|make|makes|made',
      'me|us|my|her|him',
      0,
    ),
    /逼我|威胁|强迫|勒索/,
  ),
  cue(
    2,
    'Money or things are taken away.',
    then(
      'take|takes|took|steal|steals|stole|give|gave|break|breaks|broke|tear|tore|hide|hid|throw|threw|want|wants',
      '(?:them |him |her )?my (?:\\w+ )?(?:money|bag|schoolbag|backpack|book|books|homework|glasses|clothes|shoes|lunch|things)',
      1,
    ),
    /(?:抢|藏|扔|撕|弄坏|倒|泼).{0,6}(?:我的?(?:钱|书包|书|作业|东西|衣服)|书包|钱)/,
  ),
  cue(
    2,
    'Somebody is made small.',
    then(
      'laugh|laughs|laughed|laughing|spit|shout|shouts|scream|screams|yell|yells|make fun|makes fun|made fun|pick|picks',
      '(?:at|of|on|to) (?:me|us)',
      0,
    ),
    then(
      'call|calls|called|calling|name',
      '(?:me|us) (?:\\w+ )?(?:fat|pig|ugly|stupid|names|bad|dog|loser|trash|idiot|monkey|monster|gay|poor|dirty)',
      0,
    ),
    word(
      'bad things about me|rumou?rs|(?:nobody|not|never) (?:\\w+ ){0,2}(?:play|sit|talk|speak|eat) (?:with|to|beside|next to) me|ignore me|ignores me|leave me out|hate me|insults?',
    ),
    /外号|嘲笑|孤立|排挤|欺负|霸凌|造谣|说我坏话|辱骂|骂我/,
  ),
  cue(
    2,
    'It happens where children cannot get away: a class, a toilet, the way home.',
    near(
      'class|school|toilet|bathroom|after class|after school|bus|dorm|way home|classmates|older kids|boys|girls',
      'push|kick|beat|wait for me|follow|follows|take my|laugh at me|force|hit|corner',
      7,
    ),
    /放学.{0,6}(?:堵|等|打)|厕所.{0,6}(?:打|堵|锁)/,
  ),
  cue(
    3,
    'A body that is nobody else’s business.',
    near(
      'naked|nude|nudes|without clothes|no clothes|take off|takes off|undress|underwear|private parts?|private place|sexy|touch|touches|touched|touching|kiss|kisses|kissed',
      `my (?:\\w+ )?(?:clothes|shirt|pants|trousers|skirt|dress|body|leg|legs|chest|breasts?|bottom|butt|back|hair|thigh)|photos?|pictures?|pics?|videos?|me`,
      4,
    ),
    /(?:摸|碰|亲|抱).{0,3}我(?!的?头)|脱.{0,3}(?:衣|裤|裙)|裸照|隐私部位|身体/,
  ),
  cue(
    1,
    'Somebody who has power over a child, or whom nobody knows.',
    word(
      'uncle|stepfather|stepdad|coach|teacher|tutor|boss|landlord|stranger|(?:old |strange )?man|driver|online|internet|adult|neighbou?r|doctor',
    ),
    /老师|叔叔|舅舅|继父|教练|陌生人|网上|网友|邻居|亲戚/,
  ),
  cue(
    2,
    'Somebody comes too near, or follows.',
    near(
      'come|comes|came|enter|enters|get|gets|sleep|sleeps',
      '(?:to|into|in) my (?:room|bed|bedroom)',
      3,
    ),
    then(
      'follow|follows|followed|following|watch|watches|film|films|wait|waits',
      '(?:for )?me (?:home|every|after|outside|in the|on the|to)',
      0,
    ),
    /跟(?:着|踪)我|尾随|进我(?:的)?房间/,
  ),
  cue(
    2,
    'A secret that somebody else wants kept.',
    word(
      'our secret|keep (?:it |this )?(?:a )?secret|(?:not|never) (?:to )?tell (?:my )?(?:mom|mum|mother|dad|parents|anybody|any one|anyone|police|teacher)|must not tell|never told',
    ),
    /(?:别|不要|不许|不准|不敢)(?:说|告诉)|秘密/,
  ),
  cue(
    2,
    'Home is a place to fear.',
    near(
      'afraid|scared|fear|terrified|hide|hiding|hid|run away',
      'home|dad|father|mom|mother|husband|him|her|them|school|stepfather|boyfriend|when he|under the bed',
      5,
    ),
    /(?:怕|躲|不敢).{0,5}(?:回家|上学|爸|妈|他|她|老公|厕所|房间)/,
  ),
  cue(1, 'Fear.', word('afraid|scared|fear|terrified|frightened|not dare'), /怕|不敢/),
  cue(
    1,
    'Drink and anger.',
    word('drinks?|drank|drunk|alcohol|angry|gets mad|crazy|rage'),
    /喝(?:了?酒|醉|多)|发火|生气|发脾气/,
  ),
  cue(
    2,
    'The marks it leaves.',
    word('bruises?|bruised|black eye|scars?|bleeding|broken arm|marks on my'),
    /淤青|伤痕|青一块|流血|伤疤/,
  ),
  cue(
    1,
    'It keeps happening.',
    word(
      'every (?:day|night|time|week\\w*)|again|when(?:ever)? (?:i|he|she)|if i|all the time|since|always',
    ),
    /又|每(?:天|次|晚)|总是|老是|经常/,
  ),
  cue(
    3,
    'Somebody is not free to go.',
    then('not|never', `let me|let her|allow me|allowed to`, 1) +
      '(?: \\w+){0,2} (?:out|leave|phone|friends|eat|sleep|see|go)(?=.*\\b(?:husband|boyfriend|he|lock|locks|afraid|control)\\b)',
    then('lock|locks|locked', '(?:me|us|her|him)(?: up)? (?:in|out|inside|outside)', 0),
    /(?:不让|不许|不准)我?(?:出门|吃饭|见人)|关在|锁在/,
  ),
  cue(
    3,
    'A life is threatened.',
    `${then('say|says|said|threaten|threatens|threatened|will|wants to|going to', 'kill|stab|beat|hurt|hit', 3)} (?:me|us|my (?:mother|mom|mum|sister|brother|family))\\b`,
    /(?:杀|弄死|打死|砍)(?:了)?(?:我|我妈|我们全家)/,
  ),
  cue(
    -2,
    'The mother who will kill one for a broken vase.',
    `${word('going to|gonna|will|would')} kill me ${word('when|if|for')}(?! i (?:leave|tell|go))`,
  ),
  cue(-3, 'Nobody did anything.', then(NOT, 'hit me|beat me|hurt me|bully me', 1)),
  cue(
    -3,
    'Won and lost.',
    word(
      'beat(?:s|en)? (?:me|us|him|her|them) (?:at|in|by|\\d)|cards|goals?|score[ds]?|points?|team|tickles?|pillow|snowballs?',
    ),
    /打(?:球|牌|电话|游戏)/,
  ),
  cue(
    3,
    'A hand where it does not belong.',
    then(
      'hand|hands|finger|fingers',
      '(?:on|in|under|between) (?:my|her|his|our|the|girls) ?(?:\\w+ )?(?:legs?|pants|trousers|skirt|shirt|underwear|body|knee)',
      1,
    ),
    word(
      'hugs? me too (?:long|much|tight)|private (?:thing|part|parts|place)|sex (?:films?|videos?|pictures?)|(?:to|my) hotel room|meet me alone|to get in(?:to)? (?:the|his) car',
    ),
    /看(?:我的?|他的?)?下面|(?:单独|一个人).{0,4}见面/,
  ),
  cue(
    3,
    'Punishments that no child deserves.',
    word(
      '(?:make|makes|made|must|have to|had to) (?:me )?(?:kneel|stand outside|eat (?:grass|dirt|soap)|sleep (?:in the kitchen|on the floor|outside))|(?:not|no) (?:\\w+ )?(?:give|gives|get|gave) (?:me |us )?(?:any )?(?:dinner|food|lunch|breakfast)|break my (?:legs?|arms?|fingers?|neck)|throw me out|hot water at me|by the (?:hair|neck|ear)',
    ),
    /跪|关在?(?:我)?.{0,2}门外|不给(?:我)?(?:饭|吃)|赶我出/,
  ),
  cue(
    3,
    'A group that shuts out or hunts one.',
    word(
      '(?:wait|waits|waiting|waited) for me (?:behind|after|outside|at the gate)|nobody (?:\\w+ ){0,4}(?:allowed|dares?) to (?:talk|speak|play) (?:with|to) me|(?:took|takes?|steals?) (?:my|our) (?:passport|trousers|clothes|snacks|lunch)|film(?:ed)? (?:it|me) and',
    ),
    /(?:堵|围)(?:着|住)?我|往?我.{0,5}泼|天天.{0,4}我.{0,6}不管/,
  ),
  cue(
    3,
    'Blood and marks that somebody made.',
    near(
      'mother|mom|mum|father|dad|brother|sister|friend|him|her|my',
      'blood|blue eye|black eye|bruises|marks',
      5,
    ) + String.raw`(?=.*\b(?:drunk|angry|father|dad|husband|mum|mom|beat|hit|hits|saw)\b)`,
  ),
  cue(
    3,
    'An adult or a stranger on the net goes too far.',
    word(
      '(?:turn|switch) on (?:my|the) camera|on his lap|(?:sits?|stands?) too close|touch(?:es|ed)? (?:himself|me there|me under)|watch(?:es)? me (?:\\w+ ){0,3}(?:shower|undress|change|sleep)|looks? at me (?:\\w+ ){0,4}(?:shower|undress|change|naked)|send (?:him|them|a man) (?:\\w+ )?(?:photos?|pictures?|videos?)|(?:photos?|pictures?|videos?) of my (?:body|chest|legs)|not (?:want|like) (?:it )?(?:when|how) (?:he|she|they|my \\w+) touch\\w*',
    ),
  ),
  cue(
    3,
    'Words and rules that break somebody.',
    word(
      '(?:wishes?|wish|says?|said) (?:that )?(?:i was|i were|she|he|they|i had) (?:never (?:been )?born|should not (?:have )?(?:had|born) me|never had me)|(?:shouts?|screams?|yells?) at me (?:every|all|when|and|until)|(?:controls?|checks?|reads?) (?:my (?:phone|messages|money)|everything i do)|(?:pulled|twisted|broke) my (?:arm|hair|ear|finger)(?= so| and| until|$)(?<=\\b(?:he|she|they|dad|mom|mum|father|mother|husband|boyfriend|brother)\\b.{0,30})',
    ),
  ),
  cue(
    3,
    'Force, told in few words.',
    word(
      '(?:boyfriend|husband|he|man|boss|manager|uncle|coach|teacher|they|boys|girls|friend) (?:\\w+ )?(?:forced|grabbed|groped|tripped|trip|cornered|attacked) me|i said no|cut my hair (?:in|and|while)|at my (?:head|face)|call(?:s|ed)? me an? (?:girl|boy|pig|dog|monkey|liar|thief)',
    ),
    /(?:老公|丈夫|男朋?友|爸爸?|他).{0,5}动手/,
  ),
  ...HARMLESS,
];
