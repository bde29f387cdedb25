/*
 * Reads the first of the device's preferred locales on each call.
 */
import { getLocales } from 'expo-localization';
import type { Locale } from './types';

export const locale: Locale = { languageTag: () => getLocales()[0]?.languageTag ?? '' };
