/*
 * Draws one post in the feed, with its text cut short and buttons for the author, the post and the
 * like. It holds no state: presses go out through the handlers in its props, and a changed like or
 * count comes back as a new post.
 */
import { memo } from 'react';
import { View } from 'react-native';

import type { CommunityPost } from '@/api/community';
import { AvatarPreview } from '@/components/AvatarPreview';
import { Icon } from '@/components/icons/Icon';
import { StatusBadge } from '@/components/lists/StatusBadge';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { usePersonName } from '@/components/usePersonName';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { Author } from '../Author';
import { getTypeColor, getTypeLabel } from '../postTypes';
import type { CommunityStyles } from '../styles';
import { Tags } from '../Tags';

/**
 * The handler for opening gets the whole post, the other two just an id.
 */
interface PostRowProps {
  post: CommunityPost;
  onOpen(post: CommunityPost): void;
  onOpenAuthor(userId: string): void;
  onLike(postId: string): void;
  styles: CommunityStyles;
}

const LINES = 4;
/**
 * Leaves out a zero beside the icon: 3 gives 3, and 0 gives an empty string.
 */
const show = (count: number) => (count > 0 ? count : '');

/**
 * memo compares the props by identity, so a post must be replaced and not changed in place, or the
 * row would go on showing the old one.
 */
export const PostRow = memo(function PostRow(props: PostRowProps) {
  const { post, onOpen, styles } = props;
  const { id, type, author, content, tags, isLiked, likeCount, commentCount } = post;
  const { t } = useI18n();
  const { colors } = useTheme().theme;
  const { error, text } = colors;
  // Null for an unknown type, in which case the row is drawn without a badge.
  const label = getTypeLabel(type);
  const name = usePersonName(author.nickname);
  // The avatar, the text and the two actions are pressable side by side, not inside each other, so
  // a press on the heart doesn't open the post too. The labels of the actions always name the
  // count, since the visible text is blank at zero. The avatar's preview is switched off because a
  // press on it has to open the profile.
  return (
    <View style={styles.post}>
      <Tappable aria-label={name} hitSlop={4} onPress={() => props.onOpenAuthor(author.id)}>
        <AvatarPreview
          uri={author.avatar}
          fallbackText={author.nickname ? name : '?'}
          size={36}
          previewable={false}
        />
      </Tappable>
      <View style={styles.postTexts}>
        <Tappable style={styles.postMain} onPress={() => onOpen(post)}>
          <View style={styles.head}>
            <Author post={post} styles={styles} />
            {label ? <StatusBadge text={t(label)} color={getTypeColor(type, colors)} /> : null}
          </View>
          <Text style={styles.content} numberOfLines={LINES}>
            {content}
          </Text>
          <Tags tags={tags} styles={styles} />
        </Tappable>
        <View style={styles.actions}>
          <Tappable
            aria-label={`${likeCount} ${t('community.likes')}`}
            aria-pressed={isLiked}
            onPress={() => props.onLike(id)}
            style={styles.action}
          >
            <Icon
              name={isLiked ? 'favorite' : 'favorite-border'}
              size={18}
              color={isLiked ? error : text.tertiary}
            />
            <Text style={styles.count}>{show(likeCount)}</Text>
          </Tappable>
          <Tappable
            aria-label={`${commentCount} ${t('community.comments')}`}
            onPress={() => onOpen(post)}
            style={[styles.action, styles.lastAction]}
          >
            <Icon name="chat-bubble-outline" size={18} color={text.tertiary} />
            <Text style={styles.count}>{show(commentCount)}</Text>
          </Tappable>
        </View>
      </View>
    </View>
  );
});
