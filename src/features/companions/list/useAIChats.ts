import { useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { type Character, getErrorMessage, RefusedError, type StoryLine } from '@/api';
import { getThreads } from '@/database/companionThreads';
import type { UserId } from '@/ids';
import { useI18n } from '@/i18n';
import { createLatest } from '@/latest';
import { createLog } from '@/log';
import type { AppScreens } from '@/navigation/screens';
import type { AppNavigation } from '@/navigation/types';
import { useEachVisit } from '@/navigation/useEachVisit';
import { startThread } from '@/services/companionService';
import { useCurrentUser } from '@/session';
import { useStoryLines } from '@/session/queries/storyQueries';
import { useAppStore } from '@/stores/appStore';
import { useCharacters } from '@/stores/appSelectors';
import { toast } from '@/stores/toastStore';

import { listChatCharacters } from './listChatCharacters';

const log = createLog('AIChats');

/** A table that answers later than this, on a busy device, lets the learner see that the tap was heard. */
const SLOW_MS = 300;

const NO_LINES: readonly StoryLine[] = [];

/** Whom to chat with, and the way into each chat. */
export function useAIChats() {
  const { t } = useI18n();
  const navigation = useNavigation<AppNavigation>();
  const user = useCurrentUser();
  const { characters, isCharactersLoaded } = useCharacters();
  const { data: storyLines = NO_LINES } = useStoryLines();
  const [connectingCharacter, setConnectingCharacter] = useState<Character | null>(null);
  const [connections] = useState(createLatest);

  useEachVisit(
    useCallback(() => {
      const {
        isCharactersLoaded: isOver,
        characters: known,
        loadCharacters,
      } = useAppStore.getState();
      if (isOver && known.length === 0) void loadCharacters();
    }, []),
  );

  const chatCharacters = listChatCharacters(characters, storyLines);

  async function connect(userId: UserId, character: Character) {
    const connection = connections.begin();
    const chat = { characterId: character.id, characterName: character.name };
    const showConnecting = () => {
      if (connections.isCurrent(connection)) setConnectingCharacter(character);
    };
    const slow = setTimeout(showConnecting, SLOW_MS);
    const hasHistory = await hasMessages(userId, character.id);
    clearTimeout(slow);
    if (!connections.isCurrent(connection)) return;
    if (!hasHistory) showConnecting();
    const greeting = hasHistory ? {} : await greet(userId, character.id);
    if (!connections.isCurrent(connection)) return;
    connections.cancel();
    setConnectingCharacter(null);
    if (greeting) navigation.navigate('CompanionChat', { ...chat, ...greeting });
    else toast.bottom.error(t('words.loadFailed'));
  }

  return {
    t,
    chatCharacters,
    isLoading: !isCharactersLoaded && characters.length === 0,
    reload: () => void useAppStore.getState().loadCharacters(),
    handleCharacterPress(characterId: string) {
      const found = chatCharacters.find(({ character }) => character.id === characterId);
      if (user && found && !connectingCharacter) void connect(user.id, found.character);
    },
    connectingCharacter,
    cancelConnecting() {
      connections.cancel();
      setConnectingCharacter(null);
    },
  };
}

async function hasMessages(userId: UserId, characterId: string): Promise<boolean> {
  try {
    const threads = await getThreads(userId);
    return threads.some((thread) => thread.characterId === characterId && thread.messageCount > 0);
  } catch (error) {
    log.warn('the threads can not be read:', error);
    return false;
  }
}

type ChatParams = Pick<AppScreens['CompanionChat'], 'preloadedGreeting'>;

/**
 * Lets the character speak first. Without an answer the chat opens all the same, and tries again; null when
 * the server won't have it.
 */
async function greet(userId: UserId, characterId: string): Promise<ChatParams | null> {
  try {
    const { welcome } = await startThread(userId, characterId);
    if (!welcome) return {};
    const { messageId: id, content: text, translation, timestamp } = welcome;
    return { preloadedGreeting: { id, text, translation: translation ?? '', timestamp } };
  } catch (error) {
    log.error('初始化线程失败:', getErrorMessage(error));
    return error instanceof RefusedError ? null : {};
  }
}
