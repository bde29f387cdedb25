import type { InventedPost } from './types';

/** Each with an answer that holds. The latest first. */
export const QUESTIONS: readonly InventedPost[] = [
  {
    by: '橙子不酸',
    text: 'look forward to 后面为什么接 doing，不接 do？to 后面不是应该用动词原形吗？',
    tags: ['语法'],
    comments: [
      {
        by: '林老师在线',
        text: '这里的 to 是介词，不是不定式的 to，所以后面接名词或动名词：I look forward to seeing you.',
        replies: [
          { by: '橙子不酸', text: '那也可以说 I look forward to the weekend，对吗？' },
          { by: '林老师在线', text: '完全正确。' },
        ],
      },
    ],
  },
  {
    by: '木木同学',
    text: 'since 和 for 我总是弄混，有没有简单的办法？',
    tags: ['语法'],
    comments: [
      {
        by: '专四加油',
        text: '看后面是什么。for 加一段时间：for three years；since 加一个起点：since 2020。',
        replies: [{ by: '木木同学', text: '一段，一个点。画成一条线就懂了，谢谢！' }],
      },
    ],
  },
  {
    by: '小鱼儿不吃鱼',
    text: 'She has been to Beijing. 和 She has gone to Beijing. 有什么区别？',
    tags: ['语法'],
    comments: [
      {
        by: '晨读小鹿',
        text: 'has been to 是去过，人已经回来了；has gone to 是去了，人还没回来。',
        replies: [
          { by: '小鱼儿不吃鱼', text: '懂了！明天同桌找我，就说 She has gone to the library.' },
        ],
      },
    ],
  },
  {
    by: '外贸小陈',
    text: '想请客户早点回复，怎么写才不显得着急？我总是写 Please reply soon.',
    tags: ['写作', '工作'],
    comments: [
      {
        by: '一杯美式',
        text: '可以试试：When you have a moment, could you let me know what you think?',
        replies: [{ by: '外贸小陈', text: '今天就用上了，对方十分钟后回了我！' }],
      },
    ],
  },
  {
    by: '乐乐爸爸',
    text: '孩子总把 b 和 d 写反，大家有什么好玩的办法吗？',
    comments: [
      {
        by: '画画的安安',
        text: '我们老师教的是 bed！b 是床头，d 是床尾，e 睡在中间。',
        replies: [{ by: '乐乐爸爸', text: '他现在每天写完都要拍一拍那张小床。谢谢安安！' }],
      },
    ],
  },
  {
    by: '雅思二战中',
    text: '口语考试时突然忘了一个词，除了 um 还能说什么？',
    tags: ['口语', '雅思'],
    comments: [
      {
        by: 'Echo回声',
        text: '先说 Let me think for a second，再换个说法。忘了 umbrella，就说 the thing you use when it rains。',
      },
    ],
  },
  {
    by: 'Momo爱背词',
    text: '背了就忘，大家一般隔多久复习一次？',
    tags: ['单词'],
    comments: [
      {
        by: 'GRE单词山',
        text: '当天晚上、第二天、第四天、第七天各看一次。记得的就隔久一点再看，忘了的就从头来。',
      },
    ],
  },
  {
    by: '物理系小何',
    text: 'data 到底是单数还是复数？论文里两种都见过。',
    tags: ['语法'],
    comments: [
      {
        by: '林老师在线',
        text: '两种都对。科技文章里常当复数：The data show… 日常英语里多当不可数名词：The data shows… 同一篇文章里保持一致就好。',
      },
    ],
  },
  {
    by: '红豆汤圆',
    text: '菜单上的 dressing 是什么？我以为是穿衣服……',
    tags: ['美食'],
    comments: [
      {
        by: '阿康是厨师',
        text: '是拌沙拉的酱汁。想自己加，就说 dressing on the side，酱汁会另外放。',
      },
    ],
  },
  {
    by: 'Max打篮球',
    text: '加时赛是 overtime 还是 extra time？',
    comments: [
      { by: 'Leo踢足球', text: '篮球一般说 overtime，足球一般说 extra time。' },
      { by: '会飞的企鹅', text: '看了这么多年球，原来我一直说错了。' },
    ],
  },
  {
    by: '小雨滴答',
    text: '为什么单词我都认识，连在一起就听不懂？',
    tags: ['听力'],
    comments: [
      {
        by: 'Echo回声',
        text: '因为说快了，词和词会连在一起，an apple 听起来就像 a napple。先看着文字听，再合上文字听，慢慢就分得开了。',
        replies: [{ by: '小雨滴答', text: '试了三天，真的听出那个 an 了！' }],
      },
    ],
  },
  {
    by: '数学课代表',
    text: '英文里的大数字我总要数零，有没有快一点的办法？',
    comments: [
      {
        by: '考证小能手',
        text: '看逗号！从右往左，第一个逗号是 thousand，第二个是 million，第三个是 billion。',
        replies: [{ by: '数学课代表', text: '数逗号比数零快多了，谢谢！' }],
      },
    ],
  },
  {
    by: 'Yuki在努力',
    text: '为什么是 make a mistake，却是 do homework？make 和 do 怎么分？',
    tags: ['单词'],
    comments: [
      {
        by: '温柔的石头',
        text: '大致上，make 是做出一样东西：make a cake；do 是做一件事：do the dishes。例外不少，跟着名词一起记最保险。',
      },
    ],
  },
  {
    by: '老李学英语',
    text: '女儿一家回国看我，吃饭时我问女婿要不要再添点饭，他说：“I’m good.” good 不是“好”吗，怎么成了“不用了”？',
    tags: ['口语'],
    comments: [
      {
        by: 'Tina爱旅行',
        text: '意思是“我这样就很好，不用再添了”。和家人朋友说正合适，再加个 thanks 就更客气了。',
      },
    ],
  },
  {
    by: '冬天的橘猫',
    text: '下大雨说 It’s raining cats and dogs，现在还有人这么说吗？',
    comments: [
      {
        by: 'Lily在路上',
        text: '大家都听得懂，不过平时很少有人说了。It’s pouring. 更常用。',
        replies: [{ by: '冬天的橘猫', text: '那就好，我也不想从天上掉下来。' }],
      },
    ],
  },
  {
    by: '建筑师阿木',
    text: 'house 和 home 都是家，什么时候用哪个？',
    tags: ['单词'],
    comments: [
      { by: '南方有雪', text: 'house 是看得见的房子，home 是你会想念的地方。' },
      { by: '海边的阿珍', text: '难怪歌里唱的都是 home。' },
    ],
  },
  {
    by: '初三冲刺',
    text: 'too much 和 much too 怎么分？每次考试都靠猜。',
    tags: ['语法'],
    comments: [
      {
        by: '专四加油',
        text: '看最后一个词：much 后面接不可数名词，too much homework；too 后面接形容词，much too heavy。',
      },
    ],
  },
  {
    by: 'Ivy种花',
    text: 'The plant died. 和 The plant is dead. 有什么不同？（它昨天还好好的……）',
    comments: [
      {
        by: '云朵收集员',
        text: 'died 说的是发生了什么，dead 说的是现在的样子。抱抱你，也抱抱那盆花。',
      },
    ],
  },
  {
    by: '甜甜的柚子',
    text: '为什么 sheep 有好多只也不加 s？',
    comments: [
      {
        by: '六年级的豆豆',
        text: 'deer 也是这样！一只是 a sheep，十只是 ten sheep。',
        replies: [{ by: '甜甜的柚子', text: '那数羊的时候就省力了。' }],
      },
    ],
  },
  {
    by: '新手上路',
    text: '刚开始学，应该先背单词还是先学语法？',
    comments: [
      {
        by: '林老师在线',
        text: '一起来，每样少一点。先学最常用的词，再用最简单的句子把它们说出来。',
      },
      { by: '会飞的企鹅', text: '先从喜欢的开始，这样明天还会想学。' },
    ],
  },
];
