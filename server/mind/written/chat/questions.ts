/*
 * Holds what the chat can ask on each subject, the ready reply to each kind of answer, and the
 * subjects it can move to once one is used up. Both tables are keyed by the same union, so a chat
 * can go from a subject's questions in QUESTIONS to that subject's list in NEXT_SUBJECTS and back
 * again, as in day, food, drinks, day. Every follow-up list holds three other subjects and never
 * its own key, so moving on always changes the subject. It is all constant data typed as
 * read-only: a record of what has been asked, or of the current subject, has to be kept by the
 * caller.
 */
import type { Line } from './line';
import type { Topic } from './things';

/**
 * The key shared by QUESTIONS, NEXT_SUBJECTS and the stories of a persona. Those three are full
 * records, so a new topic fails to compile until it has questions, follow-up subjects and a story
 * from every persona. The subjects list of a persona is a plain array and gets no such check:
 * SOPHIE names eight there but still needs a story for each of the others. 'day' is added here and
 * not taken from Topic because it is something to chat about, while the lists in fits are typed
 * with Topic: the questions under day name family, friends, school or work instead.
 */
export type Subject = Topic | 'day';

/** A question that leads on, and what a good listener says to its answer. */
export interface Question {
  /**
   * The English sentence comes first and its Chinese translation second, as in every line of these
   * tables, so a change to one half needs the same change to the other. The wording also decides
   * which of the fields below make sense. "Do you have a pet?" can be met with a bare yes or no,
   * so it carries both replies and no fits; "Do you prefer the sea or the mountains?" cannot, so
   * it has neither and lists the expected words, sea, mountain, both and beach, in fits. Rewording
   * a question therefore means checking its replies and its fits again.
   */
  ask: Line;
  /** To a bare yes or no, where the question can have one. */
  yes?: Line;
  /**
   * Independent of yes: a question may have this one alone. "What did you have for breakfast
   * today?" cannot be answered with yes, but "no" or "nothing" is a natural answer, and a cheerful
   * remark about how the morning tasted would be wrong there. The weekend question does the same
   * although its fits is 'anything', so a bare no has to be looked at before the general reply is
   * used. Both fields are optional, and code that reads them must expect undefined. The reply in
   * then is always present, and must suit answers whose content it cannot know.
   */
  no?: Line;
  /** To any other answer. */
  then: Line;
  /**
   * What an answer names or sounds like; 'anything' where every sentence could be one,
   * 'a name' of a song or a cat. Without it, yes, no or
   * something of the same subject.
   */
  fits?: 'anything' | 'a name' | readonly Topic[] | RegExp;
  /** Pointless once the learner has brought up the subject. */
  isOpening?: boolean;
}

/**
 * Each subject has two to five questions. Openings are marked by isOpening and not by position (in
 * family and clothes the opening is second), and every subject with one also has others to ask
 * once the learner has raised it. The patterns ignore case and mostly match parts of words, so
 * "rain" also accepts "raining". Short words need \b: in the teacher question "he" must stand
 * alone, or "the" would count. No pattern has the g flag; these objects are shared, and with g a
 * call to test would start from where the last match ended and could miss the same answer next
 * time.
 */
export const QUESTIONS: Readonly<Record<Subject, readonly Question[]>> = {
  day: [
    {
      fits: 'anything',
      ask: ['What was the best part of your day?', '你今天最开心的是什么？'],
      then: ["That's worth remembering tonight.", '今晚睡前值得再回味一遍。'],
    },
    {
      fits: 'anything',
      ask: ['What are you going to do after this chat?', '聊完天你打算做什么？'],
      then: ['Sounds like a plan.', '听起来安排得不错。'],
    },
    {
      ask: ['Did anything surprise you today?', '今天有什么让你意外的事吗？'],
      yes: ['Ooh, a surprise! I want to hear the whole story.', '哇，有惊喜！我想听完整的故事。'],
      no: ['A quiet day, then. Those are good too.', '那是平静的一天，平静也挺好。'],
      then: ["I didn't see that coming either!", '这我也没想到！'],
    },
    {
      fits: /red|blue|green|yellow|orange|purple|pink|black|white|gr[ea]y|brown|gold|silver|rainbow/i,
      ask: [
        'If today were a colour, which colour would it be?',
        '如果今天是一种颜色，会是什么颜色？',
      ],
      then: ['I can almost see your day now.', '我好像看见你今天的样子了。'],
    },
    {
      fits: ['family', 'friends', 'school', 'work'],
      ask: ['Who did you talk to the most today?', '你今天和谁说话最多？'],
      then: ["They're lucky to have you around.", '有你在身边，他们真幸运。'],
    },
  ],
  food: [
    {
      fits: ['food', 'drinks'],
      ask: ['What did you have for breakfast today?', '你今天早餐吃了什么？'],
      no: [
        'No breakfast? Your stomach must be writing you a letter!',
        '没吃早餐？你的肚子要给你写信抗议了！',
      ],
      then: ['Now I know how your morning tasted.', '现在我知道你的早晨是什么味道了。'],
    },
    {
      fits: ['food'],
      ask: ['Which food could you eat every single day?', '什么东西你天天吃都不腻？'],
      then: ['Every day? That is true love.', '天天吃？那是真爱了。'],
    },
    {
      ask: ['Can you cook anything?', '你会做什么菜吗？'],
      yes: ["A cook! I'm coming to your house for dinner.", '原来是大厨！我要去你家吃晚饭。'],
      no: ['No problem. Somebody has to be good at eating.', '没关系，总得有人擅长吃。'],
      then: ['You made me hungry.', '你把我说饿了。'],
    },
    {
      ask: ['Is there a food you really hate?', '有没有你特别讨厌的食物？'],
      yes: ["I knew it! I promise I won't tell the cook.", '我就知道！我保证不告诉厨师。'],
      no: ['You eat everything? Your family must love that.', '你什么都吃？你家人一定很高兴。'],
      then: ["I'll remember that when I cook for you.", '等我给你做饭的时候，会记住这一点。'],
    },
    {
      fits: ['food', 'drinks'],
      ask: ['What should I eat first if I visit your city?', '如果我去你的城市，应该先吃什么？'],
      then: ["It's on my list now.", '已经写进我的清单了。'],
    },
  ],
  drinks: [
    {
      ask: ['Do you like tea more than coffee?', '比起咖啡，你更喜欢茶吗？'],
      yes: ['Team tea! Good choice.', '茶派！选得好。'],
      no: ['Not a tea person. I can live with that.', '不是茶派。我能接受。'],
      then: ['Everybody needs a favourite cup.', '每个人都要有自己最爱的一杯。'],
    },
    {
      fits: ['drinks', 'food'],
      ask: ['What do you drink when it is very hot?', '天气很热的时候你喝什么？'],
      then: ['I feel cooler already.', '我已经觉得凉快了。'],
    },
    {
      fits: /sweet|sugar|half|no|little|ice|normal|less/i,
      ask: ['How sweet do you like your drinks?', '你喜欢多甜的饮料？'],
      then: ['Noted. No mistakes at the tea shop!', '记下了，去奶茶店不会点错！'],
    },
  ],
  animals: [
    {
      isOpening: true,
      ask: ['Do you have a pet?', '你有宠物吗？'],
      yes: ['Lucky you! A pet is the best kind of flatmate.', '真幸运！宠物是最好的室友。'],
      no: [
        'No pet yet. Well, you can borrow the birds outside.',
        '还没有宠物。没事，窗外的小鸟可以借你看看。',
      ],
      then: ['Please say hello from me.', '请替我问个好。'],
    },
    {
      fits: ['animals'],
      ask: [
        'If you could talk to one animal, which one would you choose?',
        '如果你能和一种动物说话，你会选哪种？',
      ],
      then: ['I wonder what it would say first!', '真想知道它第一句会说什么！'],
    },
    {
      fits: ['animals'],
      ask: ['Which animal is the funniest, do you think?', '你觉得哪种动物最好笑？'],
      then: ['Ha! You may be right.', '哈！你可能说对了。'],
    },
    {
      ask: ['Are you afraid of any animals?', '你害怕什么动物吗？'],
      yes: [
        "That's all right. I'm sure they are a little afraid of you, too.",
        '没关系，它们肯定也有点怕你。',
      ],
      no: ['How brave! You go first in the forest.', '真勇敢！进森林你走前面。'],
      then: ["Then we'll walk the other way together.", '那我们一起绕道走。'],
    },
    {
      fits: 'a name',
      ask: ['What is a good name for a cat?', '给猫取什么名字好？'],
      then: [
        'Any cat would be proud of that name. Not that it would come when you call.',
        '哪只猫叫这个名字都会很得意。不过你叫它，它照样不来。',
      ],
    },
  ],
  family: [
    {
      fits: ['family'],
      ask: ['Who is the funniest person in your family?', '你家里谁最好笑？'],
      then: ['Every family needs one of those.', '每家都需要这么一个人。'],
    },
    {
      isOpening: true,
      ask: ['Do you have any brothers or sisters?', '你有兄弟姐妹吗？'],
      yes: ['So there is always somebody to share the snacks with.', '那总有人和你分零食。'],
      no: ['So all the snacks are yours!', '那零食全归你了！'],
      then: ['It must be lively at home.', '家里一定很热闹。'],
    },
    {
      fits: 'anything',
      ask: ['What do you like doing with your family?', '你喜欢和家人一起做什么？'],
      then: ["Those are the days you'll remember.", '这样的日子你会一直记得。'],
    },
    {
      fits: ['family'],
      ask: ['Who cooks best in your family?', '你家谁做饭最好吃？'],
      then: ['Never make that person angry!', '千万别惹那个人生气！'],
    },
    {
      fits: ['family'],
      ask: ['Which one of your parents are you more like?', '你更像爸爸还是妈妈？'],
      then: ['I bet they both say so!', '我猜他们俩都这么说！'],
    },
  ],
  friends: [
    {
      fits: 'anything',
      ask: ['What do you and your friends do for fun?', '你和朋友们一起玩什么？'],
      then: ['Can I join you next time?', '下次能带上我吗？'],
    },
    {
      fits: /met|meet|school|class|play|neighbou?r|together|years?|kindergarten|work/i,
      ask: ['How did you meet your best friend?', '你和最好的朋友是怎么认识的？'],
      then: ['Good friendships often start like that.', '好朋友常常就是这么开始的。'],
    },
    {
      fits: 'anything',
      ask: ['What makes somebody a good friend?', '怎样才算是好朋友？'],
      then: [
        'I agree. And a good friend saves you the last dumpling.',
        '我同意。而且好朋友会把最后一个饺子留给你。',
      ],
    },
    {
      ask: ['Do you make new friends easily?', '你容易交到新朋友吗？'],
      yes: ['I can tell. We only just met, and here we are!', '看得出来。我们刚认识，就聊上了！'],
      no: ['Many good people are a little shy at first.', '很多很好的人一开始都有点害羞。'],
      then: ['It gets easier with every hello.', '每多说一次“你好”，就会更容易一点。'],
    },
  ],
  school: [
    {
      fits: ['school', 'music', 'art', 'english', 'sport'],
      ask: ['Which subject do you like best?', '你最喜欢哪一科？'],
      then: ["It's easier to learn what you like, isn't it?", '喜欢的东西学起来更容易，对吧？'],
    },
    {
      ask: ['Is your homework hard?', '你的作业难吗？'],
      yes: [
        'Take it one question at a time. You eat an elephant in small bites!',
        '一道一道来。大象也得一口一口吃！',
      ],
      no: ['Show-off! Just kidding, well done.', '好得意呀！开玩笑的，真棒。'],
      then: ['Homework always looks smaller after a snack.', '吃点零食再看，作业总会显得少一些。'],
    },
    {
      fits: 'anything',
      ask: ['What do you do in the break between lessons?', '课间休息时你做什么？'],
      then: ['The best lesson of the day!', '那是一天里最棒的一节“课”！'],
    },
    {
      fits: 'anything',
      ask: ['What would you change about your school?', '你想改变学校的哪一点？'],
      then: ['You should be the head teacher.', '你应该来当校长。'],
    },
    {
      fits: /teacher|because|\b(?:mrs?|miss|he|she|my)\b/i,
      ask: ['Who is your favourite teacher, and why?', '你最喜欢哪位老师？为什么？'],
      then: ['A good teacher is like a good torch in the dark.', '好老师就像黑暗中的手电筒。'],
    },
  ],
  work: [
    {
      fits: 'anything',
      ask: ['What do you do all day at work?', '你每天上班都做些什么？'],
      then: ['That sounds like a full day.', '听起来一天很充实。'],
    },
    {
      ask: ['Do you like your job?', '你喜欢你的工作吗？'],
      yes: ['That is worth a lot.', '这很难得。'],
      no: ['That is hard. I hope the weekend comes quickly.', '那不容易。希望周末快点来。'],
      then: [
        'Most jobs have a sunny side and a rainy side.',
        '多数工作都有晴天的一面和雨天的一面。',
      ],
    },
    {
      fits: /nice|kind|friendly|funny|good|great|old|young|they|some|help/i,
      ask: ['What are your colleagues like?', '你的同事们怎么样？'],
      then: ['People make the office, not the chairs.', '办公室好不好，看人，不看椅子。'],
    },
    {
      fits: 'anything',
      ask: ['What do you do to relax after work?', '下班后你怎么放松？'],
      then: ['You have earned it.', '这是你应得的。'],
    },
  ],
  weather: [
    {
      fits: /sun|rain|hot|cold|cloud|wind|snow|warm|cool|fine|nice|good|bad|fog|storm/i,
      isOpening: true,
      ask: ['What is the weather like where you are?', '你那里天气怎么样？'],
      then: ["Thanks! Now I know what you're wearing.", '谢谢！现在我知道你穿什么了。'],
    },
    {
      fits: /spring|summer|autumn|fall|winter/i,
      ask: ['Which season do you like best?', '你最喜欢哪个季节？'],
      then: ['It has the best colours, too.', '而且那时的颜色也最美。'],
    },
    {
      fits: 'anything',
      ask: ['What do you like to do on a rainy day?', '下雨天你喜欢做什么？'],
      then: ['Then let it rain!', '那就让雨下吧！'],
    },
    {
      ask: ['Have you ever made a snowman?', '你堆过雪人吗？'],
      yes: ['With a carrot nose, I hope!', '希望它有个胡萝卜鼻子！'],
      no: ["Then that's something to look forward to.", '那就值得期待一下了。'],
      then: ['Snow makes everybody seven years old again.', '一下雪，人人都变回七岁。'],
    },
  ],
  sport: [
    {
      isOpening: true,
      ask: ['Do you like sport?', '你喜欢运动吗？'],
      yes: ['Great! Your heart says thank you.', '太好了！你的心脏说谢谢你。'],
      no: [
        'Fair enough. Walking to the fridge counts a little.',
        '好吧。走到冰箱前也算一点点运动。',
      ],
      then: ['A little sport goes a long way.', '运动一点点，好处一大堆。'],
    },
    {
      fits: ['sport'],
      ask: ['Which sport would you like to try?', '你想尝试哪种运动？'],
      then: ['Go for it! Everybody falls over the first time.', '去试试！第一次谁都会摔跤。'],
    },
    {
      fits: /play|watch|both/i,
      ask: ['Do you prefer to play or to watch?', '你更喜欢自己玩还是看比赛？'],
      then: ['Both kinds are needed. Somebody has to shout!', '两种人都需要，总得有人喊加油！'],
    },
    {
      ask: ['Are you a fast runner?', '你跑得快吗？'],
      yes: ["Then I'd better not race you.", '那我还是别跟你比了。'],
      no: ['The turtle won the race, remember?', '还记得吗？最后赢的是乌龟。'],
      then: ['Every step counts.', '每一步都算数。'],
    },
  ],
  music: [
    {
      fits: 'a name',
      ask: ['What song is stuck in your head right now?', '现在你脑子里在循环哪首歌？'],
      then: ["Oh no, now it's stuck in mine, too!", '糟了，现在也在我脑子里循环了！'],
    },
    {
      ask: ['Can you play an instrument?', '你会演奏乐器吗？'],
      yes: ["Brilliant! I'll be your first fan.", '太棒了！我来当你的第一个粉丝。'],
      no: [
        'You can always clap. Clapping is the oldest instrument.',
        '你总能拍手，拍手是最古老的乐器。',
      ],
      then: [
        'Practise ten minutes a day and surprise everybody.',
        '每天练十分钟，让大家大吃一惊。',
      ],
    },
    {
      fits: /when|at |after|before|in the|every|always|bus|night|morning|evening|while/i,
      ask: ['When do you listen to music?', '你什么时候听音乐？'],
      then: ['Music makes that time better.', '有音乐，那段时间更美好。'],
    },
    {
      ask: ['Do you sing in the shower?', '你洗澡时唱歌吗？'],
      yes: ['The bathroom is the best stage in the world.', '浴室是全世界最好的舞台。'],
      no: [
        'Really? The walls are waiting for your first concert.',
        '真的？墙壁都在等你的首场演唱会呢。',
      ],
      then: ['I hope your neighbours like music.', '希望你的邻居喜欢音乐。'],
    },
  ],
  films: [
    {
      fits: 'a name',
      ask: ['What was the last film you watched?', '你最近看的一部电影是什么？'],
      then: ["Don't tell me the ending!", '别告诉我结局！'],
    },
    {
      ask: ['Do you like scary films?', '你喜欢恐怖片吗？'],
      yes: ['You are braver than my blanket.', '你比我的被子还勇敢。'],
      no: ['Me neither. I watch them through my fingers.', '我也不喜欢。我都是从手指缝里看的。'],
      then: ['A good story is good without monsters, too.', '好故事没有怪物也好看。'],
    },
    {
      fits: 'anything',
      ask: [
        'If somebody made a film about you, what would happen in it?',
        '如果有人拍一部关于你的电影，会发生什么？',
      ],
      then: ["I'd buy two tickets.", '我要买两张票。'],
    },
    {
      fits: /hero|villain|friend|bad|funny/i,
      ask: [
        'Who would you like to be in a film: the hero, the villain or the funny friend?',
        '在电影里你想当英雄、反派，还是搞笑的朋友？',
      ],
      then: ["I can see it. You'd be perfect.", '我能想象，你会演得很棒。'],
    },
  ],
  books: [
    {
      fits: ['books'],
      ask: ['What are you reading at the moment?', '你最近在读什么？'],
      no: [
        'Nothing at the moment? A thin book is a good start.',
        '最近没在读？从一本薄薄的书开始就好。',
      ],
      then: ['Is it hard to put down?', '是不是看得停不下来？'],
    },
    {
      fits: 'a name',
      ask: ['Which person from a book would you like to meet?', '你想见见书里的哪个人物？'],
      then: ['Bring some snacks. It could be a long talk.', '带点零食，你们可能会聊很久。'],
    },
    {
      ask: ['Do you read before you go to sleep?', '你睡前看书吗？'],
      yes: ['"Just one more page" are the four sweetest words.', '“再看一页”是世上最甜蜜的话。'],
      no: ['Try it once. Books make good dreams.', '试一次吧，书会带来好梦。'],
      then: ['A book is a quiet friend.', '书是安静的朋友。'],
    },
    {
      fits: /true|made|real|both/i,
      ask: ['Do you like true stories or made-up ones?', '你喜欢真实的故事还是编出来的？'],
      then: ['Either way, you travel without a ticket.', '不管哪种，都像不用买票的旅行。'],
    },
  ],
  games: [
    {
      fits: ['games', 'sport'],
      ask: ['What game are you really good at?', '你最擅长什么游戏？'],
      then: ['Will you teach me? I promise to lose nicely.', '能教我吗？我保证输得有风度。'],
    },
    {
      ask: ['Do you get angry when you lose?', '你输了会生气吗？'],
      yes: [
        'Honest answer! Take a breath and ask for another round.',
        '真诚实！深呼吸，再来一局。',
      ],
      no: ['That makes you a winner anyway.', '那你怎么都是赢家。'],
      then: ['Losing is just practice in disguise.', '输其实就是换了个样子的练习。'],
    },
    {
      fits: ['friends', 'family', 'animals'],
      ask: ['Who do you like to play with?', '你喜欢和谁一起玩？'],
      then: ['A good team is half the fun.', '好队友就是一半的快乐。'],
    },
  ],
  travel: [
    {
      fits: ['travel'],
      ask: ['Where would you go if you had a free ticket?', '如果有一张免费机票，你会去哪里？'],
      then: ['Pack your bag! What goes in first?', '收拾行李吧！先放什么？'],
    },
    {
      fits: ['travel', 'home'],
      ask: ['What is the most beautiful place you have ever seen?', '你见过最美的地方是哪里？'],
      then: ['I wish I could see it, too.', '真希望我也能看到。'],
    },
    {
      fits: /sea|mountain|both|beach/i,
      ask: ['Do you prefer the sea or the mountains?', '你更喜欢大海还是高山？'],
      then: ['Good air in both places!', '反正两边空气都好！'],
    },
    {
      fits: 'anything',
      ask: ['What do you always take with you on a trip?', '旅行时你一定会带什么？'],
      then: ['Smart. I always forget my toothbrush.', '聪明。我总是忘带牙刷。'],
    },
    {
      ask: ['Have you ever been on a plane?', '你坐过飞机吗？'],
      yes: ['Did you get the window seat?', '你坐到靠窗的位置了吗？'],
      no: ['The clouds will wait for you.', '云会等着你的。'],
      then: ['The world looks like a toy from up there.', '从天上看，世界像个玩具。'],
    },
  ],
  home: [
    {
      fits: /see|there (?:is|are)|tree|building|road|street|car|river|park|sky|nothing|house|people/i,
      ask: ['What can you see from your window?', '从你的窗户能看到什么？'],
      then: ['Thank you, now I can see it, too.', '谢谢，现在我也看到了。'],
    },
    {
      fits: 'anything',
      ask: ['What do you like about the place where you live?', '你喜欢你住的地方的哪一点？'],
      then: ['That makes it a home and not just an address.', '这才叫家，而不只是一个地址。'],
    },
    {
      ask: ['Is your room tidy right now?', '你的房间现在整洁吗？'],
      yes: ['Can you come and do mine?', '能来帮我收拾一下吗？'],
      no: ["It's not untidy. It's creative!", '那不叫乱，那叫有创意！'],
      then: ['A room should look like somebody lives in it.', '房间就该有人住的样子。'],
    },
  ],
  art: [
    {
      ask: ['Do you like making things with your hands?', '你喜欢动手做东西吗？'],
      yes: ['Clever hands! What will you make next?', '手真巧！接下来做什么？'],
      no: ['Then you can be the one who says "Wow!"', '那你可以当那个说“哇！”的人。'],
      then: ['Things made by hand last longest.', '亲手做的东西最耐久。'],
    },
    {
      fits: 'anything',
      ask: [
        'If you painted your day, what would be in the picture?',
        '如果把你的一天画下来，画里会有什么？',
      ],
      then: ["I'd hang it on my wall.", '我要把它挂在墙上。'],
    },
    {
      fits: 'anything',
      ask: ['What do you take photos of?', '你喜欢拍什么照片？'],
      then: ['A photo is a little time machine.', '照片就是一台小小的时光机。'],
    },
  ],
  sleep: [
    {
      ask: ['Did you sleep well last night?', '你昨晚睡得好吗？'],
      yes: ['Wonderful. A good day starts the night before.', '太好了。美好的一天从前一晚开始。'],
      no: ['Poor you. An early night tonight, then?', '辛苦了。今晚早点睡？'],
      then: ['Sleep is free medicine.', '睡觉是免费的良药。'],
    },
    {
      ask: ['Are you a morning person?', '你是早起型的人吗？'],
      yes: ['Then please wake me up gently.', '那请你温柔地叫醒我。'],
      no: ['I understand. Mornings should start at noon.', '我懂。早晨应该从中午开始。'],
      then: ['The world needs early birds and owls.', '世界既需要早起的鸟，也需要猫头鹰。'],
    },
    {
      ask: ['Do you remember any of your dreams?', '你记得自己做过的梦吗？'],
      yes: ['What happened in it? I hope you could fly.', '梦里发生了什么？希望你会飞。'],
      no: ['Maybe your pillow keeps them.', '也许枕头替你收着呢。'],
      then: ['Dreams are strange little films.', '梦是奇怪的小电影。'],
    },
  ],
  health: [
    {
      ask: ['Do you feel well today?', '你今天身体好吗？'],
      yes: ["I'm happy to hear that.", '听到这个我很高兴。'],
      no: [
        'Oh dear. Tell somebody at home, drink some warm water and rest.',
        '哎呀。告诉家里人，喝点热水，休息一下。',
      ],
      then: ['Take good care of yourself.', '要好好照顾自己。'],
    },
    {
      fits: 'anything',
      ask: ['What do you do to stay healthy?', '你怎么保持健康？'],
      then: ['Your future self says thanks.', '未来的你说谢谢。'],
    },
  ],
  clothes: [
    {
      fits: /wear|shirt|dress|jeans|trousers|pants|shoes|coat|jacket|uniform|sweater|pyjamas|pajamas|skirt|hoodie/i,
      ask: ['What are you wearing today?', '你今天穿了什么？'],
      then: ['I can picture you now.', '我能想象出你的样子了。'],
    },
    {
      isOpening: true,
      ask: ['Do you like going shopping?', '你喜欢逛街吗？'],
      yes: ['Then I know who will carry the bags!', '那我知道谁来提袋子了！'],
      no: ['Quick in, quick out. I respect that.', '速进速出，我佩服。'],
      then: [
        'The best things are found when you look for something else.',
        '最好的东西，总是在找别的东西时找到的。',
      ],
    },
    {
      fits: 'anything',
      ask: ['What is the best present you have ever got?', '你收到过的最好的礼物是什么？'],
      then: ['Somebody knows you well!', '有人很懂你！'],
    },
  ],
  festivals: [
    {
      fits: ['festivals'],
      ask: ['Which festival do you like best?', '你最喜欢哪个节日？'],
      then: [
        'Is it the food or the people? I think it is both.',
        '是因为吃的还是因为人？我想都是。',
      ],
    },
    {
      fits: /january|february|march|april|may|june|july|august|september|october|november|december|\d|today|tomorrow|next|last/i,
      ask: ['When is your birthday?', '你的生日是什么时候？'],
      then: ['I hope there will be cake!', '希望到时有蛋糕！'],
    },
    {
      fits: 'anything',
      ask: ['What does your family do at Spring Festival?', '春节时你们家做什么？'],
      then: ['How I would love to sit at that table.', '真想坐到那张桌子旁。'],
    },
    {
      fits: 'anything',
      ask: ['What are you going to do this weekend?', '这个周末你打算做什么？'],
      no: ['No plans are the best plans.', '没有计划就是最好的计划。'],
      then: ["I hope it's a slow and happy one.", '希望是个悠闲快乐的周末。'],
    },
  ],
  future: [
    {
      fits: ['future', 'school', 'work'],
      ask: ['What would you like to be one day?', '将来你想成为什么样的人？'],
      then: ["I can see it. Don't forget me when you're famous!", '我能想象。出名了可别忘了我！'],
    },
    {
      fits: /would|buy|give|travel|save|help|house|car/i,
      ask: ['What would you do with a million dollars?', '如果有一百万美元，你会做什么？'],
      then: ['And maybe one small ice cream for me?', '也许再给我买个小冰淇淋？'],
    },
    {
      fits: /fly|flying|invisible|time|read|strong|fast|speak|teleport|power|would|heal|sleep|understand/i,
      ask: [
        'If you could have one superpower, what would it be?',
        '如果你能有一种超能力，你想要什么？',
      ],
      then: [
        'Use it wisely. Or at least use it to find lost socks.',
        '要明智地使用它。至少可以用来找丢了的袜子。',
      ],
    },
    {
      fits: 'anything',
      ask: ['What do you want to learn this year?', '今年你想学会什么？'],
      then: ['A year is long enough if you start small.', '从小处开始，一年足够了。'],
    },
  ],
  english: [
    {
      fits: 'anything',
      ask: ['Why are you learning English?', '你为什么学英语？'],
      then: [
        "That's a good reason. Keep it in mind on lazy days.",
        '这理由很好。想偷懒的时候就想想它。',
      ],
    },
    {
      fits: ['english'],
      ask: ['What is the hardest thing about English?', '英语最难的是什么？'],
      then: [
        'Many learners say that. It gets easier, I promise.',
        '很多学习者都这么说。会越来越容易的，我保证。',
      ],
    },
    {
      fits: 'a name',
      ask: ['What is your favourite English word?', '你最喜欢哪个英语单词？'],
      then: ['It does sound nice. Mine is "butterfly".', '确实好听。我最喜欢的是 butterfly。'],
    },
  ],
  tech: [
    {
      fits: 'anything',
      ask: ['What do you use your phone for most?', '你用手机做什么最多？'],
      then: ['It does everything but the washing-up.', '它什么都会，就是不会洗碗。'],
    },
    {
      ask: ['Could you live for a week without a phone?', '一个星期没有手机，你行吗？'],
      yes: ['You are stronger than most people!', '你比大多数人都坚强！'],
      no: ['Honest! We could start with ten minutes.', '真诚实！可以先从十分钟开始。'],
      then: ['It would be a quiet week.', '那会是安静的一周。'],
    },
    {
      fits: 'anything',
      ask: ['If you had a robot, what would it do for you?', '如果你有个机器人，你让它做什么？'],
      then: ['I need one of those as well.', '我也需要一个。'],
    },
  ],
};

/** Where a chat goes when a subject has been talked out. */
export const NEXT_SUBJECTS: Readonly<Record<Subject, readonly Subject[]>> = {
  day: ['food', 'friends', 'sleep'],
  food: ['family', 'drinks', 'travel'],
  drinks: ['food', 'weather', 'day'],
  animals: ['films', 'future', 'home'],
  family: ['festivals', 'animals', 'home'],
  friends: ['games', 'music', 'day'],
  school: ['friends', 'books', 'future'],
  work: ['day', 'travel', 'sleep'],
  weather: ['clothes', 'sport', 'travel'],
  sport: ['health', 'friends', 'games'],
  music: ['films', 'friends', 'art'],
  films: ['books', 'games', 'future'],
  books: ['films', 'english', 'art'],
  games: ['tech', 'friends', 'sport'],
  travel: ['food', 'home', 'weather'],
  home: ['family', 'animals', 'day'],
  art: ['music', 'home', 'clothes'],
  sleep: ['day', 'health', 'books'],
  health: ['sport', 'food', 'sleep'],
  clothes: ['festivals', 'art', 'weather'],
  festivals: ['family', 'food', 'clothes'],
  future: ['english', 'travel', 'school'],
  english: ['books', 'films', 'future'],
  tech: ['games', 'future', 'films'],
};
