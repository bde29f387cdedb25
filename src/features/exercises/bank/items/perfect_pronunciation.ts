import { numberItems } from '../numberItems';

export const perfectPronunciation = numberItems('perfect_pronunciation', 'pp', []);
