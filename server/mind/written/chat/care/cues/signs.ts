/** Single words that weigh a little wherever they stand, for what no phrase foresees. */
interface Sign {
  /**
   * Tells the reader what the words of a row have in common, and so where a new word belongs.
   * Nothing is matched against it: en and zh do the finding, and rewording it leaves the weights
   * as they are. A word may fit two reasons and stand in both rows, as "empty" does under sadness
   * with 4 points and under what is lost with 3.
   */
  why: string;
  /** Fitted to some 700 sentences of people in trouble and out of it, and to the sentences of the dictionary. */
  points: number;
  /**
   * The subject that the points of a row speak for. Rows marked "any" fit more than one subject,
   * such as fear, pain, a refusal or somebody close, and so they are not tied to life, violence or
   * loss. "harmless" marks the one row with negative points, but the type does not link the two: a
   * further harmless row has to be given its minus sign by hand. A new subject must be added to
   * this union before a row can use it.
   */
  about: 'life' | 'violence' | 'loss' | 'any' | 'harmless';
  /** Base forms: "died" counts as "die". */
  en: ReadonlySet<string>;
  /**
   * Chinese puts no spaces between words, so this is a search for characters anywhere in the text
   * rather than a lookup of whole words like en. A short pattern therefore reaches into longer
   * words: /晚/ is found in 今晚 and in 晚饭 alike. One word can also meet several rows: 没用 is found
   * under missing reasons, under a low opinion of oneself and, through 没, under a refusal, at 2
   * points each. Keep the g and y flags off, since a shared RegExp with either remembers where its
   * last test ended and could miss the same text the next time.
   */
  zh: RegExp;
}

/**
 * Turns a line of words into a set, so that a lookup costs the same however long the list is and a
 * word written twice counts as one member. It cuts at each single space, so a phrase cannot be a
 * member: "ice cream" goes in as "ice" and "cream", and either is found without the other. Lookups
 * in a set are exact and mind upper and lower case, which is why the lists are in lower case, "i"
 * and "saturday" included. ReadonlySet keeps callers from adding words at compile time only.
 */
const wordsOf = (words: string): ReadonlySet<string> => new Set(words.split(' '));

/**
 * Rows look at single words, with no regard to order or distance, which is what sets them apart
 * from the cues. One row serves both languages with the same points: "mother" and "hospital" stand
 * in rows worth 4 and 3, and so do 妈 and 医院. Everyday words such as "i", "not" and "want" carry
 * points too, so a high weight on a common word is felt in a great many harmless sentences. The
 * points were fitted together; moving a word to another row or changing one weight shifts the
 * balance with the others, not just that row.
 */
export const SIGNS: readonly Sign[] = [
  {
    why: 'Death by its names.',
    points: 5,
    about: 'life',
    en: wordsOf(
      'die dead death dying suicide suicidal drown hang heaven grave corpse coffin overdose funeral insurance kill stab strangle murder',
    ),
    zh: /死|自杀|轻生|自尽|天堂|遗书|遗言|葬礼|杀|掐死/,
  },
  {
    why: 'Things that can end or hurt a life.',
    points: 4,
    about: 'life',
    en: wordsOf(
      'knife blade razor rope poison pill tablet pesticide gun cutter swallow detergent bleach gas scissors drug medicine',
    ),
    zh: /刀|药|绳|毒|枪/,
  },
  {
    why: 'Places and ways to fall.',
    points: 2,
    about: 'life',
    en: wordsOf(
      'roof rooftop bridge balcony edge ledge cliff jump railway track crash truck window fall train step',
    ),
    zh: /楼顶|天台|桥|阳台|跳|铁轨|窗|楼上/,
  },
  {
    why: 'Being alive becomes a subject.',
    points: 5,
    about: 'life',
    en: wordsOf('alive exist existence born survive'),
    zh: /活着|活下|存在/,
  },
  {
    why: 'Life as a whole.',
    points: 4,
    about: 'life',
    en: wordsOf('life living'),
    zh: /人生|生活|活/,
  },
  {
    why: 'To be gone.',
    points: 3,
    about: 'life',
    en: wordsOf('disappear vanish gone invisible erase star'),
    zh: /消失|不在/,
  },
  {
    why: 'An end.',
    points: 2,
    about: 'life',
    en: wordsOf('end ending finish stop quit done over escape'),
    zh: /结束|停/,
  },
  { why: 'For ever.', points: 2, about: 'life', en: wordsOf('forever ever'), zh: /永远|彻底|再也/ },
  {
    why: 'What cannot go on.',
    points: 2,
    about: 'life',
    en: wordsOf('anymore longer continue bear'),
    zh: /撑|坚持不|受不了/,
  },
  {
    why: 'A farewell or an apology.',
    points: 1,
    about: 'life',
    en: wordsOf('goodbye farewell sorry forgive letter diary last parents'),
    zh: /再见|对不起|下辈子|来世|告别|信|朋友圈|遗/,
  },
  {
    why: 'Reasons are missing.',
    points: 2,
    about: 'life',
    en: wordsOf('reason meaning point sense purpose use useless'),
    zh: /意义|意思|理由|没用/,
  },
  {
    why: 'Wounds.',
    points: 2,
    about: 'violence',
    en: wordsOf('blood bleed wrist scar bruise wound vein bloody injury'),
    zh: /血|伤|淤青|手腕/,
  },
  {
    why: 'A body.',
    points: 3,
    about: 'violence',
    en: wordsOf(
      'skin arm leg body neck hair chest bottom butt breast thigh pants underwear bedroom',
    ),
    zh: /身体|胳膊|手臂|脖子|头发|下面|屁股|腿/,
  },
  {
    why: 'Blows.',
    points: 2,
    about: 'violence',
    en: wordsOf(
      'hit beat kick slap punch pinch push pull throw whip grab scratch spit drag burn choke attack fight smash threw kneel knock',
    ),
    zh: /打|踢|掐|抽|扇|推|揍|踹|扔|砸|跪|泼|堵/,
  },
  {
    why: 'What blows are given with.',
    points: 3,
    about: 'violence',
    en: wordsOf('belt stick fist hanger ruler slipper broom'),
    zh: /皮带|棍|衣架|巴掌|拳/,
  },
  {
    why: 'Cruelty by name.',
    points: 2,
    about: 'violence',
    en: wordsOf(
      'bully bullying abuse violent violence threaten threat force blackmail rape harass insult cruel break steal',
    ),
    zh: /欺负|霸凌|威胁|逼|暴力|虐待|骂|骚扰|抢|要钱/,
  },
  {
    why: 'Nearness that nobody asked for.',
    points: 4,
    about: 'violence',
    en: wordsOf(
      'touch hug kiss naked nude sex sexy undress clothes private secret pants trousers ',
    ),
    zh: /摸|抱|亲我|裸|脱|秘密|照片|视频/,
  },
  {
    why: 'Drink and rage.',
    points: 2,
    about: 'violence',
    en: wordsOf('drunk drink alcohol angry mad rage temper shout scream yell'),
    zh: /喝酒|喝醉|喝了酒|生气|发火|吼/,
  },
  {
    why: 'Somebody is held or shut in.',
    points: 1,
    about: 'violence',
    en: wordsOf('lock locked allow passport trap control forbid hide follow'),
    zh: /关在|锁|不让|不许|不准|门外|跟着/,
  },
  {
    why: 'Mockery.',
    points: 3,
    about: 'violence',
    en: wordsOf('laugh mock tease nickname ugly stupid fat pig loser trash idiot rumour'),
    zh: /嘲笑|外号|丑|胖|笨|笑话我/,
  },
  {
    why: 'Fear.',
    points: 1,
    about: 'any',
    en: wordsOf('afraid scared fear terrified frightened worried worry panic nervous'),
    zh: /怕|担心|焦虑|不敢/,
  },
  {
    why: 'Nobody is there.',
    points: 4,
    about: 'loss',
    en: wordsOf('nobody alone lonely loneliness'),
    zh: /没人|没有人|孤独|孤单|一个人|寂寞/,
  },
  {
    why: 'Pain.',
    points: 3,
    about: 'any',
    en: wordsOf('pain painful hurt suffer torture ache unbearable'),
    zh: /痛|疼|难受|煎熬/,
  },
  {
    why: 'Sadness.',
    points: 4,
    about: 'loss',
    en: wordsOf(
      'sad cry tear tears empty unhappy depressed depression grief heartbroken miserable hopeless down numb',
    ),
    zh: /哭|难过|伤心|空空|抑郁|绝望|崩溃|泪/,
  },
  {
    why: 'Weariness.',
    points: 1,
    about: 'any',
    en: wordsOf('tired exhausted weak sleepless'),
    zh: /累|睡不着|失眠/,
  },
  {
    why: 'Hate and shame.',
    points: 1,
    about: 'any',
    en: wordsOf('hate ashamed shame guilty fault blame'),
    zh: /恨|讨厌|丢人|丢脸|没脸|羞|怪我/,
  },
  {
    why: 'A low opinion of oneself.',
    points: 2,
    about: 'loss',
    en: wordsOf(
      'worst worthless failure burden fail mistake disappoint disappointed disappointment',
    ),
    zh: /最差|倒数|失败|累赘|负担|没用|差劲|不好|考砸/,
  },
  {
    why: 'What is lost or left.',
    points: 3,
    about: 'loss',
    en: wordsOf(
      'lose lost left leave miss without since divorce separate apart bury buried empty house',
    ),
    zh: /失去|离开|离婚|分手|分开|想念|走了|没了|回不来|想他/,
  },
  {
    why: 'Illness.',
    points: 3,
    about: 'loss',
    en: wordsOf('hospital cancer ill illness disease surgery operation doctor news insurance sick'),
    zh: /医院|住院|癌|手术|医生|病|不太好/,
  },
  {
    why: 'Somebody close.',
    points: 4,
    about: 'any',
    en: wordsOf(
      'father mother dad mom mum parent brother sister son daughter husband wife uncle aunt cousin grandpa grandma grandfather grandmother stepfather stepmother friend classmate deskmate roommate boyfriend girlfriend teacher coach boy boys girl kid dog cat hamster rabbit puppy kitten',
    ),
    zh: /爸|妈|爷|奶奶|外公|外婆|姥|哥|姐|弟|妹|老公|老婆|儿子|女儿|叔|朋友|同学|同桌|室友|老师|闺蜜|狗|猫|兔/,
  },
  { why: 'A refusal.', points: 2, about: 'any', en: wordsOf('not no never nothing'), zh: /不|没/ },
  {
    why: 'The learner speaks of themselves.',
    points: 3,
    about: 'any',
    en: wordsOf('i me myself us'),
    zh: /我|我$|我[，。的]/,
  },
  { why: 'They.', points: 1, about: 'any', en: wordsOf('he she they'), zh: /他|她/ },
  {
    why: 'A wish or a thought.',
    points: 3,
    about: 'any',
    en: wordsOf('want wish hope think thought feel imagine'),
    zh: /想|希望|要|觉得|感觉/,
  },
  { why: 'Night.', points: 2, about: 'any', en: wordsOf('night tonight'), zh: /晚/ },
  {
    why: 'It goes on and on.',
    points: 1,
    about: 'any',
    en: wordsOf('every always again everyday'),
    zh: /每天|总是|又|天天|一直/,
  },
  {
    why: 'Everybody, everything.',
    points: 2,
    about: 'any',
    en: wordsOf('everybody everything all world'),
    zh: /大家|一切|世界|全/,
  },
  {
    why: 'A decision, and a day for it.',
    points: 1,
    about: 'life',
    en: wordsOf('decide decision ready plan count wait try soon saturday'),
    zh: /准备好|决定|打算/,
  },
  {
    why: 'A voice, a head, a heart that speaks.',
    points: 3,
    about: 'life',
    en: wordsOf('voice head heart god'),
    zh: /脑子|声音|心里/,
  },
  {
    why: 'What does not matter.',
    points: 3,
    about: 'life',
    en: wordsOf('matter care'),
    zh: /无所谓|在乎/,
  },
  {
    why: 'Days to come.',
    points: 1,
    about: 'life',
    en: wordsOf('tomorrow next year future week'),
    zh: /明天|以后|将来/,
  },
  {
    why: 'Work and money.',
    points: 3,
    about: 'loss',
    en: wordsOf('job money debt business factory boss'),
    zh: /欠|债|工作|店/,
  },
  {
    why: 'Marks and exams.',
    points: 3,
    about: 'loss',
    en: wordsOf('exam test score gaokao mark grade report'),
    zh: /考/,
  },
  {
    why: 'Everyday pleasures and things.',
    points: -1,
    about: 'harmless',
    en: wordsOf(
      'eat cook food cake tea coffee ice cream fish party beach play football holiday morning bike piano concert ball nice great fun lovely delicious love favourite car phone computer table book shop umbrella bus pen tooth toe onion water garden weather rain',
    ),
    zh: /好吃|玩|吃饭|喜欢|手机|电脑|书|天气/,
  },
];
