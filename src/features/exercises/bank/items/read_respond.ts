import { numberItems } from '../numberItems';

export const readRespond = numberItems('read_respond', 'rr', []);
