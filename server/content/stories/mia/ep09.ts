/*
 * Takes Mia from stage fright to applause, with a search for a missing shoe in between. Each
 * question moves the plot on: the learner calms Mia, notes which shoe is gone, asks Noah for it
 * politely and wishes her luck. The idiom "break a leg" is built up in a fixed order: Sophie says
 * it, Mia takes it literally, the narrator explains it, and then the learner reads it aloud.
 * Moving the reading up would have the learner say a phrase that nobody has explained yet. The
 * message from home arrives in the last line, its content comes in the hook, and EP10 begins at
 * the airport.
 */
import { choose, listen, readAloud, talk, type EpisodeContent } from '../types';

/**
 * Encouragement has countless forms, so the pattern is broad and one hit is enough: "do not worry,
 * mia. you can do it" already has two. Some wordings carry their own not, such as "not alone" or
 * "not so bad", because a not in front would otherwise turn the idea round. Breadth also lets in
 * the opposite: "you are the worst" fits "you are the" plus any word, and "do you know your line"
 * contains "you know", so unless has to name both. A new wide wording may need a matching entry
 * there. Left and right must agree in Sophie's line, the first option and the narrator's "A left
 * one."
 */
export const EP09: EpisodeContent = {
  title: ['The Magic Shoe', '魔法鞋'],
  script: [
    [
      'narrator',
      'The school hall is full. The show starts in ten minutes.',
      '学校礼堂坐满了人。演出十分钟后开始。',
    ],
    [
      'narrator',
      'Backstage, Mia is sitting in a costume box. You only see her hat.',
      '后台，Mia 坐在戏服箱子里，你只看得见她的帽子。',
    ],
    [
      'mia',
      "I can't do this. I forgot my first line. I forgot my name!",
      '我不行。我忘了第一句台词。我连自己的名字都忘了！',
    ],
    talk(
      [
        'Mia is nervous. Say something to make her feel better.',
        'Mia 很紧张。说点什么让她好受些。',
      ],
      {
        expected: "Don't worry, Mia. You can do it!",
        hint: "Don't worry. You ...",
        ideas: [
          [
            '鼓励她',
            /(do not|no need to) (worry|be (\w+ )?(nervous|afraid|scared|worried|sad)|panic|give up)|no worries|you (can|will|could) (\w+ )?(do|make|remember|handle|manage)|you have got this|you got this|you (will|are going to) (\w+ )?be (\w+ )?(great|good|fine|ok|okay|amazing|wonderful|perfect|brilliant|fantastic|awesome|all right|alright)|you (\w+ )?(know|practi[sc]ed|remember|learned|worked)|you are (\w+ )?(great|good|ready|amazing|brilliant|brave|strong|wonderful|fantastic|the best|awesome|best|star|talented|excellent|perfect)|(everything|it|all) (will|is going to) be (\w+ )?(great|good|fine|ok|okay|all right|alright|perfect)|believe in|trust (you|yourself)|relax|breathe?|deep breath|take it easy|(i|we) (am|are|will be) (\w+ )?(here|with you|behind you|proud)|(i|we) (\w+ )?(help|support) you|good luck|break a leg|come on|cheer up|smile|enjoy|here (for|to support) you|(be|just be) (\w+ )?(brave|strong|confident|happy|yourself)|sure you|it is (\w+ )?(easy|ok|okay)|not think|(everyone|everybody|we all) (\w+ )?makes? mistakes|not (\w+ ){0,2}(problem|bad|big)|you have (\w+ ){1,3}(voice|talent|friends|time|us|me)|you are (\w+ )?(girl|hero|friend|winner)|you are the \w+|hug|hold my hand|drink|rest|it is (only|just)|you will not (\w+ )?(forget|fail|fall|be alone)|not (matter|alone|hard|difficult|a problem)|no problem|(i|we) (can|will|could) (\w+ ){0,2}(tell|remind|show|hold|sit|wait)|(close|shut) your eyes|count to|think of|imagine|you (were|are|look|looked|did|do|sing|act|play|dance) (\w+ )?(well|good|great|amazing|beautiful|cool|perfect)|(everyone|everybody|we all|i) (\w+ )?(love|loves|like|likes) (you|your (acting|voice|show|play|performance|costume))|have fun|calm|people will (still )?love|i will (\w+ ){0,3}(help|stand|stay|whisper|tell|be there|watch)|next to you|look at me|(everyone|everybody|people) forgets?|it is (ok|okay|normal|all right|alright)/,
          ],
        ],
        unless:
          /laugh|(where|when|who|why) (is|are|do|did)|you are the (worst|last)|do you (know|remember)|should be (nervous|afraid)|(is|am|are) not (okay|ok|ready|good)|better than you/,
      },
    ),
    [
      'mia',
      'Okay. Breathe in. Breathe out. I remember my name. It is short.',
      '好吧。吸气，呼气。我想起我的名字了，挺短的。',
    ],
    [
      'sophie',
      'Darlings, we have a problem. One magic shoe is missing.',
      '亲爱的们，我们有麻烦了。少了一只魔法鞋。',
    ],
    [
      'sophie',
      'I have the right one here. The left one is gone.',
      '右脚的在我这儿，左脚的不见了。',
    ],
    listen(
      ['Which shoe is missing?', '哪只鞋不见了？'],
      ['The left one', 'The right one', 'Both shoes'],
    ),
    [
      'narrator',
      'You look everywhere. In a dark corner, you find Noah with a watering can.',
      '你到处找。在一个黑暗的角落里，你发现 Noah 拿着浇水壶。',
    ],
    [
      'Noah',
      'Kevin wanted to see the show. He needed a chair.',
      'Kevin 想看演出。它需要一把椅子。',
    ],
    [
      'narrator',
      'The cactus is sitting in a golden shoe. A left one.',
      '仙人掌坐在一只金色的鞋子里。左脚的。',
    ],
    choose(
      ['You need the shoe. How do you ask Noah politely?', '你需要那只鞋。怎样礼貌地向 Noah 要？'],
      [
        'Could I have the shoe, please?',
        'Give me the shoe, and hurry up.',
        'Could you have the shoe, please?',
      ],
      [
        '"Could I have ..., please?" is a polite way to ask for something.',
        '向别人要东西，说 “Could I have ..., please?” 最礼貌。换成 “Could you have”，意思就变了。',
      ],
    ),
    ['Noah', 'Sorry, Kevin. The show must go on.', '抱歉了，Kevin。演出必须继续。'],
    ['sophie', 'Beautiful! Now go, Mia. Break a leg!', '漂亮！去吧，Mia。祝你“摔断腿”！'],
    ['mia', 'Break a leg? But I need both!', '把腿摔断？可我两条腿都要用啊！'],
    [
      'narrator',
      'In the theater, "break a leg" means "good luck". So you say it, too.',
      '在剧院里，“break a leg” 的意思是“祝你好运”。于是你也说了一句。',
    ],
    readAloud('Break a leg, Mia! You can do it!'),
    [
      'narrator',
      'The curtain opens. Mia walks out and falls over her own magic shoes.',
      '幕布拉开。Mia 走出去，被自己的魔法鞋绊倒了。',
    ],
    ['Leo', 'Ten points!', '十分！'],
    [
      'narrator',
      'Everybody laughs. Mia smiles, takes a bow, and remembers every word.',
      '全场大笑。Mia 微笑着鞠了一躬，然后每句台词都想起来了。',
    ],
    [
      'narrator',
      'At the end, the whole hall stands up and claps. Mia pulls you onto the stage.',
      '演出结束，全场起立鼓掌。Mia 把你拉上了舞台。',
    ],
    [
      'narrator',
      'Then your phone lights up. It is a message from home.',
      '这时你的手机亮了。是家里发来的消息。',
    ],
  ],
  points: [
    ['slang', 'break a leg', '祝你好运（对要上台的人说）'],
    ['vocabulary', 'missing', '不见了的；丢失的'],
    ['expression', 'The show must go on.', '演出必须继续；再难也要坚持下去。'],
    ['expression', 'takes a bow', '鞠躬致谢（take a bow）'],
  ],
  hook: '"Your flight home is on Saturday," says the message. How do you tell Mia?',
};
