/*
 * Holds the lesson on nouns that stand without an article, and sets them against those that take
 * the. The rules go from things in general to meals, subjects and games, then to fixed phrases,
 * and end with place names. A gap takes in the noun together with its article, because here the
 * right answer is often to add nothing, and a choice of nothing could not be seen: {bed/the bed/a
 * bed} lets the learner pick the bare word. Several questions turn on meaning and not on form, as
 * with school for lessons and the school for the building where a pipe is mended.
 */
import {
  build,
  choose,
  compare,
  correct,
  fill,
  judge,
  order,
  table,
  type PointContent,
} from '../authoring';

/**
 * What stands in a gap stays one chip when a sentence is taken apart. "they crossed {the
 * Pacific/Pacific/a Pacific} in a tiny boat" gives they, crossed, the Pacific, in, a, tiny and
 * boat, with Pacific and a Pacific as the wrong words. Other accepted orders follow the
 * explanation; they are written without braces and have to use the same right chips, as "in a tiny
 * boat they crossed the Pacific" does. A gap that opens a judged sentence needs its own capitals,
 * as in {The nature>Nature/A nature}, since the judging code adds none.
 */
export const zero_article: PointContent = {
  definition:
    '有些名词前面什么冠词都不加，这叫零冠词。泛指一类东西、三餐、学科、交通方式，常常不加冠词。',
  structure: `泛指：复数名词 / 不可数名词（不加 the）
特指：the + 名词
三餐、学科、球类、语言：不加冠词
河、海、山脉：加 the；城市、大多数国家、湖、单个的山：不加`,
  usages: [
    ['泛指一类', '说所有的、一般的，不加 the。', 'Cats hate water.', '猫讨厌水。'],
    [
      '日常固定说法',
      'go to bed、at home、by bus、at night。',
      'I go to school by bike.',
      '我骑车上学。',
    ],
    [
      '地名',
      '城市和大多数国家不加，河和海要加。',
      'The Nile flows through Egypt.',
      '尼罗河流经埃及。',
    ],
  ],
  examples: [
    ['*Love* is more important than *money*.', '爱比钱重要。'],
    ["Let's have *lunch* at noon.", '我们中午吃午饭吧。'],
    ['They sailed across *the Atlantic*.', '他们坐船横渡了大西洋。'],
  ],
  tips: [
    '能回答“哪一个？就是那个”，才加 the。',
    '地名先想一想：水（河、海）和山脉加 the，湖不加。',
  ],
  rules: [
    {
      rule: '泛指一类人或东西，复数和不可数名词前面不加 the；特指才加。',
      wrong: 'The life is short.',
      correct: 'Life is short.',
      examples: ['I like dogs.', 'The dogs next door are noisy.'],
      questions: [
        judge(
          '{The nature>Nature/A nature} is the best teacher, my grandfather always says.',
          '泛指大自然，nature 前面不加冠词。',
        ),
        compare(
          'Nobody can live without {water/a water}.',
          '泛指水，不可数，不加冠词。',
          "Don't drink {the water} in that vase!",
          '特指花瓶里的水，加 the。',
        ),
        choose(
          '你想说：所有的猫都爱睡觉。',
          [
            'Cats love sleeping.',
            'The cats love sleeping.',
            'Cat loves sleeping.',
            'A cats love sleeping.',
          ],
          '泛指所有的猫，用复数，不加 the。',
        ),
        fill(
          'Most {babies/the babies/of babies} like bananas.',
          'most 后面泛指一类，直接用复数名词。',
        ),
      ],
    },
    {
      rule: '三餐、学科、语言、球类和棋类前面不加冠词。',
      wrong: 'We play the football after the lunch.',
      correct: 'We play football after lunch.',
      examples: ['have dinner', 'study history'],
      questions: [
        correct(
          "It's sunny. Let's have {the lunch>lunch/a lunch/one lunch} on the grass.",
          '三餐前面不加冠词。',
        ),
        judge(
          'My cousin plays {basketball/the basketball/a basketball} for her city.',
          '球类运动前面不加冠词。',
        ),
        table(
          '填上合适的说法。',
          [
            '动词 | 后面',
            'play | {chess/the chess/a chess}',
            'study | {biology/the biology/a biology}',
            'speak | {Korean/the Korean/a Korean}',
          ],
          '棋类、学科和语言前面都不加冠词。',
        ),
        build(
          'she speaks {Spanish/the Spanish/a Spanish} to her parrot',
          '她跟她的鹦鹉说西班牙语。',
          '谁 + speaks + 语言 + to + 谁',
          '语言前面不加冠词。',
          'to her parrot she speaks Spanish',
        ),
        order(
          'we eat {breakfast/the breakfast/a breakfast} in the garden on Sundays',
          '我们星期天在花园里吃早饭。',
          '谁 + eat + 哪一餐 + 在哪里 + 什么时候',
          '三餐前面不加冠词。',
          'on Sundays we eat breakfast in the garden',
          'we eat breakfast on Sundays in the garden',
          'on Sundays in the garden we eat breakfast',
        ),
      ],
    },
    {
      rule: '去睡觉、上学、上班、在家、坐车，用固定说法，不加冠词：go to bed、at home、by bus。',
      wrong: 'I go to the bed at ten.',
      correct: 'I go to bed at ten.',
      examples: ['at work', 'by train'],
      questions: [
        correct(
          'My dentist comes to work by {the boat>boat/a boat/boats}.',
          'by 加交通工具，中间不加冠词。',
        ),
        fill(
          "I'm exhausted. I'm going to {bed/the bed/a bed} right after dinner.",
          '“去睡觉”是 go to bed，不加冠词。',
        ),
        compare(
          "My son is only three, so he doesn't go to {school/at school} yet.",
          '“上学”是 go to school，不加冠词。',
          'The plumber went to {the school} to mend a pipe.',
          '水管工不是去上学，是去那所学校，加 the。',
        ),
        choose(
          '— How do you get to the office?\n— ___',
          ['On foot.', 'On the foot.', 'By the foot.', 'With foot.'],
          '“走路去”是 on foot，不加冠词。',
        ),
      ],
    },
    {
      rule: '河、海、山脉和群岛加 the；城市、大多数国家、湖和单个的山不加。',
      wrong: 'We sailed from Yangtze to the Lake Tai.',
      correct: 'We sailed from the Yangtze to Lake Tai.',
      examples: ['the Alps', 'Mount Everest'],
      questions: [
        compare(
          'Rome is the capital of {Italy/the Italy}.',
          '大多数国家名前面不加冠词。',
          'Washington is the capital of {the United States}.',
          '国名里有 States，前面加 the。',
        ),
        table(
          '要不要加 the？',
          [
            '是什么 | 英语',
            '河 | {the Yellow River/Yellow River}',
            '湖 | {Qinghai Lake/the Qinghai Lake}',
            '海洋 | {the Pacific/Pacific}',
            '城市 | {Shanghai/the Shanghai}',
          ],
          '河和海加 the，湖和城市不加。',
        ),
        build(
          'they crossed {the Pacific/Pacific/a Pacific} in a tiny boat',
          '他们乘一条小船横渡了太平洋。',
          '谁 + crossed + 哪个海洋 + in + 什么',
          '海洋名前面加 the。',
          'in a tiny boat they crossed the Pacific',
        ),
        order(
          'my aunt has climbed {Mount Fuji/the Mount Fuji/a Mount Fuji} in sandals',
          '我阿姨穿着凉鞋爬过富士山。',
          '谁 + has climbed + 哪座山 + in + 什么',
          '单个的山名前面不加冠词。',
          'in sandals my aunt has climbed Mount Fuji',
        ),
      ],
    },
  ],
  practice: [
    fill(
      '{Honesty/The honesty/A honesty} is important in every friendship.',
      '泛指诚实，不可数，不加冠词。',
    ),
    fill("Dad isn't here. He's still at {work/the work/a work}.", '“在上班”是 at work，不加冠词。'),
    fill('The longest river in Africa is {the Nile/Nile/a Nile}.', '河流名前面加 the。'),
    fill(
      'Owls hunt at {night/the night/a night} and sleep in the daytime.',
      '“在夜里”是 at night，不加冠词。',
    ),
    choose(
      '— What did you study at university?\n— ___',
      ['Chemistry.', 'The chemistry.', 'A chemistry.', 'Chemistries.'],
      '学科前面不加冠词。',
    ),
    choose(
      '你请朋友晚上来家里吃饭。哪一句对？',
      [
        'Come and have dinner with us!',
        'Come and have the dinner with us!',
        'Come and have one dinner with us!',
        'Come and eat the dinner with us!',
      ],
      '三餐前面不加冠词。',
    ),
    choose(
      '哪一句说的是所有的孩子？',
      [
        'Children need sleep.',
        'The children need sleep.',
        'These children need sleep.',
        'My children need sleep.',
      ],
      '泛指所有的孩子，用复数，前面什么都不加。',
    ),
    choose(
      '你在电话里说：我现在在家。',
      ["I'm at home.", "I'm at the home.", "I'm in the home.", "I'm at a home."],
      '“在家”是 at home，不加冠词。',
    ),
  ],
};
