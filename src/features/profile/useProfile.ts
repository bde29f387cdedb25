/*
 * Gathers what the profile page shows and the handlers for its taps. User data are refreshed
 * through useEachVisit, the version check runs through its store, and a tapped setting becomes a
 * route by way of SETTINGS_SCREENS.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

import { useI18n } from '@/i18n';
import { canOpenServerRoute } from '@/navigation/handle';
import type { AppNavigation } from '@/navigation/types';
import { useEachVisit } from '@/navigation/useEachVisit';
import { appInfo } from '@/platform/appInfo/appInfo';
import { useAuth, useUserStore } from '@/session';
import { toast } from '@/stores/toastStore';
import { useVersionStore } from '@/stores/versionStore';
import { useTheme } from '@/theme';

import { SETTINGS_GROUPS, SETTINGS_SCREENS, type SettingsAction } from './settingsGroups';

/** The signed-in learner's own corner. */
export function useProfile() {
  const { theme } = useTheme();
  const { t } = useI18n();
  const navigation = useNavigation<AppNavigation>();
  const { user, logout } = useAuth();
  const refresh = useUserStore((state) => state.refresh);
  useEachVisit(refresh);

  // This state is for drawing only; the ref below guards the entry, because it changes at once.
  const [isCheckingVersion, setIsCheckingVersion] = useState(false);
  const isChecking = useRef(false); // Two quick taps come before the next drawing.
  async function checkVersion() {
    if (isChecking.current) return;
    isChecking.current = true;
    setIsCheckingVersion(true);
    // Never fails; a newer version opens its own notice.
    const result = await useVersionStore.getState().checkVersion({ manual: true });
    // Only these two results get a toast here.
    if (result === 'failed') toast.error(t('profile.versionCheckFailed'));
    if (result === 'none') toast.success(t('profile.versionUpToDate'));
    // Both resets stand without a finally, so they rely on checkVersion settling with a result.
    isChecking.current = false;
    setIsCheckingVersion(false);
  }

  // A group is kept only if each of its screens can be opened: without 'HelpFeedback', the second
  // group goes with all four entries.
  return {
    theme,
    t,
    user,
    appVersion: appInfo.version,
    settingsGroups: SETTINGS_GROUPS.filter(({ items }) =>
      items.every(({ action }) => canOpenServerRoute(SETTINGS_SCREENS[action])),
    ),
    isCheckingVersion,
    handleVersionPress: () => void checkVersion(),
    handleLogout: () => void logout(),
    /** The page that others see. */
    handlePublicProfilePress: () => user && navigation.navigate('UserProfile', { userId: user.id }),
    handleSettingPress: (action: SettingsAction) => navigation.navigate(SETTINGS_SCREENS[action]),
  };
}
