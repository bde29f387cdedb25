/*
 * Teaches the two perfect continuous forms, have/has been doing up to now and had been doing up to
 * a past moment, as one data object. The rules build on each other: an action still going on, then
 * traces left by one that may have just stopped, then the same idea moved back into the past. The
 * last rule marks the limit, where a stated number or a verb such as know calls for the simple
 * perfect. Rule questions drill one contrast at a time, while the practice set mixes them, so
 * learners must pick the tense from the clues in the sentence.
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
 * Small clues make one answer right, so keep them when rewording. In the bus question "since seven
 * o'clock" rules out am waiting, and "still isn't here" rules out was waiting. In the tea question
 * "four cups" selects drunk over been drinking; without the number both would fit. Table rows
 * split into cells at " | ", the first row is the heading, and one option may be a whole sentence,
 * so a slash inside an option would read as the start of another. The structure text is a template
 * literal: indenting its second line would add those spaces to the string.
 */
export const perfect_continuous: PointContent = {
  definition: '完成进行时强调一件事一直在做：从过去开始，做了一段时间。',
  structure: `现在完成进行时：have / has been + 动词 -ing（一直做到现在）
过去完成进行时：had been + 动词 -ing（一直做到过去某一刻）`,
  usages: [
    [
      '从过去一直做到现在',
      '常和 for、since、all day、how long 一起用。',
      'I have been learning English for two years.',
      '我学英语学了两年了。',
    ],
    [
      '解释现在看到的样子',
      '事情可能刚停下来，但是留下了痕迹。',
      "You're wet! Have you been swimming?",
      '你身上湿了！你刚才游泳了吗？',
    ],
    [
      '一直做到过去某一刻',
      '用 had been doing。',
      'He was tired because he had been digging all day.',
      '他很累，因为挖了一整天土。',
    ],
  ],
  examples: [
    ['She *has been talking* for an hour.', '她已经说了一个小时了。'],
    ['How long *have* you *been waiting*?', '你等了多久了？'],
    [
      'They *had been driving* for hours when they saw the sea.',
      '他们开了好几个小时，才看到大海。',
    ],
  ],
  tips: [
    '强调过程用 have been doing，强调结果和数量用 have done。',
    'know、have（有）、like 这类词不用进行时：I have known him for years。',
  ],
  rules: [
    {
      rule: '从过去一直做到现在，用 have / has been 加动词 -ing，不用 am doing。',
      wrong: 'I am learning English for two years.',
      correct: 'I have been learning English for two years.',
      examples: ['for an hour', 'since Monday'],
      questions: [
        correct(
          "I {am waiting>have been waiting/have waiting/was waiting} for this bus since seven o'clock, and it still isn't here.",
          '从七点一直等到现在，用 have been waiting。',
        ),
        judge(
          'My neighbour {has been learning/is learning/has been learn} the trumpet for three long years.',
          '从三年前一直学到现在，用 has been learning。',
        ),
        fill(
          'It {has been raining/is raining/has been rain} for a week now. Only the frogs are happy.',
          '雨下了一个星期，现在还在下，用 has been raining。',
        ),
        choose(
          '你早上九点开始打扫，现在十二点了，还没扫完。你说：',
          [
            "I've been cleaning since nine.",
            "I'm cleaning since nine.",
            'I clean since nine.',
            "I've been clean since nine.",
          ],
          '从九点一直做到现在，用 have been 加动词 -ing。',
        ),
        order(
          'we {have been walking/are walking/have been walk} since breakfast',
          '我们从吃完早饭一直走到现在。',
          '谁 + have been + 动词 -ing + since + 时间',
          '从早饭后一直走到现在，用 have been walking。',
          'since breakfast we have been walking',
        ),
        build(
          'how long {have you been/are you/do you} reading that book',
          '这本书你读了多久了？',
          'how long + have + 谁 + been + 动词 -ing + 什么',
          '问一件事一直做了多久，用 have you been reading。',
        ),
      ],
    },
    {
      rule: '现在看到了痕迹，说明刚才一直在做什么，也用 have been doing。',
      wrong: 'Your eyes are red. Do you cry?',
      correct: 'Your eyes are red. Have you been crying?',
      examples: ["I'm hot. I've been running.", 'It has been snowing.'],
      questions: [
        compare(
          'The sky is blue now, but the streets are white. It {has been snowing/has been snow}.',
          '雪已经停了，但是留下了痕迹，用 has been snowing。',
          'Put your hat on. It {is snowing} right now.',
          'right now 说的是此刻，用 is snowing。',
        ),
        choose(
          '— Why is there flour on your nose?\n— ___',
          ["I've been baking.", "I've been bake.", "I've baking.", 'I was bake.'],
          '面粉是刚才烤东西留下的，用 have been 加动词 -ing。',
        ),
      ],
    },
    {
      rule: '一直做到过去某一刻，用 had been 加动词 -ing。',
      wrong: 'He was wet because he has been walking in the rain.',
      correct: 'He was wet because he had been walking in the rain.',
      examples: ['had been sleeping', "hadn't been working"],
      questions: [
        compare(
          'We {had been waiting/had been wait} for an hour when the doctor finally came.',
          '一直等到医生来，来是过去的事，用 had been waiting。',
          "We {have been waiting} for an hour, and the doctor still isn't here.",
          '现在还在等，用 have been waiting。',
        ),
        judge(
          'The players were muddy because they {have been playing>had been playing/are playing} in the rain.',
          '身上有泥是过去的事，之前一直在踢，用 had been playing。',
        ),
        fill(
          'Grandpa {had been snoring/has been snoring/is snoring} for ten minutes before he fell off the sofa.',
          '一直打呼噜，直到过去掉下沙发，用 had been snoring。',
        ),
        build(
          'she was tired because she {had been driving/has been driving/had been drive} all night',
          '她很累，因为她开了一整夜的车。',
          '谁 + was + 怎么样 + because + 谁 + had been + 动词 -ing + 多久',
          '累是过去的事，之前一直在开车，用 had been driving。',
          'because she had been driving all night she was tired',
        ),
      ],
    },
    {
      rule: '说做了几个、几次，用 have done；know、have（有）、like 也不用进行时。',
      wrong: 'I have been knowing her for years.',
      correct: 'I have known her for years.',
      examples: ["I've read three books.", "I've had it since May."],
      questions: [
        correct(
          'I have {been knowing>known/knew/been know} Mia since we were babies.',
          'know 不用进行时，从过去到现在用 have known。',
        ),
        table(
          '选出合适的说法。',
          [
            '说的是 | 句子',
            '写了一上午 | {I have been writing emails all morning./I am writing emails all morning since./I have been write emails all morning.}',
            '写了十封 | {I have written ten emails./I have been writing ten emails./I have wrote ten emails.}',
          ],
          '强调一直在做，用 have been doing；说出数量，用 have done。',
        ),
        table(
          '能不能用进行时？',
          [
            '中文 | 英语',
            '这块表我有十年了 | {I have had this watch for ten years./I have been having this watch for ten years.}',
            '我弹了十分钟了 | {I have been playing for ten minutes./I am playing for ten minutes.}',
          ],
          '“有”不用进行时；弹琴是一直在做的动作，用 have been playing。',
        ),
        order(
          'my sister {has eaten/has been eating/has ate} six pancakes today',
          '我妹妹今天吃了六个薄煎饼。',
          '谁 + has + 过去分词 + 几个 + 什么 + 什么时候',
          '说出了数量，用 has eaten。',
          'today my sister has eaten six pancakes',
        ),
      ],
    },
  ],
  practice: [
    fill(
      'You look tired. Have you {been working/working/been work} too hard?',
      '现在很累，因为一直在工作，用 have been 加动词 -ing。',
    ),
    fill(
      'The twins {have been arguing/are arguing/have been argue} about the window seat since we left home.',
      '从出门一直吵到现在，用 have been arguing。',
    ),
    fill(
      'How long {had he been/has he been/is he} hiding in the box when you found him?',
      '一直藏到过去被找到那一刻，用 had been hiding。',
    ),
    fill(
      'I have {drunk/been drinking/drank} four cups of tea already today.',
      '说出了数量，用 have 加过去分词 drunk。',
    ),
    choose(
      '— Your Chinese is very good!\n— Thanks. ___',
      [
        "I've been studying it for five years.",
        "I'm studying it for five years.",
        'I study it since five years.',
        "I've been study it for five years.",
      ],
      '从五年前一直学到现在，用 have been studying。',
    ),
    choose(
      '你和他从小学就认识。哪一句对？',
      [
        "I've known him since primary school.",
        "I've been knowing him since primary school.",
        "I'm knowing him since primary school.",
        'I know him since primary school.',
      ],
      'know 不用进行时，从过去到现在用 have known。',
    ),
    choose(
      '哪一句说明他现在还在找钥匙？',
      [
        'He has been looking for his keys all day, and he is not giving up.',
        'He had been looking for his keys when I found them.',
        'He has found his keys.',
        'He looked for his keys yesterday.',
      ],
      '从过去一直做到现在，用 has been looking。',
    ),
    choose(
      '— Why was the dog so dirty when you got home?\n— ___',
      [
        'He had been digging in the garden.',
        'He is digging in the garden.',
        'He had been dig in the garden.',
        'He had digging in the garden.',
      ],
      '狗脏是过去的事，之前一直在挖土，用 had been digging。',
    ),
  ],
};
