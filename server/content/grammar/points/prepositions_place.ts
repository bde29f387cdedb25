/*
 * Builds one grammar lesson on prepositions of place and movement for learners who read Chinese,
 * held in a single object typed as PointContent. The teaching text comes first, then four rules
 * that pair a wrong sentence with its correction and carry their own questions, then a practice
 * list that mixes the rules. The imported question builders run once, when the module is first
 * loaded, and what they return is stored in the object. No state is kept here, so the order to
 * mind is that of the builder arguments and of the options inside each gap.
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
 * A gap sits in braces with the right answer first and the wrong choices after it, split by
 * slashes. A > puts a mistake in front: in {off>out of/down/from} the mistake is off, the answer
 * is out of, and down and from are further wrong choices. Moving another option to the front
 * changes the answer, and the explanation beside it would then contradict the question. The choose
 * lists have no braces but follow the same order: their first string is the right one, such as
 * over for the plane above the city.
 */
export const prepositions_place: PointContent = {
  definition:
    '地点介词说明东西在哪里：in 在里面，on 在表面上，at 在某个地点。方向介词说明往哪里去：to 到，into 进入，through 穿过。',
  structure: `in + 空间、城市、国家：in the box
on + 表面、楼层：on the wall
at + 某个地点：at the bus stop
动词 + to / into / across / through + 地点`,
  usages: [
    [
      '在哪里',
      '里面用 in，表面上用 on，把地点看成一个点用 at。',
      "There's a frog in the bath!",
      '浴缸里有只青蛙！',
    ],
    [
      '两个东西的位置',
      'next to 紧挨着，between 在两个中间，behind 在后面。',
      'The cat sat between the two dogs.',
      '猫坐在两只狗中间。',
    ],
    ['去哪里', 'go、walk、come 后面用 to 加地点。', 'We walked to the lake.', '我们走到了湖边。'],
    [
      '怎么过去',
      '从表面过用 across，从里面穿过用 through。',
      'The train goes through a long tunnel.',
      '火车穿过一条长长的隧道。',
    ],
  ],
  examples: [
    ['Your keys are *under the newspaper*.', '你的钥匙在报纸下面。'],
    ['We sat *in front of the fire*.', '我们坐在火炉前。'],
    ['The boy jumped *into the pool*.', '男孩跳进了泳池。'],
  ],
  tips: [
    '中文的“上”不一定是 on：照片里的人是 in the photo，街上可以说 in the street。',
    'home、here、there 前面不加 to：go home、come here。',
    'in front of 是在前面；in the front of 是在里面的前部。',
  ],
  rules: [
    {
      rule: '里面用 in，表面上用 on；把地点看成一个点用 at。',
      wrong: 'There is a picture in the wall.',
      correct: 'There is a picture on the wall.',
      examples: ['in the bag', 'at the door'],
      questions: [
        judge(
          "There's a huge spider {at the ceiling>on the ceiling/into the ceiling/to the ceiling}!",
          '天花板是一个面，蜘蛛贴在表面上，用 on。',
        ),
        fill("I'll wait for you {at/on/into} the bus stop.", '车站在这里是一个见面的点，用 at。'),
        compare(
          'Who is that tall man {in/between} the photo?',
          '照片里的人，用 in。',
          "Don't put your dirty feet {on} the table!",
          '脚放在桌子的表面上，用 on。',
        ),
        table(
          '选出正确的介词。',
          [
            '地点 | 介词',
            '... China | {in/on/at}',
            '... the third floor | {on/in/at}',
            '... the traffic lights | {at/in/to}',
          ],
          '国家用 in，楼层用 on，红绿灯是路上的一个点，用 at。',
        ),
        order(
          "there's some chocolate {on/at/over} your nose",
          '你鼻子上有巧克力。',
          "there's + 什么 + on + 哪里",
          '巧克力沾在鼻子的表面上，用 on。',
          "on your nose there's some chocolate",
        ),
      ],
    },
    {
      rule: 'go、come、walk 等词后面用 to 加地点，但是 home、here、there 前面不加 to。',
      wrong: 'I went to home at five.',
      correct: 'I went home at five.',
      examples: ['go to school', 'come here'],
      questions: [
        correct(
          'After the party we all went {to home>home/at home/in home} by taxi.',
          'home 前面不加 to，直接说 went home。',
        ),
        choose(
          '周末你想去海边，怎么约朋友？',
          [
            "Let's go to the beach!",
            "Let's go the beach!",
            "Let's go at the beach!",
            "Let's to go the beach!",
          ],
          'go 后面接地点要用 to。',
        ),
        judge('My cousin moved {to/in/at} Canada last year.', '搬到一个地方去，有方向，用 to。'),
        build(
          'can you walk {to/in/at} school from your house',
          '你能从家走路去上学吗？',
          'can + 谁 + 走 + to + 哪里 + from + 哪里',
          'walk 后面说目的地用 to。',
          'can you walk from your house to school',
        ),
      ],
    },
    {
      rule: '从表面过用 across，从里面穿过用 through，进去用 into，出来用 out of。',
      wrong: 'The bird flew across the window into my room.',
      correct: 'The bird flew through the window into my room.',
      examples: ['across the road', 'into the water'],
      questions: [
        compare(
          "There's a new bridge {across/into} the river.",
          '桥从河的一边通到另一边，用 across。',
          'Light comes in {through} this tiny window.',
          '光从窗户里面穿过来，用 through。',
        ),
        correct(
          'Everybody got {off>out of/down/from} the taxi and thanked the driver.',
          '从小汽车里出来是 get out of；下公交、火车才是 get off。',
        ),
        fill(
          'She dived {into/on/out} the lake and caught the ball.',
          '从外面跳到水里面，用 into。',
        ),
        table(
          '哪个介词对应中文的意思？',
          [
            '中文 | 英语',
            '穿过隧道 | {through the tunnel/across the tunnel}',
            '过桥 | {across the bridge/into the bridge}',
            '进厨房 | {into the kitchen/onto the kitchen}',
          ],
          '隧道是从里面穿过，桥是从上面过，进房间用 into。',
        ),
      ],
    },
    {
      rule: 'next to 紧挨着，between 在两个中间，in front of 在前面，opposite 在对面。',
      wrong: 'The bank is front of the station.',
      correct: 'The bank is in front of the station.',
      examples: ['next to me', 'behind you'],
      questions: [
        choose(
          '药店在左，银行在右，面包店夹在中间。面包店在哪儿？',
          [
            "It's between the chemist and the bank.",
            "It's between the chemist to the bank.",
            "It's among of the chemist and the bank.",
            "It's the between of the chemist and the bank.",
          ],
          '在两样东西中间用 between…and…。',
        ),
        order(
          'a very tall man sat {in front of/front of/in front} me',
          '一个很高的男人坐在我前面。',
          '谁 + 坐 + 在前面 + 谁',
          '“在……前面”是 in front of，三个词都不能少。',
          'in front of me sat a very tall man',
        ),
        build(
          'the cinema is {next to/next/next of} the swimming pool',
          '电影院紧挨着游泳池。',
          '什么 + be + next to + 什么',
          '“紧挨着”是 next to，to 不能丢。',
          'the swimming pool is next to the cinema',
        ),
      ],
    },
  ],
  practice: [
    fill(
      'The mouse ran {under/among/between} the sofa and stayed there.',
      '老鼠躲在沙发下面，用 under。',
    ),
    fill('There are twelve eggs {in/to/at} this box.', '鸡蛋在盒子里面，用 in。'),
    fill(
      'Write your name {at/to/into} the top of the page.',
      '“在最上方”是固定说法 at the top of。',
    ),
    fill('Come {here/to here/at here} and look at this rainbow!', 'here 前面不加 to。'),
    fill('My seat was {between/among/next} two sleeping babies.', '在两个人中间，用 between。'),
    choose(
      '哪一句说猫从箱子里出来了？',
      [
        'The cat jumped out of the box.',
        'The cat jumped into the box.',
        'The cat jumped over the box.',
        'The cat sat in the box.',
      ],
      '从里面到外面用 out of。',
    ),
    choose(
      '飞机从你的城市上空飞过，用哪个词？',
      ['over', 'under', 'into', 'between'],
      '在上方飞过、不接触，用 over。',
    ),
    choose(
      "— Where's Dad?\n— ___",
      ["He's at work.", "He's in the work.", "He's to work.", "He's on work."],
      '“在上班”是固定说法 at work，不加 the。',
    ),
  ],
};
