/*
 * Joins the practice of one episode, its two audio players and the data of the session into the
 * single object that the chat screen works with. The practice and the players live in their own
 * stores; the hook creates them once, opens the practice in an effect and subscribes to all three
 * stores. Transcript items receive the result as their chat.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { useStore } from 'zustand';

import { createAudioPlayer } from '@/audio';
import type { AppScreens } from '@/navigation/screens';
import { useCurrentUser } from '@/session';
import { episodeQuery } from '@/session/queries/storyQueries';
import { useCharacters } from '@/stores/appSelectors';

import { getStoryColor } from '../storyColor';
import { useEpisodeReport } from '../useEpisodeReport';
import { createStoryPractice } from './createStoryPractice';

/** An episode as it is played, with everything that its screen shows and does. */
export function useStoryPractice() {
  const { characterId, episodeId } = useRoute<RouteProp<AppScreens, 'StoryChat'>>().params;
  const navigation = useNavigation();
  const queries = useQueryClient();
  const { report, isUnsaved, retry } = useEpisodeReport();
  const user = useCurrentUser();
  const { characters } = useCharacters();
  // The initializer runs only when the state is created, so the practice keeps the episodeId and
  // report of that first render. Building these in the body of the hook would make new players and
  // lose the progress on every render.
  const [{ practice, storyPlayer, voicePlayer }] = useState(() => {
    const players = { storyPlayer: createAudioPlayer(), voicePlayer: createAudioPlayer() };
    const practice = createStoryPractice({
      ...players,
      episodeId,
      loadEpisode: () => queries.fetchQuery(episodeQuery(episodeId)),
      onFinished: report,
    });
    return { practice, ...players };
  });
  // Whatever open returns is handed to React as the cleanup of the effect.
  useEffect(() => practice.open(), [practice]);

  const state = useStore(practice.store);
  const story = useStore(storyPlayer.store);
  const voice = useStore(voicePlayer.store);
  // An id must match exactly, a name in any case: 'MIA' finds a character named 'Mia'. The first
  // match wins.
  const findCharacter = (character: string) =>
    characters.find(
      ({ id, name }) => id === character || name.toLowerCase() === character.toLowerCase(),
    );
  return {
    ...state,
    practice,
    /** For the frame of the screen, which shows loading and failure by itself. */
    loader: {
      data: state.episodeConfig ?? undefined,
      isLoading: state.phase === 'loading',
      error: state.error,
      reload: practice.handleStart,
    },
    isUnsaved,
    handleSaveAgain: retry,
    totalItems: state.episodeConfig?.script.length ?? 0,
    color: getStoryColor(characterId),
    userAvatar: user?.avatar,
    // A speaker who isn't in the list is shown under the name that the script uses.
    getCharacterName: (character: string) => findCharacter(character)?.name ?? character,
    getAvatarForCharacter: (character: string) => findCharacter(character)?.avatar,
    replay: practice.replay,
    // The player tells only that something sounds, and playingUrl tells what, so both are needed.
    // A missing url is never playing.
    isPlaying: (url: string | null | undefined) =>
      Boolean(url) && story.isPlaying && state.playingUrl === url,
    handlePlayVoiceMessage: practice.handlePlayVoiceMessage,
    isVoicePlaying: (id: string) => state.playingVoiceId === id && voice.isPlaying,
    handleBack: () => navigation.goBack(),
  };
}

export type StoryChat = ReturnType<typeof useStoryPractice>;
