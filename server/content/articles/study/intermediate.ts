/*
 * Supplies Chinese-language study notes for a set of short English articles, as one constant
 * object keyed by article slug. Each entry carries vocabulary with part of speech and Chinese
 * gloss, a lesson that walks through the text by pairing a short English excerpt with a Chinese
 * explanation, and multiple-choice questions asked in both languages. The three parts lean on the
 * same article text, so a change to its wording or facts can leave excerpts, answers and
 * explanations out of step. There is no logic here: the import is type-only and vanishes at
 * compile time, leaving plain data.
 */
import type { ArticleStudy } from '../types';

/**
 * In every question the correct option comes first and no field marks it, so sorting or reordering
 * options loses the answer. For the slow train, 'Nine hours' leads, while 'Thirty-one hours' is a
 * distractor built from the station count, which `why` points out; edit options and `why`
 * together. Entries keep one shape: eight words, five lesson pairs, five questions with four
 * options. Tuples are read by position: word, part of speech, gloss; excerpt, note; English
 * question, Chinese question. With string keys, the Record type doesn't catch a misspelt slug, and
 * looking up an absent one yields undefined at run time.
 */
export const INTERMEDIATE_STUDY: Record<string, ArticleStudy> = {
  'the-town-that-turned-off-its-lights': {
    words: [
      ['headlight', 'n.', '车头灯'],
      ['faint', 'adj.', '暗淡的，微弱的'],
      ['pollution', 'n.', '污染'],
      ['replace', 'v.', '替换'],
      ['downwards', 'adv.', '向下'],
      ['unexpected', 'adj.', '意想不到的'],
      ['blanket', 'n.', '毯子'],
      ['electricity', 'n.', '电'],
    ],
    lesson: [
      [
        'Street lamps, shop signs',
        'so bright that 表示“亮得以至于”。星星并没有消失，disappear 说的是我们看不见了。',
      ],
      [
        'It replaced its lamps',
        'replace A with B，用 B 换掉 A，顺序不能反。that shine only downwards 说明是什么样的灯：光不往天上跑。',
      ],
      [
        'Would the streets still be safe',
        '这句没有引号，却是居民们心里的问题。作者把 will 换成 would，让我们像在听他们说话。这叫自由间接引语。',
      ],
      [
        'They soon got used to',
        'get used to 后面跟名词，意思是“习惯了”。不要和 used to 加动词混淆，那是“过去常常”。',
      ],
      [
        'Today the town earns',
        'than it ever saved，比它曾经省下的还要多。小镇本想省电，结果却靠黑暗赚了钱，这就是上一段说的意想不到的事。',
      ],
    ],
    questions: [
      {
        ask: ['Why can’t you see many stars in a city?', '为什么在城市里看不到多少星星？'],
        options: [
          'The sky is too bright',
          'There are too many clouds',
          'Buildings are too high',
          'Stars shine only in the mountains',
        ],
        why: '灯光把夜空照得太亮，暗淡的星星就看不见了。',
      },
      {
        ask: ['What is special about the new lamps?', '新路灯有什么特别？'],
        options: [
          'They are weaker and shine only downwards',
          'They are brighter and cheaper',
          'They change colour',
          'They are brighter but switched on later',
        ],
        why: '新灯是 weaker ones that shine only downwards。十一点是关灯，不是开灯。',
      },
      {
        ask: ['What worried people at first?', '起初人们担心什么？'],
        options: [
          'Whether the streets were safe',
          'Whether tourists would come',
          'How much telescopes cost',
          'Whether the new lamps would last',
        ],
        why: 'Would the streets still be safe? 就是他们的担心。',
      },
      {
        ask: ['What was the unexpected result?', '意想不到的结果是什么？'],
        options: [
          'Visitors came to see the stars',
          'The town became richer by selling lamps',
          'Scientists moved to the town',
          'People stopped sleeping',
        ],
        why: '游客带着毯子和望远镜来看星星。',
      },
      {
        ask: ['What does the last sentence say about money?', '最后一句关于钱说了什么？'],
        options: [
          'The stars bring in more than the town saved',
          'The town now spends more on electricity than before',
          'The lamps cost too much',
          'Visitors pay for the electricity',
        ],
        why: '小镇靠星星赚的钱，比省下的电费还多。',
      },
    ],
  },
  'a-second-language-for-grandma': {
    words: [
      ['granddaughter', 'n.', '孙女'],
      ['mostly', 'adv.', '主要地'],
      ['wave', 'v.', '挥手'],
      ['run out of', 'phr.', '用完'],
      ['kettle', 'n.', '水壶'],
      ['pronunciation', 'n.', '发音'],
      ['correct', 'v.', '纠正'],
      ['plenty of', 'phr.', '大量的'],
    ],
    lesson: [
      [
        'On video calls they waved',
        'run out of 是“用完了”。可以用完牛奶，也可以用完话题。things to say，要说的话，动词放在名词后面。',
      ],
      [
        'So she started to learn',
        'So 很短，力量却很大。没有人要求她学，是没有话说的难过让她开始的。',
      ],
      [
        'She put small notes',
        '这是个好办法：每次打开冰箱，就看一眼这个词。不用专门找时间，单词自己来找你。',
      ],
      [
        'Her pronunciation was strange',
        'with great pleasure 是“非常高兴地”。通常是大人纠正孩子，这里反过来了，孙女当然高兴。',
      ],
      [
        'But I have what young',
        'what 在这里等于 the things that，“年轻学生没有的东西”。冒号后面的第二样最重要：有一个人在等她说下一句话。',
      ],
    ],
    questions: [
      {
        ask: ['Why did Wang Meihua start to learn English?', '王美华为什么开始学英语？'],
        options: [
          'She wanted to talk with her granddaughter',
          'She wanted to work in Canada',
          'Her son asked her to',
          'She wanted to read the notes in her kitchen',
        ],
        why: '视频时两人没有话说，所以她开始学。',
      },
      {
        ask: ['How did she remember the names of things?', '她怎么记住东西的名称？'],
        options: [
          'She put notes on them',
          'She drew pictures of them',
          'She sang them',
          'She recorded them',
        ],
        why: 'She put small notes on everything in her kitchen.',
      },
      {
        ask: ['How many words did she learn a day?', '她每天学几个单词？'],
        options: ['Five', 'Two', 'Ten', 'Seventy'],
        why: 'She learned five words a day and used them in the evening.',
      },
      {
        ask: ['How did the granddaughter feel about correcting her?', '孙女纠正她时感觉怎样？'],
        options: ['She enjoyed it', 'She was bored', 'She was ashamed', 'She refused to do it'],
        why: 'with great pleasure 表示她非常乐意。',
      },
      {
        ask: [
          'What does Wang Meihua have that young students lack?',
          '王美华有什么是年轻学生没有的？',
        ],
        options: [
          'Time, and somebody waiting to hear her',
          'A better memory',
          'A teacher from Canada',
          'More money, and a teacher from abroad',
        ],
        why: '她说自己有大把时间，还有一个在等她说下一句话的人。',
      },
    ],
  },
  'the-slow-train': {
    words: [
      ['joke', 'v.', '开玩笑'],
      ['basket', 'n.', '篮子'],
      ['pear', 'n.', '梨'],
      ['carriage', 'n.', '车厢'],
      ['retired', 'adj.', '退休的'],
      ['soldier', 'n.', '士兵'],
      ['apologise', 'v.', '道歉'],
      ['journey', 'n.', '旅程'],
    ],
    lesson: [
      [
        'The slow one takes nine',
        '三个短语排在一起：九个小时，三十一站，车窗能打开。前两个像缺点，第三个忽然是优点。作者的态度已经藏在里面了。',
      ],
      [
        'My friends thought I was joking',
        'thought 是过去时，所以后面也用 was joking。汉语不用变，英语要让两个动词站在同一个时间里。',
      ],
      [
        'At the second stop',
        'by the fourth stop，到第四站的时候，事情已经发生了。by 说的是“不晚于”。只过了两站，全车厢都在吃梨。',
      ],
      [
        'A soldier slept on my',
        '道歉二十分钟当然是夸张。他越不好意思，我们越能看出这趟车上的人有多可爱。',
      ],
      [
        'On a fast train the journey',
        '这两句话结构一样，只换了几个词，意思却正好相反。前一句，旅途挡在你和计划中间；后一句，旅途就是计划。',
      ],
    ],
    questions: [
      {
        ask: ['How long does the slow train take?', '慢车要多长时间？'],
        options: ['Nine hours', 'Two hours', 'Thirty-one hours', 'Four hours'],
        why: '快车两个小时，慢车九个小时。三十一是车站的数目。',
      },
      {
        ask: ['What did the friends think?', '朋友们怎么想？'],
        options: [
          'The writer could not be serious',
          'The slow train was a good idea',
          'The ticket was too expensive',
          'The writer liked pears',
        ],
        why: 'They thought I was joking，他们以为作者在开玩笑。',
      },
      {
        ask: ['Where did the pears come from?', '梨是从哪里来的？'],
        options: [
          'A woman brought them onto the train',
          'The writer bought them',
          'They were sold at every stop',
          'The teacher had grown them in his garden',
        ],
        why: '第二站上来一个提着两篮梨的女人。',
      },
      {
        ask: ['What did the retired teacher do?', '退休老师做了什么？'],
        options: [
          'Told the others the names of the rivers',
          'Slept on the writer’s shoulder',
          'Apologised to everybody for twenty minutes',
          'Opened the windows',
        ],
        why: 'A retired teacher explained the names of the rivers. 睡着的是士兵。',
      },
      {
        ask: ['What is the writer’s main point?', '作者的主要观点是什么？'],
        options: [
          'On a slow train the journey itself is worth it',
          'Fast trains should stop more often',
          'One should always make plans before a long journey',
          'Slow trains are always late',
        ],
        why: 'On a slow one, it is the plan. 旅途本身就是目的。',
      },
    ],
  },
  'the-secret-of-sleep': {
    words: [
      ['brain', 'n.', '大脑'],
      ['sort', 'v.', '整理，分类'],
      ['event', 'n.', '事件'],
      ['worth', 'adj.', '值得的'],
      ['experiment', 'n.', '实验'],
      ['awake', 'adj.', '醒着的'],
      ['goods', 'n.', '货物'],
      ['staff', 'n.', '全体员工'],
    ],
    lesson: [
      [
        'Sleep looks like doing',
        'like 是介词，后面的动词要变成 doing。下一句的 In fact 是“其实”，它总是带来一个相反的事实。',
      ],
      [
        'While you lie still',
        'worth 后面的动词也用 ing：worth keeping，值得留下。still 在这里不是“仍然”，而是“一动不动”。',
      ],
      [
        'In many experiments',
        'remembered more than 后面跟的是另一群人。科学结论要公平比较，所以作者加了 for the same time，时间一样长。',
      ],
      [
        'The words you read',
        'without your noticing it，在你没有察觉的时候。a second lesson 是比喻：睡着以后，大脑又复习了一遍。',
      ],
      [
        'You fill the shop with goods',
        '商店是记忆，货物是知识，员工是睡眠。员工都回家了，东西只能堆在地上。好比喻比三句道理更清楚。',
      ],
    ],
    questions: [
      {
        ask: ['What does the brain do while you sleep?', '你睡觉时，大脑在做什么？'],
        options: [
          'It sorts the events of the day',
          'It rests completely',
          'It learns new words without any help',
          'It plans the next day',
        ],
        why: 'It sorts the events of the day，还决定哪些值得留下。',
      },
      {
        ask: ['Who remembered more in the experiments?', '在实验中，谁记得更多？'],
        options: [
          'People who slept after studying',
          'People who stayed awake',
          'People who studied all night long',
          'People who drank coffee',
        ],
        why: '学习后睡觉的人，比同样时间里醒着的人记得更多。',
      },
      {
        ask: ['What is “a second lesson”?', 'a second lesson 指的是什么？'],
        options: [
          'What the brain does with the words at night',
          'An evening class',
          'Another hour with the book on the next morning',
          'Reading a text twice',
        ],
        why: '你睡着时，大脑又处理了一遍晚上读过的单词。',
      },
      {
        ask: [
          'What does the writer think of studying all night before an exam?',
          '作者怎么看考前通宵复习？',
        ],
        options: [
          'It is a poor idea',
          'It helps good students',
          'It is the only way',
          'It works with enough food',
        ],
        why: '原文说 studying all night before an exam is a poor idea。',
      },
      {
        ask: [
          'In the last picture, what does the staff stand for?',
          '在最后的比喻中，员工代表什么？',
        ],
        options: ['Sleep', 'The teacher', 'The exam', 'The books'],
        why: '没有睡眠，就没有“员工”把新知识放上货架。',
      },
    ],
  },
  'noodles-for-one': {
    words: [
      ['embarrassing', 'adj.', '令人尴尬的'],
      ['waiter', 'n.', '服务员'],
      ['notice', 'v.', '注意到'],
      ['single', 'adj.', '单人的'],
      ['portion', 'n.', '（食物的）一份'],
      ['hook', 'n.', '挂钩'],
      ['pretend', 'v.', '假装'],
      ['chew', 'v.', '咀嚼'],
    ],
    lesson: [
      [
        'Eating alone in a restaurant',
        'used to feel 说的是过去，现在不一样了。主语是 Eating alone，一个动词变成 ing，就能当名词用。',
      ],
      [
        'The waiter would ask',
        'would 在这里不是“会”，而是过去一次又一次发生的事。Just one 里的 just 虽然客气，却让人觉得自己少了什么。',
      ],
      [
        'More people live on their own',
        'on their own 等于 alone，但更像是自己的选择。has noticed 用现在完成时，因为变化还在继续。',
      ],
      [
        'Nobody has to pretend',
        '这句话很会观察。一个人吃饭时，很多人看手机，不是因为有消息，而是怕别人觉得自己孤单。',
      ],
      [
        '“This is the half hour',
        '批评者说 lonelier，护士却说这是一天里唯一安静的时候。听见自己嚼东西，听起来好笑，其实是说：终于轮到我自己了。',
      ],
    ],
    questions: [
      {
        ask: ['Where did single guests have to sit in the past?', '过去，单独来的客人坐在哪里？'],
        options: [
          'Next to the kitchen door',
          'By the window',
          'At the longest table of all',
          'Outside',
        ],
        why: '服务员会把你带到厨房门边最差的桌子。',
      },
      {
        ask: ['Why have restaurants changed?', '餐馆为什么改变了？'],
        options: [
          'More people live alone',
          'Kitchens have become smaller',
          'Waiters asked for it',
          'Noodles became popular',
        ],
        why: 'More people live on their own, and restaurants have noticed.',
      },
      {
        ask: ['Which of these is offered now?', '现在餐馆提供什么？'],
        options: ['Half portions', 'Free phones', 'Bigger tables', 'A friend to eat with'],
        why: '文中提到带隔板的单人座、半份菜和挂包的钩子。',
      },
      {
        ask: ['Why did people pretend to read messages?', '人们为什么假装看消息？'],
        options: [
          'They felt embarrassed to sit alone',
          'The food came too late',
          'The waiter asked them to',
          'They were waiting for an important call',
        ],
        why: '一个人吃饭让人尴尬，看手机能让自己显得有事做。',
      },
      {
        ask: ['Why does the nurse like eating alone?', '护士为什么喜欢一个人吃饭？'],
        options: [
          'It is her only quiet time',
          'She has no friends',
          'It is cheaper',
          'She can eat as much as she likes',
        ],
        why: '她整天都在跟人说话，这半个小时才能安静下来。',
      },
    ],
  },
  'paper-cuts': {
    words: [
      ['scissors', 'n.', '剪刀'],
      ['sheet', 'n.', '一张（纸）'],
      ['fold', 'v.', '折叠'],
      ['rooster', 'n.', '公鸡'],
      ['decorate', 'v.', '装饰'],
      ['plenty', 'n.', '富足'],
      ['marriage', 'n.', '婚姻'],
      ['lantern', 'n.', '灯笼'],
    ],
    lesson: [
      [
        'Give Mrs. Gao a sheet',
        '祈使句加 and，意思是“只要这样做，就会那样”。will not 在这里不是“将来不会”，而是“从来不”，说的是她的习惯。',
      ],
      [
        'She folds, turns and cuts',
        '三个动词连着说，动作就快起来了。while she talks about the weather 说明这对她来说太容易了。',
      ],
      [
        'Paper cutting has decorated',
        'has decorated 加 for centuries：几百年来一直如此，现在还是。这正是现在完成时的用处。',
      ],
      [
        'Fish stand for plenty',
        '因为汉语里“鱼”和“余”同音。这里的 words 是复数：两个词听起来一样。外国读者只有看到这个理由，才明白为什么是鱼。',
      ],
      [
        '“But where does it land',
        '奶奶没有说飞船不好，她只问了一个问题：过年时它停在哪里？意思是，它和我们有什么关系。孙子听懂了，于是飞船挂上了灯笼。',
      ],
    ],
    questions: [
      {
        ask: ['What does Mrs. Gao do before she cuts?', '高奶奶剪之前做什么？'],
        options: [
          'She folds the paper',
          'She draws lines',
          'She paints the paper',
          'She looks at a picture',
        ],
        why: '她一条线都不画，只是 folds, turns and cuts。',
      },
      {
        ask: ['Why do fish stand for plenty?', '鱼为什么代表富余？'],
        options: [
          'The two words sound alike',
          'Fish are expensive',
          'Fish live long',
          'Fish are the easiest shape to cut',
        ],
        why: 'because the two words sound alike，两个字读音相同。',
      },
      {
        ask: ['What does a pair of birds wish?', '一对鸟表示什么祝愿？'],
        options: ['A happy marriage', 'A long journey', 'Good weather', 'Many children'],
        why: 'A pair of birds wishes a couple a happy marriage.',
      },
      {
        ask: [
          'What did the grandmother miss in the first spaceship?',
          '奶奶觉得第一艘飞船少了什么？',
        ],
        options: ['A link to New Year', 'Good wings', 'A pair of birds on the wings', 'A pilot'],
        why: '她夸翅膀不错，却问过年时它停在哪儿，也就是和过年有什么关系。',
      },
      {
        ask: ['What did the grandson do in the end?', '孙子最后怎么做？'],
        options: [
          'He joined the new with the old',
          'He stopped cutting paper',
          'He cut only roosters',
          'He showed her how to cut spaceships',
        ],
        why: '现在他的飞船都挂着灯笼，新题材和老传统结合在了一起。',
      },
    ],
  },
  'the-repair-cafe': {
    words: [
      ['toaster', 'n.', '烤面包机'],
      ['volunteer', 'n.', '志愿者'],
      ['thread', 'n.', '线'],
      ['repair', 'v.', '修理'],
      ['screwdriver', 'n.', '螺丝刀'],
      ['fault', 'n.', '故障'],
      ['loose', 'adj.', '松的'],
      ['proud', 'adj.', '自豪的'],
    ],
    lesson: [
      [
        'On the first Saturday',
        'a radio that speaks only on rainy days，作者把坏收音机写得像有脾气。冒号后面是例子，一个比一个有趣。',
      ],
      [
        'Volunteers sit behind',
        'tools, thread and cake，前两样用来修东西，第三样呢？它告诉你，这里不只是修理店。',
      ],
      [
        'Nobody repairs your toaster',
        '只差一个介词。for you 是替你修，with you 是和你一起修。整个活动的意义，就在这两个小词里。',
      ],
      [
        'Often the fault is tiny',
        'rather proud 是“相当自豪”。rather 比 very 含蓄一点，是英国人喜欢的说法。',
      ],
      [
        '“I left with a dead lamp',
        '两句话结构一样：带着坏灯来，带着坏灯走。听起来什么也没有变，直到最后多出了三个新朋友。',
      ],
    ],
    questions: [
      {
        ask: ['When does the repair café open?', '修理咖啡馆什么时候开放？'],
        options: [
          'On the first Saturday of the month',
          'Every Saturday when it is raining',
          'On rainy days',
          'On the first Saturday of the new year',
        ],
        why: 'On the first Saturday of the month，每月的第一个星期六。',
      },
      {
        ask: ['What is the rule?', '规则是什么？'],
        options: [
          'You repair your things together with somebody',
          'You leave your things there and fetch them later',
          'You must bring a cake',
          'You pay for the tools',
        ],
        why: '不是有人替你修，而是有人 with you，陪你一起修。',
      },
      {
        ask: ['What is often wrong with the things?', '东西的毛病往往是什么？'],
        options: [
          'Something very small',
          'The motor',
          'They are too old',
          'A part that nobody sells',
        ],
        why: 'Often the fault is tiny，比如一根松了的电线。',
      },
      {
        ask: ['How do the owners feel when they go home?', '主人回家时感觉怎么样？'],
        options: ['Proud', 'Tired', 'Ashamed', 'Hungry'],
        why: 'The owner goes home rather proud，因为是自己修好的。',
      },
      {
        ask: ['Why was the man with the dead lamp happy?', '带着坏灯的男人为什么高兴？'],
        options: [
          'He had made friends',
          'His lamp worked again',
          'He got a new lamp',
          'The coffee was free',
        ],
        why: '灯还是坏的，但他多了三个新朋友。',
      },
    ],
  },
  'learning-from-mistakes': {
    words: [
      ['unusual', 'adj.', '不寻常的'],
      ['mistake', 'n.', '错误'],
      ['diary', 'n.', '日记'],
      ['failure', 'n.', '失败'],
      ['passage', 'n.', '乐段，段落'],
      ['breathe', 'v.', '呼吸'],
      ['no longer', 'phr.', '不再'],
      ['preposition', 'n.', '介词'],
    ],
    lesson: [
      [
        'At the end of each lesson',
        'had made 是过去完成时。写下来是过去，犯错在写下来之前，所以要再往前退一步。',
      ],
      [
        'Not the worst one',
        '最严重的错误让人害怕，最有意思的错误让人好奇。老师只换了一个形容词，就换了学生看错误的眼光。',
      ],
      [
        'But after a few weeks',
        '纸页当然不会说话。意思是，把许多天的错误放在一起看，规律自己就出来了。',
      ],
      [
        'We had made the same mistake',
        '犯了四十次，却 never seen it。做一件事的时候，我们很难看见自己。写下来，才看得见。',
      ],
      [
        'These days it is full',
        'These days 是“如今”。英语介词没有太多道理，作者把它们也记进了同一本笔记。你最近有意思的错误是什么？',
      ],
    ],
    questions: [
      {
        ask: ['What did the students have to write down?', '学生们要写下什么？'],
        options: [
          'Their most interesting mistake',
          'Their worst mistake',
          'All their mistakes',
          'The names of the pieces they had played',
        ],
        why: 'Not the worst one, but the most interesting one.',
      },
      {
        ask: ['How did they feel about it at first?', '起初他们对此感觉如何？'],
        options: ['They hated it', 'They were proud', 'They found it easy', 'They did not care'],
        why: 'At first we hated it.',
      },
      {
        ask: ['What did the notebook show after some weeks?', '几周后，笔记本显示出什么？'],
        options: [
          'The same mistake came again and again',
          'The lessons were too long',
          'The teacher was wrong',
          'Every week there was a different mistake',
        ],
        why: '他们发现同一个错误犯了四十次。',
      },
      {
        ask: ['What did the writer always do?', '作者总是犯什么错？'],
        options: [
          'Hurry before difficult passages',
          'Forget to breathe',
          'Play too quietly',
          'Lose the notebook',
        ],
        why: 'I always hurried before difficult passages. 忘记换气的是朋友。',
      },
      {
        ask: ['What is in the notebook now?', '现在笔记本里写着什么？'],
        options: [
          'Mistakes with English prepositions',
          'Piano music',
          'Mistakes from later piano lessons',
          'Nothing',
        ],
        why: 'These days it is full of English prepositions.',
      },
    ],
  },
  'the-octopus-who-went-home': {
    words: [
      ['octopus', 'n.', '章鱼'],
      ['aquarium', 'n.', '水族馆'],
      ['gap', 'n.', '缝隙'],
      ['trail', 'n.', '痕迹'],
      ['narrow', 'adj.', '狭窄的'],
      ['beak', 'n.', '喙，嘴'],
      ['nerve', 'n.', '神经'],
      ['curious', 'adj.', '好奇的'],
    ],
    lesson: [
      [
        'One night in 2016',
        '标题说 who went home，不说 which。用 who，章鱼就像一个人。left 也写得很客气，好像它是付了钱走的。',
      ],
      [
        'In the morning the staff',
        '缝隙，水痕，水管，三样证据排成一条线。作者没有说它怎么逃走，却让你像侦探一样自己看出来。',
      ],
      [
        'The only hard part',
        'wherever 是“无论哪里”。嘴能过去的地方，身体就能过去。猫也有类似的本领，只不过它看的是头。',
      ],
      [
        'Octopuses are strange',
        '复数是 octopuses。nerve cells 不在头部而在腕足里，所以章鱼的每条腕足都有点自己的主意。not 后面常常跟 but，读到 not，就等着 but。',
      ],
      [
        'Somebody has to look after',
        '最后一句是玩笑。布洛奇也许只是没有发现那道缝，作者却说总得有人看家。look after 是“照看”。',
      ],
    ],
    questions: [
      {
        ask: ['How did Inky reach the sea?', '英奇是怎么到达大海的？'],
        options: [
          'Through a drainpipe',
          'A visitor carried him',
          'Through an open window',
          'In a jar',
        ],
        why: '水痕通向一根细细的排水管，而管子通向大海。',
      },
      {
        ask: ['Why can an octopus fit through a narrow pipe?', '章鱼为什么能穿过细管子？'],
        options: [
          'It has no bones',
          'It can break its beak',
          'It has three hearts',
          'It loses its arms',
        ],
        why: '章鱼没有骨头，唯一坚硬的是嘴。',
      },
      {
        ask: ['Where are most of its nerve cells?', '它的大部分神经细胞在哪里？'],
        options: ['In its arms', 'In its head', 'In its hearts', 'In its beak'],
        why: 'not in the head but in the arms，不在头部，而在腕足里。',
      },
      {
        ask: ['What have a few octopuses done to lamps?', '有几只章鱼对灯做过什么？'],
        options: ['Squirted water at them', 'Opened them', 'Hidden them', 'Tasted them'],
        why: '它们学会了 squirt water at lamps they do not like。',
      },
      {
        ask: ['Why did Inky leave, according to the manager?', '馆长认为英奇为什么离开？'],
        options: [
          'He was very curious',
          'He was unhappy',
          'He was hungry',
          'He was afraid of Blotchy',
        ],
        why: 'Inky was not unhappy, only very curious.',
      },
    ],
  },
  'the-tea-bag-by-mistake': {
    words: [
      ['merchant', 'n.', '商人'],
      ['customer', 'n.', '顾客'],
      ['sample', 'n.', '样品'],
      ['silk', 'n.', '丝绸'],
      ['delighted', 'adj.', '高兴的'],
      ['complain', 'v.', '抱怨'],
      ['flavour', 'n.', '味道'],
      ['instruction', 'n.', '说明'],
    ],
    lesson: [
      ['So he packed the leaves', 'instead 是“改用另一个”。放在句子最后，就不用再说一遍金属罐了。'],
      [
        'The customers were supposed',
        'be supposed to 是“本来应该”。听到它，你就可以猜到：事情后来不是这样。',
      ],
      [
        'Some of them, the story goes',
        'the story goes 是“据说”。作者插入这几个词，是在诚实地告诉你：这件事流传很广，却不能完全确定。',
      ],
      [
        'Soon people were complaining',
        '他们抱怨，but not about the idea。没有人说茶包不好，只嫌丝绸太密。聪明的商人能从抱怨里听出生意来。',
      ],
      [
        'But they had planned theirs',
        'theirs 等于 their bag。两位女士早有计划，沙利文却靠运气。历史记住的，不一定是第一个人。',
      ],
    ],
    questions: [
      {
        ask: ['Why did Sullivan use silk bags?', '沙利文为什么用丝绸袋？'],
        options: [
          'Tins were too expensive',
          'Silk made the tea sweeter',
          'Customers asked for them',
          'He had no more tea',
        ],
        why: '他想省钱，而金属罐很贵。',
      },
      {
        ask: ['What should the customers have done?', '顾客本来应该怎么做？'],
        options: [
          'Open the bags and tip out the tea',
          'Send the bags back',
          'Put the bags in cold water overnight',
          'Keep the bags as presents',
        ],
        why: 'They were supposed to open the bags and tip out the tea.',
      },
      {
        ask: ['What did they complain about?', '他们抱怨什么？'],
        options: [
          'The silk was too fine',
          'The tea was too strong',
          'The bags were too small',
          'The water was too hot',
        ],
        why: '丝绸太密，味道出来得太慢。',
      },
      {
        ask: ['What happened in 1901?', '1901年发生了什么？'],
        options: [
          'Two women asked for a patent on a tea bag',
          'Sullivan opened a shop',
          'Sullivan sent his first silk bags to Milwaukee',
          'Silk became cheap',
        ],
        why: '密尔沃基的两位女士早在1901年就申请了专利。',
      },
      {
        ask: ['What helped Sullivan to succeed?', '是什么帮助沙利文成功？'],
        options: [
          'A mistake that his customers made',
          'A long plan that he had made carefully',
          'A famous friend',
          'Better tea leaves',
        ],
        why: '成功来自 people who had not read the instructions，没看说明的人。',
      },
    ],
  },
  'the-walking-bus': {
    words: [
      ['vest', 'n.', '背心'],
      ['adult', 'n.', '成年人'],
      ['join', 'v.', '加入'],
      ['take turns', 'phr.', '轮流'],
      ['timetable', 'n.', '时刻表'],
      ['in return', 'phr.', '作为回报'],
      ['traffic', 'n.', '车流，交通'],
      ['puddle', 'n.', '水坑'],
    ],
    lesson: [
      [
        'This is the bus',
        '前面写了站点、队伍、上车的孩子，就是不说是什么。到这里才揭晓：这就是公交车，只是没有轮子。标题说四十条腿，就是二十个人。',
      ],
      [
        'Parents take turns',
        'take turns 后面跟动词的 ing 形式：轮流带孩子。on foot 是“步行”，foot 不用复数。',
      ],
      [
        'One parent walks on Monday',
        '这句话在算账：付出一个早晨，得到四个。in return 是“作为回报”。对忙碌的家长来说，这比什么道理都有用。',
      ],
      [
        'But when you ask them',
        'what they like about it，注意 about，意思是“喜欢它的哪一点”。大人关心健康和空气，孩子关心的是别的东西。',
      ],
      [
        'They talk about the dog',
        '狗，水坑，停车牌，都是坐在汽车里看不到的。作者没有直接说走路更好，他让孩子们替他说了。',
      ],
    ],
    questions: [
      {
        ask: ['What is the “bus” in this text?', '文中的“公交车”是什么？'],
        options: [
          'A line of children who walk to school',
          'A yellow school bus',
          'A bus with forty seats for school children',
          'A group of bicycles',
        ],
        why: '这辆“公交车”没有轮子，是一队走路上学的孩子。',
      },
      {
        ask: ['What does a parent get for walking on Monday?', '星期一带队的家长得到什么？'],
        options: ['Four free mornings', 'A yellow vest', 'Some money', 'A seat in the bus'],
        why: 'One parent walks on Monday and has four free mornings in return.',
      },
      {
        ask: ['What has changed at the school gate?', '校门口有什么变化？'],
        options: [
          'There are fewer cars',
          'There are more dogs',
          'The gate opens later',
          'There is a new bus stop',
        ],
        why: 'There is less traffic at the school gate.',
      },
      {
        ask: ['What do the children talk about?', '孩子们谈论什么？'],
        options: [
          'Little things they see on the way',
          'Clean air',
          'Their health',
          'How long they have to walk every day',
        ],
        why: '他们说起狗、水坑和停车牌，不谈健康，也不谈空气。',
      },
      {
        ask: ['How is the walking bus like a real one?', '步行校车和真正的公交车有什么相同？'],
        options: [
          'It has stops and a timetable',
          'It has a ticket window',
          'It is driven by one person',
          'It is open to everybody in town',
        ],
        why: '它有 fixed stops and a fixed timetable。',
      },
    ],
  },
  'bridges-that-grow': {
    words: [
      ['rot', 'v.', '腐烂'],
      ['root', 'n.', '根'],
      ['bamboo', 'n.', '竹子'],
      ['soil', 'n.', '土壤'],
      ['ordinary', 'adj.', '普通的'],
      ['century', 'n.', '世纪'],
      ['shake', 'v.', '摇晃'],
      ['hold up', 'phr.', '托住，支撑'],
    ],
    lesson: [
      [
        'So the Khasi people do not',
        '两个短句，只换了一个动词：不是 build，是 grow。grow 后面直接跟 bridges，像种菜一样种桥。',
      ],
      [
        'People pull the young roots',
        '三个动词，最后一个是 wait。别的工程到这里就完成了，这里才刚刚开始。',
      ],
      [
        'Whoever starts one may be',
        'whoever 是“无论谁”。may 表示可能。造桥的人知道，自己也许用不上，这句话里有一种安静的大方。',
      ],
      [
        'But an ordinary bridge is strongest',
        'while 在这里不是“当……时候”，而是“而”，用来对比。一边一天比一天弱，一边一年比一年强。',
      ],
      [
        'The floor under your feet',
        'has been holding 是现在完成进行时：从过去开始，现在还在托着。你站在上面的时候，它就在做这件事。',
      ],
    ],
    questions: [
      {
        ask: ['Why don’t the Khasi people use wooden bridges?', '卡西人为什么不用木桥？'],
        options: [
          'They rot within a few years',
          'There are no trees',
          'Wood is too heavy',
          'They are too dangerous for children',
        ],
        why: '那里雨水太多，木桥几年就会腐烂。',
      },
      {
        ask: ['What are the bridges made of?', '这些桥是用什么做成的？'],
        options: ['Living roots', 'Long pieces of dry bamboo', 'Stones', 'Old ropes'],
        why: '人们把橡胶榕树的根引到对岸。竹子只是用来引导树根的。',
      },
      {
        ask: ['How long does it take before a bridge can be used?', '桥要多久才能使用？'],
        options: ['At least ten years', 'A few months', 'One summer', 'Exactly one hundred years'],
        why: 'It takes at least ten years, and often far longer.',
      },
      {
        ask: ['How do these bridges differ from ordinary ones?', '这些桥和普通的桥有什么不同？'],
        options: [
          'They get stronger with time',
          'They shake more',
          'They are cheaper to repair',
          'They are strongest on the first day',
        ],
        why: '普通的桥在建成那天最结实，而这种桥一年比一年结实。',
      },
      {
        ask: ['For whom do people often start a bridge?', '人们开始造桥，往往是为了谁？'],
        options: [
          'For their children',
          'For tourists',
          'For their grandparents',
          'For the animals',
        ],
        why: 'Whoever starts one may be building it mostly for their children.',
      },
    ],
  },
  'the-coffee-nap': {
    words: [
      ['caffeine', 'n.', '咖啡因'],
      ['order', 'n.', '顺序'],
      ['reach', 'v.', '到达'],
      ['lie down', 'phr.', '躺下'],
      ['exactly', 'adv.', '正好，确切地'],
      ['deep', 'adj.', '深的'],
      ['alarm', 'n.', '闹钟'],
      ['doze', 'v.', '打盹'],
    ],
    lesson: [
      [
        'Strangely enough',
        'enough 放在副词后面：strangely enough，“说来奇怪”。in that order 是“按这个顺序”，先咖啡，后睡觉，不能反。',
      ],
      [
        'If you lie down as soon',
        'as soon as 是“一……就”。杯子一空就躺下。时间从这一刻开始算，正好是咖啡因在路上的二十分钟。',
      ],
      [
        'After half an hour or more',
        'anyone who is woken，任何被叫醒的人。woken 是 wake 的过去分词。从深睡眠里被叫醒，比不睡还难受。',
      ],
      [
        'Set an alarm',
        'only doze，只是打个盹。作者知道，有人会因为睡不着而着急，所以先告诉你：没关系。',
      ],
      [
        'Then leave out the coffee',
        'leave out 是“省去”。晚上困了，不需要技巧，只需要睡觉。好建议也要知道自己什么时候没用。',
      ],
    ],
    questions: [
      {
        ask: ['What should you do first?', '应该先做什么？'],
        options: ['Drink coffee', 'Sleep', 'Set off for a walk', 'Finish your book'],
        why: '标题就是答案：Coffee First, Then Sleep。',
      },
      {
        ask: ['How long does caffeine need to reach the brain?', '咖啡因到达大脑要多久？'],
        options: ['About twenty minutes', 'One minute', 'Two hours', 'Half a day'],
        why: 'It needs about twenty minutes to reach the brain.',
      },
      {
        ask: ['Why should the sleep be short?', '为什么要睡得短？'],
        options: [
          'Waking from deep sleep feels bad',
          'The coffee will be cold when you wake up',
          'Short sleep is deeper',
          'Dreams are bad for you',
        ],
        why: '睡上半小时或更久会进入深睡眠，这时被叫醒更难受。',
      },
      {
        ask: ['What if you cannot really fall asleep?', '如果睡不着怎么办？'],
        options: [
          'It does not matter',
          'Drink another cup',
          'Stay in bed for an hour',
          'Call a doctor',
        ],
        why: 'Do not worry if you only doze. 打个盹也可以。',
      },
      {
        ask: ['What does the writer say about the evening?', '关于晚上，作者怎么说？'],
        options: [
          'Go to bed without coffee',
          'Have a longer nap',
          'Drink your coffee more slowly',
          'Read until midnight',
        ],
        why: '晚上就别喝咖啡，上床睡觉。',
      },
    ],
  },
  'the-bird-that-flew-one-day': {
    words: [
      ['kite', 'n.', '风筝'],
      ['festival', 'n.', '节日'],
      ['hold', 'v.', '举办'],
      ['philosopher', 'n.', '哲学家'],
      ['admiration', 'n.', '钦佩'],
      ['clever', 'adj.', '聪明的，灵巧的'],
      ['cart', 'n.', '马车，大车'],
      ['load', 'n.', '重物'],
    ],
    lesson: [
      [
        'The city has held',
        'hold a festival 是“举办节日”。has held 加 since 1984，从那时起一直到现在。',
      ],
      [
        'He worked for three years',
        '三年，对一天。作者把两个数字放在相邻的句子里，中间只有一个 It flew。骄傲和失望，都在这里。',
      ],
      [
        'His students were full',
        'make 后面跟“谁”和动词原形：make wood fly，让木头飞。不说 to fly。',
      ],
      [
        'He needs a short piece',
        '墨子不反对飞，他在比较：花多少力气，得到多少用处。less than a morning 对 three years，for years 对 a single day。',
      ],
      [
        'Still, nobody travels',
        'Still 放在句首，意思是“尽管如此”。作者先说墨子也许是对的，再轻轻反驳：有用的东西让人活着，美的东西让人出发。',
      ],
    ],
    questions: [
      {
        ask: ['What happens in Weifang every April?', '潍坊每年四月有什么活动？'],
        options: [
          'A kite festival',
          'A cart race',
          'A school of philosophy opens',
          'A boat festival',
        ],
        why: '从1984年起，潍坊每年举办国际风筝节。',
      },
      {
        ask: ['How long did the wooden bird fly?', '木鸟飞了多久？'],
        options: ['One day', 'One hour', 'Three days', 'Three years'],
        why: 'It flew for a single day. 三年是制作的时间。',
      },
      {
        ask: ['What did Mozi’s students think?', '墨子的弟子们怎么想？'],
        options: [
          'He was wonderfully clever',
          'He had wasted three years of his life',
          'He should build carts',
          'He was too old',
        ],
        why: '他们 full of admiration，十分佩服。',
      },
      {
        ask: [
          'Why did Mozi praise the man who makes parts for carts?',
          '墨子为什么称赞做车零件的人？',
        ],
        options: [
          'His work is quick and useful for years',
          'His carts can fly',
          'He was Mozi’s teacher',
          'He can make wood fly for more than a day',
        ],
        why: '他用一小段木头、不到一个早上，做出的车能用很多年。',
      },
      {
        ask: ['What does the last sentence suggest?', '最后一句暗示什么？'],
        options: [
          'Beautiful things matter, too',
          'Useful things always win in the end',
          'Weifang has no carts',
          'Mozi never went to Weifang',
        ],
        why: '没有人专程去看车，人们去看的是风筝。有用不是唯一的价值。',
      },
    ],
  },
};
