/*
 * Sets out the present continuous as lesson data, from form to spelling to the choice between this
 * tense and the present simple. The rules build on one another: the two parts be and -ing come
 * first, then how -ing is spelled, then when the tense is right, and last the verbs that normally
 * refuse it. Sixteen questions hang on the rules, two from each of the eight imported builders,
 * while the eight practice items use just fill and choose. All of them are built during module
 * load and end up in the one exported object.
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
 * Asterisks in the example sentences wrap the form being taught, and they may open in the middle
 * of a word: in "It*'s snowing*" the mark starts after It, so the shortened be counts as part of
 * the tense. A sentence can hold two marked spans, as the one about Tom does. It can also hold two
 * gaps: {is/are/be} {burying/bury/burys} is solved by taking the first choice of each, giving "the
 * dog is burying my shoe in the garden". The variant with the garden in front has to contain both
 * answers as well.
 */
export const present_continuous: PointContent = {
  definition: '现在进行时说的是此刻正在做、或者这段时间正在做的事，相当于中文的“正在……”。',
  structure: `主语 + am / is / are + 动词-ing
否定：在 be 后面加 not
疑问：把 be 放到主语前面`,
  usages: [
    [
      '此刻正在做的事',
      '说话的时候就在发生，常和 now、right now 或 Look! 一起用。',
      'Quiet! The baby is sleeping.',
      '安静！宝宝在睡觉。',
    ],
    [
      '这段时间在做的事',
      '不一定是这一秒，但最近一直在做。',
      "I'm reading a great book about whales.",
      '我最近在读一本很棒的讲鲸鱼的书。',
    ],
    [
      '已经约好的安排',
      '时间、地点都定了，也可以用进行时说将来。',
      "We're having lunch with Grandma on Sunday.",
      '我们星期天和奶奶吃午饭。',
    ],
  ],
  examples: [
    ["Look! It*'s snowing*!", '看！下雪了！'],
    ['What *are* you *laughing* at?', '你在笑什么？'],
    ["Tom *isn't doing* his homework. He*'s drawing* dragons.", '汤姆没在做作业，他在画龙。'],
  ],
  tips: [
    'be 和 -ing 是一双筷子，少一根都夹不起来。',
    '能说“正在喜欢”“正在知道”吗？不能。英语的 like、know 也不用进行时。',
    '听到 Look! 或 Listen!，后面多半是正在发生的事。',
  ],
  rules: [
    {
      rule: '进行时有两部分：am / is / are 和动词-ing，缺一不可。',
      wrong: 'He playing football now.',
      correct: 'He is playing football now.',
      examples: ["I'm coming!", "They're winning."],
      questions: [
        judge(
          "My phone {ringing>is ringing/is ring/are ringing}, but I can't find it!",
          '进行时要有 be 动词；一部手机用 is。',
        ),
        correct(
          'Two squirrels are {fight>fighting/fights/fought} over a nut in our garden.',
          '前面有 are，后面的动词要加 -ing。',
        ),
        choose(
          '电话里朋友问你在干什么，你正在做晚饭。',
          ["I'm cooking dinner.", 'I cooking dinner.', "I'm cook dinner.", "I'm cooks dinner."],
          '正在做的事用 be 加 -ing，两部分都要有。',
        ),
        build(
          'the dog {is/are/be} {burying/bury/burys} my shoe in the garden',
          '狗正在花园里埋我的鞋。',
          '什么 + be + 动词-ing + 什么 + 在哪里',
          '正在发生的事用 is 加 burying，两部分缺一不可。',
          'in the garden the dog is burying my shoe',
        ),
        order(
          'why {are/is/do} all these people wearing red',
          '为什么这些人都穿着红衣服？',
          '疑问词 + be + 谁 + 动词-ing + 什么',
          '进行时提问时把 be 放到主语前面；people 是复数，用 are。',
        ),
      ],
    },
    {
      rule: '加 -ing 时注意拼写：make → making，run → running，lie → lying。',
      wrong: 'She is runing fast.',
      correct: 'She is running fast.',
      examples: ['swimming', 'writing', 'studying'],
      questions: [
        table(
          '写出 -ing 形式。',
          [
            '原形 | -ing 形式',
            'dance | {dancing/danceing/danccing}',
            'sit | {sitting/siting/siteing}',
            'study | {studying/studing/studiing}',
            'tie | {tying/tieing/tiing}',
          ],
          '以不发音的 e 结尾去掉 e；重读的短音节双写辅音字母；y 不变；ie 变成 y。',
        ),
        table(
          '哪种写法对？',
          [
            '中文 | 英语',
            '正在撒谎 | {lying/lieing/liing}',
            '正在开门 | {opening/openning/openeing}',
            '正在切菜 | {cutting/cuting/cutteing}',
          ],
          'lie 变成 lying；open 的重音在前面，不双写 n；cut 是重读的短音节，双写 t。',
        ),
        fill(
          'The frogs are {swimming/swiming/swimmeing} in the new pond.',
          'swim 是重读的短音节，双写 m 再加 -ing。',
        ),
      ],
    },
    {
      rule: '此刻在做的事用进行时，平时的习惯用一般现在时。',
      wrong: 'Look! The cat drinks my milk.',
      correct: 'Look! The cat is drinking my milk.',
      examples: ["I'm working now.", 'I work on Mondays.'],
      questions: [
        choose(
          '你在窗边，看到外面正在下雨。你说：',
          [
            "Take an umbrella. It's raining.",
            'Take an umbrella. It rains.',
            'Take an umbrella. It raining.',
            "Take an umbrella. It's rain.",
          ],
          "雨正在下，用进行时 it's raining。",
        ),
        compare(
          'Mum usually {drives/is drive} to work.',
          'usually 说的是平时的习惯，用一般现在时 drives。',
          'Today she {is cycling} because the car is broken.',
          '今天和平时不同，只是眼下的情况，用进行时。',
        ),
        fill(
          'Listen! Somebody {is knocking/knocks/knocking} at the door.',
          'Listen! 说明声音正在响，用 is knocking。',
        ),
        order(
          "I'm {staying/stay/stays} with my aunt this week",
          '这个星期我住在姑姑家。',
          '谁 + be + 动词-ing + 和谁 + 什么时候',
          '只是这个星期这样，不是长期的，所以用进行时。',
          "this week I'm staying with my aunt",
        ),
      ],
    },
    {
      rule: 'know、like、want、need、understand、believe 这类动词说的是状态，一般不用进行时。',
      wrong: "I'm knowing the answer.",
      correct: 'I know the answer.',
      examples: ['I need help.', 'She wants a drink.'],
      questions: [
        judge(
          "Sorry, I {don't understand/am not understanding/not understand} this question.",
          'understand 说的是状态，不是动作，用一般现在时。',
        ),
        correct(
          'This suitcase {is belonging>belongs/belong/belonging} to the man in the green hat.',
          'belong 说的是状态，不用进行时；一个箱子相当于 it，动词加 -s。',
        ),
        compare(
          'Be quick! We {need/needing} a doctor.',
          'need 说的是状态，不用进行时。',
          'Relax! The doctor {is coming}.',
          'come 是动作，医生已经在路上了，用进行时。',
        ),
        build(
          'she {wants/is wanting/want} a bowl of hot soup',
          '她想要一碗热汤。',
          '谁 + 想要 + 一碗 + of + 什么',
          'want 说的是状态，即使是现在想要，也用一般现在时。',
          'she wants a hot bowl of soup',
        ),
      ],
    },
  ],
  practice: [
    fill(
      "Don't switch off the TV. I {am watching/watch/watching} it!",
      '此刻正在看，用 be 加 -ing。',
    ),
    fill(
      'What {is/does/are} that man doing on the roof?',
      '后面有 doing，前面要用 be；一个人用 is。',
    ),
    fill(
      "We {aren't/don't/isn't} using the blue towels, so you can take them.",
      "后面是 using，否定用 be 加 not；主语 we 用 aren't。",
    ),
    fill(
      'The children are {making/makeing/make} pancakes, and the kitchen is a mess.',
      'make 去掉 e 再加 -ing。',
    ),
    fill(
      "I {believe/am believing/believing} you, but the teacher doesn't.",
      'believe 说的是状态，不用进行时。',
    ),
    choose(
      '— Are they moving house?\n— ___ The van is already here.',
      ['Yes, they are.', 'Yes, they do.', 'Yes, they moving.', "Yes, they're."],
      '用 are 提问，也用 are 回答；简短的肯定回答不能缩写。',
    ),
    choose(
      '哪一句说的是此刻正在发生的事？',
      [
        'Grandpa is snoring on the sofa.',
        'Grandpa snores every night.',
        'Grandpa never snores.',
        'Grandpa snored last night.',
      ],
      'is snoring 是进行时，说明现在正在打呼噜。',
    ),
    choose(
      '你已经和牙医约好了明天看牙，怎么告诉老师？',
      [
        "I'm seeing the dentist tomorrow.",
        'I seeing the dentist tomorrow.',
        'I saw the dentist tomorrow.',
        "I'm see the dentist tomorrow.",
      ],
      '已经约好的安排可以用进行时，be 和 -ing 都要有。',
    ),
  ],
};
