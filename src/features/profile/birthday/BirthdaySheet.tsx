/*
 * Shows the date wheels in a sheet with cancel and confirm above them. A day that a wheel rests on
 * is passed on at once through onDateChange, while onConfirm is held back until no wheel turns.
 * The latest date and the two flags for this sit in one ref, since callbacks read them before a
 * new render and nothing drawn depends on them.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { PickerHeader } from '@/components/PickerHeader';
import { Sheet } from '@/components/Sheet';
import { useI18n } from '@/i18n';

import { DatePicker } from './DatePicker';

interface BirthdaySheetProps {
  isOpen: boolean;
  selectedDate: Date;
  onDateChange(date: Date): void;
  onConfirm(date: Date): void;
  onClose(): void;
}

export const BirthdaySheet = ({ isOpen, ...choice }: BirthdaySheetProps) => {
  const { t } = useI18n();
  return (
    <Sheet
      isOpen={isOpen}
      onClose={choice.onClose}
      accessibilityLabel={t('profileEdit.fields.birthday')}
      scrolls={false}
    >
      <BirthdayChoice {...choice} />
    </Sheet>
  );
};

function BirthdayChoice(props: Omit<BirthdaySheetProps, 'isOpen'>) {
  const { selectedDate, onDateChange, onConfirm, onClose } = props;
  const { t } = useI18n();
  const choice = useRef({ date: selectedDate, isTurning: false, isConfirmed: false });
  // Pressed while a wheel turns, it only sets isConfirmed; the call from onTurningChange does the
  // rest and clears the flag, so one press confirms once.
  const confirm = () => {
    const { isTurning, date } = choice.current;
    // A wheel that still turns is waited for: the learner means the day that it is coming to.
    choice.current.isConfirmed = isTurning;
    if (!isTurning) onConfirm(date);
  };
  return (
    <View style={styles.content}>
      <PickerHeader
        title={t('profileEdit.fields.birthday')}
        cancelLabel={t('common.cancel')}
        confirmLabel={t('common.confirm')}
        onCancel={onClose}
        onConfirm={confirm}
      />
      <DatePicker
        value={selectedDate}
        onDateChange={(date) => {
          choice.current.date = date;
          onDateChange(date);
        }}
        maximumDate={new Date()}
        onTurningChange={(isTurning) => {
          // The resting date must have come through onDateChange before false arrives here, as
          // confirm takes it from the ref. A true just keeps the confirmation waiting.
          choice.current.isTurning = isTurning;
          if (choice.current.isConfirmed) confirm();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: 24, paddingBottom: 16 } });
