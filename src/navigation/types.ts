import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import type { AppScreens } from './screens';

/** What a screen gets from `useNavigation`: every screen by name, with its parameters checked. */
export type AppNavigation = NativeStackNavigationProp<AppScreens>;
