import { createNavigationContainerRef } from '@react-navigation/native';

import { type AppScreens, OPENS_WITHOUT_PARAMS, type ScreenName } from './screens';

/** Attached to the navigation container, which exists only while somebody is signed in. */
export const navigationRef = createNavigationContainerRef<AppScreens>();

/** Opens a screen from code outside the screens; does nothing until the navigator is ready. */
export function navigate<Name extends ScreenName>(
  name: Name,
  ...[params]: undefined extends AppScreens[Name]
    ? [params?: AppScreens[Name]]
    : [params: AppScreens[Name]]
): void {
  if (!navigationRef.isReady()) return;
  // The toolkit's own overloads can't follow a generic name.
  (navigationRef.navigate as (screen: string, record?: object) => void)(name, params);
}

/** The focused screen or tab; "" while there is none. */
export function getCurrentRouteName(): string {
  return navigationRef.isReady() ? (navigationRef.getCurrentRoute()?.name ?? '') : '';
}

/** Whether a screen that the server named exists and needs no parameters. */
export const canOpenServerRoute = (name: string): boolean =>
  Object.hasOwn(OPENS_WITHOUT_PARAMS, name) &&
  OPENS_WITHOUT_PARAMS[name as ScreenName] &&
  navigationRef.isReady() &&
  navigationRef.getRootState()!.routeNames.includes(name as ScreenName);

/** Opens a screen that the server named, if it can be opened. */
export function openServerRoute(name: string): void {
  if (canOpenServerRoute(name)) navigate(name as 'Main');
}
