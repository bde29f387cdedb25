/*
 * Exports the profile screen directly and leaves the screens behind it to a dynamic import.
 */
import { defineFeature } from '@/components/defineFeature';

export { ProfileScreen } from './ProfileScreen';

/**
 * Each name pairs with an export of ./screens that ends in Screen, as BindPhone does with
 * BindPhoneScreen.
 */
export const profile = defineFeature({
  load: () => import('./screens'),
  screens: ['AppSettings', 'ProfileEdit', 'AccountSecurity', 'BindPhone', 'HelpFeedback'],
});
