import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

import { Icon } from '../icons/Icon';
import { IconNames } from '../icons/IconNames';

interface RecordingPanelProps {
  isInCancelZone: boolean;
  isInitializing: boolean;
}

/** What letting go would do: above it cancels, below it sends. */
export function RecordingPanel({ isInCancelZone, isInitializing }: RecordingPanelProps) {
  const { t } = useI18n();
  const { theme } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const styles = createStyles(theme);
  const colors = theme.colors.recording;
  const cancelColor = isInCancelZone && !isInitializing ? colors.cancelText : colors.hintText;
  const cancelText = isInCancelZone ? 'voiceRecord.releaseToCancel' : 'voiceRecord.slideUpToCancel';
  const sendText = isInitializing ? 'voiceRecord.preparingHint' : 'voiceRecord.releaseToSend';
  return (
    <View style={[styles.panel, { paddingBottom: bottom }]}>
      <View style={[styles.area, isInCancelZone && styles.activeCancelArea]}>
        {isInitializing ? (
          <ActivityIndicator size="small" color={cancelColor} />
        ) : (
          <Icon name={IconNames.up} size={18} color={cancelColor} />
        )}
        <Text style={[styles.cancelText, { color: cancelColor }]}>
          {t(isInitializing ? 'voiceRecord.connecting' : cancelText)}
        </Text>
      </View>
      <View style={[styles.area, !isInCancelZone && styles.sendArea]}>
        {isInCancelZone ? null : <Text style={styles.sendText}>{t(sendText)}</Text>}
      </View>
    </View>
  );
}

const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    panel: {
      overflow: 'hidden',
      borderTopLeftRadius: 20,
      borderTopRightRadius: 20,
      backgroundColor: colors.recording.panelBackground,
    },
    area: {
      height: 90,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.xs,
    },
    activeCancelArea: { backgroundColor: colors.recording.cancelAreaActive },
    sendArea: { backgroundColor: colors.recording.sendAreaBackground },
    cancelText: { fontSize: typography.fontSize.sm },
    sendText: { fontSize: typography.fontSize.base, color: colors.recording.sendText },
  });
