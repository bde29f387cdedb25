/**
 * Explains in Chinese which word forms belong in each sentence and why the spare ones fail, such
 * as "opening" after "could". The keys are exercise ids, so renaming one here cuts the note off
 * from its exercise.
 */
export const arrangeWords = {
  aw01: '请求别人帮忙，用 “Could you + 动词原形”，所以是 open，不是 opening。could 已经是助动词，不需要再加 are。',
  aw02: '主语 my sister 是单数，动词要用 works。说在银行上班，用 at a bank；on 表示“在……上面”，不合适。',
  aw03: '把两个人作比较，用“比较级 + than”，tall 要变成 taller。then 和 than 长得像，意思却是“然后”。',
  aw04: '给人建议用 should，后面接动词原形 see。seeing 和 seen 都不能直接跟在 should 后面。',
  aw05: '问价钱用 How much 开头，再用助动词 does 提问。有了 does，动词就回到原形 cost，不再加 s。',
  aw06: '这是过去的事，所以用 meet 的过去式 met。“在聚会上”是 at a party，不说 on a party。',
  aw07: '牛奶不可数，所以用 There was，不用 were。no milk left 表示“没有剩下的牛奶”，left 放在名词后面。',
  aw08: '转述问题时，语序和陈述句一样：where I lived，不再颠倒。were 是 be 动词，和 where 读音相近，别选错。',
  aw09: 'cannot 后面直接接动词原形 find，不加 to，也不用 finding。爷爷的眼镜是 his glasses，放在最后。',
  aw10: 'better 已经是 good 的比较级，前面不能再加 more。mine 等于 my soup，后面没有名词时不能只用 my。',
};
