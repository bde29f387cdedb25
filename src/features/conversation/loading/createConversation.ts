/*
 * Creates a conversation in two server calls: the first prepares a system prompt from the options
 * and recently learned words, the second opens the session with that prompt. The caller hears of
 * each stage through onStage and is asked through mayGoOn after each call whether the result is
 * still wanted. The outcome is the parameters of the chat screen, null for an abandoned wait, or
 * an error with a message to show.
 */
import type { ConversationRequest } from '@/api/conversation';
import { getLocalizedText } from '@/chat/labels';
import { getRecentLearnedWords } from '@/database/wordEncounters';
import type { Language, Translate } from '@/i18n';
import type { UserId } from '@/ids';
import { createLog } from '@/log';
import type { ConversationConfig } from '@/navigation/records';
import type { AppScreens } from '@/navigation/screens';
import { createChatSession, prepareChatSession } from '@/services/chatExchanges';

const log = createLog('ConversationLoading');
const DAYS = 7;
const MOST_WORDS = 30;

export type LoadingStage = 'prepare' | 'create';

interface Creation {
  config: ConversationConfig;
  userId: UserId;
  language: Language;
  t: Translate;
  onStage(stage: LoadingStage): void;
  mayGoOn(): boolean;
}

/**
 * Both calls share this request. A predefined scenario's own text wins over the custom one, and a
 * fixed default comes last: with just an id selected, the role is 'English Teacher'.
 */
function toRequest(config: ConversationConfig): ConversationRequest {
  const { selectedScenario, customRole, customScenario } = config;
  return {
    predefined_scenario_id: selectedScenario?.id,
    ai_role: selectedScenario?.ai_role || customRole || 'English Teacher',
    scenario: selectedScenario?.scenario || customScenario || 'General English Conversation',
    difficulty_level: config.difficulty,
    english_variant: config.englishVariant,
    conversation_style: config.conversationStyle,
    enable_tips: config.enableTips,
    voice_id: config.voiceId || undefined,
    voice_name: config.voiceName || undefined,
    voice_gender: config.voiceGender || undefined,
  };
}

/** The conversation goes on without them. */
async function readLearnedWords(userId: UserId): Promise<string[]> {
  try {
    return (await getRecentLearnedWords(userId, DAYS, MOST_WORDS)).map(({ word }) => word);
  } catch (error) {
    log.warn('获取学过的词失败:', error);
    // A failed read looks the same to the caller as having no words, and in both cases the field
    // is left undefined.
    return [];
  }
}

/** Lets the server make the conversation; null when nobody waits for it any more. */
export async function createConversation({
  config,
  userId,
  language,
  t,
  onStage,
  mayGoOn,
}: Creation): Promise<AppScreens['ConversationChat'] | null> {
  const request = toRequest(config);
  onStage('prepare');
  const learnedWords = await readLearnedWords(userId);
  const prepared = await prepareChatSession({
    ...request,
    learned_words: learnedWords.length > 0 ? learnedWords : undefined,
  });
  // Asked before the reply is checked, so a learner who has left gets null and not an error about
  // a failed preparation.
  if (!mayGoOn()) return null;
  if (!prepared.success || !prepared.system_prompt)
    throw new Error(prepared.error || t('conversation.loading.generatePromptFailed'));
  onStage('create');
  const { session_id: sessionId, welcome_message: welcomeMessage } = await createChatSession({
    ...request,
    user_id: userId,
    session_title: getLocalizedText(config.selectedScenario?.title, language) || request.scenario,
    prepared_system_prompt: prepared.system_prompt,
  });
  // Here the order is the other way round: a missing id throws even if nobody waits. Past this
  // point the session exists, and null just means that it isn't opened.
  if (!sessionId) throw new Error(t('conversation.loading.createFailedMessage'));
  return mayGoOn() ? { sessionId, config, welcomeMessage: welcomeMessage ?? undefined } : null;
}
