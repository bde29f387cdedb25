import type { PlainTextKey } from '@/i18n';

export const NICKNAME_INPUT_LENGTH = 20;
export const BIO_LENGTH = 24;

const FORBIDDEN = /[\s@.#$%^&*()=+{}[\]|\\:;"'<>?,/~`!。，！？；：（）【】《》“”‘’]/;

/** Why the server would take offence at the nickname; null for a good one. */
export function checkNickname(nickname: string): PlainTextKey | null {
  if (nickname.trim() === '') return null; // Whether a name is needed at all is the server's affair.
  if (nickname.length < 2) return 'profileEdit.validation.nicknameMinLength';
  if (nickname.length > 10) return 'profileEdit.validation.nicknameMaxLength';
  if (/^[0-9]/.test(nickname)) return 'profileEdit.validation.nicknameNoNumberStart';
  if (FORBIDDEN.test(nickname)) return 'profileEdit.validation.nicknameNoSpecialChars';
  return null;
}

export const checkBio = (bio: string): PlainTextKey | null =>
  bio.length > BIO_LENGTH ? 'profileEdit.validation.bioMaxLength' : null;
