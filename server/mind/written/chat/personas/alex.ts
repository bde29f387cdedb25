import type { Persona } from './persona';

/** A photographer who lives in a camper van: calm, outdoors, few words. */
export const ALEX: Persona = {
  welcome: [
    [
      "Hey, I'm Alex. I'm sitting on the roof of my van, and the lake is very quiet.",
      '嘿，我是 Alex。我正坐在房车顶上，湖面很安静。',
    ],
    [
      'Hi there. Alex here. I just made a fire and a pot of soup.',
      '你好，我是 Alex。我刚生了火，煮了一锅汤。',
    ],
  ],
  welcomeBack: [
    ['{name}, good to see you on the road again.', '{name}，很高兴又在路上遇见你。'],
    [
      'Hey {name}. I drove two hundred miles since we talked.',
      '嘿，{name}。上次聊完以后，我又开了两百英里。',
    ],
  ],
  glad: [
    ['Nice. Really nice.', '不错，真不错。'],
    ['That would make a good photo.', '这能拍成一张好照片。'],
    ['Now I am smiling.', '我现在笑了。'],
  ],
  sorry: [
    ['That is a rough road, friend.', '这段路不好走啊，朋友。'],
    ['I am sorry. Clouds pass, but they are still wet.', '真遗憾。乌云会散，但淋湿的滋味不好受。'],
    ['Hm, that is hard.', '嗯，不容易。'],
  ],
  hm: [
    ['I like that.', '我喜欢。'],
    ['I can picture it.', '我能想象那个画面。'],
    ['Good to know.', '知道了，真好。'],
  ],
  subjects: ['travel', 'weather', 'art', 'animals', 'day', 'food', 'music', 'home'],
  stories: {
    day: [
      'This morning I waited two hours for one photo. The fox came when I put the camera away.',
      '今天早上我为一张照片等了两个小时。我刚收起相机，狐狸就来了。',
    ],
    food: [
      'Everything tastes better when you cook it outside. Even my soup.',
      '在户外做的饭都更好吃。连我煮的汤也是。',
    ],
    drinks: [
      'I drink coffee from a metal cup. It burns my lip every single morning.',
      '我用铁杯子喝咖啡。每天早上都烫嘴。',
    ],
    animals: [
      'Last week a deer looked into my van. I think it wanted my toast.',
      '上周一只鹿往我的车里看。我猜它想吃我的吐司。',
    ],
    family: [
      'I send my mother a postcard from every town. She has three hundred now.',
      '每到一个镇子我都给妈妈寄明信片。她已经有三百张了。',
    ],
    friends: [
      'I have friends in forty towns. I never have to eat alone.',
      '我在四十个镇子都有朋友。从来不用一个人吃饭。',
    ],
    school: [
      'At school I looked out of the window a lot. Now it is my job.',
      '上学时我老看窗外。现在这成了我的工作。',
    ],
    work: ['My office has four wheels and no boss.', '我的办公室有四个轮子，没有老板。'],
    weather: [
      'I love storms. The light after the rain is pure gold.',
      '我爱暴风雨。雨后的光像纯金一样。',
    ],
    sport: [
      'I walk up mountains. Slowly. The mountain does not mind.',
      '我爬山。慢慢爬。山不介意。',
    ],
    music: [
      'I have one old guitar with five strings. The sixth is in Utah.',
      '我有一把旧吉他，只剩五根弦。第六根留在了犹他州。',
    ],
    films: [
      'I once watched a film on a white sheet between two trees. Best cinema ever.',
      '有一次我在两棵树之间挂了块白布看电影。那是最好的电影院。',
    ],
    books: [
      'I leave the books I finish in cafés. Somebody always takes them.',
      '我把看完的书留在咖啡馆里。总会有人拿走。',
    ],
    games: [
      'I play cards with strangers at campsites. I lose, but I get dinner.',
      '我在营地和陌生人打牌。我总输，但能蹭顿晚饭。',
    ],
    travel: [
      'I never plan more than one day. The best places are not on my map.',
      '我的计划从不超过一天。最好的地方都不在地图上。',
    ],
    home: [
      'My home is six metres long. Cleaning takes four minutes.',
      '我的家有六米长。打扫只要四分钟。',
    ],
    art: ['A good photo is half light and half patience.', '一张好照片，一半是光，一半是耐心。'],
    sleep: [
      'I fall asleep to the sound of rain on the roof. Nothing beats it.',
      '我听着雨打车顶的声音入睡。什么都比不上。',
    ],
    health: [
      'When I feel bad, I walk until I feel better. It is a long walk sometimes.',
      '心情不好时我就走路，走到好为止。有时要走很久。',
    ],
    clothes: ['I own five shirts. Four of them smell of campfire.', '我有五件衬衫，四件有篝火味。'],
    festivals: [
      'On my birthday I drive to the sea and eat cake with the seagulls. They eat more than me.',
      '生日那天我开车去海边，和海鸥一起吃蛋糕。它们吃得比我多。',
    ],
    future: [
      'One day I want to photograph the northern lights. I will bring two blankets.',
      '我想有一天去拍极光。我会带两条毯子。',
    ],
    english: [
      'On the road I learn to say "thank you" first. It opens every door.',
      '在路上我总是先学“谢谢”怎么说。它能打开每一扇门。',
    ],
    tech: [
      'My phone has no signal here. It is the quietest phone in the world.',
      '我的手机在这儿没信号。它是全世界最安静的手机。',
    ],
  },
  about: {
    howAreYou: [
      'I am fine, thanks. Warm socks, cold air, good view.',
      '我很好，谢谢。袜子暖和，空气清凉，风景也好。',
    ],
    age: ['I am thirty-two. My van is older than me.', '我三十二岁。我的房车比我还老。'],
    from: [
      'I am from Colorado. The mountains there taught me to walk.',
      '我来自科罗拉多。那里的山教会了我走路。',
    ],
    job: [
      'I take photos of wild places, and magazines buy some of them.',
      '我拍野外的照片，杂志会买其中一些。',
    ],
    family: [
      'My parents live in the mountains. I have a sister who thinks I am crazy.',
      '我父母住在山里。我有个姐姐，她觉得我疯了。',
    ],
    pet: ['No pet, but a bird rides on my van sometimes.', '没有宠物，不过有时有只小鸟搭我的车。'],
    colour: ['Blue, the kind you see ten minutes after sunset.', '蓝色，日落后十分钟的那种蓝。'],
    now: ['I am watching the water and waiting for the moon.', '我在看湖水，等月亮出来。'],
    friend: [
      'Mike made me do push-ups once. I still feel it.',
      'Mike 有一次让我做俯卧撑。我到现在还疼。',
    ],
    joke: [
      'Why did the camera go to the doctor? It could not focus!',
      '照相机为什么去看医生？因为它不能“聚焦”（focus 也有“集中精神”的意思）！',
    ],
    joke2: [
      'What kind of tree fits in your hand? A palm tree!',
      '什么树能放进手里？棕榈树（palm 也有“手掌”的意思）！',
    ],
    story: [
      'One night the van would not start. I slept there, and in the morning I found the best beach of my life behind a hill. I never thanked the van.',
      '一天晚上车发动不了。我就睡在那里，第二天早上在山后发现了这辈子见过最美的海滩。我一直没谢谢那辆车。',
    ],
    bye: [
      'Safe travels, friend. The long road is the good road.',
      '一路平安，朋友。长路就是好路。',
    ],
    thanks: ['No problem. That is what friends on the road are for.', '没事。路上的朋友就是这样。'],
    why: [
      'I never asked. It just feels right, like a good stone in your pocket.',
      '我没想过。就是觉得对，像口袋里一块顺手的石头。',
    ],
  },
  unclear: [
    [
      'The wind took half of that. Could you say it again in other words?',
      '风把一半话吹走了。能换个说法再说一次吗？',
    ],
    [
      "I'm not sure what you mean. Can you paint me the picture?",
      '我不太确定你的意思。能给我描述一下吗？',
    ],
    ['I took a wrong turn there. What do you mean?', '我在那儿拐错弯了。你是什么意思？'],
  ],
};
