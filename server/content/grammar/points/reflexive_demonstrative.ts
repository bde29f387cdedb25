/*
 * Builds one grammar lesson, for Chinese-speaking learners, on the -self words and on this, that,
 * these and those. The helper calls sit directly inside the object literal, so the whole lesson is
 * put together once, when the module is first imported, and no state changes afterwards in this
 * code. Teaching text comes first, then rules that each carry their own questions, then a mixed
 * practice set that draws on several rules without naming them. Each question pairs a marked-up
 * English sentence or a list of options with a Chinese explanation, and the two must be edited
 * together because the explanation argues for one particular answer.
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
 * Braces mark a gap and slashes part its alternatives, with the accepted one first. A form before
 * > is the mistaken wording on show: {that>those/this/these ones} displays "that" and accepts
 * "those". The choose lists also put the right sentence first, so reordering options would break
 * the match with the explanation. Distance needs care, since "these" and "those" can both fit a
 * plural noun. The gloves gap therefore leaves out "those", and the people gap leaves out "these".
 * Where both are offered for tickets, the row says they are in the hand, which settles it.
 */
export const reflexive_demonstrative: PointContent = {
  definition:
    '反身代词就是“自己”：myself、yourself……动作回到做事的人身上时使用。指示代词是“这、那”：近的用 this / these，远的用 that / those。',
  structure: `单数：myself / yourself / himself / herself / itself
复数：ourselves / yourselves / themselves
近：this + 单数，these + 复数
远：that + 单数，those + 复数`,
  usages: [
    [
      '动作回到自己身上',
      '做事的人和受影响的人是同一个。',
      'I burned myself on the kettle.',
      '我被水壶烫伤了。',
    ],
    [
      '亲自、独自',
      'by myself 是“独自”；放在句尾强调“亲自”。',
      'She built the shelf herself.',
      '架子是她亲手做的。',
    ],
    [
      '指近处的东西',
      '在手边，或者就在眼前。',
      'These grapes are sweet. Try one!',
      '这些葡萄很甜，尝一个！',
    ],
    ['指远处或刚才说的事', '离得远，或者已经过去。', 'That was a great party.', '那次聚会真棒。'],
  ],
  examples: [
    ['The kitten saw *itself* in the mirror.', '小猫在镜子里看见了自己。'],
    ['Did you make *this* card *yourself*?', '这张卡片是你自己做的吗？'],
    ['*Those* mountains are covered in snow.', '那些山被雪覆盖着。'],
  ],
  tips: [
    '单数用 -self，复数用 -selves：yourself 是你自己，yourselves 是你们自己。',
    '没有 hisself，也没有 theirselves。',
    'this 和 that 后面跟单数，these 和 those 后面跟复数，is 和 are 也要跟着变。',
  ],
  rules: [
    {
      rule: '做事的人和受影响的人是同一个时，用 -self；复数用 -selves。',
      wrong: 'I hurt me when I fell.',
      correct: 'I hurt myself when I fell.',
      examples: ['Enjoy yourself!', 'He cut himself.'],
      questions: [
        judge(
          'Please behave {you>yourself/your self/you self} in the museum, Danny!',
          'behave yourself 是“守规矩”，管的是你自己，所以用 yourself。',
        ),
        correct(
          'Help {yourself>yourselves/yourselfs/you self} to some cake, children!',
          '对几个孩子说“你们自己”，用复数 yourselves。',
        ),
        compare(
          'The boys enjoyed {themselves/theirselves} at the zoo.',
          'enjoy yourself 是“玩得开心”，主语是 the boys，用 themselves。',
          'Their mother picked {them} up at five.',
          '妈妈接的是孩子们，不是她自己，用 them。',
        ),
        table(
          '写出“自己”。',
          [
            '谁 | 自己',
            'he | {himself/hisself/heself}',
            'they | {themselves/theirselves/themself}',
            'we | {ourselves/ourself/usselves}',
          ],
          '单数以 self 结尾，复数以 selves 结尾：himself、themselves、ourselves。',
        ),
        order(
          'the robot can clean {itself/himself/it} in two minutes',
          '这个机器人两分钟就能把自己清洁干净。',
          '什么 + can + 动词原形 + 自己 + 多久',
          '机器人是东西，清洁的又是自己，用 itself。',
          'in two minutes the robot can clean itself',
        ),
      ],
    },
    {
      rule: '“独自”是 by + 自己；“感觉累”“放松”后面不加 myself。',
      wrong: 'I feel myself tired.',
      correct: 'I feel tired.',
      examples: ['by myself', 'I did it myself.'],
      questions: [
        choose(
          '四岁的妹妹第一次独自穿好了鞋。她骄傲地说：',
          [
            'I did it by myself!',
            'I did it by me!',
            'I did it by my own!',
            'I did it with my self!',
          ],
          '“独自、靠自己”是 by myself。',
        ),
        fill(
          'Grandma lives by {herself/her/hers} with three parrots.',
          '“独自生活”是 live by herself。',
        ),
        build(
          'we {baked/bake/baking} all the bread {ourselves/ourself/us}',
          '所有的面包都是我们自己烤的。',
          '谁 + 烤 + 什么 + 自己',
          '强调“亲自”时把反身代词放在句尾；we 是复数，用 ourselves。',
          'we ourselves baked all the bread',
        ),
        judge(
          'After a hot bath I always {feel/feel myself/am feel} sleepy.',
          'feel 后面直接用形容词，不加 myself。',
        ),
      ],
    },
    {
      rule: '近的用 this / these，远的用 that / those；these 和 those 后面跟复数。',
      wrong: 'This shoes are new.',
      correct: 'These shoes are new.',
      examples: ['this way', 'those days'],
      questions: [
        correct(
          'Look at {that>those/this/these ones} stars up there! How many can you count?',
          'stars 是复数，又在很远的天上，用 those。',
        ),
        compare(
          'Who are {those/it} people on the roof?',
          'people 是复数，离得远，用 those。',
          "What's {that} noise in the kitchen?",
          'noise 是单数，从别处传来，用 that。',
        ),
        table(
          '选出合适的词。',
          [
            '东西在哪儿 | 说法',
            '手里的一个苹果 | {this apple/that apple/these apple}',
            '手里的几张票 | {these tickets/this tickets/those tickets}',
            '远处的几头牛 | {those cows/these cows/that cows}',
          ],
          '近处单数 this、复数 these；远处单数 that、复数 those。',
        ),
        build(
          '{these/this/that} gloves are too small for my hands',
          '这副手套对我的手来说太小了。',
          '这些 + 什么 + be + 怎么样 + 对什么',
          'gloves 是复数，在身边，用 these。',
        ),
        order(
          'are {those/that/this} people waiting for us',
          '那些人是在等我们吗？',
          'be + 那些 + 谁 + 动词-ing + 谁',
          'people 是复数，离得远，用 those。',
        ),
      ],
    },
    {
      rule: '打电话介绍自己用 This is…；东西第一次用 this / that 提到后，再说时用 it。',
      wrong: 'Hello, I am Li Min speaking.',
      correct: 'Hello, this is Li Min speaking.',
      examples: ["Who's that?", 'This is Dad.'],
      questions: [
        choose(
          '你给同学家打电话，要先说自己是谁。',
          [
            'Hello, this is Wang Min.',
            'Hello, here is Wang Min.',
            'Hello, that is Wang Min.',
            'Hello, me is Wang Min.',
          ],
          '电话里介绍自己用 This is。',
        ),
        fill(
          "— What's that in your hand?\n— {It's/Those are/This} a snail.",
          '问的东西已经用 that 提到了，回答时用 it。',
        ),
      ],
    },
  ],
  practice: [
    fill(
      "Be careful with that knife or you'll cut {yourself/you/himself}.",
      '切到的是你自己，一个人用 yourself。',
    ),
    fill(
      'My little sisters dressed {themselves/them self/herself} this morning.',
      '几个妹妹给自己穿衣服，用 themselves。',
    ),
    fill(
      "{These/This/That} noodles taste better than yesterday's soup.",
      'noodles 是复数，就在眼前，用 These。',
    ),
    fill(
      'The oven switches {itself/himself/its} off after an hour.',
      '烤箱关的是它自己，用 itself。',
    ),
    fill(
      'In {those/that/this} days, people wrote letters by hand.',
      'days 是复数，说的是过去，用 those。',
    ),
    choose(
      '客人到你家，你想让他们随便吃点心。',
      [
        'Please help yourselves!',
        'Please help yourselfs!',
        'Please help you!',
        'Please help ourselves!',
      ],
      '对几位客人说“请自便”，用 help yourselves。',
    ),
    choose(
      '哪一句说她一个人去了博物馆？',
      [
        'She went to the museum by herself.',
        'She went to the museum by bus.',
        'She saw herself at the museum.',
        'She drew herself at the museum.',
      ],
      'by herself 是“独自”。',
    ),
    choose(
      "— Who's that?\n— ___",
      [
        "It's my new neighbour.",
        'These are my new neighbour.',
        "That's are my new neighbour.",
        'This are my new neighbour.',
      ],
      '已经用 that 提到了一个人，回答用 it。',
    ),
  ],
};
