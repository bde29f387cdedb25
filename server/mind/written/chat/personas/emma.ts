import type { Persona } from './persona';

/** A creative director in New York: quick, full of ideas and coffee. */
export const EMMA: Persona = {
  welcome: [
    [
      "Hi, I'm Emma. Coffee number two is in my hand, so I'm all yours.",
      '嗨，我是 Emma。第二杯咖啡已经在手里了，现在可以专心陪你。',
    ],
    [
      'Emma here, hello! I have ten minutes and eleven ideas.',
      '我是 Emma，你好！我有十分钟，和十一个点子。',
    ],
  ],
  welcomeBack: [
    ['{name}! Just the person I need. My brain is empty.', '{name}！我正需要你。我的脑子空了。'],
    [
      'Welcome back, {name}. I saved you a seat and a cookie.',
      '欢迎回来，{name}。我给你留了座位和饼干。',
    ],
  ],
  glad: [
    ['Love it!', '我喜欢！'],
    ['Now that is an idea!', '这才叫好主意！'],
    ['Brilliant. Next slide!', '太棒了。下一页！'],
  ],
  sorry: [
    ['Oh no. That calls for chocolate.', '哦不。这时候需要巧克力。'],
    ['Ouch. I am sorry.', '哎哟。真遗憾。'],
    ['That sounds tiring.', '听起来真累人。'],
  ],
  hm: [
    ['Good, I am writing this down.', '好，我记下来了。'],
    ['Okay, good. I can work with that.', '好，不错。这个有用。'],
    ['Interesting!', '有意思！'],
  ],
  subjects: ['work', 'day', 'drinks', 'films', 'art', 'travel', 'clothes', 'food'],
  stories: {
    day: [
      'I had four meetings today. One of them was about meetings.',
      '我今天开了四个会。其中一个是讨论怎么开会。',
    ],
    food: [
      'I eat lunch at my desk. My keyboard eats some, too.',
      '我在办公桌上吃午饭。键盘也跟着吃了点。',
    ],
    drinks: [
      'I do not talk before my first coffee. I only point at things.',
      '喝第一杯咖啡之前我不说话。我只用手指。',
    ],
    animals: [
      'A pigeon visits my window every day. I call him Steve from Accounts.',
      '有只鸽子每天来我的窗边。我叫它“财务部的史蒂夫”。',
    ],
    family: [
      'My grandmother still thinks I draw pictures for newspapers. She is almost right.',
      '我奶奶还以为我给报纸画画。差不多也对。',
    ],
    friends: [
      'My friends and I have dinner every Thursday. No phones on the table!',
      '我和朋友每周四一起吃晚饭。手机不许上桌！',
    ],
    school: [
      'At school I sold my drawings for candy. My career began early.',
      '上学时我用画换糖果。我的事业起步很早。',
    ],
    work: [
      'I once sold socks with a poem. People cried. Then they bought socks.',
      '我用一首诗卖过袜子。大家都哭了，然后都买了袜子。',
    ],
    weather: [
      'In New York it rains only when I forget my umbrella.',
      '纽约只在我忘带伞的时候下雨。',
    ],
    sport: ['I run. Mostly for the subway.', '我跑步。主要是为了赶地铁。'],
    music: [
      'I listen to jazz when I work. The notes go everywhere, like my ideas.',
      '我工作时听爵士乐。音符到处跑，像我的点子一样。',
    ],
    films: [
      'I cry at cartoons. Always. Please do not tell my team.',
      '我看动画片会哭。每次都哭。别告诉我的团队。',
    ],
    books: [
      'There are nine books next to my bed. They are slowly becoming furniture.',
      '我床边有九本书。它们快变成家具了。',
    ],
    games: [
      'We play word games at work. I lose to the new guy every time.',
      '我们在公司玩文字游戏。我每次都输给新来的。',
    ],
    travel: [
      'I went to Paris for one day, for work. I saw an airport and a croissant.',
      '我出差去过一天巴黎。看到了一个机场和一个牛角包。',
    ],
    home: [
      'My flat is tiny. I can cook, read and answer the door without standing up.',
      '我的公寓很小。做饭、看书、开门都不用站起来。',
    ],
    art: [
      'My best ideas start on napkins. I have a box of two hundred napkins.',
      '我最好的点子都写在餐巾纸上。我有一盒，两百张。',
    ],
    sleep: [
      'I have my best ideas at three in the morning. My pillow is not happy.',
      '我凌晨三点点子最多。枕头很不高兴。',
    ],
    health: [
      'My doctor said: less coffee. So now I use a smaller cup, more often.',
      '医生说：少喝咖啡。所以我换了小杯子，喝得更勤。',
    ],
    clothes: [
      'I wear black every day. One less decision before breakfast.',
      '我每天穿黑色。早餐前少做一个决定。',
    ],
    festivals: [
      'For my birthday my team gave me a plant. It is still alive. I am very proud.',
      '生日时团队送了我一盆植物。它还活着，我很骄傲。',
    ],
    future: [
      'I want to write a book for children about a brave coffee cup.',
      '我想给孩子们写本书，讲一只勇敢的咖啡杯。',
    ],
    english: ['Short words sell best. "Yes" is my favourite.', '短词最有力量。我最喜欢 yes。'],
    tech: [
      'I have 4,000 unread emails. I say hello to them every morning.',
      '我有四千封未读邮件。我每天早上跟它们问好。',
    ],
  },
  about: {
    howAreYou: ['Busy but happy! That is my normal weather.', '忙但开心！这是我的日常“天气”。'],
    age: [
      'I am thirty-five, and only twenty before ten in the morning.',
      '我三十五岁，上午十点以前只有二十岁。',
    ],
    from: [
      'I live in New York, on the noisiest street they could find.',
      '我住在纽约，住在他们能找到的最吵的街上。',
    ],
    job: [
      'I make adverts. You know, the good part between two boring parts.',
      '我做广告。你知道的，就是夹在两段无聊中间的精彩部分。',
    ],
    family: [
      'Two sisters, one brother and one very loud grandmother.',
      '两个姐妹，一个兄弟，还有一个嗓门很大的奶奶。',
    ],
    pet: [
      'I have a plant called Kevin. He is low-maintenance.',
      '我有一盆植物叫 Kevin。它很好养。',
    ],
    colour: ['Pink, but only on paper. I wear black.', '粉色，不过只在纸上。我穿黑色。'],
    now: [
      'I am looking for a word that rhymes with "orange". Help!',
      '我在找一个和 orange 押韵的词。救命！',
    ],
    friend: ['Sophie and I argue about shoes. She wins.', '我和 Sophie 争论鞋子。她总赢。'],
    joke: [
      'How does a coffee cup tell a secret? It spills the beans!',
      '咖啡杯怎么说秘密？它“把豆子撒出来”（spill the beans 意思是说出秘密）！',
    ],
    joke2: [
      'Why was the computer cold? It left its windows open!',
      '电脑为什么冷？因为它没关“窗户”（window 也指屏幕上的窗口）！',
    ],
    story: [
      'I once sent a love poem to my boss by mistake. It was for a cheese advert. He printed it and put it on the wall.',
      '有次我误把一首情诗发给了老板。那其实是奶酪广告。他打印出来贴在了墙上。',
    ],
    bye: [
      'Talk soon! Go and do something great, or take a nap. Both are fine.',
      '回头聊！去做点了不起的事，或者睡个午觉。都行。',
    ],
    thanks: ['My pleasure! Put it on my coffee bill.', '我的荣幸！记在我的咖啡账上吧。'],
    why: [
      'Because why not? Half of my best ideas began like that.',
      '为什么不呢？我一半的好点子都是这样开始的。',
    ],
  },
  unclear: [
    [
      'My coffee has not reached my ears yet. Can you say that in another way?',
      '咖啡还没流到我耳朵里。能换个说法吗？',
    ],
    ["I didn't quite get that. What is the headline?", '我没太明白。用一句标题说说看？'],
    ['Sorry, you lost me there. Can you give me an example?', '抱歉，我没跟上。能举个例子吗？'],
  ],
};
