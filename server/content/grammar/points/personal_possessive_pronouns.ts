/*
 * Teaches which pronoun form fits which place in an English sentence, for learners whose own
 * language keeps one form of 我 everywhere. The rules go from subject and object forms, to
 * possessives with and without a noun after them, to look-alikes such as its and it's, and end
 * with choosing his or her by the owner. The same word can be right under one rule and wrong under
 * another, so each question's note names the position or owner that decides it. The closing
 * practice set draws on the earlier rules without saying which one applies.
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
 * Position decides the answer, so the same word changes sides: her is right after a verb in the
 * first table, yet wrong in the second, where "her coat" with no noun becomes hers. Owner
 * questions need their clue kept, since "Lucy lives with his brother" is good English and fails
 * only because the Chinese prompt says 她哥哥. One practice item is turned round: it asks for the
 * sentence with a mistake, so its answer is "Its raining again." and the other three are correct.
 * Adding the apostrophe there would leave the question with no answer. The mistakes in wrong
 * fields are likewise deliberate.
 */
export const personal_possessive_pronouns: PointContent = {
  definition:
    '代词代替名词，免得重复。中文的“我”在哪儿都一样，英语要看位置：做事的人用 I，动词后面用 me，“我的”用 my 或 mine。',
  structure: `主语：I / you / he / she / it / we / they
宾语：me / you / him / her / it / us / them
……的 + 名词：my / your / his / her / its / our / their
……的（后面没有名词）：mine / yours / his / hers / ours / theirs`,
  usages: [
    ['做主语', '放在动词前面。', 'She plays the violin.', '她拉小提琴。'],
    ['动词和介词后面', '用宾语形式。', 'Come with us!', '跟我们一起来吧！'],
    [
      '“……的”加名词',
      'my、your、his 后面一定有名词。',
      'Their garden is full of bees.',
      '他们的花园里全是蜜蜂。',
    ],
    [
      '代替“……的东西”',
      'mine、yours 后面不再跟名词。',
      'This bed is yours and that one is mine.',
      '这张床是你的，那张是我的。',
    ],
  ],
  examples: [
    ['Grandma made *us* pancakes.', '奶奶给我们做了薄饼。'],
    ['Is this pencil *hers* or *yours*?', '这支铅笔是她的还是你的？'],
    ['The dog is chasing *its* tail.', '狗在追自己的尾巴。'],
  ],
  tips: [
    '后面有名词用短的 my，后面没有名词用长的 mine。',
    '说 he 还是 she，想想那个人；中文听起来都是 tā，英语可不一样。',
    "its 没有撇号，就像 his 没有撇号；it's 是 it is。",
  ],
  rules: [
    {
      rule: '做主语用 I、he、she、we、they；动词和介词后面用 me、him、her、us、them。',
      wrong: 'Me and he are friends.',
      correct: 'He and I are friends.',
      examples: ['Help me!', 'I know her.'],
      questions: [
        judge(
          'Our teacher told {we>us/our/ours} to bring a magnet.',
          'told 是动词，后面用宾语形式 us。',
        ),
        fill(
          "Those ducks look hungry. Let's feed {them/they/their}.",
          'feed 是动词，后面用宾语形式 them。',
        ),
        compare(
          'Yesterday {he/his} forgot my birthday again.',
          '在动词前面做主语，用 he。',
          'Nobody told {him} about the cake.',
          '在动词 told 后面，用宾语形式 him。',
        ),
        order(
          'the lady next to {me/I/my} was eating onions',
          '我旁边的那位女士在吃洋葱。',
          '谁 + next to + 谁 + 在做什么',
          'next to 是介词，后面用宾语形式 me。',
        ),
        table(
          '填上代词。',
          [
            '主语 | 动词后面',
            'she | {her/hers/she}',
            'we | {us/our/we}',
            'they | {them/their/they}',
          ],
          '动词后面：she 变 her，we 变 us，they 变 them。',
        ),
      ],
    },
    {
      rule: '后面有名词用 my、your、her；后面没有名词用 mine、yours、hers。',
      wrong: 'This umbrella is my.',
      correct: 'This umbrella is mine.',
      examples: ["It's yours.", 'our house'],
      questions: [
        correct(
          "Don't drink that tea! It's {my>mine/me/mine tea}.",
          '后面没有名词，用 mine 代替 my tea。',
        ),
        choose(
          '两个孩子都说那个红气球是自己的。其中一个喊：',
          ["That one's mine!", "That one's my!", "That one's me!", "That one's mine balloon!"],
          '后面没有名词，用 mine。',
        ),
        compare(
          'We grow tomatoes in {our/us} garden.',
          '后面有名词 garden，用 our。',
          'Your tomatoes are bigger than {ours}.',
          '后面没有名词，用 ours 代替 our tomatoes。',
        ),
        table(
          '后面没有名词时用哪个？',
          [
            '后面有名词 | 后面没有名词',
            'your bike | {yours/your/you}',
            'her coat | {hers/her/she}',
            'their tent | {theirs/their/them}',
          ],
          '后面没有名词时，your、her、their 都加 -s。',
        ),
        build(
          'a friend of {mine/my/me} keeps snakes',
          '我的一个朋友养蛇。',
          'a friend of + 谁的 + 养 + 什么',
          '“我的一个朋友”说 a friend of mine，of 后面用 mine。',
          'my friend keeps snakes',
        ),
      ],
    },
    {
      rule: "its、your、their 表示“……的”；it's、you're、they're 是两个词的缩写。",
      wrong: "The cat hurt it's leg.",
      correct: 'The cat hurt its leg.',
      examples: ["It's hot.", 'their car'],
      questions: [
        judge(
          "The hotel is famous for {its/it's/it} huge breakfasts.",
          "酒店“的”早餐用 its；it's 是 it is 的缩写。",
        ),
        correct(
          "{There>Their/They're/Theirs} new baby has red hair.",
          '“他们的”加名词用 their；there 是“那里”。',
        ),
        fill(
          "Call me when {you're/your/yours} ready to leave.",
          "这里需要主语和动词：you are，缩写成 you're。",
        ),
      ],
    },
    {
      rule: '男用 he / his，女用 she / her，东西用 it / its。“……的”跟着主人走。',
      wrong: 'My sister lost his phone.',
      correct: 'My sister lost her phone.',
      examples: ['Tom and his mum', 'Anna and her dad'],
      questions: [
        choose(
          '露西和她哥哥住在一起。哪一句对？',
          [
            'Lucy lives with her brother.',
            'Lucy lives with his brother.',
            'Lucy lives with she brother.',
            'Lucy lives with hers brother.',
          ],
          '主人是露西，是女孩，所以用 her；哥哥是男的，不影响这个词。',
        ),
        build(
          'my uncle washes {his/her/him} car every weekend',
          '我叔叔每个周末都洗他的车。',
          '谁 + 洗 + 谁的 + 什么 + 什么时候',
          '车的主人是叔叔，所以用 his。',
          'every weekend my uncle washes his car',
        ),
        order(
          'the old king loved {his/him/he} three daughters',
          '老国王爱他的三个女儿。',
          '谁 + 爱 + 谁的 + 多少 + 什么人',
          '“……的”跟着主人走：国王是男的，用 his。',
        ),
      ],
    },
  ],
  practice: [
    fill('Between you and {me/I/my}, this soup is awful.', 'between 是介词，后面用宾语形式 me。'),
    fill(
      'My parents met when {they/them/their} were at university.',
      '在 were 前面做主语，用 they。',
    ),
    fill("Can I borrow your pen? I've lost {mine/my/me}.", '后面没有名词，用 mine 代替 my pen。'),
    fill("Every country has {its/it's/it} own flag.", '“它的”用 its，没有撇号。'),
    fill('My brother and {I/me/my} share a bunk bed.', '和哥哥一起做主语，用 I。'),
    choose(
      "— Whose skateboard is this? Is it Sara's?\n— ___",
      ["Yes, it's hers.", "Yes, it's her.", "Yes, it's she's.", "Yes, it's his."],
      '萨拉的东西，后面没有名词，用 hers。',
    ),
    choose(
      '哪一句里有一个写错的词？',
      ['Its raining again.', "It's lost its key.", 'Their boat is blue.', "They're in their boat."],
      "“正在下雨”是 it is raining，要写成 It's。",
    ),
    choose(
      '你想说“这是我们的座位，不是他们的”。',
      [
        'These are our seats, not theirs.',
        'These are ours seats, not theirs.',
        'These are our seats, not their.',
        'These are us seats, not them.',
      ],
      'seats 前面用 our；后面没有名词用 theirs。',
    ),
  ],
};
