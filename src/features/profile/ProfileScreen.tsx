export { ComingSoonScreen as default } from '../dev/ComingSoonScreen';
