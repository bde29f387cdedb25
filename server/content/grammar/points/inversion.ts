/*
 * Presents word order in which a verb or helper comes before the subject, and trains two kinds
 * that are easily confused. After a negative word or only at the front, the helper moves as it
 * does in a question; after here, there or a place, the whole verb goes before a noun subject and
 * no did is added. The rules take these in turn and then add the pairs not only with but also, no
 * sooner with than, and hardly with when. Practice mixes both kinds, so the explanations name the
 * clue that decides each answer, such as a participle, a pronoun or an opening place phrase.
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
 * The helper in each answer must agree with the verb form left outside the braces. In "Not until
 * midnight {did/was/were} the guests go home" the bare go and the past meaning call for did, while
 * in "{had/did/was} Grandma seen" the participle seen calls for had; changing the verb without the
 * options would spoil the answer. Compare takes two sentences, each followed by its explanation.
 * The second may hold a single form, as in "here {she comes}", which gives the answer with no
 * wrong choices of its own and shows a pronoun staying before the verb, unlike "{comes/come}
 * Grandma".
 */
export const inversion: PointContent = {
  definition: '倒装就是把 have、do、is 这样的帮手放到主语前面，用来强调句首的词。',
  structure: `Never / Rarely / Not until …… + 帮手 + 主语 + 动词
Only + 时间 / 方法 + 帮手 + 主语 + 动词
Here / There / 地点 + 动词 + 名词主语`,
  usages: [
    [
      '强调否定',
      'never、rarely、hardly 放在句首。',
      'Never have I laughed so much.',
      '我从来没有笑得这么厉害。',
    ],
    [
      '强调“只有”',
      'only 加时间或方法放在句首。',
      'Only then did I see the spider.',
      '直到那时我才看见那只蜘蛛。',
    ],
    ['介绍出现的人和物', 'Here、There 或地点放在句首。', 'Here comes the bus!', '公交车来了！'],
  ],
  examples: [
    ['Rarely *do we eat* out.', '我们很少出去吃。'],
    ['Only in the evening *does the garden smell* so sweet.', '只有在晚上，花园才这么香。'],
    ['Under the table *sat a very fat cat*.', '桌子底下坐着一只很胖的猫。'],
  ],
  tips: [
    '想一想同样时态的问句怎么说（have I seen …?），倒装就是那个语序。',
    '倒装比较正式，平时说话用普通语序就行。',
  ],
  rules: [
    {
      rule: 'never、rarely、hardly、not only 等否定词放在句首，后面用问句的语序。',
      wrong: 'Never I have seen such a thing.',
      correct: 'Never have I seen such a thing.',
      examples: ['Rarely does he smile.', 'Never did she complain.'],
      questions: [
        correct(
          'Rarely {my father buys>does my father buy/buys my father/my father does buy} anything new.',
          '否定词 rarely 在句首，后面用问句的语序：does my father buy。',
        ),
        judge(
          'Never {I have tasted>have I tasted/I tasted} a soup as good as this one.',
          '否定词 never 在句首，have 要放到主语前面。',
        ),
        fill(
          'Hardly ever {does/is/do} my brother tidy his room.',
          'hardly ever 在句首，后面用问句的语序；my brother 相当于 he，用 does。',
        ),
        build(
          'never {have I/did I/has I} seen such a big pumpkin',
          '我从来没见过这么大的南瓜。',
          'never + 帮手 + 谁 + 过去分词 + 什么',
          'never 在句首，后面用问句的语序；后面有 seen，用 have I。',
        ),
      ],
    },
    {
      rule: 'only 加时间或方法、not until 放在句首，主句也用问句的语序。',
      wrong: 'Only then I understood did the joke.',
      correct: 'Only then did I understand the joke.',
      examples: ['Only in May does it open.', 'Not until noon did he wake up.'],
      questions: [
        correct(
          'Only after lunch {he told>did he tell/told he/he did tell} us that it was his birthday.',
          'only 加时间在句首，主句用问句的语序：did he tell。',
        ),
        fill(
          'Not until midnight {did/was/were} the guests go home.',
          '后面有动词 go，说的是过去，用 did 放到主语前面。',
        ),
        choose(
          '老师直到昨天才告诉我们成绩。用 only 开头，哪一句对？',
          [
            'Only yesterday did the teacher tell us our marks.',
            'Only yesterday the teacher did told us our marks.',
            'Only yesterday told the teacher us our marks.',
            'Only yesterday did the teacher told us our marks.',
          ],
          'only 加时间在句首，用 did + 主语 + 动词原形。',
        ),
        compare(
          'Only once {have I/I did} missed the school bus.',
          'only once 在句首，have 要放到主语前面。',
          'As far as I remember, {I have} missed it only once.',
          'only once 在句尾，用普通语序。',
        ),
        order(
          'only when the music stopped {did I hear/I did hear/heard I} the phone',
          '音乐停了，我才听到电话响。',
          'only when + 从句 + did + 谁 + 动词原形 + 什么',
          'only when 在句首，主句用 did I hear。',
        ),
      ],
    },
    {
      rule: 'Here、There 或地点在句首，名词主语放在动词后面；he、she、it、you 这类代词不倒装。',
      wrong: 'Here the bus comes!',
      correct: 'Here comes the bus!',
      examples: ['There goes my hat!', 'Here it comes!'],
      questions: [
        choose(
          '出租车来了，你告诉朋友：',
          [
            'Here comes our taxi!',
            'Here our taxi coming!',
            'Here does our taxi come!',
            'Here come our taxi!',
          ],
          'Here 在句首，名词主语 our taxi 放在 comes 后面。',
        ),
        judge(
          'Here {you are/are you/you is}, a cup of tea and a biscuit.',
          'you 是代词，不倒装，说 Here you are。',
        ),
        compare(
          'Look! Here {comes/come} Grandma on her new scooter.',
          'Grandma 是名词，放在 comes 后面。',
          'Where is Grandma? Oh, here {she comes}!',
          'she 是代词，放在 comes 前面。',
        ),
        table(
          '主语放在哪里？',
          [
            '主语 | 句子',
            'the parade | {Here comes the parade!/Here the parade come!/Here does the parade come!}',
            'it | {Here it comes!/Here comes it!/Here does it come!}',
          ],
          '名词放在动词后面，代词 it 放在动词前面。',
        ),
        order(
          'on the roof {stood a goat/did a goat stand/has a goat stand}',
          '屋顶上站着一只山羊。',
          '在哪里 + 动词 + 什么',
          '地点在句首，动词 stood 直接放到名词前面，不用 did。',
        ),
      ],
    },
    {
      rule: 'Not only 后面倒装，but also 后面不倒装；No sooner 配 than，Hardly 配 when。',
      wrong: 'Not only he sings, but he also dances.',
      correct: 'Not only does he sing, but he also dances.',
      examples: ['No sooner had I sat down than …', 'Hardly had I sat down when …'],
      questions: [
        build(
          'not only {did we/do we/have we} lose the match, but we also lost the ball',
          '我们不但输了比赛，还把球弄丢了。',
          'not only + did + 谁 + 动词原形 + 什么，but + 谁 + also + 过去式 + 什么',
          'not only 在句首，说的是过去，后面又是动词原形 lose，用 did we。',
        ),
        table(
          '选出后半句。',
          [
            '前半句 | 后半句',
            'No sooner had I sat down | {than the phone rang./then the phone rang./that the phone rang.}',
            'Hardly had the film begun | {when Dad fell asleep./then Dad fell asleep./that Dad fell asleep.}',
          ],
          'no sooner 配 than，hardly 配 when，意思都是“刚……就……”。',
        ),
      ],
    },
  ],
  practice: [
    fill(
      'Never in her life {had/did/was} Grandma seen so many balloons.',
      '后面有过去分词 seen，用 had 放到主语前面。',
    ),
    fill(
      'Only by working together {can we/we can/we are} finish this huge puzzle.',
      'only 加方法在句首，can 放到主语前面。',
    ),
    fill(
      'Rarely {is/does/are} the library this noisy.',
      'noisy 是形容词，用 is；rarely 在句首，is 放到主语前面。',
    ),
    fill(
      'There {goes/go/does go} the last bus. Now we have to walk!',
      'There 在句首，动词放在名词前面；一辆公交车用 goes。',
    ),
    choose(
      '— Where is my pen?\n— ___',
      ['Here it is.', 'Here is it.', 'Here does it.', 'Here it does.'],
      'it 是代词，放在 is 前面。',
    ),
    choose(
      '你想强调从来没有这么冷过。哪一句对？',
      [
        'Never have I been so cold.',
        'Never I have been so cold.',
        'Never I been so cold.',
        'Never did I been so cold.',
      ],
      'never 在句首，have 放到主语前面。',
    ),
    choose(
      '哪一句把“不但会做饭”说对了？',
      [
        'Not only can he cook, but he also washes up.',
        'Not only he can cook, but he also washes up.',
        'Not only he cooks can, but also he washes up.',
        'Not only can he cook, but also does he washes up.',
      ],
      'not only 后面 can 放到主语前面，but 后面用普通语序。',
    ),
    choose(
      '森林里住着一位老奶奶。哪一句像故事的开头？',
      [
        'In the forest lived an old woman.',
        'In the forest did an old woman live.',
        'In the forest an old woman living.',
        'In the forest lived she an old woman.',
      ],
      '地点在句首，动词直接放到名词前面，不用 did。',
    ),
  ],
};
