/** The two languages of translation, by the codes that the server knows them by. */
export const LANGUAGES = {
  'zh-CN': { name: '中文', zhName: '中文', shortName: '中' },
  'en-US': { name: 'English', zhName: '英文', shortName: 'EN' },
} as const;

export type LanguageCode = keyof typeof LANGUAGES;
