/*
 * Condenses the sections of an explanation into one card: name, definition, structure, a few
 * examples and one common error, with a button towards the full text. Structure, examples and
 * error are left out where the sections lack them. It holds no state and leaves navigation to its
 * caller, so the lesson can show it both as a page and in a sheet.
 */
import { StyleSheet, View } from 'react-native';

import type { GrammarSections } from '@/api/grammar';
import { Button } from '@/components/Button';
import { Text } from '@/components/text';
import type { GrammarPoint } from '@/data/grammarCatalogue';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

import { toExample } from '../toExample';

interface GrammarTipsCardProps {
  explanation: GrammarSections;
  point: GrammarPoint | undefined;
  /** Leads to the whole explanation. */
  onOpenDetail(): void;
}

/**
 * Longer lists are cut: of five examples the first two show.
 */
const MOST_EXAMPLES = 2;

/** The explanation of a grammar point in short. */
export function GrammarTipsCard({ explanation, point, onOpenDetail }: GrammarTipsCardProps) {
  const { t } = useI18n();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  // Missing lists turn into empty ones, so slice and the destructuring below need no check.
  const { definition, structure, examples = [], commonErrors = [] } = explanation;
  // The first error alone is shown; with an empty list this is undefined and the error block falls
  // away.
  const [error] = commonErrors;
  return (
    <View style={styles.card}>
      <Text style={styles.title} role="heading">
        {point?.nameZh}
      </Text>
      <Text style={styles.text}>{definition}</Text>
      {structure ? (
        <View style={styles.structure}>
          <Text style={styles.text}>{structure}</Text>
        </View>
      ) : null}
      {examples.slice(0, MOST_EXAMPLES).map((example, index) => {
        // Without cn the second line is left out. The index serves as key, since the rows hold no
        // state.
        const { en, cn } = toExample(example);
        return (
          <View key={index}>
            <Text style={styles.english}>{en}</Text>
            {cn ? <Text style={styles.chinese}>{cn}</Text> : null}
          </View>
        );
      })}
      {error ? (
        <View style={styles.error}>
          <Text style={styles.wrong}>{`✗ ${error.wrong}`}</Text>
          <Text style={styles.correct}>{`✓ ${error.correct}`}</Text>
          {error.explanation ? <Text style={styles.chinese}>{error.explanation}</Text> : null}
        </View>
      ) : null}
      <Button
        label={t('learn.grammarDetail')}
        look="quiet"
        size="small"
        leadsOn
        onPress={onOpenDetail}
      />
    </View>
  );
}

/**
 * The suffix 10 on a colour is a hexadecimal alpha, 16 of 255 or about 6%, which needs theme
 * colours of six hex digits.
 */
const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    card: { gap: spacing.md },
    title: { ...typography.textStyles.h2, color: colors.text.primary },
    text: { ...typography.textStyles.body, color: colors.text.primary },
    structure: {
      padding: spacing.spacing[3],
      borderLeftWidth: 3,
      borderLeftColor: colors.primary,
      backgroundColor: `${colors.primary}10`,
    },
    english: { ...typography.textStyles.bodyMedium, color: colors.text.primary },
    chinese: { ...typography.textStyles.caption, color: colors.text.secondary },
    error: {
      gap: spacing.xs,
      padding: spacing.md,
      borderRadius: spacing.borderRadius.base,
      backgroundColor: `${colors.error}10`,
    },
    wrong: { ...typography.textStyles.body, color: colors.error },
    correct: { ...typography.textStyles.body, color: colors.success },
  });
