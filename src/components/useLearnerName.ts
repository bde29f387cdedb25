import type { CurrentUser } from '@/api';
import { useI18n } from '@/i18n';

/** Whoever has chosen no name has one of the server's, which is Chinese: "学员" and four characters. */
const GIVEN = /^学员(?=[0-9a-f]{4}$)/;

/** What to call the learner; empty where nothing is known. */
export function useLearnerName(
  user: Pick<CurrentUser, 'nickname' | 'username'> | null | undefined,
): string {
  const { t, effectiveLanguage } = useI18n();
  const name = user?.nickname || user?.username || '';
  return effectiveLanguage === 'en' ? name.replace(GIVEN, `${t('home.defaultUser')} `) : name;
}
