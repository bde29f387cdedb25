/**
 * Explains gaps that are solved by reasoning from the situation rather than by grammar. In if03
 * two hours of baking against five minutes of eating gives "longer". The notes retell these facts,
 * so they must agree with the exercise.
 */
export const immersiveFill = {
  if01: '米娅没带伞，又碰上大雨，衣服当然是湿的：wet。dry 是“干的”，正好相反；淋了雨的衣服也不会 warm（暖和）。',
  if02: '博物馆星期一闭馆，而今天就是星期一，所以门是 locked（锁着的）。本不知道这件事，但门不会因此 open（开着）。',
  if03: '做蛋糕要两小时，吃只要五分钟，所以做的时间长得多：much longer。less 意思相反，fewer 只能修饰可数名词。',
  if04: '里奥在攒钱买吉他，所以不能花太多：spend 是“花钱”。save（存钱）和 earn（挣钱）都对他有好处，不需要避免。',
  if05: '宝宝一直在睡，连音乐也吵不醒他：wake up 是“叫醒”。cheer up 是“使高兴”，pick up 是“抱起来”，音乐做不到。',
  if06: '安娜两周没看书，担心考不过，所以是 afraid（害怕）。glad（高兴）和 proud（自豪）都不适合坏消息。',
  if07: '连老师都会叫错名字，可见兄弟俩很难分清：hard。tell apart 是“区分开”。easy 正好相反，cheap 是“便宜”。',
  if08: '希尔先生从不坐电梯，他走楼梯上去：walks up。rides 要乘坐电梯之类的工具，drives 是开车，都上不了楼梯。',
  if09: '自己的手机掉进了湖里，只能向朋友借：borrow 是“借入”。lend 是“借出”，方向相反；return 是“归还”。',
  if10: '萨姆不吃肉也不吃鱼，所以选蔬菜做的菜：vegetable。chicken 是鸡肉，seafood 是海鲜，他都不吃。',
};
