/*
 * Lists the profile's settings entries as plain data, in the order of the arrays. Each item
 * carries an action, and SETTINGS_SCREENS turns that action into the name of a route, so the items
 * name no routes themselves.
 */
import type { IconName } from '@/components/icons/Icon';
import type { PlainTextKey } from '@/i18n';

/**
 * The texts are translation keys, to be translated where they are drawn.
 */
interface SettingsItem {
  icon: IconName;
  title: PlainTextKey;
  subtitle?: PlainTextKey;
  action: SettingsAction;
}

/** The screen behind each entry. */
export const SETTINGS_SCREENS = {
  translation: 'Translation',
  profile: 'ProfileEdit',
  security: 'AccountSecurity',
  settings: 'AppSettings',
  help: 'HelpFeedback',
} as const;
/**
 * Derived from the map, so an item with an action that has no screen does not compile.
 */
export type SettingsAction = keyof typeof SETTINGS_SCREENS;

/**
 * An item shares its group's fate: useProfile shows or drops groups whole.
 */
export const SETTINGS_GROUPS: readonly {
  titleKey: PlainTextKey;
  items: readonly SettingsItem[];
}[] = [
  {
    titleKey: 'profile.groupTools',
    items: [
      {
        icon: 'translate',
        title: 'profile.translation',
        subtitle: 'profile.translationDesc',
        action: 'translation',
      },
    ],
  },
  {
    titleKey: 'profile.groupSettings',
    items: [
      {
        icon: 'person',
        title: 'profile.personalInfo',
        subtitle: 'profile.personalInfoDesc',
        action: 'profile',
      },
      {
        icon: 'security',
        title: 'profile.accountSecurity',
        subtitle: 'profile.accountSecurityDesc',
        action: 'security',
      },
      {
        icon: 'settings',
        title: 'profile.appSettings',
        subtitle: 'profile.appSettingsDesc',
        action: 'settings',
      },
      {
        icon: 'help',
        title: 'profile.helpFeedback',
        subtitle: 'profile.helpFeedbackDesc',
        action: 'help',
      },
    ],
  },
];
