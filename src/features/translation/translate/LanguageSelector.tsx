/*
 * Shows the short names of the source and target language with a button between them that swaps
 * the two. It keeps no state: the languages come in as props, and a press only calls `onSwitch`,
 * so the owner has to pass the new pair back. While disabled, the names and the icon turn to the
 * tertiary text colour and the button is disabled too.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { perTheme, useTheme } from '@/theme';

import { type LanguageCode, LANGUAGES } from '../languages';

interface LanguageSelectorProps {
  sourceLanguage: LanguageCode;
  targetLanguage: LanguageCode;
  disabled: boolean;
  onSwitch(): void;
}

export function LanguageSelector({
  sourceLanguage,
  targetLanguage,
  disabled,
  onSwitch,
}: LanguageSelectorProps) {
  const { t } = useI18n();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const { primary, text } = theme.colors;
  const nameStyle = [styles.name, disabled && styles.disabled];
  // The order is fixed as source, then target; the full name serves as the label of the short one.
  const names = [LANGUAGES[sourceLanguage], LANGUAGES[targetLanguage]] as const;
  return (
    <View style={styles.row}>
      <Text style={nameStyle} aria-label={names[0].name}>
        {names[0].shortName}
      </Text>
      <Tappable
        aria-label={t('translation.switchLanguages')}
        disabled={disabled}
        hitSlop={8}
        onPress={onSwitch}
        style={styles.button}
      >
        <Icon name="swap-horiz" size={24} color={disabled ? text.tertiary : primary} />
      </Tappable>
      <Text style={nameStyle} aria-label={names[1].name}>
        {names[1].shortName}
      </Text>
    </View>
  );
}

/**
 * Both names have the same minimum width and are centred, so the button stays put when two short
 * names change places. A `hitSlop` of 8 on each side extends the button from 36 by 44 to 52 by 60.
 */
const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', marginLeft: spacing.sm },
    name: {
      minWidth: 22,
      textAlign: 'center',
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    disabled: { color: colors.text.tertiary },
    button: { width: 36, height: 44, alignItems: 'center', justifyContent: 'center' },
  }),
);
