import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { links } from '@/platform/links/links';
import { useVersionStore } from '@/stores/versionStore';
import { type Theme, useTheme } from '@/theme';

import { Icon } from '../icons/Icon';
import { Layer } from '../layers/Layer';
import { DialogButton } from './DialogButton';
import { dialogCard } from './dialogCard';
import { useCardMotion } from './useCardMotion';

/** Offers a newer version; a forced update has no way out. */
export function UpdateModal() {
  const isShown = useVersionStore((state) => state.showUpdateModal);
  return isShown ? <UpdateNotice /> : null;
}

function UpdateNotice() {
  const { theme } = useTheme();
  const { t } = useI18n();
  const isForced = useVersionStore((state) => state.updateType === 'forced');
  const version = useVersionStore((state) => state.latestVersion);
  const releaseNotes = useVersionStore((state) => state.releaseNotes);
  const motion = useCardMotion();
  useEffect(() => {
    motion.enter();
    // It enters once.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  const { dismissUpdateModal, getDownloadUrl } = useVersionStore.getState();
  const download = () => {
    const address = getDownloadUrl();
    if (address) void links.open(address);
  };
  const styles = createStyles(theme);
  const title = t(isForced ? 'version.forceUpdateTitle' : 'version.optionalUpdateTitle');
  return (
    <Layer accessibilityLabel={title}>
      <Animated.View style={[styles.overlay, motion.overlayStyle]}>
        <Animated.View style={[styles.card, motion.cardStyle]}>
          <Icon
            name={isForced ? 'error' : 'rocket-launch'}
            size={40}
            color={isForced ? theme.colors.error : theme.colors.primary}
          />
          <Text style={styles.title} role="heading">
            {title}
          </Text>
          <Text style={styles.version}>{t('version.newVersion', { version })}</Text>
          {releaseNotes ? (
            <ScrollView style={styles.notesArea}>
              <Text style={styles.notes}>{releaseNotes}</Text>
            </ScrollView>
          ) : null}
          <View style={styles.buttons}>
            {isForced ? null : (
              <DialogButton
                look="plain"
                label={t('version.later')}
                onPress={() => motion.leave(dismissUpdateModal)}
                style={styles.button}
              />
            )}
            <DialogButton label={t('version.updateNow')} onPress={download} style={styles.button} />
          </View>
        </Animated.View>
      </Animated.View>
    </Layer>
  );
}

const createStyles = (theme: Theme) => {
  const { colors, spacing, typography, screen } = theme;
  return StyleSheet.create({
    overlay: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 32,
      backgroundColor: colors.overlay,
    },
    card: {
      ...dialogCard(theme),
      width: '100%',
      maxWidth: 340,
      maxHeight: screen.height * 0.7,
      alignItems: 'center',
      gap: spacing.sm,
    },
    title: {
      ...typography.textStyles.h4,
      fontWeight: '600',
      textAlign: 'center',
      color: colors.text.primary,
    },
    version: { ...typography.textStyles.caption, color: colors.text.secondary },
    notesArea: { alignSelf: 'stretch', flexGrow: 0, flexShrink: 1, marginTop: spacing.sm },
    notes: { ...typography.textStyles.caption, color: colors.text.secondary },
    buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: 12, marginTop: spacing.md },
    button: { flex: 1 },
  });
};
