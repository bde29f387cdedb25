/**
 * Explains what an English phrase means and why a tempting reading is wrong. Several notes name
 * the phrase that the rejected meaning would need, as mc04 sets "mustn't" against "don't have to".
 */
export const meaningChoice = {
  mc01: 'can’t afford 是“买不起”，说的是钱不够。他也许很想要，也很需要，所以“不想要”和“不需要”都不对。',
  mc02: 'used to + 动词原形，表示以前这样，现在不这样了。“习惯了”是 be used to，多了一个 be，意思就不同了。',
  mc03: 'hardly 是“几乎不”，hardly ever 就是“几乎从不”。它和 hard（努力地）长得像，却没有关系。',
  mc04: 'don’t have to 是“不必”，等不等都可以。“不可以等”要说 mustn’t，那是禁止，语气强得多。',
  mc05: 'put off 是“推迟”，until Friday 说明推到了周五。会议还是要开，所以不是取消；“提前”要说 bring forward。',
  mc06: 'run into somebody 是“碰巧遇见”，跟跑步没有关系。它也不是提前约好的，所以打电话和去看望都不对。',
  mc07: 'might 表示“可能”，说话的人并不确定。“一定会下”要说 will，而“下过雨了”是过去的事。',
  mc08: 'out of power 是“没电了”，前面加上 almost，就是“快没电了”。现在还剩一点电，所以“早就没电了”不对。',
  mc09: 'too ... to ... 是“太……而不能……”，所以他不能开车。句子里没有 not，意思却是否定的；young 是年纪小，不是年纪大。',
  mc10: 'would rather 是“更想”，stay in 是“待在家里”。这是他自己的选择，不是“不得不”；tonight 说的也不是昨晚。',
};
