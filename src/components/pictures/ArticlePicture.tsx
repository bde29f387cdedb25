/*
 * Draws a book icon in a frame and lays the picture over it, so the icon is also what shows until
 * the picture has loaded.
 */
import { Image } from 'expo-image';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import type { Theme } from '@/theme';

interface ArticlePictureProps {
  /**
   * Null, undefined and an empty string all leave just the icon.
   */
  url: string | null | undefined;
  iconSize: number;
  theme: Theme;
  /**
   * Applied last, so it can override the frame; the frame sets no size itself.
   */
  style: StyleProp<ViewStyle>;
}

/** An article's picture, or a book where it has none. */
export function ArticlePicture({ url, iconSize, theme, style }: ArticlePictureProps) {
  const { background, text } = theme.colors;
  return (
    <View style={[styles.frame, { backgroundColor: background.tertiary }, style]}>
      <Icon name="menu-book" size={iconSize} color={text.disabled} />
      {url ? (
        <Image source={url} style={StyleSheet.absoluteFill} contentFit="cover" transition={200} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
