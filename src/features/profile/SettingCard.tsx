import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Icon, type IconName } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import type { Theme } from '@/theme';

import type { ProfileStyles } from './profileStyles';

interface SettingCardProps {
  icon: IconName;
  title: string;
  subtitle?: string;
  theme: Theme;
  styles: ProfileStyles;
  /** What stands at the right end. */
  children: ReactNode;
}

export function SettingCard({ icon, title, subtitle, theme, styles, children }: SettingCardProps) {
  return (
    <View style={styles.card}>
      <View style={styles.icon}>
        <Icon name={icon} size={24} color={theme.colors.primary} />
      </View>
      <View style={styles.cardTexts}>
        <Text style={styles.cardTitle}>{title}</Text>
        {subtitle ? <Text style={styles.cardSubtitle}>{subtitle}</Text> : null}
      </View>
      {children}
    </View>
  );
}
