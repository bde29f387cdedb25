import { numberItems } from '../numberItems';

export const listenChoice = numberItems('listen_choice', 'lc', []);
