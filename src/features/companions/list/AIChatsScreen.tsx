import { Suspense } from 'react';
import { View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Screen } from '@/components/Screen';
import { ErrorView } from '@/components/states/ErrorView';
import { LoadingView } from '@/components/states/LoadingView';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { assistant } from '@/features/assistant';
import { conversation } from '@/features/conversation';
import { diary } from '@/features/diary';
import { ScenarioEntrance } from '@/features/scenario';
import { openServerRoute } from '@/navigation/handle';
import { useTheme } from '@/theme';

import { CharacterCard } from './CharacterCard';
import { ConnectingOverlay } from './ConnectingOverlay';
import { createStyles } from './styles';
import { useAIChats } from './useAIChats';
import { useGreetingPreview } from './useGreetingPreview';

/** The other ways to talk. */
const WAYS_IN = [conversation, diary, assistant].flatMap(({ waysIn }) => waysIn);

/** The tab with everybody whom the learner can chat with. */
export function AIChatsScreen() {
  const { theme } = useTheme();
  const chats = useAIChats();
  const greetings = useGreetingPreview();
  const { t, chatCharacters } = chats;
  const styles = createStyles(theme);
  if (chatCharacters.length === 0)
    return (
      <Screen isTab>
        {chats.isLoading ? (
          <LoadingView />
        ) : (
          <ErrorView message={t('words.loadFailed')} onRetry={chats.reload} />
        )}
      </Screen>
    );
  return (
    <Screen isTab scrolls contentStyle={styles.page}>
      <Text role="heading" style={styles.title}>
        {t('aiChats.title')}
      </Text>
      <View style={styles.ways}>
        {WAYS_IN.map(({ screen, icon, title }) => (
          <Tappable key={screen} onPress={() => openServerRoute(screen)} style={styles.way}>
            <Icon name={icon} size={26} color={theme.colors.primary} />
            <Text style={styles.wayTitle} numberOfLines={2}>
              {t(title)}
            </Text>
          </Tappable>
        ))}
      </View>
      {/* The chats don't wait for its code, nor move when it comes. */}
      <Suspense fallback={<View style={styles.entrance} />}>
        <ScenarioEntrance />
      </Suspense>
      {chatCharacters.map((entry) => (
        <CharacterCard
          key={entry.character.id}
          entry={entry}
          greeting={greetings.stateOf(entry.character)}
          onGreetingPress={() => greetings.toggle(entry.character)}
          onPress={() => chats.handleCharacterPress(entry.character.id)}
          styles={styles}
        />
      ))}
      <ConnectingOverlay character={chats.connectingCharacter} onCancel={chats.cancelConnecting} />
    </Screen>
  );
}
