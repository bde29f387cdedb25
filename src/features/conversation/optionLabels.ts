/*
 * Translates stored option values into labels in the learner's language. Each function first looks
 * its value up in the list of known options and returns undefined when it isn't there.
 */
import {
  CONVERSATION_STYLES,
  DIFFICULTY_LEVELS,
  ENGLISH_VARIANTS,
} from '@/data/conversationOptions';
import type { Translate } from '@/i18n';

type Value = string | null | undefined;

/**
 * Returns the option's own literal type instead of a plain string, which lets the callers build
 * translation keys that the compiler can check.
 */
const find = <Option extends { value: string }>(options: readonly Option[], value: Value) =>
  options.find((option) => option.value === value)?.value as Option['value'] | undefined;

// Stored and sent values are plain text; an unknown one has no label.

export function getDifficultyLabel(value: Value, t: Translate): string | undefined {
  const level = find(DIFFICULTY_LEVELS, value);
  return level && t(`conversation.difficulty.${level}.label`);
}

export function getVariantLabel(value: Value, t: Translate): string | undefined {
  const variant = find(ENGLISH_VARIANTS, value);
  return variant && t(`conversation.variant.${variant}.label`);
}

export function getStyleLabel(value: Value, t: Translate): string | undefined {
  const style = find(CONVERSATION_STYLES, value);
  return style && t(`conversation.style.${style}.label`);
}
