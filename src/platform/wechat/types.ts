export interface WechatAnswer {
  errorCode?: number;
  errorStr?: string;
  data?: { code?: string };
}
/** A refusal comes either as an answer with `errorCode` or as a rejection that names the code. */
export interface Wechat {
  registerApp(options: { appid: string; log: boolean }): Promise<boolean>;
  isWechatInstalled(): Promise<boolean>;
  sendAuthRequest(options: { scope: string }): Promise<WechatAnswer>;
}
