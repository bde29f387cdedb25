/*
 * Builds one grammar lesson, explained in Chinese, on English relative clauses that say which one
 * is meant and those that only add a fact between commas. The constant is plain data except for
 * its calls to the authoring helpers, which run once when the module loads, so an exception in one
 * of them would stop the whole lesson from loading. The explanation comes first, then each rule
 * sets a mistake beside its repair and drills it, and the closing practice mixes the rules without
 * naming them.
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
 * Braces mark the gap in a sentence, with the right answer first and the wrong choices after it. A
 * > puts a mistaken wording in front: in {that>who/which}, said of a grandfather, that is the
 * error, who the repair and which another wrong choice. Nothing but position tells right from
 * wrong in these strings, so keep the order when editing and make the Chinese explanation agree
 * with the first choice. The lists of whole sentences follow the same order, right one first.
 */
export const restrictive_non_restrictive: PointContent = {
  definition:
    '没有逗号的从句说明“是哪一个”，不能删；有逗号的从句只是补充一句，删掉也知道说的是谁。',
  structure: `名词 + who / which / that + ……（说明是哪一个）
名词，who / which + ……，……（补充信息）`,
  usages: [
    [
      '说明是哪一个',
      '不加逗号，可以用 that。',
      'The dog that bit me was tiny.',
      '咬我的那只狗很小。',
    ],
    [
      '补充信息',
      '名字、“我妈妈”这类已经很清楚的人和事，后面加逗号。',
      'My mother, who is sixty, surfs every weekend.',
      '我妈妈六十岁了，每个周末都冲浪。',
    ],
    [
      '评论整件事',
      '逗号加 which 可以指前面整句话。',
      'He forgot my name, which was embarrassing.',
      '他忘了我的名字，真尴尬。',
    ],
  ],
  examples: [
    [
      'Beijing, *which has over twenty million people*, is the capital of China.',
      '北京有两千多万人口，是中国的首都。',
    ],
    ['Students *who finish early* may read.', '提前完成的学生可以看书。'],
    ['Our train was on time, *which surprised everyone*.', '我们的火车准点了，这让大家很意外。'],
  ],
  tips: ['把从句删掉试一试：还知道说的是哪一个，就加逗号。', '逗号后面不用 that。'],
  rules: [
    {
      rule: '逗号后面的补充信息用 who 或 which，不用 that。',
      wrong: 'Paris, that I love, is expensive.',
      correct: 'Paris, which I love, is expensive.',
      examples: ['Tom, who is six, …', 'my car, which is old, …'],
      questions: [
        judge(
          'My grandfather, {that>who/which} is eighty, has just bought a skateboard.',
          '逗号后面说人，用 who，不用 that。',
        ),
        correct(
          'Mount Huang, {that>which/who/what} we climbed in the fog, was completely white.',
          '逗号后面说地方或东西，用 which，不用 that。',
        ),
        fill(
          'This soup, {which/that/what} my aunt invented, tastes of oranges.',
          '逗号后面说东西，用 which，不用 that。',
        ),
        compare(
          'My cousin Mei, {who/that} works at an airport, is afraid of flying.',
          '逗号后面说人，用 who，不用 that。',
          'My phone, {which} is six years old, still works perfectly.',
          '逗号后面说东西，用 which。',
        ),
        build(
          'my piano teacher, {who/that/which} is very patient, never shouts',
          '我的钢琴老师很有耐心，从不大喊。',
          '谁 + who + is + 怎么样 + never + 动词',
          '说的是人，又是补充信息，用 who，不用 that。',
          'my piano teacher, who never shouts, is very patient',
        ),
      ],
    },
    {
      rule: '说明“是哪一个”的从句不加逗号；补充信息的前后都有逗号。',
      wrong: 'People, who snore, should sleep alone.',
      correct: 'People who snore should sleep alone.',
      examples: ['the boy who won', 'my dad, who is tall, …'],
      questions: [
        choose(
          '你只有一个妹妹，她住在西安。哪一句对？',
          [
            "My sister, who lives in Xi'an, is a baker.",
            "My sister, that lives in Xi'an, is a baker.",
            "My sister, lives in Xi'an, is a baker.",
            "My sister, which lives in Xi'an, is a baker.",
          ],
          '只有一个妹妹，不用说明是哪一个，所以是补充信息：加逗号，用 who。',
        ),
        choose(
          '你有三个叔叔，只有一个是魔术师。哪一句说明是哪个叔叔？',
          [
            'My uncle who is a magician lives in Dalian.',
            'My uncle, who is a magician, lives in Dalian.',
            'My uncle is a magician and lives in Dalian.',
            'My uncle, a magician, lives in Dalian.',
          ],
          '要说明是三个叔叔里的哪一个，从句前后不加逗号。',
        ),
        table(
          '要不要逗号？',
          [
            '句子 | 逗号',
            'The key that opens this door is lost. | {不要/要}',
            'Lake Baikal which is very deep is in Russia. | {要/不要}',
            'The girl who sits behind me hums. | {不要/要}',
          ],
          '名字已经说清楚是哪一个，后面的从句加逗号；要靠从句才知道是哪一个，就不加。',
        ),
        judge(
          'The Moon, {which/that/who} has no air, is a quiet place.',
          '月亮只有一个，后面是补充信息，加逗号，用 which。',
        ),
        order(
          'people {who/which/whose} live near airports get used to the noise',
          '住在机场附近的人会习惯噪音。',
          '谁 + who + 住在哪里 + 习惯什么',
          '要说明是哪些人，用 who，不加逗号。',
        ),
      ],
    },
    {
      rule: '逗号加 which 可以指前面的整件事，后面的动词用单数。',
      wrong: 'She sings at night, what annoys me.',
      correct: 'She sings at night, which annoys me.',
      examples: ['…, which is great.', '…, which made us laugh.'],
      questions: [
        correct(
          'Our neighbours gave us their old sofa, {what>which/that/it} was very kind of them.',
          'which 指“送沙发”这整件事；what 和 that 不能这样用。',
        ),
        fill(
          'The lift was broken, {which/that/what} meant we had to walk up twelve floors.',
          'which 指“电梯坏了”这整件事。',
        ),
        compare(
          'All the shops were closed, {which/what} was annoying.',
          '逗号后面要用 which 指整件事；用 it 就成了两个没有连接的句子。',
          'All the shops were closed, and {it} was raining too.',
          '有了 and，后面是新的句子，说天气用 it。',
        ),
        order(
          'he ate the whole cake, {which/what/that} made him sick',
          '他把整个蛋糕都吃了，结果不舒服。',
          '谁 + 吃了什么 + which + made + 谁 + 怎么样',
          'which 指“吃了整个蛋糕”这件事。',
        ),
      ],
    },
    {
      rule: '“他们当中的一些”用 some of whom（人）或 some of which（东西），不用 them。',
      wrong: 'I have two brothers, both of them are tall.',
      correct: 'I have two brothers, both of whom are tall.',
      examples: ['ten boys, some of whom …', 'ten books, most of which …'],
      questions: [
        table(
          '逗号后面接什么？',
          [
            '前面 | 后面',
            'She has four cats, | {all of which are black/all of them are black/all of what are black}',
            'He has two sons, | {both of whom are pilots/both of them are pilots/both of who are pilots}',
          ],
          '一个逗号连不起两个完整的句子，所以东西和动物用 of which，人用 of whom。',
        ),
        build(
          'she wrote ten songs, most of {which/them/whom} are sad',
          '她写了十首歌，大部分是悲伤的。',
          '谁 + 写了什么 + most of which + are + 怎么样',
          '逗号后面说东西，用 of which，不用 of them。',
        ),
      ],
    },
  ],
  practice: [
    fill(
      'The Great Wall, {which/that/where} is over two thousand years old, needs a lot of care.',
      '逗号后面补充说明一样东西，用 which，不用 that。',
    ),
    fill(
      'Ms Lin, {whose/who/that} handwriting nobody can read, is our doctor.',
      '“她的字”用 whose 加名词，逗号后面也可以用。',
    ),
    fill('It rained on my birthday, {which/what/that} was a pity.', 'which 指“生日下雨”这整件事。'),
    fill(
      'We met thirty children, most of {whom/them/who} had never seen snow.',
      '逗号后面说人，most of 后面用 whom。',
    ),
    choose(
      '— How was the test?\n— I got full marks, ___',
      [
        'which made my dad cry.',
        'what made my dad cry.',
        'that made my dad cry.',
        'it made my dad cry.',
      ],
      'which 指“得满分”这整件事；用 it 就连不起两个句子。',
    ),
    choose(
      '哪一句告诉我们：所有的男孩都累了？',
      [
        'The boys, who had run home, were tired.',
        'The boys who had run home were tired.',
        'Some of the boys had run home and were tired.',
        'Only the boys who had run home were tired.',
      ],
      '有逗号，从句只是补充，说的是所有男孩；没有逗号，只说跑回家的那些。',
    ),
    choose(
      '哪一句里不能把 which 换成 that？',
      [
        'My bike, which is red, was a present.',
        'The bike which I want is red.',
        'The bike which has no lights is mine.',
        'I bought the bike which was cheapest.',
      ],
      '逗号后面的补充信息不用 that；没有逗号时 which 和 that 都可以。',
    ),
    choose(
      '你要介绍自己的家乡成都，顺便说它以美食闻名。',
      [
        'Chengdu, which is famous for its food, is my home town.',
        'Chengdu, that is famous for its food, is my home town.',
        'Chengdu, is famous for its food, is my home town.',
        'Chengdu, where is famous for its food, is my home town.',
      ],
      '城市名字已经很清楚，后面是补充信息，用逗号加 which。',
    ),
  ],
};
