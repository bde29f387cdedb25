/*
 * Draws the album menu of the picture picker: a backdrop filling the area, with the list of albums
 * laid over its top. It keeps no state; the albums, the selected one and both handlers come from
 * the picker object, so a touch only calls back into it.
 */
import { FlatList, StyleSheet, View } from 'react-native';

import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { Tappable } from '../Tappable';
import { Icon } from '../icons/Icon';
import { IconNames } from '../icons/IconNames';
import type { PickerStyles } from './pickerStyles';
import { StoredImage } from './StoredImage';
import type { ImagePicker } from './useImagePicker';

/** Drops down over the dimmed grid; a touch beside it closes it. */
export function AlbumList({ picker, styles }: { picker: ImagePicker; styles: PickerStyles }) {
  const { colors } = useTheme().theme;
  const { t } = useI18n();
  const { albums, selectedAlbum, handleAlbumChange, toggleAlbumList } = picker;
  return (
    <View style={StyleSheet.absoluteFill}>
      <Tappable aria-label={t('common.close')} onPress={toggleAlbumList} style={styles.backdrop} />
      <FlatList
        data={albums}
        keyExtractor={({ id }) => id}
        style={styles.albums}
        renderItem={({ item }) => {
          // Albums are compared by id, not by object. With no album selected the right side is
          // undefined, which equals no id, so no row gets the check mark.
          const isSelected = item.id === selectedAlbum?.id;
          return (
            <Tappable
              aria-selected={isSelected}
              onPress={() => handleAlbumChange(item)}
              style={styles.album}
            >
              {item.coverUri ? (
                <StoredImage uri={item.coverUri} style={styles.cover} />
              ) : (
                <View style={styles.cover} />
              )}
              <Text style={styles.albumTitle} numberOfLines={1}>
                {item.title}
              </Text>
              <Text style={styles.count}>({item.assetCount})</Text>
              {isSelected ? <Icon name={IconNames.check} color={colors.success} /> : null}
            </Tappable>
          );
        }}
      />
    </View>
  );
}
