/*
 * Draws a library's icon in white on a square in the library's colour, scaled as a whole from one
 * size.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { getLibraryColor, getLibraryIcon } from '@/wordViews/libraries';
import { useTheme } from '@/theme';

/** A library's sign on its colour. */
export function LibraryTile({ tag, size = 44 }: { tag: string; size?: number }) {
  const { theme } = useTheme();
  const backgroundColor = getLibraryColor(tag, theme.colors.primary);
  // Corner and icon follow the size: the default 44 gives a radius of 11 and an icon of 24.2.
  return (
    <View
      style={[styles.tile, { width: size, height: size, borderRadius: size / 4, backgroundColor }]}
    >
      <Icon name={getLibraryIcon(tag)} size={size * 0.55} color="#FFFFFF" />
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center' },
});
