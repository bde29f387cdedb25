import { numberItems } from '../numberItems';

export const translation = numberItems('translation', 'tr', []);
