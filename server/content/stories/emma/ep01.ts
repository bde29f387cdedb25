/*
 * Tells the first episode of the Emma story as one ordered list that mixes spoken lines with
 * exercises. A spoken line is a tuple of speaker, English and Chinese; the exercises are built by
 * the imported helpers and stand right where the story calls for them. The order matters, since
 * each exercise leans on lines before it: the apology needs the elevator scene, and the listening
 * question needs Dan's advice. The script has no branches, so the lines after an exercise have to
 * fit whatever the learner answered.
 */
import { choose, listen, readAloud, talk, type EpisodeContent } from '../types';

/**
 * In both choose and listen the fitting answer is written first. The talk patterns are lower case
 * without the i flag, so they match only lower-case text, and without word boundaries, so “bag”
 * also matches inside “baggage”. In lower case, the expected answer meets both ideas through
 * “sorry” and “helping” and touches nothing in unless, while “sorry, i overslept” meets the first
 * idea but also hits unless. Each phrase in points occurs word for word in the script, “make sure”
 * in the sentence to read aloud, so rewording a line can orphan its point.
 */
export const EP01: EpisodeContent = {
  title: ['The Potato in Your Pocket', '口袋里的土豆'],
  script: [
    [
      'narrator',
      "It's your first day at Emma's advertising agency in New York.",
      '今天是你在纽约 Emma 的广告公司上班的第一天。',
    ],
    [
      'narrator',
      'In the elevator, an old lady is holding a huge bag. Suddenly it breaks.',
      '电梯里，一位老太太抱着一个大袋子。突然，袋子破了。',
    ],
    ['narrator', 'Forty potatoes roll across the floor.', '四十个土豆滚了一地。'],
    choose(
      ['You want to help her. What do you say?', '你想帮她。你怎么说？'],
      ['Let me give you a hand.', 'Could you give me a hand?', 'You should buy a better bag.'],
      [
        '"Give somebody a hand" means to help them. Mind who is helping whom!',
        '“give somebody a hand” 是帮某人一把。说 “give me a hand” 就成了请对方帮你。',
      ],
    ),
    [
      'Mrs Murphy',
      "How kind! Most people just step over an old woman's potatoes.",
      '你真好！大多数人都是从老太太的土豆上直接跨过去。',
    ],
    [
      'narrator',
      'Ten minutes later, you run into the office. Everybody is already working.',
      '十分钟后，你冲进办公室。大家都已经在工作了。',
    ],
    [
      'emma',
      "You must be our new intern. I'm Emma. You're late.",
      '你就是我们的新实习生吧。我是 Emma。你迟到了。',
    ],
    ['emma', 'And why is there a potato in your pocket?', '还有，你口袋里怎么有个土豆？'],
    talk(
      ['Apologize to Emma for being late, and explain why.', '为迟到向 Emma 道歉，并解释原因。'],
      {
        expected: "I'm sorry I'm late. I was helping an old lady in the elevator.",
        hint: "I'm sorry I'm late. I was ...",
        ideas: [
          [
            '道歉',
            /sorry|apologi[sz]e|apologies|apology|forgive me|excuse me|my (bad|fault)|pardon/,
          ],
          [
            '迟到的原因',
            /help(ed|ing)?|(old|elderly) (lady|woman|person)|lady|woman|potato(es)?|elevator|lift|bag|pick(ed|ing)? up/,
          ],
        ],
        unless:
          /sorry for your?|overslept|sleeping|(do not )?like potatoes|missed the bus|bus (is|was) late/,
      },
    ),
    [
      'emma',
      "That's either true or very creative. Here, both are fine.",
      '这要么是真的，要么很有创意。在我们这儿，两样都行。',
    ],
    [
      'emma',
      'Our biggest client is coming at ten. Dan will fill you in.',
      '我们最大的客户十点到。Dan 会把情况告诉你。',
    ],
    [
      'Dan',
      "It's Murphy's, the potato chips. If they leave us, we're all out of a job.",
      "是做薯片的 Murphy's。他们要是走了，我们全都得失业。",
    ],
    [
      'Dan',
      'One more thing. Never say "cheap" to a client. Say "good value".',
      '还有一件事。千万别对客户说“便宜”，要说“实惠”。',
    ],
    listen(
      ['Which word should you never say to a client?', '哪个词千万别对客户说？'],
      ['Cheap', 'Value', 'Potato'],
    ),
    [
      'narrator',
      'That is a lot for one morning. You want to be sure.',
      '一个早上要记的真不少。你想确认一下。',
    ],
    readAloud("Let me make sure I've got that right."),
    [
      'narrator',
      "Ten o'clock. The door of the meeting room opens slowly.",
      '十点整。会议室的门慢慢打开了。',
    ],
    ['emma', "Everyone, please welcome the owner of Murphy's.", "各位，欢迎 Murphy's 的老板。"],
    [
      'narrator',
      'You know that coat. You know that broken bag.',
      '你认得那件外套。你认得那个破袋子。',
    ],
    [
      'Mrs Murphy',
      'Good morning. I believe one of you still has my potato.',
      '早上好。我想，你们当中有人还拿着我的土豆。',
    ],
  ],
  points: [
    ['expression', 'give you a hand', '帮你一把'],
    ['expression', 'fill you in', '把情况告诉你'],
    ['expression', 'out of a job', '失业'],
    ['expression', 'good value', '物有所值；实惠'],
    ['expression', 'make sure', '确认；确保'],
  ],
  hook: 'The whole room is looking at your pocket. Is your first day also your last?',
};
