import { numberItems } from '../numberItems';

export const sentenceShuffle = numberItems('sentence_shuffle', 'ss', []);
