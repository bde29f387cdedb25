export { CommunityDetailScreen } from './detail/CommunityDetailScreen';
export { CommunityScreen } from './feed/CommunityScreen';
