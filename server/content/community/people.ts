/**
 * Holds the table of invented people who write the posts and whose faces are drawn. Each row
 * passes through person, which keeps the nickname as a literal type; satisfies then checks the
 * rows without widening them, and Nickname collects the names into a union that the posts use for
 * their authors. A row's position matters as well as its content: lookOf takes colours from the
 * index, so a row inserted in the middle shifts the colours of the rows after it, while one added
 * at the end leaves the others as they were.
 */
type Look = 'long' | 'grey' | 'beard' | 'glasses';

export interface InventedPerson {
  /**
   * Serves as the link between a person and their posts, which carry no other id. A duplicate
   * would still compile, since a union absorbs equal members, so uniqueness has to be kept by
   * hand.
   */
  nickname: string;
  bio: string;
  learned: number;
  /**
   * Stays at or below learned in every row; the newcomer 新手上路 has 2 learned and 0 mastered.
   */
  mastered: number;
  /**
   * Some texts quote this number: 晨读小鹿 has 46 here and a post that celebrates day 46, so change
   * the two together.
   */
  streakDays: number;
  /** Words learned in a week. */
  perWeek: number;
  /**
   * Order does not matter, because lookOf only asks whether a look is included. Empty means short
   * hair in a palette colour, no beard and no glasses.
   */
  looks: readonly Look[];
}

/**
 * The type parameter makes the compiler infer '晨读小鹿' rather than string; with a plain string
 * parameter, Nickname would become string and misspelt authors would compile. The four numbers
 * share one type, so swapping two of them goes unnoticed. Looks are a rest parameter, so a row
 * without them gets an empty array.
 */
const person = <Nickname extends string>(
  nickname: Nickname,
  bio: string,
  learned: number,
  mastered: number,
  streakDays: number,
  perWeek: number,
  ...looks: Look[]
) => ({ nickname, bio, learned, mastered, streakDays, perWeek, looks });

/** Company for whoever tries the application alone. Many follow the first of them. */
export const PEOPLE = [
  person(
    '林老师在线',
    '教了三十年英语，退休了也闲不住',
    9860,
    9120,
    412,
    140,
    'long',
    'grey',
    'glasses',
  ),
  person('晨读小鹿', '早上六点半，读书声比闹钟准', 1260, 840, 46, 98, 'long'),
  person('Momo爱背词', '每天二十个词，慢慢来也很快', 2380, 1490, 119, 140, 'long'),
  person('考研的阿泽', '目标：英语 75 分', 4120, 2870, 88, 175, 'glasses'),
  person('小满妈妈', '陪孩子学，变成了自己学', 940, 610, 31, 42, 'long'),
  person('程序员老周', '想直接读懂英文文档', 3270, 2540, 64, 35, 'glasses', 'beard'),
  person('六年级的豆豆', '最喜欢读小动物的故事', 720, 480, 23, 30),
  person('Lily在路上', '攒钱，攒词汇，去看世界', 2890, 2010, 12, 56, 'long'),
  person('雅思二战中', '上次口语 5.5，这次冲 6.5', 5340, 3980, 97, 210),
  person('南方有雪', '喜欢英文诗，也喜欢下雨天', 6120, 5230, 158, 49, 'long', 'glasses'),
  person('护士小乔', '夜班之后，背十个单词再睡', 1830, 1150, 9, 38, 'long'),
  person('橙子不酸', '高二，完形填空的老对手', 2640, 1720, 52, 105),
  person('Kevin跑步', '边跑步边听英语，已经能跑十公里了', 2110, 1580, 75, 28),
  person('外贸小陈', '邮件写得越来越短，也越来越清楚', 3560, 2790, 41, 33),
  person('图书馆的猫', '安静，爱看书，偶尔冒泡', 7240, 6380, 203, 77),
  person('四级必过', '这次真的过了', 3980, 2610, 134, 14),
  person('阿岚学发音', '从 th 开始，重新学起', 1470, 920, 36, 21, 'long'),
  person('一杯美式', '咖啡和英语播客最配', 4450, 3610, 18, 25, 'beard'),
  person('大山的孩子', '乡村小学老师，和学生一起学英语', 2230, 1810, 67, 45),
  person('Sunny小太阳', '学会一个词，就用它写一句话', 1690, 1130, 58, 70, 'long'),
  person('慢慢读完', '今年的目标：读完十本英文书', 5810, 4720, 141, 63, 'glasses'),
  person('初三冲刺', '中考倒计时，稳住', 1920, 1240, 44, 126),
  person('老杨爱摄影', '六十二岁，想自己读懂相机说明书', 560, 310, 27, 15, 'grey'),
  person('Echo回声', '跟读爱好者，一句话能读二十遍', 3140, 2460, 102, 52, 'long'),
  person('小鱼儿不吃鱼', '错题本是我最厚的一本书', 2070, 1290, 39, 84, 'long', 'glasses'),
  person('建筑师阿木', '画图之余，练练英语', 2750, 1960, 6, 12, 'beard'),
  person('GRE单词山', '正在翻山，请勿打扰', 11350, 7640, 176, 280, 'glasses'),
  person('甜甜的柚子', '四年级，会唱十二首英文歌', 380, 240, 16, 20, 'long'),
  person('深夜面馆老板', '开了一家小面馆，想和外国客人聊几句', 430, 220, 20, 24, 'beard'),
  person('云朵收集员', '喜欢天空，也喜欢 sky blue 这个说法', 1580, 1070, 33, 36, 'long'),
  person('Leo踢足球', '看球赛，学英语', 1120, 690, 8, 18),
  person('公交上的单词', '通勤四十分钟，背词三十分钟', 3870, 2580, 151, 105),
  person('木木同学', '语法困难户，正在努力', 1340, 760, 14, 49),
  person('海边的阿珍', '在海边小城教孩子们画画', 890, 540, 11, 16, 'long'),
  person('Grace写日记', '每天三句英文日记', 2960, 2270, 187, 40, 'long'),
  person('物理系小何', '读论文，从摘要开始', 5070, 4130, 22, 31, 'glasses'),
  person('红豆汤圆', '我的英语从菜单开始', 1010, 580, 5, 13, 'long'),
  person('乐乐爸爸', '孩子学一个词，我学两个', 780, 450, 25, 27),
  person('专四加油', '英语专业，大二', 6540, 5110, 93, 160, 'long', 'glasses'),
  person('骑车去远方', '沿着江边骑车，歇脚时听故事', 1760, 1210, 48, 19, 'beard'),
  person('北极星', '不着急，方向对就好', 2490, 1840, 71, 22),
  person('Ivy种花', '阳台上有二十盆花，每盆都有英文名', 1230, 810, 17, 11, 'long'),
  person('考证小能手', '托业备考中', 3410, 2350, 29, 112),
  person('小雨滴答', '听力正在从噪音变成句子', 1550, 890, 34, 43, 'long'),
  person('阿康是厨师', '想看懂英文菜谱', 670, 390, 7, 9),
  person('Tina爱旅行', '去过六个国家，说过很多次 sorry', 3020, 2310, 3, 8, 'long'),
  person('数学课代表', '数学满分，英语正在追赶', 1410, 870, 19, 58, 'glasses'),
  person('冬天的橘猫', '晒太阳，背单词，打呼噜', 850, 470, 4, 7),
  person('咸鱼翻身中', '停了三年，重新开始', 2180, 1630, 10, 47),
  person('Max打篮球', '初一，会用英语解说一点点比赛', 640, 360, 2, 6),
  person('温柔的石头', '话不多，笔记多', 4690, 3870, 125, 55, 'glasses'),
  person('地铁二号线', '早高峰也挡不住我听英语', 1990, 1310, 38, 32),
  person('小城医生', '读医学文献，练耐心', 5960, 4850, 81, 26, 'glasses'),
  person('Yuki在努力', '日语专业，英语也不想放下', 2320, 1540, 15, 34, 'long'),
  person('七点半的风', '晚饭后散步，顺便复习', 1080, 730, 43, 10),
  person('画画的安安', '五年级，给单词画小人', 510, 330, 13, 17, 'long'),
  person('新手上路', '第一天，请多关照', 2, 0, 1, 2),
  person('老李学英语', '女儿在国外，想和小外孙多说几句', 460, 250, 182, 5, 'grey', 'glasses'),
  person('会飞的企鹅', '相信每天进步一点点', 290, 130, 3, 4),
  person('Nemo不迷路', '导航也换成英语了', 1650, 1090, 1, 1),
] as const satisfies readonly InventedPerson[];

/**
 * Indexing the tuple by number gives the union of its rows, and of their nicknames in turn.
 * Renaming a person therefore raises a type error at each post, comment or reply still signed with
 * the old name.
 */
export type Nickname = (typeof PEOPLE)[number]['nickname'];
