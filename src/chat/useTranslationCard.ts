import { useLayoutEffect, useRef, useState } from 'react';

import { createLog } from '@/log';
import type { ChatMessage } from '@/navigation/records';
import { translateMessage, updateMessageTranslation } from '@/services/conversationService';
import { useMessageStore } from '@/session';
import { joinTranslation } from '@/stores/translations';

const log = createLog('AIMessageBubble');

export type OnTranslationUpdate = (
  messageId: string,
  translation: string,
  translationData: NonNullable<ChatMessage['translationData']>,
) => void;

/** The card below an answer: shows its translation, which is fetched when there is none yet. */
export function useTranslationCard(message: ChatMessage, onUpdate: OnTranslationUpdate) {
  const [isShown, setIsShown] = useState(false);
  const [isTranslating, setIsTranslating] = useState(false);
  const latest = useRef(message);
  useLayoutEffect(() => {
    latest.current = message;
  });

  /** The background may be about to bring the translation. */
  async function waitForBackground() {
    try {
      await useMessageStore.getState().waitForTranslation(message.id);
    } catch (error) {
      log.error('等待翻译失败:', error);
    }
  }

  async function fetchTranslation() {
    const data = await translateMessage(message.text);
    const translation = joinTranslation(data.translation, data.notes);
    onUpdate(message.id, translation, data);
    await updateMessageTranslation(message.id, translation);
  }

  async function toggle() {
    if (message.translation) return setIsShown(!isShown);
    setIsTranslating(true);
    await waitForBackground();
    setIsShown(true);
    try {
      if (!latest.current.translation) await fetchTranslation();
    } catch (error) {
      log.error('翻译失败:', error);
      setIsShown(false);
    }
    setIsTranslating(false);
  }

  return { isShown: isShown && Boolean(message.translation), isTranslating, toggle };
}
