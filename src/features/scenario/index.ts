import { defineFeature } from '@/components/defineFeature';
import { lazyView } from '@/components/lazyView';

export const scenario = defineFeature({
  load: () => import('./screens'),
  screens: ['ScenarioPlay'],
});

/** The way into the first chapter, for the tab of the chats. */
export const ScenarioEntrance = lazyView(async () => ({
  default: (await import('./screens')).ScenarioEntrance,
}));
