/*
 * Puts one post, its comments and the bar for a new comment on a screen. The route names the post,
 * one loader brings the post and its comments together, and the three parts share the same styles.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { ScrollView } from 'react-native';

import { Screen } from '@/components/Screen';
import { useI18n } from '@/i18n';
import type { AppScreens } from '@/navigation/screens';
import { usePostWithComments } from '@/session/queries/communityQueries';
import { useTheme } from '@/theme';

import { createStyles } from '../styles';
import { CommentBar } from './CommentBar';
import { Comments } from './Comments';
import { FullPost } from './FullPost';

/** One post in full, with its comments. */
export function CommunityDetailScreen() {
  const { t } = useI18n();
  const styles = createStyles(useTheme().theme);
  const { params } = useRoute<RouteProp<AppScreens, 'CommunityDetail'>>();
  // Without a postId the query is still called, as hooks must be, but with an empty string.
  const loader = usePostWithComments(String(params?.postId ?? ''));
  // The bar stands outside the ScrollView, so it stays in place while the post scrolls. With
  // "handled", a tap on a button such as the like works at once, even with the keyboard open.
  return (
    <Screen title={t('community.detail')} loader={loader} empty={null}>
      {({ post, comments }) => (
        <>
          <ScrollView
            contentContainerStyle={styles.detail}
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
          >
            <FullPost post={post} styles={styles} />
            <Comments comments={comments} styles={styles} />
          </ScrollView>
          <CommentBar post={post} comments={comments} styles={styles} />
        </>
      )}
    </Screen>
  );
}
