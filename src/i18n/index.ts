export { i18n } from './i18n';
export { I18nProvider, useI18n } from './I18nProvider';
export type { LanguageSetting } from './I18nProvider';
export { languageOfTag, languages } from './language';
export type { Language, PlainTextKey, TextKey, Translate, UiStringTable } from './textTypes';
