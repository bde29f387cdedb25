export { ComingSoonScreen as LearnCenterScreen } from '../dev';
