import { defineFeature } from '@/components/defineFeature';
import { lazyView } from '@/components/lazyView';
import { ScenarioEntrance } from '@/features/scenario';

/** The tab; its code is that of the chats. */
export const AIChatsScreen = lazyView(async () => {
  ScenarioEntrance.prefetch();
  const { AIChatsScreen: view } = await import('./screens');
  companions.prefetch();
  return { default: view };
});

export const companions = defineFeature({
  load: () => import('./screens'),
  screens: ['CompanionChat'],
});
