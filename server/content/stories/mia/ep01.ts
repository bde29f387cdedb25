/*
 * Defines the opening episode as an ordered script of bilingual lines and four exercises, with
 * review phrases and a closing question beside it. The learner first says they are lost, then
 * hears directions, is tested on them, apologizes for being late and thanks Mia. Each step relies
 * on the one before: the directions must precede the listening question, and the late bell must
 * precede the apology. Mia and the narrator are keyed in lower case, while Mr Johnson appears
 * under his display name. The note about table nine sets up the next episode, which explains why
 * the learner must come alone.
 */
import { choose, listen, readAloud, talk, type EpisodeContent } from '../types';

/**
 * The room pattern accepts digits or the word, before or after "room": "room 12", "room no. 12"
 * and "12th classroom" all match. The first idea is broad, since being lost can be told in many
 * ways, and unless narrows it by who is lost. "You are lost" contains "lost" but is also caught by
 * unless. The lookahead in "lost my (?!way)" lets "i lost my way" through while catching "i lost
 * my bag". The wrong listen options each change one word of Mia's directions, "second" to "first"
 * or "left" to "right", so an edit to her line must be carried into all three.
 */
export const EP01: EpisodeContent = {
  title: ['Lost on Day One', '第一天就迷路'],
  script: [
    [
      'narrator',
      "The bell is about to ring, and you still can't find your classroom.",
      '上课铃快响了，你还没找到教室。',
    ],
    [
      'narrator',
      'A girl with an orange skateboard stops in front of you.',
      '一个抱着橙色滑板的女孩停在你面前。',
    ],
    ['mia', 'Hey! You just walked past me three times.', '嘿！你已经从我面前走过三次了。'],
    ['mia', 'Are you lost, or is this your morning run?', '你是迷路了，还是在晨跑？'],
    talk(
      [
        'Tell Mia that you are lost and looking for Room 12.',
        '告诉 Mia 你迷路了，在找 12 号教室。',
      ],
      {
        expected: "I'm lost. I'm looking for Room 12.",
        hint: "I'm lost. I'm looking for ...",
        ideas: [
          [
            '你迷路了，或者找不到教室',
            /lost|no idea where|(try|trying|want|need|have) to (find|get|go)|which (way|floor)|(can|could) not (find|see)|help( me)?|near|which (one|door|room) is|no map|(late for|must be in|have to be in|supposed to be in|should be in)|school is (so|too|very) big|(bring|guide|take|lead) me|go with you|(do|does) (you|anybody|anyone) know (where|the way)|wrong (way|floor|room)|do not know (where|which|the way)|how to (get|go|find)|take me to|i need to (go|get|find)|look(ing)? for|where is|help me find|new here|(show|tell) me (where|the way)|how (can|do) i (get|go)/,
          ],
          [
            '12 号教室',
            /(class ?)?room (number |no\.? ?)?(12|twelve)|(12|twelve)(th)? (class ?)?room/,
          ],
        ],
        unless:
          /(you|she|he|mia|zoe|noah|people) (is|are) (\w+ )?(lost|looking)|(is|are) (\w+ ){1,2}lost|follow me|lost my (?!way)\w+/,
      },
    ),
    [
      'mia',
      'Room 12? Me too! English with Mr Johnson.',
      '12 号教室？我也是！Johnson 老师的英语课。',
    ],
    ['mia', "I'm Mia. Follow me. I know a shortcut.", '我叫 Mia。跟我来，我知道一条近路。'],
    [
      'narrator',
      'The shortcut goes through the kitchen. A cook waves at Mia with a spoon.',
      '这条近路要穿过厨房。一位厨师拿着勺子向 Mia 挥手。',
    ],
    [
      'mia',
      'Up the stairs, past the broken clock, then the second door on the left.',
      '上楼梯，经过那个坏了的钟，左边第二扇门就是。',
    ],
    listen(
      ['Which door is Room 12?', '12 号教室是哪扇门？'],
      ['The second door on the left', 'The first door on the left', 'The second door on the right'],
    ),
    [
      'narrator',
      'The bell rings. The door of Room 12 is already closed.',
      '铃响了。12 号教室的门已经关上了。',
    ],
    [
      'mia',
      "Oh no. That's my third time this week, and it's only Tuesday.",
      '糟了。这是我这周第三次迟到，可今天才星期二。',
    ],
    [
      'mia',
      'You talk to him. He has to be nice to new students.',
      '你去说吧。他总得对新同学客气点。',
    ],
    choose(
      ['You open the door. What do you say to Mr Johnson?', '你推开门。你对 Johnson 老师说什么？'],
      [
        "Sorry I'm late. May I come in?",
        'You started too early, Mr Johnson.',
        "I'm late. Where is my tea?",
      ],
      [
        'When you are late, say sorry first, then ask: "May I come in?"',
        '迟到了先道歉，再问一句 “May I come in?”，既简单又有礼貌。',
      ],
    ),
    ['Mr Johnson', 'Welcome! New students may be late. Once.', '欢迎！新同学可以迟到，只有一次。'],
    ['Mr Johnson', 'Mia, what is your story today?', 'Mia，你今天又有什么故事？'],
    [
      'mia',
      'I was helping a new friend, Mr Johnson. For once, it is true!',
      '我在帮一位新朋友，Johnson 老师。这次总算是真的！',
    ],
    ['narrator', 'You sit down next to Mia and whisper:', '你在 Mia 旁边坐下，小声说：'],
    readAloud('Thank you for showing me the way.'),
    ['narrator', 'A small piece of paper lands on your desk.', '一张小纸条落在你的课桌上。'],
    [
      'narrator',
      'It says: "Lunch. Table nine. Come hungry, and come alone."',
      '上面写着：“午餐。九号桌。空着肚子来，一个人来。”',
    ],
  ],
  points: [
    ['vocabulary', 'shortcut', '近路；捷径'],
    ['expression', "Sorry I'm late.", '抱歉，我迟到了。'],
    ['expression', 'May I come in?', '我可以进来吗？'],
    ['expression', 'for once', '难得有一次'],
  ],
  hook: 'Who sits at table nine, and why must you come alone?',
};
