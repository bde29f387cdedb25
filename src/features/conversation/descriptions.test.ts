import { i18n } from '@/i18n';
import type { Scenario } from '@/navigation/records';

import {
  type ChatParams,
  getConversationTitle,
  listSessionInfo,
} from './chat/describeConversation';
import { describeSession } from './list/describeSession';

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

test.each([
  [{ lastMessage: '123456789012345' }, ['Manager', 'Hotel', 'CET-6 · 123456789012345']],
  [{ lastMessage: '1234567890123456' }, ['Manager', 'Hotel', 'CET-6 · 123456789012345...']],
  [{ scenario: 'general', aiRole: 'english_coach' }, ['英语教练', '自由对话', 'CET-6 · 暂无消息']],
  [{ voiceName: 'Mia', predefinedScenarioId: 'gone' }, ['Mia', 'gone', 'CET-6 · 暂无消息']],
  [
    { predefinedScenarioId: null, scenario: 'In a cafe', difficultyLevel: 'B9' },
    ['Manager', 'In a cafe', 'B9 · 暂无消息'],
  ],
])('a row reads %j', (changes, texts) => {
  const { role, scenario, preview } = describeSession(
    { ...stored, lastMessage: null, ...changes },
    around,
  );
  expect([role, scenario, preview]).toEqual(texts);
});
