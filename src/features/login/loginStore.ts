import { createStore, type StoreApi } from 'zustand/vanilla';

import { i18n } from '@/i18n';
import type { CarrierPreLogin } from '@/services/carrierNumber';
import { toast } from '@/stores/toastStore';

import type { LoginMethod } from './lastLoginMethod';

export type LoginStep = 'main' | 'phoneLogin' | 'userAgreement' | 'privacyPolicy';

interface LoginState {
  step: LoginStep;
  agreed: boolean;
  /** How often somebody tried to go on without agreeing. */
  agreementRequests: number;
  /** The phone's own number, once the carrier has told it. */
  preLogin: CarrierPreLogin | null;
  isPreLoginLoading: boolean;
  /** The last attempt with the carrier failed: the other ways in are offered. */
  preLoginFailed: boolean;
  isCarrierLoading: boolean;
  isWechatLoading: boolean;
  isWechatOverlayVisible: boolean;
}

type LoginStore = StoreApi<LoginState>;

/** What each way of signing in has of the screen that it works for. */
export interface LoginOwner {
  store: LoginStore;
  isShown(): boolean;
  setMethod(method: LoginMethod): Promise<void>;
}

/** Says what is missing where it covers neither the buttons nor the box, which draws attention to itself. */
export function requireAgreement(store: LoginStore): void {
  store.setState(({ agreementRequests }) => ({ agreementRequests: agreementRequests + 1 }));
  toast.error(i18n.t('auth.login.messages.agreementRequired'));
}

export const createLoginStore = (): LoginStore =>
  createStore<LoginState>(() => ({
    step: 'main',
    agreed: false,
    agreementRequests: 0,
    preLogin: null,
    isPreLoginLoading: false,
    preLoginFailed: false,
    isCarrierLoading: false,
    isWechatLoading: false,
    isWechatOverlayVisible: false,
  }));
