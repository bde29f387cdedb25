/*
 * Tells that something failed, in place of the content, and offers another try where the caller
 * can make one. `LoaderView` uses it for both kinds of failure: it passes an icon of its own when
 * the connection is missing and otherwise leaves the default.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

import { Tappable } from '../Tappable';
import { BirdWithSign } from '../brand/BirdWithSign';
import { Icon, type IconName } from '../icons/Icon';
import { IconNames } from '../icons/IconNames';

interface ErrorViewProps {
  /**
   * Shown as it is, so the caller passes a text that is already translated.
   */
  message: string;
  /**
   * Without it there is no button, just the message.
   */
  onRetry?: () => void;
  icon?: IconName;
}

export function ErrorView({ message, onRetry, icon = 'error-outline' }: ErrorViewProps) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const styles = createStyles(theme);
  return (
    <View style={styles.column} role="alert">
      <BirdWithSign mood="lost" icon={icon} iconColor={theme.colors.error} />
      <Text style={styles.message}>{message}</Text>
      {onRetry ? (
        <Tappable onPress={onRetry} style={styles.button}>
          <Icon name={IconNames.refresh} size={18} color={theme.colors.text.inverse} />
          <Text style={styles.label}>{t('common.retry')}</Text>
        </Tappable>
      ) : null}
    </View>
  );
}

/**
 * A function of the theme because the colours, spacing and font size come from it; it runs again
 * on each render, so a change of theme shows at once.
 */
const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    column: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, gap: 12 },
    message: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: colors.text.secondary },
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 6,
      marginTop: 4,
      minHeight: 44,
      paddingHorizontal: spacing.lg,
      borderRadius: spacing.borderRadius.sm,
      backgroundColor: colors.primary,
    },
    label: { color: colors.text.inverse, fontWeight: '600', fontSize: typography.fontSize.sm },
  });
