import { useEffect, useRef, useState } from 'react';
import { useShallow } from 'zustand/react/shallow';

import { isRetryableError } from '@/api';
import { useStreamingTTS, useVoiceInput } from '@/audio';
import type { ChatMessage, MessageListHandle } from '@/chat';
import { useI18n } from '@/i18n';
import type { AppScreens } from '@/navigation/screens';
import { useCompanionStore, useCurrentUser } from '@/session';
import { useCharacters } from '@/stores/appSelectors';
import { confirm } from '@/stores/confirmStore';
import { toast } from '@/stores/toastStore';

import { useAutoPlay } from './useAutoPlay';

const NO_MESSAGES: ChatMessage[] = [];
const SEPARATOR_MS = 300_000;

/** Before the first message, and after a pause of more than five minutes. */
const shouldShowTimeSeparator = (message: ChatMessage, previous?: ChatMessage) =>
  !previous || message.timestamp.getTime() - previous.timestamp.getTime() > SEPARATOR_MS;

/** A conversation with one character, typed or spoken, that the character answers aloud. */
export function useCompanionChat(
  characterId: string,
  preloadedGreeting?: AppScreens['CompanionChat']['preloadedGreeting'],
) {
  const { t } = useI18n();
  const user = useCurrentUser();
  const userId = user?.id;
  const chat = useCompanionStore(
    useShallow((state) => {
      // Until this chat is opened the store still holds the one before.
      const isOpen = state.activeCharacterId === characterId;
      return {
        messages: isOpen ? state.messages : NO_MESSAGES,
        isTyping: isOpen && state.isTyping,
        status: isOpen ? state.threadStatus : 'loading',
        error: isOpen ? state.threadError : null,
      };
    }),
  );
  const streamingTTS = useStreamingTTS();
  const { speak, stop } = streamingTTS;
  const { autoPlayTTS, getAutoPlay, changeAutoPlay } = useAutoPlay();
  const [inputText, setInputText] = useState('');
  const [isVoiceMode, setIsVoiceMode] = useState(false);
  const scrollViewRef = useRef<MessageListHandle>(null);
  /** Nothing more is said once the screen has closed. */
  const isShown = useRef(false);
  const speakIfWanted = async ({ id, text }: ChatMessage) => {
    if ((await getAutoPlay()) && isShown.current) await speak(id, text, characterId);
  };

  useEffect(() => {
    if (!userId) return;
    isShown.current = true;
    const open = async () => {
      await useCompanionStore.getState().initThread(characterId, preloadedGreeting);
      const { isNewThread, activeCharacterId, messages } = useCompanionStore.getState();
      const first = messages.find(({ sender }) => sender === 'ai');
      if (first && isNewThread && activeCharacterId === characterId) await speakIfWanted(first);
    };
    void open();
    return () => {
      isShown.current = false;
      stop();
    };
    // Only somebody else to talk to opens another chat.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [userId, characterId]);

  /** What can't be sent now stands in the field, so that it isn't lost. */
  function keepSpoken(text: string) {
    setInputText((typed) => (typed.trim() ? `${typed.trimEnd()} ${text}` : text));
    setIsVoiceMode(false);
  }

  /** Tries to open the chat once more if that has failed. */
  async function hasThread() {
    const store = useCompanionStore.getState();
    if (!store.activeThread) await store.initThread(characterId);
    return useCompanionStore.getState().activeThread !== null;
  }

  async function handleSendMessage(spoken?: string) {
    const text = (spoken ?? inputText).trim();
    if (!text || !userId) return;
    const { sendingStatus, threadStatus } = useCompanionStore.getState();
    const isBusy = sendingStatus === 'sending' || threadStatus === 'loading';
    if (isBusy || !(await hasThread())) {
      if (spoken) keepSpoken(text);
      if (!isBusy) toast.bottom.error(t('assistant.sendFailed'));
      return;
    }
    if (!spoken) setInputText((typed) => (typed === inputText ? '' : typed));
    const answer = await useCompanionStore.getState().sendMessage(characterId, text);
    if (answer) await speakIfWanted(answer);
  }

  const voiceInput = useVoiceInput({
    userId,
    onVoiceMessageSend({ text, filePath }) {
      voiceInput.recording.deleteFile(filePath);
      void handleSendMessage(text);
    },
  });
  const { isRecording } = voiceInput.recording;
  useEffect(() => {
    if (isRecording) stop();
  }, [isRecording, stop]);

  async function clearHistory() {
    stop();
    try {
      await useCompanionStore.getState().clearHistory(characterId);
    } catch (error) {
      // The learner has heard of the others already.
      if (!isRetryableError(error)) toast.bottom.error(t('companion.clearHistoryFailed'));
    }
  }

  const { messages, isTyping, status, error } = chat;
  return {
    t,
    user,
    isTyping,
    loader: {
      data: messages.length > 0 || status === 'ready' ? messages : undefined,
      isLoading: status === 'loading',
      error,
      reload: () => useCompanionStore.getState().initThread(characterId),
    },
    aiAvatar: useCharacters().getCharacterById(characterId)?.avatar,
    streamingTTS,
    voiceInput,
    inputText,
    setInputText,
    isVoiceMode,
    setIsVoiceMode,
    scrollViewRef,
    scrollToBottom: () => scrollViewRef.current?.scrollToEnd(),
    shouldShowTimeSeparator,
    autoPlayTTS,
    setAutoPlayTTS(isOn: boolean) {
      changeAutoPlay(isOn);
      if (!isOn) stop();
    },
    handleSendMessage,
    /** Asked for the message that is being spoken, it falls silent. */
    handlePlayTTS: (messageId: string, text: string) => void speak(messageId, text, characterId),
    handleTranslationUpdate: useCompanionStore.getState().updateTranslation,
    handleClearHistory: () =>
      confirm({
        title: t('companion.newChat'),
        message: t('companion.newChatConfirm'),
        confirmText: t('companion.newChatAction'),
        destructive: true,
        onConfirm: clearHistory,
      }),
  };
}
