import { getLocalizedText } from '@/components/chat/labels';
import { FREE_CONVERSATION_SCENARIO_ID } from '@/data/conversationOptions';
import type { ChatSessionSummary } from '@/database/conversations';
import type { Language, Translate } from '@/i18n';
import type { Scenario } from '@/navigation/records';

import { getDifficultyLabel } from '../optionLabels';

const PREVIEW_LENGTH = 15;

type Described = Pick<
  ChatSessionSummary,
  'voiceName' | 'aiRole' | 'scenario' | 'predefinedScenarioId' | 'difficultyLevel' | 'lastMessage'
>;

/** The texts of a conversation's row. */
export function describeSession(
  session: Described,
  { scenarios, language, t }: { scenarios: readonly Scenario[]; language: Language; t: Translate },
) {
  const { voiceName, aiRole, scenario, predefinedScenarioId: id, lastMessage } = session;
  const isFree = id === FREE_CONVERSATION_SCENARIO_ID || scenario === 'general';
  const known = scenarios.find((one) => one.id === id);
  const level = getDifficultyLabel(session.difficultyLevel, t) ?? session.difficultyLevel;
  const preview =
    lastMessage && lastMessage.length > PREVIEW_LENGTH
      ? `${lastMessage.slice(0, PREVIEW_LENGTH)}...`
      : lastMessage || t('conversationList.noMessages');
  return {
    role:
      voiceName || (aiRole === 'english_coach' ? t('conversation.mode.free.defaultRole') : aiRole),
    scenario: isFree
      ? t('conversation.mode.free.title')
      : id
        ? known
          ? getLocalizedText(known.title, language)
          : id
        : scenario,
    preview: `${level} · ${preview}`,
  };
}
