/*
 * Lays out one settings row: an icon, an optional extra, the title with its subtitle, and the
 * children at the right end. It handles no presses itself, so callers either wrap it, as
 * SettingButton does, or place a control inside it, as StudyReminder does.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Icon, type IconName } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import type { Theme } from '@/theme';

import type { ProfileStyles } from './profileStyles';

export interface SettingCardProps {
  icon: IconName;
  /** Of the pictogram, where it is somebody else's sign. */
  color?: string;
  title: string;
  /**
   * An empty text counts as none, so no blank second line is drawn.
   */
  subtitle?: string;
  /** Stands before the title. */
  before?: ReactNode;
  theme: Theme;
  styles: ProfileStyles;
  /** What stands at the right end. */
  children: ReactNode;
}

export function SettingCard(props: SettingCardProps) {
  const { icon, title, subtitle, before, theme, styles, children } = props;
  // A colour left undefined falls back to the theme's primary one.
  const { color = theme.colors.primary } = props;
  return (
    <View style={styles.card}>
      <Icon name={icon} size={24} color={color} />
      {before}
      <View style={styles.cardTexts}>
        <Text style={styles.cardTitle}>{title}</Text>
        {subtitle ? <Text style={styles.cardSubtitle}>{subtitle}</Text> : null}
      </View>
      {children}
    </View>
  );
}
