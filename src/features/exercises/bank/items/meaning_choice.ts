import { numberItems } from '../numberItems';

export const meaningChoice = numberItems('meaning_choice', 'mc', []);
