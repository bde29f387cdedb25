/*
 * Builds a lesson that teaches learners to pick where, when or why by testing whether the second
 * half of the sentence is already complete. The rules run in a deliberate order of difficulty:
 * place first, then time and reason, then the contrast with which and that, and last the ban on a
 * leftover there, in or then. The third rule limits the first two, because a place noun alone does
 * not call for where. Explanations throughout apply that same completeness test, so a new question
 * should be explained by what the clause lacks and not by the noun alone.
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

export const relative_adverbs: PointContent = {
  definition: '说明“在那里……的地方”“在那时……的日子”“……的原因”，用 where、when、why。',
  structure: `地点 + where + 完整的句子
时间 + when + 完整的句子
the reason + why + 完整的句子`,
  usages: [
    [
      '说明哪个地方',
      'where 相当于“在那里”。',
      'This is the house where my dad was born.',
      '这就是我爸爸出生的房子。',
    ],
    [
      '说明哪个时间',
      'when 相当于“在那时”。',
      'Sunday is the day when we all cook together.',
      '星期天是我们一起做饭的日子。',
    ],
    [
      '说明原因',
      '常用 the reason why。',
      "That's the reason why I never buy white shoes.",
      '这就是我从来不买白鞋的原因。',
    ],
  ],
  examples: [
    ['I know a café *where cats sit on the tables*.', '我知道一家猫坐在桌子上的咖啡馆。'],
    ['Do you remember the day *when we met*?', '你还记得我们认识的那天吗？'],
    ['Tell me the reason *why you are laughing*.', '告诉我你笑的原因。'],
  ],
  tips: [
    '看后半句缺不缺东西：不缺，用 where、when、why；缺主语或宾语，用 which 或 that。',
    'where 已经是“在那里”，后面不要再说 there 或 in。',
  ],
  rules: [
    {
      rule: '说“在那里做什么”的地方，用 where。',
      wrong: 'This is the park which I learned to ride a bike.',
      correct: 'This is the park where I learned to ride a bike.',
      examples: ['the shop where I work', 'a town where it snows'],
      questions: [
        judge(
          'The hotel {which>where/when} we stayed had a pool on the roof.',
          '我们“在那里”住，后面的 stayed 不缺宾语，用 where。',
        ),
        fill(
          'Is there a place {where/which/when} I can charge my phone?',
          '“在那里”充电，用 where。',
        ),
        correct(
          'This is the corner {what>where/which/why} my grandmother sells flowers.',
          '奶奶“在那里”卖花，用 where；what 不能跟在名词后面。',
        ),
        build(
          'I need a room {where/which/what} I can practise the drums',
          '我需要一个可以练鼓的房间。',
          '谁 + need + 地方 + where + 谁 + 做什么',
          '“在那里”练鼓，用 where。',
        ),
      ],
    },
    {
      rule: '说“在那时发生什么”的时间用 when，说原因用 why。',
      wrong: 'I remember the year where we moved.',
      correct: 'I remember the year when we moved.',
      examples: ['the day when it rained', 'the reason why he left'],
      questions: [
        compare(
          "I'll never forget the moment {when/what} I first saw the sea.",
          'moment 是时间，用 when。',
          'Nobody knows the reason {why} the dog is afraid of spoons.',
          'reason 是原因，用 why。',
        ),
        judge(
          'Winter is the season {when/where/which} bears sleep.',
          '熊“在那时”睡觉，season 是时间，用 when。',
        ),
        correct(
          'Can you tell me the reason {which>why/when/what} you were late for your own party?',
          'reason 后面说“为什么迟到”，用 why。',
        ),
        table(
          '后面用哪个词？',
          [
            '名词 | 后面',
            'the village | {where he grew up/when he grew up/which he grew up}',
            'the summer | {when we met/where we met/which we met}',
            'the reason | {why she smiled/where she smiled/when she smiled}',
          ],
          '地点用 where，时间用 when，原因用 why。',
        ),
        order(
          'spring is the time {when/where/which} farmers plant rice',
          '春天是农民种水稻的时候。',
          '什么 + is + 时间 + when + 谁 + 做什么',
          'time 是时间，用 when。',
          'the time when farmers plant rice is spring',
        ),
      ],
    },
    {
      rule: '后半句缺主语或宾语时，地方和时间后面也用 which 或 that。',
      wrong: 'This is the museum where I visited last year.',
      correct: 'This is the museum that I visited last year.',
      examples: ['the city that I love', 'the city where I live'],
      questions: [
        compare(
          'Guilin is a city {that/what} everyone loves.',
          'loves 后面缺宾语，用 that。',
          'Guilin is a city {where} you can travel by boat.',
          '后半句什么都不缺，说的是“在那里”，用 where。',
        ),
        choose(
          '你指着一张照片说：这是我们去年参观的城堡。',
          [
            'This is the castle that we visited last year.',
            'This is the castle where we visited last year.',
            'This is the castle we visited it last year.',
            'This is the castle what we visited last year.',
          ],
          'visit 后面要直接跟地方，缺的正是 castle，所以用 that。',
        ),
        fill('I like cafés {which/where/when} have big windows.', 'have 前面缺主语，用 which。'),
        table(
          '选出合适的后半句。',
          [
            '地方 | 意思和后半句',
            'the beach（我们在那里游泳） | {where we swim/that we swim/what we swim}',
            'the beach（我们喜欢它） | {that we love/where we love/what we love}',
            'the beach（它有黑沙子） | {that has black sand/where has black sand/what has black sand}',
          ],
          '“在那里”用 where；后半句缺主语或宾语，用 that。',
        ),
        build(
          'this is the bridge {where/which/what} the troll lived',
          '这就是巨怪住过的那座桥。',
          '这是 + 地方 + where + 谁 + 做什么',
          '巨怪“在那里”住，后半句不缺宾语，用 where。',
        ),
      ],
    },
    {
      rule: 'where 已经表示“在那里”，when 已经表示“在那时”，后面不再加 there、in 或 then。',
      wrong: 'the house where I live in',
      correct: 'the house where I live',
      examples: ['the bench where we sat', 'the day when it snowed'],
      questions: [
        choose(
          '你想说：我们吃午饭的那个公园关门了。',
          [
            'The park where we had lunch is closed.',
            'The park where we had lunch there is closed.',
            'The park which we had lunch is closed.',
            'We had lunch the park is closed.',
          ],
          'where 已经表示“在那里”，后面不再加 there。',
        ),
        order(
          'the street where {I live/I live in/live I} has no lights',
          '我住的那条街没有路灯。',
          '地方 + where + 谁 + 动词 + has + 什么',
          'where 已经表示“在那里”，live 后面不再加 in。',
        ),
      ],
    },
  ],
  practice: [
    fill(
      'The airport is a place {where/which/when} people cry and laugh at the same time.',
      '人们“在那里”又哭又笑，用 where。',
    ),
    fill(
      'Friday is the day {when/where/which} our class cleans the fish tank.',
      'day 是时间，“在那天”打扫，用 when。',
    ),
    fill(
      'The rain was the reason {why/where/when} we put up the tent in the living room.',
      'reason 后面说原因，用 why。',
    ),
    fill(
      'Suzhou is the city {that/where/when} I like best.',
      'like 后面缺宾语，缺的正是这座城市，用 that。',
    ),
    choose(
      '— Why did you keep this old ticket?\n— It is from the day ___',
      [
        'when I met my best friend.',
        'where I met my best friend.',
        'which I met my best friend.',
        'why I met my best friend.',
      ],
      '“在那天”认识了朋友，day 是时间，用 when。',
    ),
    choose(
      '词典里怎么解释 library？',
      [
        'a place where you can borrow books',
        'a place which you can borrow books',
        'a place where can borrow books',
        'a place where you can borrow books there',
      ],
      '“在那里”借书，用 where，后面是完整的“谁 + 做什么”，不再加 there。',
    ),
    choose(
      '朋友问你为什么搬家。你说：“就是这个原因。”',
      [
        "That's the reason why I moved.",
        "That's the reason where I moved.",
        "That's the reason which I moved.",
        "That's the reason what I moved.",
      ],
      'reason 后面说原因，用 why。',
    ),
    choose(
      '你想说：这就是我丢手机的那家商店。',
      [
        'This is the shop where I lost my phone.',
        'This is the shop which I lost my phone.',
        'This is the shop where I lost my phone in.',
        'This is the shop I lost my phone there.',
      ],
      '“在那里”丢了手机，用 where，后面不再加 in 或 there。',
    ),
  ],
};
