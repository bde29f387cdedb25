import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { type PermissionType, usePermissionGuideStore } from '@/stores/permissionGuideStore';
import { type Theme, useTheme } from '@/theme';

import { Icon } from '../icons/Icon';
import { Layer } from '../layers/Layer';
import { DialogButton } from './DialogButton';
import { dialogCard } from './dialogCard';
import { useCardMotion } from './useCardMotion';

const GUIDES = {
  camera: {
    icon: 'photo-camera',
    title: 'permissionRationale.cameraTitle',
    message: 'permissionRationale.cameraMessage',
  },
  mediaLibrary: {
    icon: 'photo-library',
    title: 'permissionRationale.storageTitle',
    message: 'permissionRationale.storageMessage',
  },
  microphone: {
    icon: 'mic',
    title: 'permissionRationale.micTitle',
    message: 'permissionRationale.micMessage',
  },
} as const;

/** Says why a permission is needed before the system asks for it. */
export function PermissionGuideModal() {
  const type = usePermissionGuideStore((state) => (state.visible ? state.permissionType : null));
  // The dialog goes with the session: whoever waits for its answer must not wait for ever.
  useEffect(() => () => usePermissionGuideStore.getState().cancel(), []);
  return type ? <Guide key={type} type={type} /> : null;
}

function Guide({ type }: { type: PermissionType }) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const motion = useCardMotion();
  useEffect(() => {
    motion.enter();
    // It enters once: every guide is a component of its own.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
  const styles = createStyles(theme);
  const { icon, title, message } = GUIDES[type];
  const { cancel, confirm } = usePermissionGuideStore.getState();
  return (
    <Layer accessibilityLabel={t(title)}>
      <Animated.View style={[styles.overlay, motion.overlayStyle]}>
        <Animated.View style={[styles.card, motion.cardStyle]}>
          <View style={styles.disc}>
            <Icon name={icon} size={32} color={theme.colors.primary} />
          </View>
          <Text style={styles.title} role="heading">
            {t(title)}
          </Text>
          <Text style={styles.message}>{t(message)}</Text>
          <View style={styles.buttons}>
            <DialogButton
              look="plain"
              label={t('common.cancel')}
              onPress={cancel}
              style={styles.button}
            />
            <DialogButton
              label={t('permissionRationale.allow')}
              onPress={confirm}
              style={styles.button}
            />
          </View>
        </Animated.View>
      </Animated.View>
    </Layer>
  );
}

const createStyles = (theme: Theme) => {
  const { colors, spacing, typography } = theme;
  return StyleSheet.create({
    overlay: {
      flex: 1,
      justifyContent: 'center',
      paddingHorizontal: 32,
      backgroundColor: colors.overlay,
    },
    card: { ...dialogCard(theme), alignItems: 'center', gap: spacing.spacing[3] },
    disc: {
      width: 64,
      height: 64,
      borderRadius: 32,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.background.secondary,
    },
    title: {
      ...typography.textStyles.h4,
      fontWeight: '600',
      textAlign: 'center',
      color: colors.text.primary,
    },
    message: {
      ...typography.textStyles.caption,
      textAlign: 'center',
      color: colors.text.secondary,
    },
    buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: 12, marginTop: spacing.sm },
    button: { flex: 1 },
  });
};
