import type { InventedPost } from './types';

/** What went well. The latest first. */
export const SHARES: readonly InventedPost[] = [
  {
    by: '晨读小鹿',
    text: '今天是连续学习的第 46 天！一开始只想坚持一周，没想到现在早上不读几句反而不习惯了。送给刚开始的朋友一句话：Start small, but start today.',
    tags: ['坚持'],
    comments: [
      { by: 'Sunny小太阳', text: 'Start small, but start today. 抄下来贴在桌上了！' },
      {
        by: '新手上路',
        text: '第一天来报到，希望 46 天后我也能发这样的帖子。',
        replies: [{ by: '晨读小鹿', text: '一定可以，到时候记得告诉我！' }],
      },
    ],
  },
  {
    by: '深夜面馆老板',
    text: '今晚店里来了一位外国客人，我第一次没有用手机翻译。他问：“Is it spicy?” 我说：“A little. I can make it mild.” 他吃完还说：“Best noodles ever!” 我高兴得多送了他一个煎蛋。',
    tags: ['口语'],
    comments: [
      { by: 'Tina爱旅行', text: '“I can make it mild.” 这句太实用了，学到了。' },
      {
        by: '阿康是厨师',
        text: '同行握手！要是客人想更辣一点，可以问：“Would you like it spicier?”',
      },
    ],
  },
  {
    by: '老李学英语',
    text: '和三岁的小外孙视频，他指着月亮说：“Moon!” 我接了一句：“Yes, a big round moon.” 女儿说，他高兴得给外公鼓掌。学了这半年，值了。',
    comments: [
      { by: '林老师在线', text: '下次可以教他一句：“The moon is following us.” 小朋友都爱听。' },
      { by: '小满妈妈', text: '看得心里暖暖的，给外公点赞。' },
    ],
  },
  {
    by: '四级必过',
    text: '成绩出来了，482 分，过了！上次差 9 分，这次每天背 20 个词、听一篇短文。没有什么秘诀，就是一天也没断过。',
    tags: ['四级', '坚持'],
    comments: [
      {
        by: 'GRE单词山',
        text: '恭喜！下一站六级？',
        replies: [{ by: '四级必过', text: '先让我睡个懒觉。' }],
      },
    ],
  },
  {
    by: '六年级的豆豆',
    text: '我今天在班里用英语讲了一个故事，讲的是一只怕水的小鸭子。我忘了两个词，可是同学们都听懂了！老师送给我一张贴纸。',
    comments: [
      { by: '乐乐爸爸', text: '忘了词还能讲下去，这才是真本事！' },
      {
        by: '甜甜的柚子',
        text: '我也想听小鸭子的故事！后来它会游泳了吗？',
        replies: [{ by: '六年级的豆豆', text: '会啦，因为它要去救它的朋友。' }],
      },
    ],
  },
  {
    by: '程序员老周',
    text: '上个月给自己定了个规矩：遇到报错，先把英文原文读三遍，再去搜索。结果发现，一半的问题，错误信息里已经写着答案了。',
    tags: ['阅读'],
    comments: [{ by: '物理系小何', text: '读论文也一样，先把摘要读懂，再决定要不要读全文。' }],
  },
  {
    by: '慢慢读完',
    text: '今年的第四本英文书读完了。我的办法是：每页最多查三个词，其余的靠猜。猜错了也没关系，后面多半还会遇到。',
    tags: ['阅读'],
    comments: [{ by: '图书馆的猫', text: '每页三个词，这个规矩好。我以前查着查着就不想读了。' }],
  },
  {
    by: 'Kevin跑步',
    text: '跑步听英语的小技巧：第一公里听新的，后面几公里反复听旧的。跑到最后，连说话的人在哪里换气都记住了。',
    tags: ['听力'],
    comments: [
      { by: '骑车去远方', text: '我骑车时什么也不听，得看路。停下来歇脚时，正好听一段。' },
    ],
  },
  {
    by: '小满妈妈',
    text: '孩子问我，蝴蝶 butterfly 里面为什么有黄油 butter。我答不上来，就和他一起去查。原来说法有好几种，谁也不敢肯定。能和孩子一起说“我也不知道”，感觉真好。',
    comments: [{ by: '图书馆的猫', text: '我小时候也问过，得到的回答是“快吃饭”。' }],
  },
  {
    by: '护士小乔',
    text: '昨天有一位外国病人很紧张，我慢慢地对她说：“Take a deep breath. You’re in good hands.” 她点点头，握了握我的手。这句话我背了很久，终于用上了。',
    tags: ['口语'],
    comments: [
      {
        by: '小城医生',
        text: '“You’re in good hands.” 用得真好。我常说的还有一句：“This may hurt a little.”',
      },
    ],
  },
  {
    by: '初三冲刺',
    text: '英语作文第一次拿了满分！老师的评语是：句子不长，但句句清楚。原来不用堆难词也可以。',
    tags: ['写作'],
    comments: [
      { by: '外贸小陈', text: '写邮件也是这个道理，短句最有力量。' },
      { by: '橙子不酸', text: '高二的来取经了。' },
    ],
  },
  {
    by: '海边的阿珍',
    text: '今天教孩子们画海，顺便学了 wave、shell、sand 和 sunset。下课的时候，他们排成一排对着大海喊：“See you tomorrow!”',
    comments: [{ by: '画画的安安', text: '我也想去海边画画！' }],
  },
  {
    by: 'Lily在路上',
    text: '一个人在机场转机，登机口临时改了。以前我一定会慌，这次我听懂了广播：“The gate has been changed to B12.” 听懂的那一刻，比到了目的地还高兴。',
    tags: ['听力', '旅行'],
    comments: [{ by: 'Nemo不迷路', text: '机场广播是最难的听力考试，恭喜你满分通过！' }],
  },
  {
    by: '咸鱼翻身中',
    text: '停了三年，重新测了一次词汇量，居然比我想的多。原来忘掉的词没有走远，见几次面就又熟了。',
    comments: [{ by: '北极星', text: '停下来不算输，回来就好。' }],
  },
  {
    by: '大山的孩子',
    text: '我们班二十三个孩子，今天每人用英语说了一个愿望。有人想当兽医，有人想看海，还有一个说：“I want to be a teacher like you.” 我转过身去擦黑板，擦了很久。',
    comments: [
      {
        by: '林老师在线',
        text: '三十年前也有学生对我说过这句话，我到现在还记得。谢谢你在那里。',
      },
      {
        by: '海边的阿珍',
        text: '想看海的孩子，欢迎来我们小城，我教他们画海。',
        replies: [{ by: '大山的孩子', text: '我念给他们听了，全班都在欢呼！' }],
      },
    ],
  },
  {
    by: '老杨爱摄影',
    text: '六十二岁，第一次把相机说明书的英文部分读完了。shutter 是快门，aperture 是光圈。认识了这两个词，再也不怕按错按钮了。',
    comments: [{ by: '七点半的风', text: '等着看您拍的照片！' }],
  },
  {
    by: 'Grace写日记',
    text: '英文日记写满了一整本。第一页是：“Today I am very happy.” 最后一页是：“I laughed so hard that I forgot why I had been sad.” 进步就藏在中间那些普通的日子里。',
    tags: ['写作', '坚持'],
    comments: [{ by: '南方有雪', text: '最后一页那句真好，像一首短诗。' }],
  },
  {
    by: 'Leo踢足球',
    text: '关掉中文解说，看了一场球。听得最清楚的一句是：“What a save!” 因为两边的守门员今天都太厉害了。',
    tags: ['听力'],
    comments: [{ by: 'Max打篮球', text: '篮球里也有，抢断以后可以喊：“Nice steal!”' }],
  },
  {
    by: '公交上的单词',
    text: '算了一笔账：每天路上背 15 个词，一年就是五千多个。就算忘掉一半，也还剩两千七。堵车突然没那么烦了。',
    comments: [{ by: '地铁二号线', text: '地铁不堵车，可是没有座位。站着也能背！' }],
  },
  {
    by: '阿岚学发音',
    text: '练了两个星期的 th，今天终于能把 three 和 tree 说得不一样了。舌尖轻轻碰着上牙，别咬住，让气慢慢出来。',
    tags: ['发音'],
    comments: [{ by: '六年级的豆豆', text: '我也拿着小镜子练了，three、three、three！' }],
  },
];
