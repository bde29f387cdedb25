/*
 * Draws a row of badges: the learning status first, then the tags in the order in which they are
 * handed over. A status without a colour name gets the colour of disabled text. Tags serve as
 * React keys, so each should occur once.
 */
import { View } from 'react-native';

import { StatusBadge } from '@/components/lists/StatusBadge';
import { getLibraryColor } from '../libraries';
import type { SectionProps } from './styles';

interface TagsSectionProps extends SectionProps {
  statusText: string;
  statusColor?: 'warning' | 'success';
  tags: readonly string[];
}

/** How far the learner is with the word, and the libraries it belongs to. */
export function TagsSection({ theme, styles, statusText, statusColor, tags }: TagsSectionProps) {
  const { colors } = theme;
  return (
    <View style={styles.tags}>
      <StatusBadge
        text={statusText}
        color={statusColor ? colors[statusColor] : colors.text.disabled}
      />
      {tags.map((tag) => (
        <StatusBadge key={tag} text={tag} color={getLibraryColor(tag, colors.primary)} />
      ))}
    </View>
  );
}
