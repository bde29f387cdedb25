/*
 * Presents the -ing participle through four jobs: describing what causes a feeling, standing
 * before a noun, following a verb of perception, and adding a second action that happens at the
 * same time. Definition, pattern, usages and tips introduce these ideas, the rules drill them one
 * by one, and the practice list returns to all four. The builders turn the annotated sentences
 * into questions as the module loads, and the exported object gathers them with the teaching text.
 * Because the same ending does different work in each rule, the explanations name the job and not
 * just the form.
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
 * After see, hear, watch, feel and smell the plain verb is never offered as a wrong choice,
 * because it can be correct there too. The tip says so: -ing for an action seen in progress, the
 * plain verb for the whole of it. That is why the squirrel sentence offers {stealing/to
 * steal/steals} and the dolphins {playing/to play/played}, without steal or play. Before a noun
 * the plain verb is plainly wrong, so {boiling/boil/boils} can include it. Keep this difference
 * when adding a perception question, or it will have two right answers.
 */
export const present_participle: PointContent = {
  definition: '现在分词是动词加 -ing，表示“正在做”或“主动做”：a crying baby（正在哭的宝宝）。',
  structure: `-ing + 名词（boiling water）
-ing 形容词：让人觉得……的（interesting）
see / hear / watch + 人或物 + -ing（看见……正在做）`,
  usages: [
    [
      '说明正在做的人或物',
      '放在名词前面。',
      'Be quiet near the sleeping dog.',
      '在睡觉的狗旁边要安静。',
    ],
    [
      '说明事物让人有什么感觉',
      'interesting、boring、surprising 等。',
      'The lecture was boring.',
      '那个讲座很无聊。',
    ],
    [
      '看见或听见正在发生的事',
      '用在 see、hear、feel、watch 后面。',
      'I heard someone singing in the lift.',
      '我听见有人在电梯里唱歌。',
    ],
  ],
  examples: [
    ['Look at that *dancing* bear!', '看那只跳舞的熊！'],
    ['What an *exciting* match!', '多么激动人心的比赛！'],
    ['I saw a fox *crossing* the road.', '我看见一只狐狸正在过马路。'],
  ],
  tips: [
    "电影是 boring，你才是 bored。说“我很无聊”要说 I'm bored.",
    '看见“正在做”用 -ing，看见“全过程”用动词原形。',
  ],
  rules: [
    {
      rule: '事物“让人觉得……”，用 -ing：boring、exciting、tiring；人“觉得……”，用 -ed。',
      wrong: 'The film was very bored.',
      correct: 'The film was very boring.',
      examples: ['an interesting book', "I'm interested."],
      questions: [
        correct(
          'The instructions were so {confused>confusing/confuse/to confuse} that I built a table with five legs.',
          '说明书让人糊涂，用 -ing 形式 confusing。',
        ),
        judge(
          'Carrying a fridge up six floors is {tiring/tired/tire}.',
          '搬冰箱让人累，用 tiring。',
        ),
        compare(
          'That ghost story was {frightening/frighten}.',
          '故事让人害怕，用 frightening。',
          'After that ghost story, my cousins were too {frightened} to sleep.',
          '表兄弟姐妹觉得害怕，用 frightened。',
        ),
        choose(
          '你觉得这个博物馆很有意思。哪一句对？',
          [
            'This museum is really interesting.',
            'This museum is really interested.',
            'This museum really interesting.',
            'I am really interesting in this museum.',
          ],
          '博物馆让人感兴趣，用 interesting；人觉得有兴趣才用 interested。',
        ),
        table(
          '选出合适的形式。',
          [
            '说的是什么 | 形容词',
            'the news（让人吃惊） | {surprising/surprised}',
            'my teacher（觉得吃惊） | {surprised/surprising}',
            'the long walk（让人累） | {tiring/tired}',
          ],
          '让人有感觉的事物用 -ing，觉得怎么样的人用 -ed。',
        ),
      ],
    },
    {
      rule: '-ing 放在名词前面，表示“正在做……的”。',
      wrong: "Don't wake the sleep baby.",
      correct: "Don't wake the sleeping baby.",
      examples: ['falling leaves', 'running water'],
      questions: [
        fill(
          'Be careful with that pan of {boiling/boil/boils} water!',
          '水正在沸腾，用 -ing 放在名词前面。',
        ),
        judge(
          'We followed the sound of {laugh>laughing/laughs} children.',
          '孩子们正在笑，用 laughing 放在名词前面。',
        ),
        build(
          'a {barking/bark/barks} dog woke the whole street',
          '一只汪汪叫的狗吵醒了整条街。',
          'a + 动词 -ing + 名词 + 吵醒 + 谁',
          '狗正在叫，用 barking 放在名词前面。',
        ),
        table(
          '正在做什么？',
          [
            '中文 | 英语',
            '落下的雪 | {falling snow/fall snow/falls snow}',
            '微笑的女孩 | {a smiling girl/a smile girl/a girl smile}',
            '升起的太阳 | {the rising sun/the rise sun/the sun rise}',
          ],
          '“正在做……的”用动词 -ing 放在名词前面。',
        ),
      ],
    },
    {
      rule: '看见或听见别人正在做某事：see / hear / watch + 人 + 动词 -ing。',
      wrong: 'I saw him was eating my lunch.',
      correct: 'I saw him eating my lunch.',
      examples: ['hear them laughing', 'feel it moving'],
      questions: [
        correct(
          'Our neighbours are home. I can hear them {are arguing>arguing/to argue/argued} about a lawnmower.',
          'hear + 人后面直接用动词 -ing，不加 are。',
        ),
        fill(
          'Did you see that squirrel {stealing/to steal/steals} my sandwich?',
          'see + 动物后面用动词 -ing，表示正在做。',
        ),
        choose(
          '你路过厨房，看见爸爸正在和鱼说话。',
          [
            'I saw Dad talking to the fish.',
            'I saw Dad was talk to the fish.',
            'I saw Dad to talk to the fish.',
            'I saw Dad talks to the fish.',
          ],
          'see + 人后面直接用动词 -ing，不加 was。',
        ),
        order(
          'we watched the dolphins {playing/to play/played} near the boat',
          '我们看着海豚在船边玩耍。',
          '谁 + watched + 谁 + 动词 -ing + 在哪里',
          'watch + 动物后面用动词 -ing，表示正在做。',
          'near the boat we watched the dolphins playing',
        ),
        build(
          'can you smell something {burning/to burn/burns}',
          '你闻到有东西烧焦了吗？',
          'can you smell + 什么 + 动词 -ing',
          'smell + 东西后面用动词 -ing，表示正在发生。',
        ),
      ],
    },
    {
      rule: '两件事同时做，第二个动词可以直接用 -ing。',
      wrong: 'She sat on the floor and cry.',
      correct: 'She sat on the floor crying.',
      examples: ['came in singing', 'stood there waiting'],
      questions: [
        compare(
          'The boy ran out of the house {shouting/shouts}.',
          '一边跑一边喊，第二个动词用 -ing。',
          'The boy ran out of the house and {shouted} for help.',
          '有 and，和 ran 一样用过去式。',
        ),
        order(
          'Grandma sat by the window {knitting/knit/knits} a tiny sweater',
          '奶奶坐在窗边，织着一件小毛衣。',
          '谁 + sat + 在哪里 + 动词 -ing + 什么',
          '一边坐着一边织，第二个动词用 -ing。',
          'Grandma sat knitting a tiny sweater by the window',
          'by the window Grandma sat knitting a tiny sweater',
        ),
      ],
    },
  ],
  practice: [
    fill(
      'It was {embarrassing/embarrassed/embarrass} to call my teacher "Mum".',
      '这件事让人难为情，用 -ing。',
    ),
    fill(
      'The {singing/sing/sings} bus driver is famous in our town.',
      '司机在唱歌，用 -ing 放在名词前面。',
    ),
    fill(
      'I felt something {crawling/to crawl/crawls} up my arm. It was only my sleeve!',
      'feel + 东西后面用动词 -ing，表示正在做。',
    ),
    fill(
      'The nurse came in {carrying/carry/carries} a huge bunch of balloons.',
      '一边进来一边拿着，第二个动词用 -ing。',
    ),
    choose(
      '— Did you like the speech?\n— No, ___',
      ['it was boring.', 'it was bored.', 'it bored.', 'I was boring.'],
      '演讲让人无聊，用 boring；I was boring 是“我这个人很无趣”。',
    ),
    choose(
      '你听见楼上有人在弹钢琴。哪一句对？',
      [
        'I can hear someone playing the piano.',
        'I can hear someone is play the piano.',
        'I can hear someone to play the piano.',
        'I can hear someone plays the piano.',
      ],
      'hear + 人后面用动词 -ing，表示正在做。',
    ),
    choose(
      '— Where is Leo?\n— I saw him ___',
      [
        'waiting at the bus stop.',
        'was waiting at the bus stop.',
        'to wait at the bus stop.',
        'waits at the bus stop.',
      ],
      'see + 人后面直接用动词 -ing，不加 was。',
    ),
    choose(
      '哪一句说的是一条正在睡觉的狗？',
      ['a sleeping dog', 'a sleep dog', 'a dog sleeps', 'a slept dog'],
      '“正在睡觉的”用 sleeping，放在名词前面。',
    ),
  ],
};
