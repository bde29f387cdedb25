/*
 * Three talks between a seller and a customer, as data for the scene player: dinner in a
 * restaurant, a shoe return and a market stall. An answer that misses `hears` first gets a request
 * to repeat along with the step's `example`; once that example has been shown, another miss moves
 * on to the next step, so a narrow pattern can't hold a learner for good. Freshness is judged by
 * the line, so an `example` shouldn't be used twice within a scene. Text that `isChinese` accepts
 * doesn't count as an answer, even where a pattern would match it.
 */
import type { Scene } from './scene';

export const DINNER: Scene = {
  steps: [
    {
      say: ['Good evening and welcome! Have you booked a table?', '晚上好，欢迎光临！您订位了吗？'],
      hears:
        /table|two|book|reserv|yes|no|people|one|three|four|name|call|for me|alone|i have|i did|sorry/i,
      reply: [
        'You are lucky, the table by the window is free. Here is the menu.',
        '您运气真好，靠窗的桌子空着。这是菜单。',
      ],
      example: 'A table for two, please.',
    },
    {
      say: ['What would you like to drink?', '您想喝点什么？'],
      hears:
        /water|juice|tea|coffee|wine|cola|coke|lemonade|drink|milk|nothing|beer|cold|what do you have|hot|sprite|soda|same/i,
      reply: ['Coming right up.', '马上就来。'],
      example: "I'd like some water, please.",
    },
    {
      say: ['Is there anything you cannot eat?', '您有什么忌口吗？'],
      hears:
        /nut|allerg|no|meat|fish|milk|egg|spicy|eat|vegetarian|vegan|seafood|n't|fine|pork|beef|everything|anything/i,
      reply: [
        "Thank you for telling me. I'll let the kitchen know.",
        '谢谢您告诉我，我会通知厨房。',
      ],
      example: "I'm allergic to nuts.",
    },
    {
      say: [
        "Today's special is tomato soup and fresh pasta with mushrooms. What can I bring you?",
        '今日特选是番茄汤和蘑菇鲜意面。您想点什么？',
      ],
      hears:
        /soup|pasta|pizza|special|salad|chicken|fish|steak|noodle|rice|mushroom|same|have|like|vegetable|surprise|spaghetti|burger|that|both|recommend|beef|sandwich/i,
      reply: ['An excellent choice. The cook will sing.', '选得真好。厨师要高兴得唱歌了。'],
      example: "I'll have the pasta, please.",
    },
    {
      say: [
        'I am terribly sorry, but the mushrooms have just run out. What would you like instead?',
        '非常抱歉，蘑菇刚好用完了。您想换成什么？',
      ],
      hears:
        /\b(soup|pizza|salad|chicken|fish|steak|cheese|tomato|vegetable|instead|recommend|without|menu)\b/i,
      reply: ['That is even better, between you and me.', '悄悄告诉您，那个更好吃。'],
      example: 'Could I have it with tomatoes instead?',
      isHard: true,
    },
    {
      say: ['How is everything? Is the food to your liking?', '一切都好吗？菜合您的口味吗？'],
      hears:
        /good|great|delicious|nice|cold|salty|hot|love|fine|tasty|bad|spicy|yes|no|salt|wonderful|amazing|perfect|sweet|best|like|excellent/i,
      reply: ['I will tell the kitchen.', '我会转告厨房。'],
      example: "It's delicious, thank you.",
    },
    {
      say: [
        'May I tempt you with a dessert, or would you like the bill?',
        '要不要来份甜点？还是买单？',
      ],
      hears:
        /dessert|cake|ice|bill|check|pay|full|no|yes|tiramisu|coffee|chocolate|done|menu|espresso|sweet|fruit|tea|pudding/i,
      reply: ['Of course, one moment.', '当然，请稍等。'],
      example: 'Just the bill, please.',
    },
  ],
  asked: [
    [
      /recommend|special|what(?:'s| is) good/i,
      [
        "I'd have the pasta. My grandmother cries when she eats it. Happy tears!",
        '我会点意面。我奶奶吃了都会哭。是高兴的眼泪！',
      ],
    ],
    [
      /how much|price|cost/i,
      ['The pasta is twelve pounds, the soup is six.', '意面十二英镑，汤六英镑。'],
    ],
    [
      /nuts?|allerg/i,
      [
        'The soup and the pasta have no nuts. The cake has almonds, so be careful!',
        '汤和意面不含坚果。蛋糕里有杏仁，要小心！',
      ],
    ],
    [/toilet|bathroom|restroom/i, ['At the back, next to the big plant.', '在后面，大盆栽旁边。']],
    [/(?:credit )?card|cash|pay/i, ['Card or cash, both are fine.', '刷卡或现金都可以。']],
  ],
  end: ['Thank you for coming, and good night! Ciao!', '感谢光临，晚安！Ciao！'],
};

export const SHOES: Scene = {
  steps: [
    {
      say: [
        'Hello! Is everything all right with the shoes you bought?',
        '您好！您买的鞋有什么问题吗？',
      ],
      hears:
        /small|tight|size|big|return|change|exchange|shoes|hurt|no|fit|hole|colou?r|broken|feet|large|money|wrong|they/i,
      reply: ['Oh no, tight shoes ruin every run.', '哎呀，鞋紧了跑步可难受。'],
      example: 'These shoes are too small. I want to change them.',
    },
    {
      say: ['Do you have the receipt with you?', '您带小票了吗？'],
      hears: /yes|here|receipt|no|lost|have|phone|bag|sure|of course|threw|it is|it's|i do|home/i,
      reply: ['Thank you, that makes it easy.', '谢谢，这就好办了。'],
      example: 'Yes, here it is.',
    },
    {
      say: ['Which size do you need?', '您需要多大码？'],
      hears: /\d|size|bigger|larger|forty|thirty|nine|eight|seven|ten|half|n't know|small/i,
      reply: ['Let me check the back room.', '我去库房看看。'],
      example: 'I need a bigger one, size 42.',
    },
    {
      say: [
        'I have your size in green and grey, but blue is sold out. Which colour would you like?',
        '您的尺码有绿色和灰色，蓝色卖完了。您想要哪种颜色？',
      ],
      hears:
        /green|gr[ea]y|blue|black|wait|money|colou?r|other|white|red|brown|pink|yellow|either|mind/i,
      reply: ['They look fast even in the box.', '装在盒子里都显得跑得快。'],
      example: "I'll take the grey ones.",
    },
    {
      say: [
        'The new ones cost five pounds more. How do you feel about that?',
        '新的这双贵五英镑。您觉得怎么样？',
      ],
      hears: /ok|fine|expensive|discount|pay|no|same|price|why|free|cheap/i,
      reply: [
        'You know what? I will give them to you for the same price.',
        '这样吧，按原来的价格给您。',
      ],
      example: 'Could I have them for the same price?',
      isHard: true,
    },
    {
      say: ['Would you like to try them on?', '您想试穿一下吗？'],
      hears: /yes|no|try|sure|fit|please|ok|hurry|love to|look|of course|thanks|i would/i,
      reply: ['Walk up and down a little. Jump, if you like!', '来回走走。想跳也行！'],
      example: 'Yes, please. Can I try both?',
    },
  ],
  asked: [
    [
      /money back|refund/i,
      ['Yes, you can have your money back within thirty days.', '可以，三十天内可以退款。'],
    ],
    [/how much|price/i, ['They are fifty-five pounds.', '五十五英镑。']],
    [/when|blue/i, ['The blue ones come back next Friday.', '蓝色的下周五到货。']],
  ],
  end: ['Enjoy your new shoes. May every road be flat!', '祝您穿得舒服。愿每条路都平坦！'],
};

/**
 * The prices are fixed text, not computed: four pounds a kilo times the two kilos of the example
 * makes the eight pounds of the fourth step, and haggling brings it to seven. If one changes, the
 * others have to follow. "They smell great! How much are they?" fits the first step and is a
 * question too, so the partner names the price per kilo and goes on to the amount. With that line
 * used up, "How much?" at the eight-pound step finds no fresh `asked` line and gets the
 * seven-pound reply. The hard question about the cheaper stall accepts any word of four
 * characters.
 */
export const MARKET: Scene = {
  steps: [
    {
      say: [
        'Morning! Come and smell these apples. I picked them at five o’clock today.',
        '早上好！来闻闻这些苹果，今天五点刚摘的。',
      ],
      hears:
        /smell|apple|good|fresh|nice|morning|hello|how much|want|like|delicious|sweet|wow|pears?|beautiful|lovely|great|red|do you have/i,
      reply: ['That smell is autumn, my friend.', '这就是秋天的味道，朋友。'],
      example: 'They smell great! How much are they?',
    },
    {
      say: ['How many kilos would you like?', '您要几公斤？'],
      hears: /one|two|three|four|five|half|kilo|\d|bag|ten|six|few|some|little|eight/i,
      reply: ['I will choose the prettiest ones for you.', '我给您挑最漂亮的。'],
      example: 'Two kilos, please.',
    },
    {
      say: ['Is it for you, or for the whole family?', '是您自己吃，还是全家吃？'],
      hears:
        /family|four|me|mother|children|kids|parents|friend|myself|both|whole|wife|husband|cake|party|grandm|everybody|son|daughter|us/i,
      reply: ['Then you will need some pears as well.', '那您还需要一些梨。'],
      example: "It's for my family. We are four people.",
    },
    {
      say: ['That makes eight pounds.', '一共八英镑。'],
      hears:
        /expensive|cheap|less|discount|seven|six|price|ok|here|pay|lower|much|five|deal|fine|great|good|card|cash|all right|money/i,
      reply: [
        'Seven, because you said it so nicely. But do not tell the others!',
        '看您说得这么客气，七英镑吧。可别告诉别人！',
      ],
      example: "That's a bit expensive. Can you make it six?",
    },
    {
      say: [
        'The man over there sells apples for half the price. Why should you buy mine?',
        '那边那个人的苹果便宜一半。您为什么要买我的呢？',
      ],
      hears: /\w{4,}/,
      reply: ['Ha! You should stand here and sell them for me.', '哈！您应该站到这儿替我卖。'],
      example: 'Because yours are fresher.',
      isHard: true,
    },
    {
      say: ['Do you need a bag?', '需要袋子吗？'],
      hears: /yes|no|bag|have|own|thank|please|brought|paper|fine|sure|one|it's ok|i do/i,
      reply: ['Good. The heavy ones go at the bottom.', '好。重的放在下面。'],
      example: 'No, thanks. I have my own bag.',
    },
  ],
  asked: [
    [
      /where.*from|grow|farm/i,
      ['From my own farm, ten miles up the road.', '我自己农场的，沿这条路走十英里。'],
    ],
    [/how much/i, ['Four pounds a kilo, and worth every penny.', '一公斤四英镑，每分钱都值。']],
    [/sweet|taste|try/i, ['Here, take a bite! Sweet as honey.', '来，咬一口！像蜜一样甜。']],
  ],
  end: [
    'Thank you! Eat one on the way home. Everybody does.',
    '谢谢！回家路上先吃一个，大家都这样。',
  ],
};
