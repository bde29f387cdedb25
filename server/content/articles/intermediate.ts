/*
 * Supplies the middle level of reading texts as plain data, in the same shape as the beginner
 * list. The index module takes one article from here after each beginner article, for as long as
 * both lists last, and then adds study material found by id. Nothing is computed or checked at
 * load time, so the agreement between the English and Chinese halves rests on whoever edits the
 * text. Texts here vary in length, so code that shows them has to go by the length of the
 * paragraphs array.
 */
import type { ArticleText } from './types';

/**
 * Entries have three or four paragraphs: the-slow-train has three, bridges-that-grow has four.
 * Each is an English and Chinese pair in that order, so splitting or merging a paragraph has to be
 * done in both languages at once. Numbers may be phrased differently yet must mean the same:
 * "twenty to eight" in the-walking-bus is 七点四十分, and one Monday walk for four free mornings adds
 * up to a five-day school week. Inserting an entry in the middle moves the later ones back a round
 * in the combined list, while appending leaves the existing rounds as they are. Quotation marks
 * and apostrophes inside the texts are the curly kind, so they don't end the single-quoted
 * strings.
 */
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
        'When Wang Meihua turned seventy, her son moved to Canada. Five years later she had a granddaughter who spoke mostly English. On video calls they waved at each other and ran out of things to say.',
        '王美华七十岁那年，儿子搬去了加拿大。五年后，她有了一个主要说英语的孙女。视频通话时，两人互相挥挥手，就没有话说了。',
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
        'It also means that studying all night before an exam is a poor idea. You fill the shop with goods and then send the staff home before they can put anything on the shelves.',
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
  {
    id: 'the-octopus-who-went-home',
    title: 'The Octopus Who Went Home',
    titleZh: '回家的章鱼',
    level: 'intermediate',
    category: 'science',
    paragraphs: [
      [
        'One night in 2016, an octopus called Inky left the National Aquarium of New Zealand. Nobody saw him go. In the morning the staff found a gap at the top of his tank, a wet trail across the floor, and a narrow drainpipe that led to the sea.',
        '2016年的一个夜里，一只名叫英奇的章鱼离开了新西兰国家水族馆。没有人看见它走。早上，工作人员发现鱼缸顶上有一道缝，地上有一条湿湿的痕迹，通向一根细细的排水管，而那根管子连着大海。',
      ],
      [
        'How does an animal as big as a football get through a pipe as wide as a hand? An octopus has no bones. The only hard part of its body is its beak, and wherever the beak fits, the rest can follow.',
        '一只足球那么大的动物，怎么能穿过一根只有手掌宽的管子？章鱼没有骨头。它身上唯一坚硬的部分是嘴，只要嘴能过去，其余的部分就都能跟着过去。',
      ],
      [
        'Octopuses are strange in other ways, too. They have three hearts and blue blood, and most of their nerve cells are not in the head but in the arms. Each arm can taste what it touches. Some can open jars, and a few have learned to squirt water at lamps they do not like.',
        '章鱼还有别的奇特之处。它们有三颗心脏和蓝色的血液，大部分神经细胞不在头部，而在腕足里。每条腕足都能尝出碰到的东西是什么味道。有的章鱼会开罐子，还有几只学会了朝讨厌的灯喷水。',
      ],
      [
        'Inky was not unhappy, the manager said, only very curious. He had a companion called Blotchy, who could have left the same way. Blotchy stayed where he was. Somebody has to look after the house.',
        '馆长说，英奇并不是不快乐，只是好奇心太强。它有个同伴叫布洛奇，本来也可以这样离开，却留在了原地。总得有人看家嘛。',
      ],
    ],
  },
  {
    id: 'the-tea-bag-by-mistake',
    title: 'A Very Useful Misunderstanding',
    titleZh: '一场很有用的误会',
    level: 'intermediate',
    category: 'food',
    paragraphs: [
      [
        'Around 1908, a tea merchant in New York wanted to save money. Thomas Sullivan usually sent his customers samples of tea in metal tins, but tins were expensive. So he packed the leaves in little silk bags instead.',
        '大约1908年，纽约的一位茶商想省点钱。托马斯·沙利文平时用金属罐给顾客寄茶叶样品，可罐子很贵。于是他改用小小的丝绸袋来装茶叶。',
      ],
      [
        'The customers were supposed to open the bags and tip out the tea. Some of them, the story goes, did not understand this. They dropped the whole bag into hot water and were delighted: the tea was good, and there were no wet leaves to clean up.',
        '顾客本来应该打开袋子，把茶叶倒出来。据说，有些人没弄明白，把整个袋子丢进了热水里。结果他们很高兴：茶很好喝，还不用收拾湿漉漉的茶叶。',
      ],
      [
        'Soon people were complaining, but not about the idea. The silk was too fine, they said, and the flavour came out too slowly. Sullivan listened and used gauze, and later others changed to paper.',
        '很快就有人抱怨了，但抱怨的不是这个点子。他们说丝绸太密，味道出来得太慢。沙利文听取了意见，改用纱布；后来，又有人换成了纸。',
      ],
      [
        'He was not quite the first. Two women from Milwaukee had asked for a patent on a similar bag years earlier, in 1901. But they had planned theirs. Sullivan’s success came from people who had not read the instructions.',
        '他其实不是第一个。早在1901年，密尔沃基的两位女士就为类似的茶袋申请过专利。不过，她们是精心设计的，而沙利文的成功，靠的是那些没看说明的人。',
      ],
    ],
  },
  {
    id: 'the-walking-bus',
    title: 'A Bus with Forty Legs',
    titleZh: '有四十条腿的公交车',
    level: 'intermediate',
    category: 'education',
    paragraphs: [
      [
        'At twenty to eight, a line of children in yellow vests comes round the corner. There is an adult at the front and another at the back. It stops in front of a blue door, and two more children join the line. This is the bus. It just has no wheels.',
        '七点四十分，一队穿黄背心的孩子从街角走来。前面有一个大人，后面也有一个。队伍在一扇蓝色的门前停下，又有两个孩子加入进来。这就是校车，只不过它没有轮子。',
      ],
      [
        'The idea of a walking bus is simple. Parents take turns leading the children to school on foot, with fixed stops and a fixed timetable. One parent walks on Monday and has four free mornings in return.',
        '“步行校车”的想法很简单：家长轮流带孩子们走路上学，有固定的车站和固定的时刻表。一位家长星期一走一趟，就能换来四个空闲的早晨。',
      ],
      [
        'There is less traffic at the school gate, and the children arrive wide awake. But when you ask them what they like about it, they do not talk about health or clean air. They talk about the dog behind the green fence, the puddle that never dries, and who will be allowed to hold the stop sign tomorrow.',
        '校门口的车少了，孩子们到校时也精神十足。可是，当你问孩子喜欢什么时，他们不谈健康，也不谈清新的空气。他们会说起绿栅栏后面的那只狗，那个永远不干的水坑，还有明天轮到谁举停车牌。',
      ],
    ],
  },
  {
    id: 'bridges-that-grow',
    title: 'The Bridges That Grow',
    titleZh: '会生长的桥',
    level: 'intermediate',
    category: 'travel',
    paragraphs: [
      [
        'In the hills of Meghalaya, in the north-east of India, it rains more than almost anywhere else on earth. Wooden bridges rot there within a few years. So the Khasi people do not build their bridges. They grow them.',
        '在印度东北部梅加拉亚邦的山里，降雨量几乎比地球上任何地方都多。木桥在那里几年就会腐烂。所以，卡西人不造桥，他们让桥自己长出来。',
      ],
      [
        'It begins with a rubber fig tree beside a river. The tree has long, strong roots that grow above the ground. People pull the young roots across the water, tie them to bamboo and wait. When the roots reach the other side, they go into the soil and hold on.',
        '一切从河边的一棵橡胶榕树开始。这种树有又长又结实的根，长在地面之上。人们把嫩根拉过河，绑在竹子上，然后等待。树根到达对岸后，就会扎进土里，牢牢抓住。',
      ],
      [
        'It takes at least ten years, and often far longer, before the bridge can be used. Whoever starts one may be building it mostly for their children. But an ordinary bridge is strongest on its first day, while this one gets stronger every year. Some are said to be several centuries old.',
        '至少要十年，往往更久，桥才能使用。开始造桥的人，也许主要是为孩子们造的。不过，普通的桥在建成那天最结实，而这种桥却一年比一年结实。据说，有些桥已经有几百岁了。',
      ],
      [
        'Walking across one is a curious feeling. Nothing shakes. The floor under your feet is alive, and it has been holding people up since before your grandparents were born.',
        '走在上面的感觉很奇妙。桥一点也不晃。脚下的桥面是活的，在你的祖父母出生之前，它就已经托着人们过河了。',
      ],
    ],
  },
  {
    id: 'the-coffee-nap',
    title: 'Coffee First, Then Sleep',
    titleZh: '先喝咖啡，再睡觉',
    level: 'intermediate',
    category: 'health',
    paragraphs: [
      [
        'It is two in the afternoon, and your eyes are closing over your book. You could have a cup of coffee, or you could have a short sleep. Strangely enough, the best answer may be both, in that order.',
        '下午两点，你看着书，眼睛快要闭上了。你可以喝杯咖啡，也可以睡一小会儿。奇怪的是，最好的答案也许是两样都要，而且按这个顺序来。',
      ],
      [
        'Caffeine does not work at once. It needs about twenty minutes to reach the brain. If you lie down as soon as your cup is empty, you can rest during exactly that time and get up just as the coffee begins to help.',
        '咖啡因不会马上起作用，大约要二十分钟才能到达大脑。如果喝完就躺下，你正好可以在这段时间里休息，等咖啡开始起作用时起来。',
      ],
      [
        'The important thing is to keep it short. After half an hour or more we may fall into deep sleep, and anyone who is woken from that feels worse than before. Set an alarm for twenty minutes, and do not worry if you only doze.',
        '重要的是别睡太久。睡上半小时或更久，我们可能会进入深睡眠，这时被叫醒的人会觉得比睡前更难受。把闹钟定在二十分钟后，就算只是打个盹也没关系。',
      ],
      [
        'And if it is already evening? Then leave out the coffee, and go to bed.',
        '要是已经到晚上了呢？那就别喝咖啡，上床睡觉吧。',
      ],
    ],
  },
  {
    id: 'the-bird-that-flew-one-day',
    title: 'The Bird That Flew for One Day',
    titleZh: '飞了一天的鸟',
    level: 'intermediate',
    category: 'culture',
    paragraphs: [
      [
        'Every April the sky over Weifang, a city in Shandong, fills with dragons, fish and butterflies. The city has held an international kite festival since 1984, and people come from all over the world to fly what they have made.',
        '每年四月，山东潍坊的天空中满是龙、鱼和蝴蝶。从1984年起，这座城市一直举办国际风筝节，世界各地的人带着自己做的风筝来放飞。',
      ],
      [
        'The Chinese have been making kites for more than two thousand years. One of the oldest stories about a flying machine is told of the philosopher Mozi. He worked for three years on a bird made of wood. It flew for a single day, and then it broke.',
        '中国人做风筝已经有两千多年了。关于飞行器最古老的故事之一，讲的是哲学家墨子。他花了三年，做了一只木鸟。它只飞了一天，就坏了。',
      ],
      [
        'His students were full of admiration. “Master, you are so clever that you can make wood fly!” But Mozi shook his head. The man who makes a part for a cart, he said, is cleverer. He needs a short piece of wood and less than a morning, and his cart carries heavy loads for years.',
        '弟子们十分佩服：“先生真巧，能让木头飞起来！”墨子却摇了摇头。他说，做车上零件的工匠比我更巧。他只用一小段木头，不到一个早上，做出的车却能拉着重物走很多年。',
      ],
      [
        'He may have been right. Still, nobody travels to Weifang to look at carts.',
        '他也许是对的。不过，没有人会专程去潍坊看车。',
      ],
    ],
  },
];
