import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentProps } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { createLog } from '@/log';
import { useTheme } from '@/theme';

/** A glyph of the Material Icons font. */
export type IconName = ComponentProps<typeof MaterialIcons>['name'];

interface IconProps {
  /** A glyph of the Material Icons font; names may come from the server. */
  name: string;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
}

const log = createLog('Icon');

function toGlyph(name: string): IconName {
  if (name in MaterialIcons.glyphMap) return name as IconName;
  log.warn(`unknown glyph "${name}"`);
  return 'crop-square';
}

/** A pictogram. It is decoration: the control around it carries the accessible name. */
export function Icon({ name, size = 24, color, style }: IconProps) {
  const { theme } = useTheme();
  return (
    <MaterialIcons
      name={toGlyph(name)}
      size={size}
      color={color || theme.colors.text.primary}
      style={style}
      aria-hidden
    />
  );
}
