/**
 * Explains how a Chinese sentence is carried over into English and why the spare words don't fit.
 * tr10 shows the method: the ticket is still missing, so "have lost" is right, while "missed"
 * would suit a train.
 */
export const translation = {
  tr01: '“走路上学”是 walk to school，walk 已经包含了“走路”。主语是 I，不能用 goes；by bus 是坐公交车。',
  tr02: '“值得做”是 be worth doing，所以用 worth watching。worthy 后面要加 of；this movie 是主语，否定用 isn’t，不用 don’t。',
  tr03: '问几点用 What time，后面要有助动词。the train 是单数，所以用 does，leave 回到原形。how long 问的是多久。',
  tr04: '比较两个人用 taller than。说人的身高用 tall，high 多用来说山和楼；then 是“然后”，别和 than 弄混。',
  tr05: '客气地问别人想要什么，用 would you like，后面接 to drink。eat 是吃；有了 would，就不需要 are 了。',
  tr06: '说在几月用 in：in May。on 用在具体的某一天，at 用在几点；May 本身就是五月，不用再加 month。',
  tr07: '问“谁的”用 Whose，后面直接跟 book。who 是“谁”，不能放在名词前面；说的是“这本”，所以用 this。',
  tr08: '“等某人或某物”是 wait for，少不了 for。现在正在等，所以是 are waiting，不是 are wait。',
  tr09: '“多久一次”问的是次数，用 How often。how long 问持续多长时间；主语是 you，助动词用 do，不用 does。',
  tr10: '票丢了，现在也没有找到，所以用 have lost。主语是 I，不能用 has；missed 是“错过”，比如错过火车。',
};
