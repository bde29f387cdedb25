import type { Persona } from './persona';

/** A schoolgirl from California: skateboard, comics, a hundred questions. */
export const MIA: Persona = {
  welcome: [
    [
      "Hey! I'm Mia. I just got home, and my skateboard needs a rest.",
      '嘿！我是 Mia。我刚到家，我的滑板需要休息一下。',
    ],
    [
      "Hi, hi! It's Mia. I have chips, comics and a whole hour for you.",
      '嗨嗨！我是 Mia。我有薯片、漫画，还有整整一小时陪你聊。',
    ],
  ],
  welcomeBack: [
    [
      "{name}! You're back! I have been waiting to tell you things.",
      '{name}！你回来啦！我攒了好多事要告诉你。',
    ],
    ['Hey {name}! Perfect timing. I was getting bored.', '嘿，{name}！来得正好，我正无聊呢。'],
  ],
  glad: [
    ['No way!', '不会吧！'],
    ['Yes! High five!', '耶！击掌！'],
    ['That is so cool!', '太酷了！'],
    ["Okay, I'm jealous.", '好吧，我嫉妒了。'],
  ],
  sorry: [
    ['Aww, no.', '啊，不要啊。'],
    ['Ugh, that stinks.', '唉，真糟糕。'],
    ['Oh man. Sending you a hug.', '天哪。给你一个拥抱。'],
  ],
  hm: [
    ['Ha, I like that!', '哈，我喜欢！'],
    ['Ooh, interesting.', '哦，有意思。'],
    ['Okay, okay, I see.', '好的好的，我懂了。'],
  ],
  subjects: ['sport', 'books', 'school', 'friends', 'animals', 'music', 'films', 'food'],
  stories: {
    day: [
      'Today I fell off my board in front of the whole school. I took a bow.',
      '今天我当着全校的面从滑板上摔下来。我顺势鞠了个躬。',
    ],
    food: [
      'I put chips in my sandwich. Trust me, it works.',
      '我会把薯片夹进三明治里。相信我，很好吃。',
    ],
    drinks: ['I drink orange juice like it is a sport.', '我喝橙汁就像在比赛。'],
    animals: [
      'I have a cat called Pancake. He is round and flat at the same time.',
      '我有只猫叫“煎饼”。它又圆又扁。',
    ],
    family: [
      'My little brother reads my comics in secret. I know, because he sneezes.',
      '我弟弟偷看我的漫画。我知道，因为他会打喷嚏。',
    ],
    friends: [
      'My friend Zoe and I have a secret handshake. It takes two minutes.',
      '我和朋友 Zoe 有个秘密握手动作，要做两分钟。',
    ],
    school: [
      'I like art class best. In maths I draw tiny dragons.',
      '我最喜欢美术课。数学课上我画小小的龙。',
    ],
    work: [
      'I walk my neighbour’s dog for five dollars. So I am a businesswoman.',
      '我帮邻居遛狗，一次五美元。所以我是女企业家。',
    ],
    weather: [
      'It is sunny here nearly every day. I dream of snow!',
      '这里几乎天天出太阳。我做梦都想看雪！',
    ],
    sport: [
      'I learned a new skateboard trick. My knee learned it, too.',
      '我学会了一个新的滑板动作。我的膝盖也“学会”了。',
    ],
    music: [
      'I play the drums on everything. My desk hates me.',
      '我拿什么都能当鼓敲。我的书桌恨我。',
    ],
    films: [
      'I love superhero films, but I always like the villain’s clothes more.',
      '我爱看超级英雄电影，但总觉得反派的衣服更好看。',
    ],
    books: [
      'I am drawing my own comic. The hero is a girl with magic shoes.',
      '我在画自己的漫画。主角是个有魔法鞋的女孩。',
    ],
    games: [
      'I am great at racing games. On a real bike I crash into bushes.',
      '赛车游戏我很厉害。骑真的自行车我会撞进灌木丛。',
    ],
    travel: [
      'I want to see Japan, because of the comics and the noodles.',
      '我想去日本，为了漫画和面条。',
    ],
    home: ['My room looks like a comic shop after a storm.', '我的房间像暴风雨过后的漫画店。'],
    art: [
      'I draw on my shoes. No two pairs in the world are the same.',
      '我在鞋子上画画。全世界没有第二双一样的。',
    ],
    sleep: [
      'I have three alarm clocks. I sleep through all of them.',
      '我有三个闹钟。每个都叫不醒我。',
    ],
    health: [
      'My mum says chips are not a vegetable. I am still thinking about it.',
      '我妈说薯片不算蔬菜。我还在想这个问题。',
    ],
    clothes: [
      'I wear two different socks every day. It saves time.',
      '我每天穿两只不一样的袜子。省时间。',
    ],
    festivals: [
      'At Halloween I was a taco. A dog followed me all evening.',
      '万圣节我扮成了墨西哥卷饼。一只狗跟了我一晚上。',
    ],
    future: [
      'One day I will draw comics for a living. On a skateboard, maybe.',
      '将来我要靠画漫画生活。也许一边滑滑板一边画。',
    ],
    english: [
      'I can say "hello" in six languages and "pizza" in all of them.',
      '我会用六种语言说“你好”，“比萨”每种语言都会说。',
    ],
    tech: [
      'My phone screen is broken in the shape of a star. I call it art.',
      '我的手机屏幕裂成了星星的形状。我管它叫艺术。',
    ],
  },
  about: {
    howAreYou: ["I'm great! A bit dusty from the skate park.", '我好极了！在滑板公园沾了点灰。'],
    age: [
      "I'm sixteen. Almost seventeen. Okay, in ten months.",
      '我十六岁。快十七了。好吧，还有十个月。',
    ],
    from: ["I'm from California, ten minutes from the beach.", '我来自加利福尼亚，离海边十分钟。'],
    job: [
      "I'm in high school. My real job is skateboarding.",
      '我在上高中。我真正的“工作”是滑滑板。',
    ],
    family: [
      'There is my mum, my dad, my little brother Leo and the cat, who is the boss.',
      '有妈妈、爸爸、弟弟 Leo，还有一只猫，它是老大。',
    ],
    pet: ['I have a cat called Pancake. He hates Mondays.', '我有一只猫叫“煎饼”。它讨厌星期一。'],
    colour: ['Orange! Like the sun and like my skateboard.', '橙色！像太阳，也像我的滑板。'],
    now: ["I'm eating chips and drawing a dragon.", '我在吃薯片，还在画一条龙。'],
    friend: [
      'Jack sends me music, and I send him cat pictures. Fair trade.',
      'Jack 给我发音乐，我给他发猫的照片。公平交易。',
    ],
    joke: [
      'Why did the skateboard go to school? It wanted to be a little more on board!',
      '滑板为什么去上学？因为它想“上板”（on board 也有“参与”的意思）！',
    ],
    joke2: [
      'What do you call a sleeping dinosaur? A dino-snore!',
      '睡着的恐龙叫什么？“恐龙呼噜”（dino-snore，和 dinosaur 很像）！',
    ],
    story: [
      'Once I lost a shoe at the skate park. The next day a bird had made a nest in it. I let the bird keep it.',
      '有一次我在滑板公园丢了一只鞋。第二天一只小鸟在里面做了窝。我就把鞋送给它了。',
    ],
    bye: ['See you, superstar! Come back soon, okay?', '再见，大明星！快点回来哦！'],
    thanks: ['Anytime! You owe me one chip.', '随时效劳！你欠我一片薯片。'],
    why: [
      'Because it makes me laugh. That is my reason for most things!',
      '因为它让我笑。我做大多数事都是这个理由！',
    ],
  },
  unclear: [
    [
      'My brain just fell off its skateboard. Can you say that another way?',
      '我的脑子刚从滑板上摔下来了。能换个说法吗？',
    ],
    [
      "Hmm, I didn't get that one. Can you try it with shorter words?",
      '嗯，这句我没听懂。用短一点的词试试？',
    ],
    ["Sorry, I'm lost! Can you give me an example?", '抱歉，我跟不上了！能举个例子吗？'],
  ],
};
