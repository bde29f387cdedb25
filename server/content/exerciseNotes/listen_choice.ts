/**
 * Explains which word was heard and which sound sets it apart from the others, using phonetic
 * signs and stress. In lc04 just the first consonant differs between "leather", "weather" and
 * "feather", so the note sends the ear there.
 */
export const listenChoice = {
  lc01: '你听到的是 kitchen（厨房），开头是 /k/，中间是 /tʃ/。chicken（鸡肉）把这两个音换了位置；kitten（小猫）里没有 /tʃ/。',
  lc02: '你听到的是 thirty（三十），重音在前，结尾很短。thirteen（十三）结尾是长音再加 /n/；dirty（脏的）开头是 /d/，没有咬舌的音。',
  lc03: '你听到的是 flight（航班），开头是 /fl/。fright（惊吓）是 /fr/，fight（打架）没有 /l/，light（光）没有 /f/。',
  lc04: '你听到的是 leather（皮革），以 /l/ 开头。weather（天气）和 feather（羽毛）只有第一个音不同，所以要听清开头。',
  lc05: '你听到的是 quiet（安静的），有两个音节。quite（相当）只有一个音节，拼写也只是换了最后两个字母的位置。',
  lc06: '你听到的是 custom（习俗），重音在前，第一个元音是短音 /ʌ/。costume（服装）的元音不同；customer（顾客）多一个音节。',
  lc07: '你听到的是 collect（收集），中间是 /l/，舌尖要顶住上牙后面。correct（正确的）中间是 /r/，舌头什么也不碰。',
  lc08: '你听到的是 pleasant（令人愉快的），开头是 /pl/。peasant（农民）少了 /l/，present（礼物）开头是 /pr/。',
  lc09: '你听到的是 glasses（眼镜），开头是 /ɡl/。classes（课）开头是 /kl/，声带不振动；grasses（草）里是 /r/。',
  lc10: '你听到的是 adapt（适应），重音在后，元音是 /æ/。adopt（收养）只有这个元音不同，嘴巴要张得更大。',
};
