import type { Language } from './textTypes';

/** The offered languages, each by its own name. */
export const languages: Readonly<Record<Language, string>> = { en: 'English', 'zh-CN': '中文' };

/** The language to speak on a device set to `tag`: English where it is English, else Chinese. */
export function languageOfTag(tag: string): Language {
  return tag === 'en' || tag.startsWith('en-') ? 'en' : 'zh-CN';
}
