import { ENDPOINTS } from '@/api/endpoints';

import { createServer, type RunningServer } from './createServer';
import { signInTestUser, type TestUser } from './testing/testUser';

let server: RunningServer;
let ann: TestUser;
const threads = ENDPOINTS.COMPANION_MEM0_THREADS;

beforeEach(async () => {
  server = await createServer({ now: () => 1_700_000_000_000 });
  ann = await signInTestUser(server, '13800000001');
});
afterEach(() => server.close());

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
  const [mine, answer] = body.messages as { [field: string]: string }[];
  expect(mine).toMatchObject({ role: 'user', tips: expect.stringContaining('really like') });
  expect(answer?.role).toBe('assistant');
  expect(String(answer?.timestamp) > String(mine?.timestamp)).toBe(true);

  const translated = await ann.send('POST', ENDPOINTS.CHAT_TRANSLATE, { text: answer?.content });
  expect(translated.body.translation).toMatch(/\p{Script=Han}/u);

  await ann.send('DELETE', session);
  expect((await ann.send('POST', `${session}/messages`, { message: 'Hi' })).status).toBe(404);
});
test('a companion still knows the learner after a new chat, and others do not', async () => {
  await ann.send('POST', threads, { characterId: 'mia' });
  await ann.send('POST', `${threads}/mia/messages`, { message: 'Hi! My name is Xiaoming.' });
  await ann.send('DELETE', `${threads}/mia`);
  const again = await ann.send('POST', threads, { characterId: 'mia' });
  expect(again.body.data.welcomeMessage).toMatchObject({
    content: expect.stringContaining('Xiaoming'),
    translation: expect.stringContaining('Xiaoming'),
  });
  const other = await ann.send('POST', threads, { characterId: 'jack' });
  expect(JSON.stringify(other.body)).not.toContain('Xiaoming');
});
