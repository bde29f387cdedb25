/*
 * Shows a book's level as a small tinted label, with the CEFR grade after it. The look comes from
 * the table in CLASSICS.
 */
import { StyleSheet } from 'react-native';

import type { ClassicsBook } from '@/api/classics';
import { Text } from '@/components/text';
import { CLASSICS } from '@/data/classics';
import { useTheme } from '@/theme';

import { useBookTexts } from './useBookTexts';

/** A book's level in its colour; nothing for a level that the application doesn't know. */
export function LevelBadge({ level, cefr }: Pick<ClassicsBook, 'level' | 'cefr'>) {
  const { pick } = useBookTexts();
  const { typography } = useTheme().theme;
  // hasOwn keeps out inherited names: a level called "constructor" would otherwise find something
  // on the prototype.
  const look = Object.hasOwn(CLASSICS.levels, level) ? CLASSICS.levels[level] : null;
  if (!look) return null;
  // The background appends 22 to the colour as its alpha, about 13 percent, so the colour must be
  // written as # and six hex digits.
  const { label, labelEn, color } = look;
  return (
    <Text
      style={[
        styles.badge,
        { color, backgroundColor: `${color}22`, fontSize: typography.fontSize.xs },
      ]}
    >
      {[pick(labelEn, label), cefr].filter(Boolean).join(' · ')}
    </Text>
  );
}

const styles = StyleSheet.create({
  badge: { paddingHorizontal: 6, paddingVertical: 2, borderRadius: 4, overflow: 'hidden' },
});
