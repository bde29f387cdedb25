/*
 * Reads the auth store for components; `useAuth` redraws whenever a field changes.
 */
import { useShallow } from 'zustand/react/shallow';

import { useAuthStore } from './authStore';

export const useAuth = () => useAuthStore(useShallow((state) => state));

export const useCurrentUser = () => useAuthStore((state) => state.user);
