import { Screen } from '@/components/Screen';
import { ErrorView } from '@/components/states/ErrorView';
import { useI18n } from '@/i18n';

/** Stands in place of a screen that was opened without a grammar point, which the server can do. */
export function UnknownPoint() {
  const { t } = useI18n();
  return (
    <Screen title={t('learn.grammarLearning')}>
      <ErrorView message={t('learn.loadFailed')} />
    </Screen>
  );
}
