/*
 * Builds a lesson on clauses that say which person or thing is meant, using who, which, that and
 * whose. Its main hurdle is word order, since Chinese puts the description before the noun and
 * English puts it after, so Chinese prompts and English answers run in opposite directions. The
 * rules first match the pronoun to a person or thing, then forbid a second pronoun for the same
 * noun, then cover possession, and finally say when the linking word may be dropped. The last rule
 * relies on the reader being able to tell a following subject from a following verb, which earlier
 * questions prepare.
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
 * Omission depends on what follows the linking word. In "the photo that you took" a subject and
 * verb follow, so "that" may go; in "the photo that won the prize" the verb follows directly, so
 * it must stay. This is why the keys question can have no pronoun at all and still reject "them".
 * That is also correct for people and things, so gaps answered by who or which leave it out: the
 * robots gap offers which, who and what. In the build question about a pilot, the last argument is
 * a second word order made of the same words, and it must change whenever the main sentence does.
 */
export const relative_pronouns: PointContent = {
  definition: '定语从句用来说明“哪一个”。中文放在名词前面（住在楼上的人），英语放在名词后面。',
  structure: `人 + who / that + ……
东西、动物 + which / that + ……
人 + whose + 名词 + ……（谁的）`,
  usages: [
    [
      '说明是哪个人',
      '用 who 或 that。',
      'The woman who lives upstairs plays the drums.',
      '住在楼上的那个女人打鼓。',
    ],
    [
      '说明是哪样东西',
      '用 which 或 that。',
      'I like films that make me laugh.',
      '我喜欢让我笑的电影。',
    ],
    [
      '说明“谁的”',
      'whose 后面直接跟名词。',
      'That is the boy whose dog ate my hat.',
      '就是那个男孩的狗吃了我的帽子。',
    ],
  ],
  examples: [
    ['The girl *who won the race* is only nine.', '赢得比赛的那个女孩才九岁。'],
    ['Where is the cake *that I made*?', '我做的蛋糕在哪里？'],
    ['A vegetarian is someone *who never eats meat*.', '素食者是从不吃肉的人。'],
  ],
  tips: [
    '先说名词，再说“是哪一个”，顺序和中文相反。',
    'who、which、that 已经代表那个人或东西，后面不要再加 he、she、it。',
  ],
  rules: [
    {
      rule: '说人用 who 或 that，说东西用 which 或 that。',
      wrong: 'The man which lives here is a doctor.',
      correct: 'The man who lives here is a doctor.',
      examples: ['a boy who sings', 'a bag which is heavy'],
      questions: [
        judge(
          'I have a friend {who/which/whose} can say the alphabet backwards.',
          'friend 是人，用 who。',
        ),
        compare(
          'Do you know the girl {who/whom} is waving at us?',
          'girl 是人，又是挥手的那一个，用 who。',
          'We need a box {which} is big enough for a tuba.',
          'box 是东西，用 which。',
        ),
        fill(
          'The company makes robots {which/who/what} can cook noodles.',
          'robots 是东西，用 which；what 不能跟在名词后面。',
        ),
        correct(
          'This is the only key {what>that/who/whose} opens the garden gate.',
          'what 不能跟在名词后面；key 是东西，用 that。',
        ),
        build(
          'a pilot is a person {who/which/what} flies planes',
          '飞行员是开飞机的人。',
          '什么 + is + 一个人 + who + 做什么',
          'person 是人，用 who。',
          'a person who flies planes is a pilot',
        ),
      ],
    },
    {
      rule: 'who、which、that 已经代表那个人或东西，后面不再加 he、she、it、them。',
      wrong: 'The book that I bought it is funny.',
      correct: 'The book that I bought is funny.',
      examples: ['the cake that I made', 'the man who called'],
      questions: [
        judge(
          'The sandwich that you {made it>made/made them} for me was delicious.',
          'that 已经代表 sandwich，后面不再加 it。',
        ),
        choose(
          '你想说：我昨天认识的那个女孩会说五种语言。',
          [
            'The girl that I met yesterday speaks five languages.',
            'The girl that I met her yesterday speaks five languages.',
            'I yesterday met the girl speaks five languages.',
            'The girl which I met yesterday speaks five languages.',
          ],
          '先说 the girl，再说“我昨天认识的”；that 已经代表她，不再加 her。',
        ),
        correct(
          'The man who {he sold>sold/was sold/selling} us this map was laughing.',
          'who 已经是卖地图的人，后面不再加 he。',
        ),
        order(
          'the shoes that {I ordered/I ordered them/ordered I} are too small',
          '我订的鞋太小了。',
          '什么 + that + 谁 + 动词 + are + 怎么样',
          'that 已经代表 shoes，后面不再加 them。',
        ),
      ],
    },
    {
      rule: '“谁的”用 whose，后面直接跟名词，不加 the。',
      wrong: 'I know a man who his son is a clown.',
      correct: 'I know a man whose son is a clown.',
      examples: ['a girl whose dad cooks', 'a dog whose ears are long'],
      questions: [
        compare(
          'A twin is a person {whose/who his} brother or sister was born on the same day.',
          '“他的兄弟姐妹”，用 whose 加名词。',
          'A neighbour is a person {who} lives near you.',
          'who 后面是动词 lives，说的是这个人做什么。',
        ),
        fill(
          'The boy {whose/who/which} phone rang in class turned red.',
          '是男孩的手机响了，用 whose 加名词。',
        ),
        table(
          '选出合适的词。',
          [
            '名词 | 后面怎么接',
            'a singer | {whose voice is deep/who voice is deep/who his voice is deep}',
            'a singer | {who has a deep voice/whose has a deep voice/which has a deep voice}',
            'a song | {that makes me cry/who makes me cry/what makes me cry}',
          ],
          'whose 后面跟名词，who 后面跟动词；song 是东西，用 that。',
        ),
        build(
          'I helped a tourist {whose/who/who his} bag was lost',
          '我帮助了一位丢了包的游客。',
          '谁 + 帮助了 + 谁 + whose + 名词 + was lost',
          '丢的是游客的包，用 whose 加名词。',
        ),
      ],
    },
    {
      rule: '后面是“谁 + 动词”时，that、which、who 可以省略；后面直接是动词时不能省略。',
      wrong: 'The bus goes to the zoo is late.',
      correct: 'The bus that goes to the zoo is late.',
      examples: ['the film we saw', 'the man that called'],
      questions: [
        choose(
          '哪一句里的 that 可以省略？',
          [
            'The cookies that Grandma bakes are the best.',
            'The dog that barks all night is called Angel.',
            'The shop that sells kites is closed.',
            'The shelf that fell down was old.',
          ],
          'that 后面是“谁 + 动词”（Grandma bakes）时可以省略；后面直接是动词时不能省略。',
        ),
        table(
          'that 能不能省略？',
          [
            '短语 | 省略 that',
            'the photo that you took | {可以/不可以}',
            'the photo that won the prize | {不可以/可以}',
            'the man that I saw | {可以/不可以}',
          ],
          'that 后面是“谁 + 动词”时可以省略，直接是动词时不可以。',
        ),
        order(
          'the boy {who sits/sits/who he sits} next to me draws funny faces',
          '坐在我旁边的男孩爱画鬼脸。',
          '谁 + who + 动词 + 在哪里 + 做什么',
          'who 后面直接是动词 sits，所以 who 不能省略。',
        ),
      ],
    },
  ],
  practice: [
    fill(
      'A thermometer is a thing {that/who/what} tells you the temperature.',
      'thing 是东西，用 that。',
    ),
    fill(
      'The people {who/which/whose} work in this bakery get up at three.',
      'people 是人，后面是动词 work，用 who。',
    ),
    fill(
      'I met a woman {whose/who/that} grandfather was born on a ship.',
      '是那位女士的祖父，用 whose 加名词。',
    ),
    fill(
      'Are these the keys you {were looking for/were looking for them/looking for}?',
      'keys 后面省略了 that，它已经代表钥匙，不再加 them。',
    ),
    choose(
      '— Which cat is yours?\n— ___',
      [
        'The one that is sleeping in the sink.',
        'The one is sleeping in the sink.',
        'The one what is sleeping in the sink.',
        'The one that it is sleeping in the sink.',
      ],
      '说明是哪一只，用 the one that，后面直接跟动词。',
    ),
    choose(
      '词典里怎么解释 baker？',
      [
        'someone who makes bread',
        'someone makes bread',
        'someone which makes bread',
        'someone who he makes bread',
      ],
      'someone 是人，用 who，后面直接跟动词。',
    ),
    choose(
      '你想说：我借的那把伞坏了。',
      [
        'The umbrella I borrowed is broken.',
        'I borrowed the umbrella is broken.',
        'The umbrella I borrowed it is broken.',
        'The I borrowed umbrella is broken.',
      ],
      '先说 the umbrella，再说“我借的”，不再加 it。',
    ),
    choose(
      '— Do you remember Mr Wu?\n— Is he the teacher ___',
      [
        'who taught us maths?',
        'taught us maths?',
        'which taught us maths?',
        'who he taught us maths?',
      ],
      'teacher 是人，后面直接是动词 taught，用 who，不能省略。',
    ),
  ],
};
