import { useEffect, useState } from 'react';

import { TapPause } from '@/components/overlays/TapPause';
import { navigationRef } from '@/navigation/handle';

const FIRST_SCREEN = 'Main';
const getOpenScreens = () =>
  navigationRef
    .getRootState()!
    .routes.map(({ name }) => name)
    .join('/');

/** Lets no double tap reach the screen that its first tap has opened. */
export function ScreenTapPause() {
  const [open, setOpen] = useState(FIRST_SCREEN);
  useEffect(() => navigationRef.addListener('state', () => setOpen(getOpenScreens())), []);
  return <TapPause shown={open} />;
}
