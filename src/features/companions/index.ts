import { defineFeature } from '@/components/defineFeature';
import { lazyView } from '@/components/lazyView';

/** The tab; its code is that of the chats. */
export const AIChatsScreen = lazyView(async () => {
  const { AIChatsScreen: view } = await import('./screens');
  companions.prefetch();
  return { default: view };
});

export const companions = defineFeature({
  load: () => import('./screens'),
  screens: ['CompanionChat'],
});
