import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

import { Tappable } from './Tappable';
import { Icon, type IconName } from './icons/Icon';
import { IconNames } from './icons/IconNames';

interface ScreenHeaderProps {
  title: string;
  /** A pictogram before the title. */
  icon?: IconName;
  /** Of title and pictogram. */
  color?: string;
  /** Of the title, where it isn't the theme's. */
  font?: string;
  /** Without it there is no back button. */
  onBack?: () => void;
  /** A cross in place of the arrow. */
  isRun?: boolean;
  /** Controls at the right edge. */
  right?: ReactNode;
}

/** The row at the top of a screen: back, title, and what the screen offers there. */
export function ScreenHeader({
  title,
  icon,
  color,
  font,
  onBack,
  isRun = false,
  right,
}: ScreenHeaderProps) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const styles = createStyles(theme);
  return (
    <View style={styles.row}>
      <View style={styles.side}>
        {onBack ? (
          <Tappable
            aria-label={t(isRun ? 'common.close' : 'common.back')}
            onPress={onBack}
            style={styles.back}
          >
            <Icon name={isRun ? 'close' : IconNames.back} />
          </Tappable>
        ) : null}
      </View>
      <View style={styles.middle}>
        {icon ? <Icon name={icon} size={20} color={color} /> : null}
        <Text
          numberOfLines={1}
          role="heading"
          style={[styles.title, color ? { color } : null, font ? { fontFamily: font } : null]}
        >
          {title}
        </Text>
      </View>
      <View style={[styles.side, styles.right]}>{right}</View>
    </View>
  );
}

const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: 52,
      paddingHorizontal: spacing.xs,
    },
    // Both share what the title leaves, so the title stands in the middle of the screen.
    side: { flexGrow: 1, flexBasis: 0, minWidth: 'auto', flexDirection: 'row' },
    right: { justifyContent: 'flex-end' },
    back: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
    middle: {
      flexShrink: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.xs,
    },
    title: {
      flexShrink: 1,
      textAlign: 'center',
      fontSize: typography.fontSize.lg,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
  });
