export { AchievementNotificationModal } from './AchievementNotificationModal';
