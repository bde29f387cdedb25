/*
 * Shows the picture picker as a sheet that slides up: a header with a close button and the album
 * selector, and below it the photo grid. One picker object and one set of styles are handed to
 * both the grid and the album list, so they work on the same selection. The list is drawn after
 * the grid and therefore lies over it, while the header stays free and can close it again.
 */
import { View } from 'react-native';
import Animated, { SlideInDown } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { Tappable } from '../Tappable';
import { Icon } from '../icons/Icon';
import { IconNames } from '../icons/IconNames';
import { Layer } from '../layers/Layer';
import { AlbumList } from './AlbumList';
import { PhotoGrid } from './PhotoGrid';
import { createStyles } from './pickerStyles';
import { type ImagePickerOptions, useImagePicker } from './useImagePicker';

/**
 * The options go to the hook unchanged; visible is taken out before.
 */
interface CustomImagePickerProps extends ImagePickerOptions {
  visible: boolean;
}

/** Lets the user choose one picture, from an album or the camera. */
export const CustomImagePicker = ({ visible, ...options }: CustomImagePickerProps) =>
  visible ? <OpenPicker {...options} /> : null;

/**
 * Apart from the wrapper so that its hooks run only while the picker is visible. Hiding unmounts
 * it, and each opening mounts it anew, which also plays the entering animation again.
 */
function OpenPicker(options: ImagePickerOptions) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const picker = useImagePicker(options);
  const styles = createStyles(theme);
  // Without a selected album the header falls back to the title for all photos.
  const { selectedAlbum, isAlbumListShown, toggleAlbumList } = picker;
  return (
    <Layer onBack={options.onClose} accessibilityLabel={t('imagePicker.title')}>
      <Animated.View entering={SlideInDown.duration(300)} style={styles.sheet}>
        <SafeAreaView style={styles.fill}>
          <View style={styles.header}>
            <Tappable aria-label={t('common.close')} onPress={options.onClose} style={styles.side}>
              <Icon name={IconNames.close} />
            </Tappable>
            <Tappable
              aria-expanded={isAlbumListShown}
              onPress={toggleAlbumList}
              style={styles.selector}
            >
              <Text style={styles.title} numberOfLines={1}>
                {selectedAlbum?.title ?? t('imagePicker.allPhotos')}
              </Text>
              <Icon name={isAlbumListShown ? IconNames.up : IconNames.down} />
            </Tappable>
            <View style={styles.side} />
          </View>
          <View style={styles.fill}>
            <PhotoGrid picker={picker} styles={styles} />
            {isAlbumListShown ? <AlbumList picker={picker} styles={styles} /> : null}
          </View>
        </SafeAreaView>
      </Animated.View>
    </Layer>
  );
}
