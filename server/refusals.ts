import { Refusal } from './http/reply';

type Text = Record<'en' | 'zh-CN', string>;

/** What the account routes refuse; some screens show the text as it is, others go by the code. */
const TEXTS = {
  INVALID_PHONE: { en: 'This is not a phone number', 'zh-CN': '手机号格式不正确' },
  INVALID_CODE: { en: 'Invalid verification code', 'zh-CN': '验证码错误' },
  CODE_EXPIRED: { en: 'Verification code has expired', 'zh-CN': '验证码已过期' },
  PHONE_FREQ_LIMIT: { en: 'Too many codes, try again later', 'zh-CN': '操作过于频繁，请稍后再试' },
  PHONE_IN_USE: { en: 'Another account has this number', 'zh-CN': '该手机号已绑定其他账号' },
  WECHAT_IN_USE: { en: 'Another account has this WeChat', 'zh-CN': '该微信已绑定其他账号' },
  WECHAT_SERVICE_UNAVAILABLE: { en: 'WeChat login is unavailable', 'zh-CN': '微信登录暂不可用' },
  CARRIER_TOKEN_INVALID: { en: 'The carrier check has failed', 'zh-CN': '本机号码认证失败' },
  CARRIER_SERVICE_UNAVAILABLE: {
    en: 'One-tap login is unavailable',
    'zh-CN': '一键登录暂不可用',
  },
  TOKEN_INVALID: { en: 'Please sign in again', 'zh-CN': '请重新登录' },
  INVALID_PROFILE: { en: 'This profile can’t be saved', 'zh-CN': '资料内容不符合要求' },
  NICKNAME_REQUIRED: { en: 'A nickname is needed', 'zh-CN': '昵称不能为空' },
  NOT_A_PICTURE: { en: 'Only pictures can be uploaded', 'zh-CN': '只能上传图片' },
} satisfies Record<string, Text>;

/** Never 401: the application would take that for a token that has run out. */
export const refuse = (call: { language: keyof Text }, errorCode: keyof typeof TEXTS): Refusal =>
  new Refusal(400, errorCode, TEXTS[errorCode][call.language]);
