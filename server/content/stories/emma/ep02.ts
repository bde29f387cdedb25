/*
 * Holds one episode as plain data: an ordered script in which tuples of speaker, English line and
 * Chinese line alternate with the results of four exercise helpers. Nothing runs here beyond those
 * helper calls, made once when the module loads. Array order is the plot: the Friday deadline
 * comes before the question about it, and the pigeon scene comes before the learner is asked to
 * pitch an ad built on it. The phrases in points are taken from the script, so rewording a line
 * can orphan its entry. The hook picks up the closing lines, where the email reaches the client.
 */
import { choose, listen, readAloud, talk, type EpisodeContent } from '../types';

/**
 * The talk patterns have no i flag and spell out "let us", so they fit lower-case text with
 * contractions expanded. Each idea covers one half of the pitch, and one alternative is enough for
 * a match: in the expected answer "opens" meets the first and "stops" the second. The unless
 * pattern lists wordings that use the same words for another meaning: "he opens a bag and they
 * stop eating" matches both ideas, but "stop eating" also matches unless. In listen and choose the
 * fitting option is the first entry. Emma's next line praises a snack that stops people, so it
 * suits only a pitch with both ideas.
 */
export const EP02: EpisodeContent = {
  title: ['Steve from Accounts', '财务部的 Steve'],
  script: [
    [
      'narrator',
      'You put the potato on the table. Mrs Murphy smiles for half a second.',
      '你把土豆放到桌上。Murphy 太太笑了半秒钟。',
    ],
    [
      'Mrs Murphy',
      "Young people don't buy my chips. I need a new ad by Friday.",
      '年轻人不买我的薯片。星期五之前，我要一支新广告。',
    ],
    [
      'Mrs Murphy',
      "If it's boring, I'm leaving. And I want the potato kid on the team.",
      '要是无聊，我就换公司。还有，我要那个“土豆实习生”加入。',
    ],
    listen(
      ['When does Mrs Murphy need the new ad?', 'Murphy 太太什么时候要新广告？'],
      ['By Friday', 'By Monday', 'By Sunday'],
    ),
    [
      'narrator',
      'It is Tuesday afternoon. Forty ideas hang on the wall. All of them are bad.',
      '星期二下午。墙上贴着四十个点子，没有一个好的。',
    ],
    [
      'Dan',
      'What about a singing potato? Everybody loves a singing potato!',
      '会唱歌的土豆怎么样？人人都爱会唱歌的土豆！',
    ],
    choose(
      ['You disagree with Dan. How do you say it politely?', '你不同意 Dan 的想法。怎样礼貌地说？'],
      [
        "I see your point, but it's been done before.",
        'I see your point, and I completely agree.',
        "You clearly don't know anything about ads.",
      ],
      [
        '"I see your point, but ..." shows respect before you disagree.',
        '先说 “I see your point”，表示理解对方，再用 but 说出不同意见。',
      ],
    ),
    [
      'emma',
      'No singing, no dancing. Come on, people, think outside the box!',
      '不要唱歌，不要跳舞。来吧，各位，跳出框框想一想！',
    ],
    [
      'narrator',
      'A pigeon lands on the windowsill and walks in like a boss.',
      '一只鸽子落在窗台上，像老板一样大摇大摆走了进来。',
    ],
    [
      'emma',
      "That's Steve from Accounts. He comes every day at four.",
      '那是财务部的 Steve。它每天四点来。',
    ],
    [
      'narrator',
      'Steve looks at a bag of chips. He opens it with his beak. Crunch!',
      'Steve 看了看一袋薯片，用嘴一啄就打开了。咔嚓！',
    ],
    [
      'narrator',
      'Everybody stops working. Nobody says a word. Everybody wants a chip.',
      '所有人都停下了手里的活。没人说话，人人都想来一片。',
    ],
    ['narrator', 'And there it is: your idea.', '就这样，你的点子来了。'],
    talk(
      [
        'Suggest your ad: somebody opens a bag of chips, and everybody stops working.',
        '说出你的广告创意：有人打开一袋薯片，所有人都停下了工作。',
      ],
      {
        expected: 'Somebody opens a bag of chips, and the whole office stops working.',
        hint: 'Somebody opens ..., and everybody ...',
        ideas: [
          ['打开薯片', /open(s|ed|ing)?|chips?|crisps?|crunch(es|ing|y)?|bag|eat(s|ing)?|bite(s)?/],
          [
            '所有人都停下来',
            /stop(s|ped|ping)?|(take|takes|have|has|taking) a break|freez(e|es|ing)|frozen|paus(e|es|ing)|(puts?|putting) down|not (want to )?work(ing)?|no ?(one|body) (is |was |can |wants to |even )?(works?|working|moves?|talks?|speaks?)|(goes|go|is|are|becomes?|gets?) (\w+ )?(quiet|silent|still)|silence|still|forgets? (about )?(the |their )?(work|job)|leaves? (the |their )?(work|desks?)/,
          ],
        ],
        unless:
          /(should|could|let us|please|can we) (\w+ )?stop|stop(s)? (selling|eating|making)|work(s)? (harder|faster)|(nobody|no one) opens/,
      },
    ),
    [
      'emma',
      'A snack that stops a whole city. I love it! Steve, you get a raise.',
      '一种能让整座城市停下来的零食。我喜欢！Steve，给你加薪。',
    ],
    [
      'Dan',
      'Will the client like it? She looks like she never takes a break.',
      '客户会喜欢吗？她看起来像是从不休息的人。',
    ],
    readAloud('I think it is worth a try.'),
    [
      'emma',
      'Good. Write it up tonight and send it to me. Only to me.',
      '好。今晚写出来发给我。只发给我。',
    ],
    [
      'narrator',
      'At midnight, the email is finished. It is funny, honest and a little rude.',
      '半夜，邮件写好了。它风趣、坦率，还有一点点无礼。',
    ],
    [
      'narrator',
      'You press "Send". Only then do you read the first line.',
      '你按下“发送”。这时你才看到第一行。',
    ],
    [
      'narrator',
      'To: Emma, Dan, everybody in the office. And Mrs Murphy.',
      '收件人：Emma、Dan、办公室全体同事。还有 Murphy 太太。',
    ],
  ],
  points: [
    ['expression', 'I see your point', '我明白你的意思'],
    ['expression', 'think outside the box', '跳出框框思考；打破常规'],
    ['expression', 'worth a try', '值得一试'],
    ['vocabulary', 'raise', '加薪（美式英语）'],
    ['expression', 'write it up', '把它整理成文'],
  ],
  hook: 'What did you write about the client? And does she read her email at midnight?',
};
