/**
 * Explains the pattern that fixes both the choice and the order of words, such as "is" coming last
 * in the indirect question of ss03. Words that don't belong are named too, so a note depends on
 * the chips its exercise offers.
 */
export const sentenceShuffle = {
  ss01: '“叫某人做某事”是 tell somebody to do，所以是 to drink。water 不可数，前面用 more，不用 many。',
  ss02: 'too ... to ... 是“太……以至于不能……”，句子里不用再加 not。so 后面要跟 that，to 后面用原形 cook。',
  ss03: 'Do you know 后面的问句要用陈述语序：where the nearest station is，is 放在最后。“最近的”是最高级 nearest。',
  ss04: '“想当”是 wants to be，to 后面用动词原形。pilot 以辅音开头，所以用 a，不用 an。',
  ss05: '两个包作比较，用 heavier than。heavy 是原级，most 用于最高级；mine 等于 my bag。',
  ss06: 'Who 在这里就是主语，后面直接跟过去式 broke，不需要 did。broken 是过去分词，不能单独作谓语。',
  ss07: '“以……出名”是 be famous for。famous as 后面接身份，比如 famous as a singer；from 表示来自哪里。',
  ss08: 'should have left 是“本该出发，却没有”，带一点后悔。must have left 是“一定已经走了”，那是在猜测。',
  ss09: '说某处有什么，用 There are，不用 has。cars 可数，所以是 too many；too much 后面接不可数的东西。',
  ss10: '“不如……”是 not as ... as，两个 as 中间放原级 new。than 要和比较级一起用；yours 等于 your phone。',
};
