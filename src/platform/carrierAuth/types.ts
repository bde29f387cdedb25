export type CarrierSwitch = 'PNVS_SwitchToWechat' | 'PNVS_SwitchToPhone';
/** The carrier's one-click number check. Failures carry `code` and `message`. */
export interface CarrierAuth {
  isAvailable(): boolean;
  setAuthSDKInfo(key: string): Promise<void>;
  preLogin(timeoutMs: number): Promise<{ carrier?: string; maskedPhone?: string }>;
  /** Opens the carrier's own page and waits for its answer. */
  getLoginToken(
    timeoutMs: number,
    look: { themeColor: string; appName: string; hideNav: boolean },
  ): Promise<string>;
  dismissLoginPage(): Promise<void>;
  onSwitch(event: CarrierSwitch, listener: () => void): { remove(): void };
}
