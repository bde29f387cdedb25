/*
 * Offers one entry that shows or hides the transcript of a voice message, placed by PointedLayer
 * around a given point. It keeps no state: isTranscriptShown picks the icon and the label, and the
 * two callbacks leave every change to the parent.
 */
import { StyleSheet, View } from 'react-native';

import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { perTheme, useTheme } from '@/theme';

import { Icon } from '@/components/icons/Icon';
import { IconNames } from '@/components/icons/IconNames';
import { type PagePoint, PointedLayer } from './PointedLayer';

interface TranscriptMenuProps {
  /**
   * Handed to PointedLayer with a fixed offset. Its x of -60 is half the box's minWidth of 120,
   * and its y of -70 is more than the 44 + 8 that box and arrow take at the least, so a change to
   * those sizes concerns the offset too.
   */
  point: PagePoint;
  isTranscriptShown: boolean;
  /**
   * A press on the entry calls this and not onClose, so the parent has to close the menu here as
   * well.
   */
  onToggle(): void;
  onClose(): void;
}

/** Opens over a voice message that is held. */
export function TranscriptMenu({
  point,
  isTranscriptShown,
  onToggle,
  onClose,
}: TranscriptMenuProps) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const styles = createStyles(theme);
  return (
    <PointedLayer point={point} offset={{ x: -60, y: -70 }} onClose={onClose}>
      <Tappable role="menuitem" onPress={onToggle} style={styles.box}>
        <Icon
          name={isTranscriptShown ? IconNames.subtitlesOff : IconNames.transcript}
          size={18}
          color={theme.colors.recording.sendText}
        />
        <Text style={styles.text}>
          {t(isTranscriptShown ? 'voiceRecord.hideTranscript' : 'voiceRecord.showTranscript')}
        </Text>
      </Tappable>
      <View style={styles.arrow} />
    </PointedLayer>
  );
}

/**
 * The arrow has no content: its coloured top border between two transparent side borders leaves a
 * triangle, 16 wide and 8 high, that points down. It must keep the box's background colour to look
 * like a part of it.
 */
const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    box: {
      minWidth: 120,
      minHeight: 44,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 6,
      paddingHorizontal: spacing.spacing[3],
      borderRadius: spacing.borderRadius.sm,
      backgroundColor: colors.recording.panelBackground,
    },
    text: { fontSize: typography.fontSize.sm, color: colors.recording.sendText },
    arrow: {
      alignSelf: 'center',
      borderTopWidth: 8,
      borderLeftWidth: 8,
      borderRightWidth: 8,
      borderTopColor: colors.recording.panelBackground,
      borderLeftColor: 'transparent',
      borderRightColor: 'transparent',
    },
  }),
);
