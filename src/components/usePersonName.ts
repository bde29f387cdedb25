import { useLearnerName } from './useLearnerName';
import { useI18n } from '@/i18n';

/** What to call another learner, also one without a name. */
export function usePersonName(nickname: string | null | undefined): string {
  const { t } = useI18n();
  return useLearnerName({ nickname: nickname ?? '', username: '' }) || t('userProfile.anonymous');
}
