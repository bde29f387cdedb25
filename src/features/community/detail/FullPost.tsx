/*
 * Draws the head of the detail screen: the author, the whole text, the tags, and the counts of
 * likes and comments. It keeps no state of its own; a press on the heart goes to the shared
 * mutation, and what is shown comes from the post that is passed in.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import type { CommunityPost } from '@/api/community';
import { AvatarPreview } from '@/components/AvatarPreview';
import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { usePersonName } from '@/components/usePersonName';
import { useI18n } from '@/i18n';
import type { AppNavigation } from '@/navigation/types';
import { useTogglePostLike } from '@/session/queries/communityQueries';
import { useTheme } from '@/theme';

import { Author } from '../Author';
import type { CommunityStyles } from '../styles';
import { Tags } from '../Tags';

export function FullPost({ post, styles }: { post: CommunityPost; styles: CommunityStyles }) {
  const { t } = useI18n();
  const { error, text } = useTheme().theme.colors;
  const { id, author, isLiked } = post;
  const navigation = useNavigation<AppNavigation>();
  // Serves only as the avatar's fallback here; Author works out the visible name for itself.
  const name = usePersonName(author.nickname);
  // The mutation is given just the id, so this component doesn't decide whether the press sets or
  // removes the like.
  const like = useTogglePostLike();
  // The avatar lies outside the pressable part, so that a press on the name opens the profile
  // while the avatar keeps its own behaviour. The text has no line limit and can be selected. A
  // count of 0 is written out here, and the number of comments is the post's own field, not the
  // length of the list below.
  return (
    <>
      <View style={styles.fullPost}>
        <View style={styles.fullHeader}>
          <AvatarPreview
            uri={author.avatar}
            fallbackText={author.nickname ? name : '?'}
            size={40}
          />
          <Tappable
            onPress={() => navigation.navigate('UserProfile', { userId: author.id })}
            style={styles.fullAuthor}
          >
            <Author post={post} styles={styles} />
          </Tappable>
        </View>
        <Text style={styles.content} selectable>
          {post.content}
        </Text>
        <Tags tags={post.tags} styles={styles} />
        <View style={styles.stats}>
          <Tappable aria-pressed={isLiked} onPress={() => like(id)} style={styles.stat}>
            <Icon
              name={isLiked ? 'favorite' : 'favorite-border'}
              size={20}
              color={isLiked ? error : text.tertiary}
            />
            <Text style={styles.count}>{`${post.likeCount} ${t('community.likes')}`}</Text>
          </Tappable>
          <View style={styles.stat}>
            <Icon name="chat-bubble-outline" size={20} color={text.tertiary} />
            <Text style={styles.count}>{`${post.commentCount} ${t('community.comments')}`}</Text>
          </View>
        </View>
      </View>
      <View style={styles.band} />
    </>
  );
}
