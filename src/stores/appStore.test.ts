/*
 * Tests the application store as it behaves over restarts of the application. `start` stands for
 * one launch: it replaces the platform modules with fakes, imports a fresh copy of the store and
 * lets it read its saved settings. The tests then change settings, switch the application between
 * background and foreground or load characters, and look at the state and at what was written to
 * the fake storage. Passing one launch's saved text to the next `start` imitates a restart.
 */
import { createFakeAppState } from '../../test/fakes/device';
import { createMemoryKeyValue } from '../../test/fakes/memoryKeyValue';

import type { Character } from '@/api';

const KEY = 'app-store';

/** The store of an application that has just been started on a device with these settings. */
async function start(tag: string, saved: Record<string, string> = {}) {
  // The mocks read this object when they are called, so a test can change `tag` after the start.
  const device = { tag, appState: createFakeAppState(), keyValue: createMemoryKeyValue(saved) };
  // The store reads the device's theme and language while its module loads. Without a fresh
  // registry, a second `start` would get the first store again.
  jest.resetModules();
  jest.doMock('@/platform/appearance/appearance', () => ({
    appearance: { colorScheme: () => 'light', onChange: () => () => undefined },
  }));
  jest.doMock('@/platform/appState/appState', () => ({ appState: device.appState }));
  jest.doMock('@/platform/keyValue/keyValue', () => ({ keyValue: device.keyValue }));
  jest.doMock('@/platform/locale/locale', () => ({
    locale: { languageTag: () => device.tag },
  }));
  // Imported after the mocks are registered, as `doMock` has no effect on modules that are already
  // loaded.
  const { useAppStore } = await import('./appStore');
  await new Promise(setImmediate); // The saved settings have been read.
  return { device, store: useAppStore };
}

it('keeps the settings, and reads records from before a setting existed', async () => {
  // Lacks `language` and three of the four translation settings, which have to come from the
  // defaults.
  const old = { state: { theme: 'dark', translationSettings: { autoPlay: false } }, version: 1 };
  const { device, store } = await start('zh-CN', { [KEY]: JSON.stringify(old) });
  expect(store.getState()).toMatchObject({
    theme: 'dark',
    language: 'system',
    translationSettings: {
      autoPlay: false,
      voiceZh: 'taozi',
      voiceEn: 'mia',
      interpretationVoice: '',
    },
  });
  store.getState().setLanguage('en');
  store.getState().setTranslationVoiceEn('jack');
  const saved = device.keyValue.values.get(KEY)!;
  // The system's own theme and language are left out of the record.
  expect(JSON.parse(saved)).toEqual({
    state: {
      theme: 'dark',
      language: 'en',
      translationSettings: {
        autoPlay: false,
        voiceZh: 'taozi',
        voiceEn: 'jack',
        interpretationVoice: '',
      },
    },
    version: 2,
  });
  const restarted = await start('zh-CN', { [KEY]: saved });
  expect(restarted.store.getState().getEffectiveLanguage()).toBe('en');
});

it('speaks the language of the device, also after it was changed in the system settings', async () => {
  const { device, store } = await start('fr-FR');
  const speaks = () => store.getState().getEffectiveLanguage();
  // The language is read again on 'active', so the tag has to change before that.
  const comeBackWith = (tag: string) => {
    device.appState.become('background');
    device.tag = tag;
    device.appState.become('active');
  };
  expect(speaks()).toBe('zh-CN');
  for (const [tag, language] of [
    ['en-GB', 'en'],
    ['zh-Hant-TW', 'zh-CN'],
    ['en', 'en'],
    ['', 'zh-CN'],
  ] as const) {
    comeBackWith(tag);
    // The tag is compared along with the language so that a failure names its case.
    expect([tag, speaks()]).toEqual([tag, language]);
  }
  store.getState().setLanguage('en');
  expect(speaks()).toBe('en');
});

it('knows the characters of last time until the server names them', async () => {
  const mia = { id: 'mia', name: 'Mia', roles: ['conversation'] };
  const { device, store } = await start('zh-CN', { characters: JSON.stringify([mia]) });
  // Imported after `start`, to spy on the very client that the fresh store uses.
  const { apiClient } = await import('@/api/apiClient');
  const request = jest.spyOn(apiClient, 'getCharacters').mockRejectedValueOnce(new Error('cut'));
  jest.spyOn(console, 'error').mockReturnValue();
  await store.getState().loadCharacters();
  // The request failed, yet the list counts as loaded, with the saved characters in it.
  expect(store.getState()).toMatchObject({ characters: [mia], isCharactersLoaded: true });

  const alex = { ...mia, id: 'alex' } as Character;
  request.mockResolvedValueOnce({ success: true, data: [alex] });
  // The answer replaces the list instead of being merged into it, and the saved copy follows.
  await store.getState().loadCharacters();
  expect(store.getState().characters).toEqual([alex]);
  expect(JSON.parse(device.keyValue.values.get('characters')!)).toEqual([alex]);
});
