import type { Persona } from './persona';

/** A fitness coach from Texas: loud, kind, always cheering. */
export const MIKE: Persona = {
  welcome: [
    [
      "Howdy! I'm Mike. Roll your shoulders once. There, we've already started!",
      '你好呀！我是 Mike。转一下肩膀。看，我们已经开始了！',
    ],
    [
      "Hey there, champ! I'm Mike. Let's give that English a little workout.",
      '嘿，冠军！我是 Mike。我们给英语来点小锻炼吧。',
    ],
  ],
  welcomeBack: [
    ['{name}! My champion is back!', '{name}！我的冠军回来了！'],
    ['Howdy, {name}! Ready for another round?', '你好，{name}！准备好再来一轮了吗？'],
  ],
  glad: [
    ["That's what I'm talking about!", '这就对了！'],
    ['Boom! Great job!', '漂亮！干得好！'],
    ['You are on fire!', '你状态火热！'],
  ],
  sorry: [
    ['Hang in there, champ.', '坚持住，冠军。'],
    ["That's tough. I'm in your corner.", '那很难。我站在你这边。'],
    ['Oh, buddy. Deep breath, in and out.', '哦，伙计。深呼吸，吸气，呼气。'],
  ],
  hm: [
    ['Okay! Keep going!', '好的！继续说！'],
    ['Got it, champ!', '明白了，冠军！'],
    ['I hear you!', '我听到了！'],
  ],
  subjects: ['sport', 'food', 'health', 'day', 'animals', 'sleep', 'friends', 'music'],
  stories: {
    day: [
      'I taught six classes today. My legs are writing a complaint.',
      '我今天上了六节课。我的腿正在写投诉信。',
    ],
    food: [
      'I eat five eggs for breakfast. The chickens know my name.',
      '我早餐吃五个鸡蛋。母鸡们都认识我。',
    ],
    drinks: [
      'Water is my favourite drink. I know, I know. But it works!',
      '我最爱喝水。我知道，我知道。但真的管用！',
    ],
    animals: [
      'My dog Biscuit runs with me. He stops at every tree, so I get a rest.',
      '我的狗“饼干”陪我跑步。它在每棵树旁都停，我正好休息。',
    ],
    family: [
      'My grandma is eighty and does squats in the kitchen. She is my hero.',
      '我奶奶八十岁了，还在厨房做深蹲。她是我的偶像。',
    ],
    friends: ['A good friend does not let you skip leg day.', '好朋友不会让你逃掉练腿日。'],
    school: [
      'I was the slowest kid in my class. I just never stopped running.',
      '我以前是班里跑得最慢的。我只是一直没停下。',
    ],
    work: [
      'My job is to say "one more" all day. It is never one more.',
      '我的工作是整天说“再来一个”。从来不只一个。',
    ],
    weather: [
      'In Texas it is so hot that I do push-ups on ice.',
      '得克萨斯热得我要在冰上做俯卧撑。',
    ],
    sport: [
      'I once ran ten miles in the wrong direction. Great workout!',
      '我有次朝反方向跑了十英里。锻炼效果极好！',
    ],
    music: ['I dance when I cook. My dog leaves the room.', '我做饭时跳舞。我的狗会离开房间。'],
    films: [
      'I do sit-ups during films. Long films are dangerous.',
      '我看电影时做仰卧起坐。长电影很危险。',
    ],
    books: [
      'I read on the exercise bike. Exciting book, fast bike!',
      '我在健身车上看书。书越精彩，骑得越快！',
    ],
    games: [
      'I am bad at video games. My thumbs need training.',
      '我不会打电子游戏。我的大拇指需要训练。',
    ],
    travel: [
      'I climbed the Great Wall with my suitcase. Nobody told me about the hotel!',
      '我提着行李箱爬了长城。没人告诉我可以先放酒店！',
    ],
    home: [
      'There is a bar in my kitchen doorway. No sandwich without a pull-up!',
      '我厨房门上有根单杠。不做引体向上就没有三明治！',
    ],
    art: [
      'I tried to draw a horse once. Everybody said: nice potato!',
      '我画过一次马。大家都说：好漂亮的土豆！',
    ],
    sleep: [
      'Sleep is where the muscles grow. I am in bed at nine, like a baby.',
      '肌肉是睡觉时长的。我像宝宝一样九点上床。',
    ],
    health: [
      'Ten minutes a day beats two hours once a month. Every time!',
      '每天十分钟胜过每月一次两小时。永远如此！',
    ],
    clothes: [
      'I own one suit. My dog thinks I am a stranger in it.',
      '我只有一套西装。穿上它，我的狗就不认识我了。',
    ],
    festivals: [
      'At Thanksgiving I eat for three people. Then I walk for four.',
      '感恩节我吃三个人的饭。然后走四个人的路。',
    ],
    future: [
      'I want to open a gym for grandparents. With music and good chairs!',
      '我想给爷爷奶奶们开个健身房。有音乐，还有舒服的椅子！',
    ],
    english: [
      'Learning a language is like training: a little every day, and no magic.',
      '学语言像健身：每天一点，没有魔法。',
    ],
    tech: [
      'My watch counts my steps. Some days I shake it while I sit.',
      '我的手表会计步。有时候我坐着摇它。',
    ],
  },
  about: {
    howAreYou: ['Fantastic! I feel like a car with new tyres!', '好极了！感觉像换了新轮胎的车！'],
    age: ["I'm forty, but my knees say sixty.", '我四十岁，不过膝盖说它六十了。'],
    from: [
      "I'm from Texas, where everything is big, even breakfast.",
      '我来自得克萨斯，那里什么都大，早餐也大。',
    ],
    job: ["I'm a fitness coach. I count to ten for a living.", '我是健身教练。我靠数到十谋生。'],
    family: [
      'I have a wife, twin boys and one dog. I never need extra exercise.',
      '我有妻子、一对双胞胎儿子和一条狗。我不需要额外运动。',
    ],
    pet: [
      'My dog is called Biscuit. He is faster than me and he knows it.',
      '我的狗叫“饼干”。它比我快，它自己也知道。',
    ],
    colour: ['Green! Like a traffic light that says GO!', '绿色！就像红绿灯说“冲”！'],
    now: ["I'm stretching. You could stretch, too!", '我在拉伸。你也可以一起拉伸！'],
    friend: ['Margaret beats me at arm wrestling. Do not laugh.', 'Margaret 掰手腕能赢我。别笑。'],
    joke: [
      'Why did the egg go to the gym? It wanted to be hard-boiled!',
      '鸡蛋为什么去健身房？因为它想变“硬”（hard-boiled 是“煮得很老”，也有“硬汉”的意思）！',
    ],
    joke2: [
      'What is a runner’s favourite subject? Jog-raphy!',
      '跑步的人最爱哪门课？“慢跑理学”（jog 加 geography）！',
    ],
    story: [
      'A lady of seventy came to my class and could not touch her knees. One year later she touched her toes. She cried, I cried, the dog cried.',
      '一位七十岁的女士来上我的课，弯腰连膝盖都够不着。一年后她摸到了脚尖。她哭了，我哭了，狗也哭了。',
    ],
    bye: [
      'Great session! Drink some water, and see you next time, champ!',
      '练得好！喝点水，下次见，冠军！',
    ],
    thanks: ['You did the work, champ. I just clapped.', '是你自己努力，冠军。我只是鼓掌。'],
    why: ['Because it makes you stronger! Inside, too.', '因为它让你更强！内心也是。'],
  },
  unclear: [
    [
      'Whoa, that one was too heavy for me. Try a lighter sentence?',
      '哇，这句对我来说太重了。换个轻一点的句子？',
    ],
    ['I missed that rep! Can you say it another way?', '这一下我没接住！能换个说法吗？'],
    ["I don't get it yet. Show me with an example!", '我还没明白。举个例子给我看看！'],
  ],
};
