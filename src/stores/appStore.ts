/*
 * Holds the settings of the whole application and the lists of characters and scenarios in one
 * persisted store. Initial values are read from the device while the module loads; the saved
 * record is then merged over them, and later changes go through the actions, after which `persist`
 * writes the chosen settings again. The lists come from the server through the load methods, with
 * the characters of last time filling in until it answers. A setting of "system" is resolved on
 * reading, from the system values that the listeners at the end keep up to date.
 */
import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';

import { apiClient } from '@/api/apiClient';
import { isRequestCancelled } from '@/api/errors';
import type { Character } from '@/api/speech';
import { syncPhonemeData } from '@/database/phonemeData';
import { type Language, languageOfTag, type LanguageSetting } from '@/i18n';
import { createLog } from '@/log';
import type { EnglishVariant, Scenario } from '@/navigation/records';
import { appearance } from '@/platform/appearance/appearance';
import { appState } from '@/platform/appState/appState';
import { keyValue } from '@/platform/keyValue/keyValue';
import { locale } from '@/platform/locale/locale';
import type { ThemeMode, ThemeSetting } from '@/theme';

import { readSavedCharacters, saveCharacters } from './savedCharacters';
import { toVoice, type Voice } from './voices';

const log = createLog('AppStore');

export interface TranslationSettings {
  /** A new result is spoken at once. */
  autoPlay: boolean;
  voiceZh: string;
  voiceEn: string;
  /** "" asks for no preset speaker. */
  interpretationVoice: string;
}

const DEFAULT_TRANSLATION: TranslationSettings = {
  autoPlay: true,
  voiceZh: 'taozi',
  voiceEn: 'mia',
  interpretationVoice: '',
};

export interface AppState {
  theme: ThemeSetting;
  language: LanguageSetting;
  /**
   * What the device last reported; it counts while `theme` is "system".
   */
  systemTheme: ThemeMode;
  systemLanguage: Language;
  translationSettings: TranslationSettings;
  characters: Character[];
  /**
   * True once a request has ended, even in failure, so that views stop waiting. A cancelled
   * request leaves it as it was.
   */
  isCharactersLoaded: boolean;
  scenarios: Scenario[];
  isScenariosLoaded: boolean;

  setTheme(theme: ThemeSetting): void;
  setLanguage(language: LanguageSetting): void;
  updateSystemTheme(scheme: ThemeMode): void;
  updateSystemLanguage(language: Language): void;
  getEffectiveTheme(): ThemeMode;
  getEffectiveLanguage(): Language;
  setTranslationAutoPlay(value: boolean): void;
  setTranslationVoiceZh(id: string): void;
  setTranslationVoiceEn(id: string): void;
  setInterpretationVoice(id: string): void;
  reset(): void;
  /**
   * Leaves the loaded lists alone, unlike `reset`.
   */
  resetSettings(): void;

  loadCharacters(): Promise<void>;
  getCharacterById(id: string): Character | undefined;
  getCharactersByRole(role: string): Character[];
  getVoiceById(id: string): Voice | undefined;
  getVoicesByVariant(variant: EnglishVariant): Voice[];
  loadScenarios(): Promise<void>;
  refreshScenarios(): Promise<void>;
  getScenariosByCategory(category: string): Scenario[];
  /** Everything the server lists for a signed-in user; never fails. */
  loadAuthenticatedResources(): Promise<void>;
  refreshAll(): Promise<void>;
}

/** The language to speak where the setting is "system". */
export function getSystemLanguage(): Language {
  try {
    return languageOfTag(locale.languageTag());
  } catch (error) {
    log.warn('检测系统语言失败:', error);
    // Also keeps the module loadable, as this function runs while the initial settings are built.
    return 'zh-CN';
  }
}

const SETTINGS = {
  theme: 'system' as ThemeSetting,
  language: 'system' as LanguageSetting,
  systemTheme: appearance.colorScheme(),
  systemLanguage: getSystemLanguage(),
  translationSettings: DEFAULT_TRANSLATION,
};
const LISTS = {
  characters: [] as Character[],
  isCharactersLoaded: false,
  scenarios: [] as Scenario[],
  isScenariosLoaded: false,
};

/** The application's settings, of which three are kept, and the lists that all features share. */
export const useAppStore = create<AppState>()(
  persist(
    (set, get) => {
      // Merges one change into the nested settings. `set` merges at the top level alone, so a bare
      // `{ autoPlay }` there would drop the voices.
      const changeTranslation = (change: Partial<TranslationSettings>) =>
        set(({ translationSettings }) => ({
          translationSettings: { ...translationSettings, ...change },
        }));
      return {
        ...SETTINGS,
        ...LISTS,
        setTheme: (theme) => set({ theme }),
        setLanguage: (language) => set({ language }),
        updateSystemTheme: (systemTheme) => set({ systemTheme }),
        updateSystemLanguage: (systemLanguage) => set({ systemLanguage }),
        // `effectiveThemeOf` is declared further down, which works because it is first called
        // after the module has loaded.
        getEffectiveTheme: () => effectiveThemeOf(get()),
        getEffectiveLanguage: () => effectiveLanguageOf(get()),
        setTranslationAutoPlay: (autoPlay) => changeTranslation({ autoPlay }),
        setTranslationVoiceZh: (voiceZh) => changeTranslation({ voiceZh }),
        setTranslationVoiceEn: (voiceEn) => changeTranslation({ voiceEn }),
        setInterpretationVoice: (interpretationVoice) => changeTranslation({ interpretationVoice }),
        reset: () => set({ ...SETTINGS, ...LISTS }),
        resetSettings: () => set(SETTINGS),

        async loadCharacters() {
          // The saved list is read just for an empty store, so a later refresh does not put older
          // characters in place of those shown.
          if (get().characters.length === 0) set({ characters: await readSavedCharacters() });
          try {
            const { success, data } = await apiClient.getCharacters();
            // Set before the answer is examined: an unsuccessful one ends the waiting too and
            // keeps the present list.
            set({ isCharactersLoaded: true });
            if (!success || !data) return;
            set({ characters: data });
            // Comes after the list is in place, so views need not wait for the storage.
            await saveCharacters(data);
          } catch (error) {
            if (isRequestCancelled(error)) return;
            log.error('加载角色列表失败:', error);
            set({ isCharactersLoaded: true });
          }
        },
        getCharacterById: (id) => get().characters.find((character) => character.id === id),
        getCharactersByRole: (role) => get().characters.filter(({ roles }) => roles.includes(role)),
        // Looks the character up and converts it on each call; an unknown id gives undefined.
        getVoiceById(id) {
          const character = get().getCharacterById(id);
          return character && toVoice(character);
        },
        getVoicesByVariant: (variant) =>
          get()
            .characters.filter((character) => character.variant === variant)
            .map(toVoice),
        async loadScenarios() {
          try {
            const { scenarios } = await apiClient.getScenarios();
            // Without a list in the answer, both the present scenarios and the loaded flag stay as
            // they are.
            if (!scenarios) return;
            // Renames the server's `image_url` to `imageUrl` and sets list and flag together, so
            // that no view sees one without the other.
            set({
              scenarios: scenarios.map(({ image_url, ...scenario }) => ({
                ...scenario,
                imageUrl: image_url,
              })),
              isScenariosLoaded: true,
            });
          } catch (error) {
            // A cancelled request says nothing about the list, so it is neither logged nor counted
            // as loaded.
            if (isRequestCancelled(error)) return;
            log.error('加载场景列表失败:', error);
            set({ isScenariosLoaded: true });
          }
        },
        async refreshScenarios() {
          // Lowers the flag but keeps the old scenarios, which can stay in view until the answer
          // comes.
          set({ isScenariosLoaded: false });
          await get().loadScenarios();
        },
        getScenariosByCategory: (category) =>
          get().scenarios.filter((scenario) => scenario.category === category),
        async loadAuthenticatedResources() {
          // The three run side by side, as none needs the result of another.
          await Promise.all([get().loadCharacters(), get().loadScenarios(), syncPhonemeData()]);
        },
        async refreshAll() {
          await Promise.all([get().loadCharacters(), get().refreshScenarios()]);
        },
      };
    },
    {
      name: 'app-store',
      version: 2,
      storage: createJSONStorage(() => ({
        getItem: (name) => keyValue.get(name),
        setItem: (name, value) => keyValue.set(name, value),
        removeItem: (name) => keyValue.remove(name),
      })),
      // The system values are left out because they are read from the device at each start.
      partialize: ({ theme, language, translationSettings }) => ({
        theme,
        language,
        translationSettings,
      }),
      // Only fields were ever added: an older record reads like a new one that lacks some.
      migrate: (saved) => saved as Partial<AppState>,
      // The default merge would replace `translationSettings` as a whole. Here a record with just
      // `{ autoPlay: false }` keeps that value and takes `voiceZh: 'taozi'` and the others from
      // the present state. A missing record changes nothing.
      merge(saved, state) {
        const { translationSettings, ...settings } = (saved ?? {}) as Partial<AppState>;
        return {
          ...state,
          ...settings,
          translationSettings: { ...state.translationSettings, ...translationSettings },
        };
      },
    },
  ),
);

/**
 * With `theme: 'system'` and `systemTheme: 'dark'` this gives 'dark'; with `theme: 'light'` the
 * system's value is ignored.
 */
export const effectiveThemeOf = ({ theme, systemTheme }: AppState): ThemeMode =>
  theme === 'system' ? systemTheme : theme;

export const effectiveLanguageOf = ({ language, systemLanguage }: AppState): Language =>
  language === 'system' ? systemLanguage : language;

/**
 * Guards against a second set of listeners, which would handle each change twice.
 */
let hasListeners = false;

/** Follows the system's colours and language. Gives nothing while it already does. */
export function initializeSystemListeners(): (() => void) | undefined {
  if (hasListeners) return undefined;
  hasListeners = true;
  // The actions taken from this snapshot stay valid, as they go through `set`. Its values would
  // grow old, so the language below is read from the store anew.
  const store = useAppStore.getState();
  const removers = [
    appearance.onChange(store.updateSystemTheme),
    appState.onChange((state) => {
      // The language is read again on each return to the foreground, since it can be changed in
      // the system settings meanwhile.
      if (state !== 'active') return;
      const language = getSystemLanguage();
      // Skips an equal value because `persist` writes to the storage on each `set`, whether or not
      // anything changed.
      if (language !== useAppStore.getState().systemLanguage) store.updateSystemLanguage(language);
    }),
  ];
  return () => {
    removers.forEach((remove) => remove());
    // Lets a later call register the listeners again.
    hasListeners = false;
  };
}

// Runs on import, so whoever uses the store has the listeners; a further call gives undefined.
initializeSystemListeners();
