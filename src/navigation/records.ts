import type { WordId } from '@/ids';

/** Records that screens hand to each other as parameters. */

export interface LevelResult {
  learnedCount: number;
  skippedCount: number;
  stage2Correct: number;
  stage2Total: number;
  stage3Correct: number;
  stage3Total: number;
  comboMax: number;
  wrongWordIds: WordId[];
}

export type DifficultyLevel = 'starter' | 'elementary' | 'cet4' | 'cet6' | 'ielts7_tem8' | 'native';
export type EnglishVariant = 'american' | 'british';
export type ConversationStyle = 'formal' | 'casual' | 'slang';

/** A conversation scenario from the server. */
export interface Scenario {
  id: string;
  title: string | { 'zh-CN': string; en: string };
  category: string;
  ai_role: string;
  scenario: string;
  description: string | { 'zh-CN': string; en: string };
  imageUrl?: string | null;
}

export interface ConversationConfig {
  mode: 'free' | 'scenario';
  difficulty: DifficultyLevel;
  englishVariant: EnglishVariant;
  conversationStyle: ConversationStyle;
  enableTips: boolean;
  voiceId: string;
  voiceName: string;
  voiceGender: string;
  scenarioType: 'predefined' | 'custom';
  /** A free conversation holds only the id "free_conversation". */
  selectedScenario?: Pick<Scenario, 'id'> & Partial<Scenario>;
  customRole?: string;
  customScenario?: string;
}

/** One message of a scenario or companion chat. */
export interface ChatMessage {
  id: string;
  text: string;
  sender: 'user' | 'ai';
  timestamp: Date;
  voiceUri?: string;
  voiceDuration?: number;
  translation?: string;
  translationData?: { translation: string; notes?: string };
  tips?: string | null;
  score?: number | null;
  showTranscript?: boolean;
  /** Only while the message is being sent. */
  _requestId?: string;
}

export interface WelcomeMessage {
  message_id: string;
  content: string;
  timestamp: string;
  tips?: string | null;
}

/** A message as a conversation is opened with again; its time is text. */
export interface HistoryMessage extends Omit<
  ChatMessage,
  'timestamp' | 'translationData' | 'showTranscript' | '_requestId'
> {
  timestamp: string;
}

export interface StoredSessionInfo {
  sessionId: string;
  scenario: string;
  aiRole: string;
  difficultyLevel: string;
  englishVariant: string;
  conversationStyle: string;
  enableTips: boolean;
  voiceId: string | null;
  voiceName: string | null;
  predefinedScenarioId: string | null;
}
