import { createContext, useContext, useEffect, useState, useSyncExternalStore } from 'react';
import type { ReactNode } from 'react';

import { createLog } from '../log';

import { i18n } from './i18n';
import { languages } from './language';
import type { Language, Translate } from './textTypes';

const log = createLog('I18n');

export type LanguageSetting = 'system' | Language;

interface LanguageChoice {
  setting: LanguageSetting;
  /** The setting, or the device's language where the setting is "system". */
  effectiveLanguage: Language;
  isSystem: boolean;
  setLanguage: (setting: LanguageSetting) => void;
}

interface I18n extends LanguageChoice {
  availableLanguages: typeof languages;
  t: Translate;
  /** The text of a key built from data, or `otherwise` where the catalogue has none. */
  lookup: (key: string, otherwise: string) => string;
  isReady: boolean;
}

const I18nContext = createContext<I18n | null>(null);

/** Makes everything below it speak the chosen language, and the texts outside of views with it. */
export function I18nProvider({
  setting,
  effectiveLanguage: wanted,
  isSystem,
  setLanguage,
  children,
}: LanguageChoice & { children: ReactNode }) {
  const [settled, setSettled] = useState<Language | null>(null);
  const isLoaded = useSyncExternalStore(i18n.subscribe, () => i18n.isLoaded(wanted));
  const current = useSyncExternalStore(i18n.subscribe, () => i18n.language);

  useEffect(() => {
    i18n
      .changeLanguage(wanted)
      .catch((error: unknown) => log.warn('Language change failed:', error))
      .then(() => {
        setSettled(wanted);
        return i18n.loadAll();
      })
      .catch((error: unknown) => log.warn('Loading the other language failed:', error));
  }, [wanted]);

  // Until a language's texts have arrived the views keep the one they speak.
  const effectiveLanguage = isLoaded ? wanted : current;
  const value: I18n = {
    setting,
    effectiveLanguage,
    isSystem,
    setLanguage,
    availableLanguages: languages,
    t: i18n.in(effectiveLanguage),
    lookup: (key, otherwise) => i18n.lookup(key, otherwise, effectiveLanguage),
    isReady: settled === wanted,
  };
  // Nothing is drawn in a language that is about to be replaced.
  const isStarting = !isLoaded && settled === null;
  return <I18nContext value={value}>{isStarting ? null : children}</I18nContext>;
}

export function useI18n(): I18n {
  const value = useContext(I18nContext);
  if (!value) throw new Error('useI18n must be used within an I18nProvider');
  return value;
}
