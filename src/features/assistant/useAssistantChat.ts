/*
 * Joins the assistant store to the chat screen: it selects the shared conversation state and keeps
 * the draft, the error and the list ref locally. On mount it loads the messages and marks the
 * pushes read. Sending by text or by quick action goes through `ask`, which clears the old error,
 * scrolls down and turns a failure into text.
 */
import { useEffect, useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { useShallow } from 'zustand/react/shallow';

import type { AssistantMessage } from '@/api';
import { useI18n } from '@/i18n';
import { parseUTCTimestamp } from '@/localDate';
import { useAssistantStore } from '@/session';

const SEPARATOR_MS = 300_000;

/** The one running conversation with the study assistant. */
export function useAssistantChat() {
  const { t } = useI18n();
  // The selector builds a new object on each run; the shallow comparison keeps that from counting
  // as a change when the four values are the same.
  const chat = useAssistantStore(
    useShallow(({ messages, isLoading, isSending, hasMore }) => ({
      messages,
      isLoading,
      isSending,
      hasMore,
    })),
  );
  const { messages, isSending } = chat;
  const [inputText, setInputText] = useState('');
  const [error, setError] = useState<string | null>(null);
  const flatListRef = useRef<FlatList<AssistantMessage>>(null);
  // Offset 0 is the newest message, because the list is inverted. While the welcome is shown there
  // is no list, and this does nothing.
  const scrollToBottom = () => flatListRef.current?.scrollToOffset({ offset: 0 });

  useEffect(() => {
    const { loadMessages, markPushesRead } = useAssistantStore.getState();
    void loadMessages(true);
    void markPushesRead();
  }, []);

  /** Tells whether it was sent. */
  async function ask(send: () => Promise<unknown>): Promise<boolean> {
    setError(null);
    scrollToBottom();
    try {
      await send();
      return true;
    } catch (failure) {
      // An error with an empty message, or a thrown value that isn't an `Error`, gets the general
      // text.
      setError((failure instanceof Error && failure.message) || t('assistant.sendFailed'));
      return false;
    }
  }

  return {
    t,
    ...chat,
    inputText,
    setInputText,
    error,
    flatListRef,
    scrollToBottom,
    async handleSend() {
      const text = inputText.trim();
      if (!text || isSending) return;
      // Cleared before the wait, so the next message can be typed while this one is under way.
      setInputText('');
      const isSent = await ask(() => useAssistantStore.getState().sendMessage(text));
      // What was begun since then stays.
      if (!isSent) setInputText((current) => current || inputText);
    },
    async handleQuickAction(type: string) {
      if (!isSending) await ask(() => useAssistantStore.getState().sendQuickAction(type));
    },
    handleLoadMore: () => void useAssistantStore.getState().loadMoreMessages(),
    /** Above the first message, and after a pause of more than five minutes. */
    shouldShowTimeSeparator({ createdAt }: { createdAt: string }, index: number) {
      const previous = messages[index - 1];
      if (!previous) return true;
      const [time, before] = [createdAt, previous.createdAt].map(parseUTCTimestamp);
      // Exactly 300,000 ms gives no separator; 300,001 does.
      return time!.getTime() - before!.getTime() > SEPARATOR_MS;
    },
  };
}
