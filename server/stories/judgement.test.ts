/*
 * Tests how written answers to conversation questions are judged, on answers that reach the goal
 * and answers that share words with it but miss it. The table names a question by the start of its
 * English goal; the question found in talks then lends its goal and expected answer to
 * judgeWrittenAnswer. The later tests look at score, feedback and corrections, at a scenario
 * outside the stories, and at a goal without ideas of its own.
 */
import { getChapter, type ScenarioStep } from '@/features/scenario/data';

import { judgeWrittenAnswer } from '../mind/written/answer';
import { STORY_LINES } from '../content/stories';

/** To each question, in the order of the stories, what says it and what doesn't. */
const ANSWERS: readonly (readonly [goal: string, fair: string[], wrong: string[]])[] = [
  [
    'Tell Mia that you are lost',
    [
      'I have no idea where I am. How do I get to Room 12?',
      'i lost my way i want to go to room twelve',
    ],
    [
      "I'm looking for Room 20.",
      'Zoe is lost and she is looking for Room 12.',
      "I'm not lost. I know where Room 12 is.",
    ],
  ],
  [
    'Tell Zoe whether you like',
    [
      "No, I can't stand it. The taste is horrible.",
      "I don't mind it. It gives the pizza a fresh taste.",
    ],
    ['Yes, I like it.', "I don't like Mondays because I have to get up early."],
  ],
  [
    'Tell Mia how it was',
    ['It was not bad. Can you teach me the way to stop?'],
    [
      'It was fun. Can you teach me how to jump?',
      'Stop stop stop.',
      "It was fun, and now I'll teach you how to stop.",
    ],
  ],
  [
    'Suggest buying a new cactus',
    ["Why don't we buy him a new cactus?", 'Noah misses his cactus. Shall we buy him a new one?'],
    ["Let's not buy a cactus.", 'cactus cactus cactus', 'How about a birthday cake?'],
  ],
  [
    'Give Mia a tip',
    ["Why don't you make a story with the dates?", 'Read the dates aloud before you go to bed.'],
    ["Don't draw pictures.", 'Forty-two is a lot.'],
  ],
  [
    'Tell Noah the truth',
    ['Surprise! He is yours. Happy birthday!', 'Mia and I bought it for your birthday.'],
    ["The cactus isn't a gift for you.", 'Can I have the cactus as a gift?'],
  ],
  [
    'Text Mia',
    ['Why are you so quiet today?', "Hey, what's the matter?"],
    ["What's wrong with Noah?", "I'm fine."],
  ],
  [
    'Ask Mia to meet you',
    ['Where can I meet you? I want to tell you the truth.'],
    ["Let's meet at the mall and buy some clothes.", "I don't want to meet you."],
  ],
  [
    'Explain to Mia',
    ["It wasn't your comic! It was my cake.", 'The terrible thing was my cake!'],
    ["I wasn't talking about my cake.", 'Your cake is terrible.'],
  ],
  [
    'Mia is nervous',
    [
      "It's okay. I will help you with your lines.",
      'You practiced so much. Everything will be fine.',
    ],
    ["You can't do it.", 'If you make a mistake, everybody will laugh at you.'],
  ],
  [
    'Say goodbye',
    ["Thank you for being my friend. I'll never forget you."],
    ["Thank you, but I won't miss you.", 'Thank you thank you thank you'],
  ],
  [
    'Apologize to Emma',
    ['My apologies, Emma. There was a potato accident in the elevator.'],
    ["I'm not sorry. I didn't help anybody.", 'Sorry, I overslept.'],
  ],
  [
    'Suggest your ad',
    ["Everyone's working. Somebody opens the chips. Now nobody's working."],
    ['Somebody opens a bag of chips, and nobody stops working.', 'Somebody opens the window.'],
  ],
  [
    'Admit your mistake',
    ["That's on me, I sent it by accident. I can write a new email now."],
    ["It wasn't my mistake, and I won't call her.", 'I will call you tomorrow.'],
  ],
  [
    'Agree to give',
    ["I'm nervous, but I'll do it. Dan, can you help me, please?"],
    ["I won't do it. Dan, can you do it?", "Yes, I'll do it alone. I don't need help."],
  ],
];

const talks = STORY_LINES.flatMap(({ chapters }) => chapters)
  .flatMap(({ episodes }) => episodes)
  .flatMap(({ script }) => script)
  .flatMap((line) => ('goal' in line ? line : []));

test.each(ANSWERS)('"%s …" is told from what only sounds like it', (start, fair, wrong) => {
  // The first goal that begins so is taken, so a start in the table must be long enough to tell
  // its question from the others. One that fits no goal makes the test throw.
  const talk = talks.find(({ goal }) => goal[0].startsWith(start))!;
  const judge = (answer: string) =>
    judgeWrittenAnswer({ goal: talk.goal[0], expectedAnswer: talk.expected, answer }).achieved;
  // Comparing the misjudged answers with an empty list, rather than each verdict with true, makes
  // a failure show the answers themselves.
  expect(fair.filter((answer) => !judge(answer))).toEqual([]);
  // The goal itself is tried as a wrong answer too: to copy the task doesn't fulfil it.
  expect([...wrong, talk.goal[0]].filter(judge)).toEqual([]);
});

test('a miss is told what is still to be said, and a hit what was wrong in it', () => {
  const judge = (start: string, answer: string) => {
    const { goal, expected } = talks.find((talk) => talk.goal[0].startsWith(start))!;
    // The goal is given in Chinese here and in English in the table, so the judge has to cope with
    // both.
    return judgeWrittenAnswer({ goal: goal[1], expectedAnswer: expected, answer });
  };
  // Being lost is said, but the room isn't, and the feedback has to name the missing part.
  const half = judge('Tell Mia that', "I'm lost, can you help me?");
  expect(half).toMatchObject({ achieved: false, feedback: expect.stringContaining('12 号教室') });
  expect(half.score).toBeLessThan(5);
  // "Very like" is a mistake of grammar, not of meaning: the goal is reached and the correction
  // comes with it. Here a hit scores at least 5, while the miss above stays below.
  const hit = judge('Tell Zoe', 'I very like it because it is sweet.');
  expect(hit).toMatchObject({ achieved: true, corrections: [{ corrected: 'really like' }] });
  expect(hit.score).toBeGreaterThanOrEqual(5);
});

test('a scenario has its own, and what nobody wrote ideas for is judged by the expected answer', () => {
  const steps = getChapter('mia_school_ch1')!.scenes.flatMap((scene) => scene.steps);
  const { goal, hints } = steps.find(({ type }) => type === 'conversation') as Extract<
    ScenarioStep,
    { type: 'conversation' }
  >;
  const judge = (answer: string, about = goal) =>
    judgeWrittenAnswer({ goal: about, expectedAnswer: hints[0]!, answer }).achieved;
  // The arrow keeps the index that map passes from becoming the second argument, about, and so
  // replacing the goal. Three verdicts mean that the step has two hints.
  expect([...hints, 'My name is Tom and I can carry something.'].map((it) => judge(it))).toEqual([
    true,
    true,
    true,
  ]);
  // The first gives a name but asks for help, the second offers help but gives no name: each says
  // only half of what Tom's answer above says.
  expect(
    ["I'm Tom. Can you help me?", "I'm new here. Can I help you?"].filter((it) => judge(it)),
  ).toEqual([]);

  // With a goal that no ideas belong to, the first hint is what an answer is compared with. A
  // refusal in similar words, one word repeated and a question about something else must still
  // fail.
  const other = 'Say hello';
  expect(judge("Hello, I'm Lin. I could help with the costumes.", other)).toBe(true);
  expect(
    ["I won't help you with the costumes.", 'help help help', 'Where is the bus stop?'].filter(
      (it) => judge(it, other),
    ),
  ).toEqual([]);
});
