import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { Layer } from '@/components/layers/Layer';
import { DialogButton } from '@/components/overlays/DialogButton';
import { useCardMotion } from '@/components/overlays/useCardMotion';
import { Text } from '@/components/text';
import { Wheel } from '@/components/Wheel';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

import { twoDigits } from './useStudyReminder';

interface TimeDialogProps {
  title: string;
  hour: number;
  minute: number;
  onChoose(hour: number, minute: number): void;
  /** Called when the dialog has gone. */
  onClose(): void;
}

/** Chooses a time of day with one wheel for the hour and one for the minute. */
export function TimeDialog({ title, onChoose, onClose, ...start }: TimeDialogProps) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const styles = createStyles(theme);
  const [hour, setHour] = useState(start.hour);
  const [minute, setMinute] = useState(start.minute);
  const motion = useCardMotion({ from: 0.9 });
  useEffect(() => {
    motion.enter();
    // It enters once.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
  const close = () => motion.leave(onClose);
  return (
    <Layer onBack={close} accessibilityLabel={title}>
      <Animated.View style={[styles.overlay, motion.overlayStyle]}>
        <Animated.View style={[styles.card, motion.cardStyle]}>
          <Text style={styles.title} role="heading">
            {title}
          </Text>
          <View style={styles.wheels}>
            <View style={styles.wheel}>
              <Wheel
                length={24}
                initialIndex={start.hour}
                getLabel={twoDigits}
                onChange={setHour}
                accessibilityLabel={t('datePicker.hour')}
              />
            </View>
            <Text style={styles.colon}>:</Text>
            <View style={styles.wheel}>
              <Wheel
                length={60}
                initialIndex={start.minute}
                getLabel={twoDigits}
                onChange={setMinute}
                accessibilityLabel={t('datePicker.minute')}
              />
            </View>
          </View>
          <View style={styles.buttons}>
            <DialogButton
              look="plain"
              label={t('common.cancel')}
              onPress={close}
              style={styles.button}
            />
            <DialogButton
              label={t('common.confirm')}
              onPress={() => {
                onChoose(hour, minute);
                close();
              }}
              style={styles.button}
            />
          </View>
        </Animated.View>
      </Animated.View>
    </Layer>
  );
}

const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    overlay: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 32,
      backgroundColor: colors.overlay,
    },
    card: {
      width: '100%',
      maxWidth: 320,
      gap: spacing.md,
      padding: spacing.lg,
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.card,
      ...spacing.shadows.md,
    },
    title: {
      textAlign: 'center',
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    wheels: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
    wheel: { flex: 1 },
    colon: { fontSize: 22, fontWeight: typography.fontWeight.bold, color: colors.text.primary },
    buttons: { flexDirection: 'row', gap: spacing.spacing[3] },
    button: { flex: 1 },
  });
