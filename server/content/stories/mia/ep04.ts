/*
 * Tells the shopping trip as bilingual lines with four exercises, running from a rejected costume
 * to a new cactus that has to be hidden. The numbers have to agree across the script: with twenty
 * dollars the friends can pay eighteen for the little cactus but not thirty for the big one. Noah
 * counts four shoes under the plant because two people hide behind it. The hook's six days run
 * from this Saturday to the birthday on the next Friday. Changing a price, the budget or a day
 * means checking these other places too.
 */
import { choose, listen, readAloud, talk, type EpisodeContent } from '../types';

/**
 * The two ideas overlap on purpose-built wording: "new cactus" counts as a suggestion in the first
 * and "cactus" names the gift in the second, so a short "a new cactus" meets both. The gift can
 * also be named through the dead plant, as in "another kevin". Unless catches sentences that
 * mention a cactus without offering it to Noah: "let us buy a cactus for me" matches both ideas
 * but also "cactus for me". Calling it ugly or saying he "already has" one is caught as well.
 * Mia's reply, "A new Kevin!", assumes the suggestion was made, so it must follow the task.
 */
export const EP04: EpisodeContent = {
  title: ['A Gift for Noah', '给 Noah 的礼物'],
  script: [
    [
      'narrator',
      'Noah can sit again. But Kevin the cactus is dead.',
      'Noah 又能坐下了。可是仙人掌 Kevin 死了。',
    ],
    [
      'narrator',
      'It is Saturday. You and Mia are at the mall with twenty dollars.',
      '今天是星期六。你和 Mia 带着二十美元来到商场。',
    ],
    [
      'mia',
      "Noah's birthday is next Friday, and he is so sad.",
      '下星期五是 Noah 的生日，可他难过极了。',
    ],
    ['mia', 'What about this banana costume? It is half price!', '这套香蕉服怎么样？半价！'],
    choose(
      [
        "You don't think Noah will like it. How do you tell Mia kindly?",
        '你觉得 Noah 不会喜欢。怎样委婉地告诉 Mia？',
      ],
      [
        "It's funny, but I don't think it's his style.",
        "That's the worst idea I have ever heard.",
        "It's perfect for him. Let's buy two!",
      ],
      [
        'Say something nice first. Then "I don\'t think ..." makes a no softer.',
        "先夸一句，再用 “I don't think ...” 表达不同意，语气会柔和很多。",
      ],
    ),
    [
      'mia',
      "You're right. It's my style. I'll come back for it.",
      '你说得对，这是我的风格。我回头再来买。',
    ],
    [
      'narrator',
      'Then you see a flower shop, and you have an idea.',
      '这时你看到一家花店，有了主意。',
    ],
    talk(['Suggest buying a new cactus for Noah.', '提议给 Noah 买一盆新的仙人掌。'], {
      expected: "How about a new cactus? Let's buy him one!",
      hint: "How about ...? / Let's buy ...",
      ideas: [
        [
          '提出建议',
          /(how|what|think) about|let us|we (can|could|should|will|must|need)|why (do we not|not|do not we)|shall we|maybe|perhaps|would|needs?|new cactus|i (think|suggest|want|would)|i have an idea|(buy|get|give|bring|find)(ing)? (him|noah|a|an|another|one)/,
        ],
        [
          '新的仙人掌',
          /cactus(es)?|cacti|(new|another|second) (kevin|plant)|kevin (two|the second|2)/,
        ],
      ],
      unless:
        /cactus(es)? (is|are|was|were|would be) (a |too |very |so )?(terrible|expensive|bad|boring|dead|ugly)|eat (\w+ )?cactus(es)?|cactus(es)? for (me|us|mia|zoe|ms|mr|my|leo)|buy me|already has/,
    }),
    ['mia', 'A new Kevin! You are a genius!', '一个新的 Kevin！你真是天才！'],
    [
      'Ms Rossi',
      'The big cactus is thirty dollars. The little one is eighteen.',
      '大的仙人掌三十美元，小的十八美元。',
    ],
    listen(
      ['How much is the little cactus?', '小仙人掌多少钱？'],
      ['Eighteen dollars', 'Thirty dollars', 'Eighty dollars'],
    ),
    [
      'mia',
      "Look, its arm is up. It's waving at us! We'll take it!",
      '看，它举着一只胳膊，在跟我们招手呢！就要它了。',
    ],
    readAloud('Can you wrap it, please? It is a gift.'),
    [
      'Ms Rossi',
      'Wrap a cactus? Wait, I need my thick gloves.',
      '包装仙人掌？等等，我得戴上厚手套。',
    ],
    [
      'narrator',
      'Suddenly, Mia pulls you behind a big plant.',
      '突然，Mia 把你拉到一棵大盆栽后面。',
    ],
    ['mia', "Don't move! Noah is coming, and it's a surprise!", '别动！Noah 来了，这可是个惊喜！'],
    [
      'narrator',
      'Noah stops. He looks at the plant. He looks at the four shoes under it.',
      'Noah 停下脚步。他看看盆栽，又看看下面的四只鞋。',
    ],
    ['Noah', 'Nice shoes.', '鞋子不错。'],
    [
      'narrator',
      'He walks on. You and Mia start to breathe again.',
      '他走开了。你和 Mia 这才敢喘气。',
    ],
    [
      'mia',
      "We can't take the cactus home. My cat eats everything.",
      '仙人掌不能带回我家。我的猫什么都吃。',
    ],
    [
      'mia',
      'We need a quiet place, and I know one. Nobody ever goes there.',
      '得找个安静的地方，我知道一个。那里从来没人去。',
    ],
  ],
  points: [
    ['expression', 'half price', '半价'],
    ['expression', "We'll take it!", '我们就买它了！'],
    ['vocabulary', 'wrap', '包装；包起来'],
    ['expression', "Don't move!", '别动！'],
  ],
  hook: 'Where do you hide a cactus for six days?',
};
