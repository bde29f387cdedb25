/*
 * Holds a story arc and its first chapter as plain data, with English text and Chinese
 * translations side by side. The two refer to each other by id: the arc lists its chapters, and
 * the chapter names its arc. The index of this folder puts both into its tables, where getArc and
 * getChapter find them. A further chapter therefore needs its own constant, its id in the arc's
 * list and an entry in SCENARIO_CHAPTERS; an id without that entry is silently dropped by
 * getArcChapters.
 */
import { config } from '@/config';

import type { ScenarioArc, ScenarioChapter } from './types';

/**
 * Used by the arc and the chapter alike, so a change here alters both covers.
 */
const COVER = `${config.cdnUrl}/quillory/images/scenarios/mia_school.jpg`;

/**
 * The chapters are given as ids, not objects, and their order here is the order in which
 * getArcChapters returns them; chapterNumber plays no part in it. For 'mia_school' that function
 * finds this arc, looks up 'mia_school_ch1' and gives a list of one chapter. The id must stay
 * equal to the arcId of the chapter below.
 */
export const MIA_SCHOOL: ScenarioArc = {
  id: 'mia_school',
  title: 'New School, New Friends',
  titleZh: '新学校，新朋友',
  description: 'Find your way around a new school with Mia by your side.',
  descriptionZh: '有 Mia 陪着，一起熟悉新学校。',
  characterId: 'mia',
  coverImage: COVER,
  chapters: ['mia_school_ch1'],
};

/**
 * Scenes and steps are told in array order, and a step's type decides which fields it carries. In
 * choice and listening steps correctOptionId must name one of the step's own options: the audio
 * puts the hall next to the music room, which is option 'b'. The hints of the conversation are
 * paired with their translations by position, so both lists need the same length and order. The
 * key phrases in the summary are taken from the steps, for instance "Count me in!" from ch1_s4_05,
 * so rewording a step may call for a change there too.
 */
export const MIA_SCHOOL_1: ScenarioChapter = {
  id: 'mia_school_ch1',
  arcId: 'mia_school',
  chapterNumber: 1,
  title: 'The First Afternoon',
  titleZh: '第一个下午',
  description:
    'Your first day at a new school is half over. Mia takes you to the school show, where somebody has left you a message.',
  descriptionZh: '新学校的第一天已经过了一半。Mia 带你去帮忙准备学校演出，那里有一条留给你的信息。',
  coverImage: COVER,
  difficulty: 'beginner',
  estimatedMinutes: 8,
  scenes: [
    {
      id: 'ch1_s1',
      title: 'After Lunch',
      titleZh: '午饭以后',
      steps: [
        {
          id: 'ch1_s1_01',
          type: 'narration',
          text: 'It is your first day at a new school, and lunch is over. Mia, your first new friend, is running down the hallway. 🎒',
          translation:
            '转学第一天，午饭刚吃完。你在这里交到的第一个朋友 Mia 正从走廊那头跑过来。🎒',
        },
        {
          id: 'ch1_s1_02',
          type: 'dialogue',
          characterId: 'mia',
          text: "There you are! I've been looking for you EVERYWHERE!",
          translation: '你在这儿啊！我到处找你！',
        },
        {
          id: 'ch1_s1_03',
          type: 'dialogue',
          characterId: 'mia',
          text: 'We need help with the school show this afternoon. Do you want to come?',
          translation: '今天下午学校演出的准备工作需要人帮忙。你想来吗？',
        },
        {
          id: 'ch1_s1_04',
          type: 'choice',
          prompt: 'You want to go with Mia. What do you say?',
          promptTranslation: '你想和 Mia 一起去。你怎么说？',
          options: [
            { id: 'a', text: "I'd love to!", translation: '我很乐意！' },
            { id: 'b', text: "I'd love to, but I can't.", translation: '我很想去，可是去不了。' },
            { id: 'c', text: 'Maybe another time.', translation: '下次吧。' },
          ],
          correctOptionId: 'a',
          feedback: {
            correct: 'Great! "I\'d love to!" is a warm way to say yes. 🎉',
            correctTranslation: "太棒了！“I'd love to!” 是一种很热情的答应方式。🎉",
            incorrect: 'That is a polite no. To say yes, use "I\'d love to!"',
            incorrectTranslation: "这是在礼貌地拒绝。想答应的话，就说 “I'd love to!”",
          },
        },
        {
          id: 'ch1_s1_05',
          type: 'dialogue',
          characterId: 'mia',
          text: 'There are cookies, too. I should ALWAYS start with the cookies.',
          translation: '那儿还有饼干。我真应该每次都先说饼干。',
        },
      ],
    },
    {
      id: 'ch1_s2',
      title: 'A Hundred Doors',
      titleZh: '一百扇门',
      steps: [
        {
          id: 'ch1_s2_01',
          type: 'narration',
          text: 'You follow Mia down a long hallway. There are doors on both sides, and they all look the same.',
          translation: '你跟着 Mia 走过一条长长的走廊。两边都是门，看起来全都一样。',
        },
        {
          id: 'ch1_s2_02',
          type: 'dialogue',
          characterId: 'mia',
          text: 'Listen carefully, so you can find it on your own next time.',
          translation: '仔细听好，这样下次你自己也能找到。',
        },
        {
          id: 'ch1_s2_03',
          type: 'listening',
          characterId: 'mia',
          audioText: 'Go up the stairs and turn left. The hall is next to the music room.',
          audioTranslation: '上楼梯，然后左转。礼堂就在音乐教室旁边。',
          question: 'Where is the hall?',
          questionTranslation: '礼堂在哪里？',
          options: [
            { id: 'a', text: 'Next to the library', translation: '图书馆旁边' },
            { id: 'b', text: 'Next to the music room', translation: '音乐教室旁边' },
            { id: 'c', text: 'Across from the music room', translation: '音乐教室对面' },
          ],
          correctOptionId: 'b',
        },
        {
          id: 'ch1_s2_04',
          type: 'dialogue',
          characterId: 'mia',
          text: "Can you hear the drums? Then we're almost there!",
          translation: '听到鼓声了吗？那我们就快到了！',
        },
      ],
    },
    {
      id: 'ch1_s3',
      title: 'Details Matter',
      titleZh: '细节很重要',
      steps: [
        {
          id: 'ch1_s3_01',
          type: 'narration',
          text: 'The hall is full of old costumes. In the middle stands an elegant woman, and she is looking at your shoes.',
          translation: '礼堂里堆满了旧戏服。中间站着一位优雅的女士，正盯着你的鞋子看。',
        },
        {
          id: 'ch1_s3_02',
          type: 'dialogue',
          characterId: 'mia',
          text: "That's Sophie. She works for a fashion magazine, and she helps us with the costumes.",
          translation: '那是 Sophie。她在时尚杂志工作，来帮我们准备戏服。',
        },
        {
          id: 'ch1_s3_03',
          type: 'dialogue',
          characterId: 'sophie',
          text: 'Hello, darling! A new face! Who are you, and what can you do?',
          translation: '你好，亲爱的！新面孔！你叫什么名字？会做什么？',
        },
        {
          id: 'ch1_s3_04',
          type: 'conversation',
          characterId: 'sophie',
          goal: 'Tell Sophie your name and offer to help.',
          goalZh: '告诉 Sophie 你的名字，并主动提出帮忙。',
          hints: [
            "Hi, I'm Lin. Can I help you with the costumes?",
            "Hello, my name is Lin. I'm new here. I can carry the boxes.",
          ],
          hintsTranslation: [
            '你好，我叫 Lin。我可以帮你整理戏服吗？',
            '你好，我叫 Lin。我是新来的。我可以搬箱子。',
          ],
          maxAttempts: 3,
          evaluationPrompt:
            'The learner is a beginner. Accept any answer in English that gives a name and offers some kind of help. Ignore small mistakes in grammar and spelling. Refuse an answer that lacks the name or the offer.',
        },
        {
          id: 'ch1_s3_05',
          type: 'dialogue',
          characterId: 'sophie',
          text: 'Lovely to meet you! First, try this on. It needs a brave person.',
          translation: '很高兴认识你！先试试这件。它需要一个勇敢的人来穿。',
        },
        {
          id: 'ch1_s3_06',
          type: 'dialogue',
          characterId: 'mia',
          text: 'Whoa! Gold buttons! You look like a king who can skateboard!',
          translation: '哇！金色纽扣！你看起来像个会玩滑板的国王！',
        },
        {
          id: 'ch1_s3_07',
          type: 'dialogue',
          characterId: 'sophie',
          text: 'Darling, this jacket looks AMAZING on you!',
          translation: '亲爱的，这件外套你穿着太好看了！',
        },
        {
          id: 'ch1_s3_08',
          type: 'read_aloud',
          characterId: 'sophie',
          text: 'This jacket looks amazing on you.',
          translation: '这件外套你穿着太好看了。',
        },
      ],
    },
    {
      id: 'ch1_s4',
      title: 'Under the Stage',
      titleZh: '舞台下面',
      steps: [
        {
          id: 'ch1_s4_01',
          type: 'narration',
          text: 'You put your hand into the pocket of the jacket. There is a piece of paper inside, yellow and very old.',
          translation: '你把手伸进外套口袋。里面有一张纸，发黄了，很旧。',
        },
        {
          id: 'ch1_s4_02',
          type: 'dialogue',
          characterId: 'mia',
          text: 'Wait, what is THAT? Show me!',
          translation: '等等，那是什么？给我看看！',
        },
        {
          id: 'ch1_s4_03',
          type: 'dialogue',
          characterId: 'mia',
          text: 'It says: "Look under the stage. Bring a friend."',
          translation: '上面写着：“看看舞台下面。带上一个朋友。”',
        },
        {
          id: 'ch1_s4_04',
          type: 'dialogue',
          characterId: 'mia',
          text: "I'm a friend! And I have a flashlight! Are you coming?",
          translation: '我就是朋友！我还有手电筒！你来吗？',
        },
        {
          id: 'ch1_s4_05',
          type: 'choice',
          prompt: 'You want to be part of this adventure. What do you say?',
          promptTranslation: '你也想参加这次冒险。你怎么说？',
          options: [
            { id: 'a', text: 'Count me in!', translation: '算我一个！' },
            { id: 'b', text: 'Leave me out of this!', translation: '别把我扯进去！' },
            { id: 'c', text: 'Have fun without me!', translation: '你们玩吧，我就不去了！' },
          ],
          correctOptionId: 'a',
          feedback: {
            correct: 'Yes! "Count me in!" means that you want to take part. 🔦',
            correctTranslation: '对！“Count me in!” 表示你也要参加。🔦',
            incorrect: 'Then Mia would go alone! To take part, say "Count me in!"',
            incorrectTranslation: '那 Mia 就得一个人去了！想参加的话，就说 “Count me in!”',
          },
        },
        {
          id: 'ch1_s4_06',
          type: 'dialogue',
          characterId: 'mia',
          text: "Okay, let's go! You first. I'm right behind you. FAR behind you.",
          translation: '好，走吧！你先。我就跟在你后面。很后面。',
        },
        {
          id: 'ch1_s4_07',
          type: 'narration',
          text: 'It is dark and dusty under the stage. Your foot hits something. It is a little wooden box. 📦',
          translation: '舞台下面又黑又满是灰尘。你的脚碰到了什么东西。是一个小木盒。📦',
        },
        {
          id: 'ch1_s4_08',
          type: 'narration',
          text: 'There is a name on the box, under thirty years of dust. You wipe it clean. It is YOUR name. 😱',
          translation: '盒子上积了三十年的灰，下面写着一个名字。你把灰擦掉。那是你的名字。😱',
        },
      ],
    },
  ],
  summary: {
    keyPhrases: [
      {
        phrase: "I'd love to!",
        translation: '我很乐意！',
        example: "Do you want to have lunch with us? I'd love to!",
        exampleTranslation: '想和我们一起吃午饭吗？我很乐意！',
      },
      {
        phrase: "We're almost there!",
        translation: '我们快到了！',
        example: "Don't stop now. We're almost there!",
        exampleTranslation: '现在别停。我们快到了！',
      },
      {
        phrase: 'try this on',
        translation: '试穿这件',
        example: 'Can I try this on in a bigger size?',
        exampleTranslation: '这件我可以试穿大一号的吗？',
      },
      {
        phrase: 'Count me in!',
        translation: '算我一个！',
        example: 'Are you going to the beach? Count me in!',
        exampleTranslation: '你们要去海边吗？算我一个！',
      },
    ],
    scoreDimensions: ['comprehension', 'expression', 'pronunciation'],
  },
};
