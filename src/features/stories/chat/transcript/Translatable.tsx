/*
 * Wraps its children in a tappable area and toggles a translation below them, with the open state
 * kept separately in each instance.
 */
import { type ReactNode, useState } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';

interface TranslatableProps {
  /** Without it a tap does nothing. */
  translation?: string | undefined;
  translationStyle: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** English that shows its Chinese when it is tapped. */
export function Translatable({
  translation,
  translationStyle,
  style,
  children,
}: TranslatableProps) {
  // The text needs both this flag and a translation. If the translation goes away while open, the
  // text disappears but the flag stays, so a later translation shows at once.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Tappable
      role={translation ? 'button' : 'none'}
      aria-expanded={translation ? isOpen : undefined}
      disabled={!translation}
      onPress={() => setIsOpen(!isOpen)}
      pressedStyle={{ opacity: 0.6 }}
      style={style}
    >
      {children}
      {isOpen && translation ? <Text style={translationStyle}>{translation}</Text> : null}
    </Tappable>
  );
}
