/*
 * Connects the achievement store with the unlock card. The store holds what is shown; this
 * component renders it, passes dismiss on and tells the store when navigation arrives at Reading.
 */
import { useEffect } from 'react';

import { getCurrentRouteName, navigationRef } from '@/navigation/handle';
import { useAchievementStore } from '@/session';

import { AchievementModalContent } from './AchievementModalContent';

/** Shows what was unlocked, one at a time and only over the home tab. */
export function AchievementNotificationModal() {
  const isShown = useAchievementStore((state) => state.showModal);
  const achievement = useAchievementStore((state) => state.currentAchievement);
  const dismiss = useAchievementStore((state) => state.dismiss);
  const onNavigateToHome = useAchievementStore((state) => state.onNavigateToHome);
  // addListener returns its own unsubscribe function, which the effect passes on as cleanup.
  useEffect(
    () =>
      navigationRef.addListener('state', () => {
        // Must equal the route's name exactly, or the store isn't told.
        if (getCurrentRouteName() === 'Reading') onNavigateToHome();
      }),
    [onNavigateToHome],
  );
  return isShown && achievement ? (
    <AchievementModalContent achievement={achievement} onDismiss={dismiss} />
  ) : null;
}
