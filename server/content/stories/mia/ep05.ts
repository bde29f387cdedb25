/*
 * Tells one episode as a straight list of lines and questions, from the library where Mia borrows
 * notes to the empty place behind the dictionaries. Spoken lines are plain tuples, while the four
 * helpers build objects with a type field, and that field is what isSpoken looks for to tell them
 * apart. The list has no branches, so the line after a question has to fit whatever the learner
 * answered: "Good tip!" names no particular tip. Questions lean on what was said just before them,
 * and the points take their wording from the script, so moving or rewording a line can break
 * either.
 */
import { choose, listen, readAloud, talk, type EpisodeContent } from '../types';

export const EP05: EpisodeContent = {
  title: ['Forty-Two Dragons', '四十二条龙'],
  script: [
    [
      'narrator',
      'The library. Behind the old dictionaries hides a little cactus.',
      '图书馆。一盆小仙人掌藏在旧词典后面。',
    ],
    [
      'mia',
      'Nobody opens those. He is safe here until the party.',
      '没人会翻那些书。派对之前，它在这儿很安全。',
    ],
    ['Ms Lee', 'Quiet, please. People are studying.', '请安静。大家在学习。'],
    [
      'narrator',
      "So are you. Tomorrow is the history exam, and Mia's notes are full of dragons.",
      '你们也是。明天考历史，而 Mia 的笔记本里画满了龙。',
    ],
    [
      'mia',
      'Can I borrow your notes? I only have dragons.',
      '能借我看看你的笔记吗？我这儿只有龙。',
    ],
    choose(
      ['You want to help Mia. What do you say?', '你想帮 Mia。你怎么说？'],
      [
        'Sure, I can lend you my notes.',
        'Sure, I can borrow you my notes.',
        'Sure, I can lend my notes from you.',
      ],
      [
        'You lend something to a friend. The friend borrows it from you.',
        '借出去用 lend，借进来用 borrow。把笔记借给 Mia，就是 “lend you my notes”。',
      ],
    ),
    [
      'mia',
      "You saved my life! But there are forty-two dates. I can't learn them all.",
      '你救了我的命！可是有四十二个年份，我背不下来。',
    ],
    talk(
      [
        'Give Mia a tip: how can she remember the dates?',
        '给 Mia 出个主意：怎样才能记住这些年份？',
      ],
      {
        expected: 'You can draw a picture for every date.',
        hint: 'You can ... / Try to ...',
        ideas: [
          [
            '一个记忆方法',
            /draw(ing|s)?|(flash)?cards?|learn(ing)?|at (a|one|the same) time|(you (can|could|should|may|need to)|try|why not|let us) (\w+ ){1,6}(dates?|them|years)|look(ing)? at|think(ing)? about|review(ing)?|cop(y|ying)|count(ing)?|questions?|(remember|learn) (\w+ )?(one|two|three|four|five|ten|a few|some|\d+)|memori[sz]e|pictures?|(make|making|add|adding|use|using|put|putting|imagine) (\w+ ){0,2}dragons?|writ(e|ing)|(?<!my )notes?|lists?|read(ing)?|say(ing)?|sing(ing)?|songs?|stor(y|ies)|repeat(ing)?|again|practi[sc](e|ing)|games?|quiz(zes)?|test (you|me|each|yourself)|ask (you|me|each)|colou?rs?|rhymes?|sleep|break|step by step|one by one|(every|each) day|small(er)? (parts|groups)|parts|groups|study (together|with)|together|jokes?|numbers?|imagin(e|ing)|think of|connect|link|apps?|phone|record|listen(ing)?|teach|rap|music|poems?|loud|aloud|first|start with|important|timeline|tables?|charts?|wall|map|order|letters?|movies?|films?|videos?|places?|events?|sentences?|funny|tricks?/,
          ],
        ],
        unless:
          /i (\w+ )?(like|love|hate) your|the answers|you can forget|you are|(teach|show) me|thanks?|sorry|i (will|want|was|am|say|said)/,
      },
    ),
    [
      'mia',
      "Good tip! And I'll add a dragon to every date. Dragons make everything easier.",
      '好主意！我再给每个年份配一条龙。有了龙，什么都更容易。',
    ],
    [
      'narrator',
      'One hour later, there are forty-two dates and forty-two dragons.',
      '一小时后，四十二个年份，四十二条龙。',
    ],
    [
      'narrator',
      'Then a cat cries loudly. It comes from your bag. Mia put her phone in there!',
      '这时传来响亮的猫叫声，是从你包里发出来的。Mia 把手机放进去了！',
    ],
    ['Ms Lee', 'Is there a cat in my library?', '我的图书馆里有猫吗？'],
    readAloud("I'm sorry. I'll turn it off right away."),
    [
      'Ms Lee',
      'Thank you. And today we close at six, not at eight.',
      '谢谢。还有，今天我们六点关门，不是八点。',
    ],
    listen(
      ['When does the library close today?', '图书馆今天几点关门？'],
      ["At six o'clock", "At eight o'clock", "At ten o'clock"],
    ),
    [
      'narrator',
      'On Friday, Mia runs out of the exam with both arms in the air.',
      '星期五，Mia 高举双手冲出考场。',
    ],
    [
      'mia',
      'I knew every date! I even drew a dragon for Mr Johnson!',
      '每个年份我都记得！我还给 Johnson 老师画了条龙！',
    ],
    [
      'mia',
      "Now let's pick up the cactus. The party starts in two hours.",
      '现在去拿仙人掌吧。派对两小时后就开始了。',
    ],
    [
      'narrator',
      'You look behind the dictionaries. There is only a little sand.',
      '你们往词典后面一看。那里只剩一点沙子。',
    ],
  ],
  points: [
    ['vocabulary', 'lend', '借给（别人）'],
    ['vocabulary', 'borrow', '（向别人）借'],
    ['expression', 'turn it off', '把它关掉'],
    ['expression', 'right away', '马上'],
    ['expression', 'pick up', '去取；去接'],
  ],
  hook: 'The party starts in two hours, and the gift is gone. Who takes a cactus?',
};
