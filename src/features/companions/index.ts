import { defineFeature } from '@/components/defineFeature';
import { lazyView } from '@/components/lazyView';

/** The tab; its code is that of the chats. */
export const AIChatsScreen = lazyView(async () => ({
  default: (await import('./screens')).AIChatsScreen,
}));

export const companions = defineFeature({
  load: () => import('./screens'),
  screens: ['CompanionChat'],
});
