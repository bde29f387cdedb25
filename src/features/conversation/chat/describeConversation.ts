/*
 * Turns the route parameters of a conversation into a title, into rows for the session info and
 * into the record that is stored. A conversation just set up brings config, a stored one brings
 * sessionInfo, and either may be absent. The readers therefore ask config first and sessionInfo
 * next, and end in a fixed text. The functions are pure, so they can be called on every render.
 */
import { getLocalizedText } from '@/chat/labels';
import type { NewChatSession } from '@/database/conversations';
import type { Language, Translate } from '@/i18n';
import type { UserId } from '@/ids';
import type { ConversationConfig, Scenario } from '@/navigation/records';
import type { AppScreens } from '@/navigation/screens';

import { getDifficultyLabel, getStyleLabel, getVariantLabel } from '../optionLabels';

export type ChatParams = AppScreens['ConversationChat'];

/**
 * Counted in UTF-16 units and cut without an ellipsis: of a text of 45, the first 30 are shown.
 */
const CUSTOM_SCENARIO_LENGTH = 30;

/** Whoever speaks, else what is spoken about. */
export function getConversationTitle(
  { config, sessionInfo }: ChatParams,
  language: Language,
): string {
  // The || also passes over empty strings: with voiceName '' and mode 'free' the title is 'Free
  // Chat'.
  return (
    config?.voiceName ||
    sessionInfo?.voiceName ||
    (config?.mode === 'free' && 'Free Chat') ||
    getLocalizedText(config?.selectedScenario?.title, language) ||
    sessionInfo?.aiRole ||
    sessionInfo?.scenario ||
    'English Practice'
  );
}

interface Surroundings {
  scenarios: readonly Scenario[];
  language: Language;
  t: Translate;
}

function getScenarioLabel(
  { config, sessionInfo }: ChatParams,
  { scenarios, language, t }: Surroundings,
): string {
  // Asked first, because toStoredSession writes 'general' for a free conversation and that word is
  // not meant to be read.
  if (config?.mode === 'free' || sessionInfo?.scenario === 'general')
    return t('conversation.sessionInfo.freeMode');
  // Undefined when the id is not among the loaded scenarios; the label then falls back to the
  // stored scenario text.
  const stored = scenarios.find(({ id }) => id === sessionInfo?.predefinedScenarioId);
  return (
    getLocalizedText(config?.selectedScenario?.title, language) ||
    config?.customScenario?.slice(0, CUSTOM_SCENARIO_LENGTH) ||
    getLocalizedText(stored?.title, language) ||
    sessionInfo?.scenario ||
    '-'
  );
}

/** How the conversation was set up, as rows to read. */
export function listSessionInfo(
  params: ChatParams,
  { voiceName, rounds, ...around }: Surroundings & { voiceName?: string; rounds: number },
): { label: string; value: string }[] {
  const { config, sessionInfo } = params;
  const { t } = around;
  // With ?? a false in config counts as an answer and is not overruled by sessionInfo. Undefined
  // means that neither knows, and the row shows '-'.
  const tips = config?.enableTips ?? sessionInfo?.enableTips;
  const enabled = tips
    ? t('conversation.sessionInfo.enabled')
    : t('conversation.sessionInfo.disabled');
  const rows = {
    scenario: getScenarioLabel(params, around),
    difficulty: getDifficultyLabel(config?.difficulty ?? sessionInfo?.difficultyLevel, t),
    variant: getVariantLabel(config?.englishVariant ?? sessionInfo?.englishVariant, t),
    style: getStyleLabel(config?.conversationStyle ?? sessionInfo?.conversationStyle, t),
    voice: voiceName || sessionInfo?.voiceName,
    tips: tips === undefined ? undefined : enabled,
    rounds: t('conversation.sessionInfo.roundsCount', { count: rounds }),
  };
  // The property names of rows complete the translation keys and their order is the order on
  // screen, so a renamed property needs a matching translation.
  return Object.entries(rows).map(([name, value]) => ({
    label: t(`conversation.sessionInfo.${name as keyof typeof rows}`),
    value: value || '-',
  }));
}

/** The conversation as this device keeps it. */
export function toStoredSession(
  sessionId: string,
  userId: UserId,
  config: ConversationConfig,
): NewChatSession {
  const { mode, selectedScenario: selected, customScenario } = config;
  const isFree = mode === 'free';
  // In free mode a selected scenario does not reach the scenario column: with 'free_conversation'
  // selected, 'general' is stored, while predefinedScenarioId still keeps 'free_conversation'.
  return {
    sessionId,
    userId,
    scenario: (!isFree && (selected?.id || customScenario)) || 'general',
    aiRole: isFree ? 'english_coach' : selected?.ai_role || 'assistant',
    difficultyLevel: config.difficulty || 'cet4',
    englishVariant: config.englishVariant || 'american',
    conversationStyle: config.conversationStyle || 'balanced',
    enableTips: config.enableTips ? 1 : 0,
    voiceId: config.voiceId || null,
    voiceName: config.voiceName || null,
    predefinedScenarioId: selected?.id ?? null,
  };
}
