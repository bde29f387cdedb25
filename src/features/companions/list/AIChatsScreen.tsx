import { Suspense } from 'react';
import { View } from 'react-native';

import { Screen } from '@/components/Screen';
import { ErrorView } from '@/components/states/ErrorView';
import { LoadingView } from '@/components/states/LoadingView';
import { Text } from '@/components/text';
import { ScenarioEntrance } from '@/features/scenario';
import { useTheme } from '@/theme';

import { CharacterCard } from './CharacterCard';
import { ConnectingOverlay } from './ConnectingOverlay';
import { createStyles } from './styles';
import { useAIChats } from './useAIChats';
import { useGreetingPreview } from './useGreetingPreview';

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
