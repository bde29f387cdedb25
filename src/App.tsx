/*
 * Stacks the providers around the application's content and links up the outside services once,
 * when the module loads. Language and theme come first, then error handling, then the check for
 * other tabs, and only inside that the session and sign-in.
 */
import type { ReactNode } from 'react';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { ErrorBoundary } from '@/components/ErrorBoundary';
import { I18nProvider } from '@/i18n';
import { AuthProvider, SessionScope } from '@/session';
import { useLanguage, useTheme as useThemeSetting } from '@/stores/appSelectors';
import { ThemeProvider } from '@/theme';

import { AppContent } from './AppContent';
import { connect } from './connect';
import { OneTabOnly } from './OneTabOnly';

connect();

export interface AppProps {
  /** The splash still covers everything. */
  isSplashShown: boolean;
  /** The application begins anew, splash included. */
  onRestart(): void;
}

export default function App({ isSplashShown, onRestart }: AppProps) {
  // The order matters: OneTabOnly reads language and theme, so Settings must enclose it, and
  // nothing of the session mounts until OneTabOnly renders its children.
  return (
    <SafeAreaProvider>
      <KeyboardProvider>
        <Settings>
          <ErrorBoundary onRetry={onRestart}>
            <OneTabOnly>
              <SessionScope>
                <AuthProvider>
                  <AppContent isSplashShown={isSplashShown} />
                </AuthProvider>
              </SessionScope>
            </OneTabOnly>
          </ErrorBoundary>
        </Settings>
      </KeyboardProvider>
    </SafeAreaProvider>
  );
}

/** Language and theme, as the settings store has them. */
function Settings({ children }: { children: ReactNode }) {
  // Both settings are read here and not in App, so a change renders this component again while
  // `children` stays the same element.
  return (
    <I18nProvider {...useLanguage()}>
      <ThemeProvider control={useThemeSetting()}>{children}</ThemeProvider>
    </I18nProvider>
  );
}
