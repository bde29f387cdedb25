import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MessageList, SpokenChatInput } from '@/chat';
import { HeaderButton } from '@/components/HeaderButton';
import { Screen } from '@/components/Screen';
import { LoaderView } from '@/components/states/LoaderView';
import { Text } from '@/components/text';
import type { AppScreens } from '@/navigation/screens';
import { type Theme, useTheme } from '@/theme';

import { ChatMenuModal } from './ChatMenuModal';
import { useCompanionChat } from './useCompanionChat';

export function CompanionChatScreen() {
  const { params } = useRoute<RouteProp<AppScreens, 'CompanionChat'>>();
  const { characterId, characterName, preloadedGreeting } = params;
  const chat = useCompanionChat(characterId, preloadedGreeting);
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const { t, streamingTTS } = chat;
  return (
    <Screen
      title={characterName}
      right={
        <HeaderButton
          icon="more-vert"
          label={t('companion.more')}
          onPress={() => setIsMenuOpen(true)}
        />
      }
      top={<Text style={styles.notice}>{t('companion.aiGenerated')}</Text>}
    >
      <View style={styles.list}>
        <LoaderView
          loader={chat.loader}
          empty={{ icon: 'forum', title: t('companion.empty', { name: characterName }) }}
        >
          {(messages) => (
            <MessageList
              messages={messages}
              isTyping={chat.isTyping}
              voiceAvatar={chat.aiAvatar}
              user={chat.user}
              streamingTTSIsLoading={streamingTTS.isLoading}
              streamingTTSIsPlaying={streamingTTS.isPlaying}
              streamingTTSCurrentMessageId={streamingTTS.currentMessageId}
              scrollViewRef={chat.scrollViewRef}
              shouldShowTimeSeparator={chat.shouldShowTimeSeparator}
              onPlayTTS={chat.handlePlayTTS}
              onTranslationUpdate={chat.handleTranslationUpdate}
            />
          )}
        </LoaderView>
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
      <ChatMenuModal
        visible={isMenuOpen}
        autoPlayTTS={chat.autoPlayTTS}
        onClose={() => setIsMenuOpen(false)}
        onToggleAutoPlay={chat.setAutoPlayTTS}
        onNewChat={() => {
          setIsMenuOpen(false);
          chat.handleClearHistory();
        }}
      />
    </Screen>
  );
}

const createStyles = ({ colors, spacing, fontScale }: Theme) =>
  StyleSheet.create({
    notice: {
      marginTop: -spacing.sm,
      paddingBottom: spacing.sm,
      textAlign: 'center',
      fontSize: fontScale(10),
      color: colors.text.tertiary,
    },
    list: { flex: 1, backgroundColor: colors.background.tertiary },
  });
