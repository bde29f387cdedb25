import { type ReactNode, useEffect } from 'react';

import { useAuthStore } from './authStore';

/** Finds out, once, whether somebody is still signed in. */
export function AuthProvider({ children }: { children: ReactNode }) {
  useEffect(() => {
    void useAuthStore.getState().checkAuthStatus();
  }, []);
  return children;
}
