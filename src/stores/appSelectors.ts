/*
 * Hooks that each give a view one slice of the application store, so that it renders again when
 * that slice changes and not on every update. The selectors build a new object on each run;
 * `useShallow` compares its fields one by one and hands back the previous object when they are
 * equal. Values derived from two settings, such as the effective theme, are worked out inside the
 * selector.
 */
import { useMemo } from 'react';
import { useShallow } from 'zustand/react/shallow';

import { effectiveLanguageOf, effectiveThemeOf, useAppStore } from './appStore';
import { toVoice } from './voices';

/** For the theme provider alone; every view reads the theme from it. */
export const useTheme = () =>
  useAppStore(
    useShallow((state) => {
      const effectiveMode = effectiveThemeOf(state);
      return {
        setting: state.theme,
        effectiveMode,
        isDark: effectiveMode === 'dark',
        isLight: effectiveMode === 'light',
        isSystem: state.theme === 'system',
        setTheme: state.setTheme,
      };
    }),
  );

export const useLanguage = () =>
  useAppStore(
    useShallow((state) => ({
      setting: state.language,
      effectiveLanguage: effectiveLanguageOf(state),
      isSystem: state.language === 'system',
      setLanguage: state.setLanguage,
    })),
  );

/**
 * The getters keep their identity and read the store when called; it is `characters` that makes a
 * view render again when the list changes.
 */
export const useCharacters = () =>
  useAppStore(
    useShallow(({ characters, isCharactersLoaded, getCharacterById, getCharactersByRole }) => ({
      characters,
      isCharactersLoaded,
      getCharacterById,
      getCharactersByRole,
    })),
  );

/**
 * Voices are derived from characters, so their loaded flag and refresh action are those of the
 * characters under other names.
 */
export function useVoices() {
  const { characters, ...rest } = useAppStore(
    useShallow((state) => ({
      characters: state.characters,
      isVoicesLoaded: state.isCharactersLoaded,
      getVoiceById: state.getVoiceById,
      getVoicesByVariant: state.getVoicesByVariant,
      refreshVoices: state.loadCharacters,
    })),
  );
  // Built outside the selector: `map` gives a new array on each run, which the shallow comparison
  // would take for a change.
  const lists = useMemo(
    () => ({
      voices: characters.map(toVoice),
      voiceAvatars: Object.fromEntries(
        characters.flatMap(({ id, avatar }) => (id && avatar ? [[id, avatar]] : [])),
      ) as Record<string, string>,
    }),
    [characters],
  );
  return { ...lists, ...rest };
}

export const useScenarios = () =>
  useAppStore(
    useShallow(({ scenarios, isScenariosLoaded, getScenariosByCategory, refreshScenarios }) => ({
      scenarios,
      isScenariosLoaded,
      getScenariosByCategory,
      refreshScenarios,
    })),
  );

/**
 * Spreads the nested settings, so that each one is compared by its own value.
 */
export const useTranslationSettings = () =>
  useAppStore(
    useShallow((state) => ({
      ...state.translationSettings,
      setAutoPlay: state.setTranslationAutoPlay,
      setVoiceZh: state.setTranslationVoiceZh,
      setVoiceEn: state.setTranslationVoiceEn,
      setInterpretationVoice: state.setInterpretationVoice,
    })),
  );
