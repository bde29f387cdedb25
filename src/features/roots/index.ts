/*
 * Declares the two root screens and defers their code until load runs.
 */
import { defineFeature } from '@/components/defineFeature';

export const roots = defineFeature({
  load: () => import('./screens'),
  screens: ['RootMap', 'RootDetail'],
});
