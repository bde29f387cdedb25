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
