/*
 * Registers three screens that share one module, loaded by dynamic import.
 */
import { defineFeature } from '@/components/defineFeature';

export const translation = defineFeature({
  load: () => import('./screens'),
  screens: ['Translation', 'InterpretationRecords', 'InterpretationRecordDetail'],
});
