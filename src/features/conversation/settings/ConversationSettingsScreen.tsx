/*
 * Shows a page of switches in two groups, followed by two guides. The page is drawn from tables:
 * one gives the groups and their order, another the icon and colour of each setting, and a third
 * the starting values. The names in these tables also select the translated texts, so a setting
 * needs an entry in each table and its texts.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '@/components/icons/Icon';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/text';
import { Toggle } from '@/components/Toggle';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

/**
 * The order here is the order on the page. The literal types matter too, because the setting names
 * and the translation keys are derived from them.
 */
const GROUPS = {
  smartAssistant: ['smartFeedback', 'expressionPolish', 'autoDetect'],
  otherSettings: ['voiceInput', 'chatHistory'],
} as const;
/**
 * The union of the names in both groups; adding a name above makes the compiler ask for it in
 * LOOKS and ALL_ON.
 */
type Setting = (typeof GROUPS)[keyof typeof GROUPS][number];

/**
 * The satisfies clause checks that each setting has an entry with a real icon and theme colour,
 * while as const keeps the exact names. Colours are stored as keys, not values, so that they can
 * follow the theme.
 */
const LOOKS = {
  smartFeedback: { icon: 'lightbulb', color: 'warning' },
  expressionPolish: { icon: 'auto-fix-high', color: 'primary' },
  autoDetect: { icon: 'psychology', color: 'info' },
  voiceInput: { icon: 'mic', color: 'success' },
  chatHistory: { icon: 'history', color: 'primaryDark' },
} as const satisfies Record<Setting, { icon: IconName; color: keyof Theme['colors'] }>;

const ALL_ON: Record<Setting, boolean> = {
  smartFeedback: true,
  expressionPolish: true,
  autoDetect: true,
  voiceInput: true,
  chatHistory: true,
};

/** The switches hold only while the page is open; nothing reads them yet, and nothing leads here. */
export function ConversationSettingsScreen() {
  const { theme } = useTheme();
  const { t } = useI18n();
  const styles = createStyles(theme);
  // One object holds all five switches. A change copies it and overwrites a single name, so the
  // other four keep their values and ALL_ON itself is never altered.
  const [settings, setSettings] = useState(ALL_ON);
  return (
    <Screen title={t('conversation.settings')} scrolls>
      {(Object.keys(GROUPS) as (keyof typeof GROUPS)[]).map((group) => (
        <View key={group} style={styles.group}>
          <Text style={styles.heading}>{t(`conversation.settingsPage.${group}`)}</Text>
          {GROUPS[group].map((name) => {
            // Serves twice: as the visible title and as the label that a screen reader gives the
            // switch.
            const title = t(`conversation.settingsPage.${name}`);
            const { icon } = LOOKS[name];
            // Looked up while rendering, so the icon and the switch share one colour and both
            // change with the theme.
            const color = theme.colors[LOOKS[name].color];
            return (
              <View key={name} style={styles.row}>
                <Icon name={icon} color={color} />
                <View style={styles.texts}>
                  <Text style={styles.title}>{title}</Text>
                  <Text style={styles.text}>{t(`conversation.settingsPage.${name}Desc`)}</Text>
                </View>
                <Toggle
                  value={settings[name]}
                  onChange={(isOn) => setSettings({ ...settings, [name]: isOn })}
                  accessibilityLabel={title}
                  color={color}
                />
              </View>
            );
          })}
        </View>
      ))}
      <View style={styles.group}>
        <Text style={styles.heading}>{t('conversation.settingsPage.guide')}</Text>
        {(['polishGuide', 'feedbackGuide'] as const).map((guide) => (
          <View key={guide} style={styles.guide}>
            <Text style={styles.title}>{t(`conversation.settingsPage.${guide}Title`)}</Text>
            <Text style={styles.text}>{t(`conversation.settingsPage.${guide}Content`)}</Text>
          </View>
        ))}
      </View>
    </Screen>
  );
}

/**
 * This constant stands below the component that uses it, which works because the component is
 * called after the module has been evaluated. React Native takes line height in absolute units,
 * not as a factor, hence the multiplication: a font size of 14 would give 21.
 */
const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    group: { gap: spacing.sm },
    heading: {
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.secondary,
    },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing[3],
      padding: spacing.spacing[3],
      borderRadius: spacing.borderRadius.base,
      backgroundColor: colors.surface,
    },
    texts: { flex: 1, gap: 2 },
    title: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    text: {
      fontSize: typography.fontSize.sm,
      lineHeight: 1.5 * typography.fontSize.sm,
      color: colors.text.secondary,
    },
    guide: {
      gap: spacing.xs,
      padding: spacing.md,
      borderLeftWidth: 3,
      borderLeftColor: colors.primary,
      borderRadius: spacing.borderRadius.sm,
      backgroundColor: colors.surface,
    },
  });
