/** Every screen of this feature by its name; they are fetched together, when the first one opens. */
export { StoryChapterScreen } from './chapter/StoryChapterScreen';
export { StoryChatScreen } from './chat/StoryChatScreen';
export { StoryDetailScreen } from './detail/StoryDetailScreen';
export { StoryListScreen } from './list/StoryListScreen';
