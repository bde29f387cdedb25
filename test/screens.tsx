import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { I18nProvider } from '@/i18n';
import { connectSessions } from '@/session';
import { useToastStore } from '@/stores/toastStore';
import { ThemeProvider } from '@/theme';

import { createIdleSync } from './fakes/idleSync';
import { createTestSessionHost } from './sessionHost';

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

/** The messages that show or wait, each after its place: "top …", "bottom …". */
export function readToasts(): string[] {
  const { current, queue } = useToastStore.getState();
  return [current.top, current.bottom, ...queue].flatMap((toast) =>
    toast ? [`${toast.position} ${toast.message}`] : [],
  );
}
