import type { Translate } from '@/i18n';

import { ErrorCode } from './types';

const CODES = Object.values(ErrorCode);

/** An error in the learner's words; what the server says is shown as it came. */
export function describeError(error: string, t: Translate): string {
  const code = CODES.find((known) => known === error);
  if (code) return t(`interpretation.error.${code}`);
  return error.startsWith('ERR_') ? t('interpretation.error.unknown') : error;
}
