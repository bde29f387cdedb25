import { numberItems } from '../numberItems';

export const readAloud = numberItems('read_aloud', 'ra', []);
