/*
 * Shows three groups of settings: the theme, the language and the stored files. The first two rows
 * each open a SelectModal whose choice goes straight to the setter of the theme or of the
 * language, and the row's subtitle is looked up from the setting in force. The cache row takes its
 * size, busy state and handler from useCacheSize. The screen itself keeps only which picker is
 * open.
 */
import { useState } from 'react';
import { ActivityIndicator, View } from 'react-native';

import { Screen } from '@/components/Screen';
import { Text } from '@/components/text';
import { type LanguageSetting, type Translate, useI18n } from '@/i18n';
import { type ThemeSetting, useTheme } from '@/theme';

import { createStyles } from '../profileStyles';
import { SettingButton } from '../SettingButton';
import { SelectModal, type SelectOption } from './SelectModal';
import { useCacheSize } from './useCacheSize';

/**
 * Built from the translator instead of kept as a constant, so the labels follow the language when
 * it changes.
 */
const getThemes = (t: Translate): SelectOption<ThemeSetting>[] => [
  {
    value: 'light',
    label: t('settings.themeOptions.light'),
    description: t('settings.themeOptions.lightDesc'),
  },
  {
    value: 'dark',
    label: t('settings.themeOptions.dark'),
    description: t('settings.themeOptions.darkDesc'),
  },
  {
    value: 'system',
    label: t('settings.themeOptions.system'),
    description: t('settings.themeOptions.systemDesc'),
  },
];

/** Each language also calls itself by its own name: whoever can't read the screen finds it. */
const getLanguages = (t: Translate): SelectOption<LanguageSetting>[] => [
  { value: 'zh-CN', label: t('settings.languageOptions.zhCN'), description: '中文' },
  { value: 'en', label: t('settings.languageOptions.en'), description: 'English' },
  {
    value: 'system',
    label: t('settings.languageOptions.system'),
    description: t('settings.languageOptions.systemDesc'),
  },
];

/**
 * Compares by strict equality. A value that is not among the options gives undefined, and the row
 * then gets no subtitle text.
 */
const labelOf = <Value,>(options: SelectOption<Value>[], chosen: Value) =>
  options.find(({ value }) => value === chosen)?.label;

/** How the application looks, which language it speaks, and the room that its files take. */
export function AppSettingsScreen() {
  // The setting is what was chosen and may be 'system', while theme holds the colours to draw
  // with. The picker has to mark the setting.
  const { theme, setting: themeSetting, setTheme } = useTheme();
  const { t, setting: languageSetting, setLanguage } = useI18n();
  // The size is undefined until it has been read; the row shows the calculating text meanwhile.
  const { cacheSizeText, isClearing, handleClearCache } = useCacheSize();
  // One flag for each picker: its row raises it and its modal's onClose lowers it, which
  // SelectModal also calls after a choice.
  const [themePickerVisible, setThemePickerVisible] = useState(false);
  const [languagePickerVisible, setLanguagePickerVisible] = useState(false);
  // The same list feeds the row's subtitle and the picker, so both name a choice alike.
  const themes = getThemes(t);
  const languages = getLanguages(t);
  const { colors } = theme;
  const styles = createStyles(theme);
  // The props that the three rows have in common.
  const look = { theme, styles };
  return (
    <Screen title={t('screen.appSettings')} scrolls contentStyle={styles.content}>
      <View style={styles.group}>
        <Text style={styles.groupTitle}>{t('settings.appearance')}</Text>
        <SettingButton
          {...look}
          icon="palette"
          title={t('settings.themeMode')}
          subtitle={labelOf(themes, themeSetting)}
          onPress={() => setThemePickerVisible(true)}
        />
      </View>
      <View style={styles.group}>
        <Text style={styles.groupTitle}>{t('settings.language')}</Text>
        <SettingButton
          {...look}
          icon="language"
          title={t('settings.appLanguage')}
          subtitle={labelOf(languages, languageSetting)}
          onPress={() => setLanguagePickerVisible(true)}
        />
      </View>
      <View style={styles.group}>
        <Text style={styles.groupTitle}>{t('settings.cache.title')}</Text>
        <SettingButton
          {...look}
          icon="delete"
          title={t('settings.cache.clearCache')}
          isDisabled={isClearing}
          onPress={handleClearCache}
        >
          {isClearing ? (
            <ActivityIndicator size="small" color={colors.primary} />
          ) : (
            <Text style={styles.value}>{cacheSizeText ?? t('settings.cache.calculating')}</Text>
          )}
        </SettingButton>
      </View>
      <SelectModal
        visible={languagePickerVisible}
        title={t('settings.selectLanguage')}
        options={languages}
        selectedValue={languageSetting}
        onSelect={setLanguage}
        onClose={() => setLanguagePickerVisible(false)}
        theme={theme}
      />
      <SelectModal
        visible={themePickerVisible}
        title={t('settings.selectTheme')}
        options={themes}
        selectedValue={themeSetting}
        onSelect={setTheme}
        onClose={() => setThemePickerVisible(false)}
        theme={theme}
      />
    </Screen>
  );
}
