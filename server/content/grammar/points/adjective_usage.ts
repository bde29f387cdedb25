/*
 * Teaches Chinese-speaking learners where English adjectives go and which form they take, with
 * explanations in Chinese around English sentences. The material climbs from a definition and
 * typical uses to four rules, each pairing a wrong sentence with its correction before its
 * questions, and ends in practice that mixes the rules. The imported helpers are called while the
 * module loads, each taking marked-up sentences and the explanation that goes with them. The
 * resulting object has the PointContent shape that the content map holds, and the tests read its
 * rule questions and its practice together.
 */
import {
  build,
  choose,
  compare,
  correct,
  fill,
  judge,
  order,
  table,
  type PointContent,
} from '../authoring';

/**
 * Braces hold the options of a gap, the right one first: {great/greatly/greats} wants "great".
 * With a > the word before it is the mistake shown and the word after it the answer, so
 * {differents>different/differentes} shows "differents" and wants "different". Choose has no such
 * mark and relies on order alone, so its right sentence must stay first in the list. Stars in the
 * examples set off the words that carry the point. When rewording a sentence, change the Chinese
 * explanation too, since it often quotes the answer, as with "terrible" after "smell".
 */
export const adjective_usage: PointContent = {
  definition:
    '形容词说明人或东西怎么样。它放在名词前面，或者放在 be、look、feel、smell 这类动词后面，而且永远没有复数。',
  structure: `形容词 + 名词：a funny story
be / look / feel / smell / taste / sound + 形容词：It smells good.
something / anything / nothing + 形容词：something new`,
  usages: [
    [
      '放在名词前面',
      '和中文“可爱的狗”顺序一样，但不用“的”。',
      "That's a brilliant idea!",
      '这个主意太棒了！',
    ],
    [
      '放在 be 和感觉动词后面',
      '看起来、听起来、闻起来、尝起来，后面都用形容词。',
      'This soup smells wonderful.',
      '这汤闻起来真香。',
    ],
    [
      '放在 something 后面',
      'something、anything、nothing 和 someone 后面才放形容词。',
      "Let's do something different today.",
      '我们今天做点不一样的吧。',
    ],
    [
      '分清 -ed 和 -ing',
      '人的感受用 -ed，让人有这种感受的东西用 -ing。',
      'The film was boring, so we were bored.',
      '电影很无聊，所以我们都觉得无聊。',
    ],
  ],
  examples: [
    ['She has a *small green* parrot.', '她有一只绿色的小鹦鹉。'],
    ['You look *tired*. Did you sleep badly?', '你看起来很累，没睡好吗？'],
    ["There's *nothing interesting* in this drawer.", '这个抽屉里没什么有意思的东西。'],
  ],
  tips: [
    '几个形容词排队：看法、大小、新旧、颜色、材料，最后才是名词。',
    '形容词不爱加 -s：two red cars，不是 two reds cars。',
    "说自己无聊，是 I'm bored；说 I'm boring，就成了“我这个人很无趣”。",
  ],
  rules: [
    {
      rule: '形容词放在名词前面，没有复数形式。',
      wrong: 'I have two olds friends.',
      correct: 'I have two old friends.',
      examples: ['fresh eggs', 'a long day'],
      questions: [
        judge(
          'The shop sells {differents>different/differentes} kinds of tea.',
          '形容词没有复数，后面的名词再多也不加 -s。',
        ),
        choose(
          '哪一句是对的？',
          [
            'We live in a quiet street.',
            'We live in a street quiet.',
            'We live in quiet a street.',
            'We live in a quiets street.',
          ],
          '形容词放在名词前面，冠词 a 放在最前面。',
        ),
        order(
          'my grandparents have a {noisy/noise/noisily} old fridge',
          '我爷爷奶奶有一台很吵的旧冰箱。',
          '谁 + 有 + a + 看法 + 新旧 + 什么',
          '名词 fridge 前面用形容词 noisy，noise 是名词。',
        ),
      ],
    },
    {
      rule: 'look、feel、smell、taste、sound 后面用形容词，不用副词。',
      wrong: 'The cake tastes deliciously.',
      correct: 'The cake tastes delicious.',
      examples: ['It sounds great.', 'I feel sick.'],
      questions: [
        judge(
          'Your new haircut looks {great/greatly/greats}!',
          'look 在这里是“看起来”，后面用形容词 great。',
        ),
        correct(
          'These socks smell {terribly>terrible/terribles/terror}. Wash them, please!',
          'smell 在这里是“闻起来”，后面用形容词 terrible。',
        ),
        compare(
          'This blanket feels {soft/softness}.',
          'feel 是“摸起来”，后面用形容词 soft。',
          'Please speak {softly}. The baby is asleep.',
          '这里说明怎样说话，用副词 softly。',
        ),
        build(
          'your plan sounds {dangerous/dangerously/danger} to me',
          '你的计划在我听来很危险。',
          '什么 + 听起来 + 怎么样 + 对谁',
          'sound 是“听起来”，后面用形容词 dangerous。',
          'to me your plan sounds dangerous',
        ),
        table(
          '选出合适的词。',
          [
            '句子 | 词',
            'The milk tastes ... | {strange/strangely}',
            'He looked at me ... | {strangely/strange}',
          ],
          '“尝起来怎么样”用形容词；“看着我”是动作，怎样看用副词。',
        ),
      ],
    },
    {
      rule: '人觉得怎么样用 -ed，东西让人觉得怎么样用 -ing。',
      wrong: 'I am boring with this game.',
      correct: 'I am bored with this game.',
      examples: ["I'm excited!", 'an exciting game'],
      questions: [
        fill(
          'We were {surprised/surprising/surprise} to see a cow on the beach.',
          '说的是我们的感受，用 -ed。',
        ),
        correct(
          "I'm so {exciting>excited/excite/excitedly} about the school trip that I can't sleep!",
          '说自己激动，用 -ed 结尾的 excited。',
        ),
        compare(
          'Grandpa told us a {frightening/frighten} story.',
          '故事让人害怕，用 -ing。',
          'My little cousin was {frightened} and hid under the table.',
          '表弟自己觉得害怕，用 -ed。',
        ),
        table(
          '选出合适的形容词。',
          [
            '说的是 | 形容词',
            '一场无聊的演讲 | {a boring talk/a bored talk}',
            '累坏了的司机 | {a tired driver/a tiring driver}',
          ],
          '演讲让人无聊，用 boring；司机自己觉得累，用 tired。',
        ),
        build(
          "the long walk was {tiring/tired/tire} but we weren't {bored/boring}",
          '这段长路走起来很累人，但我们不觉得无聊。',
          '什么 + be + 怎么样 + but + 谁 + be not + 怎么样',
          '路让人累，用 tiring；我们的感受用 bored。',
        ),
      ],
    },
    {
      rule: '几个形容词排队：看法、大小、新旧、颜色、材料；something 后面才放形容词。',
      wrong: 'I bought a red big bag.',
      correct: 'I bought a big red bag.',
      examples: ['a nice old house', 'something sweet'],
      questions: [
        choose(
          '你丢了一个新的、小小的黑色钱包，怎么描述？',
          [
            'a small new black wallet',
            'a black small new wallet',
            'a new black small wallet',
            'a black new small wallet',
          ],
          '顺序是大小、新旧、颜色，最后是名词。',
        ),
        fill(
          "I'm thirsty. I need {something cold/cold something/something coldly} to drink.",
          '形容词放在 something 后面。',
        ),
        order(
          'she wore a {beautiful/beauty/beautifully} long silk dress',
          '她穿着一条漂亮的丝绸长裙。',
          '谁 + 穿 + a + 看法 + 长短 + 材料 + 什么',
          '看法 beautiful 在最前面，材料 silk 紧挨着名词。',
        ),
      ],
    },
  ],
  practice: [
    fill("Don't touch the stove! It's very {hot/heat/hotly}.", 'be 后面说明怎么样，用形容词 hot。'),
    fill(
      'Is there {anything good/good anything/anything well} on TV tonight?',
      '形容词放在 anything 后面。',
    ),
    fill(
      'The instructions are {confusing/confused/confuse}. Nobody understands them.',
      '说明书让人糊涂，用 -ing。',
    ),
    fill(
      'My dad looks {angry/angrily/anger}. What did you do?',
      'look 在这里是“看起来”，后面用形容词。',
    ),
    fill('We saw three {tiny/tinies/tinys} penguins at the aquarium.', '形容词没有复数。'),
    choose(
      '一部电影让你觉得很有意思。你说：',
      [
        'It was an interesting film.',
        'It was an interested film.',
        'It was a film interesting.',
        'I was interesting in the film.',
      ],
      '电影让人感兴趣，用 -ing，放在名词前面。',
    ),
    choose(
      '哪个顺序最自然？',
      [
        'a lovely old wooden boat',
        'a wooden lovely old boat',
        'an old wooden lovely boat',
        'a wooden old lovely boat',
      ],
      '看法在最前面，然后是新旧，材料紧挨着名词。',
    ),
    choose(
      "— How's the soup?\n— ___",
      ['It tastes salty.', 'It tastes saltily.', 'It salty tastes.', 'It is taste salty.'],
      'taste 在这里是“尝起来”，后面用形容词 salty。',
    ),
  ],
};
