/*
 * Supplies the easiest reading texts as plain data, with no logic of its own. Each entry pairs an
 * English text with its Chinese version, paragraph by paragraph, under a stable id. The index
 * module imports the list, interleaves it with the two other levels and attaches study material by
 * looking up that id. Position in the array therefore matters as well as content, because it
 * decides when an article comes up in the combined list. The type import is erased at compile
 * time, so loading this data pulls in nothing else.
 */
import type { ArticleText } from './types';

/**
 * Each paragraph is a pair with English at position 0 and Chinese at position 1; swapping them
 * still type-checks if both are strings, so keep the order by hand. The halves must agree on
 * facts: in the-umbrella-wall ten umbrellas go out and fourteen come back, four of them new, in
 * both languages. The id is the key for the study lookup and isn't derived from the title:
 * how-birds-find-home is titled "How Birds Find Their Way". Retitling is harmless there, but a
 * changed id needs the same change in the study data. Neighbouring entries differ in category,
 * which a reordering could undo.
 */
export const BEGINNER_ARTICLES: readonly ArticleText[] = [
  {
    id: 'the-cat-at-the-station',
    title: 'The Cat at the Station',
    titleZh: '车站里的猫',
    level: 'beginner',
    category: 'general',
    paragraphs: [
      [
        'An orange cat lives at a small train station. Nobody knows where it came from. Every morning it sits next to the ticket window and looks at the people.',
        '一只橘猫住在一个小火车站里。没有人知道它从哪里来。每天早上，它都坐在售票窗口旁边，看着来来往往的人。',
      ],
      [
        'Most people are in a hurry. But when they see the cat, they stop for a moment. Some say hello. Some take a photo. A boy gives it a little milk on Fridays.',
        '大多数人都很匆忙。可是看到这只猫，他们会停下片刻。有人打招呼，有人拍照，还有一个男孩每到星期五就给它一点牛奶。',
      ],
      [
        'The station master is happy. “The trains are still late sometimes,” he says. “But now nobody is angry.”',
        '站长很高兴。“火车有时候还是会晚点，”他说，“但现在没有人生气了。”',
      ],
    ],
  },
  {
    id: 'why-bread-smells-good',
    title: 'Why Bread Smells So Good',
    titleZh: '面包为什么这么香',
    level: 'beginner',
    category: 'food',
    paragraphs: [
      [
        'Walk past a bakery in the morning and you will smell it at once: warm, fresh bread. Almost everybody loves that smell. Where does it come from?',
        '早上从面包店门口走过，你马上就能闻到：热乎乎的新鲜面包。几乎人人都喜欢这种味道。它是从哪里来的呢？',
      ],
      [
        'Bread dough has flour, water, salt and yeast. Yeast is alive. It eats the sugar in the flour and makes the dough grow. This takes time, and it gives the bread its taste.',
        '面团里有面粉、水、盐和酵母。酵母是活的，它吃掉面粉里的糖，让面团变大。这需要时间，也给了面包味道。',
      ],
      [
        'Then the dough goes into a hot oven. The outside turns brown. When food turns brown, it makes hundreds of new smells. So the best part of the smell comes from the crust.',
        '接着，面团被放进热烤箱，外面慢慢变成棕色。食物变成棕色时，会产生几百种新的气味。所以，最香的部分来自面包皮。',
      ],
    ],
  },
  {
    id: 'a-walk-after-dinner',
    title: 'A Walk after Dinner',
    titleZh: '饭后散步',
    level: 'beginner',
    category: 'health',
    paragraphs: [
      [
        'After dinner many people sit on the sofa and look at their phones. Mr. Lin did that for years. He felt heavy and slept badly.',
        '晚饭后，很多人坐在沙发上看手机。林先生很多年都是这样。他觉得身体很沉，睡得也不好。',
      ],
      [
        'One evening his daughter took his hand and said, “Come with me.” They walked around the park for fifteen minutes. They talked about school, about work and about the moon.',
        '一天晚上，女儿拉着他的手说：“跟我来。”他们在公园里走了十五分钟，聊学校，聊工作，也聊月亮。',
      ],
      [
        'Now they walk every day. It is only a short walk, and it costs nothing. But Mr. Lin sleeps better, and he knows the names of all his daughter’s friends.',
        '现在他们每天都去散步。路不长，也不花一分钱。可是林先生睡得更好了，还知道了女儿所有朋友的名字。',
      ],
    ],
  },
  {
    id: 'the-first-snow',
    title: 'The First Snow',
    titleZh: '第一场雪',
    level: 'beginner',
    category: 'travel',
    paragraphs: [
      [
        'Anan comes from Thailand. She is twenty years old and has never seen snow. This winter she is studying in Harbin, in the north of China.',
        '阿南来自泰国。她二十岁，从来没有见过雪。今年冬天，她在中国北方的哈尔滨学习。',
      ],
      [
        'One night it is very quiet. In the morning everything is white: the trees, the cars, even the dogs. Anan runs out without her gloves. The snow is soft, and it is colder than she thought.',
        '一天夜里，四周特别安静。早上，一切都变白了：树、汽车，连狗也是白的。阿南没戴手套就跑了出去。雪很软，也比她想的更冷。',
      ],
      [
        'She puts some snow in a box and wants to send it to her mother. Her friends laugh. “Send her a photo,” they say. “It travels better.”',
        '她把一些雪放进盒子里，想寄给妈妈。朋友们笑了。“寄张照片吧，”他们说，“照片更适合旅行。”',
      ],
    ],
  },
  {
    id: 'a-library-on-wheels',
    title: 'A Library on Wheels',
    titleZh: '轮子上的图书馆',
    level: 'beginner',
    category: 'education',
    paragraphs: [
      [
        'The village is high in the hills. It has a school, but it has no library. So the library comes to the village. It is an old blue bus with two thousand books.',
        '这个村子在高高的山上。村里有学校，却没有图书馆。于是，图书馆自己来到了村里。它是一辆旧的蓝色公共汽车，里面有两千本书。',
      ],
      [
        'The bus comes every second Tuesday. The children wait at the road and listen for its horn. Each child may take three books home. The driver, Mrs. Zhou, knows what everybody likes.',
        '汽车每隔一周的星期二来一次。孩子们在路边等着，听它的喇叭声。每个孩子可以带三本书回家。司机周阿姨知道每个人喜欢什么。',
      ],
      [
        '“Some books come back dirty,” she says. “That is good. A clean book is a book that nobody has read.”',
        '“有些书还回来时脏脏的，”她说，“这很好。干干净净的书，就是没有人读过的书。”',
      ],
    ],
  },
  {
    id: 'how-birds-find-home',
    title: 'How Birds Find Their Way',
    titleZh: '鸟儿怎么认路',
    level: 'beginner',
    category: 'science',
    paragraphs: [
      [
        'In autumn many birds fly south. Some of them fly thousands of kilometres. They have no map and no phone. How do they find the way?',
        '秋天，许多鸟往南飞。有的要飞几千公里。它们没有地图，也没有手机。它们怎么找到路呢？',
      ],
      [
        'Birds use more than one thing. By day they look at the sun. At night they look at the stars. They also know rivers, mountains and coasts from above.',
        '鸟儿用的不止一种办法。白天看太阳，晚上看星星。它们也认得从空中看到的河流、高山和海岸。',
      ],
      [
        'And they have something that we do not have. The earth is like a big magnet, and birds can feel it. So even on a cloudy night they know where north is.',
        '它们还有一样我们没有的本领。地球就像一块大磁铁，鸟儿能感觉到它。所以，就算是多云的夜晚，它们也知道哪边是北方。',
      ],
    ],
  },
  {
    id: 'red-envelopes',
    title: 'Red Envelopes',
    titleZh: '红包',
    level: 'beginner',
    category: 'culture',
    paragraphs: [
      [
        'At Chinese New Year, children get red envelopes. There is money inside. The money is nice, but the colour is important, too. Red stands for good luck.',
        '过春节时，孩子们会收到红包，里面装着钱。钱当然好，但颜色也很重要：红色代表好运。',
      ],
      [
        'There are a few rules. Take the envelope with both hands. Say thank you, and wish the person a happy new year. And do not open it in front of the person who gave it to you.',
        '收红包有几条规矩。用双手接，说声谢谢，再祝对方新年快乐。还有，不要当着送红包的人打开它。',
      ],
      [
        'Today many people send red envelopes by phone. It is quick and easy. “But my grandson likes the paper ones,” says an old man. “He says they smell of New Year.”',
        '如今很多人用手机发红包，又快又方便。“可我孙子还是喜欢纸的，”一位老人说，“他说那有年的味道。”',
      ],
    ],
  },
  {
    id: 'tea-or-coffee',
    title: 'Tea or Coffee?',
    titleZh: '喝茶还是喝咖啡',
    level: 'beginner',
    category: 'food',
    paragraphs: [
      [
        'Two friends meet every Sunday. Li always drinks tea. Tom always drinks coffee. And every Sunday they have the same talk: which one is better?',
        '两个朋友每个星期天都见面。小李总是喝茶，汤姆总是喝咖啡。每个星期天他们都要聊同一个话题：哪个更好？',
      ],
      [
        '“Coffee wakes me up,” says Tom. “Tea wakes me up slowly,” says Li. Both drinks have caffeine. A cup of coffee usually has more of it than a cup of tea.',
        '“咖啡让我清醒，”汤姆说。“茶让我慢慢清醒，”小李说。两种饮料都有咖啡因，一杯咖啡里通常比一杯茶里多。',
      ],
      [
        'Last Sunday the café had no coffee. Tom had to drink tea. He said nothing for a long time. Then he asked, “May I have another cup?”',
        '上个星期天，咖啡馆没有咖啡了，汤姆只好喝茶。他很久没有说话，然后问：“能再来一杯吗？”',
      ],
    ],
  },
  {
    id: 'the-umbrella-wall',
    title: 'The Umbrella Wall',
    titleZh: '雨伞墙',
    level: 'beginner',
    category: 'general',
    paragraphs: [
      [
        'It often rains in this town, and people often forget their umbrellas. One day a shop owner put ten old umbrellas on the wall outside. She wrote: “Take one. Bring it back when the sun shines.”',
        '这个小镇常常下雨，人们又常常忘带伞。一天，一位店主在门外的墙上挂了十把旧雨伞，写道：“拿一把吧。天晴了再还回来。”',
      ],
      [
        'Her husband shook his head. “They will be gone in a week,” he said. And he was right. After a week, the wall was empty.',
        '她丈夫摇摇头：“一个星期就会全没了。”他说对了。一周后，墙上空空的。',
      ],
      [
        'Then the sun came out. The next morning there were fourteen umbrellas on the wall. Four of them were new.',
        '后来天晴了。第二天早上，墙上挂着十四把雨伞，其中四把是新的。',
      ],
    ],
  },
  {
    id: 'why-is-the-sea-salty',
    title: 'Why Is the Sea Salty?',
    titleZh: '海水为什么是咸的',
    level: 'beginner',
    category: 'science',
    paragraphs: [
      [
        'Rain is not salty. Rivers are not salty. But the sea is so salty that you cannot drink it. Where does all the salt come from?',
        '雨水不咸，河水也不咸。可是海水咸得不能喝。这么多盐是从哪里来的呢？',
      ],
      [
        'Most of it comes from rocks. Rain falls on the land and takes a tiny bit of salt out of the stones. You cannot taste it. Rivers carry it to the sea, day after day, for millions of years.',
        '大部分来自岩石。雨落在陆地上，从石头里带走一点点盐，少得尝不出来。河流把它带进大海，日复一日，已经有几百万年了。',
      ],
      [
        'Then the sun warms the sea, and some of the water goes up into the air. The salt cannot fly. It stays behind. So the water travels in a circle, but for the salt it is a journey with no way back.',
        '接着，太阳晒热海面，一部分水升到空中。盐不会飞，它留了下来。所以，水一圈一圈地旅行，而对盐来说，这是一趟回不去的旅程。',
      ],
    ],
  },
  {
    id: 'people-laugh-together',
    title: 'People Laugh Together',
    titleZh: '人们一起笑',
    level: 'beginner',
    category: 'health',
    paragraphs: [
      [
        'Think of the last time you laughed out loud. Were you alone? Probably not. People laugh much more often when they are with others.',
        '想一想你上次放声大笑的时候。当时你是一个人吗？大概不是。和别人在一起时，人们笑的次数多得多。',
      ],
      [
        'A scientist once listened to people talking in shops and on the street. He had a surprise. Most of them did not laugh at jokes. They laughed at simple sentences like “I have to go now” or “Look, it’s Andre.”',
        '有位科学家曾经在商店里和大街上听人们聊天。结果让他很意外：大多数人并不是因为笑话而笑，而是听到“我得走了”“瞧，是安德烈”这样普通的话就笑了。',
      ],
      [
        'So a laugh does not always mean that something is funny. Often it means, “I like being here with you.” Perhaps that is why it feels so good.',
        '所以，笑声并不总是说明有什么好笑的事。它常常是在说：“跟你在一起真好。”也许，这就是笑让人这么舒服的原因。',
      ],
    ],
  },
  {
    id: 'the-night-market',
    title: 'One Evening at the Night Market',
    titleZh: '夜市的一个晚上',
    level: 'beginner',
    category: 'travel',
    paragraphs: [
      [
        'At six o’clock the street is empty. At seven it is full of light, smoke and people. The night market is open.',
        '六点钟，街上空空的。到了七点，这里满是灯光、烟雾和人。夜市开张了。',
      ],
      [
        'Nina has only fifty yuan, so she walks slowly and looks at everything first. There are hot dumplings, cold noodles and fruit on sticks. An old man is making animals out of sugar. He draws a dragon in less than a minute.',
        '妮娜只有五十块钱，所以她慢慢地走，先把每样东西都看一遍。有热饺子、凉面，还有串在签子上的水果。一位老人正在用糖做小动物，不到一分钟就画好了一条龙。',
      ],
      [
        '“It is too beautiful to eat,” says Nina. “Then be quick,” says the old man. “The night is warm, and dragons do not live long.”',
        '“太漂亮了，舍不得吃。”妮娜说。“那就快点吃，”老人说，“今晚天热，龙可活不长。”',
      ],
    ],
  },
  {
    id: 'the-new-teacher',
    title: 'The New Teacher',
    titleZh: '新来的老师',
    level: 'beginner',
    category: 'education',
    paragraphs: [
      [
        'Mr. Park is the new art teacher. On his first day he is more nervous than the children. He drops his pencils. He forgets his own name for a second. Everybody laughs.',
        '朴老师是新来的美术老师。第一天上课，他比孩子们还紧张。铅笔掉了一地，有一秒钟连自己的名字都忘了。大家都笑了。',
      ],
      [
        'Then he goes to the board and draws a horse. It is terrible. It looks like a table with a nose. “Who can help this poor animal?” he asks.',
        '然后，他走到黑板前画了一匹马。画得糟透了，像一张长了鼻子的桌子。“谁能帮帮这只可怜的动物？”他问。',
      ],
      [
        'Ten hands go up. One child gives the horse better legs, another gives it a long tail. After the lesson a girl stays behind. “You can draw horses,” she says. “I saw your pictures in the hall.” Mr. Park smiles. “Please don’t tell anyone.”',
        '十只手举了起来。一个孩子给马画了更好看的腿，另一个给它画了长长的尾巴。下课后，一个女孩留了下来。“您会画马，”她说，“我在大厅里看到过您的画。”朴老师笑了：“请不要告诉别人。”',
      ],
    ],
  },
  {
    id: 'three-kinds-of-chopsticks',
    title: 'Three Kinds of Chopsticks',
    titleZh: '三种筷子',
    level: 'beginner',
    category: 'culture',
    paragraphs: [
      [
        'People in China, Japan and Korea all eat with chopsticks. But look closely, and you will see that the chopsticks are not the same.',
        '中国、日本和韩国的人都用筷子吃饭。可是仔细看，你会发现筷子并不一样。',
      ],
      [
        'Chinese chopsticks are long. Families often share big dishes in the middle of the table, so long sticks are useful. Japanese chopsticks are shorter and have thin ends. They are good for picking the bones out of fish. Korean chopsticks are often flat and made of metal.',
        '中国的筷子比较长。一家人常常分享桌子中间的大盘菜，长筷子很方便。日本的筷子短一些，头很细，适合把鱼刺挑出来。韩国的筷子常常是扁的，用金属做成。',
      ],
      [
        'One rule is the same in many homes: never stand your chopsticks up in a bowl of rice. It makes people think of a funeral. Lay them down, and enjoy your meal.',
        '许多家庭有一条同样的规矩：不要把筷子竖着插在饭碗里，那会让人想到葬礼。把筷子放平，好好享受你的饭菜吧。',
      ],
    ],
  },
  {
    id: 'the-lost-glove',
    title: 'The Lost Glove',
    titleZh: '丢失的手套',
    level: 'beginner',
    category: 'general',
    paragraphs: [
      [
        'On Monday there was a small red glove on the street. Somebody picked it up and put it on top of a fence, so that its owner could see it.',
        '星期一，街上有一只红色的小手套。有人把它捡起来，套在栅栏顶上，好让它的主人看见。',
      ],
      [
        'Nobody came. On Tuesday it rained, and somebody put a plastic bag over the glove. On Wednesday there was a note next to it: “Are you cold? We have soup. House number 12.”',
        '没有人来。星期二下雨了，有人给手套罩上了一个塑料袋。星期三，旁边多了一张纸条：“你冷吗？我们有汤。12号。”',
      ],
      [
        'On Friday the glove was gone. In its place there was a drawing of a little girl with two red hands and a very big smile. Under it were four words: “The soup was good.”',
        '星期五，手套不见了。那里留下了一幅画，画着一个小女孩，有两只红红的手和一个大大的笑脸。下面写着：“汤很好喝。”',
      ],
    ],
  },
];
