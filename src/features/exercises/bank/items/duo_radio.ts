/*
 * Holds short radio monologues for listening comprehension, each with a full Chinese translation
 * and two or three multiple-choice questions. The questions are built through one small helper
 * while the array literal is evaluated, so everything exists once the module has loaded and
 * nothing is computed later. Types and ids are written by hand on every item. Correct answers are
 * stored as option text rather than as a position, which ties each answer to the exact spelling of
 * one of its options.
 */
import type { ComprehensionQuestion, DuoRadioItem } from '../exerciseOnlyTypes';

/**
 * Packs its three positional arguments into a question object without checking them. The answer
 * has to repeat one option character for character: for 'Umbrellas' the options hold 'Umbrellas'
 * in third place, while 'umbrellas' would still compile and match none of them. Question and
 * answer are both plain strings, so swapping them would also pass the type checker. The helper
 * must stay above the array, because a const arrow function can't be called before its own line
 * has run, and the array calls it during module load.
 */
const ask = (
  question: string,
  options: readonly string[],
  answer: string,
): ComprehensionQuestion => ({
  question,
  options,
  answer,
});

/**
 * Ids run from dr01 to dr10 in array order and must stay distinct; the two digits keep text order
 * equal to array order. Questions follow the course of their transcript, so a new one belongs
 * where its fact is heard. Answers often reword or infer: 'for free' becomes 'Nothing at all', and
 * the cake nobody fetched but that 'was delicious' leads to 'The office workers ate it'. Changing
 * a fact therefore touches the transcript, transcriptCn and the questions together; the eleven
 * passengers of dr09, for instance, appear in both languages and in an answer.
 */
export const duoRadio: readonly DuoRadioItem[] = [
  {
    type: 'duo_radio',
    id: 'dr01',
    title: 'The Night Bakery',
    transcript:
      'Good evening, night owls! At three in the morning, most of our town is asleep, but Rosa\'s ovens are already hot. She has baked bread here for forty years. Her secret? She sings to the dough. "Slow songs for brown bread, fast songs for rolls," she told me. I laughed, until I tasted one. So if you smell fresh bread tonight, open your window and listen. You may hear your breakfast before you see it.',
    transcriptCn:
      '晚上好，夜猫子们！凌晨三点，小镇多半还在梦里，罗莎的烤炉已经热了。她在这儿烤了四十年面包。秘诀？她给面团唱歌。“黑面包唱慢歌，小面包唱快歌。”我笑了，直到尝了一口。今晚要是闻到面包香，就打开窗听听，也许你会先听见早餐，再看见它。',
    comprehensionQuestions: [
      ask(
        'What does Rosa do while she makes bread?',
        ['She listens to the radio', 'She sings to the dough', 'She tells old stories'],
        'She sings to the dough',
      ),
      ask(
        'What made the speaker stop laughing?',
        ['The taste of a roll', 'A very slow song', 'The heat of the ovens'],
        'The taste of a roll',
      ),
    ],
  },
  {
    type: 'duo_radio',
    id: 'dr02',
    title: 'Lost and Found',
    transcript:
      'Welcome to the lost and found office of the city railway! Last year, people left nine thousand umbrellas on our trains. That is normal. But we also found a wedding cake, a wooden leg and a live parrot. The parrot could only say one thing: "Doors are closing!" After two weeks, its owner came in. He was a train driver, of course. Nobody ever came for the cake. We are sorry to say that it was delicious.',
    transcriptCn:
      '欢迎来到城市铁路失物招领处！去年，乘客在列车上落下了九千把雨伞。这很正常。可我们还捡到过一个婚礼蛋糕、一条木腿和一只活鹦鹉。鹦鹉只会说一句：“车门即将关闭！”两周后主人来了，果然是位火车司机。蛋糕一直没人来取。很抱歉，它真好吃。',
    comprehensionQuestions: [
      ask(
        'What did people leave on the trains most often?',
        ['Parrots', 'Wedding cakes', 'Umbrellas'],
        'Umbrellas',
      ),
      ask(
        "What was the job of the parrot's owner?",
        ['A train driver', 'A baker', 'A doctor'],
        'A train driver',
      ),
      ask(
        'What probably happened to the wedding cake?',
        ['The parrot stole it', 'The office workers ate it', 'The couple came for it'],
        'The office workers ate it',
      ),
    ],
  },
  {
    type: 'duo_radio',
    id: 'dr03',
    title: 'One Slow Hour',
    transcript:
      "Here is a small experiment for your weekend. Choose one hour and do everything slowly. Walk slowly, eat slowly, answer slowly. I tried it last Sunday. For ten minutes, I was terribly bored. Then I noticed a bird's nest above my own front door. I have lived there for six years! My neighbor asked if I was ill. No, I said, I'm just not in a hurry. Try it, and write to me about what you find.",
    transcriptCn:
      '这个周末来做个小实验吧。挑一个小时，什么都慢慢做：慢慢走，慢慢吃，慢慢答。上周日我试了。头十分钟，无聊极了。后来我发现自家门上有个鸟窝，而我在那儿都住了六年！邻居问我是不是病了。没有，我说，我只是不赶时间。试试吧，写信告诉我你发现了什么。',
    comprehensionQuestions: [
      ask(
        'How did the speaker feel in the first ten minutes?',
        ['Very happy', 'Quite ill', 'Very bored'],
        'Very bored',
      ),
      ask(
        'What did the speaker discover that Sunday?',
        ["A bird's nest", 'A new neighbor', 'An old letter'],
        "A bird's nest",
      ),
    ],
  },
  {
    type: 'duo_radio',
    id: 'dr04',
    title: 'Soup on Sundays',
    transcript:
      "Every Sunday at noon, Mr. Brown puts a long table in front of his house. On it stands a huge pot of soup. Anyone may sit down, but there is one rule: you must sit next to somebody you don't know. In the first week, only the postman came. Now there are sixty guests, and two of them got married in May. And the soup? It never tastes the same twice, because every guest brings one vegetable.",
    transcriptCn:
      '每个星期天中午，布朗先生都会在家门口摆一张长桌，放上一大锅汤。谁都可以坐下，但有一条规矩：必须坐在不认识的人旁边。第一周只来了邮递员。如今有六十位客人，其中两位五月份结了婚。汤呢？每次味道都不一样，因为每位客人都会带一样蔬菜来。',
    comprehensionQuestions: [
      ask(
        "What is the rule at Mr. Brown's table?",
        ['Sit next to a stranger', 'Pay before you eat', 'Eat without talking'],
        'Sit next to a stranger',
      ),
      ask(
        'Why does the soup always taste different?',
        ['There is a new cook each week', 'The postman chooses it', 'Guests bring the vegetables'],
        'Guests bring the vegetables',
      ),
    ],
  },
  {
    type: 'duo_radio',
    id: 'dr05',
    title: 'The Cat Mayor',
    transcript:
      "Here is today's good news. The village of Greenfield has a new mayor, and he weighs five kilos. His name is Button, and he is a cat. The old mayor moved away, and for a month nobody wanted the job. So the children held a vote, and Button won against a goat. He sleeps through every meeting, but people say that the meetings are shorter and friendlier now. His first law: no dogs on the sofa.",
    transcriptCn:
      '今天有个好消息。绿野村来了位新村长，体重五公斤。他叫“纽扣”，是只猫。老村长搬走后，一个月都没人愿意接手。于是孩子们办了场投票，纽扣赢了一只山羊。每次开会他都在睡觉，不过大家说，现在会开得更短，也更和气了。他的第一条法令：狗不许上沙发。',
    comprehensionQuestions: [
      ask(
        'Why did the village need a new mayor?',
        ['The old one was too lazy', 'The old one moved away', 'The goat became ill'],
        'The old one moved away',
      ),
      ask(
        'Who decided to hold a vote in the village?',
        ['The children', 'The old mayor', 'The dog owners'],
        'The children',
      ),
      ask(
        'How are the meetings different now?',
        ['They start later', 'They are louder', 'They are shorter'],
        'They are shorter',
      ),
    ],
  },
  {
    type: 'duo_radio',
    id: 'dr06',
    title: 'The Umbrella Man',
    transcript:
      'It\'s raining again, so let me tell you about the umbrella man. On wet mornings, he waits outside the subway with twenty old umbrellas. You take one for free and bring it back when the sun shines. Do people really return them? "Almost all," he told me, "and some bring two." He started because a stranger once shared an umbrella with him, on the day of his first job interview. He got the job.',
    transcriptCn:
      '又下雨了，给你们讲讲“雨伞先生”吧。下雨的早晨，他带着二十把旧伞等在地铁口。你可以免费拿一把，天晴了再还。大家真的会还吗？“差不多都还，”他告诉我，“还有人还两把。”他这么做，是因为第一次面试那天，有个陌生人和他共撑一把伞。那份工作，他拿到了。',
    comprehensionQuestions: [
      ask(
        'How much do you pay for an umbrella?',
        ['One dollar', 'Twenty cents', 'Nothing at all'],
        'Nothing at all',
      ),
      ask(
        'Why did the man start to give out umbrellas?',
        ['He had too many of them', 'A stranger once helped him', 'His boss asked him to'],
        'A stranger once helped him',
      ),
    ],
  },
  {
    type: 'duo_radio',
    id: 'dr07',
    title: 'Space Tomatoes',
    transcript:
      'Can you grow tomatoes in space? We asked a scientist who has tried it. Plants need light, water and air, she says, but they also need to know which way is up. On Earth, roots grow down. In space there is no down, so the roots grow in every direction, like your hair in the morning. Lamps help, because the leaves turn to the light. And the taste? Quite good, but you have to catch your salad first.',
    transcriptCn:
      '太空里能种番茄吗？我们问了一位试过的科学家。她说，植物需要光、水和空气，还得知道哪边是上。在地球上，根往下长。太空里没有“下”，根就四处乱长，像你早上的头发。灯能帮上忙，因为叶子会朝着光。味道呢？挺不错，只是吃沙拉之前，你得先抓住它。',
    comprehensionQuestions: [
      ask(
        'What is strange about roots in space?',
        ['They grow in all directions', 'They need no water', 'They turn into leaves'],
        'They grow in all directions',
      ),
      ask(
        'What helps the leaves find the right direction?',
        ['Warm water', 'The light of lamps', 'Fresh air from Earth'],
        'The light of lamps',
      ),
    ],
  },
  {
    type: 'duo_radio',
    id: 'dr08',
    title: 'Ask Aunt May',
    transcript:
      "Dear Aunt May, writes Tom, my roommate plays the drums at midnight. What can I do? Well, Tom, you could shout, but he wouldn't hear you. You could move out, but then he would have more space for drums. My advice is this: ask him for lessons. If he's a good teacher, you'll have fun. If not, he will have to listen to you, and he'll soon understand the problem. Send me a ticket for your first concert!",
    transcriptCn:
      '汤姆来信说：亲爱的梅姨，我室友半夜打鼓，怎么办？嗯，汤姆，你可以大喊，可他听不见。你可以搬走，可那样他就有更多地方放鼓了。我的建议是：请他教你。他教得好，你就玩得开心；教得不好，他就得听你打，很快便明白问题在哪儿了。首场演出，记得送我一张票！',
    comprehensionQuestions: [
      ask(
        "What is Tom's problem with his roommate?",
        ['He never pays the rent', "He uses Tom's things", 'He is noisy at night'],
        'He is noisy at night',
      ),
      ask(
        'What does Aunt May tell Tom to do?',
        ['Learn to play the drums', 'Move to another place', 'Shout at his roommate'],
        'Learn to play the drums',
      ),
    ],
  },
  {
    type: 'duo_radio',
    id: 'dr09',
    title: 'The Last Stop',
    transcript:
      'My grandfather drove a city bus for thirty years. On his last day, he did something strange. At the final stop, he didn\'t turn around. "Who wants to see the sea?" he asked. Eleven people stayed on the bus. They drove for an hour, ate ice cream on the beach and came back after dark. His boss was waiting for him with a serious face. Then he said, "Why didn\'t you call me? I love the sea."',
    transcriptCn:
      '我爷爷开了三十年公交车。上班的最后一天，他做了件怪事。到了终点站，他没有掉头，而是问：“谁想去看海？”十一个人留在了车上。他们开了一个小时，在沙滩上吃了冰淇淋，天黑才回来。老板板着脸等着他，然后说：“怎么不叫上我？我可喜欢大海了。”',
    comprehensionQuestions: [
      ask(
        'How many passengers went on the trip?',
        ['Thirty people', 'Eleven people', 'Seven people'],
        'Eleven people',
      ),
      ask(
        'Where did they eat ice cream?',
        ['On the beach', 'On the bus', 'At the final stop'],
        'On the beach',
      ),
      ask(
        'Why was the boss a little disappointed?',
        ['The bus was damaged', 'He had to work late', 'He missed the trip'],
        'He missed the trip',
      ),
    ],
  },
  {
    type: 'duo_radio',
    id: 'dr10',
    title: 'A Tree Called Bob',
    transcript:
      'Our city gave every tree an email address, so that people could report a broken branch. But then something unexpected happened: people began to write love letters. "Dear Bob," one of them says, "I pass you every morning, and you look great in yellow." Bob is an old tree near the post office. He gets forty emails a week. And yes, he answers all of them, with a little help from a gardener who loves poems.',
    transcriptCn:
      '我们市给每棵树都设了邮箱，好让市民报告断枝。没想到，大家写起了情书。有封信说：“亲爱的鲍勃，我每天早上从你身边走过，你穿黄色真好看。”鲍勃是邮局旁的一棵老树，每周收到四十封邮件。没错，他每封都回，靠一位爱诗的园丁帮点小忙。',
    comprehensionQuestions: [
      ask(
        'Why did the city give email addresses to its trees?',
        ['To sell old trees', 'To learn about broken branches', 'To collect love letters'],
        'To learn about broken branches',
      ),
      ask(
        "Who really writes Bob's answers?",
        ['A postman', 'A schoolgirl', 'A gardener'],
        'A gardener',
      ),
    ],
  },
];
