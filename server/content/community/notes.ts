import type { InventedPost } from './types';

/** What is worth keeping. The latest first. */
export const NOTES: readonly InventedPost[] = [
  {
    by: '阿岚学发音',
    text: 'ship 和 sheep 不只是长短不同。说 ship 时嘴巴放松，说 sheep 时嘴角往两边拉，像在微笑。对着镜子练，一下就明白了。',
    tags: ['发音'],
    comments: [{ by: '小雨滴答', text: '对着镜子笑了半天，家里人以为我遇到了什么好事。' }],
  },
  {
    by: 'Sunny小太阳',
    text: '今天的词：curious，它有两个意思。\n好奇的：She is curious about everything.\n奇怪的：We heard a curious noise.',
    tags: ['单词'],
  },
  {
    by: '专四加油',
    text: '三个容易写错的词：\nseparate 中间是 par\ndefinitely 里面有 finite\nnecessary 一个 c，两个 s',
    tags: ['单词', '写作'],
    comments: [{ by: '小鱼儿不吃鱼', text: '三个我都写错过，收进错题本了。' }],
  },
  {
    by: '外贸小陈',
    text: '邮件的开头，从正式到随意：\nDear Ms Brown,\nHello Anna,\nHi Anna,',
    tags: ['写作', '工作'],
    comments: [{ by: '程序员老周', text: '同事之间写到第三封，就只剩 Hi 了。' }],
  },
  {
    by: '温柔的石头',
    text: 'borrow 和 lend：\nCan I borrow your pen? 我借进来\nCan you lend me your pen? 你借出去\n方向不同，笔是同一支。',
    tags: ['单词'],
    comments: [{ by: '木木同学', text: '“笔是同一支”，一下子就记住了！' }],
  },
  {
    by: 'GRE单词山',
    text: '看到 bene 开头的词，多半是好事：\nbenefit 好处\nbeneficial 有益的\nbenevolent 仁慈的\n认识一个词根，就认识了一家人。',
    tags: ['单词', '词根'],
    comments: [
      {
        by: '考研的阿泽',
        text: '想认识 mal 开头的那一家！',
        replies: [
          { by: 'GRE单词山', text: 'malfunction 出故障，malnutrition 营养不良，多半不是好事。' },
        ],
      },
    ],
  },
  {
    by: '红豆汤圆',
    text: '鸡蛋的四种做法：\nfried 煎蛋\nboiled 水煮蛋\nscrambled 炒蛋\npoached 水波蛋，去壳以后在水里煮\n吃早餐再也不用指着别人的盘子了。',
    tags: ['美食'],
    comments: [
      { by: '阿康是厨师', text: '煎蛋只煎一面叫 sunny side up，像个小太阳。' },
      { by: 'Sunny小太阳', text: '有人叫我吗？' },
    ],
  },
  {
    by: 'Echo回声',
    text: '跟读三步：\n1. 先听，不出声\n2. 慢半拍，跟着说\n3. 录下来，和原声比一比\n第三步最难为情，也最有用。',
    tags: ['口语'],
    comments: [{ by: 'Kevin跑步', text: '第三步做了一次，才知道自己把 s 都吃掉了。' }],
  },
  {
    by: 'Tina爱旅行',
    text: '问路时最常听到的几句：\ngo straight 直走\nturn left 左转\nat the corner 在拐角处\nacross from the bank 在银行对面',
    tags: ['旅行'],
    comments: [{ by: 'Nemo不迷路', text: '我用得最多的一句是：I think I’m lost.' }],
  },
  {
    by: '林老师在线',
    text: 'affect 多作动词，effect 多作名词。同一个意思，两种说法：\nThe weather affects my mood.\nThe weather has an effect on my mood.',
    tags: ['单词', '写作'],
    comments: [{ by: '考研的阿泽', text: '写作文时总要停下来想半天，这下不用了。谢谢林老师！' }],
  },
  {
    by: '云朵收集员',
    text: '天气不只有 sunny 和 rainy：\nbreezy 有微风的\nfoggy 有雾的\nchilly 有点冷的\nmuggy 又闷又潮的',
    tags: ['单词'],
  },
  {
    by: '小城医生',
    text: '哪里不舒服，可以这样说：\nI have a headache. 我头疼。\nI have a sore throat. 我嗓子疼。\nMy back hurts. 我背疼。\n愿大家都用不上。',
    tags: ['口语'],
    comments: [{ by: '护士小乔', text: '还有一句我每天都问：Where does it hurt?' }],
  },
  {
    by: '程序员老周',
    text: '英文文档里最常见的四个词：\noptional 可选的\nrequired 必填的\ndefault 默认的\ndeprecated 不再推荐使用的',
    tags: ['阅读', '工作'],
  },
  {
    by: 'Grace写日记',
    text: '写日记别总用 happy，还可以用：\ncheerful 乐呵呵的\nproud 自豪的\nrelieved 松了一口气的\n今天我是 relieved，因为作业写完了。',
    tags: ['写作'],
    comments: [{ by: '会飞的企鹅', text: '我今天是 cheerful，没有原因。' }],
  },
  {
    by: '南方有雪',
    text: '喜欢的一个词：petrichor，雨点落在干燥泥土上的气味。平时很少用到，可是每次下雨都会想起它。',
    tags: ['单词'],
    comments: [{ by: '云朵收集员', text: '原来那个味道有名字！' }],
  },
  {
    by: '画画的安安',
    text: '我画了一只小老鼠来记介词：\nin the box 在盒子里\non the box 在盒子上\nunder the box 在盒子下\nbehind the box 在盒子后\n最后，奶酪不见了。',
    tags: ['语法'],
    comments: [{ by: '大山的孩子', text: '明天上课就讲这只小老鼠，谢谢安安！' }],
  },
  {
    by: '图书馆的猫',
    text: '小说里不总是 said：\nwhispered 小声说\nshouted 大声喊\nreplied 回答\nmuttered 小声嘟囔\n看懂这些词，就能听见人物的语气。',
    tags: ['阅读'],
    comments: [
      { by: '慢慢读完', text: '还有 sighed，叹着气说。我正在读的那本书里，人人都在叹气。' },
    ],
  },
  {
    by: '数学课代表',
    text: '分数的读法：\n1/2 a half\n1/3 a third\n2/5 two fifths\n3/4 three quarters\n分子大于 1，分母就用复数。',
    tags: ['数字'],
  },
  {
    by: 'Kevin跑步',
    text: 'stop 后面接什么，意思完全不同：\nI stopped to drink water. 我停下来喝水。\nI stopped drinking water. 我不再喝水了。\n跑步的时候，请选第一个。',
    tags: ['语法'],
    comments: [{ by: '橙子不酸', text: '考试考过！当时我选了第二个，渴着跑完了全程。' }],
  },
  {
    by: '骑车去远方',
    text: '听书时记下了弗罗斯特的一句诗：“The best way out is always through.” 最好的出路，就是走过去。今天顶着风骑车，一路都在想它。',
  },
];
