import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { useI18n } from '@/i18n';
import type { ChatMessage } from '@/navigation/records';
import { useTheme } from '@/theme';

import { formatMessageTime } from './labels';
import type { LearnedWordRef } from './learnedWords';
import { type ChatUser, MessageRow } from './MessageRow';
import { TypingIndicator } from './TypingIndicator';
import type { OnTranslationUpdate } from './useTranslationCard';

export interface MessageListHandle {
  scrollToEnd(options?: { animated?: boolean }): void;
}

export interface MessageListProps {
  /** The oldest first. */
  messages: readonly ChatMessage[];
  /** An answer is awaited. */
  isTyping?: boolean;
  voiceAvatar?: string | null;
  user: ChatUser | null;
  /** Of the learner's recordings: the one started last. */
  playingVoiceMessageId?: string | null;
  voicePlayerIsPlaying?: boolean;
  streamingTTSIsLoading?: boolean;
  streamingTTSIsPlaying?: boolean;
  /** The answer that the two above are about. */
  streamingTTSCurrentMessageId?: string | null;
  scrollViewRef?: Ref<MessageListHandle>;
  shouldShowTimeSeparator(message: ChatMessage, previous?: ChatMessage): boolean;
  onPlayVoiceMessage?: (messageId: string, voiceUri: string) => void;
  onPlayTTS?: (messageId: string, text: string) => void;
  onTranslationUpdate: OnTranslationUpdate;
  learnedWords?: readonly LearnedWordRef[];
}

interface Row {
  key: string;
  message: ChatMessage;
  previous?: ChatMessage;
}

/**
 * The newest first. A row is known by its message's time: the id changes when the server has named the
 * message, and a row drawn anew would flicker and close its cards.
 */
function toRows(messages: readonly ChatMessage[]): Row[] {
  const keys = new Set<string>();
  const rows = messages.map((message, i): Row => {
    let key = `${message.sender} ${message.timestamp.getTime()}`;
    while (keys.has(key)) key += '+';
    keys.add(key);
    return { key, message, previous: messages[i - 1] };
  });
  return rows.reverse();
}

/**
 * The messages of a chat. It opens at its end and stays there as messages come, unless the learner
 * reads further up; a message of the learner's own always brings it back.
 */
export function MessageList(props: MessageListProps) {
  const { messages, isTyping = false, voiceAvatar, shouldShowTimeSeparator } = props;
  const { t } = useI18n();
  const { theme } = useTheme();
  const list = useRef<FlatList<Row>>(null);
  const scrollToEnd = ({ animated = true } = {}) =>
    list.current?.scrollToOffset({ offset: 0, animated });
  useImperativeHandle(props.scrollViewRef, () => ({ scrollToEnd }));

  const last = messages.at(-1);
  const ownMessageId = last?.sender === 'user' ? last.id : null;
  useEffect(() => {
    if (ownMessageId) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [ownMessageId]);

  return (
    // Upside down: its beginning, which needs no scrolling to, is the newest message.
    <FlatList
      ref={list}
      inverted
      data={toRows(messages)}
      keyExtractor={({ key }) => key}
      renderItem={({ item: { message, previous } }) => {
        const isUser = message.sender === 'user';
        const isSpoken = !isUser && props.streamingTTSCurrentMessageId === message.id;
        return (
          <MessageRow
            message={message}
            timeText={
              shouldShowTimeSeparator(message, previous)
                ? formatMessageTime(message.timestamp, t)
                : null
            }
            voiceAvatar={voiceAvatar}
            user={props.user}
            isLoading={isSpoken && Boolean(props.streamingTTSIsLoading)}
            isPlaying={
              isUser
                ? props.playingVoiceMessageId === message.id && Boolean(props.voicePlayerIsPlaying)
                : isSpoken && Boolean(props.streamingTTSIsPlaying)
            }
            onPlayVoiceMessage={props.onPlayVoiceMessage}
            onPlayTTS={props.onPlayTTS}
            onTranslationUpdate={props.onTranslationUpdate}
            learnedWords={props.learnedWords}
          />
        );
      }}
      ListHeaderComponent={
        isTyping ? (
          <View style={styles.typing}>
            <TypingIndicator avatarUrl={voiceAvatar} />
          </View>
        ) : null
      }
      // Few rows at a time, so that drawing them never holds up the scrolling.
      initialNumToRender={12}
      maxToRenderPerBatch={2}
      updateCellsBatchingPeriod={16}
      windowSize={5}
      maintainVisibleContentPosition={{ minIndexForVisible: 0, autoscrollToTopThreshold: 80 }}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      style={{ backgroundColor: theme.colors.background.tertiary }}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  // A short chat begins at the top.
  content: { flexGrow: 1, justifyContent: 'flex-end', padding: 12 },
  typing: { paddingVertical: 6 },
});
