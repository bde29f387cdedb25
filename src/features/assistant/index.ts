/*
 * Registers the assistant's chat as a feature with one way in, under the talk group.
 */
import { defineFeature } from '@/components/defineFeature';

export const assistant = defineFeature({
  load: () => import('./AssistantChatScreen'),
  screens: ['AssistantChat'],
  waysIn: [
    {
      group: 'talk',
      screen: 'AssistantChat',
      icon: 'psychology',
      title: 'discover.assistantTitle',
      text: 'discover.assistantDesc',
    },
  ],
});
