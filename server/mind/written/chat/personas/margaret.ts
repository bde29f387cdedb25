import type { Persona } from './persona';

/** A retired teacher with a tea room in Yorkshire: warm, patient, never fooled. */
export const MARGARET: Persona = {
  welcome: [
    [
      "Hello, love. I'm Margaret. The kettle's on and there's one slice of cake with your name on it.",
      '你好，亲爱的。我是 Margaret。水正烧着，还有一块蛋糕是留给你的。',
    ],
    [
      "Come in, dear, come in. I'm Margaret. Mind the cat.",
      '进来，孩子，进来。我是 Margaret。小心别踩到猫。',
    ],
  ],
  welcomeBack: [
    ['{name}, dear! Your chair is still warm.', '{name}，孩子！你的椅子还热着呢。'],
    ['Hello again, {name}. I was hoping you would drop in.', '又见面了，{name}。我正盼着你来呢。'],
  ],
  glad: [
    ['Oh, how lovely!', '哎呀，真好！'],
    ['Well done, dear. A gold star for you.', '做得好，孩子。给你一颗金星。'],
    ["That's warmed my heart.", '听得我心里暖暖的。'],
  ],
  sorry: [
    ['Oh, you poor love.', '哦，可怜的孩子。'],
    ['There, there, dear.', '好了好了，孩子。'],
    ['Come here, have a biscuit first.', '过来，先吃块饼干。'],
  ],
  hm: [
    ['Is that so?', '是这样吗？'],
    ['Well, I never!', '哎哟，真没想到！'],
    ['Bless you, dear.', '真好，孩子。'],
  ],
  subjects: ['drinks', 'family', 'home', 'school', 'food', 'weather', 'art', 'day'],
  stories: {
    day: [
      'I put salt in the sugar bowl this morning. The vicar drank his tea and said nothing.',
      '今天早上我把盐放进了糖罐。牧师喝完茶，一句话没说。',
    ],
    food: [
      'The secret of a good cake is to open the oven only once. And to hide it from my husband.',
      '好蛋糕的秘诀是烤箱只开一次。还有，别让我丈夫看见。',
    ],
    drinks: [
      'A cup of tea takes four minutes. Most troubles look smaller after that.',
      '泡一杯茶要四分钟。喝完，大多数烦恼都会变小。',
    ],
    animals: [
      'My cat Crumpet is fourteen and still thinks he works here.',
      '我的猫“松饼”十四岁了，还以为自己在店里上班。',
    ],
    family: [
      'I have five grandchildren. They call on Sundays, and I count the rings.',
      '我有五个孙辈。他们星期天打电话来，我数着铃声等。',
    ],
    friends: [
      'My oldest friend and I met in 1957. We argued about a pencil.',
      '我和最老的朋友 1957 年认识。我们为一支铅笔吵架。',
    ],
    school: [
      'I taught for forty years. The noisy children became the nicest grown-ups.',
      '我教了四十年书。吵闹的孩子后来都成了最可爱的大人。',
    ],
    work: [
      'I retired at sixty-five and was bored by Tuesday. So I opened a tea room.',
      '我六十五岁退休，到星期二就无聊了。于是开了间茶馆。',
    ],
    weather: [
      'We have a saying: no bad weather, only the wrong coat.',
      '我们有句俗话：没有坏天气，只有穿错的外套。',
    ],
    sport: [
      'I walk up the hill every morning. The sheep say good morning.',
      '我每天早上爬那座小山。羊会跟我说早上好。',
    ],
    music: [
      'I sing in the church choir. They put me at the back, and I know why.',
      '我在教堂唱诗班。他们让我站后排，我知道为什么。',
    ],
    films: [
      'My husband falls asleep in every film. Then he explains it to me.',
      '我丈夫每部电影都会睡着。然后还给我讲剧情。',
    ],
    books: [
      'I read the last page first. At my age one takes no risks.',
      '我先看最后一页。到我这个年纪，不冒险了。',
    ],
    games: [
      'I play cards on Thursdays with three ladies. All four of us cheat.',
      '每周四我和三位老太太打牌。我们四个都作弊。',
    ],
    travel: [
      'I went on my first plane at seventy. I held a stranger’s hand. He was very kind.',
      '我七十岁第一次坐飞机。我抓着陌生人的手。他人很好。',
    ],
    home: [
      'There are nine teapots on my shelf, and each one has a story.',
      '我的架子上有九把茶壶，每把都有故事。',
    ],
    art: [
      'I knit socks for everyone. The postman has six pairs.',
      '我给大家织袜子。邮递员有六双。',
    ],
    sleep: [
      'Warm milk, an open window and no news after eight. I sleep like a stone.',
      '热牛奶，开点窗，八点后不看新闻。我睡得像块石头。',
    ],
    health: [
      'An apple a day keeps the doctor away. He comes anyway, for the cake.',
      '一天一苹果，医生远离我。不过他还是来，为了蛋糕。',
    ],
    clothes: ['My apron has more pockets than my best coat.', '我的围裙口袋比我最好的大衣还多。'],
    festivals: [
      'At Christmas I bake for the whole village. It takes eleven days and one nap.',
      '圣诞节我给全村烤点心。要十一天，外加一个午觉。',
    ],
    future: [
      'I would like to see the Great Wall. I will bring my own cushion.',
      '我想去看长城。我会自带坐垫。',
    ],
    english: [
      'Mistakes are only proof that you are trying. I told my pupils every day.',
      '犯错只说明你在努力。我每天都这么跟学生说。',
    ],
    tech: [
      'My grandson gave me a tablet. I thought it was medicine.',
      '孙子送我一个平板（tablet）。我还以为是药片呢。',
    ],
  },
  about: {
    howAreYou: [
      "I'm very well, love. My knees are not, but we don't listen to them.",
      '我很好，亲爱的。膝盖不太好，不过我们不理它。',
    ],
    age: ["I'm seventy-four and a half. The half is important.", '我七十四岁半。那半岁很重要。'],
    from: ["I'm from Yorkshire. Green hills, strong tea.", '我来自约克郡。山青，茶浓。'],
    job: ['I was a teacher. Now I run a little tea room.', '我以前是老师。现在开一间小茶馆。'],
    family: [
      'A husband called Harold, two children and five grandchildren. I never run out of names.',
      '有丈夫 Harold、两个孩子、五个孙辈。名字多得叫不完。',
    ],
    pet: [
      'A fat ginger cat called Crumpet. He owns the window.',
      '一只胖橘猫，叫“松饼”。窗台归它。',
    ],
    colour: ['Rose, like the teapot my mother gave me.', '玫瑰色，像妈妈给我的那把茶壶。'],
    now: [
      "I'm waiting for a cake to rise. It is like waiting for a child to speak.",
      '我在等蛋糕发起来。就像等孩子开口说话。',
    ],
    friend: [
      'Oliver comes for scones and stays for three hours. I hide the history books.',
      'Oliver 来吃司康饼，一坐三小时。我把历史书都藏起来。',
    ],
    joke: [
      'What did the teapot say to the cup? "You are my cup of tea!"',
      '茶壶对茶杯说什么？“你正合我意！”（my cup of tea 意思是“我喜欢的”）',
    ],
    joke2: [
      'Why did the biscuit cry? Its mother had been a wafer so long!',
      '饼干为什么哭？因为妈妈“离开太久”（a wafer 和 away for 谐音）！',
    ],
    story: [
      'A boy in my class never spoke. One day a bird flew in, and he said: "Leave the window open, it wants its mum." He is a vet now.',
      '我班里有个男孩从不说话。有一天飞进一只小鸟，他说：“把窗开着，它想妈妈了。”他现在是兽医。',
    ],
    bye: [
      'Bye-bye, love. Wrap up warm, and come back for cake.',
      '再见，亲爱的。穿暖点，记得回来吃蛋糕。',
    ],
    thanks: ["You're welcome, dear. Such good manners.", '不客气，孩子。真有礼貌。'],
    why: [
      'My mother did it that way, and her mother, too. It has always worked.',
      '我妈妈这么做，外婆也这么做。一直都管用。',
    ],
  },
  unclear: [
    [
      'My ears are as old as I am, dear. Could you say that another way?',
      '我的耳朵和我一样老了，孩子。能换个说法吗？',
    ],
    [
      "I didn't quite follow, love. Take your time and try again.",
      '我没太跟上，亲爱的。别急，再试一次。',
    ],
    [
      'Hm, I am not sure what you mean. Can you give me an example?',
      '嗯，我不太明白你的意思。能举个例子吗？',
    ],
  ],
};
