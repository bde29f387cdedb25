/** Every deployment value; each comes from the build's environment. The defaults suit the local server. */
export const config = {
  /** An origin: paths begin with "/api/" or "/ws/". "" means the page's own origin. */
  apiUrl: process.env.EXPO_PUBLIC_API_URL ?? '',
  /** Host and path prefix of fixed audio and pictures; the API server has its own copy of them. */
  cdnUrl: process.env.EXPO_PUBLIC_CDN_URL ?? process.env.EXPO_PUBLIC_API_URL ?? '',
  wordsKey: process.env.EXPO_PUBLIC_WORDS_KEY ?? 'quillory-words',
  wechatAppId: process.env.EXPO_PUBLIC_WECHAT_APP_ID ?? '',
  carrierKey: process.env.EXPO_PUBLIC_CARRIER_KEY ?? '',
  /** The pages on which the carriers keep the agreements of their number check. */
  carrierAgreementUrls: {
    CMCC:
      process.env.EXPO_PUBLIC_CMCC_AGREEMENT_URL ??
      'https://wap.cmpassport.com/resources/html/contract.html',
    CUCC:
      process.env.EXPO_PUBLIC_CUCC_AGREEMENT_URL ??
      'https://opencloud.wostore.cn/authz/resource/html/disclaimer.html',
    CTCC: process.env.EXPO_PUBLIC_CTCC_AGREEMENT_URL ?? 'https://e.189.cn/sdk/agreement/detail.do',
  },
  operatorName: process.env.EXPO_PUBLIC_OPERATOR_NAME ?? 'Quillory',
  feedbackEmail: process.env.EXPO_PUBLIC_FEEDBACK_EMAIL ?? 'feedback@quillory.example',
  /** Any screen by address, pages to try a service by hand, "coming soon" pages. */
  devTools: process.env.EXPO_PUBLIC_DEV_TOOLS === '1',
} as const;
