/*
 * Lets the learner pick an hour and a minute in a dialog that holds the choice as a draft. The
 * wheels change the draft alone; confirming hands it to onChoose and closes, while cancelling
 * closes and drops it. Closing takes two steps: isOpen turns false first, and the owner unmounts
 * the component when onClosed arrives.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Dialog } from '@/components/Dialog';
import { DialogButton } from '@/components/overlays/DialogButton';
import { Text } from '@/components/text';
import { Wheel } from '@/components/Wheel';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';
import { twoDigits } from '@/twoDigits';

interface TimeDialogProps {
  title: string;
  /**
   * From 0 to 23, as it serves directly as the index of a wheel of 24.
   */
  hour: number;
  /**
   * From 0 to 59, for the same reason with a wheel of 60.
   */
  minute: number;
  /**
   * Called on confirming only, even if neither wheel was turned.
   */
  onChoose(hour: number, minute: number): void;
  /** It has gone: take it away. */
  onClosed(): void;
}

/** Chooses a time of day with one wheel for the hour and one for the minute. */
export function TimeDialog({ title, hour, minute, onChoose, onClosed }: TimeDialogProps) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const styles = createStyles(theme);
  // Nothing sets this back to true, so showing the dialog again means mounting a new one.
  const [isOpen, setIsOpen] = useState(true);
  // The props are read on mounting only; if they change later, the wheels stay where they are.
  const [chosen, setChosen] = useState({ hour, minute });
  const close = () => setIsOpen(false);
  // An index is the value itself, so index 7 on the first wheel means hour 7. Each wheel replaces
  // its own field on top of the latest draft, so turning one does not undo the other.
  return (
    <Dialog
      isOpen={isOpen}
      onClose={close}
      onClosed={onClosed}
      title={title}
      buttons={
        <>
          <DialogButton look="secondary" label={t('common.cancel')} onPress={close} />
          <DialogButton
            label={t('common.confirm')}
            onPress={() => {
              // The result is not awaited, so the dialog closes without waiting for the new time
              // to be stored.
              onChoose(chosen.hour, chosen.minute);
              close();
            }}
          />
        </>
      }
    >
      <View style={styles.wheels}>
        <View style={styles.wheel}>
          <Wheel
            length={24}
            index={chosen.hour}
            getLabel={twoDigits}
            onTurn={(value) => setChosen((time) => ({ ...time, hour: value }))}
            accessibilityLabel={t('datePicker.hour')}
          />
        </View>
        <Text style={styles.colon}>:</Text>
        <View style={styles.wheel}>
          <Wheel
            length={60}
            index={chosen.minute}
            getLabel={twoDigits}
            onTurn={(value) => setChosen((time) => ({ ...time, minute: value }))}
            accessibilityLabel={t('datePicker.minute')}
          />
        </View>
      </View>
    </Dialog>
  );
}

const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    wheels: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
    wheel: { flex: 1 },
    colon: { fontSize: 22, fontWeight: typography.fontWeight.bold, color: colors.text.primary },
  });
