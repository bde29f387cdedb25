/*
 * Teaches Chinese-speaking learners to stress one part of an English sentence with It is … that …
 * or with a clause opened by What. The rules start from the basic frame, move to the verb forms
 * around it, then to questions and not until, and end with the What form. Each rule carries its
 * own drills, and the closing practice mixes forms from them. The drills come from calls to the
 * imported helpers, which run once, when the module is first loaded, and their results sit inside
 * the one exported constant. Prompts and explanations are in Chinese, while the English sentences
 * hold their answers inline, in braces.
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
 * Inside braces the first option is the right answer and the rest, split by slashes, are wrong
 * ones. A > puts a faulty form in front of it: {were>was/are/have been} starts from were, is
 * mended to was, and leaves are and have been as distractors. Since who and that both fit after a
 * stressed person, a blank whose answer is one must not offer the other as wrong, which is why the
 * sister sentence lists which and whose but not that. Extra strings at the end of build and order
 * give another valid order of the same words.
 */
export const cleft_sentence: PointContent = {
  definition: '强调句用 It is … that … 把最重要的部分单独拿出来，相当于中文的“是……的”。',
  structure: `It is / was + 强调的部分 + that / who + 其他部分
Is / Was it + 强调的部分 + that / who ……？
What + 主语 + 动词 + is / was + 强调的部分`,
  usages: [
    ['强调是谁', '用 who 或 that。', 'It was Lily who found the key.', '是莉莉找到钥匙的。'],
    [
      '强调时间、地点、原因',
      '都用 that。',
      'It was in the bath that he had his best idea.',
      '他是在浴缸里想到最好的主意的。',
    ],
    ['强调一样东西', '也可以用 What 开头。', 'What I want is a nap.', '我想要的是睡个午觉。'],
  ],
  examples: [
    ['*It was my dad that* taught me to whistle.', '是我爸爸教我吹口哨的。'],
    ['*It is on Fridays that* we eat fish.', '我们是在星期五吃鱼的。'],
    ['*What I love* is the smell of rain.', '我喜欢的是雨的味道。'],
  ],
  tips: [
    '检查方法：去掉 It is 和 that，剩下的还是一个完整的句子。',
    '强调什么，就把什么放在 It is 后面。',
  ],
  rules: [
    {
      rule: '“是……的”用 It is / was … that …；强调时间和地点也用 that，强调人可以用 who。',
      wrong: 'Is my brother broke the cup.',
      correct: 'It was my brother that broke the cup.',
      examples: ['It was Tom who called.', 'It was here that we met.'],
      questions: [
        correct(
          'It was my little sister {what>who/which/whose} ate the last dumpling.',
          '强调人，用 who 或 that。',
        ),
        judge(
          'It was in the fridge {that/what/which} I found my glasses.',
          '强调地点，前面有 in，后面用 that。',
        ),
        choose(
          '别人以为你今天掉了牙，其实是昨天。你怎么强调？',
          [
            'It was yesterday that I lost my tooth.',
            'It yesterday was that I lost my tooth.',
            'Was yesterday that I lost my tooth.',
            'It was yesterday I that lost my tooth.',
          ],
          '强调的时间放在 It was 和 that 中间。',
        ),
        build(
          'it was the wind {that/what/how} opened the door',
          '是风把门吹开的。',
          'it was + 什么 + that + 动词 + 什么',
          '强调 the wind，后面用 that。',
        ),
        order(
          'it was on a bus {that/what/which} my parents met',
          '我父母是在公交车上认识的。',
          'it was + 地点 + that + 谁 + 动词',
          '强调地点，后面用 that。',
        ),
        table(
          '句子强调什么？',
          [
            '句子 | 强调的是',
            'It was in Rome that we met Leo. | {地点/人/时间}',
            'It was Leo that we met in Rome. | {人/地点/时间}',
            'It was at noon that we met. | {时间/地点/人}',
          ],
          '强调的部分放在 It was 和 that 中间。',
        ),
      ],
    },
    {
      rule: '前面永远是 It is 或 It was；who、that 后面的动词跟强调的人或物一致。',
      wrong: 'They are my parents who cooks.',
      correct: 'It is my parents who cook.',
      examples: ['It is you who are right.', 'It is she who drives.'],
      questions: [
        correct(
          'It {were>was/are/have been} my neighbours who called the fire brigade.',
          '强调几个人，前面也用 It was。',
        ),
        fill(
          'It is the children who {decide/decides/deciding} what we eat on Fridays.',
          '动词跟强调的 children 一致，复数，用 decide。',
        ),
        compare(
          'It is my uncles who {bake/baking} the bread.',
          '动词跟 uncles 一致，复数，用 bake。',
          'It is my aunt who {bakes} the cakes.',
          '动词跟 aunt 一致，一个人，用 bakes。',
        ),
        table(
          '原句：Ben broke the lamp.',
          [
            '强调 | 句子',
            'Ben | {It was Ben who broke the lamp./It was Ben broke the lamp./It was Ben who he broke the lamp.}',
            'the lamp | {It was the lamp that Ben broke./It was the lamp that Ben broke it./It was the lamp what Ben broke.}',
          ],
          '强调的部分已经放到前面，后面不再加 he 或 it。',
        ),
      ],
    },
    {
      rule: '问句用 Is it / Was it … that …？“直到……才……”用 It was not until … that …，that 后面用普通语序。',
      wrong: 'It was not until noon that did he wake up.',
      correct: 'It was not until noon that he woke up.',
      examples: ['Was it you who called?', 'Who was it that won?'],
      questions: [
        choose(
          '你发现有人把你的画挂了起来，想问是不是妈妈挂的。',
          [
            'Was it you who hung up my picture, Mum?',
            'Was you who hung up my picture, Mum?',
            'Did it you who hung up my picture, Mum?',
            'It was who you hung up my picture, Mum?',
          ],
          '问句把 was 放到 it 前面：Was it you who …?',
        ),
        judge(
          'It was not until midnight that {did the snow stop>the snow stopped/stopped the snow}.',
          'that 后面用普通语序，先主语后动词。',
        ),
        fill(
          "It wasn't until I was ten {that/then/so} I learned to swim.",
          "“直到……才……”用 It wasn't until … that …。",
        ),
        build(
          'who was it {that/what/which} phoned you last night',
          '昨晚给你打电话的是谁？',
          'who was it + that + 动词 + 谁 + 什么时候',
          '“是谁……的”用 who was it that。',
          'last night who was it that phoned you',
        ),
      ],
    },
    {
      rule: '强调“我需要的、我喜欢的”，用 What 开头：What I need is …。',
      wrong: 'That I need is a holiday.',
      correct: 'What I need is a holiday.',
      examples: ['What he said was true.', 'What I like is jazz.'],
      questions: [
        compare(
          '{What/Which} I need is a long holiday.',
          '“我需要的”用 what 开头。',
          '{It} is a long holiday that I need.',
          '后面是 is … that …，用 it 开头。',
        ),
        order(
          'what surprised me {was/were/are} the size of his feet',
          '让我吃惊的是他的脚有多大。',
          'what + 动词 + 谁 + was + 什么',
          'what 开头的部分当主语，动词用单数 was。',
          'the size of his feet was what surprised me',
        ),
      ],
    },
  ],
  practice: [
    fill('It was because of the fog {that/why/so} our plane was late.', '强调原因，也用 that。'),
    fill(
      'It {is/are/be} my grandparents who know all the old songs.',
      '强调几个人，前面也用 It is。',
    ),
    fill(
      "{What/That/Which} I don't understand is why the cat likes the dentist.",
      '“我不明白的”用 what 开头。',
    ),
    fill('Was {it/that it/he} Max who put a fish in my bag?', '强调句的问句是 Was it … who …?'),
    choose(
      '— Did your mum make this cake?\n— No, ___',
      [
        'it was my dad who made it.',
        'was my dad who made it.',
        'it was my dad made it.',
        'it my dad was who made it.',
      ],
      '强调是谁做的，用 it was … who …。',
    ),
    choose(
      '你想强调：我是在图书馆学会阅读的。',
      [
        'It was in the library that I learned to read.',
        'It was in the library what I learned to read.',
        'It was in the library that did I learn to read.',
        'Was in the library that I learned to read.',
      ],
      '强调地点，用 It was … that …，后面用普通语序。',
    ),
    choose(
      '哪一句强调的是“时间”？',
      [
        'It was last night that the owl came back.',
        'It was the owl that came back last night.',
        'It was to our garden that the owl came back.',
        'The owl came back to our garden.',
      ],
      'last night 放在 It was 和 that 中间，强调的是时间。',
    ),
    choose(
      '你想说：我最喜欢的是结局。',
      [
        'What I liked best was the ending.',
        'What I liked best the ending was.',
        'That I liked best was the ending.',
        'What did I like best was the ending.',
      ],
      '“我最喜欢的”用 What I liked best，后面接 was。',
    ),
  ],
};
