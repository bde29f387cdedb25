/*
 * Describes the skating lesson as ordered script data, with exercises at the points where the
 * learner would speak. Mia's rules come first because the read-aloud sentence repeats two of them,
 * and her bet comes before the listening question that tests it. The bet is paid off later: the
 * learner reaches the tree without falling, so "the ice cream is on me" agrees with the listening
 * answer. Mia's remark that she forgot to teach stopping gives the final talk task its reason. Mr
 * Johnson lands on his good foot because the skateboard hurt the other one in the previous
 * episode.
 */
import { choose, listen, readAloud, talk, type EpisodeContent } from '../types';

/**
 * In the talk task the first idea takes any feeling, good or bad, and even the bare frame "it was"
 * plus one word; the second needs only "stop" or "brake". That makes "i will teach you how to
 * stop" match the second idea with the roles reversed, which is why unless lists "teach you" and
 * "i know how to stop". The expected answer meets the ideas with "fun" and "how to stop". The
 * choose prompt states two facts, nothing hurts and you want to go on, because each wrong option
 * fails one: "And you?" never asks to continue, and the last option contradicts both.
 */
export const EP03: EpisodeContent = {
  title: ['Bend Your Knees', '膝盖弯一点'],
  script: [
    [
      'narrator',
      "School's out. Mia puts her orange skateboard at your feet.",
      '放学了。Mia 把橙色滑板放在你脚边。',
    ],
    [
      'mia',
      'Rule one: bend your knees. Rule two: look ahead, not down.',
      '第一条：膝盖弯一点。第二条：看前面，别看脚下。',
    ],
    [
      'mia',
      'Rule three: if you fall, smile. It looks like a trick.',
      '第三条：摔倒了就微笑，看起来就像在做特技。',
    ],
    [
      'narrator',
      'A little boy sits on the wall with a notebook.',
      '一个小男孩拿着本子坐在墙头上。',
    ],
    [
      'Leo',
      "I'm Leo, Mia's brother. I give points for falling.",
      '我叫 Leo，Mia 的弟弟。我给摔跤打分。',
    ],
    [
      'narrator',
      "You step on the board. The board moves. You don't.",
      '你踩上滑板。滑板动了，你没动。',
    ],
    ['Leo', 'Seven points! Nice arms.', '七分！手臂姿势不错。'],
    choose(
      [
        '"Are you okay?" asks Mia. Nothing hurts, and you want to go on.',
        'Mia 问：“Are you okay?” 你哪儿都不疼，还想继续。你怎么说？',
      ],
      [
        "I'm fine. Let me try again.",
        "I'm fine, thank you. And you?",
        "I'm not okay. I want to go home.",
      ],
      [
        '"And you?" answers "How are you?". After a fall, just say that you\'re fine.',
        "“And you?” 用来回应 “How are you?” 的问候。摔倒后别人关心你，说 “I'm fine” 就够了。",
      ],
    ),
    [
      'mia',
      'Good! Now roll to the big tree. If you get there, I buy the ice cream.',
      '好样的！现在滑到那棵大树那儿。你要是能到，冰淇淋我请。',
    ],
    [
      'mia',
      'If you fall, you buy it. And Leo eats a lot.',
      '你要是摔了，就你请。Leo 可是很能吃的。',
    ],
    listen(
      ['Who buys the ice cream if you get to the tree?', '如果你滑到大树那儿，谁请吃冰淇淋？'],
      ['Mia', 'You', 'Leo'],
    ),
    ['narrator', 'You say the rules out loud, one more time.', '你又把规则大声念了一遍。'],
    readAloud('Bend your knees and look ahead.'),
    [
      'narrator',
      'You roll. Past the bikes. Past the bins. The tree comes closer.',
      '你滑起来了。经过自行车，经过垃圾桶，大树越来越近。',
    ],
    [
      'mia',
      "You're doing it! Now stop! Oh. I forgot to teach you that.",
      '你做到了！现在停下来！哎呀，这个我忘了教你。',
    ],
    [
      'narrator',
      'You stop with both arms around the tree. You did not fall.',
      '你双手抱住大树，停了下来。你没有摔倒。',
    ],
    ['Leo', 'Ten points! That was better than falling!', '十分！这比摔跤还精彩！'],
    [
      'mia',
      'And you got to the tree, so the ice cream is on me!',
      '而且你滑到大树了，所以冰淇淋我请！',
    ],
    talk(
      [
        'Tell Mia how it was, and ask her to teach you how to stop.',
        '告诉 Mia 你感觉怎么样，并请她教你怎么停下来。',
      ],
      {
        expected: 'That was fun! Can you teach me how to stop?',
        hint: 'That was ...! Can you teach me ...?',
        ideas: [
          [
            '你的感觉',
            /fun|funny|best|better|great|good|cool|amazing|awesome|exciting|excited|wonderful|fantastic|scary|scared|afraid|terrible|hard|difficult|easy|nice|crazy|fast|happy|nervous|liked?|loved?|enjoy(ed)?|not (so |too |that )?bad|felt|feels?|wow|(it|that|this|i) (is|was|am) (not )?\w+|thought i|super|cool|interesting|hurts?|almost|nearly|died?|dangerous|heart/,
          ],
          [
            '怎么停下来',
            /(how to|how (do|can|should) (i|you)|to|me|i can|can i) (\w+ )?(stop|brake)|stop(ping)?|brakes?/,
          ],
        ],
        unless: /i (will |can |could )?(teach|show) you|i (already )?know how to stop/,
      },
    ),
    [
      'narrator',
      'Somebody claps. It is Mr Johnson. "May I?" he asks, and takes the board.',
      '有人在鼓掌。是 Johnson 老师。他问：“可以吗？”然后拿过滑板。',
    ],
    [
      'narrator',
      'He rolls, jumps, turns in the air and lands on his good foot.',
      '他滑行，起跳，空中转身，用那只没受伤的脚落地。',
    ],
    [
      'Mr Johnson',
      'City champion, thirty years ago. See you in class.',
      '三十年前的全市冠军。课上见。',
    ],
    [
      'narrator',
      "Then Mia's phone rings. It is Zoe, and she is almost crying.",
      '这时 Mia 的手机响了。是 Zoe 打来的，她都快哭了。',
    ],
    ['Zoe', 'Come quickly! Noah sat on Kevin!', '快来！Noah 坐到 Kevin 身上了！'],
  ],
  points: [
    ['expression', 'Let me try again.', '让我再试一次。'],
    ['vocabulary', 'bend your knees', '弯曲膝盖'],
    ['vocabulary', 'look ahead', '看前方'],
    ['expression', 'on me', '我请客'],
    ['expression', 'out loud', '大声地；出声地'],
  ],
  hook: 'A boy sat on a cactus. Who needs help first, Noah or Kevin?',
};
