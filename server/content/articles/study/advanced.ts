/*
 * Holds the study material for a set of English articles aimed at Chinese-speaking learners, as
 * one constant table with no logic of its own. Each entry is keyed by an article's slug and moves
 * from vocabulary, through notes in Chinese on quoted phrases, to comprehension questions asked in
 * both languages. The explanations lean on the wording of the article itself, often quoting it, so
 * a change to an article's text can leave its notes, answers and explanations out of step. The
 * type import is erased at compile time, so loading this module pulls in nothing else at run time.
 */
import type { ArticleStudy } from '../types';

/**
 * No field marks the right answer: in every question the first option is the one `why` supports,
 * so reordering options loses the answer. Example: ship noon, London two o'clock, 2 hours × 15
 * degrees = 30, and London's later clock puts the ship west, hence 'Thirty degrees west of London'
 * comes first. Entries keep one shape: eight words as term, part of speech, Chinese meaning; five
 * lesson pairs of quoted phrase and note; five questions with four options. Keys are plain strings
 * to the compiler, so a misspelt slug compiles and its lookup yields undefined. Apostrophes inside
 * the single-quoted text are typographic; a straight one would need escaping.
 */
export const ADVANCED_STUDY: Record<string, ArticleStudy> = {
  'the-colour-nobody-could-name': {
    words: [
      ['stripe', 'n.', '条纹'],
      ['insist', 'v.', '坚持'],
      ['hardly', 'adv.', '几乎不'],
      ['fraction', 'n.', '一小部分'],
      ['border', 'n.', '边界'],
      ['habit', 'n.', '习惯'],
      ['merely', 'adv.', '仅仅'],
      ['swap', 'v.', '交换'],
    ],
    lesson: [
      [
        'Show the same stripe',
        '祈使句加 and，表示“只要这样做，就会那样”。作者把语言说成一把刀：同一条颜色，每种语言切在不同的地方。',
      ],
      [
        'Russian, for instance',
        'insist on 后面用动词的 ing 形式。语言当然不会坚持什么，这是拟人：说俄语的人必须选一个，没有中间的词可用。',
      ],
      [
        'Hardly.',
        '一个词就是一句话。hardly 在这里不是“几乎不”，而是礼貌的否定：不太可能吧。先否定夸张的说法，再讲真正的发现。',
      ],
      [
        'But in experiments they tell',
        'tell A apart from B 是“分辨”。差别只有几分之一秒，作者没有夸大。读科学文章，要注意这种分寸。',
      ],
      [
        'It is an invitation',
        'where you had seen none，在你从前看不到边界的地方。学英语时你也遇到过：汉语的“借”，英语要分成 borrow 和 lend。',
      ],
    ],
    questions: [
      {
        ask: ['What is unusual about blue in Russian?', '俄语里的“蓝色”有什么特别？'],
        options: [
          'There are two everyday words and none for both',
          'There is no word for any kind of blue',
          'There is one word that means both blue and green',
          'The word changes with the weather',
        ],
        why: '俄语没有一个日常的词能概括蓝色，必须在浅蓝和深蓝之间选一个。',
      },
      {
        ask: ['What did the experiments show?', '实验表明了什么？'],
        options: [
          'A border between words makes people slightly faster',
          'Russians have better eyes',
          'Russians cannot see light blue',
          'People who know more languages see more colours',
        ],
        why: '当两种蓝正好分属两个词时，他们分辨起来会快几分之一秒。',
      },
      {
        ask: [
          'What does “The eye is the same; the habit is not” mean?',
          '“眼睛是一样的，习惯却不同”是什么意思？',
        ],
        options: [
          'People see alike but sort colours differently',
          'Good habits protect the eyes',
          'Some people never learn colours',
          'Our eyes slowly change when we learn a language',
        ],
        why: '不同的不是看到的东西，而是给它们分类的习惯。',
      },
      {
        ask: ['What does the author reject?', '作者反对哪种看法？'],
        options: [
          'That learning a language is only changing labels',
          'That people who speak differently see the same',
          'That Russian is hard to learn',
          'That experiments are useful',
        ],
        why: '学习语言 not merely a matter of swapping labels，不只是换标签。',
      },
      {
        ask: ['What are the “borders” in the last paragraph?', '最后一段里的“边界”指什么？'],
        options: [
          'Differences that a language makes you notice',
          'Frontiers between countries',
          'The edges of a painting',
          'Rules of grammar',
        ],
        why: '语言会让你注意到从前没有注意的区别，这就是看不见的边界。',
      },
    ],
  },
  'the-economics-of-queues': {
    words: [
      ['queue', 'n.', '队伍'],
      ['arithmetic', 'n.', '算术'],
      ['register', 'v.', '注意到，留下印象'],
      ['whereas', 'conj.', '而，却'],
      ['remedy', 'n.', '解决办法'],
      ['adopt', 'v.', '采用'],
      ['alarming', 'adj.', '令人担忧的'],
      ['overtake', 'v.', '超过'],
    ],
    lesson: [
      [
        'You choose a queue',
        'You 不是指你一个人，而是指每个人。作者从大家都有的经历开始，让你先点头，再讲道理。',
      ],
      [
        'If there are three queues',
        '三条队里有一条最快，你正好选中它的机会是三分之一。所以三次里有两次，旁边总有人比你快。这不是倒霉。',
      ],
      [
        'We hardly register the days',
        'whereas 用来对比，比 but 正式。前半句是我们忘记的日子，后半句是我们忘不了的十分钟。记忆是不公平的。',
      ],
      [
        'It is no shorter',
        'no shorter 和 not shorter 不一样。no shorter 更强：一点也没有变短。yet 是“然而”，后面才是它的好处。',
      ],
      [
        'Fairness, it turns out',
        'it turns out 是“原来”。人们不在乎多走几步，在乎的是没有人插到前面。作者最后说的不是队伍，而是人心。',
      ],
    ],
    questions: [
      {
        ask: [
          'With three equal queues, how likely is it that yours is the fastest?',
          '有三条一样的队，你那队最快的可能性有多大？',
        ],
        options: ['One in three', 'Two in three', 'One in two', 'It never is'],
        why: 'The chance that yours is the quickest is only one in three.',
      },
      {
        ask: ['How does memory make things worse?', '记忆怎样让事情变得更糟？'],
        options: [
          'We remember only the bad days',
          'We forget which queue we chose',
          'We remember every customer',
          'We forget to bring coins',
        ],
        why: '顺利的日子我们没有印象，倒霉的十分钟却记上好几周。',
      },
      {
        ask: ['What have banks and airports done?', '银行和机场采取了什么办法？'],
        options: [
          'They use one line for all counters',
          'They have opened more counters',
          'They have removed all queues',
          'They let people in a hurry pay to go first',
        ],
        why: 'a single line that feeds all the counters，所有柜台共用一条队。',
      },
      {
        ask: ['What is the advantage of a single line?', '共用一条队的好处是什么？'],
        options: [
          'Nobody who came later is served first',
          'It is always shorter',
          'It needs less space',
          'Everybody is served by the fastest clerk',
        ],
        why: 'nobody can be overtaken，没有人会被后来的人超过。',
      },
      {
        ask: ['What does the last sentence say about people?', '最后一句说明了人们的什么特点？'],
        options: [
          'They accept some effort for the sake of fairness',
          'They hate to walk',
          'They always choose the way that looks shortest to them',
          'They do not care about order',
        ],
        why: '为了公平，多走几步也值得。',
      },
    ],
  },
  'the-forgetting-curve': {
    words: [
      ['psychologist', 'n.', '心理学家'],
      ['memorise', 'v.', '记住，背诵'],
      ['syllable', 'n.', '音节'],
      ['admirable', 'adj.', '令人钦佩的'],
      ['discouraging', 'adj.', '令人沮丧的'],
      ['fade', 'v.', '逐渐消失'],
      ['repetition', 'n.', '重复'],
      ['appointment', 'n.', '约会，预约'],
    ],
    lesson: [
      [
        'In the 1880s a German',
        '为什么要背没有意义的音节？因为有意义的词会让人联想，实验就不公平了。with admirable patience 是插进来的赞叹：他只用自己做实验，做了好几年。',
      ],
      [
        'The answer was discouraging',
        'had learned 发生在 was gone 之前，所以用过去完成时。within a day，一天之内。',
      ],
      [
        'Each time he went over',
        'go over 在这里是“复习”，不是“走过去”。each time 后面直接跟句子，相当于“每当”。',
      ],
      [
        'A review at the right moment',
        'shortly before the memory fades，就在快要忘记之前。太早复习浪费时间，太晚就要重新学。',
      ],
      [
        'They do not fight forgetting',
        'make an appointment 是约时间，通常是和医生、和朋友。这里约的是遗忘。单词溜走了，不是你笨，是它来早了。',
      ],
    ],
    questions: [
      {
        ask: ['What did Ebbinghaus measure?', '艾宾浩斯测量了什么？'],
        options: [
          'How quickly he forgot what he had learned',
          'How fast people can read',
          'How many languages one person can learn',
          'How long children sleep',
        ],
        why: '他 measured how quickly he forgot them。',
      },
      {
        ask: ['How much was left after a day?', '一天之后还剩多少？'],
        options: ['Less than half', 'Almost everything', 'Exactly half', 'Nothing at all'],
        why: 'Most of what he had learned was gone，大部分都没了，但不是全部。',
      },
      {
        ask: ['What happened when he reviewed a list?', '他复习时发生了什么？'],
        options: [
          'He forgot it more slowly',
          'He forgot it at once',
          'He mixed up the lists',
          'He needed more time each day',
        ],
        why: '每复习一次，the forgetting slowed down，遗忘就慢一点。',
      },
      {
        ask: ['When is the best moment to review?', '什么时候复习最好？'],
        options: [
          'Just before you would forget',
          'Immediately after learning it',
          'A year later',
          'Whenever you feel tired',
        ],
        why: 'shortly before the memory fades，在记忆将要消退之前。',
      },
      {
        ask: [
          'How should you feel when a known word slips away?',
          '当一个已经会的单词溜走时，该怎么想？',
        ],
        options: [
          'Calm, because you will meet it again',
          'Angry with the program',
          'Worried, because your memory is getting worse',
          'Proud',
        ],
        why: '作者说 do not be annoyed，它只是提前来赴下一次约会。',
      },
    ],
  },
  'salt-roads': {
    words: [
      ['caravan', 'n.', '商队'],
      ['treasury', 'n.', '国库'],
      ['provoke', 'v.', '引发，激起'],
      ['rebellion', 'n.', '叛乱'],
      ['preserve', 'v.', '保存，腌制'],
      ['store', 'v.', '储存'],
      ['route', 'n.', '路线'],
      ['consider', 'v.', '考虑，想一想'],
    ],
    lesson: [
      [
        'It stands on every table',
        '这里的 It 是谁？作者故意不说，到下一句才出现 salt。costs next to nothing 是“几乎不要钱”。',
      ],
      [
        'It takes some effort',
        '三个动词，一个比一个厉害：走过沙漠，充满金库，引发叛乱。provoked 的主语竟然是餐桌上的盐。',
      ],
      [
        'The reason lies less in taste',
        'less in A than in B，与其说在于 A，不如说在于 B。盐的力量不在味道，而在它能让食物放得更久。',
      ],
      [
        'Before refrigerators, salt',
        'what stood between，挡在中间的东西。一边是丰收的秋天，一边是饥饿的冬天，中间只有盐。',
      ],
      [
        'Next time you reach',
        'would once have walked，从前的人会走。作者把两千年的历史，变成了一个把盐递到你手里的人。',
      ],
    ],
    questions: [
      {
        ask: ['What do doctors wish?', '医生们希望什么？'],
        options: [
          'That we ate less salt',
          'That salt were cheaper',
          'That we ate more fish',
          'That salt were sold in hospitals',
        ],
        why: 'Doctors wish we used less of it.',
      },
      {
        ask: ['Why was salt so valuable in the past?', '盐在过去为什么这么值钱？'],
        options: [
          'It kept food from going bad',
          'It was used as money everywhere',
          'It was found only in China',
          'It made food sweeter',
        ],
        why: '有了盐，就能保存鱼和肉，熬过冬天。',
      },
      {
        ask: ['What could people do who were able to preserve food?', '能保存食物的人可以做什么？'],
        options: [
          'Travel, store and trade',
          'Stop working in the autumn',
          'Become doctors',
          'Avoid taxes',
        ],
        why: 'Whoever could preserve fish and meat could travel, store and trade.',
      },
      {
        ask: [
          'Who controlled salt in China for much of its history?',
          '在中国历史上的大部分时间里，谁掌控着盐？',
        ],
        options: ['The state', 'Farmers', 'Foreign merchants', 'Nobody'],
        why: 'In China the state controlled salt for much of two thousand years.',
      },
      {
        ask: ['Where can we still see the old salt routes?', '今天在哪里还能看到古老的盐道？'],
        options: [
          'In the names of some towns',
          'On every table',
          'In refrigerators',
          'In the price of fish and meat',
        ],
        why: '从一些城镇的名字和某些山路的宽度上，还能看出来。',
      },
    ],
  },
  'the-case-for-boredom': {
    words: [
      ['boredom', 'n.', '无聊'],
      ['extinct', 'adj.', '灭绝的'],
      ['valuable', 'adj.', '珍贵的'],
      ['wander', 'v.', '漫游'],
      ['rehearse', 'v.', '排练'],
      ['stumble', 'v.', '绊倒，偶然碰到'],
      ['spare', 'v.', '使免于'],
      ['dull', 'adj.', '乏味的'],
    ],
    lesson: [
      [
        'Boredom has become almost',
        'extinct 通常说恐龙。用在无聊上，好像它是一种需要保护的动物。标题里的 the case for 是“支持某事的理由”。',
      ],
      [
        'The lift, the bus stop',
        '沙漠缺水，所以要浇水。作者说这些无聊的时刻被 screen 浇灌了。你读的时候，觉得这是好事还是坏事？',
      ],
      [
        'It wanders, rearranges',
        'stumble upon 是偶然碰上。点子不是找到的，是走着走着绊到的。前提是，你得先在走。',
      ],
      [
        'In one study, people who',
        'those who had been spared the dull task，那些不用做乏味工作的人。be spared 通常是幸运的，可是在这里，幸运的人反而想得少。',
      ],
      [
        'None of this makes',
        '作者先承认：无聊还是不舒服的。然后才提出小小的请求，只要十分钟。先退一步再提建议，更容易让人接受。',
      ],
    ],
    questions: [
      {
        ask: [
          'What has happened to the short empty moments of the day?',
          '一天中那些短暂的空闲怎么了？',
        ],
        options: [
          'We fill them with our phones',
          'They have become longer than before',
          'We use them to sleep',
          'They are spent with friends',
        ],
        why: '每一片小小的沙漠 has been watered with a screen，都被屏幕填满了。',
      },
      {
        ask: ['What does the mind do when it has nothing to do?', '无事可做时，头脑会怎样？'],
        options: [
          'It wanders and works on memories',
          'It switches off',
          'It forgets names',
          'It rests until there is work again',
        ],
        why: 'It does not switch off. It wanders, rearranges old memories.',
      },
      {
        ask: ['Who found more uses for a plastic cup?', '谁想出了塑料杯的更多用途？'],
        options: [
          'People who had done a boring task',
          'People who had rested',
          'People who had been allowed to use their phones',
          'People who sold cups',
        ],
        why: '先抄写过电话号码的人想出了更多用途。',
      },
      {
        ask: ['Does the author think boredom is pleasant?', '作者觉得无聊让人愉快吗？'],
        options: [
          'No, but it can be useful',
          'Yes, always',
          'Yes, in the afternoon',
          'No, and it should be avoided',
        ],
        why: 'None of this makes a dull afternoon pleasant. 不愉快，但值得。',
      },
      {
        ask: ['What does the author suggest?', '作者建议什么？'],
        options: [
          'Waiting a little before taking out the phone',
          'Throwing the phone away',
          'Copying telephone numbers every day',
          'Taking the stairs instead of the lift',
        ],
        why: '下次伸手拿手机之前，先耐心等上十分钟。',
      },
    ],
  },
  'a-map-is-an-argument': {
    words: [
      ['peel', 'v.', '剥皮'],
      ['tear', 'v.', '撕破'],
      ['distance', 'n.', '距离'],
      ['steer', 'v.', '驾驶，掌舵'],
      ['steady', 'adj.', '稳定的'],
      ['brilliantly', 'adv.', '出色地'],
      ['roughly', 'adv.', '大约'],
      ['sensible', 'adj.', '明智的'],
    ],
    lesson: [
      [
        'Peel an orange',
        '不用公式，一个橙子就讲清楚了。without tearing it，不把它撕破。你可以现在就试试。',
      ],
      [
        'The earth is round',
        'something has to give 是固定说法：总得有一样让步。后面列出四样，每张地图都要选择牺牲哪一样。',
      ],
      [
        'The best-known world map',
        'who needed to steer a steady course，这个从句不是随便加的，它解释了地图为什么画成这样：水手要的是方向，不是面积。',
      ],
      [
        'It also makes Greenland',
        'fourteen times its size，是它的十四倍大。make 后面跟动词原形 look。in truth 比 actually 更书面。',
      ],
      [
        'The sensible question is never',
        'not whether but what：不要问真不真，要问有什么用。argument 在标题里不是争吵，而是“有立场的说法”。',
      ],
    ],
    questions: [
      {
        ask: ['What does the orange show?', '橙子说明了什么？'],
        options: [
          'A round surface cannot be made flat without damage',
          'The earth is orange',
          'Maps should be printed on fruit',
          'Mapmakers would do better with thicker paper',
        ],
        why: '地球是圆的，纸是平的，要压平就必定要牺牲些什么。',
      },
      {
        ask: ['For whom was the map of 1569 made?', '1569年的地图是为谁设计的？'],
        options: ['Sailors', 'Teachers', 'Kings', 'Farmers'],
        why: 'It was designed in 1569 for sailors.',
      },
      {
        ask: ['What is wrong with Greenland on that map?', '那张地图上的格陵兰有什么问题？'],
        options: [
          'It looks far too big',
          'It looks too small',
          'It is missing',
          'It is next to Africa',
        ],
        why: '它看起来和非洲差不多大，其实非洲约有它的十四倍大。',
      },
      {
        ask: ['Is the map of 1569 a bad map?', '1569年的地图是一张糟糕的地图吗？'],
        options: [
          'No, it does its job very well',
          'Yes, it should be forbidden',
          'Yes, sailors got lost with it',
          'No, its areas are exact',
        ],
        why: 'It serves them brilliantly. 对水手来说，它好用极了。',
      },
      {
        ask: ['What should we ask about a map?', '对于一张地图，我们应该问什么？'],
        options: ['What it is for', 'Whether it is true', 'How old it is', 'How much it cost'],
        why: '最后一句：not whether a map is true, but what it is for。',
      },
    ],
  },
  'the-carpenter-and-the-sea': {
    words: [
      ['longitude', 'n.', '经度'],
      ['navigator', 'n.', '领航员'],
      ['pendulum', 'n.', '钟摆'],
      ['damp', 'n. / adj.', '潮湿；潮湿的'],
      ['fortune', 'n.', '巨款'],
      ['astronomer', 'n.', '天文学家'],
      ['decade', 'n.', '十年'],
      ['committee', 'n.', '委员会'],
    ],
    lesson: [
      [
        'The height of the sun',
        'a rope, a sandglass and hope，前两样是工具，第三样不是。把不同类的东西放在一起，既好笑，又让人替水手担心。',
      ],
      [
        'If you know that it is noon',
        '地球每小时转十五度。差三个小时，就是四十五度。伦敦的时间更晚，说明太阳先经过伦敦，所以你在它的西边。',
      ],
      [
        'Isaac Newton himself doubted',
        'himself 强调“连牛顿本人”。连他都怀疑，可见有多难。could be made 是被动：能不能被造出来。',
      ],
      [
        'He spent three decades',
        'before he realised 在这里不只是“在……之前”，而是“过了三十年才明白”。答案很小，但没有那三十年，他找不到它。',
      ],
      [
        'By that time sailors',
        '专家还在争论，水手已经掏钱了。They had begun to buy watches 是最简单的一句话，也是最有力的证明。',
      ],
    ],
    questions: [
      {
        ask: ['What could sailors already find out from the sun?', '水手们已经能靠太阳知道什么？'],
        options: [
          'How far north they were',
          'How far east they were',
          'How deep the sea was',
          'What time it was in London',
        ],
        why: '太阳的高度给出了答案的一半：他们在多北的地方。',
      },
      {
        ask: [
          'It is noon on your ship and two o’clock in London. Where are you?',
          '你的船上是正午，伦敦是两点。你在哪里？',
        ],
        options: [
          'Thirty degrees west of London',
          'Thirty degrees east of London',
          'Fifteen degrees west of London',
          'Two degrees north of London',
        ],
        why: '每小时十五度，差两小时是三十度。伦敦的时间更晚，所以你在西边。',
      },
      {
        ask: ['Why did ordinary clocks fail at sea?', '普通的钟在海上为什么不行？'],
        options: [
          'Movement, heat, cold and damp disturbed them',
          'They were too expensive',
          'Sailors had not learned how to read such clocks',
          'They showed only London time',
        ],
        why: '钟摆在摇晃的船上没用，冷热和潮湿又会扰乱发条。',
      },
      {
        ask: [
          'How exact was Harrison’s watch on the way to Jamaica?',
          '哈里森的表在去牙买加的路上有多准？',
        ],
        options: [
          'It lost about five seconds in eighty-one days',
          'It lost five minutes a day',
          'It stopped after a month',
          'It was exactly right until the ship turned round',
        ],
        why: '它在八十一天里只慢了大约五秒。',
      },
      {
        ask: ['Why did the experts ask for more tests?', '专家们为什么要求再做测试？'],
        options: [
          'They had hoped for a solution from astronomy',
          'The watch had been stolen',
          'Harrison himself had asked for them',
          'The king had told them to find something better',
        ],
        why: '他们 had hoped that the stars would win，原本希望由星星来解决。',
      },
    ],
  },
  'the-price-of-nothing': {
    words: [
      ['bargain', 'n.', '便宜货，划算的买卖'],
      ['ordinary', 'adj.', '普通的'],
      ['weigh', 'v.', '权衡'],
      ['lower', 'v.', '降低'],
      ['purchase', 'n.', '购买'],
      ['risk', 'n.', '风险'],
      ['delivery', 'n.', '送货'],
      ['drawer', 'n.', '抽屉'],
    ],
    lesson: [
      [
        'One was a fine truffle',
        'by any standard，按任何标准看。作者先说清楚它真的划算，后面人们放弃它，才显得奇怪。',
      ],
      [
        'The truffle now cost',
        '后半句省略了 cost：the ordinary sweet cost nothing。两样东西用同一个动词，第二次就可以不说。',
      ],
      [
        'The difference between them',
        'neither had the chocolate，巧克力也没有变。neither 放在前面，后面要倒装。什么都没有变，变的只有人。',
      ],
      [
        'Every purchase carries',
        'having chosen badly，已经选错了。用 having，因为害怕的是事后才发现。免费的东西没有这种担心，这就是零的魔力。',
      ],
      [
        'If the answer is no',
        'after all 是“终究”。免费的东西不要钱，却可能要你的时间和注意力。下次看到赠品，试试那个一分钱的问题。',
      ],
    ],
    questions: [
      {
        ask: ['Which chocolate was chosen more often at first?', '一开始，哪种巧克力更受欢迎？'],
        options: ['The fine truffle', 'The ordinary sweet', 'Both equally', 'Neither was sold'],
        why: '将近四分之三的人选了松露巧克力。',
      },
      {
        ask: ['What changed in the second part of the experiment?', '实验的第二部分改变了什么？'],
        options: [
          'Each price was one cent lower',
          'The truffle became smaller',
          'Only the truffle became cheaper',
          'The table was moved',
        ],
        why: 'Both prices were lowered by a single cent. 差价没有变。',
      },
      {
        ask: ['Why does “free” attract us so strongly?', '“免费”为什么这么吸引人？'],
        options: [
          'It seems to carry no risk',
          'Free things are usually better',
          'We like to carry pens',
          'We feel sorry for the seller',
        ],
        why: '每次购买都怕选错，而不要钱的东西似乎没有风险。',
      },
      {
        ask: ['Why might someone buy a third shirt?', '为什么有人会买第三件衬衫？'],
        options: [
          'To get free delivery',
          'Because two are too few',
          'To sell it again',
          'Because it costs one cent',
        ],
        why: 'in order to avoid paying for delivery，为了免运费。',
      },
      {
        ask: ['What question does the author recommend?', '作者推荐问哪个问题？'],
        options: [
          'Would I want it for one cent?',
          'How much did it cost last year?',
          'Who else wants it?',
          'Can I give it back?',
        ],
        why: '如果要一分钱你就不想要了，说明你其实不需要它。',
      },
    ],
  },
  'the-chilli-comes-to-china': {
    words: [
      ['chilli', 'n.', '辣椒'],
      ['praise', 'v.', '称赞'],
      ['ornament', 'n.', '装饰品'],
      ['ingredient', 'n.', '食材，原料'],
      ['shortage', 'n.', '短缺'],
      ['spread', 'v.', '传播'],
      ['mammal', 'n.', '哺乳动物'],
      ['swallow', 'v.', '吞下'],
    ],
    lesson: [
      [
        'It is hard to picture',
        'picture 在这里是动词，“想象”。and yet 比 but 更有转折的力量：我们以为自古如此的东西，其实很年轻。',
      ],
      [
        'In 1591 a writer',
        'he noted 插在句子中间，表示这是他的话。用秃了的毛笔头，只有每天写字的人才会这样形容辣椒。',
      ],
      [
        'What turned an ornament',
        'What 引导主语，整句话的意思是：让装饰品变成食材的，不是 A，而是 B。英语常用这种句子纠正别人的想当然。',
      ],
      [
        'Nothing in the mouth is hot',
        '英语里 hot 既是“烫”又是“辣”，作者正在玩这个双关。辣不是味道，是神经误报了高温。',
      ],
      [
        'One mammal decided',
        '作者没有说是谁，你当然知道是人类。辣椒想赶走哺乳动物，却被哺乳动物带到了全世界。magnificently 是反话：失败得真漂亮。',
      ],
    ],
    questions: [
      {
        ask: ['Where does the chilli come from?', '辣椒原产于哪里？'],
        options: ['The Americas', 'Sichuan', 'Guizhou', 'The Chinese coast'],
        why: 'The plant comes from the Americas.',
      },
      {
        ask: ['What was the chilli first valued for in China?', '辣椒在中国最初因为什么受到喜爱？'],
        options: ['Its looks', 'Its taste', 'Its low price', 'Its use as medicine'],
        why: '1591年的作家称赞它的花和果实，它是摆在窗台上的东西。',
      },
      {
        ask: ['Why did people in Guizhou begin to eat it?', '贵州人为什么开始吃辣椒？'],
        options: [
          'Salt was scarce and expensive',
          'They liked adventure',
          'Restaurants made it popular',
          'It was the only plant that grew in the hills',
        ],
        why: '山区的盐又重又贵，人们用辣椒来代替盐。',
      },
      {
        ask: ['Why don’t chillies burn birds?', '辣椒为什么不辣鸟？'],
        options: [
          'Birds do not feel the substance',
          'Birds spit out the seeds',
          'Birds eat only the flowers',
          'Birds drink a lot of water afterwards',
        ],
        why: '鸟类把种子整粒吞下，feel nothing at all，什么也感觉不到。',
      },
      {
        ask: ['Which “plan has failed magnificently”?', '哪个“计划彻底失败了”？'],
        options: [
          'Keeping mammals away',
          'Growing chillies in the mountains',
          'Selling salt',
          'Feeding the birds',
        ],
        why: '辣椒用灼烧感来赶走哺乳动物，人类却爱上了这种感觉。',
      },
    ],
  },
  'the-doctor-who-counted': {
    words: [
      ['clinic', 'n.', '诊所'],
      ['ward', 'n.', '病房'],
      ['colleague', 'n.', '同事'],
      ['midwife', 'n.', '助产士'],
      ['solution', 'n.', '溶液；解决办法'],
      ['triumph', 'n.', '胜利'],
      ['offended', 'adj.', '被冒犯的'],
      ['hygiene', 'n.', '卫生'],
    ],
    lesson: [
      [
        'The two wards shared',
        'the same 说了三遍。同一栋楼，同样的食物，同样的空气。每排除一个原因，谜团就深一层，读起来像侦探小说。',
      ],
      [
        'He compared everything',
        'might differ，可能不同的地方。and found nothing 只有三个词，你能感觉到他有多失望。',
      ],
      [
        'The second was run by midwives',
        'who did not 后面省略了 come from the dissecting room。run 在这里是“管理”，被动是 was run。真相就藏在这两句话的差别里。',
      ],
      [
        'Instead, many colleagues',
        'ought to have been 是“本来应该是”，实际上不是。Instead 引出真正发生的事：不是感谢，而是生气。',
      ],
      [
        'It is just as much',
        '作者在结尾给了故事第二个意思。数字一直在那里，缺少的是一个会为它们感到不安的人。',
      ],
    ],
    questions: [
      {
        ask: ['What did pregnant women beg for?', '孕妇们恳求什么？'],
        options: [
          'Not to be sent to the first clinic',
          'To be treated by students, not by midwives',
          'To leave Vienna',
          'To get better food',
        ],
        why: '第一诊所死的人多得多，所以她们恳求不要被送去那里。',
      },
      {
        ask: ['How did the two clinics differ?', '两个诊所有什么不同？'],
        options: [
          'Only in the first did staff come from dissecting bodies',
          'The second had cleaner air',
          'The first had worse food',
          'The second was in a newer building with cleaner air and better food',
        ],
        why: '第一诊所的医生和学生直接从解剖室过来，第二诊所的助产士不去那里。',
      },
      {
        ask: ['What did Semmelweis order in 1847?', '1847年，塞麦尔维斯要求大家做什么？'],
        options: [
          'To wash their hands in a special solution',
          'To close the first clinic',
          'To open the windows',
          'To move all mothers into the second clinic',
        ],
        why: '他让所有人用氯化石灰溶液洗手。',
      },
      {
        ask: ['Why couldn’t he explain his success?', '他为什么解释不了自己的成功？'],
        options: [
          'Germs were not yet understood',
          'He had kept no records',
          'He spoke no German',
          'He had lost the records of the hospital',
        ],
        why: 'since nobody yet knew about germs，当时还没有人知道细菌。',
      },
      {
        ask: [
          'What does the author find just as important as hygiene?',
          '作者认为什么和卫生同样重要？',
        ],
        options: [
          'Paying attention to numbers',
          'Being polite to one’s colleagues',
          'Building larger hospitals',
          'Writing famous books',
        ],
        why: '这个故事 just as much a lesson about numbers，同样是关于数字的一课。',
      },
    ],
  },
  'the-song-only-you-can-hear': {
    words: [
      ['rhythm', 'n.', '节奏'],
      ['unmistakable', 'adj.', '不会弄错的'],
      ['predict', 'v.', '预测'],
      ['recognise', 'v.', '认出'],
      ['melody', 'n.', '旋律'],
      ['incredible', 'adj.', '难以置信的'],
      ['manual', 'n.', '说明书'],
      ['reliable', 'adj.', '可靠的'],
    ],
    lesson: [
      [
        'Choose a well-known song',
        '文章从一个小游戏开始。真的试一下，后面的道理你会记得更牢。tap 是用手指轻轻敲。',
      ],
      [
        'The people who tapped',
        '他们以为会有一半被认出来。先记住这个数字，下一句的三首，才会让你吃惊。',
      ],
      [
        'The trouble is that you cannot',
        'cannot 加 without，双重否定：敲的时候不可能不听见。问题不在耳朵，而在脑子里那首关不掉的歌。',
      ],
      [
        'Knowing something makes',
        'makes it nearly impossible to，让某事几乎不可能。it 只是占个位置，真正的宾语在后面。这句话就是全文的中心。',
      ],
      [
        'Ask the other person',
        'sing the song back，把歌唱回给你。意思是，请对方用自己的话再说一遍。你学完这篇文章，也可以这样讲给别人听。',
      ],
    ],
    questions: [
      {
        ask: ['What did the people who tapped expect?', '敲桌子的人预期什么？'],
        options: [
          'About half of the songs would be recognised',
          'They would be understood only by their friends',
          'Three songs would be recognised',
          'Every song would be recognised',
        ],
        why: 'They expected about half of the songs to be recognised.',
      },
      {
        ask: ['How many songs were recognised out of 120?', '一百二十首里认出了几首？'],
        options: ['Three', 'Sixty', 'Twelve', 'None'],
        why: 'Out of a hundred and twenty, the listeners named three.',
      },
      {
        ask: ['What does the listener really hear?', '听的人实际听到的是什么？'],
        options: ['A series of knocks', 'The melody without the words', 'The words', 'The drums'],
        why: '对面的人收到的只是 a series of dull knocks。',
      },
      {
        ask: ['Who suffers most from this problem?', '谁最受这个问题之苦？'],
        options: ['Teachers', 'Singers', 'Children', 'Shopkeepers'],
        why: 'Teachers suffer from this more than anyone.',
      },
      {
        ask: ['How can you find out whether you have been clear?', '怎样知道自己讲清楚了没有？'],
        options: [
          'Let the other person explain it to you',
          'Ask yourself',
          'Speak more loudly',
          'Say everything twice in different words',
        ],
        why: 'Ask the other person to sing the song back to you. 请对方再讲一遍。',
      },
    ],
  },
  'the-church-that-took-a-walk': {
    words: [
      ['ore', 'n.', '矿石'],
      ['crack', 'n.', '裂缝'],
      ['creep', 'v.', '缓慢移动，爬行'],
      ['mourn', 'v.', '哀悼'],
      ['widen', 'v.', '拓宽'],
      ['threat', 'n.', '威胁'],
      ['spectacle', 'n.', '奇观'],
      ['resident', 'n.', '居民'],
    ],
    lesson: [
      [
        'Kiruna, in the far north',
        '因为铁矿而存在，又因为铁矿而离开。for the same reason 把一头一尾连在一起。is having to leave 用进行时，说明搬迁正在发生。',
      ],
      [
        'The deeper the miners dig',
        'the 加比较级，再来一个 the 加比较级：越……就越……。两边都可以很长，顺序不能变。',
      ],
      [
        'It had been built in 1912',
        'people had been married and mourned，押了头韵，两个词都以 m 开头。结婚和哀悼，一座教堂装下了人的一生。',
      ],
      [
        'The journey of five',
        '中间停下来喝咖啡。as is only proper in Sweden，在瑞典理当如此。瑞典人喜欢停下来喝咖啡，作者顺便开了个玩笑。',
      ],
      [
        'What used to surround it',
        'cannot 后面省略了 be moved。两句话，一个能，一个不能。用 what 开头，把说不完的东西都装了进去：街道，邻居，回忆。',
      ],
    ],
    questions: [
      {
        ask: ['Why does the town have to move?', '这座小城为什么必须搬迁？'],
        options: [
          'The mine makes the ground unsafe',
          'The winters are too cold',
          'The sea is rising',
          'There is no more ore under the town',
        ],
        why: '矿工挖得越深，上面的地面就越不可靠。',
      },
      {
        ask: ['What does the church look like?', '教堂的外形像什么？'],
        options: ['A Sami tent', 'A ship', 'A reindeer', 'A mine'],
        why: 'It had been built in the shape of a Sami tent.',
      },
      {
        ask: ['How fast did it travel?', '它移动得有多快？'],
        options: [
          'Half a kilometre an hour',
          'Five kilometres an hour',
          'Two kilometres a day',
          'Six hundred metres a minute',
        ],
        why: '它以 half a kilometre an hour 的速度出发。',
      },
      {
        ask: ['How do many Sami see the growing mine?', '许多萨米人怎么看不断扩大的矿山？'],
        options: ['As a threat', 'As a spectacle', 'As a chance to work', 'As a new home'],
        why: '他们的驯鹿要穿过这片土地，所以矿山是 a threat rather than a spectacle。',
      },
      {
        ask: ['What is the idea of the last two sentences?', '最后两句表达了什么？'],
        options: [
          'Memories of a place cannot be carried along',
          'The church should have stayed',
          'Buildings are too heavy to move',
          'The new town is less comfortable than the old one',
        ],
        why: '建筑可以搬走，曾经环绕它的一切却搬不走。',
      },
    ],
  },
  'a-language-comes-back': {
    words: [
      ['silent', 'adj.', '沉默的'],
      ['generation', 'n.', '一代人'],
      ['punish', 'v.', '惩罚'],
      ['isolated', 'adj.', '与世隔绝的'],
      ['handful', 'n.', '少数几个'],
      ['nursery school', 'n.', '幼儿园'],
      ['glue', 'v.', '粘贴'],
      ['afford', 'v.', '承担得起'],
    ],
    lesson: [
      [
        'Languages rarely die because',
        'does 代替了 dies。作者说，语言不是随最后一个人消失的。rarely 是“很少”，放在动词前面。',
      ],
      [
        'They die a generation earlier',
        'usually out of love，往往是出于爱。这是全文最让人难过的几个字：没有人想伤害语言，大家只是希望孩子过得好。',
      ],
      [
        'After 1896 it was shut out',
        '两个被动句，was shut out 和 were punished。没有说是谁做的，重点在承受的人身上。',
      ],
      [
        'The grandparents came as teachers',
        '这里的 for 不是“为了”，而是“因为”，很书面。could 后面省略了 speak it。中间那一代已经不会说了，所以只能请祖父母来。',
      ],
      [
        'Only a dead one',
        'can afford to 是“承担得起”。活着的语言要不断找新词，没有资格一成不变。汉语也为电脑找到过很好的名字：电的脑。',
      ],
    ],
    questions: [
      {
        ask: ['When does a language really begin to die?', '一种语言真正开始消亡是在什么时候？'],
        options: [
          'When parents stop passing it on',
          'When the last person who speaks it dies',
          'When its books are lost',
          'When tourists arrive',
        ],
        why: '在父母决定让孩子说另一种语言的那一刻。',
      },
      {
        ask: ['What happened to Hawaiian after 1896?', '1896年以后，夏威夷语怎么了？'],
        options: [
          'It was no longer allowed in schools',
          'It became the language of the courts',
          'It was spoken by more children',
          'It was taught by computers',
        ],
        why: 'It was shut out of the schools of the islands.',
      },
      {
        ask: ['Why did grandparents come to the nursery school?', '祖父母为什么来到幼儿园？'],
        options: [
          'Only they could still speak the language',
          'The parents had no time to look after their children',
          'They wanted to learn English',
          'They had written the textbooks',
        ],
        why: 'They were the only ones who still could. 只有他们还会说。',
      },
      {
        ask: ['How did the volunteers get books in Hawaiian?', '志愿者怎么得到夏威夷语的书？'],
        options: [
          'They glued translations over English texts',
          'They bought them abroad',
          'They found them in the library of an old church',
          'They asked the government for them',
        ],
        why: '他们打出译文，贴在图画书的英文上面。',
      },
      {
        ask: [
          'What does the author think of new words for computers and pizza?',
          '作者怎么看“电脑”“比萨”这样的新词？',
        ],
        options: [
          'They show that the language is alive',
          'They ruin the language',
          'They should stay English',
          'They are too difficult for small children',
        ],
        why: 'That is what living languages do. 活着的语言就是会变。',
      },
    ],
  },
  'the-art-of-getting-lost': {
    words: [
      ['scrap', 'n.', '碎片，小块'],
      ['washing', 'n.', '洗好的衣物'],
      ['barber', 'n.', '理发师'],
      ['slippery', 'adj.', '滑的'],
      ['evidence', 'n.', '证据'],
      ['tend', 'v.', '往往会'],
      ['bother', 'v.', '费心，花力气'],
      ['on purpose', 'phr.', '故意地'],
    ],
    lesson: [
      [
        'I had an address',
        'most of them kinds of fish，大部分是鱼的名字。这种没有动词的尾巴，像讲完以后补的一句，常常用来开玩笑。',
      ],
      [
        'A barber came out',
        'as though it were a poem，好像那是一首诗。were 是虚拟的说法：其实不是诗。scissors in hand 是“手里拿着剪刀”，不用冠词。',
      ],
      [
        'By the time I arrived',
        'by the time 是“等到……的时候”。他没有说自己学到了多少，只列出三样：面包，台阶，狗。这些在地图上都没有。',
      ],
      [
        'People who are guided',
        'tend to 是“往往会”，不是“一定会”。作者前面还说了 some evidence。讲别人的研究时，这样说既诚实又安全。',
      ],
      [
        'But once on every journey',
        'as if they had time，看上去好像有时间。they 在这里指一个人，因为不知道是男是女，英语就这样说。',
      ],
    ],
    questions: [
      {
        ask: ['Why did the author get lost in Lisbon?', '作者为什么在里斯本迷路？'],
        options: [
          'His phone had fallen into the river',
          'The address was wrong',
          'He had forgotten his Portuguese',
          'The wind had blown his map into the river',
        ],
        why: '那天他的手机掉进了河里，手里又没有地图。',
      },
      {
        ask: ['What did the barber do?', '理发师做了什么？'],
        options: [
          'He walked with the author for three streets',
          'He cut the author’s hair',
          'He read a poem aloud',
          'He lent the author a phone',
        ],
        why: '他陪作者走了三条街，让顾客盖着毛巾等着。',
      },
      {
        ask: ['What did the author learn on the way?', '作者在路上知道了什么？'],
        options: [
          'Small things about the neighbourhood',
          'The history of Lisbon',
          'How to cook fish',
          'The shortest way back to the river and his hotel',
        ],
        why: '哪里买面包，哪段台阶会滑，谁家的狗只会叫。',
      },
      {
        ask: ['What do people guided by a voice tend to do?', '由语音引导的人往往会怎样？'],
        options: [
          'Remember less of the city',
          'Walk more slowly than others',
          'Talk to more people',
          'Draw better maps',
        ],
        why: 'They tend to remember less of it.',
      },
      {
        ask: ['What does the author do now?', '作者现在怎么做？'],
        options: [
          'He gets lost on purpose once on every journey',
          'He travels without a phone',
          'He leaves his phone at home whenever he travels',
          'He stays at home when it rains',
        ],
        why: '每次旅行，他都会关掉手机一次，故意选一条错误的街道。',
      },
    ],
  },
};
