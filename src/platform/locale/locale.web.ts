/*
 * Reads the browser's first preferred language, or else its `navigator.language`.
 */
import type { Locale } from './types';

export const locale: Locale = { languageTag: () => navigator.languages[0] ?? navigator.language };
