import { lazy, Suspense, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { ProfessionalSplashScreen } from '@/features/splash';
import { sharedCode } from '@/platform/sharedCode/sharedCode';

const SPLASH_MS = 3000;

// The splash needs little, so it is painted long before the rest of the application has arrived.
const App = lazy(async () => {
  await sharedCode.load();
  return import('./App');
});

/** The first picture, and the application that gets ready behind it. */
export function Start() {
  const [isSplashShown, setIsSplashShown] = useState(true);
  return (
    <View style={styles.fill}>
      <Suspense fallback={isSplashShown ? null : <ActivityIndicator style={styles.fill} />}>
        <App isSplashShown={isSplashShown} onRestart={() => setIsSplashShown(true)} />
      </Suspense>
      {isSplashShown ? (
        <View style={StyleSheet.absoluteFill}>
          <ProfessionalSplashScreen
            duration={SPLASH_MS}
            onComplete={() => setIsSplashShown(false)}
          />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
