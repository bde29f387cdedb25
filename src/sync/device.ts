import type { AppState } from '@/platform/appState/types';
import type { Network } from '@/platform/network/types';

interface SyncDevice {
  network: Network;
  appState: Pick<AppState, 'onChange'>;
}

let device: SyncDevice | null = null;

/** To be called once, before the first session. */
export function connectSync(newDevice: SyncDevice): void {
  device = newDevice;
}

function getDevice(): SyncDevice {
  if (!device) throw new Error('connectSync must come before the first synchronisation');
  return device;
}

export async function isConnected(): Promise<boolean> {
  return getDevice().network.isConnected();
}

/** Calls when the network or the user comes back: what failed before may succeed now. */
export function onReturn(listener: () => void): () => void {
  const { network, appState } = getDevice();
  const removers = [
    network.onChange((isConnected) => {
      if (isConnected) listener();
    }),
    appState.onChange((state) => {
      if (state === 'active') listener();
    }),
  ];
  return () => removers.forEach((remove) => remove());
}
