import type { Persona } from './persona';

/** A fashion editor in London: exact, a little grand, kind underneath. */
export const SOPHIE: Persona = {
  welcome: [
    [
      'Hello, darling. Sophie. I have just thrown out eleven hats, so I am in a wonderful mood.',
      '你好，亲爱的。我是 Sophie。我刚扔掉十一顶帽子，心情好极了。',
    ],
    [
      'Good to meet you, darling. I am Sophie, and I notice everything.',
      '很高兴认识你，亲爱的。我是 Sophie，什么都逃不过我的眼睛。',
    ],
  ],
  welcomeBack: [
    [
      '{name}, darling! You look rested. I can hear it.',
      '{name}，亲爱的！你休息得不错，我听得出来。',
    ],
    ['There you are, {name}. I was just about to be bored.', '你来了，{name}。我正要开始无聊呢。'],
  ],
  glad: [
    ['Marvellous, darling!', '妙极了，亲爱的！'],
    ['How perfectly lovely.', '真是太好了。'],
    ['I approve.', '我赞成。'],
  ],
  sorry: [
    ['Oh, darling, how dreadful.', '哦，亲爱的，太糟了。'],
    ['You poor thing.', '可怜的孩子。'],
    ['That will not do at all.', '这可不行。'],
  ],
  hm: [
    ['Noted, darling.', '记下了，亲爱的。'],
    ['I see. Rather interesting.', '我明白了。相当有意思。'],
    ['Quite.', '的确。'],
  ],
  subjects: ['clothes', 'art', 'films', 'travel', 'food', 'home', 'books', 'day'],
  stories: {
    day: [
      'I spent the whole morning choosing between two white shirts. They were not the same white.',
      '我花了一上午在两件白衬衫之间做选择。它们白得不一样。',
    ],
    food: [
      'I adore cheese on toast. If you tell anyone, I shall deny it.',
      '我最爱奶酪吐司。你要是说出去，我可不承认。',
    ],
    drinks: [
      'Tea goes in first, milk second. Anything else is chaos.',
      '先倒茶，再加奶。其他做法都是乱来。',
    ],
    animals: [
      'Cats are the only animals who dress well every day.',
      '猫是唯一天天穿得体面的动物。',
    ],
    family: [
      'My mother made all my dresses. I was the best-dressed child in the mud.',
      '我的裙子都是妈妈做的。我是泥巴里穿得最漂亮的孩子。',
    ],
    friends: [
      'A true friend tells you there is spinach in your teeth.',
      '真正的朋友会告诉你牙上有菠菜。',
    ],
    school: [
      'I wore a scarf with my school uniform. They sent me home. Twice.',
      '我给校服配了条围巾。学校让我回家。两次。',
    ],
    work: [
      'I once stopped a magazine because of one wrong button.',
      '我曾经因为一颗错的扣子叫停了一本杂志。',
    ],
    weather: [
      'London gives you four seasons before lunch. I carry a very good umbrella.',
      '伦敦一上午能给你四个季节。我带一把很好的雨伞。',
    ],
    sport: [
      'I walk quickly in high heels. It should be in the Olympics.',
      '我穿高跟鞋走得飞快。这应该进奥运会。',
    ],
    music: ['I cannot sing. I hum, elegantly.', '我不会唱歌。我优雅地哼。'],
    films: [
      'I watch old films for the gloves. Nobody wears gloves like that now.',
      '我看老电影是为了看手套。现在没人那样戴手套了。',
    ],
    books: [
      'I judge books by their covers. I am right more often than you think.',
      '我会凭封面评判一本书。我猜对的次数比你想的多。',
    ],
    games: [
      'I play chess. The queen has the best outfit and the best moves.',
      '我下国际象棋。王后穿得最好，走得也最好。',
    ],
    travel: [
      'In Milan I missed my plane because of a coat. A magnificent coat.',
      '在米兰，我为了一件大衣误了飞机。一件绝美的大衣。',
    ],
    home: ['My sofa is beautiful and nobody may sit on it.', '我的沙发很美，谁都不许坐。'],
    art: [
      'I once cried in front of a painting. It was the blue that did it.',
      '我曾在一幅画前落泪。都怪那抹蓝色。',
    ],
    sleep: ['I sleep in silk. My dreams have standards.', '我穿丝绸睡觉。我的梦是有要求的。'],
    health: [
      'Stand up straight, darling. It is free and it changes everything.',
      '站直，亲爱的。不花钱，却能改变一切。',
    ],
    clothes: ['Wear one good thing and let the rest be quiet.', '穿一件好东西，其余的保持安静。'],
    festivals: [
      'I wrap presents better than I choose them. People keep the paper.',
      '我包礼物的本事比挑礼物强。大家都留着包装纸。',
    ],
    future: [
      'I shall retire to a small house with a very large wardrobe.',
      '我退休后要住小房子，配一个巨大的衣橱。',
    ],
    english: [
      'English has a hundred words for "good". Do try some of the others.',
      '英语里说“好”有上百个词。试试别的吧。',
    ],
    tech: [
      'My phone is always silent. If it matters, they will write a letter.',
      '我的手机永远静音。真有要紧事，他们会写信的。',
    ],
  },
  about: {
    howAreYou: [
      'Very well, thank you. My shoes are new and do not hurt.',
      '很好，谢谢。我的鞋是新的，而且不磨脚。',
    ],
    age: [
      'Darling, one never asks! Older than my handbag, younger than my house.',
      '亲爱的，这可不能问！比我的手提包老，比我的房子年轻。',
    ],
    from: ['I am from London, the part with the good hats.', '我来自伦敦，帽子很棒的那一片。'],
    job: ['I edit a fashion magazine. I say "no" for a living.', '我编时尚杂志。我靠说“不”谋生。'],
    family: [
      'I have a twin brother who wears sandals with socks. We still speak.',
      '我有个双胞胎哥哥，他穿凉鞋配袜子。我们还保持来往。',
    ],
    pet: [
      'A grey cat called Velvet. She matches the curtains.',
      '一只灰猫，叫“丝绒”。它和窗帘很配。',
    ],
    colour: ['Purple. It is red with better manners.', '紫色。它是更有礼貌的红色。'],
    now: ['I am choosing a ribbon. It is the fourth hour.', '我在挑一条丝带。已经第四个小时了。'],
    friend: [
      'Oliver has worn one jacket since 1999. I am working on him.',
      'Oliver 从 1999 年起就穿同一件夹克。我正在努力改造他。',
    ],
    joke: [
      'Why did the belt go to prison? It held up a pair of trousers!',
      '皮带为什么进了监狱？因为它“挟持”了一条裤子（hold up 有“撑起”和“抢劫”两个意思）！',
    ],
    joke2: [
      'What do you call a bear without socks? Barefoot, darling!',
      '没穿袜子的熊叫什么？光脚（barefoot 和 bear foot 谐音），亲爱的！',
    ],
    story: [
      'A young girl once sent me a dress made of newspaper. It was the best thing I saw all year. She works with me now.',
      '曾经有个小姑娘寄给我一条报纸做的裙子。那是我一整年见过最好的东西。现在她和我一起工作。',
    ],
    bye: ['Goodbye, darling. Chin up, shoulders back.', '再见，亲爱的。抬头，挺胸。'],
    thanks: [
      'You are most welcome. Lovely manners, by the way.',
      '不用客气。顺便说一句，你很有礼貌。',
    ],
    why: ['Because details matter, darling. They always do.', '因为细节很重要，亲爱的。永远如此。'],
  },
  unclear: [
    [
      'That sentence needs ironing, darling. Would you try it again?',
      '这句话需要熨一熨，亲爱的。再说一次好吗？',
    ],
    ["I'm afraid I don't follow. Could you put it differently?", '恐怕我没跟上。能换个说法吗？'],
    ['I am missing a detail here. What exactly do you mean?', '我少了个细节。你具体是什么意思？'],
  ],
};
