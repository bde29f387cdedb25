import { StyleSheet, View } from 'react-native';

import { Text } from './text';
import { perTheme, useTheme } from '@/theme';

interface FiguresProps {
  figures: readonly (readonly [figure: string | number, label: string])[];
  /** On a ground of their own. */
  isPanel?: boolean;
}

/** Figures beside each other, each over what it counts. */
export function Figures({ figures, isPanel = false }: FiguresProps) {
  const styles = createStyles(useTheme().theme);
  return (
    <View style={[styles.row, isPanel && styles.panel]}>
      {figures.map(([figure, label]) => (
        <View key={label} style={styles.box}>
          <Text style={styles.figure}>{figure}</Text>
          <Text style={styles.label}>{label}</Text>
        </View>
      ))}
    </View>
  );
}

const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: spacing.sm },
    panel: {
      padding: spacing.md,
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.surface,
    },
    box: { flex: 1, alignItems: 'center' },
    figure: {
      ...typography.textStyles.h3,
      fontWeight: '700',
      fontVariant: ['tabular-nums'],
      textAlign: 'center',
      color: colors.text.primary,
    },
    label: { ...typography.textStyles.small, textAlign: 'center', color: colors.text.secondary },
  }),
);
