/**
 * Explains the missing English word from the Chinese phrase it renders, with warnings about
 * spelling, as in "quiet" and "quite". EXERCISE_NOTES spreads these entries in with the others, so
 * an id used twice would keep just the later note.
 */
export const completeTranslation = {
  ct01: '“晚点”是 be delayed，航班是被耽误的，所以用 delayed。后面的 by two hours 说明晚了多久。',
  ct02: '“保持安静”是 keep quiet，keep 后面用形容词。注意拼写：quiet 是“安静的”，quite 是“相当”。',
  ct03: '“忘了去做”是 forget to do，说的是过去的事，所以用 forgot。forget doing 是“忘了已经做过”，意思不同。',
  ct04: '“历史考试”是 a history exam，直接用名词 history 就行。historic 是“有历史意义的”，不能用来说科目。',
  ct05: '“存钱”是 save money。money 不可数，所以前面用 a little，词尾也不加 s。',
  ct06: '“地址”是 address，注意有两个 d 和两个 s。它前面已经有 your，所以不用再加 an。',
  ct07: '“建议某人做某事”是 advise somebody to do。has 后面用过去分词，所以是 advised。名词 advice 拼写里是 c，不能放在这里。',
  ct08: '“便宜”是 cheap，放在 are 后面说明衣服怎么样。说价格时才用 low，比如 a low price。',
  ct09: '人对某事感兴趣，用 be interested in。interesting 是“有趣的”，那说的是恐龙，不是弟弟。',
  ct10: '“同意你的意见”是 agree with your opinion。注意拼写：只有一个 p，结尾是 -ion。',
};
