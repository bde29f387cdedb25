import { numberItems } from '../numberItems';

export const listenRepeat = numberItems('listen_repeat', 'lr', []);
