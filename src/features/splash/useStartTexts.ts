import { useEffect, useState } from 'react';

import * as english from '@/i18n/en/shell';
import { languageOfTag } from '@/i18n/language';
import * as chinese from '@/i18n/zh/shell';
import { keyValue } from '@/platform/keyValue/keyValue';
import { locale } from '@/platform/locale/locale';

// Taken from the tables themselves: the whole catalogue would hold up the first picture.
const TEXTS = { en: english, 'zh-CN': chinese };

/** In the device's language, until the learner's own choice has been read. */
export function useStartTexts(): (typeof TEXTS)['en'] {
  const [language, setLanguage] = useState(() => languageOfTag(locale.languageTag()));
  useEffect(() => {
    let isGone = false;
    keyValue
      .get('app-store')
      .then((text) => {
        const saved = JSON.parse(text ?? 'null') as { state?: { language?: string } } | null;
        const choice = saved?.state?.language;
        if (!isGone && (choice === 'en' || choice === 'zh-CN')) setLanguage(choice);
      })
      // The settings store tells of what it can't read.
      .catch(() => {});
    return () => {
      isGone = true;
    };
  }, []);
  return TEXTS[language];
}
