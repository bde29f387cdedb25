import { numberItems } from '../numberItems';

export const completeTranslation = numberItems('complete_translation', 'ct', []);
