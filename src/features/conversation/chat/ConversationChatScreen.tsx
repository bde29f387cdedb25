/*
 * Lays out one conversation: the message list, the input under it and a sheet with the session's
 * details. The component keeps no state of its own. Messages, draft text, input mode and playback
 * state live in useChatSession, and the callbacks given to the children lead back into that hook.
 * A press on the header button sets showSessionInfo there, and the sheet's onClose clears it
 * again.
 */
import { StyleSheet, View } from 'react-native';

import { MessageList, SpokenChatInput } from '@/chat';
import { HeaderButton } from '@/components/HeaderButton';
import { Screen } from '@/components/Screen';

import { SessionInfoSheet } from './SessionInfoSheet';
import { useChatSession } from './useChatSession';

export function ConversationChatScreen() {
  const chat = useChatSession();
  // The list gets three plain values of the streaming player, so that it can tell which message is
  // loading or being spoken.
  const { t, streamingTTS } = chat;
  return (
    <Screen
      title={chat.conversationTitle || t('conversation.title')}
      right={
        <HeaderButton
          icon="info"
          label={t('conversation.sessionInfo.title')}
          onPress={() => chat.setShowSessionInfo(true)}
        />
      }
    >
      <View style={styles.list}>
        <MessageList
          messages={chat.messages}
          isTyping={chat.isTyping}
          voiceAvatar={chat.voiceAvatar}
          user={chat.user}
          playingVoiceMessageId={chat.playingVoiceMessageId}
          voicePlayerIsPlaying={chat.voicePlayer.isPlaying}
          streamingTTSIsLoading={streamingTTS.isLoading}
          streamingTTSIsPlaying={streamingTTS.isPlaying}
          streamingTTSCurrentMessageId={streamingTTS.currentMessageId}
          scrollViewRef={chat.scrollViewRef}
          shouldShowTimeSeparator={chat.shouldShowTimeSeparator}
          onPlayVoiceMessage={chat.handlePlayVoiceMessage}
          onPlayTTS={chat.handlePlayTTS}
          onTranslationUpdate={chat.handleTranslationUpdate}
          learnedWords={chat.learnedWords}
        />
      </View>
      <SpokenChatInput
        value={chat.inputText}
        onChangeText={chat.setInputText}
        onSend={() => void chat.handleSendMessage()}
        isVoiceMode={chat.isVoiceMode}
        onToggleMode={() => chat.setIsVoiceMode(!chat.isVoiceMode)}
        voiceInput={chat.voiceInput}
        onFocus={chat.scrollToBottom}
      />
      <SessionInfoSheet
        isOpen={chat.showSessionInfo}
        items={chat.sessionInfoItems}
        onClose={() => chat.setShowSessionInfo(false)}
      />
    </Screen>
  );
}

/**
 * The list takes the height that the input leaves over and scrolls inside it.
 */
const styles = StyleSheet.create({ list: { flex: 1 } });
