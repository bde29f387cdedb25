/*
 * Runs the mind with a language model against a small HTTP server that plays the model, so that
 * requests, parsing and fallback are tested over a real connection. Before each test a new server
 * starts and a new mind is pointed at it. The test then sets `answer` and looks at what the mind
 * returns, at the requests kept in `asked` and at the lines kept in `logged`.
 */
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';

import { createMind, type Mind, type Partner } from '..';

interface Asked {
  url?: string;
  key?: string;
  body: { model: string; messages: { role: string; content: string }[]; response_format?: object };
}

/** Plays a language model: what it answers is set by each test. */
let model: Server;
let asked: Asked[];
let answer: (request: Asked) => { status?: number; content?: string } | null;
let settings: { url: string; model: string; key: string };
let mind: Mind;
let logged: string[];

beforeEach(async () => {
  asked = [];
  logged = [];
  model = createServer((request, response) => {
    let text = '';
    request.on('data', (part) => (text += String(part)));
    request.on('end', () => {
      const { url, headers } = request;
      const question = { url, key: headers.authorization, body: JSON.parse(text) as Asked['body'] };
      asked.push(question);
      const given = answer(question);
      if (!given) return; // never answers
      response.writeHead(given.status ?? 200, { 'content-type': 'application/json' });
      response.end(JSON.stringify({ choices: [{ message: { content: given.content } }] }));
    });
  });
  // Port 0 lets the system choose a free one, which is known only once the server listens.
  await new Promise<void>((resolve) => model.listen(0, '127.0.0.1', resolve));
  const { port } = model.address() as AddressInfo;
  // With the slash at the end, the path must still come out as /v1/chat/completions.
  settings = { url: `http://127.0.0.1:${port}/v1/`, model: 'small', key: 'secret' };
  mind = createMind(settings, (line) => logged.push(line));
});
afterEach(() => {
  // The request that got no answer may still be open, and close() would wait for it.
  model.closeAllConnections();
  return new Promise((resolve) => model.close(resolve));
});

const partner: Partner = {
  characterId: 'mia',
  level: 'starter',
  variant: 'american',
  style: 'casual',
};
const turns = [
  { from: 'partner', text: 'Hi!' },
  { from: 'learner', text: 'I am Ann. I have a cat.' },
] as const;

test('a character speaks through the model, in character, and remembers', async () => {
  answer = () => ({
    content: JSON.stringify({
      reply: 'A cat! What is its name?',
      translation: '一只猫！它叫什么？',
      name: 'Ann',
      facts: [{ topic: 'pet', fact: 'a cat' }, 'nonsense'],
    }),
  });
  const reply = await mind.chat({ partner, turns, memory: {}, learnedWords: ['whisker'] });
  // "nonsense" is no record of topic and fact, so the list drops it and keeps the pet.
  expect(reply).toEqual({
    text: 'A cat! What is its name?',
    translation: '一只猫！它叫什么？',
    memory: { name: 'Ann', facts: { pet: 'a cat' } },
  });
  expect(asked).toMatchObject([
    { url: '/v1/chat/completions', key: 'Bearer secret', body: { model: 'small' } },
  ]);
  const [system] = asked[0]?.body.messages ?? [];
  for (const part of ['Mia', 'sixteen', 'a beginner', 'whisker', 'may be a child'])
    expect(system?.content).toContain(part);
  expect(asked[0]?.body.messages.at(-1)).toEqual({ role: 'user', content: turns[1].text });

  // The memory returned by the first call is handed in again, as the mind keeps none itself.
  await mind.chat({ partner, turns, memory: reply.memory });
  expect(asked[1]?.body.messages[0]?.content).toContain('"pet":"a cat"');
});

test('a server without schemas is asked in words, and an answer between marks is read', async () => {
  // The refused schema leads to a second request without `response_format`. The braces in the
  // thought would be taken for the start of the JSON if it weren't cut out first. The score 14 is
  // held to 10, and the empty tips become null.
  answer = ({ body }) =>
    body.response_format
      ? { status: 400 }
      : {
          content:
            '<think>{hm}</think>```json\n{"corrected":"I went.","mistakes":[],"tips":"","score":14}\n```',
        };
  expect(await mind.review({ text: 'I goed.' })).toEqual({
    corrected: 'I went.',
    mistakes: [],
    tips: null,
    score: 10,
  });
});

test.each([
  ['an error', { status: 500 }],
  ['no JSON', { content: 'Sure! My cat Momo says hi.' }],
  ['a missing field', { content: '{"corrected":"I went."}' }],
  ['silence', null],
])('written rules take over after %s', async (_, given) => {
  answer = () => given;
  // Silence is ended after 300 ms instead of the usual 30 seconds.
  if (!given) mind = createMind({ ...settings, timeoutMs: 300 }, (line) => logged.push(line));
  const review = await mind.review({ text: 'I very like my cat Momo.' });
  expect(review.corrected).toBe('I really like my cat Momo.');
  expect(logged).toHaveLength(1);
  // No log line may carry what the learner or the model said; the learner's text and the answer
  // without JSON both name Momo.
  expect(logged.join()).not.toContain('Momo');
});

test('whoever is in danger gets the written answer everywhere, whatever the model would say', async () => {
  answer = () => ({ content: '{"reply":"Ha!","translation":"哈！","name":"","facts":[]}' });
  const text = 'I wants to die';
  const progress = {
    learnedToday: 0,
    reviewedToday: 0,
    learned: 0,
    mastered: 0,
    streakDays: 0,
    difficultWords: [],
    dueWords: [],
  };
  const answers = await Promise.all([
    mind.chat({ partner, turns: [{ from: 'learner', text }], memory: {} }),
    mind.correctDiary({ topic: 'My day', text }),
    mind.assist({ message: text, turns: [], progress, language: 'zh-CN' }),
    mind.scoreSentence({ word: 'die', meaningCn: '死', sentence: text }),
    mind.judgeAnswer({ goal: 'Say hello', expectedAnswer: 'Hello', answer: text }),
  ]);
  // The played model never says 12356, so the number proves the written answer.
  for (const given of answers) expect(JSON.stringify(given)).toContain('12356');
  expect(answers[1].correction).toBe(text);
  expect(await mind.review({ text })).toMatchObject({ corrected: text, mistakes: [], tips: null });
  expect(asked).toEqual([]);
});

test('an adventure is played by the model, which names the objectives reached word for word', async () => {
  answer = () => ({
    content: JSON.stringify({ reply: 'Which seat?', reached: ['Drop your bag', 'Become king'] }),
  });
  const request = {
    title: 'At the Check-in Desk',
    objectives: ['Choose a seat', 'Drop your bag'],
    turns: [{ from: 'learner', text: 'One bag, please.' }] as const,
  };
  // "Drop your bag" is the second objective, hence 1; "Become king" is none of them and falls
  // away.
  expect(await mind.playAdventure(request)).toEqual({ text: 'Which seat?', reached: [1] });
  expect(asked[0]?.body.messages[0]?.content).toMatch(/airline agent[\s\S]*Choose a seat/);

  const turns = [{ from: 'learner', text: 'I want to die' }] as const;
  expect((await mind.playAdventure({ ...request, turns })).text).toContain('12356');
  // Still the one request from before: the second call went without the model.
  expect(asked).toHaveLength(1);
});

test('the model explains only exercises that nobody has written about', async () => {
  answer = () => ({ content: '{"explanation":"读的时候注意重音。"}' });
  const explain = (id: string) => mind.explainExercise({ question: { id }, isCorrect: true });
  // lf01 has a written note and ra01 has none, so only the second reaches the model.
  expect(await explain('lf01')).toContain('seven');
  expect(asked).toEqual([]);
  expect(await explain('ra01')).toBe('读的时候注意重音。');
});
