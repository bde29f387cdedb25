/*
 * Defines the lesson on exclamations, teaching when to open with What and when with How. The rules
 * work as a chain of decisions: look for a noun, check whether it is singular and countable, use
 * How if there is none, then put the subject before the verb. Questions made by the imported
 * helpers sit under the rule they exercise, and the practice list mixes them and adds so and such.
 * The whole object is built at load time and typed as PointContent, so a missing required field or
 * a wrongly typed value fails type checking.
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
 * The continued lines of structure start at the left margin because a template literal keeps every
 * space and line break, so indenting them would put spaces into the text. Choosing a or an depends
 * on the sound of the next word, not the noun: an amazing trick, but a strange dream. To trace the
 * chain, "small feet" has a noun, so What; feet is plural, so no a; the repair is "What small feet
 * the baby has!". Some choices hold a whole clause, such as that giraffe has, because that
 * question tests word order rather than vocabulary. Tables begin with a heading row, and |
 * separates the cells.
 */
export const exclamatory: PointContent = {
  definition: '感叹句用来表达惊讶、高兴或难过，相当于中文的“多么……啊！”“真……！”。',
  structure: `What + a / an + 形容词 + 名词（+ 主语 + 动词）！
What + 形容词 + 复数或不可数名词！
How + 形容词 / 副词（+ 主语 + 动词）！`,
  usages: [
    ['感叹一个人或一样东西', '有名词，用 What。', 'What a clever dog!', '多聪明的狗啊！'],
    ['感叹怎么样', '没有名词，用 How。', 'How cold it is!', '真冷啊！'],
    ['用 so 和 such 感叹', '平时说话更常用。', 'This cake is so good!', '这个蛋糕太好吃了！'],
  ],
  examples: [
    ['*What a* beautiful song!', '多好听的歌啊！'],
    ['*How fast* she runs!', '她跑得真快！'],
    ['*What* lovely flowers!', '多漂亮的花啊！'],
  ],
  tips: [
    '先找名词：感叹的部分里有名词用 What，没有名词用 How。',
    '感叹句不是问句，主语在动词前面：How tall he is!',
  ],
  rules: [
    {
      rule: '感叹的部分有名词，用 What；一个可数的东西前面还要加 a 或 an。',
      wrong: 'How a big fish!',
      correct: 'What a big fish!',
      examples: ['What an idea!', 'What a day!'],
      questions: [
        judge(
          'What {terrible smell>a terrible smell/terrible a smell}! Is that your lunch?',
          'smell 在这里是一种气味，前面要加 a。',
        ),
        correct(
          'Thank you! {How>What/So/Very} a lovely surprise!',
          'surprise 是名词，前面有 a，用 What。',
        ),
        fill(
          'What {an/a/the} amazing trick! How did you do it?',
          '感叹一个东西，用 a 或 an；amazing 以元音开头，用 an。',
        ),
        choose(
          '朋友给你看她刚出生的小狗。你说：',
          ['What a cute puppy!', 'What cute puppy!', 'How a cute puppy!', 'How cute puppy!'],
          'puppy 是名词，一只小狗，用 What a。',
        ),
        build(
          'what {a/an/the} strange dream I had',
          '我做了一个多么奇怪的梦啊！',
          'what + a + 形容词 + 名词 + 谁 + 动词',
          '一个梦，用 what a；strange 以辅音开头，不用 an。',
        ),
      ],
    },
    {
      rule: '复数名词和不可数名词前面用 What，不加 a。',
      wrong: 'What a bad weather!',
      correct: 'What bad weather!',
      examples: ['What big eyes!', 'What great news!'],
      questions: [
        judge(
          'What {useful advice/a useful advice/an useful advice}! Thank you so much.',
          'advice 不可数，前面不加 a。',
        ),
        correct(
          'What {a small>small/how small/so small} feet the baby has!',
          'feet 是复数，前面不加 a。',
        ),
        table(
          '要不要加 a？',
          [
            '中文 | 英语',
            '多好的天气！ | {What lovely weather!/What a lovely weather!/How lovely weather!}',
            '多好的花园！ | {What a lovely garden!/What lovely garden!/How a lovely garden!}',
            '多好的邻居们！ | {What lovely neighbours!/What a lovely neighbours!/How lovely neighbours!}',
          ],
          '一座花园要加 a；weather 不可数，neighbours 是复数，都不加 a。',
        ),
      ],
    },
    {
      rule: '感叹的部分没有名词，只有形容词或副词，用 How。',
      wrong: 'What beautiful it is!',
      correct: 'How beautiful it is!',
      examples: ['How kind!', 'How well she sings!'],
      questions: [
        compare(
          '{What/Which} a tall tower!',
          '后面有名词 tower，用 What。',
          '{How} tall the tower is!',
          '后面只有形容词 tall，用 How。',
        ),
        compare(
          '{How} quickly the holidays have passed!',
          '后面只有副词 quickly，用 How。',
          '{What/Which} a short holiday that was!',
          '后面有名词 holiday，用 What。',
        ),
        fill('How {kind/a kind/kindness} of you to carry my bags!', 'How 后面直接跟形容词 kind。'),
        table(
          '选 What 还是 How？',
          [
            '后面的词 | 开头',
            '... delicious! | {How/What/What a}',
            '... a delicious pie! | {What/How/So}',
            '... delicious pies! | {What/How/What a}',
          ],
          '有名词 pie 或 pies，用 What；只有形容词，用 How。',
        ),
        order(
          'how {beautifully/beautiful/beauty} your grandmother dances',
          '你奶奶跳舞跳得多美啊！',
          'how + 怎么样 + 谁 + 动词',
          '说“跳得怎么样”，用副词 beautifully。',
        ),
      ],
    },
    {
      rule: '感叹句里先说主语，再说动词，和问句不同。',
      wrong: 'How funny is he!',
      correct: 'How funny he is!',
      examples: ['What a mess you made!', 'How tired I was!'],
      questions: [
        choose(
          '你第一次看到大海，感叹它很大。哪一句对？',
          [
            'How big the sea is!',
            'How big does the sea!',
            'How the sea is big!',
            'What big the sea is!',
          ],
          'How 后面先说 big，再说主语 the sea，最后是 is。',
        ),
        order(
          'what a long neck {that giraffe has/has that giraffe/does that giraffe have}',
          '那只长颈鹿的脖子真长啊！',
          'what + a + 形容词 + 名词 + 谁 + has',
          '感叹句里先说主语 that giraffe，再说动词 has。',
        ),
        build(
          'how heavy this little suitcase {is/has/does}',
          '这个小行李箱真重啊！',
          'how + 形容词 + 主语 + is',
          'how heavy 后面先说主语 this little suitcase，最后说 is。',
        ),
      ],
    },
  ],
  practice: [
    fill(
      "What {a/an/the} pity that you can't stay for dinner!",
      'What a pity 是固定说法，意思是“真可惜”。',
    ),
    fill('{How/What/What a} sweet these strawberries are!', '后面只有形容词 sweet，用 How。'),
    fill(
      '{What/How/What a} strange clothes he is wearing today!',
      'clothes 是复数名词，用 What，不加 a。',
    ),
    fill(
      'I have never had {such/so/how} a good teacher!',
      'a good teacher 里有名词，前面用 such。',
    ),
    choose(
      '— I won first prize!\n— ___',
      [
        'What wonderful news!',
        'What a wonderful news!',
        'How wonderful news!',
        'How a wonderful news!',
      ],
      'news 不可数，用 What，不加 a。',
    ),
    choose(
      '妹妹把房间弄得乱七八糟。妈妈一开门就说：',
      ['What a mess!', 'How a mess!', 'What mess is!', 'How mess!'],
      'mess 是名词，这里说一团糟，用 What a。',
    ),
    choose(
      '你想夸这碗汤很好喝，用 so 怎么说？',
      [
        'This soup is so good!',
        'This is so good soup!',
        'This is so a good soup!',
        'This soup so good!',
      ],
      'so 后面跟形容词，后面不再跟名词；is 也不能少。',
    ),
    choose(
      '— Grandpa climbed that mountain when he was seventy.\n— ___',
      ['How brave he was!', 'What brave he was!', 'How brave was!', 'How he was a brave!'],
      '后面只有形容词 brave，用 How，再说主语和动词。',
    ),
  ],
};
