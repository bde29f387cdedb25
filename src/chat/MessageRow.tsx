/*
 * Lays out one message: the time above it if there is one, then bubble and avatar, with the
 * learner's avatar on the right and the AI's on the left. It binds the message's id and its sound
 * or text to the list's callbacks, so the list can pass the same functions to all rows. That
 * matters for `memo`, which compares props by identity.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CurrentUser } from '@/api';
import type { ChatMessage } from '@/navigation/records';

import { AIMessageBubble } from './AIMessageBubble';
import { ChatAvatar } from './ChatAvatar';
import type { LearnedWordRef } from './learnedWords';
import { TimeSeparator } from './TimeSeparator';
import { UserMessageBubble } from './UserMessageBubble';
import type { OnTranslationUpdate } from './useTranslationCard';

/** Whoever the learner is in the list. */
export type ChatUser = Pick<CurrentUser, 'avatar' | 'nickname' | 'username'>;

interface MessageRowProps {
  /**
   * A changed message must come as a new object; one altered in place would not be drawn again.
   */
  message: ChatMessage;
  /** Stands above the message. */
  timeText: string | null;
  voiceAvatar?: string | null;
  /**
   * When null, the learner's avatar has neither picture nor name and shows its question mark.
   */
  user: ChatUser | null;
  /**
   * Used for answers only; a learner's bubble isn't given it.
   */
  isLoading: boolean;
  /**
   * Means the recording for a learner's message and the speech for an answer.
   */
  isPlaying: boolean;
  onPlayVoiceMessage?: (messageId: string, voiceUri: string) => void;
  onPlayTTS?: (messageId: string, text: string) => void;
  onTranslationUpdate: OnTranslationUpdate;
  /**
   * Pass the same array while the words are the same: a fresh one with equal content draws every
   * row again.
   */
  learnedWords?: readonly LearnedWordRef[];
}

/** Drawn again only when something of this very message has changed. */
export const MessageRow = memo(function MessageRow({
  message,
  timeText,
  voiceAvatar,
  user,
  isLoading,
  isPlaying,
  onPlayVoiceMessage,
  onPlayTTS,
  onTranslationUpdate,
  learnedWords,
}: MessageRowProps) {
  const { id, text, voiceUri } = message;
  return (
    <View style={styles.item}>
      {timeText === null ? null : <TimeSeparator timeText={timeText} />}
      {message.sender === 'user' ? (
        <View style={styles.row}>
          <UserMessageBubble
            message={message}
            isVoicePlaying={isPlaying}
            onVoicePlay={() => {
              // A typed message has no recording, so a press on it goes nowhere.
              if (voiceUri) onPlayVoiceMessage?.(id, voiceUri);
            }}
          />
          <ChatAvatar
            type="user"
            avatarUrl={user?.avatar}
            nickname={user?.nickname}
            username={user?.username}
          />
        </View>
      ) : (
        <View style={styles.row}>
          <ChatAvatar type="ai" avatarUrl={voiceAvatar} />
          <AIMessageBubble
            message={message}
            isTTSLoading={isLoading}
            isTTSPlaying={isPlaying}
            onTTSPlay={() => onPlayTTS?.(id, text)}
            onTranslationUpdate={onTranslationUpdate}
            learnedWords={learnedWords}
          />
        </View>
      )}
    </View>
  );
});

/**
 * `AIMessageBubble` counts on this gap of 10 in its right margin; change both together.
 */
const styles = StyleSheet.create({
  item: { paddingVertical: 6 },
  row: { flexDirection: 'row', gap: 10 },
});
