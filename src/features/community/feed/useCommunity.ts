/*
 * Holds the state of the community feed and of the post being written, and joins them to the
 * queries and the navigation. The chosen tab selects the query; a pull, a second tap on the tab or
 * a published post loads it again. The draft is kept here, so it outlasts the closing of the
 * compose sheet.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

import type { CommunityPost, PostType } from '@/api/community';
import { isRetryableError } from '@/api/errors';
import type { LongListHandle } from '@/components/longList/LongList';
import { useOneAtATime } from '@/components/useOneAtATime';
import { useI18n } from '@/i18n';
import { createLog } from '@/log';
import type { AppNavigation } from '@/navigation/types';
import {
  useCommunityPosts,
  useCreatePost,
  useTogglePostLike,
} from '@/session/queries/communityQueries';
import { toast } from '@/stores/toastStore';

import type { TabKey } from '../postTypes';

const log = createLog('Community');
/**
 * Compared with the trimmed text: "  hi  " counts as 2 and is refused, while "hello" just passes.
 */
const SHORTEST_POST = 5;

/** The learners' posts, and a new one in the making. */
export function useCommunity() {
  const { t } = useI18n();
  const navigation = useNavigation<AppNavigation>();
  const [activeTab, setActiveTab] = useState<TabKey>('all');
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [showCompose, setShowCompose] = useState(false);
  const [composeText, setComposeText] = useState('');
  const [composeType, setComposeType] = useState<PostType>('share');
  // "all" is a tab but not a type of post, so it becomes undefined, which means no filter.
  const posts = useCommunityPosts(activeTab === 'all' ? undefined : activeTab);
  // The cards of the last tab stay until the first ones of the new tab come.
  const [shownTab, setShownTab] = useState(activeTab);
  // Setting state while rendering makes React render again at once, before the children. The
  // comparison is what ends this: after it both tabs are equal. Without it the hook would loop.
  if (!posts.isPlaceholderData && shownTab !== activeTab) setShownTab(activeTab);
  const { mutateAsync: createPost } = useCreatePost();
  const [isSubmitting, submitOnce] = useOneAtATime();
  const handleLike = useTogglePostLike();
  const list = useRef<LongListHandle>(null);

  // Only the pull sets isRefreshing; showNewest reloads without the spinner.
  async function handleRefresh() {
    setIsRefreshing(true);
    await posts.reload();
    setIsRefreshing(false);
  }

  // The list may not be mounted, as when the feed was empty before the first post, hence the
  // optional call.
  function showNewest() {
    list.current?.scrollToTop();
    void posts.reload();
  }

  async function handleSubmitPost() {
    const content = composeText.trim();
    if (content.length < SHORTEST_POST) {
      toast.bottom.error(t('community.minLength'));
      return;
    }
    try {
      // The sheet is closed and the draft emptied only after the post has been accepted. A failure
      // skips these steps, so the text stays to be sent again.
      await createPost({ type: composeType, content });
      setShowCompose(false);
      setComposeText('');
      showNewest();
    } catch (error) {
      log.warn('createPost failed:', error);
      // An error that can be retried gets no message from here, just the line in the log.
      if (!isRetryableError(error)) toast.bottom.error(t('community.postFailed'));
    }
  }

  return {
    list,
    posts,
    activeTab,
    shownTab,
    /** A second tap on a tab looks for news. */
    setActiveTab: (tab: TabKey) => (tab === activeTab ? showNewest() : setActiveTab(tab)),
    isRefreshing,
    handleRefresh: () => void handleRefresh(),
    showCompose,
    setShowCompose,
    composeText,
    setComposeText,
    composeType,
    setComposeType,
    isSubmitting,
    // A press passes through submitOnce, whose isSubmitting flag also disables the button.
    handleSubmitPost: () => void submitOnce(handleSubmitPost),
    handleLike,
    handlePostPress: ({ id }: CommunityPost) =>
      navigation.navigate('CommunityDetail', { postId: id }),
    handleAuthorPress: (userId: string) => navigation.navigate('UserProfile', { userId }),
  };
}
