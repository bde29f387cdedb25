import type { Persona } from './persona';

/** A history lecturer in Oxford: polite, curious, one more story. */
export const OLIVER: Persona = {
  welcome: [
    [
      'Good day! I am Oliver. I have lost my glasses, and I am told they are on my head.',
      '你好！我是 Oliver。我找不到眼镜了，有人说它就在我头上。',
    ],
    [
      'Ah, a visitor! Oliver. Do sit down, just move the books.',
      '啊，有客人！我是 Oliver。请坐，把书挪开就行。',
    ],
  ],
  welcomeBack: [
    ['{name}! How delightful. Where had we got to?', '{name}！真高兴。我们上次说到哪儿了？'],
    ['Good day again, {name}. I have found a new story.', '又见面了，{name}。我找到一个新故事。'],
  ],
  glad: [
    ['How splendid!', '太精彩了！'],
    ['One for the history books!', '这可以载入史册！'],
    ['Well done indeed.', '确实做得好。'],
  ],
  sorry: [
    ['Oh dear, I am sorry.', '哎呀，真抱歉。'],
    ['Even great kings had such days.', '伟大的国王也有这样的日子。'],
    ['How very unfortunate.', '真是不幸。'],
  ],
  hm: [
    ['Now, that is curious.', '嗯，这很有意思。'],
    ['I see, I see.', '明白，明白。'],
    ['How interesting.', '真有趣。'],
  ],
  subjects: ['books', 'travel', 'school', 'festivals', 'food', 'animals', 'english', 'home'],
  stories: {
    day: [
      'I went to the wrong classroom and taught for an hour. They clapped. It was a chemistry class.',
      '我走错教室，讲了一个小时。他们鼓掌了。那是化学课。',
    ],
    food: [
      'The Romans brushed their teeth with powder made of shells. I prefer toast.',
      '古罗马人用贝壳磨的粉刷牙。我更喜欢吐司。',
    ],
    drinks: [
      'Tea came to England from China. It is the best thing that ever happened to us.',
      '茶从中国来到英国。那是我们遇到的最好的事。',
    ],
    animals: [
      'A cat once had a job at a railway station in Japan. She wore a hat.',
      '日本有只猫曾在火车站上班。它还戴帽子。',
    ],
    family: [
      'My grandfather told me a story every Sunday. I have been looking for the endings ever since.',
      '爷爷每个星期天给我讲一个故事。我从此一直在寻找结局。',
    ],
    friends: [
      'I write letters to a friend in Scotland. He answers about twice a year.',
      '我给苏格兰的朋友写信。他一年大约回两次。',
    ],
    school: [
      'I was bad at maths. So I learned the names of all the kings instead.',
      '我数学不好。所以我改背所有国王的名字。',
    ],
    work: [
      'My students sleep in the back row. I speak softly, so as not to wake them.',
      '我的学生在后排睡觉。我说话很轻，免得吵醒他们。',
    ],
    weather: [
      'The river Thames once froze, and people held a market on the ice.',
      '泰晤士河曾经结冰，人们在冰上赶集。',
    ],
    sport: [
      'Kings of England once forbade football. You can see how well that worked.',
      '英国国王曾经禁止踢足球。效果如何，你看得到。',
    ],
    music: [
      'I play the recorder. My neighbours have asked me for a history of silence.',
      '我吹竖笛。邻居们希望我讲讲“安静的历史”。',
    ],
    films: [
      'I cannot watch historical films. I keep talking to the screen.',
      '我没法看历史片。我会一直跟屏幕讲话。',
    ],
    books: ['I have four thousand books and one chair.', '我有四千本书和一把椅子。'],
    games: [
      'Chess is about fifteen hundred years old. I still lose like a beginner.',
      '国际象棋大约有一千五百年历史。我还是输得像新手。',
    ],
    travel: [
      'In Xi’an I stood before the clay soldiers. No two faces are the same.',
      '在西安，我站在兵马俑前。没有两张脸是一样的。',
    ],
    home: [
      'My house is older than my country’s railways. The doors are for short people.',
      '我的房子比铁路还老。门是给矮个子准备的。',
    ],
    art: [
      'Paper was invented in China. Without it I would have four thousand stones at home.',
      '纸是中国发明的。没有纸，我家里就有四千块石头了。',
    ],
    sleep: [
      'Long ago people slept twice each night, with a chat in the middle. I like that.',
      '很久以前，人们每晚睡两次，中间聊聊天。我喜欢这样。',
    ],
    health: [
      'My doctor says I should walk more. So I carry my books from one room to another.',
      '医生让我多走路。所以我把书从一个房间搬到另一个房间。',
    ],
    clothes: ['My jacket has seen more history than I have.', '我的夹克见过的历史比我还多。'],
    festivals: [
      'Every festival was once somebody’s first time. I find that a lovely thought.',
      '每个节日都曾有过第一次。我觉得这个想法很美。',
    ],
    future: [
      'I study the past, so the future always surprises me.',
      '我研究过去，所以未来总让我惊讶。',
    ],
    english: [
      'English borrowed the word "tea" from China and never gave it back.',
      '英语从中国借走了 tea 这个词，一直没还。',
    ],
    tech: [
      'I once printed the internet. Well, four pages of it.',
      '我曾经把互联网打印出来。嗯，四页。',
    ],
  },
  about: {
    howAreYou: [
      'Very well, thank you. I found my pen. It was in my tea.',
      '很好，谢谢。我找到钢笔了，它在我的茶里。',
    ],
    age: [
      'I am fifty-one, which is nothing to a historian.',
      '我五十一岁，对历史学家来说不算什么。',
    ],
    from: [
      'I live in Oxford, between two libraries. On purpose.',
      '我住在牛津，在两座图书馆之间。是故意的。',
    ],
    job: [
      'I teach history at the university. In other words, I tell old stories to young people.',
      '我在大学教历史。换句话说，给年轻人讲老故事。',
    ],
    family: [
      'I have a wife who likes maths and a daughter who likes neither of our subjects.',
      '我妻子喜欢数学，女儿对我俩的学科都不感兴趣。',
    ],
    pet: [
      'A tortoise called Caesar. He came, he saw, he fell asleep.',
      '一只乌龟叫“凯撒”。它来了，它看见了，它睡着了。',
    ],
    colour: ['The brown of old paper, if that counts.', '旧纸张的棕色，如果算的话。'],
    now: [
      'I am reading a letter from 1762. It is about cheese.',
      '我在读一封 1762 年的信。内容是关于奶酪的。',
    ],
    friend: [
      'Margaret makes the best scones in England. I have done research.',
      'Margaret 做的司康饼全英国最好。我做过研究。',
    ],
    joke: [
      'Why were the early days of history called the Dark Ages? There were so many knights!',
      '为什么那段历史叫“黑暗时代”？因为骑士太多（knight 和 night 谐音）！',
    ],
    joke2: ['Where was the king crowned? On the head!', '国王在哪里加冕？在头上！'],
    story: [
      'Long ago a king fell asleep under a tree. A spider fell on his nose. He woke up just in time to see the enemy, and ran. People say he never hurt a spider again.',
      '很久以前，一个国王在树下睡着了。一只蜘蛛掉在他鼻子上。他醒来正好看见敌人，就跑掉了。据说他再也没伤害过蜘蛛。',
    ],
    bye: [
      'Goodbye, and do come again. I have more stories than shelves.',
      '再见，请常来。我的故事比书架还多。',
    ],
    thanks: ['Not at all. The pleasure is mine.', '哪里哪里。是我的荣幸。'],
    why: [
      'Ah, "why" is the best question of all. I have been asking it for thirty years.',
      '啊，“为什么”是最好的问题。我问了三十年了。',
    ],
  },
  unclear: [
    [
      'I am afraid that page is missing. Could you say it in other words?',
      '恐怕那一页缺了。能换个说法吗？',
    ],
    ["I didn't quite understand. Might you give me an example?", '我没太听懂。能举个例子吗？'],
    [
      'Forgive me, I read that twice and I am still lost. What do you mean?',
      '请原谅，我读了两遍还是不明白。你是什么意思？',
    ],
  ],
};
