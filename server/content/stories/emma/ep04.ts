/*
 * Closes the story's pitch as bilingual script data, using the same four kinds of exercise as the
 * episodes before it. The scenes depend on one another in order: Emma loses her voice, so the
 * learner must agree to present; Dan promises to handle the slides; then the power cut takes the
 * slides away and leaves only the story. Emma has no spoken line of her own here, because the
 * narrator quotes her written notes instead. Her final note and Mrs Murphy's last request change
 * the learner's position and lead into the hook about London.
 */
import { choose, listen, readAloud, talk, type EpisodeContent } from '../types';

/**
 * The talk task has two halves, agreeing and asking Dan, with one idea for each. In the expected
 * answer "okay" or "i will" meets the first and "help" the second. Both words also turn up in
 * wrong answers: "i will help dan" matches both ideas although it offers help rather than asking
 * for it, and "help dan" in unless catches it. A refusal such as "i will not" would likewise match
 * "i will", so unless lists it too. The listen options include "Twelve minutes" because it sounds
 * close to "Twenty". The narrator line before readAloud ends in a colon and introduces that
 * sentence, so the two must stay together.
 */
export const EP04: EpisodeContent = {
  title: ['When the Chips Are Down', '关键时刻'],
  script: [
    [
      'narrator',
      'Friday, five to ten. The slides are ready. Steve is on the windowsill.',
      '星期五，九点五十五分。幻灯片准备好了，Steve 站在窗台上。',
    ],
    [
      'narrator',
      'Emma opens her mouth to wish you good morning. No sound comes out.',
      'Emma 张开嘴想说早上好，却发不出声音。',
    ],
    [
      'Dan',
      "She's lost her voice! She practiced the presentation all night.",
      '她失声了！她练了一整晚的演讲。',
    ],
    [
      'narrator',
      'Emma writes two words on a piece of paper: "You present."',
      'Emma 在纸上写下几个字：“你来讲。”',
    ],
    talk(
      ['Agree to give the presentation, and ask Dan to help you.', '答应来做演讲，并请 Dan 帮你。'],
      {
        expected: "Okay, I'll do it. Dan, can you help me with the slides?",
        hint: "Okay, I'll ... Dan, can you ...?",
        ideas: [
          [
            '答应来讲',
            /i (will|can|am going to|would love to|would like to|want to|am ready|accept|agree)( \w+)? (do|try|give|present|take|speak|make|handle|go|it)|i (will|can|am ready|agree|accept)|let me (do|try|give|present)|i would (love|like) to|let us do|ok|okay|yes|sure|of course|no problem|all right|alright|fine|with pleasure|my best|leave it to me/,
          ],
          [
            '请 Dan 帮忙',
            /help(ing)?|(can|could|would|will) you (\w+ )?(\w+ )?(show|do|take care|run|handle|control|change|click|support|assist|look after|be|stay|stand|give|prepare|check|hold|turn|start|open the slides|join|share)|give me a hand|(need|want) (you|your|dan)|assist(ance)?|support|do me a favou?r|please (\w+ )?(stay|stand|come|be|join|take care|run|handle|show|do|change)/,
          ],
        ],
        unless: /help (dan|emma|her|him)|dan (will|can) (do|present)|i (can|will) not/,
      },
    ),
    [
      'Dan',
      "Sure, I've got your back. I'll take care of the slides.",
      '没问题，有我支持你。幻灯片交给我。',
    ],
    [
      'Mrs Murphy',
      'Good morning. I have twenty minutes and a train to catch.',
      '早上好。我只有二十分钟，还要赶火车。',
    ],
    listen(
      ['How much time does Mrs Murphy have?', 'Murphy 太太有多少时间？'],
      ['Twenty minutes', 'Twelve minutes', 'Thirty minutes'],
    ),
    [
      'narrator',
      'You press the button. The screen goes black. So does the whole building.',
      '你按下按钮。屏幕黑了，整栋楼也黑了。',
    ],
    [
      'Dan',
      "It's a power outage! I can't take care of the slides. There are no slides!",
      '停电了！幻灯片我管不了了，根本没有幻灯片了！',
    ],
    choose(
      [
        'Mrs Murphy stands up. How do you keep her in the room?',
        'Murphy 太太站了起来。怎样把她留住？',
      ],
      [
        "Please stay. We don't need slides for this story.",
        'Please go. We need slides for this story.',
        "It's not my fault. Talk to the power company.",
      ],
      [
        'When something goes wrong, say what still works, not who is to blame.',
        '出了问题，别急着撇清责任，告诉对方事情照样能办成。',
      ],
    ),
    [
      'narrator',
      'In the dark, you open a bag of chips. Crunch! Nobody moves.',
      '黑暗中，你打开一袋薯片。咔嚓！没有人动。',
    ],
    [
      'narrator',
      'You tell them about a sad potato who stops a whole city with one sound.',
      '你讲起一个伤心的土豆，它用一个声音让整座城市停了下来。',
    ],
    [
      'narrator',
      'Everybody takes a break. They share a bag. And the potato smiles at last.',
      '所有人都歇了一会儿，一起分享一袋薯片。土豆终于笑了。',
    ],
    [
      'narrator',
      '"When the chips are down" means "when things get difficult". So you end with this:',
      '“When the chips are down” 意思是“到了艰难的时刻”。于是你这样收尾：',
    ],
    readAloud('When the chips are down, open a bag.'),
    [
      'narrator',
      'Silence. Then somebody blows her nose. It is Mrs Murphy.',
      '一片寂静。接着有人擤了擤鼻子。是 Murphy 太太。',
    ],
    ['Mrs Murphy', 'He would have loved it. We have a deal.', '他一定会喜欢的。就这么定了。'],
    [
      'narrator',
      'The lights come back on. Emma is dancing on a chair without a sound.',
      '灯又亮了。Emma 正站在椅子上无声地跳舞。',
    ],
    [
      'narrator',
      'She holds up a new piece of paper: "You are not an intern anymore!"',
      '她举起一张新的纸：“你不再是实习生了！”',
    ],
    [
      'Mrs Murphy',
      "Just one more thing. We're opening in London, and I need the potato kid there.",
      '还有一件事。我们要在伦敦开业，我需要那个“土豆实习生”过去。',
    ],
  ],
  points: [
    ['expression', "I've got your back.", '有我支持你。'],
    ['expression', 'take care of', '负责；照料'],
    ['vocabulary', 'power outage', '停电'],
    ['expression', 'When the chips are down', '到了关键（艰难）的时刻'],
    ['expression', 'We have a deal.', '一言为定；成交。'],
  ],
  hook: 'London, on Monday morning! And why is there a pigeon in your suitcase?',
};
