/*
 * Holds the field and the button for writing a comment on a post. What is typed lives in local
 * state, is trimmed for sending, and goes through sendOnce to the mutation, which is given the
 * post and the comments on show.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { CommunityPost, PostComment } from '@/api/community';
import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { TextInput } from '@/components/text';
import { useOneAtATime } from '@/components/useOneAtATime';
import { useI18n } from '@/i18n';
import { useAddComment } from '@/session/queries/communityQueries';
import { useTheme } from '@/theme';

import type { CommunityStyles } from '../styles';

interface CommentBarProps {
  post: CommunityPost;
  comments: readonly PostComment[];
  styles: CommunityStyles;
}

/** What is written stays until it has been sent. */
export function CommentBar({ post, comments, styles }: CommentBarProps) {
  const { t } = useI18n();
  const { text: letters } = useTheme().theme.colors;
  const [text, setText] = useState('');
  const { mutateAsync: addComment } = useAddComment({ post, comments });
  const [isSending, sendOnce] = useOneAtATime();
  // Text of spaces alone trims to nothing and can't be sent.
  const content = text.trim();
  const canSend = content !== '' && !isSending;
  // Empties the field only if it still holds what was sent. If "Nice" is sent and the field says
  // "Nice one" when the answer comes, now differs from text and the longer text stays.
  const send = () =>
    sendOnce(() =>
      addComment(content).then(
        () => setText((now) => (now === text ? '' : now)),
        () => {}, // It has been told, and the text stays to be sent again.
      ),
    );
  // The button's look follows the content and not canSend, so it doesn't fade while a comment is
  // on its way, although it is disabled then.
  return (
    <View style={styles.bar}>
      <TextInput
        value={text}
        onChangeText={setText}
        placeholder={t('community.commentPlaceholder')}
        placeholderTextColor={letters.tertiary}
        aria-label={t('community.commentPlaceholder')}
        style={styles.barInput}
      />
      <Tappable
        aria-label={t('conversation.send')}
        disabled={!canSend}
        hitSlop={4}
        onPress={() => void send()}
        style={[styles.send, content !== '' && styles.canSend]}
      >
        <Icon name="send" size={20} color={content ? letters.inverse : letters.disabled} />
      </Tappable>
    </View>
  );
}
