/*
 * Shows the update dialog while the version store asks for it. The texts, icon and buttons follow
 * from whether the update is forced, and the release notes appear only if there are some. Closing
 * goes through local state first and reaches the store when the dialog reports that it has closed.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useI18n } from '@/i18n';
import { links } from '@/platform/links/links';
import { useVersionStore } from '@/stores/versionStore';
import { type Theme, useTheme } from '@/theme';

import { Dialog } from '../Dialog';
import { Text } from '../text';
import { DialogButton } from './DialogButton';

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
  // Starts true on each mount, hence each time the store shows the notice. Calling
  // dismissUpdateModal straight from the button would unmount the dialog before its exit.
  const [isOpen, setIsOpen] = useState(true);
  const { dismissUpdateModal, getDownloadUrl } = useVersionStore.getState();
  // Leaves the dialog open, for an optional update too. Without an address the press does nothing.
  const download = () => {
    const address = getDownloadUrl();
    if (address) void links.open(address);
  };
  const styles = createStyles(theme);
  return (
    <Dialog
      isOpen={isOpen}
      onClosed={dismissUpdateModal}
      icon={isForced ? 'error' : 'rocket-launch'}
      iconColor={isForced ? theme.colors.error : undefined}
      title={t(isForced ? 'version.forceUpdateTitle' : 'version.optionalUpdateTitle')}
      style={styles.card}
      buttons={
        <>
          {isForced ? null : (
            <DialogButton
              look="secondary"
              label={t('version.later')}
              onPress={() => setIsOpen(false)}
            />
          )}
          <DialogButton label={t('version.updateNow')} onPress={download} />
        </>
      }
    >
      <Text style={styles.version}>{t('version.newVersion', { version })}</Text>
      {releaseNotes ? (
        <ScrollView style={styles.notesArea}>
          <Text style={styles.notes}>{releaseNotes}</Text>
        </ScrollView>
      ) : null}
    </Dialog>
  );
}

/**
 * On a screen 800 high the card ends at 560; long notes shrink to the room left and scroll there.
 */
const createStyles = ({ colors, typography, screen }: Theme) =>
  StyleSheet.create({
    card: { maxHeight: screen.height * 0.7 },
    version: {
      ...typography.textStyles.caption,
      textAlign: 'center',
      color: colors.text.secondary,
    },
    notesArea: { flexGrow: 0, flexShrink: 1 },
    notes: { ...typography.textStyles.caption, color: colors.text.secondary },
  });
