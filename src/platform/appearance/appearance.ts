import { Appearance, type ColorSchemeName } from 'react-native';

import type { AppearanceSource } from './types';

const schemeOf = (name: ColorSchemeName | null | undefined) => (name === 'dark' ? 'dark' : 'light');

// React Native answers alike on the phone and in the browser.
export const appearance: AppearanceSource = {
  colorScheme: () => schemeOf(Appearance.getColorScheme()),
  onChange(listener) {
    const subscription = Appearance.addChangeListener(({ colorScheme }) =>
      listener(schemeOf(colorScheme)),
    );
    return () => subscription.remove();
  },
};
