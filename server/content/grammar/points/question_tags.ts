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
 * A tag is found in three steps: take the helper verb, flip positive to negative or back, then
 * swap the subject for a pronoun. "She likes cheese" has no helper, so "does" is brought in,
 * flipped to "doesn't" and joined to "she". "Your cat never catches mice" looks positive, yet
 * "never" makes it negative, so the tag is "does it". When the gap is in the main clause, the tag
 * is the clue: "did they" forces the past form "knew". Most strings here use double quotes because
 * the English is full of apostrophes, and quoted speech uses curly marks so nothing needs
 * escaping.
 */
export const question_tags: PointContent = {
  definition: '反意疑问句是在句子后面加一个小尾巴，相当于中文的“对吧？”“是不是？”。',
  structure: `肯定的句子，+ 否定的小尾巴？（You're Leo, aren't you?）
否定的句子，+ 肯定的小尾巴？（You aren't Leo, are you?）
小尾巴 = 帮手动词 + 代词`,
  usages: [
    [
      '确认自己没弄错',
      '心里已经差不多知道答案。',
      "You're in my class, aren't you?",
      '你跟我同班，对吧？',
    ],
    ['找话题聊天', '希望对方同意。', "It's cold today, isn't it?", '今天真冷，是吧？'],
    [
      '客气地求助',
      '用否定句加肯定的小尾巴。',
      "You haven't seen my glasses, have you?",
      '你没看见我的眼镜吧？',
    ],
  ],
  examples: [
    ["She can swim, *can't she*?", '她会游泳，对吧？'],
    ["They don't eat meat, *do they*?", '他们不吃肉，是吧？'],
    ["Your dad works here, *doesn't he*?", '你爸爸在这里工作，对吧？'],
  ],
  tips: [
    '中文的小尾巴只有“对吧”，英语的小尾巴要跟着句子变。',
    "回答看事实：真的会，就说 Yes, I can；不会，就说 No, I can't。",
  ],
  rules: [
    {
      rule: '前面肯定，小尾巴否定；前面否定，小尾巴肯定。',
      wrong: "You aren't tired, aren't you?",
      correct: "You aren't tired, are you?",
      examples: ["It's late, isn't it?", "It isn't late, is it?"],
      questions: [
        judge(
          "This bus doesn't stop at the zoo, {doesn't it>does it/is it}?",
          "前面是 doesn't，小尾巴用肯定的 does。",
        ),
        compare(
          "Your grandparents are coming, {aren't/isn't} they?",
          "前面是 are，小尾巴用否定的 aren't。",
          "Your grandparents aren't angry, {are} they?",
          "前面是 aren't，小尾巴用肯定的 are。",
        ),
        fill(
          "You won't tell anyone my secret, {will/won't/do} you?",
          "前面是 won't，小尾巴用肯定的 will。",
        ),
        build(
          "that isn't your real hair, {is/does/are} it",
          '那不是你的真头发，对吧？',
          "什么 + isn't + 什么 + 小尾巴",
          "前面是 isn't，小尾巴用肯定的 is。",
        ),
      ],
    },
    {
      rule: '小尾巴用和前面一样的帮手：is、can、have、will；只有普通动词时，用 do、does、did。',
      wrong: "She likes cheese, isn't she?",
      correct: "She likes cheese, doesn't she?",
      examples: ["He can cook, can't he?", "You saw it, didn't you?"],
      questions: [
        correct(
          "Penguins live in the south, {aren't>don't/didn't/doesn't} they?",
          "前面只有普通动词 live，小尾巴用 don't。",
        ),
        judge(
          "You left the oven on, {didn't/aren't/don't} you?",
          "left 是过去的普通动词，小尾巴用 didn't。",
        ),
        fill(
          "Bats sleep upside down, {don't/aren't/doesn't} they?",
          "sleep 是普通动词，主语是 they，小尾巴用 don't。",
        ),
        table(
          '配上小尾巴。',
          [
            '句子 | 小尾巴',
            "He can juggle, | {can't he?/doesn't he?/isn't he?}",
            "She has finished, | {hasn't she?/doesn't she?/isn't she?}",
            "They won, | {didn't they?/don't they?/weren't they?}",
            "You will wait, | {won't you?/don't you?/aren't you?}",
          ],
          "前面有 can、has、will，就用同一个词；won 是普通动词的过去式，用 didn't。",
        ),
        choose(
          '你猜新同学来自四川，想确认一下。你说：',
          [
            "You come from Sichuan, don't you?",
            "You come from Sichuan, aren't you?",
            "You come from Sichuan, isn't it?",
            'You come from Sichuan, do not?',
          ],
          "come 是普通动词，主语是 you，小尾巴用 don't you。",
        ),
        order(
          "your brother speaks French, {doesn't/isn't/don't} he",
          '你哥哥会说法语，对吧？',
          '谁 + 动词 + 什么 + 小尾巴',
          "speaks 是普通动词，主语是 he，小尾巴用 doesn't。",
        ),
      ],
    },
    {
      rule: 'never、hardly、nobody、nothing 已经是否定的意思，小尾巴用肯定；everyone、nobody 的小尾巴用 they。',
      wrong: "He never smiles, doesn't he?",
      correct: 'He never smiles, does he?',
      examples: ['Nobody called, did they?', 'You hardly ate, did you?'],
      questions: [
        correct(
          "Your cat never catches mice, {doesn't>does/is/isn't} it?",
          'never 已经是否定的意思，小尾巴用肯定的 does。',
        ),
        table(
          '哪些句子算否定？',
          [
            '句子 | 小尾巴',
            "It never rains here, | {does it?/doesn't it?}",
            "It often rains here, | {doesn't it?/does it?}",
            "Nothing happened, | {did it?/didn't it?}",
          ],
          'never 和 nothing 已经是否定的意思，小尾巴用肯定；often 不是否定。',
        ),
        compare(
          "Everyone {knows/know} the way, don't they?",
          'everyone 后面用单数动词 knows；小尾巴是否定的，前面就要肯定。',
          'Nobody {knew} the answer, did they?',
          '小尾巴是 did，所以前面是过去式 knew。',
        ),
        order(
          "you hardly slept last night, {did/didn't/do} you",
          '你昨晚几乎没睡，对吧？',
          '谁 + hardly + 动词 + 什么时候 + 小尾巴',
          'hardly 是“几乎不”，算否定，小尾巴用肯定的 did。',
          'last night you hardly slept, did you',
        ),
      ],
    },
    {
      rule: "特别的小尾巴：Let's …, shall we?；I'm …, aren't I?；There is …, isn't there?",
      wrong: "Let's go, don't we?",
      correct: "Let's go, shall we?",
      examples: ["I'm late, aren't I?", "There's a bus, isn't there?"],
      questions: [
        choose(
          '你提议去公园，想问大家好不好：',
          [
            "Let's go to the park, shall we?",
            "Let's go to the park, don't we?",
            "Let's go to the park, are we?",
            "Let's go to the park, isn't it?",
          ],
          "Let's 开头的提议，小尾巴用 shall we。",
        ),
        build(
          "there's a café on the top floor, {isn't there/isn't it/doesn't it}",
          '顶楼有家咖啡馆，对吧？',
          "there's + 什么 + 在哪里 + 小尾巴",
          "there's 开头的句子，小尾巴也用 there。",
          "on the top floor there's a café, isn't there",
        ),
      ],
    },
  ],
  practice: [
    fill(
      "You've been to Japan before, {haven't/don't/aren't} you?",
      "前面是 You've，也就是 You have，小尾巴用 haven't。",
    ),
    fill(
      "We shouldn't feed the monkeys, {should/shouldn't/do} we?",
      "前面是 shouldn't，小尾巴用肯定的 should。",
    ),
    fill("Let's order a pizza, {shall/don't/are} we?", "Let's 开头的提议，小尾巴用 shall we。"),
    fill(
      "The twins were born in May, {weren't/didn't/wasn't} they?",
      "前面是 were，小尾巴用否定的 weren't。",
    ),
    choose(
      "你不会游泳。朋友问：“You can't swim, can you?” 你怎么回答？",
      ["No, I can't.", "Yes, I can't.", 'No, I can.', "Yes, I don't."],
      "回答看事实：不会游泳，就说 No, I can't，和中文的“对，我不会”不同。",
    ),
    choose(
      "— You don't like the soup, do you?\n— ___ It's delicious!",
      ['Yes, I do.', 'No, I do.', "Yes, I don't.", "No, I don't."],
      '汤很好喝，事实是“喜欢”，所以用 Yes, I do。',
    ),
    choose(
      '哪一句的小尾巴是对的？',
      [
        "Your sister is a nurse, isn't she?",
        "Your sister is a nurse, isn't it?",
        "Your sister is a nurse, isn't sister?",
        "Your sister is a nurse, doesn't she?",
      ],
      "前面是 is，小尾巴用 isn't；your sister 要换成 she。",
    ),
    choose(
      '你迟到了，进门时不好意思地说：',
      ["I'm late, aren't I?", "I'm late, isn't I?", "I'm late, don't I?", "I'm late, isn't it?"],
      "I'm 开头的句子，小尾巴用 aren't I。",
    ),
  ],
};
