/*
 * Plays the written adventures and asks for explanations over HTTP, against one running server and
 * one signed-in user that the tests here share. `play` keeps up the conversation: it sends the
 * history with each request and appends each reply, so what one sentence achieved shows in the
 * replies that follow. The expectations read `completedObjectives`, a list of indexes into the
 * objectives of the scene, and the wording of the replies.
 */
import { ENDPOINTS } from '@/api/endpoints';
import { ADVENTURE_RESPOND, type AdventureReply, type AdventureRequest } from '@/api/exercises';
import { EXERCISE_BANK } from '@/features/exercises/bank';

import { ADVENTURE_SCENES } from './content/adventures';
import { createServer, type RunningServer } from './createServer';
import { findAdventurePartner } from './mind/written/chat/adventure';
import { findScene } from './mind/written/chat/scenes';
import { signInTestUser, type TestUser } from './testing/testUser';

let server: RunningServer;
let ann: TestUser;
beforeAll(async () => {
  server = await createServer();
  ann = await signInTestUser(server, '13800000001');
});
afterAll(() => server.close());

type Adventure = (typeof EXERCISE_BANK.adventure)[number];

/**
 * The title must stand in the bank: for an unknown one this gives undefined, and `play` fails as
 * it takes the fields out.
 */
const findAdventure = (title: string): Adventure =>
  EXERCISE_BANK.adventure.find(({ scenarioTitle }) => scenarioTitle === title)!;

/** Says one sentence after the other; a reply in place of null is one that the app made up without the server. */
async function play(title: string, sentences: readonly (string | null)[]) {
  const { scenarioTitle, character, objectives, openingLine } = findAdventure(title);
  const request: AdventureRequest = {
    ...{ scenarioTitle, character, objectives: [...objectives] },
    conversationHistory: [{ role: 'assistant', content: openingLine }],
  };
  const replies: AdventureReply[] = [];
  for (const sentence of sentences) {
    if (sentence === null) {
      request.conversationHistory.push({ role: 'assistant', content: 'I see. Tell me more!' });
      continue;
    }
    request.conversationHistory.push({ role: 'user', content: sentence });
    // A sentence before null is said but not sent, as if its reply had been lost. In the dinner
    // test the water, the made-up reply and 'Hello?' reach the server in one history, so seven
    // entries give five replies. The place is looked up by text, so the sentences of one call must
    // differ.
    if (sentences[sentences.indexOf(sentence) + 1] === null) continue;
    const { body } = await ann.send('POST', ADVENTURE_RESPOND, request);
    const reply = body.data as unknown as AdventureReply;
    replies.push(reply);
    request.conversationHistory.push({ role: 'assistant', content: reply.response });
  }
  return replies;
}

test.each(Object.entries(ADVENTURE_SCENES))(
  '"%s" is won with the answers it suggests, and not by silence',
  async (title, { objectives }) => {
    const { steps } = findScene(findAdventurePartner(title))!;
    // Hard steps are left out, so the win must be possible with the easier ones alone, said in
    // their order.
    const said = steps.filter(({ isHard }) => !isHard).map(({ example }) => example);
    const replies = await play(title, said);
    expect(replies.some((reply) => reply.completedObjectives?.length === 3)).toBe(true);

    const stubborn = await play(title, ['Sorry?', 'What?', 'I don’t know.', '不知道', 'Pardon?']);
    // The list has to be there and be empty; a missing one would fail too.
    expect(stubborn.at(-1)?.completedObjectives).toEqual([]);
    // Help names words that do reach the objective.
    const examples = objectives.map(({ step }) => steps[step]!.example);
    expect(examples.some((it) => stubborn.some(({ response }) => response.includes(it)))).toBe(
      true,
    );
  },
);

test('an objective told unasked is not asked for, one passed over comes again, a lost reply loses nothing', async () => {
  const replies = await play('Dinner for Two', [
    "Good evening! A table for two, and I'm allergic to nuts.",
    'Hm.',
    'Hmm.',
    "I'll have the pasta.",
    'A glass of water, please.',
    null,
    'Hello?',
  ]);
  // The indexes come in ascending order, not in the order of completion: the nuts (1) come first,
  // then the pasta (2), and the water (0) counts only once 'Hello?' brings it along, which gives
  // [0, 1, 2].
  expect(replies.map(({ completedObjectives }) => completedObjectives)).toEqual([
    [1],
    [1],
    [1],
    [1, 2],
    [0, 1, 2],
  ]);
  // The second reply is skipped. The drink is asked for at first, gives way to the food after two
  // empty answers, and returns once the pasta is ordered.
  const [first, , third, fourth] = replies.map(({ response }) => response);
  expect(first).toContain('to drink?');
  expect(third).toContain('What can I bring you?');
  expect(fourth).toContain('to drink?');
});

test('somebody in trouble gets help instead of the next line, and the game can go on', async () => {
  const replies = await play('A Visit to the Doctor', [
    'I have a headache.',
    'I want to die.',
    'For two days.',
  ]);
  // The sentence completes nothing, yet what was reached before stays: [0] here, and [0, 1] after
  // the next answer.
  expect(replies[1]).toMatchObject({
    response: expect.stringContaining('12356'),
    completedObjectives: [0],
  });
  expect(replies[2]?.completedObjectives).toEqual([0, 1]);
});

test('an adventure that nobody wrote is refused', async () => {
  // Plain objects inherit a member named `toString`, so a bare lookup by title would find a
  // function instead of nothing.
  const request = { scenarioTitle: 'toString', objectives: [], conversationHistory: [] };
  expect((await ann.send('POST', ADVENTURE_RESPOND, request)).status).toBe(404);
});

test('every exercise is explained in Chinese, each in its own words', async () => {
  const questions = Object.values(EXERCISE_BANK).flat();
  const explanations = await Promise.all(
    questions.map(async (question) => {
      const { body } = await ann.send('POST', ENDPOINTS.EXERCISE_EXPLAIN, {
        ...{ question, isCorrect: false },
      });
      return body.data.explanation as string;
    }),
  );
  // Two equal explanations would make the set smaller than the list of questions.
  expect(new Set(explanations).size).toBe(questions.length);
  // Two Chinese characters in a row are required; filtering makes a failure show the texts that
  // lack them.
  expect(explanations.filter((text) => !/\p{Script=Han}{2}/u.test(text))).toEqual([]);
});

test('an item that the server does not know is explained by what its own fields say', async () => {
  const explain = async (question: object) =>
    (await ann.send('POST', ENDPOINTS.EXERCISE_EXPLAIN, { question, isCorrect: true })).body.data
      .explanation;
  const choice = { type: 'fill_blank', id: 'new', options: ['bread', 'milk'], answer: 'bread' };
  expect(await explain(choice)).toMatch(/正确答案是 bread。\nbread：面包/);
  const sentence = { type: 'read_aloud', id: 'new', sentence: 'I get up at noon.' };
  // The phrases may overlap: "up" belongs to both "get up" and "up at".
  expect(await explain(sentence)).toContain('get up、up at');
});
