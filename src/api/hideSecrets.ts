const SECRET_FIELD = /("(?:accessToken|refreshToken|token|verifyCode|code|phone)"\s*:\s*")[^"]*/g;
const PHONE_NUMBER = /(?<!\d)1\d{10}(?!\d)/g;

/** Blanks tokens, codes and phone numbers: a refusal may repeat what was sent. */
export const hideSecrets = (text: string): string =>
  text.replace(SECRET_FIELD, '$1***').replace(PHONE_NUMBER, '***');
