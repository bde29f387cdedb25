import type { ArticleText } from './types';

export const ADVANCED_ARTICLES: readonly ArticleText[] = [
  {
    id: 'the-colour-nobody-could-name',
    title: 'The Colour Nobody Could Name',
    titleZh: '叫不出名字的颜色',
    level: 'advanced',
    category: 'culture',
    paragraphs: [
      [
        'Show the same stripe of colour to speakers of different languages and ask them to cut it into words, and the cuts will fall in different places. Russian, for instance, has no single everyday word for blue; it insists on choosing between a light one and a dark one.',
        '把同一条色带拿给说不同语言的人看，请他们用词语把它切开，切口会落在不同的地方。比如俄语没有一个日常的词能概括“蓝色”，你必须在浅蓝和深蓝之间选一个。',
      ],
      [
        'Does this mean that Russians see a different sky? Hardly. But in experiments they tell the two blues apart a fraction of a second faster when the border between the words runs between them. The eye is the same; the habit is not.',
        '这是否意味着俄罗斯人看到的天空不一样？不大可能。但在实验中，当两种蓝色正好分属两个词时，他们分辨起来会快上几分之一秒。眼睛是一样的，习惯却不同。',
      ],
      [
        'Learning a language, then, is not merely a matter of swapping labels. It is an invitation to notice borders where you had seen none, and to cross others without showing a passport.',
        '所以，学习一门语言不只是更换标签。它邀请你在从前看不到边界的地方发现边界，又让你在别处不带护照就跨过去。',
      ],
    ],
  },
  {
    id: 'the-economics-of-queues',
    title: 'Why the Other Queue Is Always Faster',
    titleZh: '为什么别的队总是更快',
    level: 'advanced',
    category: 'science',
    paragraphs: [
      [
        'You choose a queue at the supermarket, and at once the one beside it begins to move. It feels like bad luck, but it is mostly arithmetic. If there are three queues of equal length, the chance that yours is the quickest is only one in three.',
        '你在超市选了一队，旁边那队马上就动了起来。这像是运气不好，其实主要是算术问题。如果有三条一样长的队，你这队最快的概率只有三分之一。',
      ],
      [
        'Memory makes matters worse. We hardly register the days on which everything runs smoothly, whereas ten minutes behind a customer with a bag of coins will stay with us for weeks.',
        '记忆让事情变得更糟。一切顺利的日子，我们几乎没有印象；而排在一个用整袋硬币付款的人后面十分钟，却能让我们记上好几个星期。',
      ],
      [
        'There is a remedy, and many banks and airports have adopted it: a single line that feeds all the counters. It is no shorter, and it may even look alarming, yet nobody can be overtaken. Fairness, it turns out, is worth a longer walk.',
        '办法是有的，许多银行和机场已经采用：所有柜台共用一条队。队伍并不会更短，看起来甚至有点吓人，但没有人会被后来者超过。原来，为了公平，多走几步也值得。',
      ],
    ],
  },
  {
    id: 'the-forgetting-curve',
    title: 'Forgetting on Schedule',
    titleZh: '按时遗忘',
    level: 'advanced',
    category: 'education',
    paragraphs: [
      [
        'In the 1880s a German psychologist named Hermann Ebbinghaus sat down to memorise long lists of meaningless syllables, and then, with admirable patience, measured how quickly he forgot them. The answer was discouraging: most of what he had learned was gone within a day.',
        '19世纪80年代，德国心理学家赫尔曼·艾宾浩斯坐下来背诵一长串毫无意义的音节，然后以令人钦佩的耐心测量自己忘得有多快。结果令人沮丧：大部分内容一天之内就没了。',
      ],
      [
        'His second discovery was more cheerful. Each time he went over a list again, the forgetting slowed down. A review at the right moment, shortly before the memory fades, does more than an hour of repetition on the first evening.',
        '他的第二个发现则令人高兴一些。每复习一次，遗忘就慢一点。在记忆将要消退之前及时复习一次，胜过第一天晚上重复一个小时。',
      ],
      [
        'Modern vocabulary programs are built on this idea. They do not fight forgetting; they make appointments with it. So do not be annoyed when a word you “knew” slips away. It is merely early for its next meeting.',
        '现代的背单词程序正是建立在这个想法之上。它们不与遗忘对抗，而是同它约好时间。所以，当一个你“已经会了”的单词溜走时，别生气。它只是提前来赴下一次约会罢了。',
      ],
    ],
  },
  {
    id: 'salt-roads',
    title: 'When Salt Was Worth the Journey',
    titleZh: '盐值得远行的年代',
    level: 'advanced',
    category: 'food',
    paragraphs: [
      [
        'It stands on every table, costs next to nothing, and doctors wish we used less of it. It takes some effort to imagine that salt once moved caravans across deserts, filled the treasuries of kings and provoked rebellions.',
        '它摆在每张餐桌上，几乎不值什么钱，医生还劝我们少吃。很难想象，盐曾经让商队穿越沙漠，充实国王的金库，还引发过叛乱。',
      ],
      [
        'The reason lies less in taste than in time. Before refrigerators, salt was what stood between a good autumn and a hungry winter. Whoever could preserve fish and meat could travel, store and trade. Governments understood this early, and in China the state controlled salt for much of two thousand years.',
        '原因与其说在于味道，不如说在于时间。在有冰箱之前，丰收的秋天和饥饿的冬天之间，就隔着盐。谁能保存鱼和肉，谁就能远行、储备和贸易。政府很早就明白这一点：在中国，两千年里的大部分时间，盐都由国家掌控。',
      ],
      [
        'The old routes are still visible in the names of towns and in the width of certain mountain paths. Next time you reach for the salt, consider that somebody would once have walked for a month to hand it to you.',
        '从一些城镇的名字和某些山路的宽度上，还能看出古老的盐道。下次伸手拿盐时，不妨想一想：从前，也许有人要走上一个月，才能把它递到你手中。',
      ],
    ],
  },
  {
    id: 'the-case-for-boredom',
    title: 'The Case for Boredom',
    titleZh: '为无聊辩护',
    level: 'advanced',
    category: 'health',
    paragraphs: [
      [
        'Boredom has become almost extinct. The lift, the bus stop, the minute while the kettle boils: each of these tiny deserts has been watered with a screen. We may have lost something that we never thought of as valuable.',
        '无聊几乎要灭绝了。电梯里，公交站旁，等水烧开的那一分钟：这些小小的沙漠都被屏幕浇灌了。我们也许失去了一样从没觉得珍贵的东西。',
      ],
      [
        'When the mind is given nothing to do, it does not switch off. It wanders, rearranges old memories and rehearses conversations, and now and then it stumbles upon an idea. In one study, people who had first copied out telephone numbers came up with more uses for a plastic cup than those who had been spared the dull task.',
        '当头脑无事可做时，它并不会关机。它会漫游，重新整理旧的记忆，预演对话，偶尔还会撞上一个点子。在一项研究中，先抄写过电话号码的人，比没有做这件乏味事情的人，想出了塑料杯的更多用途。',
      ],
      [
        'None of this makes a dull afternoon pleasant. But perhaps the next one deserves ten minutes of patience before you reach for your phone.',
        '这一切并不会让沉闷的下午变得愉快。不过，下一次，在伸手拿手机之前，也许可以先耐心等上十分钟。',
      ],
    ],
  },
  {
    id: 'a-map-is-an-argument',
    title: 'Every Map Is an Argument',
    titleZh: '每张地图都在表达观点',
    level: 'advanced',
    category: 'travel',
    paragraphs: [
      [
        'Peel an orange and try to press the skin flat without tearing it. You will fail, and so has every mapmaker. The earth is round, paper is not, and something has to give: shapes, areas, distances or directions.',
        '剥一个橙子，试着不撕破果皮就把它压平。你做不到，每个制图者也都做不到。地球是圆的，纸不是，总得牺牲点什么：形状、面积、距离，或者方向。',
      ],
      [
        'The best-known world map was designed in 1569 for sailors, who needed to steer a steady course. It serves them brilliantly. It also makes Greenland look roughly as large as Africa, which is in truth some fourteen times its size.',
        '最有名的那种世界地图是1569年为水手设计的，他们需要沿着固定的方向航行。对他们来说，它好用极了。可它也让格陵兰看起来和非洲差不多大，而实际上非洲的面积约为它的十四倍。',
      ],
      [
        'So a map does not simply show the world; it shows what its maker considered worth keeping. The sensible question is never whether a map is true, but what it is for.',
        '所以，地图并不只是展示世界，它展示的是制图者认为值得保留的东西。明智的问题从来不是“这张地图真不真”，而是“它是用来做什么的”。',
      ],
    ],
  },
  {
    id: 'the-last-handwritten-letter',
    title: 'A Letter Takes Its Time',
    titleZh: '慢慢来的信',
    level: 'advanced',
    category: 'general',
    paragraphs: [
      [
        'My uncle answers messages the way other people answer letters: after three days, at length, and with a remark about the weather. It drives the family mad. Then, last spring, I found out why.',
        '我叔叔回消息的方式，和别人回信一样：三天以后，长长一篇，还要聊聊天气。全家人都快被他逼疯了。直到去年春天，我才知道原因。',
      ],
      [
        'In a shoebox he keeps the letters that my aunt wrote to him when they were students in different cities. Each took a week to arrive. Because every question had to wait a fortnight for its answer, they had learned to ask only what would still matter by then.',
        '他有一个鞋盒，里面放着婶婶当年写给他的信。那时他们在不同的城市上学，每封信要走一个星期。因为每个问题都要等上两周才有回音，他们学会了只问那些到时候仍然重要的事。',
      ],
      [
        'I have since tried it myself. I write a reply, leave it overnight, and read it again over breakfast. Half of these messages are never sent, and nobody has missed them.',
        '后来我也试了试。写好回复，放一夜，早餐时再读一遍。有一半的消息最后都没有发出去，也没有人因此少了什么。',
      ],
    ],
  },
];
