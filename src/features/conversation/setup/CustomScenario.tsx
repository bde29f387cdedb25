/*
 * Renders two controlled text fields over a draft that the parent owns. Each keystroke sends up a
 * change with just the edited field, and the new draft comes back as props to fill both the input
 * and its counter. Nothing is kept or validated here beyond the length limits.
 */
import { StyleSheet, View } from 'react-native';

import { Text, TextInput } from '@/components/text';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

import { type ModeDraft, ROLE_LENGTH, SCENARIO_LENGTH } from './modeChoice';

/**
 * The parent must merge the partial changes into its draft, since the other fields are left out of
 * them.
 */
interface CustomScenarioProps {
  draft: ModeDraft;
  onChange(changes: Partial<ModeDraft>): void;
}

/** Whom the AI shall play, and where the two meet. */
export function CustomScenario({ draft, onChange }: CustomScenarioProps) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const styles = createStyles(theme);
  // Both texts must be strings, empty at the start and never null, as their lengths are read on
  // each render. Length counts UTF-16 units, so many an emoji counts as two.
  const { aiRole, scenarioDesc } = draft;
  return (
    <>
      <View style={styles.group}>
        <Text style={styles.label}>{t('conversation.scenario.aiRoleLabel')}</Text>
        <TextInput
          value={aiRole}
          onChangeText={(text) => onChange({ aiRole: text })}
          maxLength={ROLE_LENGTH}
          placeholder={t('conversation.scenario.aiRolePlaceholder')}
          placeholderTextColor={theme.colors.text.tertiary}
          aria-label={t('conversation.scenario.aiRoleLabel')}
          style={styles.input}
        />
        <Text style={styles.count}>{`${aiRole.length}/${ROLE_LENGTH}`}</Text>
      </View>
      <View style={styles.group}>
        <Text style={styles.label}>{t('conversation.scenario.scenarioLabel')}</Text>
        <TextInput
          value={scenarioDesc}
          onChangeText={(text) => onChange({ scenarioDesc: text })}
          maxLength={SCENARIO_LENGTH}
          multiline
          numberOfLines={4}
          placeholder={t('conversation.scenario.scenarioPlaceholder')}
          placeholderTextColor={theme.colors.text.tertiary}
          aria-label={t('conversation.scenario.scenarioLabel')}
          style={[styles.input, styles.tall]}
        />
        <Text style={styles.count}>
          {t('conversation.scenario.charCount', { count: scenarioDesc.length })}
        </Text>
      </View>
    </>
  );
}

/**
 * The tall style comes after input in the style array, so its minimum height of 112 wins over 48.
 * Aligning the text to the top matters on Android, which otherwise centres it vertically in a tall
 * field.
 */
const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    group: { gap: spacing.xs },
    label: {
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.medium,
      color: colors.text.primary,
    },
    input: {
      minHeight: 48,
      padding: spacing.spacing[3],
      borderWidth: 1,
      borderColor: colors.border.medium,
      borderRadius: spacing.borderRadius.base,
      // A browser draws its own ring whatever the width, unless the style is another one.
      outlineStyle: 'solid',
      outlineWidth: 0,
      fontSize: typography.fontSize.sm,
      color: colors.text.primary,
    },
    tall: { minHeight: 112, textAlignVertical: 'top' },
    count: {
      textAlign: 'right',
      fontSize: typography.fontSize.xs,
      color: colors.text.tertiary,
    },
  });
