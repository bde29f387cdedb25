/*
 * Supplies study notes in Chinese for short English reading texts, as one constant object literal
 * with no functions and no work beyond building it on load. Each entry is keyed by an article slug
 * and moves from vocabulary, through remarks on chosen sentences, to multiple-choice questions
 * with explanations. The three parts support one another: in the library entry, "every second" is
 * glossed as a word, explained as once every two weeks in the lesson, then tested by a question
 * whose first option is "Every two weeks". The type import is erased when compiled, so loading
 * this module pulls in nothing else.
 */
import type { ArticleStudy } from '../types';

/**
 * No field marks the right answer: in each question the explanation in why supports the first
 * option, so reordering options loses that information. Tuples are read by position: words hold
 * term, part of speech and Chinese gloss; lesson pairs hold a sentence's opening words, then the
 * note; ask holds English, then Chinese. Lesson openings keep the curly quote when the sentence is
 * speech. Typographic apostrophes also matter, since a straight one would end the single-quoted
 * string. Record<string, ...> accepts any slug at compile time, so a misspelt key still
 * type-checks, and looking up an absent one gives undefined at run time.
 */
export const BEGINNER_STUDY: Record<string, ArticleStudy> = {
  'the-cat-at-the-station': {
    words: [
      ['station', 'n.', '车站'],
      ['next to', 'prep.', '在……旁边'],
      ['ticket', 'n.', '票'],
      ['hurry', 'n.', '匆忙'],
      ['moment', 'n.', '片刻'],
      ['a little', 'det.', '一点儿（不可数）'],
      ['late', 'adj.', '晚点的，迟到的'],
      ['angry', 'adj.', '生气的'],
    ],
    lesson: [
      [
        'An orange cat lives',
        '第一句用一般现在时 lives，说的是一直如此的事，不是今天才发生的事。主语是一只猫，所以动词要加 s。',
      ],
      [
        'Nobody knows where',
        '注意 where it came from 的语序。问句放进另一句话里，就不再倒装：不说 where did it come from。',
      ],
      ['Most people are in a hurry', 'in a hurry 是“赶时间”。前面要用 be 动词，a 也不能少。'],
      [
        'A boy gives it a little milk',
        'a little 用在不可数的东西前面，意思是有一点儿。如果去掉 a，说 little milk，就变成“几乎没有奶”了。on Fridays 带 s，表示每个星期五。',
      ],
      [
        'The trains are still late',
        'still 是“仍然”。站长先承认火车还是会晚点，下一句才说出重点：猫没有让火车变快，却让等车的人心情变好了。',
      ],
    ],
    questions: [
      {
        ask: ['Where does the cat sit every morning?', '猫每天早上坐在哪里？'],
        options: [
          'Next to the ticket window',
          'On a train',
          'In front of a small shop',
          'Under a tree',
        ],
        why: '第一段说它 sits next to the ticket window，就在售票窗口旁边。',
      },
      {
        ask: ['Who knows where the cat came from?', '谁知道猫是从哪里来的？'],
        options: [
          'Nobody',
          'The station master',
          'The boy with the milk',
          'Everybody at the station',
        ],
        why: '原文是 Nobody knows where it came from，没有人知道。',
      },
      {
        ask: ['What do most people do when they see the cat?', '大多数人看到猫时会怎么做？'],
        options: [
          'They stop for a moment',
          'They take it home',
          'They buy it something to eat',
          'They walk faster',
        ],
        why: '虽然赶时间，他们还是 stop for a moment，停下片刻。',
      },
      {
        ask: ['When does the boy bring milk?', '男孩什么时候带牛奶来？'],
        options: ['On Fridays', 'Every morning', 'On Sundays', 'When the train is late'],
        why: 'on Fridays 表示每逢星期五。',
      },
      {
        ask: ['What has the cat changed?', '猫带来了什么变化？'],
        options: [
          'Nobody is angry now',
          'The trains are on time',
          'Tickets are cheaper',
          'More trains stop here',
        ],
        why: '站长说火车有时还是晚点，“但现在没有人生气了”。变的是人的心情，不是火车。',
      },
    ],
  },

  'why-bread-smells-good': {
    words: [
      ['bakery', 'n.', '面包店'],
      ['smell', 'v. / n.', '闻到；气味'],
      ['fresh', 'adj.', '新鲜的'],
      ['flour', 'n.', '面粉'],
      ['alive', 'adj.', '活着的'],
      ['taste', 'n.', '味道'],
      ['oven', 'n.', '烤箱'],
      ['crust', 'n.', '面包皮'],
    ],
    lesson: [
      [
        'Walk past a bakery',
        '祈使句加 and you will，意思是“只要你这样做，就会那样”。这里不是在下命令，而是请你想象自己从面包店门口走过。at once 是“马上”。',
      ],
      [
        'Yeast is alive',
        'alive 放在 be 这样的动词后面。放在名词前面要换一个词，说 living things，不说 alive things。',
      ],
      [
        'It eats the sugar',
        'make 后面跟“谁”再跟动词原形：makes the dough grow，让面团变大。不要加 to。',
      ],
      [
        'The outside turns brown',
        'turn 加颜色，表示慢慢变成这种颜色。叶子变黄，脸变红，都可以用它。',
      ],
      [
        'So the best part',
        'So 告诉我们结论来了。前面说变棕色会产生新气味，而变棕色的是外面，所以最香的是面包皮。',
      ],
    ],
    questions: [
      {
        ask: ['What does yeast eat?', '酵母吃什么？'],
        options: ['The sugar in the flour', 'The salt in the water', 'The water', 'The crust'],
        why: '原文说 It eats the sugar in the flour，它吃的是面粉里的糖。',
      },
      {
        ask: ['What makes the dough grow?', '是什么让面团变大？'],
        options: ['Yeast', 'Salt', 'Cold water', 'Butter'],
        why: '酵母是活的，它吃掉糖，让面团变大。',
      },
      {
        ask: ['Why does good bread need time?', '好面包为什么需要时间？'],
        options: [
          'The dough grows slowly and gets its taste',
          'The baker sleeps late',
          'The oven must be cold when the dough goes in',
          'Flour is hard to find',
        ],
        why: 'This takes time, and it gives the bread its taste. 慢慢变大的过程，也给了面包味道。',
      },
      {
        ask: ['When does food make hundreds of new smells?', '食物什么时候会产生几百种新气味？'],
        options: [
          'When it turns brown',
          'When it has become cold',
          'When it is cut',
          'When it is wet',
        ],
        why: '第三段说，食物变成棕色时，会产生几百种新的气味。',
      },
      {
        ask: ['Which part of the bread smells best?', '面包的哪一部分最香？'],
        options: ['The crust', 'The middle', 'The flour on top', 'Every part is the same'],
        why: '最香的部分来自 crust，也就是烤成棕色的外皮。',
      },
    ],
  },
  'a-walk-after-dinner': {
    words: [
      ['sofa', 'n.', '沙发'],
      ['heavy', 'adj.', '沉重的'],
      ['badly', 'adv.', '糟糕地，不好'],
      ['daughter', 'n.', '女儿'],
      ['around', 'prep.', '围着，绕着'],
      ['moon', 'n.', '月亮'],
      ['cost', 'v.', '花费'],
      ['nothing', 'pron.', '没有东西'],
    ],
    lesson: [
      [
        'After dinner many people',
        '第一句用一般现在时，说的是很多人的习惯。从下一句起换成过去时，因为那是林先生从前的样子。时态一变，故事就开始了。',
      ],
      [
        'He felt heavy',
        'feel 后面跟形容词 heavy，sleep 后面跟副词 badly。感觉怎么样，用形容词；做得怎么样，用副词。',
      ],
      [
        'One evening his daughter',
        'One evening 是讲故事的好开头，意思是“有一天晚上”。前面不用加 in。',
      ],
      [
        'They talked about school',
        'about 说了三次，一次比一次远：学校，工作，月亮。作者想告诉你，他们什么都聊。',
      ],
      [
        'But Mr. Lin sleeps better',
        '散步只花了十五分钟，得到的却不只是睡眠。最后半句才是重点：他开始了解女儿的生活了。',
      ],
    ],
    questions: [
      {
        ask: ['What did Mr. Lin do after dinner for years?', '多年来，林先生晚饭后都做什么？'],
        options: [
          'He looked at his phone',
          'He went running',
          'He washed the car',
          'He read to his daughter',
        ],
        why: '他和很多人一样，坐在沙发上看手机。did that 指的就是这件事。',
      },
      {
        ask: ['Who had the idea to go for a walk?', '去散步是谁的主意？'],
        options: ['His daughter', 'His doctor', 'Mr. Lin', 'A neighbour'],
        why: '女儿拉着他的手说 Come with me。',
      },
      {
        ask: ['How long was the first walk?', '第一次散步走了多久？'],
        options: ['Fifteen minutes', 'Five minutes', 'One hour', 'The whole evening'],
        why: '他们 walked around the park for fifteen minutes。',
      },
      {
        ask: ['How often do they walk now?', '现在他们多久散一次步？'],
        options: ['Every day', 'Every Sunday', 'Once a month', 'Only in summer'],
        why: 'Now they walk every day.',
      },
      {
        ask: ['What has Mr. Lin learned on these walks?', '在散步中，林先生知道了什么？'],
        options: [
          'The names of his daughter’s friends',
          'The names of the stars',
          'How to sleep on a sofa',
          'The history of the park and its trees',
        ],
        why: '最后一句说，他知道了女儿所有朋友的名字。',
      },
    ],
  },
  'the-first-snow': {
    words: [
      ['snow', 'n.', '雪'],
      ['winter', 'n.', '冬天'],
      ['quiet', 'adj.', '安静的'],
      ['even', 'adv.', '甚至，连'],
      ['without', 'prep.', '没有'],
      ['glove', 'n.', '手套'],
      ['soft', 'adj.', '柔软的'],
      ['send', 'v.', '寄，发送'],
    ],
    lesson: [
      [
        'She is twenty years old',
        'has never seen 是现在完成时，说的是“到现在为止，一次也没有”。never 放在 has 和 seen 中间。',
      ],
      [
        'This winter she is studying',
        '这里用 is studying，因为她只是这个冬天在哈尔滨学习。如果说 she studies，就像是她一直都在那里。',
      ],
      [
        'In the morning everything',
        'even 是“连……也”。树是白的，车是白的，连狗也是白的。越想不到的东西，越放在最后。',
      ],
      [
        'The snow is soft',
        'colder than she thought，比她想的更冷。她只在照片里见过雪，而照片不会告诉你温度。',
      ],
      [
        '“It travels better.”',
        'travel 本来是旅行。说一样东西 travels well，意思是它经得起运输。雪会化，照片不会，朋友的玩笑就在这里。',
      ],
    ],
    questions: [
      {
        ask: ['Why is the snow special for Anan?', '雪对阿南来说为什么特别？'],
        options: [
          'She has never seen it before',
          'It is her birthday',
          'She has written a book about it',
          'It is summer',
        ],
        why: '她来自泰国，has never seen snow，从来没有见过雪。',
      },
      {
        ask: ['What is Anan doing in Harbin?', '阿南在哈尔滨做什么？'],
        options: [
          'She is studying',
          'She is visiting her mother',
          'She is selling gloves',
          'She is driving a bus',
        ],
        why: '原文说 This winter she is studying in Harbin。',
      },
      {
        ask: ['What does she forget when she runs out?', '她跑出去时忘了什么？'],
        options: ['Her gloves', 'Her phone', 'Her shoes', 'Her keys'],
        why: 'She runs out without her gloves. without 表示没有带。',
      },
      {
        ask: ['What does she want to do with the snow?', '她想拿雪做什么？'],
        options: ['Send it to her mother', 'Eat it', 'Make a snowman', 'Give it to the dogs'],
        why: '她把雪放进盒子里，想寄给妈妈。',
      },
      {
        ask: ['Why is a photo better?', '为什么照片更好？'],
        options: [
          'The snow would melt on the way',
          'Her mother sees snow every winter',
          'A photo is heavier',
          'The box is too small',
        ],
        why: '从哈尔滨到泰国，雪在路上就化成水了。朋友说 It travels better，就是这个意思。',
      },
    ],
  },
  'a-library-on-wheels': {
    words: [
      ['village', 'n.', '村庄'],
      ['hill', 'n.', '小山'],
      ['library', 'n.', '图书馆'],
      ['wheel', 'n.', '轮子'],
      ['every second', 'phr.', '每隔一（周、天）'],
      ['horn', 'n.', '喇叭'],
      ['driver', 'n.', '司机'],
      ['dirty', 'adj.', '脏的'],
    ],
    lesson: [
      [
        'So the library comes',
        '平常是人去图书馆。这里反过来，图书馆来找人。So 连着上一句：因为村里没有，所以它自己来。',
      ],
      [
        'The bus comes every second',
        'every second Tuesday 不是“每个星期二的第二次”，而是每隔一个星期二来一次，也就是两周一次。',
      ],
      [
        'The children wait at',
        'look 是看，listen 是听，后面要跟介词。等着听某种声音，用 listen for。',
      ],
      ['Each child may take', 'may 在这里表示允许：可以借三本。它比 can 更正式，像图书馆的规定。'],
      [
        'A clean book is',
        '最后一句像一句谚语。that nobody has read 说明是什么样的书。司机不怕书变脏，她怕的是没有人读。',
      ],
    ],
    questions: [
      {
        ask: ['What is the library?', '这个图书馆是什么？'],
        options: [
          'An old blue bus',
          'A room in the school',
          'A house on the hill',
          'A new red train',
        ],
        why: 'It is an old blue bus with two thousand books.',
      },
      {
        ask: ['How often does it come?', '它多久来一次？'],
        options: ['Every two weeks', 'Every day', 'Twice a week', 'Once a year'],
        why: 'every second Tuesday 是每隔一个星期二，也就是两周一次。',
      },
      {
        ask: ['How do the children know that it is coming?', '孩子们怎么知道它来了？'],
        options: [
          'They hear its horn',
          'The teacher calls them',
          'They get a letter',
          'They see a blue light',
        ],
        why: '他们在路边 listen for its horn，听它的喇叭声。',
      },
      {
        ask: ['How many books may one child take home?', '一个孩子可以带几本书回家？'],
        options: ['Three', 'One', 'Two', 'Ten'],
        why: 'Each child may take three books home.',
      },
      {
        ask: ['Why is Mrs. Zhou happy about dirty books?', '周阿姨为什么喜欢脏脏的书？'],
        options: [
          'They have been read',
          'They are cheaper',
          'She likes to wash them',
          'They are very old',
        ],
        why: '她说，干净的书是没有人读过的书。书脏了，说明有人读过。',
      },
    ],
  },
  'how-birds-find-home': {
    words: [
      ['autumn', 'n.', '秋天'],
      ['south', 'adv. / n.', '向南；南方'],
      ['thousand', 'num.', '千'],
      ['map', 'n.', '地图'],
      ['star', 'n.', '星星'],
      ['coast', 'n.', '海岸'],
      ['magnet', 'n.', '磁铁'],
      ['cloudy', 'adj.', '多云的'],
    ],
    lesson: [
      [
        'Some of them fly',
        'thousands of 表示“好几千”，thousand 要加 s，后面要有 of。如果前面有具体的数字，比如两千，就不加 s，也不用 of。',
      ],
      [
        'How do they find',
        '作者先提问题，再回答。读科普文章时，找到这个问题，就找到了全文的中心。',
      ],
      ['By day they look', 'by day 是“在白天”，at night 是“在夜里”。两个介词不一样，要整个记住。'],
      [
        'The earth is like',
        'like 在这里不是喜欢，而是“像”。地球像一块大磁铁，作者用熟悉的东西来解释看不见的东西。',
      ],
      [
        'So even on a cloudy',
        '阴天的夜晚没有太阳，也没有星星，前面说的办法都没用了。even 提醒你：这时候，磁铁的本领才最重要。',
      ],
    ],
    questions: [
      {
        ask: ['When do many birds fly south?', '许多鸟什么时候往南飞？'],
        options: ['In autumn', 'In spring', 'In summer', 'On cloudy days'],
        why: '文章第一句：In autumn many birds fly south.',
      },
      {
        ask: ['What do birds look at during the day?', '白天，鸟看什么来认路？'],
        options: ['The sun', 'The stars', 'Other birds’ maps', 'Street lamps'],
        why: 'By day they look at the sun. 星星是夜里用的。',
      },
      {
        ask: [
          'Which of these can birds feel and people cannot?',
          '哪一样是鸟能感觉到，而人不能的？',
        ],
        options: ['The magnet of the earth', 'The rain', 'The cold wind', 'The heat of the sun'],
        why: '第三段说，地球像一块大磁铁，birds can feel it，而我们没有这种本领。',
      },
      {
        ask: ['What helps birds on a cloudy night?', '多云的夜晚，什么能帮助鸟？'],
        options: [
          'They can feel where north is',
          'They follow cars',
          'They wait until they see the stars',
          'They ask older birds',
        ],
        why: '看不见星星时，它们仍然知道哪边是北方。',
      },
      {
        ask: ['What is the text about?', '这篇文章讲的是什么？'],
        options: [
          'How birds know the way',
          'Why birds sing',
          'What birds eat in winter',
          'How to catch a bird',
        ],
        why: '全文回答的是第一段的问题：How do they find the way?',
      },
    ],
  },
  'red-envelopes': {
    words: [
      ['envelope', 'n.', '信封'],
      ['inside', 'adv.', '在里面'],
      ['important', 'adj.', '重要的'],
      ['luck', 'n.', '运气'],
      ['rule', 'n.', '规则'],
      ['wish', 'v.', '祝愿'],
      ['in front of', 'prep.', '在……面前'],
      ['grandson', 'n.', '孙子'],
    ],
    lesson: [
      [
        'At Chinese New Year',
        '说节日用 at：at Chinese New Year，在春节期间。如果说某一天，才用 on。',
      ],
      [
        'Red stands for',
        'stand for 是“代表”，不是“站着”。颜色、字母和数字都可以 stand for 某个意思。',
      ],
      [
        'Say thank you',
        'wish 后面直接跟人，再跟祝福：wish the person a happy new year。不用加 for，也不用加 to。',
      ],
      [
        'And do not open it',
        '这条规矩的理由没有写出来：当面打开，好像你关心的只是钱。who gave it to you 说明是哪一个人。',
      ],
      [
        '“He says they smell',
        'smell of 是“有……的气味”。过年有什么气味？也许是新纸，也许是厨房。老人没有说，让你自己去想。',
      ],
    ],
    questions: [
      {
        ask: ['What is inside a red envelope?', '红包里面是什么？'],
        options: ['Money', 'A photo', 'Sweets', 'A letter'],
        why: 'There is money inside.',
      },
      {
        ask: ['What does the colour red stand for?', '红色代表什么？'],
        options: ['Good luck', 'Danger', 'Summer', 'A long life'],
        why: 'Red stands for good luck.',
      },
      {
        ask: ['How should you take the envelope?', '应该怎样接红包？'],
        options: [
          'With both hands',
          'With your left hand',
          'With your eyes closed',
          'Without a word',
        ],
        why: '第一条规矩是 Take the envelope with both hands，用双手接。',
      },
      {
        ask: ['When should you open it?', '应该什么时候打开？'],
        options: [
          'Later, when the giver is not there',
          'At once, in front of the giver',
          'Before you say thank you',
          'Never',
        ],
        why: '不要当着送红包的人打开，所以要等到以后。',
      },
      {
        ask: ['Why does the grandson like paper envelopes?', '孙子为什么喜欢纸的红包？'],
        options: [
          'They smell of New Year',
          'There is more money in them',
          'He has no phone',
          'They are quick and easy',
        ],
        why: '老人说：He says they smell of New Year. 又快又方便的是手机红包。',
      },
    ],
  },
  'tea-or-coffee': {
    words: [
      ['always', 'adv.', '总是'],
      ['same', 'adj.', '相同的'],
      ['wake', 'v.', '唤醒'],
      ['slowly', 'adv.', '慢慢地'],
      ['drink', 'n. / v.', '饮料；喝'],
      ['caffeine', 'n.', '咖啡因'],
      ['usually', 'adv.', '通常'],
      ['another', 'det.', '再一个'],
    ],
    lesson: [
      ['Li always drinks tea', 'always 放在动词前面。说习惯用一般现在时，主语是一个人，动词加 s。'],
      [
        'And every Sunday',
        'which one is better 只比较两样东西，所以用 better。三样以上才用 best。',
      ],
      [
        '“Tea wakes me up',
        '小李只加了一个词 slowly，就赢了这一回合。茶也能提神，只是不着急。英语里，这种重复别人的话再改一点的回答很有趣。',
      ],
      ['A cup of coffee', 'usually 是“通常”。作者很小心，因为很浓的茶也可能比很淡的咖啡多。'],
      [
        'Then he asked',
        'May I 比 Can I 更客气。汤姆没有说茶好喝，可是他还想要一杯。这个问题就是他的回答。',
      ],
    ],
    questions: [
      {
        ask: ['How often do the two friends meet?', '这两个朋友多久见一次面？'],
        options: ['Every Sunday', 'Every morning', 'Once a year', 'Every second Friday'],
        why: 'Two friends meet every Sunday.',
      },
      {
        ask: ['What does Li say about tea?', '小李怎么说茶？'],
        options: [
          'It wakes him up slowly',
          'It helps him sleep',
          'It wakes him up faster than coffee',
          'It has no caffeine',
        ],
        why: '他说 Tea wakes me up slowly，茶让他慢慢清醒。',
      },
      {
        ask: ['Which usually has more caffeine?', '哪一种通常咖啡因更多？'],
        options: ['A cup of coffee', 'A cup of tea', 'Both have the same', 'A glass of water'],
        why: '一杯咖啡里的咖啡因通常比一杯茶里多。',
      },
      {
        ask: ['Why did Tom drink tea last Sunday?', '上个星期天汤姆为什么喝茶？'],
        options: [
          'There was no coffee',
          'Li paid for it',
          'He was ill',
          'Tea was cheaper that day',
        ],
        why: '咖啡馆没有咖啡了，他 had to drink tea，只好喝茶。',
      },
      {
        ask: ['What does Tom’s question tell us?', '汤姆的问题说明了什么？'],
        options: [
          'He liked the tea',
          'He was angry',
          'He wanted to go home',
          'He was still looking for coffee',
        ],
        why: '他问能不能再来一杯，说明他喜欢这杯茶。',
      },
    ],
  },
  'why-is-the-sea-salty': {
    words: [
      ['salty', 'adj.', '咸的'],
      ['rock', 'n.', '岩石'],
      ['land', 'n.', '陆地'],
      ['tiny', 'adj.', '极小的'],
      ['carry', 'v.', '携带，运送'],
      ['million', 'num.', '百万'],
      ['stay behind', 'phr.', '留在后面'],
      ['journey', 'n.', '旅程'],
    ],
    lesson: [
      [
        'But the sea is so salty',
        'so 加形容词，再加 that，意思是“太……以至于”。海水咸到什么程度？咸到不能喝。',
      ],
      [
        'Rain falls on the land',
        'a tiny bit of salt，一点点盐。tiny 比 small 还要小。正因为这么少，所以你尝不出来。',
      ],
      [
        'Rivers carry it',
        'day after day，日复一日。同一个词说两遍，中间加 after，就有了“一直不停”的感觉。',
      ],
      [
        'The salt cannot fly',
        '作者故意用了 fly，好像盐是一只动物。其实是说，水会蒸发，而盐不会。简单的词也能讲清楚科学。',
      ],
      [
        'So the water travels',
        '水从海到天上，再变成雨回来，是一个圈。盐只有去，没有回。几百万年以后，海就这么咸了。',
      ],
    ],
    questions: [
      {
        ask: ['Where does most of the salt come from?', '大部分盐来自哪里？'],
        options: ['From rocks', 'From fish', 'From the rain clouds', 'From ships'],
        why: 'Most of it comes from rocks. 大部分来自岩石。',
      },
      {
        ask: ['How does the salt get to the sea?', '盐怎么到海里去？'],
        options: ['Rivers carry it', 'The wind blows it', 'People bring it', 'Birds drop it'],
        why: '雨水把盐从石头里带走，然后 rivers carry it to the sea。',
      },
      {
        ask: ['Why can’t you taste salt in a river?', '为什么尝不出河水里的盐？'],
        options: [
          'There is only a tiny bit of it',
          'River water is too cold',
          'The salt lies at the bottom of the river',
          'Fish eat it',
        ],
        why: '雨水每次只带走 a tiny bit，一点点，所以尝不出来。',
      },
      {
        ask: ['What happens when the sun warms the sea?', '太阳晒热海面时会怎样？'],
        options: [
          'Water goes up, and the salt stays',
          'Salt goes up, and the water stays',
          'The sea becomes sweet',
          'Rivers stop',
        ],
        why: '一部分水升到空中，而盐留了下来。',
      },
      {
        ask: ['Which of the two travels in a circle?', '水和盐，哪一个是一圈一圈地旅行？'],
        options: ['The water', 'The salt', 'Both', 'Neither'],
        why: 'The water travels in a circle. 对盐来说，这趟旅程没有回头路。',
      },
    ],
  },
  'people-laugh-together': {
    words: [
      ['laugh', 'v. / n.', '笑；笑声'],
      ['alone', 'adj.', '独自的'],
      ['probably', 'adv.', '很可能'],
      ['scientist', 'n.', '科学家'],
      ['surprise', 'n.', '惊讶，意外'],
      ['joke', 'n.', '笑话'],
      ['mean', 'v.', '意思是'],
      ['funny', 'adj.', '好笑的'],
    ],
    lesson: [
      [
        'Think of the last time',
        'the last time 后面直接跟一句话：你上次笑的时候。laugh out loud 是笑出声来，网上的缩写 LOL 就是这么来的。',
      ],
      [
        'Were you alone?',
        'alone 只说“一个人”，不说心情。感到孤单，要用 lonely。一个人也可以很快乐。',
      ],
      ['People laugh much more', 'more often 是“更经常”，前面加 much，差别就更大：多得多。'],
      [
        'Most of them did not laugh',
        'laugh at 后面可以跟笑话，也可以跟人。跟人的时候要小心，意思会变成“嘲笑”。',
      ],
      [
        'So a laugh does not always',
        'not always 是“不总是”，不是“总是不”。有时候笑是因为好笑，但常常是因为喜欢在一起。',
      ],
    ],
    questions: [
      {
        ask: ['When do people laugh more often?', '人们什么时候笑得更多？'],
        options: [
          'When they are with others',
          'When they are alone',
          'When they are tired in the evening',
          'When they read',
        ],
        why: '第一段说，和别人在一起时，人们笑的次数多得多。',
      },
      {
        ask: ['What did the scientist do?', '那位科学家做了什么？'],
        options: [
          'He listened to people talking',
          'He told people jokes on the street',
          'He opened a shop',
          'He wrote a funny book',
        ],
        why: '他 listened to people talking in shops and on the street。',
      },
      {
        ask: ['What was the surprise?', '让他意外的是什么？'],
        options: [
          'Most people did not laugh at jokes',
          'Nobody laughed',
          'Only children laughed',
          'People laughed only when somebody told a joke',
        ],
        why: '大多数人不是因为笑话，而是听到普通的话就笑了。',
      },
      {
        ask: ['Which sentence made people laugh?', '哪句话让人们笑了？'],
        options: [
          'I have to go now',
          'Why did the chicken cross the road?',
          'I like being here with you',
          'That is not funny',
        ],
        why: '文中的例子是 I have to go now，一句很普通的话。',
      },
      {
        ask: ['What does a laugh often mean?', '笑声常常是什么意思？'],
        options: [
          'I am happy to be with you',
          'You are wrong',
          'I know a better joke',
          'I know what you will say next',
        ],
        why: 'Often it means, “I like being here with you.”',
      },
    ],
  },
  'the-night-market': {
    words: [
      ['empty', 'adj.', '空的'],
      ['smoke', 'n.', '烟'],
      ['market', 'n.', '市场'],
      ['dumpling', 'n.', '饺子'],
      ['stick', 'n.', '小棍，签子'],
      ['sugar', 'n.', '糖'],
      ['dragon', 'n.', '龙'],
      ['quick', 'adj.', '快的'],
    ],
    lesson: [
      [
        'At seven it is full',
        'be full of 是“充满”。light 和 smoke 不可数，不加 s。三个名词放在一起，你就看到、闻到、听到了夜市。',
      ],
      [
        'Nina has only fifty',
        'only 告诉你钱不多。so 后面是结果：所以她先看，后买。这是一个聪明的顾客。',
      ],
      [
        'An old man is making',
        '前面都是一般现在时，这里换成 is making。镜头停下来了，你正在看他做。out of sugar 是“用糖做成”。',
      ],
      [
        '“It is too beautiful',
        'too 加形容词，再加 to 和动词，意思是“太……而不能”。太漂亮了，不能吃。句子里没有 not，意思却是否定的。',
      ],
      [
        '“The night is warm',
        '糖在热天会化。老人不说糖会化，而说 dragons do not live long，好像龙是活的。这就是他的幽默。',
      ],
    ],
    questions: [
      {
        ask: ['When does the night market open?', '夜市什么时候开张？'],
        options: ['At seven o’clock', 'At six o’clock', 'At midnight', 'In the morning'],
        why: '六点街上还是空的，到了七点就满是灯光和人。',
      },
      {
        ask: ['Why does Nina look at everything first?', '妮娜为什么先把每样东西都看一遍？'],
        options: [
          'She has little money',
          'She is not hungry',
          'She has lost her friend',
          'She wants to sell something',
        ],
        why: '她 only 有五十块钱，so 她慢慢走，先看再买。',
      },
      {
        ask: ['What does the old man make?', '老人做的是什么？'],
        options: ['Animals out of sugar', 'Cold noodles', 'Paper lanterns', 'Fruit juice'],
        why: 'An old man is making animals out of sugar.',
      },
      {
        ask: ['Why doesn’t Nina want to eat the dragon?', '妮娜为什么不想吃那条龙？'],
        options: ['It is too beautiful', 'It is too sweet', 'It is too hot', 'It is too expensive'],
        why: '她说 It is too beautiful to eat，太漂亮了，舍不得吃。',
      },
      {
        ask: ['Why should she be quick?', '她为什么要快一点？'],
        options: [
          'The sugar will melt',
          'The market is closing',
          'Other people are waiting',
          'The dragon can fly',
        ],
        why: '今晚天热，糖会化。老人说“龙可活不长”，就是这个意思。',
      },
    ],
  },
  'the-new-teacher': {
    words: [
      ['art', 'n.', '美术，艺术'],
      ['nervous', 'adj.', '紧张的'],
      ['drop', 'v.', '掉落'],
      ['forget', 'v.', '忘记'],
      ['terrible', 'adj.', '糟糕的'],
      ['poor', 'adj.', '可怜的'],
      ['tail', 'n.', '尾巴'],
      ['anyone', 'pron.', '任何人'],
    ],
    lesson: [
      ['On his first day', 'more nervous than，比……更紧张。长的形容词不加 er，在前面用 more。'],
      [
        'It looks like a table',
        'look like 是“看起来像”。一张长了鼻子的桌子！好的比喻能让人马上看见画面。',
      ],
      [
        '“Who can help this poor',
        'poor 放在动物前面，不是“穷”，而是“可怜”。老师没有说“我画得不好”，而是请大家来救一匹马。',
      ],
      [
        'Ten hands go up',
        'One child 后面跟 another，意思是“一个……另一个……”。画坏的马，成了全班一起画的马。',
      ],
      [
        '“I saw your pictures',
        '这里突然用了过去时 saw。女孩以前就见过他的画，所以她知道真相：那匹糟糕的马是老师故意画的。',
      ],
    ],
    questions: [
      {
        ask: ['What does Mr. Park teach?', '朴老师教什么？'],
        options: ['Art', 'English', 'Music', 'Sport'],
        why: 'Mr. Park is the new art teacher.',
      },
      {
        ask: ['How does he feel at first?', '一开始他感觉怎么样？'],
        options: ['Very nervous', 'Very angry', 'Bored and a little tired', 'Quite calm'],
        why: '他比孩子们还紧张，铅笔都掉了。',
      },
      {
        ask: ['What do the children do with the horse?', '孩子们对那匹马做了什么？'],
        options: [
          'They make it better',
          'They clean the board',
          'They draw a table',
          'They give it a name',
        ],
        why: '一个孩子给它画更好的腿，另一个给它画长尾巴。',
      },
      {
        ask: ['What does the girl know?', '那个女孩知道什么？'],
        options: [
          'Mr. Park can draw very well',
          'Mr. Park has a horse',
          'The hall is closed',
          'The horse was drawn by a child',
        ],
        why: '她在大厅里见过他的画，所以说 You can draw horses。',
      },
      {
        ask: ['Why did he draw a bad horse?', '他为什么画了一匹糟糕的马？'],
        options: [
          'He wanted the children to join in',
          'He had no pencil',
          'He had forgotten what a horse looks like',
          'The board was too small',
        ],
        why: '他会画马，却故意画坏，好让孩子们来帮忙。所以他请女孩不要告诉别人。',
      },
    ],
  },
  'three-kinds-of-chopsticks': {
    words: [
      ['chopsticks', 'n.', '筷子'],
      ['closely', 'adv.', '仔细地'],
      ['share', 'v.', '分享'],
      ['useful', 'adj.', '有用的'],
      ['thin', 'adj.', '细的，薄的'],
      ['bone', 'n.', '骨头，鱼刺'],
      ['metal', 'n.', '金属'],
      ['funeral', 'n.', '葬礼'],
    ],
    lesson: [
      [
        'But look closely',
        '祈使句加 and you will，意思是“只要这样做，就会那样”：仔细看，你就会发现。closely 是“仔细地”，不是“近地”。',
      ],
      [
        'Families often share',
        '作者不只说筷子长，还说为什么长。so 后面是原因带来的结果。读的时候，找到每一种筷子的理由，就记住了。',
      ],
      [
        'Japanese chopsticks are',
        '比较两样东西用 shorter。跟谁比？上一句说的是中国筷子，所以不用再说 than。',
      ],
      [
        'Korean chopsticks are often',
        'made of 后面是材料，而且还看得出来是什么。be made 是被动：筷子是被做成的。',
      ],
      [
        'One rule is the same',
        '冒号后面就是那条规矩。never 加动词原形，比 do not 更强：千万不要。',
      ],
    ],
    questions: [
      {
        ask: ['Why are Chinese chopsticks long?', '中国筷子为什么长？'],
        options: [
          'The dishes are in the middle of the table',
          'Chinese people are tall',
          'Long wood is cheaper',
          'Long ones are better for taking bones out of fish',
        ],
        why: '一家人分享桌子中间的大盘菜，筷子长一些才方便。',
      },
      {
        ask: ['What are Japanese chopsticks good for?', '日本筷子适合做什么？'],
        options: [
          'Picking bones out of fish',
          'Cutting meat',
          'Eating soup',
          'Sharing big dishes with others',
        ],
        why: '它们头很细，good for picking the bones out of fish。',
      },
      {
        ask: ['Which chopsticks are often made of metal?', '哪种筷子常常用金属做成？'],
        options: ['Korean ones', 'Chinese ones', 'Japanese ones', 'None of them'],
        why: 'Korean chopsticks are often flat and made of metal.',
      },
      {
        ask: ['What should you never do?', '千万不要做什么？'],
        options: [
          'Stand your chopsticks up in rice',
          'Lay your chopsticks next to the bowl',
          'Share a dish',
          'Eat fish',
        ],
        why: '把筷子竖着插在饭里，会让人想到葬礼。',
      },
      {
        ask: ['What is the best short title for this text?', '哪个短标题最适合这篇文章？'],
        options: [
          'Same idea, different shapes',
          'How to cook rice',
          'Where to find the best food in Asia',
          'Why forks are better',
        ],
        why: '三个国家都用筷子，但长短、形状和材料各不相同。',
      },
    ],
  },
  'the-lost-glove': {
    words: [
      ['glove', 'n.', '手套'],
      ['pick up', 'phr.', '捡起'],
      ['fence', 'n.', '栅栏'],
      ['owner', 'n.', '主人'],
      ['plastic', 'adj.', '塑料的'],
      ['note', 'n.', '便条'],
      ['gone', 'adj.', '不见了'],
      ['drawing', 'n.', '图画'],
    ],
    lesson: [
      [
        'Somebody picked it up',
        'so that 后面是目的：为了让主人能看见。somebody 是“有人”，我们一直不知道是谁，这正是故事温暖的地方。',
      ],
      [
        'On Tuesday it rained',
        'put something over 是“罩在上面”。又是一个 somebody，也许是同一个人，也许是另一个人。',
      ],
      [
        'On Wednesday there was',
        '纸条上问 Are you cold，是在问手套，好像手套会冷一样。其实是写给丢手套的孩子看的。',
      ],
      ['On Friday the glove', 'be gone 是“不见了”。它说的是现在的结果，不说是谁拿走的。'],
      [
        'Under it were four',
        '答案在最后：汤很好喝。作者没有写谁去了12号，也没有写他们说了什么，四个词就把故事讲完了。',
      ],
    ],
    questions: [
      {
        ask: ['Where did somebody put the glove?', '有人把手套放在了哪里？'],
        options: ['On top of a fence', 'In a shop', 'In a bowl of soup', 'Under a tree'],
        why: '有人把它 put on top of a fence，套在栅栏顶上。',
      },
      {
        ask: ['Why was there a plastic bag over the glove?', '手套上为什么罩了塑料袋？'],
        options: [
          'It was raining',
          'Somebody wanted to sell it',
          'It was dirty',
          'It was a present',
        ],
        why: '星期二下雨了，塑料袋能让手套保持干燥。',
      },
      {
        ask: ['What did the note offer?', '纸条上提供了什么？'],
        options: ['Soup', 'Money', 'A new glove', 'A bed'],
        why: '纸条上写着 We have soup，还有门牌号。',
      },
      {
        ask: ['What was there on Friday?', '星期五那里有什么？'],
        options: ['A drawing', 'Two gloves', 'A bowl', 'A second note about rain'],
        why: '手套不见了，In its place there was a drawing。',
      },
      {
        ask: ['What happened between Wednesday and Friday?', '星期三到星期五之间发生了什么？'],
        options: [
          'The girl went to house number 12',
          'The glove flew away',
          'The fence broke',
          'The girl found new gloves in a shop',
        ],
        why: '画下面写着 The soup was good，说明小女孩去了12号，喝了汤。',
      },
    ],
  },
};
