import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { network } from '@/platform/network/network';
import { type Theme, useTheme } from '@/theme';

import { Tappable } from './Tappable';
import { Icon } from './icons/Icon';
import { Layer } from './layers/Layer';

interface AvatarPreviewProps {
  uri?: string | null;
  /** Without a picture its first character is shown. */
  fallbackText?: string | null;
  size?: number;
  /** A tap shows the picture large. */
  previewable?: boolean;
}

/** A person's round picture, or the first character of the name where there is none to be had. */
export function AvatarPreview({
  uri,
  fallbackText,
  size = 80,
  previewable = true,
}: AvatarPreviewProps) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const [isOpen, setIsOpen] = useState(false);
  const [missing, setMissing] = useState<string | null>(null);
  useEffect(() => {
    if (!missing) return;
    // It may only have been out of reach.
    return network.onChange((isConnected) => {
      if (isConnected) setMissing(null);
    });
  }, [missing]);
  const styles = createStyles(theme);
  const circle = { width: size, height: size, borderRadius: size / 2 };
  if (!uri || uri === missing) {
    // By characters, not by code units: half an emoji is no letter.
    const [letter = '?'] = fallbackText || '?';
    return (
      <View style={[styles.disc, circle]} aria-hidden>
        <Text style={[styles.letter, { fontSize: size * 0.4 }]} maxFontSizeMultiplier={1}>
          {letter}
        </Text>
      </View>
    );
  }
  const picture = (
    <Image
      source={uri}
      style={circle}
      contentFit="cover"
      transition={150}
      onError={() => setMissing(uri)}
    />
  );
  if (!previewable) return picture;
  return (
    <>
      <Tappable aria-label={t('common.viewPicture')} onPress={() => setIsOpen(true)}>
        {picture}
      </Tappable>
      {isOpen ? <LargePicture uri={uri} theme={theme} onClose={() => setIsOpen(false)} /> : null}
    </>
  );
}

function LargePicture({ uri, theme, onClose }: { uri: string; theme: Theme; onClose(): void }) {
  const { t } = useI18n();
  const insets = useSafeAreaInsets();
  const styles = createStyles(theme);
  const { width, height } = theme.screen;
  return (
    <Layer onBack={onClose} accessibilityLabel={t('common.viewPicture')}>
      <Animated.View entering={FadeIn.duration(200)} style={StyleSheet.absoluteFill}>
        <Pressable style={styles.backdrop} onPress={onClose}>
          <Image
            source={uri}
            style={{ width, height: Math.min(width, height * 0.7) }}
            contentFit="contain"
          />
        </Pressable>
        <Tappable
          aria-label={t('common.close')}
          onPress={onClose}
          style={[styles.close, { top: insets.top + theme.spacing.md }]}
        >
          <Icon name="close" color="#FFFFFF" />
        </Tappable>
      </Animated.View>
    </Layer>
  );
}

const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.primary },
    letter: { fontWeight: typography.fontWeight.bold, color: colors.text.inverse },
    backdrop: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.overlay,
    },
    close: {
      position: 'absolute',
      right: spacing.md,
      width: 44,
      height: 44,
      borderRadius: 22,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: 'rgba(0, 0, 0, 0.5)',
    },
  });
