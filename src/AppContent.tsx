import { Suspense, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { KeyboardSpace } from '@/components/KeyboardSpace';
import { LayerHost } from '@/components/layers/LayerHost';
import { lazyView } from '@/components/lazyView';
import { GlobalConfirm } from '@/components/overlays/GlobalConfirm';
import { GlobalToast } from '@/components/overlays/GlobalToast';
import { UpdateModal } from '@/components/overlays/UpdateModal';
import { ArrivingView } from '@/components/states/ArrivingView';
import { LoginScreen } from '@/features/login';
import { statusBar } from '@/platform/statusBar/statusBar';
import { useAuthStore, useSession } from '@/session';
import { useTheme } from '@/theme';

import { initApp } from './initApp';

const SignedInApp = lazyView(() => import('./SignedInApp'));

/** Gets ready behind the splash; then the screens of whoever is signed in, or the sign-in. */
export function AppContent({ isSplashShown }: { isSplashShown: boolean }) {
  const { isDark, theme } = useTheme();
  const isReady = useStart();
  const isCheckingAuthStatus = useAuthStore((state) => state.isCheckingAuthStatus);
  const session = useSession();
  // Signing in needs no database.
  const isLoading = isCheckingAuthStatus || (!!session && !isReady);
  const isLight = !isDark || (!isLoading && !session); // The sign-in has no dark theme.
  useEffect(() => statusBar.setStyle(isLight ? 'dark' : 'light'), [isLight]);

  if (isSplashShown) return null;
  const background = { backgroundColor: theme.colors.background.primary };
  const loading = (
    <View style={[styles.fill, background]}>
      <ArrivingView />
    </View>
  );
  if (isLoading) return loading;
  return (
    <KeyboardSpace style={[styles.fill, background]}>
      <Suspense fallback={loading}>
        {session ? (
          // Every session begins at the first screen, whatever was open in the one before.
          <SignedInApp key={session.userId} />
        ) : (
          <LayerHost>
            <LoginScreen />
            <UpdateModal />
            <GlobalConfirm />
          </LayerHost>
        )}
      </Suspense>
      <GlobalToast />
    </KeyboardSpace>
  );
}

/** Runs the start-up steps while the splash shows, and fetches what is shown after it. */
function useStart(): boolean {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    let isGone = false;
    void initApp().then(() => {
      if (!isGone) setIsReady(true);
    });
    SignedInApp.prefetch();
    LoginScreen.prefetch();
    return () => {
      isGone = true;
    };
  }, []);
  return isReady;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
