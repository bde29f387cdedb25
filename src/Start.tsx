import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ProfessionalSplashScreen, WaitingView } from '@/features/splash';

import { prefetchWords } from './prefetchWords';
import { useApp } from './useApp';

prefetchWords();

const SPLASH_MS = 3000;

/**
 * The first picture, and the application that gets ready behind it. The splash needs little code, so it is
 * painted long before the rest has arrived.
 */
export function Start() {
  const [isSplashShown, setIsSplashShown] = useState(true);
  const { App, hasFailed } = useApp();
  return (
    <View style={styles.fill}>
      {App ? (
        <App isSplashShown={isSplashShown} onRestart={() => setIsSplashShown(true)} />
      ) : (
        <WaitingView hasFailed={hasFailed} />
      )}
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
