/**
 * Explains grammar gaps by pointing to the signal in the sentence, then says why the other choices
 * fail. For fb02 the signal is the starting point 2019, which calls for "since", while "for" would
 * need a length of time.
 */
export const fillBlank = {
  fb01: 'every day 说明这是习惯，用一般现在时。主语 she 是第三人称单数，所以是 goes；go 少了词尾，going 和 gone 不能单独作谓语。',
  fb02: '2019 是一个起点，“从……起一直到现在”用 since。for 后面要接一段时间，比如 for five years；until 是“直到……为止”。',
  fb03: '否定句里说“一点也没有”，用 any。milk 不可数，前面不能用 a 或 many；some 多用在肯定句里。',
  fb04: 'I have ever eaten 是“我吃过的所有”，范围这么大，要用最高级 best。better 只用来比较两个，well 修饰的是动词。',
  fb05: '电话响的时候，他正在睡觉，所以用 was sleeping。was 后面不能直接接 sleep、sleeps 或 slept。',
  fb06: 'if 从句用一般现在时说条件，主句用 will stay 说将来的结果。stayed 是过去的事，staying 不能单独作谓语。',
  fb07: '蛋糕不会自己做自己，它是“被做”的：was made。by 后面才是做蛋糕的人。用 making 就成了“蛋糕正在做东西”。',
  fb08: '“擅长做某事”是固定搭配 be good at，后面接 playing 这样的形式。with、on 和 of 中文听着也行，英语里却不这样说。',
  fb09: '前面的 the boy 是人，又是“赢得比赛”的主语，所以用 who。which 指东西，whose 是“谁的”，where 指地点。',
  fb10: 'look forward to 是“期待”，这里的 to 是介词，后面要接 seeing。很多人一看到 to 就想写 see，这正是陷阱。',
};
