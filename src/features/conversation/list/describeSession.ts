/*
 * Turns a stored session summary into the two texts a learner can read: the partner's name and the
 * scenario's title. Both functions are pure and fall back to the raw stored text when nothing
 * better is found.
 */
import { getLocalizedText } from '@/chat/labels';
import { FREE_CONVERSATION_SCENARIO_ID } from '@/data/conversationOptions';
import type { ChatSessionSummary } from '@/database/conversations';
import type { Language, Translate } from '@/i18n';
import type { Scenario } from '@/navigation/records';

interface Surroundings {
  scenarios: readonly Scenario[];
  language: Language;
  t: Translate;
}

/** Whom the learner talks with. */
export function getDisplayRole(
  { voiceName, aiRole }: Pick<ChatSessionSummary, 'voiceName' | 'aiRole'>,
  t: Translate,
): string {
  if (voiceName) return voiceName;
  return aiRole === 'english_coach' ? t('conversation.mode.free.defaultRole') : aiRole;
}

export function getDisplayScenario(
  session: Pick<ChatSessionSummary, 'predefinedScenarioId' | 'scenario'>,
  { scenarios, language, t }: Surroundings,
): string {
  const { predefinedScenarioId: id, scenario } = session;
  // Either sign of a free conversation is enough, so this check comes before the lookup by id.
  // After it, an id missing from the given scenarios is shown as it stands.
  if (id === FREE_CONVERSATION_SCENARIO_ID || scenario === 'general')
    return t('conversation.mode.free.title');
  if (!id) return scenario;
  const known = scenarios.find((one) => one.id === id);
  return known ? getLocalizedText(known.title, language) : id;
}
