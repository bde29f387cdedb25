/*
 * Lists a post's comments under a heading with their number, or a line of text when there are
 * none. Each comment shows its author, text and age, with its replies beneath, one level deep.
 */
import { View } from 'react-native';

import type { PostComment } from '@/api/community';
import { formatRelativeTime } from '@/chat/labels';
import { AvatarPreview } from '@/components/AvatarPreview';
import { Text } from '@/components/text';
import { usePersonName } from '@/components/usePersonName';
import { useI18n } from '@/i18n';

import type { CommunityStyles } from '../styles';

interface CommentsProps {
  comments: readonly PostComment[];
  styles: CommunityStyles;
}

/**
 * The number in the heading counts the comments and not their replies: two comments with three
 * replies between them read (2).
 */
export function Comments({ comments, styles }: CommentsProps) {
  const { t } = useI18n();
  return (
    <>
      <Text style={styles.commentsTitle} role="heading">
        {`${t('community.comments')} (${comments.length})`}
      </Text>
      {comments.length === 0 ? (
        <Text style={styles.noComments}>{t('community.noComments')}</Text>
      ) : (
        comments.map((comment) => <Comment key={comment.id} comment={comment} styles={styles} />)
      )}
    </>
  );
}

/**
 * The replies may be missing, which counts as none, and then their indented block isn't drawn
 * either.
 */
function Comment({ comment, styles }: { comment: PostComment; styles: CommunityStyles }) {
  const { t } = useI18n();
  const { author, content, createdAt, replies = [] } = comment;
  const name = usePersonName(author.nickname);
  // The avatar's fallback asks for the nickname itself: without one it gets "?", and not a letter
  // of whatever name usePersonName gives instead.
  return (
    <View style={styles.comment}>
      <AvatarPreview uri={author.avatar} fallbackText={author.nickname ? name : '?'} size={32} />
      <View style={styles.commentTexts}>
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
        <Text style={styles.commentText}>{content}</Text>
        <Text style={styles.age}>{formatRelativeTime(createdAt, t)}</Text>
        {replies.length > 0 ? (
          <View style={styles.replies}>
            {replies.map((reply) => (
              <Reply key={reply.id} reply={reply} styles={styles} />
            ))}
          </View>
        ) : null}
      </View>
    </View>
  );
}

/**
 * The type is taken from the list in PostComment, so it follows any change there; NonNullable is
 * needed because that list is optional.
 */
interface ReplyProps {
  reply: NonNullable<PostComment['replies']>[number];
  styles: CommunityStyles;
}

/**
 * A component of its own because it calls a hook. Called in the loop of Comment, the number of
 * hook calls would change with the number of replies, which React doesn't allow. The name is a
 * nested Text, so the reply runs on in the same line.
 */
const Reply = ({ reply, styles }: ReplyProps) => (
  <Text style={styles.commentText}>
    <Text style={styles.replyName}>{`${usePersonName(reply.author.nickname)}: `}</Text>
    {reply.content}
  </Text>
);
