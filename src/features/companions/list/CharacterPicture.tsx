import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text';

interface CharacterPictureProps {
  uri?: string | null;
  /** In place of a missing picture. */
  emoji: string;
  themeColor: string;
  size: number;
}

export function CharacterPicture({ uri, emoji, themeColor, size }: CharacterPictureProps) {
  const circle = { width: size, height: size, borderRadius: size / 2 };
  return uri ? (
    <Image source={uri} style={circle} contentFit="cover" aria-hidden />
  ) : (
    <View aria-hidden style={[styles.emoji, circle, { backgroundColor: `${themeColor}20` }]}>
      <Text style={{ fontSize: 0.45 * size }}>{emoji}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  emoji: { alignItems: 'center', justifyContent: 'center' },
});
