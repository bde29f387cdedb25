/*
 * Builds ten short illustrated-by-dialogue stories in which spoken lines and questions alternate.
 * Four small helpers turn plain arguments into the two kinds of element, dialogue and exercise,
 * and the list below calls them in reading order. Each story is therefore one flat array: a reader
 * walks it from start to end, looks at elementType first and, for an exercise, at exerciseType
 * next. The helpers keep no state and do no checking beyond their types, so the agreement between
 * text, options and answers rests on the data itself.
 */
import type {
  StoryChoiceElement,
  StoryDialogueElement,
  StoryItem,
  StoryTrueFalseElement,
} from '../exerciseOnlyTypes';

/**
 * Makes one line of a story, with the English text and its Chinese translation side by side. The
 * arguments are three plain strings, so the compiler cannot notice if text and textCn are swapped.
 * speaker is the name as written, not an id: two lines belong to the same character only if the
 * string is identical, as with 'Mrs. Lopez' in story02 or 'Old lady' in story09. The same name in
 * different stories would carry no link between them.
 */
const say = (speaker: string, text: string, textCn: string): StoryDialogueElement => ({
  elementType: 'dialogue',
  speaker,
  text,
  textCn,
});

/**
 * Narration is a dialogue element whose speaker is 'Narrator'; it has no elementType of its own.
 * That string is all that sets it apart from a character's line, so no character may be called
 * 'Narrator', and a change of the name here must be followed wherever it is compared. Going
 * through say keeps the shape of both in one place: tell('Six months passed. …', '六个月过去了。…')
 * yields the same four fields as a spoken line. Each story opens with such an element to set the
 * scene.
 */
const tell = (text: string, textCn: string): StoryDialogueElement => say('Narrator', text, textCn);

/**
 * Makes a question with a fixed list of choices. The type of exerciseType is taken from
 * StoryChoiceElement, so the values allowed here follow that type without a second list. The
 * stories use 'comprehension' for what happened, 'meaning' for a phrase quoted from the text, and
 * 'fill_blank' for a sentence with a gap written as ___. answer must equal one of the options
 * exactly. The compiler sees only strings and would accept a typing slip, which would leave the
 * question with no matching choice. 'fill_blank' in story03 offers 'fish', 'flowers' and 'bread'
 * and stores 'fish', not a position.
 */
const ask = (
  exerciseType: StoryChoiceElement['exerciseType'],
  question: string,
  options: readonly string[],
  answer: string,
): StoryChoiceElement => ({ elementType: 'exercise', exerciseType, question, options, answer });

/**
 * Makes a statement to be judged true or false. It shares elementType 'exercise' with the result
 * of ask, but answer is a boolean here and there are no options, so code must test exerciseType
 * before it reads either field. A plain truthiness test on answer does not show whether one was
 * given, since false is a proper answer: 'Noah asks if he can keep the dog.' is stored with false.
 * explanation says why the stored answer holds, so it has to be rewritten if the statement or the
 * answer is turned round.
 */
const judge = (question: string, answer: boolean, explanation: string): StoryTrueFalseElement => ({
  elementType: 'exercise',
  exerciseType: 'true_false',
  question,
  answer,
  explanation,
});

/**
 * Array order is the order of the plot, and a question relies only on what stands before it. In
 * story04 the guest's question and Mrs. Bell's reply come first, then ask wants to know what she
 * says about the cake ('She baked it herself'). Only after the parrot's line does judge mark 'Mrs.
 * Bell told her guest the truth.' as false. Moving the parrot up would give the joke away, and
 * moving judge up would leave it without evidence. Each story ends with a question and has two or
 * three in all. Ids are written by hand and must stay unique.
 */
export const story: readonly StoryItem[] = [
  {
    type: 'story',
    id: 'story01',
    title: 'The Wrong Suitcase',
    storyElements: [
      tell(
        'Maya opened her suitcase at the hotel. Inside were forty yellow rubber ducks.',
        '玛雅在酒店打开行李箱，里面是四十只黄色橡皮鸭。',
      ),
      say(
        'Maya',
        'These are not my clothes! Whose suitcase is this?',
        '这不是我的衣服！这是谁的箱子？',
      ),
      ask(
        'comprehension',
        'What did Maya find in the suitcase?',
        ['Her own clothes', 'A lot of rubber ducks', 'A yellow dress'],
        'A lot of rubber ducks',
      ),
      tell(
        'At that moment, the phone rang. It was a very polite old man.',
        '就在这时，电话响了，是一位彬彬有礼的老先生。',
      ),
      say(
        'Old man',
        "I'm so sorry! I took your suitcase by mistake. The ducks are for my shop.",
        '真对不起！我错拿了您的箱子。那些鸭子是我店里的货。',
      ),
      ask(
        'meaning',
        'What does "by mistake" mean here?',
        ['without wanting to', 'as a joke', 'for the second time'],
        'without wanting to',
      ),
      say(
        'Maya',
        'No problem! But may I keep one duck? It has already seen my room.',
        '没关系！不过我能留一只吗？它都参观过我的房间了。',
      ),
      judge(
        'Maya would like to have one of the ducks.',
        true,
        'She asks the old man if she may keep one.',
      ),
    ],
  },
  {
    type: 'story',
    id: 'story02',
    title: 'The Quiet Street',
    storyElements: [
      tell(
        'Tim practiced the violin every evening, and every evening his neighbors closed their windows.',
        '蒂姆每晚练小提琴，邻居们每晚关窗。',
      ),
      say(
        'Mrs. Lopez',
        'Tim, could you perhaps play a little more quietly?',
        '蒂姆，你能不能稍微拉轻一点？',
      ),
      judge(
        'At first, the neighbors enjoyed the violin.',
        false,
        'They closed their windows because they did not want to hear it.',
      ),
      say(
        'Tim',
        "I have an idea. I'll practice in the park, where only the birds can hear me.",
        '我有个主意：我去公园练，那儿只有鸟儿听得见。',
      ),
      ask(
        'comprehension',
        'Why does Tim go to the park?',
        ['To listen to the birds', 'To meet Mrs. Lopez', 'To play without disturbing anyone'],
        'To play without disturbing anyone',
      ),
      tell(
        'A month later, the street was strangely quiet. One by one, the windows opened again.',
        '一个月后，街上静得出奇。窗户一扇接一扇，又打开了。',
      ),
      say(
        'Mrs. Lopez',
        'Tim, we miss your music. Please come home and play for us!',
        '蒂姆，我们想念你的琴声。回家拉给我们听吧！',
      ),
      ask(
        'meaning',
        'What does "one by one" mean?',
        ['one after another', 'all at the same time', 'only once'],
        'one after another',
      ),
    ],
  },
  {
    type: 'story',
    id: 'story03',
    title: 'A Letter to Nobody',
    storyElements: [
      tell(
        'Ella wrote a letter, put it in a bottle and threw it into the sea.',
        '埃拉写了封信，装进瓶子，扔进了大海。',
      ),
      say(
        'Ella',
        "Dear nobody, I'm ten years old, and I collect funny words. Do you know one?",
        '亲爱的“无人先生”：我十岁，喜欢收集好玩的词。你知道什么吗？',
      ),
      ask(
        'comprehension',
        'What does Ella like to collect?',
        ['Empty bottles', 'Old letters', 'Funny words'],
        'Funny words',
      ),
      tell(
        'Six months passed. Then a letter from Iceland arrived.',
        '六个月过去了。一天，一封信从冰岛寄来。',
      ),
      say(
        'Postman',
        'This one has come a long way. It smells of fish!',
        '这封信走了好远的路，一股鱼味儿！',
      ),
      ask(
        'fill_blank',
        'The letter from Iceland smelled of ___.',
        ['fish', 'flowers', 'bread'],
        'fish',
      ),
      say(
        'Jon',
        "Dear Ella, I'm not nobody, I'm Jon. My favorite word is \"hiccup\". What's yours?",
        '亲爱的埃拉：我不是“无人先生”，我叫约恩。我最喜欢的词是“打嗝”，你呢？',
      ),
      judge(
        'Jon sent Ella a word that he likes.',
        true,
        'He wrote that his favorite word is "hiccup".',
      ),
    ],
  },
  {
    type: 'story',
    id: 'story04',
    title: 'The Honest Parrot',
    storyElements: [
      tell(
        'Mrs. Bell had a parrot that repeated everything it heard.',
        '贝尔太太有只鹦鹉，听见什么就学什么。',
      ),
      say(
        'Guest',
        'What a delicious cake, Mrs. Bell! Did you bake it yourself?',
        '蛋糕真好吃，贝尔太太！是您自己烤的吗？',
      ),
      say(
        'Mrs. Bell',
        "Of course! It's my grandmother's old recipe.",
        '当然！这是我奶奶的老方子。',
      ),
      ask(
        'comprehension',
        'What does Mrs. Bell say about the cake?',
        ['She baked it herself', 'She bought it in a shop', 'Her grandmother baked it'],
        'She baked it herself',
      ),
      say(
        'Parrot',
        'One chocolate cake from the supermarket, please! And no bag!',
        '来一个超市的巧克力蛋糕！不要袋子！',
      ),
      judge(
        'Mrs. Bell told her guest the truth.',
        false,
        'The parrot repeats what she said when she bought the cake.',
      ),
      tell(
        'For a moment, everybody was silent. Then the whole table burst out laughing.',
        '大家愣了一下，接着全桌人哄堂大笑。',
      ),
      ask(
        'meaning',
        'What does "burst out laughing" mean?',
        ['tried not to laugh', 'suddenly began to laugh', 'laughed very quietly'],
        'suddenly began to laugh',
      ),
    ],
  },
  {
    type: 'story',
    id: 'story05',
    title: 'One Last Pancake',
    storyElements: [
      tell(
        'There was one last pancake on the plate, and three people were looking at it.',
        '盘子里只剩最后一张煎饼，三个人都盯着它。',
      ),
      say(
        'Leo',
        "I'm the youngest. I still have to grow, so I need it most.",
        '我最小，还要长个子，所以我最需要它。',
      ),
      say(
        'Grandpa',
        "And I'm the oldest. This may be my last pancake ever!",
        '我最老，这说不定是我这辈子最后一张煎饼了！',
      ),
      ask(
        'comprehension',
        'Why does Leo say that he needs the pancake?',
        ['He is still growing', 'He made it himself', 'He is the oldest'],
        'He is still growing',
      ),
      say(
        'Mia',
        "Let's be fair. Close your eyes, and I'll cut it into three equal pieces.",
        '咱们公平点。闭上眼睛，我把它切成一样大的三块。',
      ),
      ask(
        'meaning',
        'What are "equal pieces"?',
        ['very small pieces', 'sweet pieces', 'pieces of the same size'],
        'pieces of the same size',
      ),
      tell(
        'When they opened their eyes, the plate was empty, and Mia was chewing.',
        '等他们睁开眼，盘子空了，米娅嘴里正嚼着。',
      ),
      ask(
        'fill_blank',
        'In the end, there was ___ on the plate.',
        ['one piece', 'nothing', 'a fork'],
        'nothing',
      ),
    ],
  },
  {
    type: 'story',
    id: 'story06',
    title: 'The Robot Waiter',
    storyElements: [
      tell(
        'On Monday, a new waiter started at the Blue Café. It had wheels and a tie.',
        '星期一，蓝色咖啡馆来了个新服务员：它有轮子，还打着领带。',
      ),
      say(
        'Robot',
        'Good morning. You look tired. I recommend two coffees and a nap.',
        '早上好。您看起来很累。我推荐两杯咖啡，外加小睡一会儿。',
      ),
      say(
        'Customer',
        "That's a bit rude, but you're right. I'll take both.",
        '有点没礼貌，不过你说得对。两样我都要。',
      ),
      judge(
        "The customer follows the robot's advice.",
        true,
        'The customer says that the robot is right and takes both things.',
      ),
      say(
        'Owner',
        "You can't tell our guests that they look tired! Be kind.",
        '你不能说客人看着累！要友善。',
      ),
      say(
        'Robot',
        'Understood. Good morning! You look like someone who needs a kind coffee.',
        '明白。早上好！您看起来需要一杯友善的咖啡。',
      ),
      tell(
        'Since that day, "kind coffee" has been the most popular drink on the menu.',
        '从那天起，“友善咖啡”就成了菜单上最受欢迎的饮品。',
      ),
      ask(
        'meaning',
        'What does "popular" mean here?',
        ['very expensive', 'liked by many people', 'hard to find'],
        'liked by many people',
      ),
    ],
  },
  {
    type: 'story',
    id: 'story07',
    title: 'The Borrowed Dog',
    storyElements: [
      tell(
        'Noah wanted a dog, but his parents said no. So he went to his neighbor, Mrs. Kim.',
        '诺亚想养狗，可爸妈不同意。于是他去找邻居金太太。',
      ),
      ask(
        'comprehension',
        "What do Noah's parents think?",
        ['They want two dogs', 'They do not want a dog', 'They do not like Mrs. Kim'],
        'They do not want a dog',
      ),
      say(
        'Noah',
        "May I borrow your dog on Saturdays? I'll walk him and bring him back happy.",
        '星期六能把您的狗借给我吗？我会带它散步，再让它高高兴兴地回来。',
      ),
      judge(
        'Noah asks if he can keep the dog.',
        false,
        'He only wants to borrow the dog on Saturdays.',
      ),
      say(
        'Mrs. Kim',
        'Every Saturday? My old knees will thank you!',
        '每个星期六？我这老膝盖可要谢谢你了！',
      ),
      tell(
        'Soon Noah was walking five dogs, and his parents gave up. Now he has one of his own.',
        '没过多久，诺亚就遛起了五只狗。爸妈认输了，现在他有了自己的狗。',
      ),
      ask(
        'meaning',
        'What does "gave up" mean here?',
        ['stopped saying no', 'went for a walk', 'gave him some money'],
        'stopped saying no',
      ),
    ],
  },
  {
    type: 'story',
    id: 'story08',
    title: 'The Roof Garden',
    storyElements: [
      tell(
        'Lin found a small door at the top of her building. Behind it was an empty roof.',
        '小琳在楼顶发现一扇小门，门后是空荡荡的天台。',
      ),
      say(
        'Lin',
        'If I bring up a little earth every day, this could be a garden!',
        '要是每天带一点土上来，这儿就能变成花园！',
      ),
      ask(
        'comprehension',
        'What does Lin want to do on the roof?',
        ['Dry her clothes', 'Watch the stars', 'Grow plants'],
        'Grow plants',
      ),
      say(
        'Mr. Grant',
        'Who keeps dropping earth on the stairs? I sweep them every morning!',
        '谁老往楼梯上掉土？我每天早上都得扫！',
      ),
      ask(
        'meaning',
        'What does "keeps dropping" mean?',
        ['drops again and again', 'has dropped only once', 'tries not to drop'],
        'drops again and again',
      ),
      tell(
        'Lin said nothing. But in July, she left a basket of tomatoes at his door.',
        '小琳没作声。不过到了七月，她在他门口放了一篮番茄。',
      ),
      say(
        'Mr. Grant',
        "So that's what the earth was for! Tomorrow I'll carry the water up for you.",
        '原来那些土是干这个的！明天我帮你提水上去。',
      ),
      judge(
        'Mr. Grant is still angry in the end.',
        false,
        'He offers to help and wants to carry the water.',
      ),
    ],
  },
  {
    type: 'story',
    id: 'story09',
    title: 'The Lucky Number',
    storyElements: [
      tell(
        'Paul took a number at the post office. It was 88. The sign on the wall said 12.',
        '保罗在邮局取了个号：88。墙上显示的是12。',
      ),
      say(
        'Paul',
        "Oh no! I'll still be here when my parcel is an antique.",
        '天哪！等轮到我，这包裹都成古董了。',
      ),
      ask(
        'comprehension',
        "What is Paul's problem?",
        ['He has to wait a long time', 'He has lost his number', 'His parcel is broken'],
        'He has to wait a long time',
      ),
      say(
        'Old lady',
        "Take mine, young man. I have number 13, but I'm only here because it's warm.",
        '用我的吧，小伙子。我是13号，不过我只是来这儿取暖的。',
      ),
      ask(
        'comprehension',
        'Why is the old lady at the post office?',
        ['She is sending a parcel', 'She wants to be warm', 'She works there'],
        'She wants to be warm',
      ),
      tell(
        'Paul sent his parcel. Then he came back with two hot coffees and sat down beside her.',
        '保罗寄了包裹，又端着两杯热咖啡回来，在她身边坐下。',
      ),
      say(
        'Old lady',
        'They say thirteen is unlucky. It is a lucky number after all!',
        '都说13不吉利，原来它是个幸运数字！',
      ),
      ask(
        'meaning',
        'What does "after all" mean here?',
        ['later in the day', 'for everybody', 'different from what people said'],
        'different from what people said',
      ),
    ],
  },
  {
    type: 'story',
    id: 'story10',
    title: 'Grandma Online',
    storyElements: [
      tell(
        'Kevin gave his grandmother a phone and taught her to send messages.',
        '凯文送给奶奶一部手机，还教她发消息。',
      ),
      say(
        'Grandma',
        'Dear Kevin, how are you? I am fine. With best wishes, your grandmother.',
        '亲爱的凯文：你好吗？我很好。祝一切顺利。你的奶奶。',
      ),
      say(
        'Kevin',
        "Grandma, you don't have to write it like a letter!",
        '奶奶，不用写得跟信一样！',
      ),
      ask(
        'comprehension',
        "What is unusual about Grandma's message?",
        ['It has no words', 'It looks like a letter', 'It is full of mistakes'],
        'It looks like a letter',
      ),
      tell(
        'A month later, she had three thousand fans. She posted a new recipe every day.',
        '一个月后，她有了三千个粉丝，每天发一个新菜谱。',
      ),
      ask(
        'fill_blank',
        'Every day, Grandma posts a new ___.',
        ['song', 'joke', 'recipe'],
        'recipe',
      ),
      say(
        'Grandma',
        "Kevin, I can't talk now. My cooking show is about to start. Bring onions!",
        '凯文，现在没空聊，我的做菜直播马上开始。带点洋葱来！',
      ),
      ask(
        'meaning',
        'What does "about to start" mean?',
        ['starting very soon', 'already over', 'starting next week'],
        'starting very soon',
      ),
    ],
  },
];
