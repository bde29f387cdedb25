import { numberItems } from '../numberItems';

export const dictation = numberItems('dictation', 'dc', []);
