import { numberItems } from '../numberItems';

export const fillBlank = numberItems('fill_blank', 'fb', []);
