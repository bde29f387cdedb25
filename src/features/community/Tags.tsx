/*
 * Draws a post's tags, each behind a #, and nothing at all when the list is empty or left out.
 */
import { View } from 'react-native';

import { Text } from '@/components/text';

import type { CommunityStyles } from './styles';

export const Tags = ({ tags = [], styles }: { tags?: string[]; styles: CommunityStyles }) =>
  tags.length > 0 ? (
    <View style={styles.tags}>
      {tags.map((tag) => (
        <Text key={tag} style={styles.tag} numberOfLines={1}>
          {`#${tag}`}
        </Text>
      ))}
    </View>
  ) : null;
