/*
 * Checks how a conversation is put into words, without rendering: its title, its info rows, and
 * the role and scenario of its list row. Scenario titles follow the language passed in, here 'en',
 * while labels come from i18n.t in Chinese, so the expected values mix both.
 */
import { i18n } from '@/i18n';
import type { Scenario } from '@/navigation/records';

import {
  type ChatParams,
  getConversationTitle,
  listSessionInfo,
} from './chat/describeConversation';
import { getDisplayRole, getDisplayScenario } from './list/describeSession';

const scenarios = [{ id: 'hotel', title: { 'zh-CN': '酒店', en: 'Hotel' } }] as Scenario[];
const stored = {
  sessionId: 'chat',
  scenario: 'hotel',
  aiRole: 'Manager',
  difficultyLevel: 'cet6',
  englishVariant: 'british',
  conversationStyle: 'balanced',
  enableTips: false,
  voiceId: null,
  voiceName: null,
  predefinedScenarioId: 'hotel',
};
const around = { scenarios, language: 'en', t: i18n.t } as const;

// The cases go down the order of fallbacks in getConversationTitle, from a voice name to the fixed
// text.
test.each([
  ['Mia', { config: { voiceName: 'Mia', mode: 'free' } }],
  ['Free Chat', { config: { voiceName: '', mode: 'free' } }],
  ['Hotel', { config: { mode: 'scenario', selectedScenario: scenarios[0] } }],
  ['Manager', { sessionInfo: stored }],
  ['hotel', { sessionInfo: { ...stored, aiRole: '' } }],
  ['English Practice', {}],
])('a chat is titled "%s"', (title, params) => {
  expect(getConversationTitle(params as unknown as ChatParams, 'en')).toBe(title);
});

test('tells how a stored conversation was set up, as far as it is known', () => {
  const items = listSessionInfo(
    { sessionId: 'chat', sessionInfo: stored },
    { ...around, rounds: 3 },
  );
  // The voice is '-' because its stored name is null. Tips read '关闭' and not '-', since a stored
  // false is an answer.
  expect(items.map(({ value }) => value)).toEqual([
    'Hotel',
    'CET-6',
    '英式英语',
    '-',
    '-',
    '关闭',
    '3 轮',
  ]);
});

// Each case overrides a few fields of stored. The id 'gone' matches no scenario and is shown
// itself, ahead of the stored 'hotel'.
test.each([
  [{}, 'Manager', 'Hotel'],
  [{ scenario: 'general', aiRole: 'english_coach' }, '英语教练', '自由对话'],
  [{ voiceName: 'Mia', predefinedScenarioId: 'gone' }, 'Mia', 'gone'],
  [{ predefinedScenarioId: null, scenario: 'In a cafe' }, 'Manager', 'In a cafe'],
])('a row with %j is about %s, %s', (changes, role, scenario) => {
  const session = { ...stored, ...changes };
  expect(getDisplayRole(session, i18n.t)).toBe(role);
  expect(getDisplayScenario(session, around)).toBe(scenario);
});
