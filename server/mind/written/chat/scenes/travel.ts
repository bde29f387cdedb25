/*
 * Holds three role-play conversations for travellers as plain data, with no logic of its own. Each
 * step pairs a spoken line in English and Chinese with a pattern for the answers it accepts, a
 * fixed reply and an example answer. Later steps build on what earlier ones said, so their order
 * is part of the content. Beside the steps, asked matches the learner's own questions to set
 * answers, and end closes the scene. A reply has to fit whatever its hears lets through. No
 * pattern has the g flag, so testing one repeatedly gives the same result.
 */
import type { Scene } from './scene';

/**
 * The bare-place branch of the first pattern takes one or two words and an optional full stop or
 * exclamation mark: "London." and "New York" pass through it, "New York City" does not. For the
 * bags, \d stands between word boundaries, so "2" matches and a bare "12" does not. Gate 12 is
 * named in the last reply and under asked, and boarding at half past two has to stay before the
 * departure at three. A question can fit two asked entries, as "When do we eat?" fits time and
 * food, so the order decides for a reader that takes the first match.
 */
export const AIRPORT: Scene = {
  steps: [
    {
      say: [
        'Good afternoon! Where are you flying today, and may I see your passport?',
        '下午好！您今天飞往哪里？请出示护照。',
      ],
      hears: /\bto \w+|passport|here|england|fly|^[a-z]+(?: [a-z]+)?[.!]?$|going/i,
      reply: ['A lovely place! Thank you for the passport.', '好地方！谢谢您的护照。'],
      example: "I'm flying to London. Here is my passport.",
    },
    {
      say: ['How many bags would you like to check in?', '您要托运几件行李？'],
      hears: /\b(one|two|three|\d|bags?|suitcases?|luggage|no|none|backpack|just|only)\b/i,
      reply: ['Please put it on the scale.', '请放到秤上。'],
      example: 'One suitcase, please.',
    },
    {
      say: [
        "Oh, it's three kilos too heavy. Would you like to pay extra or take something out?",
        '哦，超重三公斤。您想付超重费，还是拿出一些东西？',
      ],
      hears:
        /pay|take|out|extra|how much|remove|coat|book|shoes|card|cash|expensive|clothes|leave|carry|jacket|oh no|sorry/i,
      reply: ['No problem, that happens every day.', '没关系，每天都有人这样。'],
      example: "I'll take out my coat.",
      isHard: true,
    },
    {
      say: ['Would you like a window seat or an aisle seat?', '您要靠窗还是靠过道的座位？'],
      hears: /window|aisle|middle|seat|mind|toilet|front|back|any|either|next to/i,
      reply: ['Done! Row 24, just as you like it.', '好了！24 排，按您的心意。'],
      example: 'A window seat, please.',
    },
    {
      say: ['Did you pack your bag yourself?', '行李是您自己收拾的吗？'],
      hears:
        /\b(yes|yeah|no|myself|i did|i packed|wife|husband|father|mother|mom|mum|of course|sure)\b/i,
      reply: ['Thank you, I have to ask everybody.', '谢谢，这个问题每个人都要问。'],
      example: 'Yes, I packed it myself.',
    },
    {
      say: [
        'Here is your boarding pass. Is there anything you would like to know?',
        '这是您的登机牌。还有什么想了解的吗？',
      ],
      hears: /gate|time|where|when|how|no|thank|board|\ball\b|can i|is there|ok|\?/i,
      reply: ['Boarding begins at half past two at gate 12.', '两点半在 12 号登机口开始登机。'],
      example: 'Where is the gate, please?',
    },
  ],
  asked: [
    [
      /where.*gate|which gate/i,
      ['Gate 12. Go past the coffee shop and turn left.', '12 号登机口。过了咖啡店左转。'],
    ],
    [/how much/i, ['Extra weight is ten pounds a kilo.', '超重每公斤十英镑。']],
    [
      /what time|when|delay/i,
      ['The plane leaves at three o’clock, and it is on time today.', '飞机三点起飞，今天准点。'],
    ],
    [
      /food|meal|eat/i,
      [
        'There is a hot meal on board. You can ask for a vegetarian one.',
        '机上有热餐，也可以要素食。',
      ],
    ],
  ],
  end: ['Have a wonderful flight, and send us a postcard!', '祝您旅途愉快，给我们寄张明信片吧！'],
};

/**
 * The boundaries in \bac\b are needed because the same letters sit inside "back" and "place". The
 * other words of that pattern match anywhere, and in later steps "nois" covers both "noise" and
 * "noisy". Any digit passes as a room number, so the reply speaks of "those rooms" and names none.
 * The breakfast example is heard through "eight", since its o’clock has a curly apostrophe and the
 * pattern a straight one. "Is it quiet?" fits the hears of the fourth step as well as the first
 * asked entry, whose answer relies on the lift mentioned in that step.
 */
export const HOTEL: Scene = {
  steps: [
    {
      say: ['Good evening, reception. How can I help you?', '晚上好，这里是前台。有什么可以帮您？'],
      hears:
        /air|condition|hot|broken|room|work|change|problem|warm|noise|sleep|\bac\b|cold|shower|help|water/i,
      reply: ['I am very sorry about that.', '非常抱歉。'],
      example: "The air conditioning in my room doesn't work.",
    },
    {
      say: ['Which room are you in?', '您住哪个房间？'],
      hears: /512|five|room|\d|floor|one|two|three|four|six|seven|eight|nine/i,
      reply: ['Thank you. Those rooms are on the sunny side.', '谢谢。那边的房间朝阳。'],
      example: "I'm in room 512.",
    },
    {
      say: [
        'I could send somebody to repair it, or look for another room. Which would you prefer?',
        '我可以派人去修，或者帮您找另一间房。您更想要哪种？',
      ],
      hears:
        /repair|fix|another|other|room|change|move|prefer|second|first|fast|send|new|either|mind|please|better/i,
      reply: ['I understand. Let me see what we have.', '明白。我看看还有什么房。'],
      example: "I'd like another room, please.",
    },
    {
      say: [
        'I have one free room, but it is smaller and next to the lift. Would that be all right?',
        '有一间空房，但小一些，而且挨着电梯。可以吗？',
      ],
      hears: /yes|no|ok|fine|right|quiet|nois|discount|cheap|take|small|prefer|sleep/i,
      reply: ['Thank you for being so patient.', '谢谢您这么有耐心。'],
      example: 'Is it quiet? I need to sleep well.',
      isHard: true,
    },
    {
      say: ['Do you need help with your luggage?', '需要帮您搬行李吗？'],
      hears:
        /yes|no|please|bag|suitcase|luggage|thank|myself|carry|great|ok|sure|help|i can|i have/i,
      reply: ['Very good.', '好的。'],
      example: 'Yes, please. I have two bags.',
    },
    {
      say: [
        'Breakfast is free for you tomorrow. What time will you come down?',
        '明天的早餐免费送您。您几点下来？',
      ],
      hears:
        /\d|o'clock|seven|eight|nine|ten|half|early|late|n't eat|six|eleven|morning|no thanks|thank/i,
      reply: ['We will keep a table by the window.', '我们会留一张靠窗的桌子。'],
      example: 'At eight o’clock, please.',
    },
  ],
  asked: [
    [
      /quiet|nois/i,
      [
        'As quiet as a library. The lift sleeps at night, too.',
        '像图书馆一样安静。电梯晚上也睡觉。',
      ],
    ],
    [
      /wi-?fi|password|internet/i,
      ['The wifi is free, and the password is on your key card.', 'Wi-Fi 免费，密码在您的房卡上。'],
    ],
    [
      /breakfast/i,
      ['Breakfast is from seven to ten, next to the garden.', '早餐七点到十点，在花园旁边。'],
    ],
    [
      /how much|price|discount|refund/i,
      ['I can take twenty percent off tonight.', '今晚我可以给您打八折。'],
    ],
  ],
  end: [
    'Here is your new key. Sleep well, and call me if you need anything.',
    '这是新的房卡。晚安，有需要随时叫我。',
  ],
};

/**
 * The partner brings up the museum in the first reply, so even a bare "Hello" leads into the
 * route. The fourth step closes the street behind the bridge and makes sense only after the third
 * has described the way. \bhi\b has boundaries because "this" contains the same letters. The last
 * pattern takes three word characters in a row: "Art" passes, "no" does not, and neither does
 * Chinese text, as \w covers just ASCII letters, digits and the underscore. The dog's name stands
 * under asked and again in end, in both languages, so a new name has to go into each place.
 */
export const ASKING_THE_WAY: Scene = {
  steps: [
    {
      say: [
        "Hello there! Don't worry, my dog only barks at pigeons. You look a little lost.",
        '你好！别担心，我的狗只冲鸽子叫。你好像迷路了。',
      ],
      hears:
        /lost|museum|way|where|how|phone|help|find|excuse|yes|i am|know|area|street|hello|\bhi\b|looking/i,
      reply: ['The museum? Oh, you are not far away.', '博物馆？哦，离你不远了。'],
      example: 'Excuse me, how do I get to the museum?',
    },
    {
      say: [
        'It takes fifteen minutes on foot, or three by bus. What do you prefer?',
        '走路要十五分钟，坐公交三分钟。你想怎么去？',
      ],
      hears: /walk|foot|bus|prefer|taxi|time|feet|tired|faster|slow|fifteen|three|hurry/i,
      reply: ['Good choice on a day like this.', '这样的天气，选得好。'],
      example: "I'd rather walk.",
    },
    {
      say: [
        'Go along the river, cross the second bridge and turn right. Can you say that back to me?',
        '沿着河走，过第二座桥，然后右转。你能重复一遍吗？',
      ],
      hears: /river|bridge|right|second|cross|turn|straight|along/i,
      reply: ['Exactly! You have a better memory than me.', '完全正确！你的记性比我好。'],
      example: 'Along the river, across the second bridge, then right.',
    },
    {
      say: [
        'The street after the bridge is closed today. How would you get round it?',
        '桥后面那条街今天封了。你打算怎么绕过去？',
      ],
      hears:
        /left|right|another|other|street|ask|back|around|round|next|map|park|path|first|bridge|bus|taxi/i,
      reply: ['That would work, the park path goes there, too.', '可以，公园里的小路也通到那儿。'],
      example: 'Is there another street?',
      isHard: true,
    },
    {
      say: ['What would you like to see in the museum?', '你想在博物馆里看什么？'],
      hears: /\w{3,}/,
      reply: [
        'Do not miss the dinosaur. It is older than my jokes.',
        '别错过恐龙。它比我的笑话还老。',
      ],
      example: 'I want to see the old paintings.',
    },
  ],
  asked: [
    [
      /how (?:far|long)/i,
      ['About a kilometre. One song and a half.', '大约一公里。一首半歌的时间。'],
    ],
    [
      /toilet|bathroom/i,
      [
        'There is one in the café over there. Buy a bun, they are good.',
        '那边的咖啡馆里有。买个小面包吧，很好吃。',
      ],
    ],
    [/dog/i, ['He is called Captain. You may pet him.', '它叫“船长”。你可以摸摸它。']],
    [/open|close|what time/i, ['It is open until six today.', '今天开到六点。']],
  ],
  end: ['Off you go, then. Captain says goodbye, too!', '那就出发吧。“船长”也跟你说再见！'],
};
