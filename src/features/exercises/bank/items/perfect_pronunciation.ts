/*
 * Supplies ten words for pronunciation practice, each with its transcription, the sounds to
 * concentrate on, an example sentence and a Chinese tip on forming those sounds. The list goes to
 * numberItems under the type name 'perfect_pronunciation' and the prefix 'pp'.
 */
import { numberItems } from '../numberItems';

/**
 * Each weakPhonemes entry is an exact piece of phonetic, listed in the order it occurs: '/kloʊðz/'
 * contains 'oʊ' and then 'ðz'. A piece may be a cluster, as 'skw' in '/ˈskwɜːrəl/'. Keep the IPA
 * characters identical in both fields, including the length mark ː, which is not a colon, or the
 * piece no longer matches. The tip explains both listed sounds, so changing weakPhonemes means
 * rewriting tips, and exampleSentence contains targetWord in the same form.
 */
export const perfectPronunciation = numberItems('perfect_pronunciation', 'pp', [
  {
    targetWord: 'thirsty',
    phonetic: '/ˈθɜːrsti/',
    weakPhonemes: ['θ', 'ɜːr'],
    exampleSentence: 'I was thirsty after the football match.',
    tips: '发 /θ/ 时舌尖轻放在上下齿之间送气，不要读成 /s/；发 /ɜːr/ 时舌头向后卷，嘴巴不要张大。',
  },
  {
    targetWord: 'clothes',
    phonetic: '/kloʊðz/',
    weakPhonemes: ['oʊ', 'ðz'],
    exampleSentence: 'Put your dirty clothes in the basket.',
    tips: '发 /oʊ/ 时嘴唇慢慢收圆；词尾 /ðz/ 先把舌尖轻放在上下齿之间，再收回来发 /z/。',
  },
  {
    targetWord: 'usually',
    phonetic: '/ˈjuːʒuəli/',
    weakPhonemes: ['ʒ', 'l'],
    exampleSentence: 'I usually get up at seven on weekdays.',
    tips: '/ʒ/ 的嘴形和 /ʃ/ 一样，但声带要振动，不要读成 /r/；发 /l/ 时舌尖抵住上齿龈。',
  },
  {
    targetWord: 'vegetable',
    phonetic: '/ˈvedʒtəbəl/',
    weakPhonemes: ['v', 'dʒt'],
    exampleSentence: 'Which vegetable do you like best?',
    tips: '发 /v/ 时上齿轻触下唇，不要读成 /w/；/dʒt/ 中间没有元音，发完 /dʒ/ 马上接 /t/。',
  },
  {
    targetWord: 'world',
    phonetic: '/wɜːrld/',
    weakPhonemes: ['ɜːr', 'ld'],
    exampleSentence: 'She wants to travel around the world.',
    tips: '先收圆嘴唇发 /w/，再卷舌发 /ɜːr/；读 /ld/ 时舌尖抵住上齿龈发 /l/，再弹开发 /d/。',
  },
  {
    targetWord: 'village',
    phonetic: '/ˈvɪlədʒ/',
    weakPhonemes: ['v', 'dʒ'],
    exampleSentence: 'My grandparents live in a quiet village.',
    tips: '发 /v/ 时上齿轻触下唇，声带振动，不要读成 /w/；词尾 /dʒ/ 读得短而轻，后面不要加元音。',
  },
  {
    targetWord: 'through',
    phonetic: '/θruː/',
    weakPhonemes: ['θr', 'uː'],
    exampleSentence: 'We walked through the park to school.',
    tips: '读 /θr/ 时舌尖先放在上下齿之间，再缩回来卷起，中间不要加元音；/uː/ 要收圆嘴唇并拉长。',
  },
  {
    targetWord: 'strength',
    phonetic: '/streŋθ/',
    weakPhonemes: ['str', 'ŋθ'],
    exampleSentence: 'Swimming builds strength in your arms.',
    tips: '/str/ 三个辅音连着读，中间不要加元音；/ŋ/ 从鼻腔发出，接着把舌尖放到齿间发 /θ/。',
  },
  {
    targetWord: 'squirrel',
    phonetic: '/ˈskwɜːrəl/',
    weakPhonemes: ['skw', 'ɜːr'],
    exampleSentence: 'A squirrel ran up the tree in our yard.',
    tips: '/skw/ 连着读，中间不要加元音，嘴唇收圆；发 /ɜːr/ 时要卷舌，最后舌尖上抬发 /l/。',
  },
  {
    targetWord: 'island',
    phonetic: '/ˈaɪlənd/',
    weakPhonemes: ['aɪ', 'nd'],
    exampleSentence: 'We took a boat to a small island.',
    tips: '字母 s 不发音，开头直接读 /aɪ/，嘴巴由大变小；词尾 /nd/ 不要丢掉 /d/，舌尖轻轻弹开。',
  },
]);
