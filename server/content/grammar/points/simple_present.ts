/*
 * Holds the lesson on the English simple present for Chinese-speaking learners as one exported
 * object, with explanations in Chinese and drills in English. The object is built once when the
 * module loads: each question is a call to an authoring helper whose result goes straight into a
 * rule's questions or into the practice list. A lesson runs from definition, usages and examples
 * to four rules, each setting a wrong sentence beside its repaired form before drilling that one
 * point. The closing practice list then mixes the points, using fill and choose alone. The
 * questions share no state, so one can be edited without touching another.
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
 * Braces mark the tested gap, with the right answer first and wrong options after slashes, so
 * {teaches/teachs/teach} expects teaches. With a > sign, the word before it is the mistake on show
 * and the first word after it the repair: {go>goes/going} shows go and expects goes. A judge
 * sentence without >, such as {Do/Does/Are}, is already right as it stands. The choose lists also
 * put the right answer first, and nothing else in the call marks it, so do not reorder options.
 * Slashes outside braces are plain text, as in the table header I / you / they.
 */
export const simple_present: PointContent = {
  definition: '一般现在时说的是经常做的事、长期不变的情况和客观事实，而不是此刻正在发生的事。',
  structure: `主语 + 动词原形（he / she / it 后面的动词加 -s 或 -es）
否定：主语 + don't / doesn't + 动词原形
疑问：Do / Does + 主语 + 动词原形？`,
  usages: [
    [
      '经常做的事',
      '常和 every day、usually、often 等词一起用。',
      'I water the plants every Sunday.',
      '我每个星期天浇花。',
    ],
    [
      '长期的情况和喜好',
      '住在哪里、做什么工作、喜欢什么。',
      'My aunt drives a taxi in Chengdu.',
      '我姑姑在成都开出租车。',
    ],
    [
      '客观事实',
      '不管什么时候说都成立。',
      "Penguins have wings, but they don't fly.",
      '企鹅有翅膀，但是不会飞。',
    ],
    [
      '时刻表',
      '车次、电影、课程的时间已经定好，说将来的事也用一般现在时。',
      'The film starts at half past seven tonight.',
      '电影今晚七点半开始。',
    ],
  ],
  examples: [
    ['My little brother *asks* a hundred questions a day.', '我弟弟一天要问一百个问题。'],
    ["I *don't drink* coffee after four o'clock.", '我四点以后不喝咖啡。'],
    ['*Does* this bus *go* to the zoo?', '这趟公交车去动物园吗？'],
    ['Good friends *tell* each other the truth.', '好朋友之间说真话。'],
  ],
  tips: [
    '-s 只有一个：它要么在动词上（he likes），要么在 does 里（does he like），不会两处都有。',
    '看到 he、she、it，先想一想 -s 在哪里。',
    '中文的“他不喜欢”只加一个“不”，英语还需要帮手 do 或 does。',
  ],
  rules: [
    {
      rule: '主语是 he、she、it 或者一个人、一样东西时，动词加 -s 或 -es。',
      wrong: 'My mum work in a hospital.',
      correct: 'My mum works in a hospital.',
      examples: ['He sings well.', 'The bus stops here.'],
      questions: [
        judge(
          'The moon {go>goes/going} around the Earth.',
          '月亮只有一个，相当于 it，所以 go 变成 goes。',
        ),
        correct(
          'Our cat {sleep>sleeps/sleeping/is sleep} on my keyboard every afternoon.',
          'Our cat 相当于 it，说的又是每天的习惯，所以用 sleeps。',
        ),
        compare(
          'Grandpa {drinks/drinking} green tea after lunch.',
          'Grandpa 是一个人，相当于 he，所以用 drinks。',
          'My parents {drink} coffee at work.',
          'My parents 是两个人，相当于 they，动词用原形 drink。',
        ),
        table(
          '主语换成 he，动词怎么变？',
          [
            'I / you / they | he / she / it',
            'wash | {washes/washs/wash}',
            'study | {studies/studys/studyes}',
            'play | {plays/plaies/play}',
            'have | {has/haves/have}',
          ],
          '以 sh、ch、s、x、o 结尾加 -es；辅音字母加 y 结尾，y 变 -ies；元音字母加 y 只加 -s；have 变成 has。',
        ),
        build(
          'she {teaches/teachs/teach} her dog funny tricks',
          '她教她的狗做有趣的把戏。',
          '谁 + 教 + 教谁 + 教什么',
          'she 后面的动词要变形，teach 以 ch 结尾，加 -es。',
        ),
      ],
    },
    {
      rule: "否定句用 don't 或 doesn't，后面的动词用原形。",
      wrong: "He doesn't likes fish.",
      correct: "He doesn't like fish.",
      examples: ["I don't know.", "It doesn't matter."],
      questions: [
        choose(
          '同桌请你吃香菜饼干，可你从来不吃香菜。你怎么说？',
          [
            "Sorry, I don't eat coriander.",
            'Sorry, I not eat coriander.',
            "Sorry, I doesn't eat coriander.",
            "Sorry, I'm not eat coriander.",
          ],
          "动词 eat 的否定要请 do 帮忙，主语是 I，所以是 don't eat。",
        ),
        fill(
          "Leo {doesn't/don't/isn't} like deep water, so he stays on the beach.",
          "Leo 是一个人，like 是动词，所以用 doesn't like。",
        ),
        correct(
          "This old pen doesn't {writes>write/writing/wrote} very well.",
          "doesn't 里已经有了 -s，后面的动词用原形 write。",
        ),
        table(
          '选出和主语相配的否定形式。',
          [
            '主语 | 否定',
            "I | {don't know/not know/doesn't know}",
            "the tap | {doesn't work/doesn't works/don't work}",
            "we | {aren't ready/don't ready/don't are ready}",
          ],
          "动词的否定用 don't 或 doesn't 加原形；be 动词自己就能加 not，不用 do 帮忙。",
        ),
        order(
          "my brother {doesn't/don't/isn't} eat meat or fish",
          '我哥哥不吃肉，也不吃鱼。',
          "谁 + doesn't + 动词原形 + 什么",
          "my brother 相当于 he，否定用 doesn't，放在动词 eat 前面。",
          "my brother doesn't eat fish or meat",
        ),
      ],
    },
    {
      rule: '问句由 Do 或 Does 开头（疑问词在它前面），动词用原形。',
      wrong: 'Does she lives here?',
      correct: 'Does she live here?',
      examples: ['Do you ski?', 'Where does he live?'],
      questions: [
        choose(
          '你想知道超市几点关门，该怎么问？',
          [
            'What time does the supermarket close?',
            'What time does the supermarket closes?',
            'What time closes the supermarket?',
            'What time the supermarket closes?',
          ],
          '疑问词后面是 does，再是主语，动词 close 用原形。',
        ),
        judge(
          '{Do/Does/Are} your neighbours have a garden?',
          'neighbours 是复数，have 是动词，所以问句用 Do 开头。',
        ),
        compare(
          '{Does/Is} your new phone take good photos?',
          'take 是动词，不能用 is 提问；一部手机相当于 it，所以用 does。',
          '{Do} these trains stop in Suzhou?',
          'stop 是动词，these trains 是复数，所以用 do 提问。',
        ),
        build(
          'how {does/do/is} your dad {get/gets} to work',
          '你爸爸怎么去上班？',
          '疑问词 + does + 谁 + 动词原形',
          'your dad 相当于 he，用 does 提问，后面的动词保持原形 get。',
        ),
      ],
    },
    {
      rule: '说习惯用一般现在时；often、never 这类词放在动词前面。',
      wrong: 'I go often to the park.',
      correct: 'I often go to the park.',
      examples: ['We usually walk.', 'She never lies.'],
      questions: [
        fill(
          "I usually {walk/am walking/walked} to school, but today I'm taking the bus.",
          'usually 说的是平时的习惯，用一般现在时；今天的例外才用进行时。',
        ),
        order(
          'my uncle never {wears/wear/wearing} a coat in winter',
          '我叔叔冬天从来不穿大衣。',
          '谁 + never + 动词 + 什么 + 什么时候',
          'never 放在动词前面；my uncle 相当于 he，所以是 wears。',
          'in winter my uncle never wears a coat',
        ),
      ],
    },
  ],
  practice: [
    fill('A spider {has/have/is} eight legs.', 'A spider 相当于 it，have 要变成 has。'),
    fill('Mia and Tom {share/shares/sharing} a desk at school.', '两个人做主语，动词不加 -s。'),
    fill(
      'What {do/does/are} pandas eat besides bamboo?',
      'pandas 是复数，eat 是动词，所以用 do 提问。',
    ),
    fill(
      'Hurry up! The last train {leaves/leave/left} at ten tonight.',
      '时刻表上定好的事用一般现在时；一趟火车相当于 it，加 -s。',
    ),
    choose(
      '— Does your sister play chess?\n— ___ She wins every time!',
      ['Yes, she does.', 'Yes, she plays.', 'Yes, she is.', 'Yes, she do.'],
      '用 Does 提问，就用 does 简短回答。',
    ),
    choose(
      '哪一句说的是习惯，而不是现在正在做的事？',
      [
        'Dad cooks dinner on Fridays.',
        'Dad is cooking dinner.',
        'Look! Dad is burning the fish.',
        'Dad cooked noodles last night.',
      ],
      'on Fridays 表示每个星期五都这样，动词用一般现在时 cooks。',
    ),
    choose(
      '哪一句的语序是对的？',
      [
        'We always lock the door.',
        'We lock always the door.',
        'Always we lock the door.',
        'We lock the always door.',
      ],
      'always、often、never 这类词放在动词前面、主语后面。',
    ),
    choose(
      '医生问你：“头疼吗？”',
      [
        'Does your head hurt?',
        'Does hurt your head?',
        'Do your head hurt?',
        'Does your head hurts?',
      ],
      'hurt 在这里是动词，your head 相当于 it，所以用 Does，动词用原形。',
    ),
  ],
};
