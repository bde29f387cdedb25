/*
 * Builds the navigation of a signed-in user from the SCREENS table, with the pop-ups as siblings
 * after the navigator so that they lie above it. The shared navigationRef ties it together: the
 * container fills it, and the tap pause and the back button work through it from outside the
 * screens.
 */
import { DarkTheme, DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Suspense, useEffect } from 'react';

import { AchievementNotificationModal } from '@/features/achievements';
import { LayerHost } from '@/components/layers/LayerHost';
import { GlobalConfirm } from '@/components/overlays/GlobalConfirm';
import { LevelUpCelebration } from '@/components/overlays/LevelUpCelebration';
import { PermissionGuideModal } from '@/components/overlays/PermissionGuideModal';
import { UpdateModal } from '@/components/overlays/UpdateModal';
import { ArrivingScreen } from '@/components/states/ArrivingView';
import { useI18n } from '@/i18n';
import { navigationRef } from '@/navigation/handle';
import { openScreenOfAddress } from '@/navigation/openAddress';
import type { AppScreens } from '@/navigation/screens';
import { backButton } from '@/platform/backButton/backButton';
import { toast } from '@/stores/toastStore';
import { useTheme } from '@/theme';

import { SCREENS } from './screens';
import { ScreenTapPause } from './ScreenTapPause';

/**
 * Made once for the module. A stack made during a render would be a new component type each time
 * and would remount every screen.
 */
const Stack = createNativeStackNavigator<AppScreens>();

/** The screens of one signed-in user, and what appears above them. */
export default function SignedInApp() {
  const { isDark, theme } = useTheme();
  const { t } = useI18n();
  const { background, text, border, card, primary } = theme.colors;
  // Supplies what the app's theme doesn't name, such as the fonts; the colours listed below
  // replace those of the base.
  const base = isDark ? DarkTheme : DefaultTheme;
  useBackNavigation();
  return (
    <NavigationContainer
      ref={navigationRef}
      documentTitle={{ enabled: false }}
      // A control may lead to a screen that this build doesn't have yet.
      onUnhandledAction={({ type }) => {
        // Any other action that no navigator handles, such as going back with nothing behind,
        // passes without a word.
        if (type === 'NAVIGATE') toast.info(t('discover.comingSoon'));
      }}
      onReady={() => void openScreenOfAddress()}
      theme={{
        ...base,
        colors: {
          ...base.colors,
          primary,
          card,
          background: background.primary,
          text: text.primary,
          border: border.light,
        },
      }}
    >
      <LayerHost>
        <Stack.Navigator
          initialRouteName="Main"
          screenOptions={{ headerShown: false }}
          screenLayout={({ children }) => (
            <Suspense fallback={<ArrivingScreen />}>{children}</Suspense>
          )}
        >
          {SCREENS.map(({ name, view }) => (
            <Stack.Screen key={name} name={name} component={view} />
          ))}
        </Stack.Navigator>
        <ScreenTapPause />
        <AchievementNotificationModal />
        <UpdateModal />
        <GlobalConfirm />
        <LevelUpCelebration />
        <PermissionGuideModal />
      </LayerHost>
    </NavigationContainer>
  );
}

/** Leaves the top screen when no layer above it wants the back button. */
function useBackNavigation() {
  // The effect returns what `onPress` returns, which serves as the cleanup when the user's screens
  // go away.
  useEffect(
    () =>
      backButton.onPress(() => {
        // The container must be ready before it is asked about its history. False reports the
        // press as unused; true, further down, claims it after going back.
        if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
        navigationRef.goBack();
        return true;
      }),
    [],
  );
}
