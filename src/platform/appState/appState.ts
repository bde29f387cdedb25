import { AppState as NativeAppState, type AppStateStatus } from 'react-native';
import type { AppState, AppStateName } from './types';

// Before the first event the system may not know yet; the application is being opened then.
const nameOf = (status: AppStateStatus | null): AppStateName =>
  status === 'background' || status === 'inactive' ? status : 'active';

export const appState: AppState = {
  current: () => nameOf(NativeAppState.currentState),
  onChange(listener) {
    const subscription = NativeAppState.addEventListener('change', (status) =>
      listener(nameOf(status)),
    );
    return () => subscription.remove();
  },
};
