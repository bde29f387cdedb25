import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { perTheme, useTheme } from '@/theme';

import { Icon, type IconName } from './icons/Icon';
import { Tappable } from './Tappable';
import { Text } from './text';

export interface ListRowProps {
  /** A glyph without a disc, in the theme's primary colour. */
  icon?: IconName;
  /** Where a colour says whose row it is. */
  iconColor?: string;
  /** In place of the glyph: a cover, a portrait, an emoji. */
  picture?: ReactNode;
  title: string;
  /** Below the title. */
  text?: string | undefined;
  /** Below both, such as a thin bar. */
  below?: ReactNode;
  /** A figure or a state at the right edge. */
  value?: string | undefined;
  /** A control of its own at the right edge, in place of the chevron; it isn't part of the row's button. */
  control?: ReactNode;
  /** Left out, the row only tells something. */
  onPress?: (() => void) | undefined;
  isDisabled?: boolean;
}

/** One of several ways on, or figures, that belong together: rows stand in a `RowPanel`. */
export function ListRow({
  icon,
  iconColor,
  picture,
  title,
  text,
  below,
  value,
  control,
  onPress,
  isDisabled = false,
}: ListRowProps) {
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const { primary, text: letters } = theme.colors;
  const content = (
    <>
      {picture ?? (icon ? <Icon name={icon} size={24} color={iconColor ?? primary} /> : null)}
      <View style={styles.texts}>
        <Text style={styles.title} numberOfLines={2}>
          {title}
        </Text>
        {text ? (
          <Text style={styles.text} numberOfLines={2}>
            {text}
          </Text>
        ) : null}
        {below}
      </View>
      {value === undefined ? null : <Text style={styles.value}>{value}</Text>}
      {onPress && !control ? (
        <Icon name="chevron-right" size={20} color={letters.tertiary} />
      ) : null}
    </>
  );
  const main = onPress ? (
    <Tappable
      disabled={isDisabled}
      onPress={onPress}
      style={[styles.row, isDisabled && styles.disabled]}
    >
      {content}
    </Tappable>
  ) : (
    <View style={styles.row}>{content}</View>
  );
  if (!control) return main;
  return (
    <View style={styles.withControl}>
      <View style={styles.main}>{main}</View>
      {control}
    </View>
  );
}

/** The ground on which rows stand together. */
export const RowPanel = ({ children }: { children: ReactNode }) => (
  <View style={createStyles(useTheme().theme).panel}>{children}</View>
);

const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    panel: {
      overflow: 'hidden',
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.surface,
    },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.md,
      minHeight: 56,
      paddingVertical: spacing.sm,
      paddingHorizontal: spacing.md,
    },
    disabled: { opacity: 0.5 },
    withControl: { flexDirection: 'row', alignItems: 'center', paddingRight: spacing.md },
    main: { flex: 1 },
    texts: { flex: 1, gap: 2 },
    title: {
      fontSize: typography.fontSize.base,
      lineHeight: typography.fontSize.base * typography.lineHeight.snug,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    text: {
      fontSize: typography.fontSize.xs,
      lineHeight: typography.fontSize.xs * typography.lineHeight.snug,
      color: colors.text.secondary,
    },
    value: {
      ...typography.textStyles.caption,
      fontVariant: ['tabular-nums'],
      color: colors.text.secondary,
    },
  }),
);
