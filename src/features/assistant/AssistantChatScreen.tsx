/*
 * Shows the conversation with the assistant: an error banner, then the messages or a welcome, then
 * the quick actions and the input. All state and handlers come from `useAssistantChat`; this code
 * only lays them out. With no messages, `isLoading` shows a large spinner in place of the welcome;
 * with some, it shows a small one in the row that loads earlier messages. While a message is being
 * sent, the quick actions and the send button are disabled, but the input itself isn't.
 */
import { ActivityIndicator, FlatList, View } from 'react-native';

import { ChatInput } from '@/chat';
import { Icon } from '@/components/icons/Icon';
import { Screen } from '@/components/Screen';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useTheme } from '@/theme';

import { AssistantAvatar } from './AssistantAvatar';
import { AssistantRow } from './AssistantRow';
import { formatTimeLabel } from './formatTimeLabel';
import { QuickActions } from './QuickActions';
import { createStyles } from './styles';
import { useAssistantChat } from './useAssistantChat';

export function AssistantChatScreen() {
  const { theme } = useTheme();
  const styles = createStyles(theme);
  // The ref is taken out for the list below; the hook keeps the same ref and scrolls through it,
  // so it has to be attached to the `FlatList`.
  const { flatListRef, ...chat } = useAssistantChat();
  const { t, messages, isLoading, isSending, error } = chat;
  // The store keeps messages oldest first, while the inverted list wants the newest first. They
  // are copied before `reverse`, which works in place and would otherwise reorder the store's own
  // array. The separator check needs the original index: of 10 messages, row 0 is `messages[9]`,
  // hence 10 - 0 - 1 = 9. Inversion also swaps the ends, so the list's header, the typing row,
  // stands at the bottom and its footer at the top.
  return (
    <Screen title={t('assistant.title')}>
      {error ? (
        <View style={styles.banner} role="alert">
          <Icon name="info" size={16} color={theme.colors.error} />
          <Text style={styles.error}>{error}</Text>
        </View>
      ) : null}
      {messages.length === 0 ? (
        <View style={[styles.list, styles.welcome]}>
          {isLoading ? (
            <ActivityIndicator size="large" color={theme.colors.primary} />
          ) : (
            <>
              <AssistantAvatar size={64} />
              <Text style={styles.welcomeTitle}>{t('assistant.welcome.title')}</Text>
              <Text style={styles.welcomeText}>{t('assistant.welcome.subtitle')}</Text>
            </>
          )}
        </View>
      ) : (
        // Upside down: earlier messages come in at the end, so the learner's place never moves.
        <FlatList
          ref={flatListRef}
          inverted
          data={[...messages].reverse()}
          keyExtractor={({ id }) => id}
          renderItem={({ item, index }) => (
            <AssistantRow
              message={item}
              timeText={
                chat.shouldShowTimeSeparator(item, messages.length - index - 1)
                  ? formatTimeLabel(item.createdAt)
                  : null
              }
              onQuickAction={chat.handleQuickAction}
              styles={styles}
            />
          )}
          ListHeaderComponent={isSending ? <TypingRow styles={styles} /> : null}
          ListFooterComponent={
            chat.hasMore ? (
              <Tappable disabled={isLoading} onPress={chat.handleLoadMore} style={styles.earlier}>
                {isLoading ? (
                  <ActivityIndicator size="small" color={theme.colors.primary} />
                ) : (
                  <Text style={styles.earlierText}>{t('assistant.loadEarlierMessages')}</Text>
                )}
              </Tappable>
            ) : null
          }
          keyboardDismissMode="interactive"
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          style={styles.list}
          contentContainerStyle={styles.content}
        />
      )}
      <QuickActions onAction={chat.handleQuickAction} disabled={isSending} styles={styles} />
      <ChatInput
        value={chat.inputText}
        onChangeText={chat.setInputText}
        onSend={() => void chat.handleSend()}
        isSendDisabled={isSending}
        placeholder={t('assistant.inputPlaceholder')}
        onFocus={chat.scrollToBottom}
      />
    </Screen>
  );
}

/**
 * Stands where the reply will appear, with the same avatar size as a message row. The dots never
 * change order or number, so their index serves as key.
 */
const TypingRow = ({ styles }: { styles: ReturnType<typeof createStyles> }) => (
  <View style={[styles.row, styles.typing]}>
    <AssistantAvatar size={36} />
    <View style={[styles.bubble, styles.dots]}>
      {[0, 1, 2].map((dot) => (
        <View key={dot} style={styles.dot} />
      ))}
    </View>
  </View>
);
