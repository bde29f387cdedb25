import type { ArticleText } from './types';

export const INTERMEDIATE_ARTICLES: readonly ArticleText[] = [
  {
    id: 'the-town-that-turned-off-its-lights',
    title: 'The Town That Turned Off Its Lights',
    titleZh: '关灯的小镇',
    level: 'intermediate',
    category: 'science',
    paragraphs: [
      [
        'In most cities you can count the stars on two hands. Street lamps, shop signs and headlights make the sky so bright that faint stars disappear. Scientists call this light pollution.',
        '在大多数城市，天上的星星用两只手就能数完。路灯、招牌和车灯把夜空照得太亮，暗淡的星星就看不见了。科学家把这叫作光污染。',
      ],
      [
        'One small mountain town decided to change that. It replaced its lamps with weaker ones that shine only downwards, and it switches most of them off at eleven. People worried at first. Would the streets still be safe?',
        '一个山间小镇决定改变这种状况。他们把路灯换成只向下照的弱光灯，并在十一点关掉大部分。起初人们很担心：街上还安全吗？',
      ],
      [
        'They soon got used to the dark, and something unexpected happened. Visitors began to arrive, carrying blankets and telescopes. Today the town earns more from its stars than it ever saved on electricity.',
        '大家很快习惯了黑暗，意想不到的事情也发生了：游客带着毯子和望远镜来了。如今，小镇靠星星赚的钱，比省下的电费还多。',
      ],
    ],
  },
  {
    id: 'a-second-language-for-grandma',
    title: 'A Second Language for Grandma',
    titleZh: '奶奶的第二语言',
    level: 'intermediate',
    category: 'education',
    paragraphs: [
      [
        'When Wang Meihua turned seventy, her son moved to Canada. Two years later she had a granddaughter who spoke mostly English. On video calls they waved at each other and ran out of things to say.',
        '王美华七十岁那年，儿子搬去了加拿大。两年后，她有了一个主要说英语的孙女。视频通话时，两人互相挥挥手，就没有话说了。',
      ],
      [
        'So she started to learn. She put small notes on everything in her kitchen: fridge, spoon, kettle. She learned five words a day and used them in the evening. Her pronunciation was strange, and her granddaughter corrected her with great pleasure.',
        '于是她开始学英语。她在厨房的每样东西上都贴了小纸条：冰箱、勺子、水壶。她每天学五个单词，晚上就用上。她的发音有点怪，孙女则兴高采烈地纠正她。',
      ],
      [
        '“People say I am too old,” she laughs. “But I have what young students don’t have: plenty of time, and somebody who is waiting for my next sentence.”',
        '“有人说我太老了，”她笑着说，“可我有年轻学生没有的东西：大把的时间，还有一个在等我说下一句话的人。”',
      ],
    ],
  },
  {
    id: 'the-slow-train',
    title: 'In Praise of the Slow Train',
    titleZh: '慢车的好处',
    level: 'intermediate',
    category: 'travel',
    paragraphs: [
      [
        'The fast train takes two hours. The slow one takes nine, stops at thirty-one stations and has windows that open. My friends thought I was joking when I bought a ticket for it.',
        '快车要两个小时。慢车要九个小时，停三十一个站，车窗还能打开。我买了慢车票，朋友们都以为我在开玩笑。',
      ],
      [
        'At the second stop a woman got on with two baskets of pears, and by the fourth stop everyone in the carriage was eating one. A retired teacher explained the names of the rivers. A soldier slept on my shoulder and apologised for twenty minutes.',
        '第二站，一个女人提着两篮梨上了车；到第四站，整节车厢的人都在吃梨。一位退休老师给我们讲河流的名字。一个士兵靠着我的肩膀睡着了，醒来后道歉了二十分钟。',
      ],
      [
        'On a fast train the journey is what lies between you and your plans. On a slow one, it is the plan. I arrived tired, late and with pears in my bag.',
        '坐快车时，旅途是你和计划之间的距离；坐慢车时，旅途就是计划本身。我到站时又累又晚，包里还装着梨。',
      ],
    ],
  },
  {
    id: 'the-secret-of-sleep',
    title: 'What Your Brain Does at Night',
    titleZh: '夜里大脑在做什么',
    level: 'intermediate',
    category: 'health',
    paragraphs: [
      [
        'Sleep looks like doing nothing. In fact, the brain is busy for much of the night. While you lie still, it sorts the events of the day and decides which of them are worth keeping.',
        '睡觉看起来什么都没做。其实，大脑在夜里大部分时间都很忙。你静静躺着的时候，它正在整理白天发生的事，决定哪些值得留下。',
      ],
      [
        'This is good news for learners. In many experiments, people who slept after studying remembered more than people who stayed awake for the same time. The words you read in the evening get a second lesson without your noticing it.',
        '这对学习者来说是好消息。在许多实验中，学习后睡觉的人，比同样时间里醒着的人记得更多。你晚上读过的单词，会在不知不觉中再上一课。',
      ],
      [
        'It also means that learning all night before an exam is a poor idea. You fill the shop with goods and then send the staff home before they can put anything on the shelves.',
        '这也说明，考试前通宵复习不是好主意。那就像把货物堆满商店，却在员工上架之前让他们回了家。',
      ],
    ],
  },
  {
    id: 'noodles-for-one',
    title: 'Noodles for One',
    titleZh: '一人份的面',
    level: 'intermediate',
    category: 'food',
    paragraphs: [
      [
        'Eating alone in a restaurant used to feel embarrassing. The waiter would ask, “Just one?” and lead you to the worst table, next to the kitchen door.',
        '以前，一个人在餐馆吃饭有点尴尬。服务员会问：“就一位？”然后把你带到厨房门边最差的桌子。',
      ],
      [
        'That is changing. More people live on their own, and restaurants have noticed. Some now offer single seats with a small wall on each side, half portions, and even a hook for your bag. Nobody has to pretend to read messages.',
        '情况正在改变。独居的人越来越多，餐馆也注意到了。有些店推出了两侧带小隔板的单人座、半份菜，甚至还有挂包的钩子。再也不用假装看手机消息了。',
      ],
      [
        'Critics say it makes us lonelier. Guests disagree. “I talk to people all day,” says a nurse over a bowl of noodles. “This is the half hour when I can hear myself chew.”',
        '批评者说，这会让人更孤独。客人们并不同意。“我一整天都在跟人说话，”一位护士端着面碗说，“这半个小时，我总算能听见自己嚼东西的声音。”',
      ],
    ],
  },
  {
    id: 'paper-cuts',
    title: 'Scissors, Paper, Story',
    titleZh: '剪刀、纸和故事',
    level: 'intermediate',
    category: 'culture',
    paragraphs: [
      [
        'Give Mrs. Gao a sheet of red paper and a pair of scissors, and she will not draw a single line. She folds, turns and cuts while she talks about the weather. A minute later there is a rooster in her hand.',
        '给高奶奶一张红纸、一把剪刀，她一条线都不用画。她一边聊天气，一边折、转、剪。一分钟后，手里就多了一只公鸡。',
      ],
      [
        'Paper cutting has decorated windows in northern China for centuries. Every picture says something. Fish stand for plenty, because the two words sound alike. A pair of birds wishes a couple a happy marriage.',
        '几百年来，中国北方的人们用剪纸装饰窗户。每幅图案都有含义。鱼代表富余，因为两个字读音相同；一对鸟则祝愿夫妻幸福。',
      ],
      [
        'Her grandson cuts spaceships. She looked at the first one for a long time. “The wings are good,” she finally said. “But where does it land at New Year?” Now his spaceships carry lanterns.',
        '她的孙子剪的是宇宙飞船。她看着第一艘飞船，看了很久。“翅膀不错，”她终于说，“可过年的时候它停在哪儿呢？”现在，他的飞船都挂着灯笼。',
      ],
    ],
  },
  {
    id: 'the-repair-cafe',
    title: 'The Repair Café',
    titleZh: '修理咖啡馆',
    level: 'intermediate',
    category: 'general',
    paragraphs: [
      [
        'On the first Saturday of the month, people carry broken things into a school hall: a toaster, a coat without buttons, a radio that speaks only on rainy days. Volunteers sit behind the tables with tools, thread and cake.',
        '每月的第一个星期六，人们把坏掉的东西带进学校礼堂：一台烤面包机，一件掉了扣子的外套，一台只在下雨天出声的收音机。志愿者坐在桌子后面，准备了工具、针线和蛋糕。',
      ],
      [
        'The rule is simple. Nobody repairs your toaster for you; somebody repairs it with you. You hold the screwdriver. Often the fault is tiny, a loose wire or a little dirt, and the owner goes home rather proud.',
        '规则很简单：没有人替你修烤面包机，而是有人陪你一起修。螺丝刀由你来拿。毛病往往很小，不过是一根松了的电线或一点灰尘，主人回家时都颇为自豪。',
      ],
      [
        'Not everything can be saved. But even then, people stay for coffee. “I came with a dead lamp,” says one man. “I left with a dead lamp and three new friends.”',
        '不是每样东西都救得回来。可就算如此，大家也会留下来喝杯咖啡。“我带着一盏坏灯来，”一个男人说，“走的时候带着一盏坏灯，还有三个新朋友。”',
      ],
    ],
  },
  {
    id: 'the-island-without-cars',
    title: 'The Island without Cars',
    titleZh: '没有汽车的岛',
    level: 'intermediate',
    category: 'travel',
    paragraphs: [
      [
        'The first thing you notice is the silence. Then you hear what was hidden in it: bicycle bells, waves, somebody practising the violin behind an open window.',
        '你最先注意到的是安静。然后，你会听见藏在安静里的声音：自行车铃声，海浪声，还有开着的窗户后面有人在练小提琴。',
      ],
      [
        'No private cars are allowed here. Luggage travels on handcarts, and the doctor comes by bike. Moving house takes a whole day and most of the neighbours. Children play in the middle of the road, because the road belongs to them.',
        '岛上不允许开私家车。行李用手推车运，医生骑自行车来。搬一次家要花一整天，还得叫上大半个街坊。孩子们在路中间玩耍，因为路是属于他们的。',
      ],
      [
        'Could a big city live like this? Probably not. But after a week you start to wonder how much of its noise is really necessary.',
        '大城市能这样生活吗？大概不能。可是待上一个星期，你会开始想：那里的噪声，究竟有多少是真正必要的？',
      ],
    ],
  },
  {
    id: 'learning-from-mistakes',
    title: 'The Notebook of Mistakes',
    titleZh: '错误笔记本',
    level: 'intermediate',
    category: 'education',
    paragraphs: [
      [
        'Our music teacher had an unusual rule. At the end of each lesson we had to write down one mistake we had made. Not the worst one, but the most interesting one.',
        '我们的音乐老师有一条特别的规矩。每节课结束时，我们都要写下自己犯的一个错误：不是最严重的，而是最有意思的。',
      ],
      [
        'At first we hated it. Who wants a diary of failures? But after a few weeks the pages began to talk. I always hurried before difficult passages. My friend always forgot to breathe. We had made the same mistake forty times and had never seen it.',
        '起初我们很讨厌这样。谁想写一本失败日记呢？但几周后，那些纸页开始“说话”了。我总是在难的地方之前抢拍，我的朋友总是忘记换气。同一个错误，我们犯了四十次，却从来没看见过。',
      ],
      [
        'I no longer play the piano, but I still keep the notebook. These days it is full of English prepositions.',
        '我已经不弹钢琴了，但还留着那本笔记本。如今里面写满了英语介词。',
      ],
    ],
  },
];
