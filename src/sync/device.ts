import type { Network } from '@/platform/network/types';

type SyncDevice = { network: Pick<Network, 'isConnected'> };

let device: SyncDevice | null = null;

/** To be called once, before the first session. */
export function connectSync(newDevice: SyncDevice): void {
  device = newDevice;
}

export async function isConnected(): Promise<boolean> {
  if (!device) throw new Error('connectSync must come before the first synchronisation');
  return device.network.isConnected();
}
