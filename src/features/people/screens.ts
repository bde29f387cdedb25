export { FollowListScreen } from './list/FollowListScreen';
export { UserProfileScreen } from './profile/UserProfileScreen';
export { UserSearchScreen } from './search/UserSearchScreen';
