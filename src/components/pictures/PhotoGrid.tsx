/*
 * Draws the picker's photos in a grid, with tiles for actions in front of them. Actions and photos
 * go through one FlatList as a single array, so they share rows and scrolling. The picker holds
 * all state: nearing the end of the list asks it for more photos, and touching a photo hands it
 * the uri.
 */
import { FlatList, View } from 'react-native';

import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { Tappable } from '../Tappable';
import { Icon, type IconName } from '../icons/Icon';
import { IconNames } from '../icons/IconNames';
import { LoadingView } from '../states/LoadingView';
import type { PhotoItem } from './createPhotoLibrary';
import { COLUMNS, type PickerStyles } from './pickerStyles';
import { StoredImage } from './StoredImage';
import type { ImagePicker } from './useImagePicker';

/**
 * The two kinds are told apart by the presence of a uri, so an action must never get one.
 */
type Tile = PhotoItem | { id: string; icon: IconName; label: string; onPress(): void };

/** Camera first, then the album's photos. */
export function PhotoGrid({ picker, styles }: { picker: ImagePicker; styles: PickerStyles }) {
  const { colors } = useTheme().theme;
  const { t } = useI18n();
  const { photos, selectedAlbum, isLoading, isLoadingMore, addPhotos, handlePhotoSelect } = picker;
  // The spinner takes the place of the whole list, action tiles included. The list is thus mounted
  // afresh after loading and starts at its top.
  if (isLoading)
    return (
      <View style={styles.loading}>
        <View style={styles.spinner}>
          <LoadingView />
        </View>
        <Text style={styles.hint}>{t('imagePicker.loading')}</Text>
      </View>
    );

  // Ids serve as list keys across both kinds, so the ids of the actions must differ from those of
  // the photos.
  const tiles: Tile[] = [
    {
      id: 'camera',
      icon: IconNames.camera,
      label: t('imagePicker.camera'),
      onPress: () => void picker.handleCameraPhoto(),
    },
    ...(addPhotos
      ? [
          {
            id: 'add',
            icon: IconNames.add,
            label: t('imagePicker.title'),
            // This tile exists only when the picker provides addPhotos.
            onPress: () => void addPhotos(),
          },
        ]
      : []),
    ...photos,
  ];
  // The end can be reached again while a page is still on its way, so loadMorePhotos must bear
  // repeated calls. The threshold of 0.5 asks once less than half a visible length is left.
  return (
    <FlatList
      data={tiles}
      numColumns={COLUMNS}
      keyExtractor={({ id }) => id}
      columnWrapperStyle={styles.row}
      onEndReached={() => void picker.loadMorePhotos()}
      onEndReachedThreshold={0.5}
      renderItem={({ item, index }) =>
        'uri' in item ? (
          <Tappable
            aria-label={`${t('imagePicker.title')} ${index}`}
            onPress={() => handlePhotoSelect(item.uri)}
          >
            <StoredImage uri={item.uri} style={styles.tile} contentFit="cover" />
          </Tappable>
        ) : (
          <Tappable onPress={item.onPress} style={[styles.tile, styles.action]}>
            <Icon name={item.icon} size={32} color={colors.text.secondary} />
            <Text style={styles.actionText}>{item.label}</Text>
          </Tappable>
        )
      }
      ListFooterComponent={
        <>
          {isLoadingMore ? (
            <View>
              <View style={styles.spinner}>
                <LoadingView size="small" />
              </View>
              <Text style={styles.hint}>{t('imagePicker.loadingMore')}</Text>
            </View>
          ) : null}
          {selectedAlbum && photos.length === 0 ? (
            <Text style={styles.hint}>{t('imagePicker.noPhotos')}</Text>
          ) : null}
        </>
      }
    />
  );
}
