/**
 * Explains dictated words by sound as well as by grammar, since the wrong ones are near in
 * pronunciation: "heating" without its /h/ is "eating". A note depends on the exact words of its
 * exercise and has to change along with them.
 */
export const dictation = {
  dc01: '掉的是一颗牙，所以是单数 tooth；teeth 是复数。lost 是 lose 的过去式，和 last（最后的）只差一个元音。',
  dc02: '“开走”是 leaves，中间是长音 /iː/；lives 是短音 /ɪ/。十点半是 half past ten，then 开头多了咬舌的音。',
  dc03: 'turn up 是“调大”，down 正好相反。heating（暖气）开头有 /h/，少了它就成了 eating（吃）。',
  dc04: 'run out of 是“用完”，过去式是 ran out of。of 和 off 很像：of 读得很轻，以 /v/ 结尾；off 以 /f/ 结尾。',
  dc05: '主语是 she，所以动词是 answers。messages（消息）开头的元音是 /e/；massage 是“按摩”，重音在后面。',
  dc06: 'flight（航班）里有 /l/，少了它就是 fight（打架）。“大雪”是 heavy snow，heavy 和 have 的结尾不同。',
  dc07: 'charger 是“充电器”，charge 是“充电”，差在结尾的 er。“我的手机”是 my phone，后面有名词就不用 mine。',
  dc08: 'soup 是“汤”，元音是 /uː/；soap 是“肥皂”，元音是 /oʊ/。a pinch 是“一小撮”，peach 是“桃子”。',
  dc09: '主语是 he，所以动词是 trains（训练）。team 以 /m/ 结尾，少了它就是 tea；week（星期）和 walk（走）元音不同。',
  dc10: 'first 是“第一”，中间是 /ɜː/；fast 是“快”。page（页）以 /dʒ/ 结尾；名字只有一个，所以是 name。',
};
