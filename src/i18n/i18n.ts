import { createLatest } from '../latest';

import type { Language, TextKey, Translate, UiStringTable } from './textTypes';
import * as chineseTranslations from './zh';

/** Chinese is in the first bundle; the others are fetched when the first screen stands. */
const tables: Partial<Record<Language, UiStringTable>> = { 'zh-CN': chineseTranslations };
const loaders: Record<Exclude<Language, 'zh-CN'>, () => Promise<UiStringTable>> = {
  en: () => import('./en'),
};

const listeners = new Set<() => void>();
const switches = createLatest();
let current: Language = 'zh-CN';

function notify() {
  listeners.forEach((listener) => listener());
}

function find(language: Language, key: string): string | readonly string[] | undefined {
  const dot = key.indexOf('.');
  const table: Partial<Record<string, Partial<Record<string, string | readonly string[]>>>> =
    tables[language] ?? chineseTranslations;
  return table[key.slice(0, dot)]?.[key.slice(dot + 1)];
}

/** Fills in the values. An ending in square brackets belongs to the number before it: "{{count}} word[s]". */
function fill(text: string, values: Readonly<Record<string, string | number>>): string {
  let isOne = false;
  return text.replace(/\{\{(\w+)\}\}|\[(\w+)\]/g, (part, name?: string, ending?: string) => {
    if (ending) return isOne ? '' : ending;
    if (!name || !Object.hasOwn(values, name)) return part;
    const value = String(values[name]);
    isOne = value === '1';
    return value;
  });
}

function translator(language: () => Language): Translate {
  const translate = (key: TextKey, values?: Readonly<Record<string, string | number>>) => {
    const text = find(language(), key) ?? key;
    return typeof text === 'string' && values ? fill(text, values) : text;
  };
  // Which values a key takes and what it gives is known to the caller's compiler only.
  return translate as Translate;
}

async function load(language: Language): Promise<void> {
  if (tables[language] || language === 'zh-CN') return;
  tables[language] = await loaders[language]();
  notify();
}

/** The texts of the application, for screens (through `useI18n`) and for code without a screen. */
export const i18n = {
  /** The language that `t` speaks and that the server is told. */
  get language(): Language {
    return current;
  },
  t: translator(() => current),
  /** A `t` that always speaks one language. */
  in: (language: Language): Translate => translator(() => language),
  /** The text of a key built from data, or `otherwise` where the catalogue has none. */
  lookup(key: string, otherwise: string, language: Language = current): string {
    const text = find(language, key);
    return typeof text === 'string' ? text : otherwise;
  },
  /** Switches as soon as the language's texts are there; of several switches the last one counts. */
  async changeLanguage(language: Language): Promise<void> {
    const token = switches.begin();
    await load(language);
    if (!switches.isCurrent(token) || language === current) return;
    current = language;
    notify();
  },
  /** Fetches the texts that the first screen did not need, so that a later switch is at once. */
  async loadAll(): Promise<void> {
    await load('en');
  },
  isLoaded: (language: Language): boolean => tables[language] !== undefined,
  /** Tells of every switch and every language that arrives; gives the function that ends it. */
  subscribe(listener: () => void): () => void {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};
