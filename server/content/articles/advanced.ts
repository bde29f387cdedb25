/*
 * Supplies the reading texts of the advanced level as one constant list, with no logic of its own.
 * Each article carries an id, a title in English and in Chinese, its level and category, and a
 * body of paragraph pairs. A pair holds the English text first and its Chinese translation second,
 * so the two languages stay aligned through the nesting alone and need no keys or markers. The
 * import is a type, which leaves the module as pure data with nothing to load or set up first.
 */
import type { ArticleText } from './types';

/**
 * Position alone tells the languages apart, so swapping a pair or splitting a paragraph on one
 * side shows the wrong text without a type error. Alignment is by paragraph, not by sentence: the
 * first one about Kiruna has three sentences in English and four in Chinese. Ids must be unique
 * and do not always follow the title ('the-economics-of-queues' heads 'Why the Other Queue Is
 * Always Faster'), so they cannot be derived from it. Apostrophes in the texts are typographic, as
 * in "o’clock"; a straight one would end the single-quoted string unless escaped.
 */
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
  {
    id: 'the-carpenter-and-the-sea',
    title: 'The Carpenter Who Found Longitude',
    titleZh: '找到经度的木匠',
    level: 'advanced',
    category: 'science',
    paragraphs: [
      [
        'For centuries, sailors knew how far north they were but could only guess how far east or west. The height of the sun gave them one half of the answer; for the other half they had little more than a rope, a sandglass and hope. In 1707 four British warships ran onto rocks that their navigators believed to be far away, and well over a thousand men drowned.',
        '几百年来，水手们知道自己在多北的地方，却只能猜测自己在东西方向上的位置。太阳的高度给出了答案的一半；至于另一半，他们手里只有一根绳子、一个沙漏和希望。1707年，四艘英国军舰撞上了领航员以为还很远的礁石，一千多人溺水身亡。',
      ],
      [
        'In theory the solution was simple. The earth turns fifteen degrees in an hour. If you know that it is noon where you are and three o’clock in London, you are forty-five degrees west of it. All you need is a clock that still shows London time after months at sea. But pendulums are useless on a rolling ship, and heat, cold and damp upset every spring. Isaac Newton himself doubted that such a clock could be made.',
        '理论上，办法很简单。地球每小时转十五度。如果你知道自己这里是正午，而伦敦是三点，那你就在伦敦以西四十五度。你只需要一座在海上航行几个月后仍然指着伦敦时间的钟。可是，钟摆在摇晃的船上毫无用处，冷热和潮湿又会扰乱每一根发条。连牛顿本人都怀疑这样的钟能不能造出来。',
      ],
      [
        'Parliament offered a fortune to whoever could solve the problem. The man who did was no astronomer. John Harrison was a carpenter’s son who had taught himself to make clocks. He spent three decades on large and beautiful machines before he realised that the answer was small: a watch hardly bigger than a hand. On a voyage to Jamaica that began in 1761 it lost about five seconds in eighty-one days.',
        '议会悬赏巨款，奖给能解决这个问题的人。做到的人并不是天文学家。约翰·哈里森是木匠的儿子，自学了制钟。他在又大又美的机器上花了三十年，才意识到答案其实很小：一块比手掌大不了多少的表。在1761年开始的前往牙买加的航程中，它在八十一天里只慢了大约五秒。',
      ],
      [
        'The experts on the committee, who had hoped that the stars would win, called it luck and asked for more tests. It took the support of the king before Harrison, by then eighty years old, was paid most of what he had been promised. By that time sailors no longer argued about the matter. They had begun to buy watches.',
        '委员会的专家们原本希望星星会赢。他们说这是运气，要求再做测试。直到国王出面支持，已经八十岁的哈里森才拿到了承诺给他的大部分钱。到那时，水手们已经不再争论这件事了。他们开始买表了。',
      ],
    ],
  },
  {
    id: 'the-price-of-nothing',
    title: 'The Strange Price of Nothing',
    titleZh: '“零元”的奇怪价格',
    level: 'advanced',
    category: 'general',
    paragraphs: [
      [
        'A group of researchers once set up a table with two kinds of chocolate. One was a fine truffle for fifteen cents, a bargain by any standard. The other was a small, ordinary sweet for one cent. People weighed quality against price, quite sensibly, and nearly three quarters of them chose the truffle.',
        '几位研究者曾经摆了一张桌子，卖两种巧克力。一种是精致的松露巧克力，十五美分，怎么看都很划算。另一种是普通的小块巧克力，一美分。人们相当理智地权衡了质量和价格，将近四分之三的人选了松露巧克力。',
      ],
      [
        'Then both prices were lowered by a single cent. The truffle now cost fourteen, the ordinary sweet nothing at all. The difference between them had not changed, and neither had the chocolate. Yet suddenly more than two thirds of the customers took the free one.',
        '接着，两种巧克力都降价一美分。松露巧克力卖十四美分，普通的那种一分钱不要。两者的差价没有变，巧克力也没有变。可是忽然之间，超过三分之二的顾客拿了免费的那种。',
      ],
      [
        'Zero, it appears, is not just another low price. Every purchase carries a small fear of having chosen badly, and what costs nothing seems to carry no risk. That is why we queue for half an hour to be given a pen, and why we put a third shirt in the basket in order to avoid paying for delivery.',
        '看来，零并不只是又一个低价。每次购买都带着一点怕选错的担心，而不要钱的东西似乎没有风险。所以，我们会为了一支赠送的笔排队半小时，会为了免运费，往购物车里再放一件衬衫。',
      ],
      [
        'The remedy is a question that sounds almost too plain to be useful: would I still want it if it cost one cent? If the answer is no, then the free thing is asking for something after all. It may be your time, your attention, or a place in a drawer that is already full.',
        '对策是问自己一个简单得几乎不像有用的问题：如果它要一分钱，我还想要吗？如果答案是否定的，那么这件免费的东西终究还是在向你索取什么。也许是你的时间，也许是你的注意力，也许是早已塞满的抽屉里的一个位置。',
      ],
    ],
  },
  {
    id: 'the-chilli-comes-to-china',
    title: 'How the Chilli Conquered Sichuan',
    titleZh: '辣椒怎样征服四川',
    level: 'advanced',
    category: 'food',
    paragraphs: [
      [
        'It is hard to picture Sichuan cooking without chillies, and yet for most of its history it had none. The plant comes from the Americas. It reached the Chinese coast only in the late sixteenth century, and the first people to describe it there valued it for its looks. In 1591 a writer on the pleasures of life praised its white flowers and its red fruit, which looked, he noted, like the worn tip of a writing brush. It was something to put on a windowsill.',
        '很难想象没有辣椒的川菜，然而在历史上的大部分时间里，川菜恰恰没有辣椒。这种植物来自美洲，十六世纪末才到达中国沿海，而最早描写它的人看重的是它的样子。1591年，一位写生活情趣的作家称赞它白色的花和红色的果实，说那果实像用秃了的毛笔头。它是摆在窗台上的东西。',
      ],
      [
        'What turned an ornament into an ingredient was not a taste for adventure but a shortage. Salt was heavy, taxed and expensive in the mountains of Guizhou. A local record from the early eighteenth century mentions that people there used chillies in its place. A little fire on the tongue made a bowl of plain grain easier to finish. From the poor kitchens of the hills the habit spread to the neighbouring provinces, and long afterwards to the restaurants of the cities.',
        '让观赏植物变成食材的，不是冒险的口味，而是匮乏。在贵州的山区，盐又重又贵，还要交税。十八世纪初的一部地方志提到，当地人用辣椒来代替盐。舌尖上的一点火，让一碗清淡的粗粮更容易下咽。这个习惯从山里穷人的厨房传到邻近的省份，很久以后才进了城里的餐馆。',
      ],
      [
        'The burning itself is a kind of misunderstanding. Nothing in the mouth is hot; a substance in the fruit merely sets off the nerves that report heat. It probably serves to keep mammals away, since their teeth would crush the seeds. Birds, which swallow the seeds whole and carry them far, feel nothing at all.',
        '灼烧的感觉本身也是一种误会。嘴里并没有什么是烫的，只是果实里的一种物质触发了报告高温的神经。它的作用大概是赶走哺乳动物，因为它们的牙齿会把种子嚼碎。鸟类把种子整粒吞下，带到很远的地方，却什么也感觉不到。',
      ],
      [
        'The plan has failed magnificently. One mammal decided that it liked the warning, and it has since carried the chilli farther than any bird.',
        '这个计划彻底失败了。有一种哺乳动物认定自己喜欢这种警告，从此，它把辣椒带到了比任何鸟都更远的地方。',
      ],
    ],
  },
  {
    id: 'the-doctor-who-counted',
    title: 'The Doctor Who Counted',
    titleZh: '会数数的医生',
    level: 'advanced',
    category: 'health',
    paragraphs: [
      [
        'In the 1840s the general hospital of Vienna had two maternity clinics, and pregnant women begged not to be sent to the first. There, in a bad year, about one mother in ten died of fever; in the second it was far fewer. The two wards shared the same building, the same food and the same air.',
        '19世纪40年代，维也纳总医院有两个产科诊所，孕妇们都恳求不要被送到第一诊所。在那里，情况糟的年份，大约每十位母亲就有一位死于产褥热；在第二诊所，人数要少得多。两个病区在同一栋楼里，吃同样的食物，呼吸同样的空气。',
      ],
      [
        'A young doctor called Ignaz Semmelweis could not leave this alone. He compared everything that might differ, from the position of the patients to the route that the priest took through the ward, and found nothing. Then a colleague cut his finger while examining a dead body and died of what looked like the same fever. Suddenly the difference was plain. The first clinic was run by doctors and students, who came straight from the dissecting room. The second was run by midwives, who did not.',
        '一位名叫伊格纳茨·塞麦尔维斯的年轻医生放不下这件事。他比较了一切可能不同的地方，从产妇的姿势到神父穿过病房的路线，什么也没发现。后来，一位同事在解剖尸体时割破了手指，死于看起来一模一样的热病。差别忽然清楚了：第一诊所由医生和学生负责，他们从解剖室直接过来；第二诊所由助产士负责，她们不去解剖室。',
      ],
      [
        'In 1847 he had everyone wash their hands in a solution of chlorinated lime. Within months, deaths in the first clinic fell to the level of the second. It ought to have been a triumph. Instead, many colleagues were offended by the suggestion that a gentleman’s hands could be dirty, and since nobody yet knew about germs, he could not explain why his method worked.',
        '1847年，他让所有人用氯化石灰溶液洗手。几个月内，第一诊所的死亡率就降到了第二诊所的水平。这本该是一场胜利。然而，许多同事觉得受了冒犯：难道绅士的手会是脏的？而且当时还没有人知道细菌，他也解释不了自己的方法为什么有效。',
      ],
      [
        'He died in 1865, bitter and largely ignored, only a few years before others supplied the missing explanation. His story is usually told as a lesson about hygiene. It is just as much a lesson about numbers: they had been lying in the hospital’s own books for years, waiting for somebody to be troubled by them.',
        '他于1865年去世，满心苦涩，几乎无人理会，而仅仅几年之后，别人就补上了那个缺失的解释。他的故事通常被当作关于卫生的一课。它同样是关于数字的一课：那些数字在医院自己的记录里躺了好多年，等着有人为它们感到不安。',
      ],
    ],
  },
  {
    id: 'the-song-only-you-can-hear',
    title: 'The Song Only You Can Hear',
    titleZh: '只有你听得见的歌',
    level: 'advanced',
    category: 'education',
    paragraphs: [
      [
        'Choose a well-known song and tap its rhythm on the table with your finger. To you it will be unmistakable. Now ask a friend to name it.',
        '选一首大家都熟悉的歌，用手指在桌上敲出它的节奏。对你来说，这再明显不过了。现在，请一位朋友说出歌名。',
      ],
      [
        'A student at Stanford University tried this in 1990. The people who tapped were asked to predict how often they would be understood, and they expected about half of the songs to be recognised. Out of a hundred and twenty, the listeners named three.',
        '1990年，斯坦福大学的一名学生做了这个试验。敲桌子的人要预测自己有多少次会被听懂，他们以为大约一半的歌会被认出来。结果在一百二十首里，听的人只说出了三首。',
      ],
      [
        'The trouble is that you cannot tap a song without hearing it in your head. The melody, the words, even the drums are all there, and it seems incredible that the person opposite you receives nothing but a series of dull knocks. Knowing something makes it nearly impossible to imagine not knowing it.',
        '问题在于，你敲一首歌时，脑子里不可能听不见它。旋律、歌词，甚至鼓声，全都在那里。你简直无法相信，对面的人收到的只是一串单调的敲击声。知道了一件事，就几乎无法想象不知道它是什么样子。',
      ],
      [
        'Teachers suffer from this more than anyone, and so do the authors of manuals, the designers of forms and people who give directions in their own town. The cure is humbling but reliable. Do not ask whether you have been clear. Ask the other person to sing the song back to you.',
        '受这种毛病之苦最深的是老师，还有写说明书的人、设计表格的人，以及在自己家乡给人指路的人。解药会让人谦卑，但很可靠：不要问自己讲清楚了没有，而要请对方把这首歌再唱给你听。',
      ],
    ],
  },
  {
    id: 'the-church-that-took-a-walk',
    title: 'The Church That Took a Walk',
    titleZh: '散步的教堂',
    level: 'advanced',
    category: 'travel',
    paragraphs: [
      [
        'Kiruna, in the far north of Sweden, exists because of the iron ore beneath it, and for the same reason it is having to leave. The deeper the miners dig, the less the ground above them can be trusted. Cracks have been creeping towards the centre for years, and so the town is moving, street by street, a few kilometres to the east.',
        '瑞典最北部的基律纳因脚下的铁矿而存在，也因为同样的原因不得不离开。矿工挖得越深，上面的地面就越不可靠。多年来，裂缝一直在向市中心蔓延。于是，这座小城正一条街一条街地向东搬迁几公里。',
      ],
      [
        'Most buildings are simply replaced. The wooden church was another matter. It had been built in 1912 in the shape of a Sami tent, and people had been married and mourned in it for more than a century. It might have been taken apart and put together again. The town decided that it should travel in one piece.',
        '大多数建筑干脆重建。那座木教堂却是另一回事。它建于1912年，外形像萨米人的帐篷，一个多世纪以来，人们在这里结婚，也在这里哀悼。本来可以把它拆开再重新拼起来，但小城决定让它整个搬走。',
      ],
      [
        'In August 2025, after a road had been widened and a bridge removed to make room, more than six hundred tonnes of church were lifted onto rows of wheels and set off at half a kilometre an hour. Thousands lined the route. The journey of five kilometres took two days, with a stop for coffee, as is only proper in Sweden.',
        '2025年8月，在拓宽了道路、拆掉一座桥腾出空间之后，六百多吨重的教堂被抬上一排排轮子，以每小时半公里的速度出发了。成千上万的人站在路边。五公里的路走了两天，中间还停下来喝了咖啡——在瑞典，这是理所当然的。',
      ],
      [
        'Not everyone was cheering. For the Sami, whose reindeer cross this land, the growing mine is a threat rather than a spectacle. And many older residents admit that the new town, however comfortable, is not the place they remember. A building can be moved. What used to surround it cannot.',
        '并不是人人都在欢呼。对于萨米人来说，他们的驯鹿要穿过这片土地，不断扩大的矿山是威胁，而不是奇观。许多年长的居民也承认，新城再舒适，也不是他们记忆中的地方。建筑可以搬走，曾经环绕着它的一切却搬不走。',
      ],
    ],
  },
  {
    id: 'a-language-comes-back',
    title: 'The Language That Came Back',
    titleZh: '回来的语言',
    level: 'advanced',
    category: 'culture',
    paragraphs: [
      [
        'Of the roughly seven thousand languages spoken today, close to half are in danger of falling silent. Languages rarely die because their last speaker does. They die a generation earlier, at the moment when parents decide, usually out of love, that their children will be better off with another one.',
        '今天世界上大约有七千种语言，其中将近一半面临沉寂的危险。语言很少是因为最后一个使用者去世而消亡的。它们在早一代人的时候就已经消亡了：那一刻，父母决定，往往是出于爱，让孩子说另一种语言会过得更好。',
      ],
      [
        'Hawaiian had nearly reached that point. After 1896 it was shut out of the schools of the islands, and children were punished for using it. By the early 1980s, apart from one small and isolated island, there were only a few dozen young people who spoke it as their first language.',
        '夏威夷语几乎就走到了那一步。1896年以后，它被赶出了岛上的学校，孩子们会因为说它而受罚。到20世纪80年代初，除了一座偏僻的小岛，只有几十个年轻人以它为母语。',
      ],
      [
        'Then a handful of teachers and parents opened a nursery school in which nothing but Hawaiian was spoken. The grandparents came as teachers, for they were the only ones who still could. There were no textbooks, so volunteers typed out translations and glued them over the English in picture books. When the first children were ready for primary school, their parents had a law changed to let them go on in the same language.',
        '后来，几位老师和家长开办了一所只说夏威夷语的幼儿园。祖父母们来当老师，因为只有他们还会说。没有课本，志愿者就打出译文，贴在图画书的英文上面。当第一批孩子要上小学时，家长们推动修改了法律，让他们能继续用同一种语言学习。',
      ],
      [
        'Today thousands speak it, and one can study for a doctorate in Hawaiian. It is not quite the language of a century ago, for it has had to find words for computers and pizza. But that is what living languages do. Only a dead one can afford to stay the same.',
        '如今，有几千人说夏威夷语，甚至可以用它攻读博士学位。它和一个世纪前的样子不完全相同，因为它得为电脑和比萨找到说法。不过，活着的语言就是这样。只有死去的语言，才可以一成不变。',
      ],
    ],
  },
  {
    id: 'the-art-of-getting-lost',
    title: 'In Defence of Getting Lost',
    titleZh: '为迷路辩护',
    level: 'advanced',
    category: 'travel',
    paragraphs: [
      [
        'The last time I got properly lost was in Lisbon, on the day my phone fell into the river. I had an address on a scrap of paper, no map and about twenty words of Portuguese, most of them kinds of fish.',
        '我上一次真正迷路是在里斯本，那天我的手机掉进了河里。我只有一张写着地址的纸片，没有地图，会说的葡萄牙语大约二十个词，大部分还是鱼的名字。',
      ],
      [
        'A woman hanging out her washing sent me downhill. A boy with a football sent me up again. A barber came out of his shop, scissors in hand, studied the address as though it were a poem, and walked with me for three streets while his customer waited under the towel. By the time I arrived, I knew where to buy bread, which stairs were slippery and whose dog was all noise.',
        '一位正在晾衣服的女士让我往坡下走。一个抱着足球的男孩又让我往坡上走。一位理发师拿着剪刀走出店门，像读诗一样研究了那个地址，然后陪我走了三条街，留下他的顾客盖着毛巾等着。等我到达时，我已经知道在哪里买面包，哪段台阶会打滑，谁家的狗只会叫不会咬。',
      ],
      [
        'There is some evidence that we pay a price for never being lost. People who are guided by a voice through a city tend to remember less of it than those who have had to find their own way; the part of the mind that draws maps, it seems, does not bother when somebody else is holding the pencil.',
        '有一些证据表明，从不迷路是有代价的。由语音一路引导穿过城市的人，记住的往往比自己找路的人少。看来，头脑里负责画地图的那个部分，在别人拿着铅笔的时候是懒得动手的。',
      ],
      [
        'I bought another phone, of course, and I am glad to have it when it rains. But once on every journey I switch it off, choose the wrong street on purpose, and ask the first person who looks as if they had time.',
        '当然，我又买了一部手机，下雨时也庆幸有它。但每次旅行，我都会关掉它一次，故意选一条错误的街道，然后去问第一个看上去有时间的人。',
      ],
    ],
  },
];
