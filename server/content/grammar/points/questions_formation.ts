/*
 * Lesson data on forming English questions, for learners whose own language keeps statement order
 * and adds 吗. The first two rules cover moving an existing helper verb to the front and bringing
 * in "do" when there is none. The third is the exception, where "who" or "what" is itself the
 * subject and the order stays as it was, and the fourth deals with picking the question word. That
 * sequence matters, since the exception makes sense only after the general pattern. Importing the
 * module runs the authoring helpers and yields one finished object; the order of the arrays is the
 * order in which the lesson is written.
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
 * The contrast to protect is subject against object: "Who lives in that old tower?" takes no
 * helper, while "Who did you see in the tower?" needs "did" because "you" is the subject. When the
 * error is word order, the gap covers the whole stretch, as in {means this word>does this word
 * mean/...}, since swapping one word could not mend it. Some items depend on a trailing hint: "It
 * looks ancient" is what rules out "How long is this bridge?". The order and build calls here stop
 * at the explanation, whereas other lessons may add one more string with a second accepted word
 * order.
 */
export const questions_formation: PointContent = {
  definition: '中文提问只要加“吗”，语序不变；英语要把 be、can、will、do 这样的助动词放到主语前面。',
  structure: `Be / Can / Will / Have + 主语 + ……？
Do / Does / Did + 主语 + 动词原形？
疑问词 + 助动词 + 主语 + ……？`,
  usages: [
    [
      '有 be 就用 be 提问',
      '把 am、is、are、was、were 放到最前面。',
      'Is this seat free?',
      '这个座位有人吗？',
    ],
    [
      '没有 be 就请 do 帮忙',
      '句子里只有普通动词时，用 do、does 或 did。',
      'Do goats eat paper?',
      '山羊吃纸吗？',
    ],
    [
      '想知道具体内容',
      '疑问词放在最前面，后面的顺序和一般的问句一样。',
      'Where did you hide the biscuits?',
      '你把饼干藏在哪儿了？',
    ],
    [
      '问的就是主语',
      'who 或 what 自己当主语时，顺序不变，也不用 do。',
      'Who ate my yoghurt?',
      '谁吃了我的酸奶？',
    ],
  ],
  examples: [
    ['*Can you* whistle?', '你会吹口哨吗？'],
    ['*How much does* this lamp *cost*?', '这盏台灯多少钱？'],
    ['*Whose* muddy boots are these?', '这些沾满泥的靴子是谁的？'],
  ],
  tips: [
    '提问时先找助动词；找不到，就请 do 来。',
    'do、does、did 已经带走了时态和 -s，后面的动词用原形。',
    'how 能带很多小伙伴：how old、how far、how often、how long。',
  ],
  rules: [
    {
      rule: '有 be、can、will 时，把它放到主语前面。',
      wrong: 'You are hungry?',
      correct: 'Are you hungry?',
      examples: ['Can he swim?', 'Is it true?'],
      questions: [
        judge(
          'Why {you are>are you/do you/you} always late on Mondays?',
          '疑问词后面也要把 be 放到主语前面：are you。',
        ),
        choose(
          '你想知道小美会不会游泳，怎么问？',
          ['Can Mei swim?', 'Does Mei can swim?', 'Mei does can swim?', 'Can Mei swims?'],
          '有 can 就把 can 放到最前面，不再用 do；后面的动词用原形。',
        ),
        order(
          'is {there/it/this} a post office near here',
          '这附近有邮局吗？',
          'be + there + 什么 + 在哪里',
          'there is 提问时，把 is 放到 there 前面。',
        ),
        table(
          '怎么开始提问？',
          [
            '陈述句 | 提问',
            'It was cold. | {Was it …?/Did it …?/It was …?}',
            'He can cook. | {Can he …?/Does he …?/Is he …?}',
            'You like tea. | {Do you …?/Are you …?/Like you …?}',
          ],
          'was 和 can 直接放到主语前面；like 是普通动词，请 do 帮忙。',
        ),
      ],
    },
    {
      rule: '只有普通动词时，用 do、does、did 提问，后面的动词用原形。',
      wrong: 'Where you live?',
      correct: 'Where do you live?',
      examples: ['Does it bite?', 'Did you win?'],
      questions: [
        judge(
          'What time {does/do/is} the swimming pool open on Sundays?',
          'open 在这里是普通动词，swimming pool 相当于 it，用 does 提问。',
        ),
        correct(
          'Did your aunt {made>make/makes/making} this amazing cake?',
          'did 已经表示过去，后面的动词用原形。',
        ),
        compare(
          'What {do/are} bees do in winter?',
          '后面有动词原形 do，用助动词 do 提问。',
          'Why {is} that man carrying a ladder?',
          '后面有 carrying，进行时用 is 提问。',
        ),
        build(
          'how often {do/are/does} you {water/watering} your plants',
          '你多久给植物浇一次水？',
          '疑问词 + do + 谁 + 动词原形 + 什么',
          'water 在这里是动词“浇水”，主语是 you，用 do 提问。',
        ),
        correct(
          'What {means this word>does this word mean/this word means/does mean this word}?',
          '问意思时用 does 提问，主语 this word 放在 does 后面，动词 mean 用原形。',
        ),
      ],
    },
    {
      rule: '问主语是谁或什么时，who 和 what 后面直接跟动词，不用 do。',
      wrong: 'Who did break the window?',
      correct: 'Who broke the window?',
      examples: ['Who knows?', 'What happened?'],
      questions: [
        choose(
          '客厅里有人开了灯，你想知道是谁。',
          [
            'Who turned on the light?',
            'Who turn on the light?',
            'Who did turned on the light?',
            'Who was turn on the light?',
          ],
          '问的就是主语，who 后面直接用过去式。',
        ),
        fill(
          'What {makes/does make/make} popcorn jump?',
          'what 自己是主语，当作单数，动词直接加 -s。',
        ),
        compare(
          'Who {lives/living} in that old tower?',
          'who 是主语，后面直接跟动词，当作单数加 -s。',
          'Who {did} you see in the tower?',
          '主语是 you，who 是看见的对象，所以用 did 提问。',
        ),
        order(
          'who {taught/did teach/teached} your parrot to sing',
          '谁教会了你的鹦鹉唱歌？',
          'who + 动词 + 谁 + to + 做什么',
          'who 是主语，后面直接用过去式 taught。',
        ),
      ],
    },
    {
      rule: '选对疑问词：how long 问多久，how far 问多远，how much 问不可数的量，how many 问个数。',
      wrong: 'How much people are there?',
      correct: 'How many people are there?',
      examples: ['How many eggs?', 'How much milk?'],
      questions: [
        fill('How {many/much/long} legs does a crab have?', 'legs 可以数，问个数用 how many。'),
        table(
          '用哪个疑问词来问？',
          [
            '回答 | 疑问词',
            'Ten kilometres. | {How far/How old/How many}',
            'Twice a week. | {How often/How long/How far}',
            'Because I was ill. | {Why/Where/How}',
            "It's Anna's. | {Whose/Who/Which}",
          ],
          '距离用 how far，次数用 how often，原因用 why，问谁的用 whose。',
        ),
        build(
          'how {long/far/many} does the flight {take/takes}',
          '飞行要多长时间？',
          '疑问词 + does + 什么 + 动词原形',
          '问需要多少时间用 how long；does 后面用动词原形。',
        ),
      ],
    },
  ],
  practice: [
    fill(
      '{Were/Did/Was} you at home when it started to snow?',
      '后面没有别的动词，过去的 you 用 were 提问。',
    ),
    fill(
      '{Which/Who/How} ice cream would you like, lemon or mango?',
      '从给出的几个里选一个，用 which。',
    ),
    fill('How {old/long/many} is this bridge? It looks ancient.', '问年龄或年代用 how old。'),
    fill('Where did you {find/found/finding} this shell?', 'did 后面用动词原形。'),
    fill(
      "{Whose/Who's/Who} phone is ringing in the classroom?",
      "问是谁的东西用 whose；who's 是 who is 的缩写。",
    ),
    choose(
      "— ___\n— It's next to the chemist.",
      [
        "Where's the bookshop?",
        "When's the bookshop?",
        "Who's the bookshop?",
        "How's the bookshop?",
      ],
      '回答的是地点，所以用 where 提问。',
    ),
    choose(
      '你想知道朋友周末做了什么。',
      [
        'What did you do at the weekend?',
        'What you did at the weekend?',
        'What did you at the weekend?',
        'What were you do at the weekend?',
      ],
      '第一个 did 用来提问，第二个 do 才是“做”，两个都要有。',
    ),
    choose(
      '哪一句问的是谁帮助了别人？',
      ['Who helped Sam?', 'Who did Sam help?', 'Did Sam help?', 'Who is Sam helping?'],
      'Who helped Sam? 里 who 是帮忙的人；Who did Sam help? 问的是萨姆帮了谁。',
    ),
  ],
};
