/*
 * Draws the name of a post's author on one line, with the post's age in relative words, for both
 * the feed and the full post.
 */
import { View } from 'react-native';

import type { CommunityPost } from '@/api/community';
import { formatRelativeTime } from '@/chat/labels';
import { Text } from '@/components/text';
import { usePersonName } from '@/components/usePersonName';
import { useI18n } from '@/i18n';

import type { CommunityStyles } from './styles';

/** Who wrote it, and when. */
export function Author({ post, styles }: { post: CommunityPost; styles: CommunityStyles }) {
  const { t } = useI18n();
  // usePersonName is a hook though it is called within the markup, so it must not be put behind a
  // condition.
  return (
    <View style={styles.author}>
      <Text style={styles.name} numberOfLines={1}>
        {usePersonName(post.author.nickname)}
      </Text>
      <Text style={styles.age}>{formatRelativeTime(post.createdAt, t)}</Text>
    </View>
  );
}
