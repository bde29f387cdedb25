import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentProps } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { createLog } from '@/log';
import { useTheme } from '@/theme';

/** A glyph of the Material Icons font. */
export type IconName = ComponentProps<typeof MaterialIcons>['name'];

interface IconProps {
  /** Written out in the code, or taken from `IconNames`; a name from the server goes through `toIconName`. */
  name: IconName;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
}

const log = createLog('Icon');

/** A pictogram that the server names; `fallback` where the application has none of that name. */
export function toIconName(name: string | null | undefined, fallback: IconName): IconName {
  if (name && name in MaterialIcons.glyphMap) return name as IconName;
  log.warn(`unknown glyph "${name}"`);
  return fallback;
}

/** A pictogram. It is decoration: the control around it carries the accessible name. */
export function Icon({ name, size = 24, color, style }: IconProps) {
  const { theme } = useTheme();
  return (
    <MaterialIcons
      name={name}
      size={size}
      color={color || theme.colors.text.primary}
      style={style}
      aria-hidden
    />
  );
}
