/*
 * Declares the invitation feature with its screen and its entrance, importing the screen's code
 * only when `load` is called.
 */
import { defineFeature } from '@/components/defineFeature';

export const invite = defineFeature({
  load: () => import('./InviteScreen'),
  screens: ['Invite'],
  waysIn: [
    {
      group: 'progress',
      screen: 'Invite',
      icon: 'card-giftcard',
      title: 'discover.inviteTitle',
      text: 'discover.inviteDesc',
    },
  ],
});
