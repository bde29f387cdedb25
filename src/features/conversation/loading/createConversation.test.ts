/*
 * Checks createConversation against a test server: what it sends, when it gives up quietly and
 * when it throws. Failures are produced by adding faults to the server for one endpoint, and the
 * recorded requests show whether a conversation was asked for.
 */
import { serveUser } from '../../../../test/serveUser';

import { ENDPOINTS } from '@/api';
import { i18n } from '@/i18n';
import type { ConversationConfig } from '@/navigation/records';

import { createConversation } from './createConversation';

const served = serveUser();
const setup = {
  difficulty: 'cet4',
  englishVariant: 'american',
  conversationStyle: 'casual',
  enableTips: true,
  voiceId: 'mia',
  voiceName: 'Mia',
  voiceGender: 'female',
} as const;
const free: ConversationConfig = {
  ...setup,
  mode: 'free',
  scenarioType: 'predefined',
  selectedScenario: { id: 'free_conversation' },
};
/**
 * The stray spaces are deliberate input: the expected request below repeats them, so custom text
 * must be sent untrimmed.
 */
const custom: ConversationConfig = {
  ...setup,
  mode: 'scenario',
  scenarioType: 'custom',
  customRole: ' Barista',
  customScenario: 'I want a latte. ',
};

/**
 * By default somebody is still waiting; a test passes its own mayGoOn to play a learner who has
 * left.
 */
const create = (config: ConversationConfig, mayGoOn = () => true) =>
  createConversation({
    config,
    userId: served.userId,
    language: 'en',
    t: i18n.t,
    onStage: () => undefined,
    mayGoOn,
  });
/**
 * Filters by this test's user, so requests made for another user don't count.
 */
const readCreations = () =>
  served.server.requests
    .list(ENDPOINTS.CHAT_SESSIONS)
    .filter(({ userId }) => userId === served.userId)
    .map(({ body }) => body);

test.each([
  [
    free,
    {
      predefined_scenario_id: 'free_conversation',
      ai_role: 'English Teacher',
      scenario: 'General English Conversation',
      session_title: 'General English Conversation',
    },
  ],
  [
    custom,
    { ai_role: ' Barista', scenario: 'I want a latte. ', session_title: 'I want a latte. ' },
  ],
])('a conversation is made as it was set up: %#', async (config, sent) => {
  const chat = await create(config);
  expect(chat).toMatchObject({ config, sessionId: expect.any(String) });
  expect(chat!.welcomeMessage!.content).not.toBe('');
  const [request] = readCreations();
  expect(request).toMatchObject({ ...sent, voice_id: 'mia', enable_tips: true });
  // toMatchObject overlooks extra keys, so this compares the presence of the key itself: a custom
  // conversation must not send it at all.
  expect('predefined_scenario_id' in request!).toBe('predefined_scenario_id' in sent);
});

test('without a description of the partner, or with nobody waiting, no conversation is made', async () => {
  served.server.faults.add({ path: ENDPOINTS.CHAT_PREPARE, kind: 'unsuccessful', error: 'Busy' });
  await expect(create(free)).rejects.toThrow('Busy');
  // Null comes back whether or not the fault still applies, because mayGoOn is asked before the
  // reply is examined.
  expect(await create(free, () => false)).toBeNull();
  expect(readCreations()).toEqual([]);
});

test('a reply without a conversation is a failure', async () => {
  served.server.faults.add({ path: ENDPOINTS.CHAT_SESSIONS, kind: 'unsuccessful' });
  await expect(create(free)).rejects.toThrow(i18n.t('conversation.loading.createFailedMessage'));
});
