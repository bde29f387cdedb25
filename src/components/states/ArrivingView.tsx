import { useEffect } from 'react';

import { useI18n } from '@/i18n';
import { toast } from '@/stores/toastStore';

import { useMissingCode } from '../lazyView';
import { Screen } from '../Screen';
import { LoaderView } from './LoaderView';

/** Stands in the place of a view whose code is still on its way. */
export function ArrivingView() {
  const { isMissing, askAgain } = useMissingCode();
  const loader = { data: undefined, isLoading: !isMissing, error: null, isOffline: isMissing };
  return (
    <LoaderView loader={{ ...loader, reload: askAgain }} empty={null}>
      {() => null}
    </LoaderView>
  );
}

/** The same for a whole screen, which can be left meanwhile. */
export const ArrivingScreen = ({ onBack }: { onBack?: () => void }) => (
  <Screen title="" onBack={onBack}>
    <ArrivingView />
  </Screen>
);

/** For what has no place yet, such as a sheet: says only that there is no connection. */
export function ArrivingNotice() {
  const isMissing = useMissingCode((state) => state.isMissing);
  const { t } = useI18n();
  useEffect(() => {
    if (isMissing) toast.error(t('common.networkError'));
    // Once, whatever the language.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isMissing]);
  return null;
}
