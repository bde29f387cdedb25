/*
 * Gives the benches their common frame, input and row of buttons. A bench hands its service's
 * state to the frame, which prints it anew at each render, so changes show without any code of the
 * bench's own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Text, TextInput } from '@/components/text';
import { type Theme, useTheme } from '@/theme';

/** One service with its controls; what the service says of itself stands below them. */
export function Bench({
  title,
  state,
  children,
}: {
  title: string;
  /**
   * Functions are left out, so a hook's whole result can be passed: { uri: '', play() {} } prints
   * only uri: "". The other values go through JSON.stringify, which throws on a circular one.
   */
  state: object;
  children: ReactNode;
}) {
  const styles = createStyles(useTheme().theme);
  return (
    <View style={styles.bench} role="region" aria-label={title}>
      <Text style={styles.title} role="heading">
        {title}
      </Text>
      {children}
      <Text style={styles.state}>
        {Object.entries(state)
          .filter(([, value]) => typeof value !== 'function')
          .map(([name, value]) => `${name}: ${JSON.stringify(value)}`)
          .join('\n')}
      </Text>
    </View>
  );
}

/**
 * A controlled field: the label serves as placeholder and accessible name, and the value changes
 * only if the bench stores what onChange gives it.
 */
export function BenchInput(props: { label: string; value: string; onChange(text: string): void }) {
  const { theme } = useTheme();
  return (
    <TextInput
      aria-label={props.label}
      placeholder={props.label}
      value={props.value}
      onChangeText={props.onChange}
      style={createStyles(theme).input}
    />
  );
}

/**
 * Each key becomes a label, and the buttons stand in the order the keys were written. An action is
 * called without its object, so a method passed as it is, like player.stop, must not depend on
 * this. Its result is dropped, hence the button does not wait for a promise.
 */
export function BenchButtons({ actions }: { actions: Record<string, () => unknown> }) {
  const styles = createStyles(useTheme().theme);
  return (
    <View style={styles.buttons}>
      {Object.entries(actions).map(([label, run]) => (
        <Button
          key={label}
          label={label}
          size="small"
          look="secondary"
          onPress={() => void run()}
        />
      ))}
    </View>
  );
}

const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    bench: { gap: spacing.sm, padding: spacing.md, backgroundColor: colors.card },
    title: { ...typography.textStyles.h4, color: colors.text.primary },
    input: {
      minHeight: 44,
      paddingHorizontal: spacing.md,
      borderRadius: spacing.borderRadius.base,
      color: colors.text.primary,
      backgroundColor: colors.background.secondary,
    },
    buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
    state: {
      fontFamily: typography.fontFamily.mono,
      fontSize: typography.fontSize.xs,
      color: colors.text.secondary,
    },
  });
