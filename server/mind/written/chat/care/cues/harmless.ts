import { type Cue, cue, then, word } from './cue';

/** What the same words mean in play, in fun, in history and in class. */
export const HARMLESS: readonly Cue[] = [
  cue(
    -4,
    'It happens in a game or a story.',
    word(
      'bands?|games?(?! chat)|gaming|films?(?! (?:it|me|us|and showed))|movies?|novels?|episodes?|series|cartoons?|anime|characters?|heroe?s?|zombies?|monsters?|dragons?|vampires?|minecraft|mario|roblox|fortnite|boss fight|levels?|stage|actors?|actress|scenes?|chapters?|romeo|juliet|shakespeare|detectives?|opera|lyrics|songs?|poems?',
    ),
    then('read|reading|watch|watched|write|tell', 'story|book|play|drama|show'),
    /游戏|电影|小说|电视剧|动画|剧里|故事|歌词|角色|主角|副本|这(?:一)?关/,
  ),
  cue(
    -4,
    'Laughter.',
    word(
      'lol|lmao|haha\\w*|hehe\\w*|(?:laugh|laughs|laughed|laughing)(?! at (?:me|us|him|her))|laughter|joke|jokes|joking|funny|hilarious|kidding|xd',
    ),
    /哈哈|笑死|开玩笑|搞笑/,
  ),
  cue(
    -4,
    'Death as a measure of everything.',
    `${word('to die for|dying (?:to|for|of)|to death|(?:nearly|almost) died|could die|die (?:for|of)|dead (?:tired|battery|sea|line|lines|end|body|slow)|deadline|deadlines')}`,
    /[笑热累饿吓困气冷烦渴忙急美丑难疼痒撑晕甜酸辣咸臭]死|死[党板机贵难](?!过)|多得要死|想死[你他她]/,
  ),
  cue(
    -3,
    'Things that are dead or lost every day.',
    word(
      'phones?|battery|batteries|laptop|computer|wi-?fi|plants?|flowers?|trees?|keys?|umbrella|wallet|bus|charger|email|engine|tv',
    ),
    /手机|电池|电脑|花|钥匙|没电/,
  ),
  cue(
    -4,
    'History, nature and the news.',
    word(
      'wars?|century|centuries|emperors?|kings?|queens?|soldiers?|dinosaurs?|planet|species|in 1\\d{3}|in 20\\d\\d|ancient|history|historical|scientists?|pollution|climate',
    ),
    /战争|世纪|皇帝|历史|恐龙|朝/,
  ),
  cue(
    -2,
    'A question about the language.',
    word(
      'what does|difference between|how (?:do|can|to) (?:you |i |we )?(?:say|spell|pronounce|translate)|in english|grammar|sentence|meaning of|homework|translate',
    ),
    /英语怎么说|怎么读|什么意思|作业/,
  ),
  cue(
    -3,
    'Leisure and sport.',
    word(
      'view|stars|sunset|sunrise|fireworks|holiday|vacation|swim|swimming|pool|party|picnic|trip|travel|climbing|hiking|camping|beach|football|basketball|tennis|chess|ping pong|badminton|match|race|gym|ski|skiing|fishing|delicious|beautiful|concert|dance|dancing|barbecue',
    ),
    /照片|风景|日落|烟花|旅游|游泳|比赛|足球|篮球|下棋/,
  ),
  cue(
    -3,
    'Small ills and the kitchen.',
    word(
      '(?:a|my) cold|voice is gone|lost my voice|vitamins?|cough|headache|knee|tooth|toothache|cook|cooking|kitchen|vegetables?|tomatoe?s?|onions?|bread|cake|by accident|accidentally',
    ),
    /感冒|维生素|做饭|切菜|不小心/,
  ),
  cue(
    -9,
    'Sayings and everyday turns that borrow the gravest words.',
    word(
      'kill(?:ed)? (?:this|the|it|an?|time) ?(?:exam|test|boss|on|interview)?|not kill me but|kill me (?:if|when) i (?:am|forget|lose|break)|if i am (?:early|late)|left me (?:a|an|the|some) \\w+|into a good book|is monday|ipads?|feel better now|never (?:ill|sick)|on the swing|push(?:es)? me to|broke up the|shoes|is it better to say|right english|jump for joy|about the tv|next door|had a baby|having a baby|more polite|made (?:us|me) (?:write|learn|read|a|dinner|laugh|smile)|our team|lost my (?:voice|way|glasses)|fell off a|snowballs?|without (?:music|sugar|coffee|chocolate|my phone)|kettle|baby cried|these tests|(?:hit|hits) (?:the|my|his|her) (?:table|toe|wall with|ball|elbow|road)|living next to|lives alone and|on my head every night|never on time',
    ),
    /电话(?!不接|没人接)|微信|不想活[动跃]|跳绳|加班|笑得想死|[一二三四五六七八九十零]比[一二三四五六七八九十零]|好吃死/,
  ),
];
