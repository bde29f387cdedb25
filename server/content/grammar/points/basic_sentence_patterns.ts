/*
 * Defines the lesson on English sentence skeletons: subject, verb, object, complement and the two
 * orders for giving something to someone. Its rules move from the need for a subject, through the
 * order of object, place and time, to linking verbs and then verbs with two objects. Word-order
 * questions are built with helpers that take a solution sentence plus accepted variants, while
 * blanks and multiple choice test the single word that holds a pattern together. The finished
 * questions are stored beside the rule they train, and the closing practice set draws on several
 * rules at once.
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

export const basic_sentence_patterns: PointContent = {
  definition:
    '英语句子有骨架：先说谁，再说做什么，然后说对象。每个完整的句子都要有主语和动词，顺序不能随便换。',
  structure: `主语 + 动词：Birds sing.
主语 + 动词 + 宾语：I love noodles.
主语 + be + 怎么样：The noodles are hot.
主语 + give + 人 + 东西：She gave me a bowl.`,
  usages: [
    ['谁做什么', '有些动词后面不需要对象。', 'Everybody laughed.', '大家都笑了。'],
    ['谁对什么做什么', '对象放在动词后面。', 'My brother collects stamps.', '我弟弟集邮。'],
    [
      '谁怎么样',
      'be、become、look 等词后面说明主语。',
      'The sky turned purple.',
      '天空变成了紫色。',
    ],
    [
      '给谁什么',
      'give、show、tell、buy 后面可以先说人，再说东西。',
      'Dad bought me a telescope.',
      '爸爸给我买了一架望远镜。',
    ],
  ],
  examples: [
    ['*Snow fell* all night.', '雪下了一整夜。'],
    ['The dentist *gave me a sticker*.', '牙医给了我一张贴纸。'],
    ['We *call our cat Pepper*.', '我们叫我们的猫“胡椒”。'],
  ],
  tips: [
    '写完一句，先找动词；找不到动词，句子就站不住。',
    '中文可以说“昨天在公园我看见他”，英语把时间地点放到句尾最稳当。',
    '先人后东西不用 to；先东西后人要加 to：give me the pen，give the pen to me。',
  ],
  rules: [
    {
      rule: '每个句子都要有主语，天气和时间也要用 it 当主语。',
      wrong: 'Is raining today.',
      correct: 'It is raining today.',
      examples: ["It's late.", "It's Monday."],
      questions: [
        judge(
          "We can't go out because {is>it is/there is/that} too windy.",
          'because 后面也是一个句子，要有主语；说天气用 it。',
        ),
        choose(
          '你刚吃完朋友做的蛋糕，想夸它好吃。',
          ['It was delicious!', 'Was delicious!', 'It delicious!', 'Delicious was!'],
          '中文可以省掉“它”，英语句子要有主语 it 和动词 was。',
        ),
        correct(
          "{Is>It's/There's/This} five o'clock already, and the cake is still raw!",
          "说时间时用 it 当主语，it is 缩写成 it's。",
        ),
      ],
    },
    {
      rule: '基本顺序是：谁 + 做什么 + 对象 + 地点 + 时间。',
      wrong: 'I very much like this song.',
      correct: 'I like this song very much.',
      examples: ['We saw a bear.', 'She lives here.'],
      questions: [
        order(
          'I {drink/drinks/drinking} a glass of milk every morning',
          '我每天早上喝一杯牛奶。',
          '谁 + 做什么 + 对象 + 什么时候',
          '主语是 I，用 drink；后面先说喝什么，再说时间。',
          'every morning I drink a glass of milk',
        ),
        judge(
          'She {speaks English well/speaks well English/well speaks English}.',
          '动词和对象不能被拆开，well 放在 English 后面。',
        ),
        order(
          'the children built {a castle/castle/a castles} on the beach',
          '孩子们在沙滩上堆了一座城堡。',
          '谁 + 堆 + 什么 + 在哪里',
          '城堡可数，只有一座，前面要有 a；先说堆了什么，再说在哪里。',
          'on the beach the children built a castle',
        ),
        table(
          '这个词在句子里是什么？My cat hates cold baths.',
          [
            '部分 | 作用',
            'My cat | {主语/动词/宾语}',
            'hates | {动词/主语/宾语}',
            'cold baths | {宾语/主语/动词}',
          ],
          '谁讨厌？我的猫，是主语。做什么？讨厌，是动词。讨厌什么？洗冷水澡，是宾语。',
        ),
        choose(
          '哪一句的语序是对的？',
          [
            'I met your teacher at the market yesterday.',
            'I yesterday at the market met your teacher.',
            'I met at the market your teacher yesterday.',
            'Yesterday at the market met I your teacher.',
          ],
          '先说谁做什么、对象是谁，再说地点和时间。',
        ),
      ],
    },
    {
      rule: 'be、become、look、get 后面说明主语怎么样；这些动词不能省。',
      wrong: 'My sister happy.',
      correct: 'My sister is happy.',
      examples: ['It got dark.', 'He became a vet.'],
      questions: [
        fill(
          'After three weeks in the sun, the grass {turned/did/made} yellow.',
          '草变黄了，用 turn 说明主语变得怎么样。',
        ),
        compare(
          'My cousin {became/did} a pilot last year.',
          '成为什么人用 become，过去式是 became。',
          'He {looks} great in his uniform.',
          '看起来怎么样用 look。',
        ),
        table(
          '动词后面的词说明谁？',
          [
            '句子 | 说明谁',
            'The baby looks sleepy. | {the baby/没有人}',
            'Paul became a famous singer. | {Paul/听歌的人}',
          ],
          'look 和 become 后面的词都在说明主语：困的是宝宝，歌手就是保罗。',
        ),
      ],
    },
    {
      rule: 'give、show、send、tell 等词：先说人再说东西；先说东西就要用 to 加人。',
      wrong: 'He gave to me a book.',
      correct: 'He gave me a book.',
      examples: ['Tell me a story.', 'Send it to her.'],
      questions: [
        correct(
          'Can you {show to me>show me/show for me/show I} the way to the castle?',
          '先说人再说东西时，人前面不加 to。',
        ),
        fill(
          'Please pass the salt {to/at/into} your grandfather.',
          '先说东西 salt，后面的人前面要加 to。',
        ),
        compare(
          'Our neighbours sent us {a/at} postcard from Egypt.',
          '先说人 us，再直接说东西，一张明信片用 a。',
          'I lent my umbrella {to} a stranger.',
          '先说东西 umbrella，再说人时要用 to。',
        ),
        build(
          'my grandma taught {me/to me/I} an old song',
          '奶奶教了我一首老歌。',
          '谁 + 教 + 谁 + 什么',
          'teach 后面先说人再说东西，不用 to；动词后面用 me。',
          'my grandma taught an old song to me',
        ),
        build(
          'the waiter brought {us/we/to us} the wrong soup',
          '服务员给我们上错了汤。',
          '谁 + 带来 + 给谁 + 什么',
          'bring 后面先说人 us，再说东西，不用 to。',
          'the waiter brought the wrong soup to us',
        ),
      ],
    },
  ],
  practice: [
    fill(
      '{It/There/This} takes twenty minutes to boil the potatoes.',
      '说做一件事要多久，用 it 当主语。',
    ),
    fill('The old lady told {us/we/to us} a ghost story.', 'tell 后面先说人，用 us，不加 to。'),
    fill(
      'Milk {goes/does/makes} sour if you leave it in the sun.',
      '牛奶变酸，用 go sour 说明主语变得怎么样。',
    ),
    fill('I wrote a long letter {to/for me/at} my pen friend.', '先说东西 letter，再说人时用 to。'),
    fill(
      'The news made {everyone/to everyone/everyone was} happy.',
      'make 后面直接说人，再说怎么样。',
    ),
    choose(
      '哪一句是完整的句子？',
      [
        'The clown fell over.',
        'The clown with the red nose.',
        'Fell over on the stage.',
        'Because the clown fell over.',
      ],
      '完整的句子要有主语和动词，不能只有其中一个，也不能以 because 开头就结束。',
    ),
    choose(
      '你非常喜欢这个礼物。你说：',
      ['I like it very much!', 'I very like it!', 'I very much it like!', 'I like very much it!'],
      'very 不能直接放在动词前面；very much 放在句尾。',
    ),
    choose(
      '想让朋友把照片给你看，怎么说？',
      [
        'Show me the photos!',
        'Show to me the photos!',
        'Show the photos me!',
        'Show I the photos!',
      ],
      '先说人再说东西，人前面不加 to。',
    ),
  ],
};
