/*
 * Assembles the lesson on choosing a, an, the or no article, written in Chinese with English
 * examples. The rules build on one another: first that a singular countable noun needs a
 * determiner, then a against an by sound, then first mention against known reference, and last
 * unique things, superlatives and ordinals. Each rule feeds its own question list through the
 * imported helpers, and the practice list afterwards mixes the rules without saying which one
 * applies. All helper calls happen once, during module evaluation, and their results sit directly
 * inside the exported object.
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
 * Answers about a and an follow the sound of the very next word, not its spelling or the noun:
 * "European city" takes a because European starts with a "y" sound, while "old house" takes an
 * although house starts with a consonant. Distractors must be wrong in their sentence, so check
 * what a new option would mean. In the milk and fridge item, which has two separate blanks, adding
 * a would allow "in a fridge", which is grammatical. The spider item likewise leaves out the.
 * Table rows split cells at the vertical bar, and "..." in a row's sentence shows where the
 * article from the next cell belongs.
 */
export const articles_a_an_the: PointContent = {
  definition:
    'a 和 an 的意思是“一个，随便哪一个”，the 的意思是“那一个，你知道是哪个”。中文没有冠词，所以最容易漏掉。',
  structure: `a + 辅音音素开头的单数名词：a dog
an + 元音音素开头的单数名词：an apple
the + 双方都知道的人或东西：the dog`,
  usages: [
    [
      '第一次提到',
      '对方还不知道是哪一个，用 a / an。',
      'I found a key in the garden.',
      '我在花园里捡到一把钥匙。',
    ],
    ['再次提到', '已经说过了，用 the。', 'The key was old and rusty.', '那把钥匙又旧又锈。'],
    [
      '世界上只有一个',
      '太阳、月亮、天空，大家都知道是哪个。',
      'The sun is hiding behind a cloud.',
      '太阳躲在一朵云后面。',
    ],
    ['说职业', '一个人的职业前面要用 a / an。', 'My mother is an engineer.', '我妈妈是工程师。'],
  ],
  examples: [
    ['She wants to be *an astronaut*.', '她想当宇航员。'],
    ['Close *the door*, please. The dog might run out.', '请关上门，狗可能会跑出去。'],
    ['We waited for *an hour* in the rain.', '我们在雨里等了一个小时。'],
  ],
  tips: [
    '选 a 还是 an，听声音，不看字母：an hour 的 h 不发音，a university 开头读“you”。',
    '能指着说“就是那个”，就用 the。',
    '可数名词单数不能光着身子出门：要么有 a / an / the，要么有 my、this 之类的词。',
  ],
  rules: [
    {
      rule: '可数名词单数前面要有 a / an、the 或 my 这类词。',
      wrong: 'My father is teacher.',
      correct: 'My father is a teacher.',
      examples: ['I have a plan.', "She's a nurse."],
      questions: [
        judge(
          'My uncle {is pilot>is a pilot/is an pilot} and flies to Africa.',
          '说职业时，单数名词前面要有 a：a pilot。',
        ),
        choose(
          '朋友问你带了什么，你带了一把伞。你说：',
          [
            'I brought an umbrella.',
            'I brought umbrella.',
            'I brought a umbrella.',
            'I brought one the umbrella.',
          ],
          'umbrella 是单数，前面要有冠词；它以元音开头，所以用 an。',
        ),
        correct(
          'Leo wants {bike>a bike/an bike/bikes a} for his birthday.',
          '单数的 bike 不能单独用，第一次提到用 a。',
        ),
        build(
          "there's {a/an/many} spider in my shoe",
          '我鞋里有一只蜘蛛！',
          "there's + 什么 + 在哪里",
          '只有一只蜘蛛，又是第一次提到，用 a。',
          "in my shoe there's a spider",
        ),
      ],
    },
    {
      rule: '元音音素前面用 an，辅音音素前面用 a。看发音，不看字母。',
      wrong: 'He is a honest man.',
      correct: 'He is an honest man.',
      examples: ['an egg', 'an hour', 'a uniform'],
      questions: [
        compare(
          'It takes {an/many} hour to get there.',
          'hour 的 h 不发音，读起来以元音开头，所以用 an。',
          'She wears {a} uniform at school.',
          'uniform 开头读“you”的音，是辅音，所以用 a。',
        ),
        table(
          '选 a 还是 an？',
          [
            '名词 | 冠词',
            'idea | {an/a}',
            'European city | {a/an}',
            'old house | {an/a}',
            'useful tip | {a/an}',
          ],
          '紧跟在后面的词怎么发音，决定用 a 还是 an。European 和 useful 开头都读“you”的音。',
        ),
        fill('What {an/a/one} interesting question!', 'interesting 以元音开头，前面用 an。'),
        order(
          'grandma told me {an/a/many} unusual story',
          '奶奶给我讲了一个不寻常的故事。',
          '谁 + 讲给 + 谁 + 什么',
          'unusual 开头读元音 /ʌ/，所以用 an。',
        ),
      ],
    },
    {
      rule: '第一次提到用 a / an，双方都知道是哪一个时用 the。',
      wrong: 'I saw a film last night. A film was great.',
      correct: 'I saw a film last night. The film was great.',
      examples: ['Open the window.', "Where's the dog?"],
      questions: [
        judge(
          'We adopted a cat. {The/A/An} cat sleeps all day.',
          '前一句已经提到了这只猫，再说它时用 the。',
        ),
        compare(
          'Have you ever ridden {a/an} camel?',
          '随便哪一头骆驼都行，用 a。',
          'A black cloud is covering {the} moon.',
          '月亮只有一个，大家都知道是哪个，用 the。',
        ),
        correct(
          'We ordered one pizza, but {a pizza>the pizza/an pizza/pizza} arrived cold.',
          '说的就是刚才点的那个披萨，所以用 the。',
        ),
        order(
          'please put {the/an/many} milk back in {the/an/many} fridge',
          '请把牛奶放回冰箱。',
          'please + 放回 + 什么 + 在哪里',
          '家里的牛奶和冰箱，双方都知道是哪个，用 the。',
          'put the milk back in the fridge please',
          'please put back the milk in the fridge',
        ),
        table(
          '对方知道说的是哪一个吗？选 a 还是 the。',
          [
            '句子 | 冠词',
            'I saw ... whale today! | {a/the}',
            'Look at ... moon tonight! | {the/a}',
          ],
          '第一次提到的鲸鱼用 a；月亮只有一个，大家都知道，用 the。',
        ),
      ],
    },
    {
      rule: '世界上只有一个的东西、最高级和 first、last 前面用 the。',
      wrong: 'She was first person in the queue.',
      correct: 'She was the first person in the queue.',
      examples: ['the sky', 'the best day'],
      questions: [
        fill('Is {the/a/an} earth really round?', '地球只有一个，用 the。'),
        choose(
          '你吃完了整盘饺子，只剩一个。你说：',
          [
            'Who wants the last dumpling?',
            'Who wants last dumpling?',
            'Who wants last a dumpling?',
            'Who wants last the dumpling?',
          ],
          '最后一个只有一个，所以 last 前面用 the。',
        ),
        build(
          'this is {the/an/a} tallest building in our town',
          '这是我们镇上最高的楼。',
          '这 + 是 + the + 最高的 + 什么',
          '“最高的”只有一座，前面用 the。',
          'the tallest building in our town is this',
        ),
      ],
    },
  ],
  practice: [
    fill(
      'My sister is {an/a/the} artist, so her hands are always blue.',
      '说职业用 a 或 an；artist 以元音开头，用 an。',
    ),
    fill(
      "There's {a/an/two} university near our flat.",
      'university 开头读“you”的音，是辅音，用 a。',
    ),
    fill('I had soup and a sandwich. {The/A/An} soup was cold.', '汤在前一句已经提到了，用 the。'),
    fill('Every child looked up at {the/a/an} sky.', '天空只有一个，用 the。'),
    fill('Would you like {an/a/many} ice cream?', 'ice 以元音开头，用 an。'),
    choose(
      '哪一个前面用 an？',
      ['honest answer', 'happy family', 'huge pizza', 'hot bath'],
      'honest 的 h 不发音，读起来以元音开头；其他三个词的 h 都发音。',
    ),
    choose(
      '你想问服务员洗手间在哪儿。餐厅里只有一个。',
      [
        "Excuse me, where's the toilet?",
        "Excuse me, where's a toilet?",
        "Excuse me, where's toilet?",
        "Excuse me, where's an toilet?",
      ],
      '餐厅里的洗手间，双方都知道是哪个，用 the。',
    ),
    choose(
      '— What does your brother do?\n— ___',
      ["He's a cook.", "He's cook.", "He's an cook.", "He's cooks."],
      '说职业时，单数名词前面要有 a。',
    ),
  ],
};
