/*
 * Sets the lunch scene as data: bilingual lines interleaved with a read-aloud question, a free
 * answer, a listening check and a polite refusal. The replies are tied to the exercises they
 * follow; Mia's "It is now!" answers "Is this seat taken?" and would be meaningless elsewhere. Her
 * next sentences also settle the previous episode's question, since one free chair is why the
 * learner came alone. Near the end the skateboard returns with Mr Johnson's hurt foot, and both
 * details are used again in the next episode. The hook follows from Mia's plan for a skating
 * lesson the next day.
 */
import { choose, listen, readAloud, talk, type EpisodeContent } from '../types';

export const EP02: EpisodeContent = {
  title: ['Table Nine', '九号桌'],
  script: [
    [
      'narrator',
      'It is lunchtime. The cafeteria is loud, and it smells of pizza.',
      '午餐时间。食堂里很吵，到处是比萨的香味。',
    ],
    ['narrator', 'Mia waves at you from table nine with both arms.', 'Mia 在九号桌朝你挥着双手。'],
    [
      'narrator',
      'There is one free chair. You ask before you sit down.',
      '那里有一把空椅子。坐下之前，你先问一句。',
    ],
    readAloud('Is this seat taken?'),
    [
      'mia',
      'It is now! We only had one chair. That is why you had to come alone.',
      '现在有人坐啦！我们只剩一把椅子，所以你得一个人来。',
    ],
    ['mia', 'This is Zoe. This is Noah. And this is Kevin.', '这是 Zoe，这是 Noah，这是 Kevin。'],
    [
      'narrator',
      'Kevin is a cactus. He has his own plate.',
      'Kevin 是一盆仙人掌。它有自己的盘子。',
    ],
    [
      'Zoe',
      'Every new person has to answer one question. Ready?',
      '每个新来的人都要回答一个问题。准备好了吗？',
    ],
    ['Zoe', 'Do you like pineapple on pizza?', '你喜欢比萨上放菠萝吗？'],
    talk(
      [
        'Tell Zoe whether you like pineapple on pizza, and why.',
        '告诉 Zoe 你喜不喜欢比萨上放菠萝，并说出理由。',
      ],
      {
        expected: "Yes, I like it because it's sweet.",
        hint: "Yes, I like it because ... / No, I don't like it because ...",
        ideas: [
          [
            '喜欢还是不喜欢',
            /yes|yeah|yep|sure|of course|no|nope|never|(do |does |can |would )?not( really)? (like|love|eat|want|enjoy|belong|go|stand)|like|love|enjoy|hate|prefer|belongs?|good|great|bad|delicious|tasty|yummy|disgusting|terrible|awful|best|worst|not really|absolutely|definitely|totally|well|yuck|yum|eww?|do not mind|(am not|not) a fan|can not stand|perfect|horrible|okay|a little|sometimes|depends/,
          ],
          [
            '理由',
            /because|cause|since|as it|(too|so|very|really|not) (\w+ )?(sweet|sour|wet|hot|warm|salty|juicy|fresh|strange|weird|good|bad|tasty|delicious|soft)|sweet|sour|juicy|wet|makes?|not like (\w+ )?fruit (in|on|with)|(it|they|pineapples?|pizza|fruit) (is|are|has|have|goes|go|gives?|smells?|looks?|feels?) \w+|salty|fresh|strange|weird|tast(e|es|y)|delicious|yummy|healthy|allergic|fruit|dessert|disgusting|horrible|awful|terrible|wrong|(does |do )?not belong|belongs?|crazy|soft|soggy|should|reminds?|favou?rite|(goes|go) (\w+ )?(well|together)|refreshing/,
          ],
        ],
        unless:
          /comic|cakes?|stop|because i (like|love|do not like|hate)(?= ?\W*$)|you (look|were)|(like|love|hate) (?!(?:it|this|that|them|pineapples?|pizzas?|fruit) )\w+ because/,
      },
    ),
    [
      'Zoe',
      'Good answer! Every answer is good if you have a reason.',
      '回答得好！只要有理由，什么答案都好。',
    ],
    [
      'mia',
      "Noah doesn't talk much. He says about ten words a day.",
      'Noah 话不多。他一天大概说十个词。',
    ],
    ['Noah', 'Eleven.', '十一个。'],
    listen(
      ['How many words a day does Noah say he speaks?', 'Noah 说自己一天说多少个词？'],
      ['Eleven', 'Ten', 'Seven'],
    ),
    [
      'narrator',
      'Mia puts chips into her sandwich. It makes a lot of noise.',
      'Mia 把薯片夹进三明治里，咬起来咔嚓咔嚓响。',
    ],
    ['mia', 'Do you want a bite? Trust me, it works.', '要不要咬一口？相信我，很好吃。'],
    choose(
      ["You don't want to try it. How do you say no politely?", '你不想尝。怎样礼貌地拒绝？'],
      ["No, thanks. I'm full.", 'No. Your lunch looks terrible.', "Yes, please. I'm hungry."],
      [
        '"No, thanks" plus a short reason sounds friendly.',
        '先说 “No, thanks”，再给一个简短的理由，听起来就很友好。',
      ],
    ),
    [
      'narrator',
      'Mr Johnson comes to your table. He is walking on one foot.',
      'Johnson 老师来到你们桌前。他只用一只脚走路。',
    ],
    [
      'Mr Johnson',
      'Mia, I found your skateboard on the stairs. My foot found it first.',
      'Mia，我在楼梯上找到了你的滑板。是我的脚先找到的。',
    ],
    ['Mr Johnson', 'You can have it back tomorrow, after school.', '明天放学后你可以来拿。'],
    [
      'mia',
      'Great! Then tomorrow, after school, our new friend learns to skate.',
      '太好了！那明天放学后，我们的新朋友就来学滑板。',
    ],
    [
      'narrator',
      'You look around. By "new friend", she means you.',
      '你看了看四周。她说的“新朋友”就是你。',
    ],
  ],
  points: [
    ['expression', 'Is this seat taken?', '这个座位有人吗？'],
    ['expression', 'Trust me.', '相信我。'],
    ['vocabulary', 'bite', '一口（食物）'],
    ['expression', "I'm full.", '我吃饱了。'],
  ],
  hook: 'You have never stood on a skateboard. What could go wrong?',
};
