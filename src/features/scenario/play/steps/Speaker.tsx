/*
 * Frames the content of a step with the picture and name of its character, looked up by id through
 * play.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Text } from '@/components/text';

import type { StepProps } from './stepProps';

/**
 * `never` stands in for the step type, as neither of the two picked props is the step.
 */
interface SpeakerProps extends Pick<StepProps<never>, 'play' | 'styles'> {
  characterId: string;
  children: ReactNode;
}

/** What a character says, beside their picture and below their name. */
export function Speaker({ characterId, play, styles, children }: SpeakerProps) {
  // An id without a character still renders: the id serves as the name and its first letter, in
  // upper case, as the picture. "mia" would show "M".
  const character = play.getCharacterById(characterId);
  return (
    <View style={styles.speaker}>
      <View style={styles.avatar} aria-hidden>
        {character?.avatar ? (
          <Image source={character.avatar} style={styles.avatarPicture} contentFit="cover" />
        ) : (
          <Text style={styles.initial}>{characterId.charAt(0).toUpperCase()}</Text>
        )}
      </View>
      <View style={styles.speech}>
        <Text style={styles.name}>{character?.name ?? characterId}</Text>
        {children}
      </View>
    </View>
  );
}
