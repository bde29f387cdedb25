/*
 * Builds ten timed vocabulary items, each made of two or three rounds of five word pairs. The
 * words are written as compact strings, one per round, which write splits into pairs and gives ids
 * that run on through the rounds of an item.
 */
import type { TimedMatchItem } from '../exerciseOnlyTypes';

/**
 * Each round string must hold this many pairs. It is the step between the id ranges of the rounds
 * and is not checked against the data.
 */
const PAIRS_OF_ROUND = 5;

/**
 * Each argument after id is one round, with pairs separated by a comma and one space. If the space
 * is missing, as in 'key 钥匙,lamp 灯', the text stays one pair and the meaning becomes '钥匙,lamp'.
 */
const write = (id: string, ...rounds: string[]): TimedMatchItem => ({
  type: 'timed_match',
  id,
  rounds: rounds.map((round, roundIndex) => ({
    pairs: round.split(', ').map((pair, index) => {
      // One space divides word from meaning, so neither may contain a space: 'ice cream 冰淇淋' would
      // give 'ice' and 'cream' and drop the rest. A missing meaning becomes an empty string.
      const [english = '', chinese = ''] = pair.split(' ');
      // Ids are unique across an item, not across items. In tm01 'kitchen' is 0 * 5 + 0 + 1 = p1,
      // 'stairs' is 1 * 5 + 0 + 1 = p6 and 'lamp' is p11. A sixth pair in the first round would
      // also get p6 and clash with 'stairs'.
      return { id: `p${roundIndex * PAIRS_OF_ROUND + index + 1}`, english, chinese };
    }),
  })),
});

/** Within an item no meaning fits a second word. */
export const timedMatch: readonly TimedMatchItem[] = [
  write(
    'tm01',
    'kitchen 厨房, pillow 枕头, mirror 镜子, blanket 毯子, curtain 窗帘',
    'stairs 楼梯, ceiling 天花板, towel 毛巾, drawer 抽屉, broom 扫帚',
    'lamp 灯, sofa 沙发, vase 花瓶, fridge 冰箱, key 钥匙',
  ),
  write(
    'tm02',
    'onion 洋葱, honey 蜂蜜, cheese 奶酪, noodle 面条, peach 桃子',
    'garlic 大蒜, butter 黄油, mushroom 蘑菇, spinach 菠菜, pepper 胡椒',
  ),
  write(
    'tm03',
    'rabbit 兔子, turtle 乌龟, dolphin 海豚, spider 蜘蛛, goose 鹅',
    'squirrel 松鼠, penguin 企鹅, butterfly 蝴蝶, camel 骆驼, wolf 狼',
    'giraffe 长颈鹿, owl 猫头鹰, whale 鲸, frog 青蛙, bee 蜜蜂',
  ),
  write(
    'tm04',
    'arrive 到达, forget 忘记, whisper 低语, borrow 借入, celebrate 庆祝',
    'climb 攀爬, laugh 笑, hide 躲藏, count 数数, repair 修理',
    'refuse 拒绝, choose 选择, shout 大喊, sweep 扫地, swallow 吞咽',
  ),
  write(
    'tm05',
    'passport 护照, luggage 行李, airport 机场, ticket 票, map 地图',
    'bridge 桥, tunnel 隧道, island 岛屿, desert 沙漠, hotel 酒店',
  ),
  write(
    'tm06',
    'lonely 孤独的, proud 自豪的, jealous 嫉妒的, nervous 紧张的, bored 无聊的',
    'honest 诚实的, lazy 懒惰的, brave 勇敢的, polite 有礼貌的, selfish 自私的',
    'sleepy 困倦的, angry 生气的, stubborn 固执的, patient 耐心的, generous 慷慨的',
  ),
  write(
    'tm07',
    'salary 工资, meeting 会议, boss 老板, holiday 假期, report 报告',
    'exam 考试, pencil 铅笔, eraser 橡皮, dictionary 词典, homework 作业',
  ),
  write(
    'tm08',
    'thunder 雷声, fog 雾, storm 暴风雨, rainbow 彩虹, ice 冰',
    'forest 森林, river 河流, valley 山谷, waterfall 瀑布, cave 洞穴',
    'earthquake 地震, sunrise 日出, moonlight 月光, sand 沙子, shadow 影子',
  ),
  write(
    'tm09',
    'shoulder 肩膀, ankle 脚踝, elbow 胳膊肘, tongue 舌头, stomach 胃',
    'fever 发烧, cough 咳嗽, medicine 药, nurse 护士, bandage 绷带',
    'knee 膝盖, eyebrow 眉毛, skin 皮肤, bone 骨头, thumb 拇指',
  ),
  write(
    'tm10',
    'empty 空的, heavy 重的, narrow 窄的, sharp 锋利的, noisy 吵闹的',
    'cheap 便宜的, deep 深的, fresh 新鲜的, dangerous 危险的, rare 罕见的',
  ),
];
