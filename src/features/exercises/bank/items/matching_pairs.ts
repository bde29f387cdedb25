import { numberItems } from '../numberItems';

export const matchingPairs = numberItems('matching_pairs', 'mp', []);
