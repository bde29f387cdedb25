import { useState } from 'react';
import { View } from 'react-native';

import type { CommunityPost, PostComment } from '@/api/community';
import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { TextInput } from '@/components/text';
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
  const { mutate, isPending } = useAddComment({ post, comments });
  const content = text.trim();
  const canSend = content !== '' && !isPending;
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
        onPress={() =>
          mutate(content, { onSuccess: () => setText((now) => (now === text ? '' : now)) })
        }
        style={[styles.send, content !== '' && styles.canSend]}
      >
        <Icon name="send" size={20} color={content ? letters.inverse : letters.disabled} />
      </Tappable>
    </View>
  );
}
