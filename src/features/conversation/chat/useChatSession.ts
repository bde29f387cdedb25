/*
 * Runs one conversation from its route parameters. On opening, an effect fills the message store,
 * starts saving a new session and speaks the welcome. A sent text, typed or spoken, first makes
 * sure that the session is saved and then goes to the store's sendMessage; the answer returns
 * through the handleAnswer ref, which speaks it and records the learned words in it. The isSaved
 * ref is shared by opening and sending, so that they do not both write the session.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';

import { useAudioPlayer, useStreamingTTS, useVoiceInput, type VoiceMessage } from '@/audio';
import type { ChatMessage, MessageListHandle, OnTranslationUpdate } from '@/chat';
import { useLearnedWords } from '@/chat/useLearnedWords';
import { useI18n } from '@/i18n';
import { parseUTCTimestamp } from '@/localDate';
import { createLog } from '@/log';
import type { AppScreens } from '@/navigation/screens';
import { saveNewSession } from '@/services/conversationService';
import { useCurrentUser, useMessageStore, useSessionMessages } from '@/session';
import { useScenarios, useVoices } from '@/stores/appSelectors';

import {
  type ChatParams,
  getConversationTitle,
  listSessionInfo,
  toStoredSession,
} from './describeConversation';
import { recordEncounters } from './recordEncounters';

const log = createLog('ConversationChat');
/**
 * Kept outside the hook, so that useLearnedWords gets the same object on each render.
 */
const LATELY_LEARNED = { days: 7, mostWords: 30 };
/**
 * The limit itself counts: a gap of 300,000 ms gets a separator, one of 299,999 ms does not.
 */
const SEPARATOR_MS = 300_000;

/** Before the first message, and after a pause of five minutes. */
const shouldShowTimeSeparator = (message: ChatMessage, previous?: ChatMessage) =>
  !previous || message.timestamp.getTime() - previous.timestamp.getTime() >= SEPARATOR_MS;

/**
 * History wins over the welcome message, and an empty history counts as none. Timestamps arrive as
 * strings and must become Dates here, since shouldShowTimeSeparator calls getTime on them.
 */
function toOpeningMessages({ historyMessages, welcomeMessage }: ChatParams): ChatMessage[] {
  if (historyMessages?.length)
    return historyMessages.map((message) => ({
      ...message,
      timestamp: parseUTCTimestamp(message.timestamp),
    }));
  if (!welcomeMessage) return [];
  const { message_id: id, content: text, timestamp, tips } = welcomeMessage;
  return [{ id, text, sender: 'ai', timestamp: parseUTCTimestamp(timestamp), tips }];
}

/** A conversation in a situation, typed or spoken, that the partner answers aloud. */
export function useChatSession() {
  const { params } = useRoute<RouteProp<AppScreens, 'ConversationChat'>>();
  const { sessionId, config, welcomeMessage, sessionInfo } = params;
  // Decides whether the session is saved and the welcome spoken; a conversation with history gets
  // neither.
  const isNew = !params.historyMessages?.length;
  const { t, effectiveLanguage: language } = useI18n();
  const user = useCurrentUser();
  const userId = user?.id;
  const { getVoiceById } = useVoices();
  const { scenarios } = useScenarios();
  const { messages, isTyping } = useSessionMessages(sessionId);
  const learnedWords = useLearnedWords(userId, LATELY_LEARNED);
  const voicePlayer = useAudioPlayer();
  const streamingTTS = useStreamingTTS();
  const { speak, stop } = streamingTTS;
  const [inputText, setInputText] = useState('');
  const [isVoiceMode, setIsVoiceMode] = useState(false);
  const [showSessionInfo, setShowSessionInfo] = useState(false);
  const [playingVoiceMessageId, setPlayingVoiceMessageId] = useState<string | null>(null);
  const scrollViewRef = useRef<MessageListHandle>(null);
  /** Or about to be: whatever is written after that comes later in the queue. */
  const isSaved = useRef(false);

  // Without a voice id in either place handlePlayTTS does nothing, and the conversation stays
  // silent.
  const voiceId = config?.voiceId || sessionInfo?.voiceId;
  const handlePlayTTS = (messageId: string, text: string) => {
    if (voiceId) void speak(messageId, text, voiceId);
  };

  /** Without its row in the table no message of a conversation can be kept. */
  async function saveSession() {
    if (isSaved.current || !isNew || !userId || !config) return;
    // Set before the write is awaited: a message sent meanwhile calls saveSession again and must
    // not write a second row.
    isSaved.current = true;
    try {
      await saveNewSession(
        toStoredSession(sessionId, userId, config),
        welcomeMessage
          ? {
              id: welcomeMessage.message_id,
              sessionId,
              text: welcomeMessage.content,
              sender: 'ai',
              timestamp: welcomeMessage.timestamp,
              tips: welcomeMessage.tips ?? null,
              score: null,
              voiceUri: null,
              voiceDuration: null,
              translation: null,
            }
          : null,
      );
    } catch (error) {
      // Lets the next sent message try again, with the same welcome message.
      isSaved.current = false;
      log.error('Failed to save new session:', error);
    }
  }

  useEffect(() => {
    const store = useMessageStore.getState();
    // Left and opened again while an answer is awaited, the list is complete, and the answer finds its place.
    if (store.getSendingStatus(sessionId) !== 'sending') {
      // If the history holds one message and the store two, the store's list stays, because 2 > 1.
      // At equal length the opening messages replace it.
      const opening = toOpeningMessages(params);
      const known = store.getMessages(sessionId);
      // An answer may have come after the history was read.
      store.initSession(sessionId, known.length > opening.length ? known : opening);
    }
    void saveSession();
    // Runs without waiting for the save, so a slow or failed write does not hold back the voice.
    if (isNew && welcomeMessage) handlePlayTTS(welcomeMessage.message_id, welcomeMessage.content);
    // The same conversation in new parameter objects must not lose what was said since.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [sessionId, welcomeMessage?.message_id]);

  const voiceInput = useVoiceInput({
    userId,
    // The recognised text is passed along directly and does not go through the input field.
    onVoiceMessageSend: (message) => void handleSendMessage(message.text, message),
  });
  const { isRecording } = voiceInput.recording;
  // Speech ends once a recording begins, and handleAnswer starts none while it lasts.
  useEffect(() => {
    if (isRecording) stop();
  }, [isRecording, stop]);

  /** As things stand when an answer comes, not when its question was sent. */
  const handleAnswer = useRef<(answer: ChatMessage) => void>(undefined);
  // Without a dependency list this runs after every render, so the ref holds a function that sees
  // the current isRecording, voice and learnedWords.
  useLayoutEffect(() => {
    handleAnswer.current = ({ id, text }) => {
      if (!isRecording) handlePlayTTS(id, text);
      if (userId) recordEncounters(userId, text, learnedWords);
    };
  });

  async function handleSendMessage(spoken?: string, voice?: VoiceMessage) {
    // An empty transcript stays empty, as ?? replaces only null and undefined; the draft is not
    // sent in its place.
    const text = (spoken ?? inputText).trim();
    if (!text || !sessionId || !userId) return;
    // The field is emptied before the waits below; text already holds what is to be sent.
    setInputText('');
    await saveSession();
    await useMessageStore
      .getState()
      .sendMessage(sessionId, userId, text, voice, (answer) => handleAnswer.current?.(answer));
  }

  function handlePlayVoiceMessage(messageId: string, voiceUri: string) {
    // Pressing the message that is playing stops it. Once it has ended isPlaying is false, so the
    // same press plays it again; another message's press plays that one.
    const isStop = messageId === playingVoiceMessageId && voicePlayer.isPlaying;
    setPlayingVoiceMessageId(isStop ? null : messageId);
    void (isStop ? voicePlayer.stop() : voicePlayer.play(voiceUri));
  }

  // An id that is not among the voices gives undefined: the avatar becomes null and the voice row
  // falls back to the stored name.
  const voice = voiceId ? getVoiceById(voiceId) : undefined;
  // Rounds are counted by the user's messages: a welcome, a question and an answer make one round.
  return {
    t,
    user,
    messages,
    isTyping,
    learnedWords,
    streamingTTS,
    voicePlayer,
    voiceInput,
    voiceAvatar: voice?.avatar || null,
    conversationTitle: getConversationTitle(params, language),
    sessionInfoItems: listSessionInfo(params, {
      scenarios,
      language,
      t,
      voiceName: voice?.name,
      rounds: messages.filter(({ sender }) => sender === 'user').length,
    }),
    inputText,
    setInputText,
    isVoiceMode,
    setIsVoiceMode,
    showSessionInfo,
    setShowSessionInfo,
    playingVoiceMessageId,
    scrollViewRef,
    scrollToBottom: () => scrollViewRef.current?.scrollToEnd(),
    shouldShowTimeSeparator,
    handleSendMessage,
    handlePlayTTS,
    handlePlayVoiceMessage,
    handleTranslationUpdate: ((...update) =>
      useMessageStore.getState().updateTranslation(sessionId, ...update)) as OnTranslationUpdate,
  };
}
