/*
 * Lets a day be picked on three wheels and reports it as a Date. The value is split by toDay, each
 * wheel shows one field of it, and a wheel that comes to rest sends the whole day with that field
 * replaced. No date is stored here, so the owner must pass the reported one back as value, or the
 * next wheel to rest would start from the old day.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text';
import { Wheel, type WheelLook } from '@/components/Wheel';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

import { type Day, getDaysInMonth, toDate, toDay } from './days';

const LABELS_HEIGHT = 40;
const WHEELS_HEIGHT = 200;
const ROW_HEIGHT = 50;
const FIRST_DATE = new Date(1950, 0, 1);

interface DatePickerProps {
  value: Date;
  /** Gets local midnight of the day, once the wheel that was turned stands still. */
  onDateChange(date: Date): void;
  /** Of both only the year counts. */
  minimumDate?: Date;
  maximumDate?: Date;
  onTurningChange?(isTurning: boolean): void;
}

/** Three wheels for year, month and day. The date is kept by whoever shows them. */
export function DatePicker({
  value,
  onDateChange,
  minimumDate = FIRST_DATE,
  maximumDate = new Date(),
  onTurningChange,
}: DatePickerProps) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const styles = createStyles(theme);
  const look = createLook(theme);
  const shown = toDay(value);
  const firstYear = minimumDate.getFullYear();
  // Both ends count: 1950 to 2025 makes 76 rows. A maximum before the minimum still leaves one
  // row.
  const years = Math.max(1, maximumDate.getFullYear() - firstYear + 1);
  // Follows the shown month, so the day wheel has 31 rows in March and 28 in February 2023.
  const days = getDaysInMonth(shown.year, shown.month);

  /** Several wheels may run out at the same time. */
  const turning = useRef(new Set<keyof Day>());
  // Called as a function, since a component declared here would be a new type on each render and
  // its wheel would be mounted anew. toDate shortens the day where needed: month 2 chosen on 31
  // March 2023 gives 28 February.
  const renderWheel = (field: keyof Day, label: string, first: number, length: number) => {
    // Rows count from 0. A year past the last row is passed as -1: with 76 rows from 1950, the
    // year 2030 would be row 80.
    const index = shown[field] - first;
    return (
      <View style={styles.column}>
        <Text style={styles.label}>{label}</Text>
        <Wheel
          length={length}
          index={index < length ? index : -1}
          getLabel={(item) => String(first + item)}
          onRest={(item) => onDateChange(toDate({ ...shown, [field]: first + item }))}
          onTurningChange={(isTurning) => {
            // If year and month turn together and the month stops first, the year is still in the
            // set and true is reported again; false comes only with the last.
            if (isTurning) turning.current.add(field);
            else turning.current.delete(field);
            onTurningChange?.(turning.current.size > 0);
          }}
          accessibilityLabel={label}
          look={look}
        />
      </View>
    );
  };
  return (
    <View style={styles.picker}>
      <View style={styles.band} />
      {renderWheel('year', t('datePicker.year'), firstYear, years)}
      {renderWheel('month', t('datePicker.month'), 1, 12)}
      {renderWheel('day', t('datePicker.day'), 1, days)}
    </View>
  );
}

const createLook = ({ colors, typography }: Theme): WheelLook => ({
  rowHeight: ROW_HEIGHT,
  height: WHEELS_HEIGHT,
  text: { fontSize: typography.fontSize.base, color: colors.text.primary },
  chosen: {
    fontSize: typography.fontSize.lg,
    fontWeight: typography.fontWeight.semibold,
    color: colors.primary,
  },
});

/**
 * The band marks the middle row: its top is 40 + (200 - 50) / 2 = 115. It is the first child of
 * the picker, so the wheels are drawn over it.
 */
const createStyles = ({ colors, typography }: Theme) =>
  StyleSheet.create({
    picker: { flexDirection: 'row', height: LABELS_HEIGHT + WHEELS_HEIGHT },
    band: {
      position: 'absolute',
      left: 0,
      right: 0,
      top: LABELS_HEIGHT + (WHEELS_HEIGHT - ROW_HEIGHT) / 2,
      height: ROW_HEIGHT,
      borderTopWidth: 1,
      borderBottomWidth: 1,
      borderColor: colors.border.light,
      backgroundColor: `${colors.primary}08`,
    },
    column: { flex: 1 },
    label: {
      height: LABELS_HEIGHT,
      lineHeight: LABELS_HEIGHT,
      textAlign: 'center',
      fontSize: typography.fontSize.sm,
      color: colors.text.secondary,
    },
  });
