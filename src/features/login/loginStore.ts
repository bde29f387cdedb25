import { createStore, type StoreApi } from 'zustand/vanilla';

import type { CarrierPreLogin } from '@/services/carrierNumber';

import type { LoginMethod } from './lastLoginMethod';

export type LoginStep = 'main' | 'phoneLogin' | 'userAgreement' | 'privacyPolicy';

export interface LoginState {
  step: LoginStep;
  agreed: boolean;
  /** The phone's own number, once the carrier has told it. */
  preLogin: CarrierPreLogin | null;
  isPreLoginLoading: boolean;
  /** The last attempt with the carrier failed: the other ways in are offered. */
  preLoginFailed: boolean;
  isCarrierLoading: boolean;
  isWechatLoading: boolean;
  isWechatOverlayVisible: boolean;
}

export type LoginStore = StoreApi<LoginState>;

/** What each way of signing in has of the screen that it works for. */
export interface LoginOwner {
  store: LoginStore;
  isShown(): boolean;
  setMethod(method: LoginMethod): Promise<void>;
}

export const createLoginStore = (): LoginStore =>
  createStore<LoginState>(() => ({
    step: 'main',
    agreed: false,
    preLogin: null,
    isPreLoginLoading: true,
    preLoginFailed: false,
    isCarrierLoading: false,
    isWechatLoading: false,
    isWechatOverlayVisible: false,
  }));
