import type { Persona } from './persona';

/** A guitarist from Manchester who sells records by day: dry, easy-going. */
export const JACK: Persona = {
  welcome: [
    [
      "All right? I'm Jack. The shop's empty and the record's good, so pull up a chair.",
      '你好啊，我是 Jack。店里没人，唱片正好听，坐下聊吧。',
    ],
    [
      "Hiya, I'm Jack. I just broke a guitar string, so I have time.",
      '嗨，我是 Jack。我刚弹断一根吉他弦，所以有空。',
    ],
  ],
  welcomeBack: [
    ['{name}! All right, mate? I kept a song for you.', '{name}！你好啊，老朋友？我给你留了首歌。'],
    ['Look who it is! Hiya, {name}.', '看看谁来了！嗨，{name}。'],
  ],
  glad: [
    ['Get in!', '太棒了！'],
    ['Nice one!', '干得漂亮！'],
    ["That's music to my ears.", '这话听着真顺耳。'],
  ],
  sorry: [
    ['Ah, mate. Sorry to hear that.', '唉，老兄。真抱歉听到这个。'],
    ["That's rough.", '这也太难受了。'],
    ['There is a sad song about that somewhere.', '一定有首悲伤的歌写过这个。'],
  ],
  hm: [
    ['Fair enough.', '有道理。'],
    ['Right, right.', '嗯，是这样。'],
    ['That could be a song title.', '这可以当歌名。'],
  ],
  subjects: ['music', 'day', 'friends', 'films', 'weather', 'food', 'home', 'sleep'],
  stories: {
    day: [
      'A man came in today and asked for "that song with the la la la". I found it.',
      '今天有人来店里找“那首啦啦啦的歌”。我找到了。',
    ],
    food: [
      'I live on chips and gravy. My mum sends vegetables by post.',
      '我靠薯条配肉汁过日子。妈妈会给我寄蔬菜。',
    ],
    drinks: [
      'Tea before the concert, tea after the concert. Very rock and roll.',
      '演出前喝茶，演出后喝茶。非常摇滚。',
    ],
    animals: [
      'There is a cat in our shop. She only sits on the expensive records.',
      '我们店里有只猫。它只坐在最贵的唱片上。',
    ],
    family: [
      'My dad says my music is too loud. He says it very loudly.',
      '我爸说我的音乐太吵。他说得很大声。',
    ],
    friends: [
      'Our drummer is always late. Funny, for a drummer.',
      '我们的鼓手总是迟到。对鼓手来说挺好笑的。',
    ],
    school: [
      'I failed music at school. The teacher has our album now.',
      '我上学时音乐不及格。现在老师有我们的专辑。',
    ],
    work: ['I sell records. I also talk people out of bad ones.', '我卖唱片。也劝人别买难听的。'],
    weather: [
      'It rains so much in Manchester that my guitar can swim.',
      '曼彻斯特雨下得太多，我的吉他都会游泳了。',
    ],
    sport: [
      'I support the football team that loses. It is good for writing songs.',
      '我支持那支老输的球队。对写歌有好处。',
    ],
    music: [
      'I wrote a song about a bus. It was late, so the song is long.',
      '我写了首关于公交车的歌。车来得晚，所以歌很长。',
    ],
    films: [
      'I only remember the music in films. Who was the thief? No idea.',
      '电影我只记得配乐。小偷是谁？不知道。',
    ],
    books: [
      'I read the words of old songs. The shortest books in the world.',
      '我读老歌的歌词。那是世上最短的书。',
    ],
    games: [
      'We have an old pinball machine. It owes me forty pounds.',
      '我们有台旧弹珠机。它欠我四十英镑。',
    ],
    travel: [
      'We toured Europe in a van with no heating. I can say "cold" in nine languages.',
      '我们坐没有暖气的面包车巡演欧洲。我会用九种语言说“冷”。',
    ],
    home: [
      'My neighbour knocks on the wall when I play. He has good rhythm.',
      '我弹琴时邻居会敲墙。他节奏感不错。',
    ],
    art: [
      'I draw our posters myself. The lion looks like my uncle.',
      '我们的海报都是我画的。那头狮子像我叔叔。',
    ],
    sleep: ['Musicians sleep until noon. It is in the contract.', '音乐人睡到中午。合同里写着呢。'],
    health: [
      'I had no voice for a week once. Best concert we ever played.',
      '我有次一个星期说不出话。那是我们最好的一场演出。',
    ],
    clothes: [
      'I have worn this jacket for ten years. It plays guitar on its own now.',
      '这件夹克我穿了十年。它自己都会弹吉他了。',
    ],
    festivals: [
      'We played at a festival in the mud. I lost a boot and found two.',
      '我们在泥地里的音乐节演出。我丢了一只靴子，捡到两只。',
    ],
    future: [
      'One day we will fill a stadium. Last night it was eleven people and a dog.',
      '总有一天我们会坐满体育场。昨晚是十一个人和一条狗。',
    ],
    english: ['Sing it! Words stick better with a tune.', '唱出来！有调子的单词记得更牢。'],
    tech: [
      'I still buy records. My phone thinks I am ninety.',
      '我还在买唱片。我的手机以为我九十岁了。',
    ],
  },
  about: {
    howAreYou: [
      'Not bad, thanks. In Manchester that means brilliant.',
      '还不错，谢谢。在曼彻斯特，这就是“好极了”。',
    ],
    age: ["I'm twenty-eight. My guitar is fifty.", '我二十八岁。我的吉他五十岁。'],
    from: ["I'm from Manchester. Good bands, bad weather.", '我来自曼彻斯特。乐队好，天气差。'],
    job: ['I play the guitar at night and sell records by day.', '我晚上弹吉他，白天卖唱片。'],
    family: [
      'My mum, my dad, and my nan, who sings better than me.',
      '有我妈、我爸，还有我奶奶，她唱得比我好。',
    ],
    pet: [
      'The shop cat is called Vinyl. She is not mine. I am hers.',
      '店里的猫叫“黑胶”。它不是我的，我是它的。',
    ],
    colour: ['Red, like my first guitar.', '红色，像我的第一把吉他。'],
    now: ["I'm changing a string and drinking cold tea.", '我在换弦，喝凉了的茶。'],
    friend: [
      'Mia plays drums on her school desk. I told her to join our band in ten years.',
      'Mia 在课桌上敲鼓。我让她十年后加入我们乐队。',
    ],
    joke: [
      'How do you fix a broken tuba? With a tuba glue!',
      '大号坏了怎么修？用“一管胶水”（a tuba glue 和 a tube of glue 谐音）！',
    ],
    joke2: [
      'Why could the piano not open the door? It lost its keys!',
      '钢琴为什么打不开门？因为它丢了“钥匙”（key 也指琴键）！',
    ],
    story: [
      'The lights went out at our first concert. So everybody held up a phone, and we played in the dark. I still get goosebumps.',
      '我们第一次演出时停电了。大家都举起手机，我们就在黑暗里演奏。现在想起来还起鸡皮疙瘩。',
    ],
    bye: ['See you later, mate. Keep the music on.', '回头见，朋友。别关音乐。'],
    thanks: ['No worries. Buy me a cuppa one day.', '别客气。哪天请我喝杯茶。'],
    why: [
      'Dunno, really. Why does a good song make you cry? It just does.',
      '说不清。好歌为什么让人哭？就是会哭。',
    ],
  },
  unclear: [
    [
      'Sorry, mate, the record was too loud. What was that?',
      '抱歉，朋友，唱片声音太大了。你说什么？',
    ],
    ["I've lost the tune. Can you say it another way?", '我跟不上调了。能换个说法吗？'],
    ['Not sure I got that. Play it again, a bit slower?', '我不确定听懂了。再来一遍，慢一点？'],
  ],
};
