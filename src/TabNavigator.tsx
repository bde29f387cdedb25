/*
 * Sets up the bottom tabs from one table: each row gives a tab its name, view, translated title
 * and icon. Loading the module already starts fetching the word views, before anything is
 * rendered. Each view gets its own Suspense, so a tab still loading shows its waiting view while
 * the bar stays usable.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { Suspense } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';

import { BirdGlyph } from '@/components/brand/Bird';
import { Icon, type IconName } from '@/components/icons/Icon';
import { ArrivingView } from '@/components/states/ArrivingView';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { AIChatsScreen } from '@/features/companions';
import { HomeScreen } from '@/features/home';
import { ProfileScreen } from '@/features/profile';
import { LearnCenterScreen } from '@/features/words';
import { type PlainTextKey, useI18n } from '@/i18n';
import type { TabName } from '@/navigation/screens';
import { type Theme, useTheme } from '@/theme';
import { WordCardPager } from '@/wordViews/cards';

import { FEATURES } from './features';

const Tab = createBottomTabNavigator<Record<TabName, undefined>>();

// This file is fetched while the splash shows: time enough for what learners can do without a connection.
LearnCenterScreen.prefetch();
WordCardPager.prefetch();

/**
 * Flattened in the order of FEATURES; a feature with an empty list adds nothing.
 */
const WAYS_IN = FEATURES.flatMap(({ waysIn }) => waysIn);
/**
 * The navigator passes no props of ours to a view, hence this wrapper. It stands outside the
 * component because a function made anew in each render would remount the tab.
 */
const ReadingTab = () => <HomeScreen waysIn={WAYS_IN} />;

const TABS: readonly {
  name: TabName;
  view: React.ComponentType;
  /**
   * A key and not the text itself: it is translated at render, so the titles follow a change of
   * language.
   */
  title: PlainTextKey;
  /**
   * The bird is no member of the icon set, and `tabBarIcon` draws it with a component of its own.
   */
  icon: IconName | 'bird';
}[] = [
  { name: 'Reading', view: ReadingTab, title: 'tabs.reading', icon: 'menu-book' },
  { name: 'Words', view: LearnCenterScreen, title: 'tabs.learn', icon: 'school' },
  { name: 'AIChats', view: AIChatsScreen, title: 'tabs.aiChats', icon: 'bird' },
  { name: 'Profile', view: ProfileScreen, title: 'tabs.profile', icon: 'person' },
];

/** Room for an icon and a line of large letters. */
const BAR_HEIGHT = 60;

/** The four tabs: the first screen of everybody who is signed in. */
export function TabNavigator() {
  const { theme } = useTheme();
  const { t } = useI18n();
  // The bar grows by the bottom inset, which is why the SafeAreaView leaves out that edge. With an
  // inset of 34 the bar is 60 + 34 = 94 high; padding the bottom edge as well would count the
  // inset twice.
  const insets = useSafeAreaInsets();
  const styles = createStyles(theme);
  return (
    <SafeAreaView style={styles.screen} edges={['top', 'left', 'right']}>
      <Tab.Navigator
        screenOptions={{
          headerShown: false,
          tabBarHideOnKeyboard: true,
          tabBarActiveTintColor: theme.colors.primary,
          tabBarInactiveTintColor: theme.colors.text.disabled,
          tabBarStyle: [styles.bar, { height: BAR_HEIGHT + insets.bottom }],
          sceneStyle: styles.screen,
        }}
        screenLayout={({ children }) => <Suspense fallback={<ArrivingView />}>{children}</Suspense>}
      >
        {TABS.map(({ name, view, title, icon }) => (
          <Tab.Screen
            key={name}
            name={name}
            component={view}
            options={{
              title: t(title),
              // The navigator's own label would grow without limit with the system's letters.
              tabBarLabel: ({ color, children }) => (
                <Text numberOfLines={1} style={[styles.label, { color }]}>
                  {children}
                </Text>
              ),
              // With its address it would be a link, and a browser would load the page anew.
              tabBarButton: ({ ref, href, ...props }) => <Tappable {...props} />,
              // Colour and size come from the navigator, which picks the active or inactive tint;
              // both kinds of icon must use them to show which tab is open.
              tabBarIcon: ({ color, size }) =>
                icon === 'bird' ? (
                  <BirdGlyph color={color} size={size} />
                ) : (
                  <Icon name={icon} color={color} size={size} />
                ),
            }}
          />
        ))}
      </Tab.Navigator>
    </SafeAreaView>
  );
}

/**
 * Depends on the theme, so it runs in each render of the navigator. The bar's top padding lies
 * within its set height and takes 4 of the 60. The label's line height follows its font size: a
 * size of 10 would give 15.
 */
const createStyles = ({ colors, typography }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background.primary },
    bar: {
      backgroundColor: colors.background.primary,
      borderTopWidth: 0,
      elevation: 0,
      shadowColor: colors.shadow,
      shadowOffset: { width: 0, height: -1 },
      shadowOpacity: 0.04,
      shadowRadius: 4,
      paddingTop: 4,
    },
    label: {
      fontSize: typography.fontSize.xxs,
      lineHeight: typography.fontSize.xxs * 1.5,
      fontWeight: typography.fontWeight.medium,
    },
  });
