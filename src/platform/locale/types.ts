export interface Locale {
  /** The first preferred language, such as "zh-Hans-CN"; "" when unknown. */
  languageTag(): string;
}
