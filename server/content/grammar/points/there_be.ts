/*
 * Teaches there is and there are as the way to say that a place has something, set against have
 * for what a person or thing owns. The material moves from that choice to agreement with the noun,
 * then to negatives and questions, and finally to past and future forms. Later rules lean on
 * earlier ones: choosing was or were needs the singular and plural split taught before it. The
 * authoring helpers turn marked-up sentences into questions, while definitions, usages and tips
 * stay plain text. The closing practice returns to have, so a learner must decide whether there be
 * fits at all.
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
 * Agreement follows the first item after be, so {is/are/be} before "a spoon and two forks" takes
 * is although three things are on the table; putting the forks first would change the answer to
 * are. A sentence may hold two slots: {is/has/have} with {rock/rocks} resolves to "there is a big
 * rock". The extra last string given to build or order is another accepted word order, written out
 * with the answers in place, so a changed answer must be changed there too. In the lift dialogue,
 * "We have to walk up" is what makes the negative reply the fitting one.
 */
export const there_be: PointContent = {
  definition:
    '说某个地方有什么东西，用 there is / there are。中文都说“有”，英语要分清：某处有用 there be，某人有用 have。',
  structure: `There is + 单数或不可数名词 + 地点
There are + 复数名词 + 地点
否定：There isn't / aren't any……
疑问：Is / Are there……？`,
  usages: [
    [
      '介绍那里有什么',
      '第一次说到某样东西时常用。',
      "There's a secret door behind the bookcase.",
      '书柜后面有一扇暗门。',
    ],
    [
      '说有多少',
      '数字放在名词前面。',
      'There are 206 bones in your body.',
      '你的身体里有 206 块骨头。',
    ],
    ['问有没有', '把 be 放到 there 前面。', 'Is there any soup left?', '还有汤吗？'],
    [
      '说过去有、将来有',
      '过去用 there was / were，将来用 there will be。',
      'There was a cinema here once.',
      '这里曾经有一家电影院。',
    ],
  ],
  examples: [
    ["*There's* a hole in my pocket.", '我口袋里有个洞。'],
    ['*There are* no lions in Australia, only in zoos.', '澳大利亚没有野生狮子，只有动物园里有。'],
    ['*Were there* any messages for me?', '有给我的留言吗？'],
  ],
  tips: [
    '某处有：there be。某人有：have。两个不能一起用。',
    'is 还是 are，看 be 后面第一样东西：There is a pen and two books。',
    "听到 there's 和 theirs 很像？看后面：there's 后面跟东西。",
  ],
  rules: [
    {
      rule: '某个地方“有”什么，用 there is / are，不用 have。',
      wrong: 'There has a bird on the roof.',
      correct: 'There is a bird on the roof.',
      examples: ["There's a bus.", 'There are two.'],
      questions: [
        judge(
          'There {have>are/has/be} two pools at our hotel.',
          '某处有东西用 there be；two pools 是复数，用 are。',
        ),
        correct(
          'There {has>is/have/be} a strange smell in the lift.',
          '某处有东西不用 has；a smell 是单数，用 is。',
        ),
        compare(
          'Our village {has/be} one tiny shop.',
          '这里主语是 our village，说它拥有什么，用 has。',
          'There {are} three goats in the tiny shop!',
          '句子以 there 开头，某处有三只羊，用 are。',
        ),
        choose(
          '爸爸问冰箱里有什么。里面只有一个柠檬。',
          [
            "There's a lemon in the fridge.",
            'There has a lemon in the fridge.',
            'The fridge there is a lemon.',
            'In the fridge has a lemon.',
          ],
          "某处有东西，用 there is，缩写成 there's。",
        ),
        build(
          'there {is/has/have} a big {rock/rocks} in the middle of the road',
          '路中间有一块大石头。',
          'there + be + 什么 + 在哪里',
          '某处有东西用 there is，不用 has 或 have。',
          'in the middle of the road there is a big rock',
        ),
      ],
    },
    {
      rule: '后面是单数或不可数名词用 is，是复数用 are；几样东西时看第一样。',
      wrong: 'There is three cats in the box.',
      correct: 'There are three cats in the box.',
      examples: ["There's milk.", 'There are eggs.'],
      questions: [
        judge(
          'There {is/are/be} a spoon and two forks on the table.',
          '看 be 后面第一样东西：a spoon 是单数，用 is。',
        ),
        fill(
          'There {are/is/has} eight planets in our solar system.',
          'eight planets 是复数，用 are。',
        ),
        table(
          '用 is 还是 are？',
          [
            '后面的词 | There ...',
            'some honey | {is/are}',
            'a hundred steps | {are/is}',
            'an old piano | {is/are}',
          ],
          'honey 不可数，用 is；steps 是复数，用 are；一架钢琴用 is。',
        ),
        order(
          'there {are/is/be} too many people on this bus',
          '这辆公交车上人太多了。',
          'there + be + 多少 + 什么 + 在哪里',
          'people 是复数，用 are。',
          'on this bus there are too many people',
        ),
      ],
    },
    {
      rule: '否定和提问都用 be，名词前面常用 any；no 和 not 只用一个。',
      wrong: 'Does there have any bread?',
      correct: 'Is there any bread?',
      examples: ["There isn't any.", 'Are there stairs?'],
      questions: [
        choose(
          '你想知道教室里有没有空调。怎么问？',
          [
            'Is there air conditioning in the room?',
            'Does there have air conditioning in the room?',
            'Has there air conditioning in the room?',
            'There has air conditioning in the room?',
          ],
          'there is 的问句把 is 放到 there 前面，不用 do 和 have。',
        ),
        compare(
          '{Are/Do} there any questions?',
          'questions 是复数，用 Are 提问。',
          '{Is} there a doctor on the plane?',
          'a doctor 是单数，用 Is 提问。',
        ),
        build(
          "there {aren't/don't/haven't} any clean glasses in the kitchen",
          '厨房里没有干净的杯子了。',
          'there + be not + any + 什么 + 在哪里',
          "there are 的否定是 there aren't。",
          "in the kitchen there aren't any clean glasses",
        ),
        order(
          'how many stars {are/is/have} there on this flag',
          '这面旗上有多少颗星？',
          'how many + 什么 + are there + 在哪里',
          'stars 是复数，提问时 are 放在 there 前面。',
          'on this flag how many stars are there',
        ),
      ],
    },
    {
      rule: '过去有用 there was / were，将来有用 there will be。',
      wrong: 'There is a storm last night.',
      correct: 'There was a storm last night.',
      examples: ['There were two.', "There'll be music."],
      questions: [
        correct(
          'There {is>was/were/has} a power cut yesterday evening, so we lit candles.',
          'yesterday evening 是过去，a power cut 是单数，用 was。',
        ),
        fill(
          'Long ago, there {were/are/was} no cars in this city.',
          'long ago 是过去，cars 是复数，用 were。',
        ),
        table(
          '选出和时间相配的 be。',
          [
            '时间 | There ... a parade',
            'last Sunday | {was/is/will be}',
            'next Sunday | {will be/was/is}',
          ],
          '过去有用 there was，将来有用 there will be。',
        ),
      ],
    },
  ],
  practice: [
    fill("{There's/It's/Theirs} a wasp on your ice cream!", "告诉别人哪里有什么，用 there's。"),
    fill(
      "Is there {anything/something is/any} in this box? It's very light.",
      '问有没有什么东西用 anything，any 后面还要跟名词。',
    ),
    fill(
      "There {wasn't/weren't/didn't} enough snow to ski last winter.",
      "snow 不可数，过去用 wasn't。",
    ),
    fill('There will {be/have/is} a full moon tonight.', '“将会有”是 there will be，不用 have。'),
    fill('How much sugar {is/are/has} there in one can of cola?', 'sugar 不可数，用 is。'),
    choose(
      '— Is there a lift in this building?\n— ___ We have to walk up.',
      ["No, there isn't.", "No, it isn't.", "No, there hasn't.", "No, there doesn't."],
      "用 Is there 提问，就用 there is 或 there isn't 回答。",
    ),
    choose(
      '你有两只猫。怎么告诉别人？',
      [
        'I have two cats.',
        'There are two cats I.',
        'I there are two cats.',
        'There have two cats me.',
      ],
      '某人拥有什么用 have，不用 there be。',
    ),
    choose(
      '哪一句说的是以前有、现在不一定有？',
      [
        'There was a well in the garden.',
        "There's a well in the garden.",
        "There'll be a well in the garden.",
        "There isn't a well in the garden.",
      ],
      'there was 说的是过去有。',
    ),
  ],
};
