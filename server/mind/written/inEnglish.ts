import { isKnownPhrase, translate } from '../../translation';
import { findThingInChinese } from './chat/things';

/** A Chinese word or everyday phrase in English; null when that isn't certain. */
export function sayInEnglish(chinese: string): string | null {
  const thing = findThingInChinese(chinese);
  if (thing) return thing.en;
  const english = translate(chinese, 'en');
  if (isKnownPhrase(chinese, 'en')) return english;
  return /^[a-z'-]+$/i.test(english) ? english.toLowerCase() : null;
}
