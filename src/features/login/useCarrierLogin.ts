/*
 * Ties a login store to the life of one mounted screen: the store is created once, started in an
 * effect, and its state and actions are returned as one flat object.
 */
import { useEffect, useState } from 'react';
import { useStore } from 'zustand';

import { useI18n } from '@/i18n';
import { carrierNumber } from '@/services/carrierNumber';
import { useAuthStore } from '@/session';

import { createLogin } from './createLogin';
import { useLastLoginMethod } from './lastLoginMethod';

/** Everything the login screen shows and does, but for the form of the phone step. */
export function useCarrierLogin() {
  const { t } = useI18n();
  const { setMethod } = useLastLoginMethod();
  // The initializer runs at the first render only, so the store keeps the setMethod of that
  // render.
  const [{ store, start, actions }] = useState(() => createLogin({ setMethod }));
  // What start returns becomes the cleanup of the effect.
  useEffect(() => start(), [start]);
  const signOutReason = useAuthStore((state) => state.signOutReason);
  const isCarrierSupported = carrierNumber.isPlatformSupported();
  return { t, signOutReason, isCarrierSupported, ...useStore(store), ...actions };
}
