/*
 * Registers the conversation screens and one entry in the talk group that opens the list; the
 * screens' module is imported when load is called.
 */
import { defineFeature } from '@/components/defineFeature';

export const conversation = defineFeature({
  load: () => import('./screens'),
  screens: [
    'ConversationList',
    'ConversationSetup',
    'ConversationLoading',
    'ConversationChat',
    'ConversationSettings',
  ],
  waysIn: [
    {
      group: 'talk',
      screen: 'ConversationList',
      icon: 'forum',
      title: 'discover.conversationTitle',
      text: 'discover.conversationDesc',
    },
  ],
});
