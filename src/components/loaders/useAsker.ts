import { useEffect, useState } from 'react';

import { createAsker } from './createAsker';

/** Questions to the database for one part of a screen: late answers never replace newer ones. */
export function useAsker() {
  const [isSlow, setIsSlow] = useState(false);
  const [asker] = useState(() => createAsker(setIsSlow));
  useEffect(() => asker.cancel, [asker]);
  return { isSlow, ask: asker.ask, cancel: asker.cancel };
}
