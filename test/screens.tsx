import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { I18nProvider } from '@/i18n';
import { connectSessions } from '@/session';
import { ThemeProvider } from '@/theme';

import { createIdleSync } from './fakes/idleSync';
import { createTestSessionHost } from './sessionHost';

export { readToasts } from './readToasts';

/** Lets screens sign in and out against a test's server, without database and sockets. */
export function connectScreenSessions(): void {
  for (const method of ['log', 'warn', 'error'] as const)
    jest.spyOn(console, method).mockReturnValue();
  connectSessions({
    ...createTestSessionHost(),
    createSync: createIdleSync,
    createSocket: () => ({ close() {} }) as WebSocket,
  });
}

/** Draws a screen in Chinese and light colours. */
export const renderScreen = (screen: ReactElement) =>
  render(
    <I18nProvider
      setting="zh-CN"
      effectiveLanguage="zh-CN"
      isSystem={false}
      setLanguage={() => undefined}
    >
      <ThemeProvider
        control={{ setting: 'light', effectiveMode: 'light', setTheme: () => undefined }}
      >
        {screen}
      </ThemeProvider>
    </I18nProvider>,
  );
