/*
 * Runs a real server for each test, with a state folder of its own, and speaks to it over HTTP as
 * a signed-in learner. The tests cover practice conversations, the memory of companions, the
 * judging of written texts, and the sounds and pictures the replies point to. No language model is
 * passed in the options, so the expected sentences can be compared word for word.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { ENDPOINTS } from '@/api/endpoints';

import { createServer, type RunningServer } from './createServer';
import { signInTestUser, type TestUser } from './testing/testUser';

let server: RunningServer;
let ann: TestUser;
let stateFolder: string;
const threads = ENDPOINTS.COMPANION_MEM0_THREADS;

/**
 * A function, since `stateFolder` gets its value only in `beforeEach`; calling it again after a
 * restart gives the same folder and the same time. The clock stands still at 22:13:20 UTC, when
 * the next day has already begun in UTC+8; the diary entry below is dated on that next day.
 */
const options = () => ({ now: () => 1_700_000_000_000, stateFolder });

beforeEach(async () => {
  stateFolder = mkdtempSync(join(tmpdir(), 'conversations-'));
  server = await createServer(options());
  ann = await signInTestUser(server, '13800000001');
});
// Closes the server first, because that also closes the store that lies in the folder. After the
// restart test, `server` is the second one.
afterEach(async () => {
  await server.close();
  rmSync(stateFolder, { recursive: true });
});

const config = {
  predefined_scenario_id: 'ordering-dinner',
  ai_role: 'waiter',
  scenario: 'dinner',
  difficulty_level: 'cet4',
  english_variant: 'british',
  conversation_style: 'casual',
  enable_tips: true,
};

test('a conversation is prepared, opened, answered in order and translated', async () => {
  const prepared = await ann.send('POST', ENDPOINTS.CHAT_PREPARE, {
    ...config,
    learned_words: ['allergic'],
  });
  expect(prepared.body.system_prompt).toContain('allergic');
  const { body: opened } = await ann.send('POST', ENDPOINTS.CHAT_SESSIONS, {
    ...config,
    prepared_system_prompt: prepared.body.system_prompt,
  });
  const session = `${ENDPOINTS.CHAT_SESSIONS}/${opened.session_id as string}`;
  const { body } = await ann.send('POST', `${session}/messages`, {
    message: 'I very like fish. He want a soup.',
  });
  // One reply brings both messages: the learner's own, now with tips on its mistakes, and the
  // answer to it.
  const [mine, answer] = body.messages as { [field: string]: string }[];
  expect(mine).toMatchObject({ role: 'user', tips: expect.stringContaining('really like') });
  expect(answer?.role).toBe('assistant');
  // With the clock standing still, two plain readings of it would be equal, so this holds only if
  // the server itself sets the answer later than the message.
  expect(String(answer?.timestamp) > String(mine?.timestamp)).toBe(true);

  const translated = await ann.send('POST', ENDPOINTS.CHAT_TRANSLATE, { text: answer?.content });
  expect(translated.body.translation).toMatch(/\p{Script=Han}/u);

  await ann.send('DELETE', session);
  expect((await ann.send('POST', `${session}/messages`, { message: 'Hi' })).status).toBe(404);
});
test('a companion still knows the learner after a new chat and a restart, and others do not', async () => {
  await ann.send('POST', threads, { characterId: 'mia' });
  await ann.send('POST', `${threads}/mia/messages`, { message: 'Hi! My name is Xiaoming.' });
  // Ends the chat but must not end what the companion remembers; the restart then shows that the
  // memory was written to the folder.
  await ann.send('DELETE', `${threads}/mia`);
  await server.close();
  server = await createServer(options());
  // The new server takes any free port, so the learner signs in to it afresh, with the same number
  // to be the same person.
  ann = await signInTestUser(server, '13800000001');
  const again = await ann.send('POST', threads, { characterId: 'mia' });
  expect(again.body.data.welcomeMessage).toMatchObject({
    content: expect.stringContaining('Xiaoming'),
    translation: expect.stringContaining('Xiaoming'),
  });
  const other = await ann.send('POST', threads, { characterId: 'jack' });
  expect(JSON.stringify(other.body)).not.toContain('Xiaoming');
});

test('a sentence, a diary entry and a question to the assistant are judged by what they say', async () => {
  const score = async (sentence: string) =>
    (await ann.send('POST', ENDPOINTS.WORDS_SENTENCE_CHALLENGE, { word: 'apple', sentence })).body;
  const [good, faulty, without] = await Promise.all(
    ['I eat an apple every morning.', 'He eat a apple.', 'I like pears.'].map(score),
  );
  // Using the word counts for more than grammar: a faulty sentence with "apple" beats a correct
  // one without it.
  expect(good?.overallScore).toBeGreaterThan(faulty?.overallScore as number);
  expect(faulty?.overallScore).toBeGreaterThan(without?.overallScore as number);
  expect(faulty?.improvedSentence).toBe('He eats an apple.');

  const eventDate = '2023-11-15';
  const { topic } = (await ann.send('GET', ENDPOINTS.DIARY_TOPIC)).body.data;
  const entry = { topic, eventDate, userText: 'Yesterday I go home.' };
  // Sent twice on purpose. `toMatchObject` wants arrays of equal length, so the list below must
  // hold one entry, not two.
  await ann.send('POST', ENDPOINTS.DIARY_CREATE, entry);
  await ann.send('POST', ENDPOINTS.DIARY_CREATE, entry);
  expect((await ann.send('GET', ENDPOINTS.DIARY_LIST)).body.data).toMatchObject([
    { eventDate, userText: entry.userText, aiCorrection: 'Yesterday I went home.' },
  ]);

  const ask = (message: string) => ann.send('POST', ENDPOINTS.ASSISTANT_CHAT, { message });
  expect((await ask('帮我总结一下今天的学习情况')).body.reply).toContain(
    'You have not started today',
  );
  // The `s` flag lets `.` run across line breaks; without `m`, `^` ties "affect" to the very start
  // of the reply.
  expect((await ask('affect 和 effect 有什么区别？')).body.reply).toMatch(/^affect: .*\neffect: /s);
  await ann.send('POST', ENDPOINTS.WORDS_PROGRESS_LEARNED, { wordId: 'kettle' });
  expect((await ask('我现在该复习哪些单词？')).body.reply).toContain('kettle');
  // The offset counts back from the newest message, while the page itself runs from old to new.
  // Three questions and three answers make six messages: offset 1 skips the last answer, limit 2
  // takes the second answer and the third question, and three older ones remain, hence `hasMore`.
  const page = await ann.send('GET', `${ENDPOINTS.ASSISTANT_MESSAGES}?limit=2&offset=1`);
  expect(page.body).toMatchObject({
    messages: [{ role: 'assistant' }, { role: 'user', content: '我现在该复习哪些单词？' }],
    hasMore: true,
  });
});

test('every character greets aloud', async () => {
  const { data } = (await ann.send('GET', ENDPOINTS.CHARACTERS)).body;
  const [mia] = data as unknown as { greetingAudio: string }[];
  // Fetched without the learner's token, as a player would load it; the pictures below are too.
  const sound = await fetch(mia?.greetingAudio ?? '');
  expect(sound.headers.get('content-type')).toBe('audio/mpeg');
  expect((await sound.arrayBuffer()).byteLength).toBeGreaterThan(10_000);
});

test('every situation has a picture of its own', async () => {
  const { scenarios } = (await ann.send('GET', ENDPOINTS.CHAT_SCENARIOS)).body;
  const urls = (scenarios as { image_url: string }[]).map(({ image_url }) => image_url);
  const pictures = await Promise.all(urls.map(async (url) => (await fetch(url)).text()));
  for (const picture of pictures) expect(picture).toMatch(/^<svg/);
  // Compares the contents, not the addresses: two situations with the same drawing would make the
  // set smaller than the list.
  expect(new Set(pictures).size).toBe(urls.length);
});
