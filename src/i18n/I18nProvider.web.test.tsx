/*
 * Renders the provider in a web DOM with the language given as a prop, and checks that views and
 * the shared i18n object both end up in it.
 */
import { render, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';

import { i18n } from './i18n';
import { I18nProvider, useI18n } from './I18nProvider';
import type { Language } from './textTypes';

/**
 * Puts text, language and readiness into one string, so a single query waits for all three.
 */
function Label() {
  const { t, effectiveLanguage, isReady } = useI18n();
  return <Text>{`${t('tabs.learn')} ${effectiveLanguage} ${isReady}`}</Text>;
}

const app = (language: Language) => (
  <I18nProvider
    setting={language}
    effectiveLanguage={language}
    isSystem={false}
    setLanguage={() => undefined}
  >
    <Label />
  </I18nProvider>
);

test('views and the texts outside of them follow the chosen language', async () => {
  const { rerender, container } = render(app('en'));
  // The English texts are still on their way: no Chinese flashes up before them.
  expect(container.textContent).toBe('');
  await screen.findByText('Learn en true');
  expect(i18n.language).toBe('en');

  rerender(app('zh-CN'));
  // Needs no wait, as the Chinese texts are loaded already; i18n.language follows in an effect.
  expect(container.textContent).toContain('学习 zh-CN');
  await waitFor(() => expect(i18n.language).toBe('zh-CN'));
});

test('a view outside the provider is told so', () => {
  // Keeps React's report of the expected error out of the test output.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  expect(() => render(<Label />)).toThrow('useI18n must be used within an I18nProvider');
});
