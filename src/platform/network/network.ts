import { addEventListener, fetch } from '@react-native-community/netinfo';
import type { Network } from './types';

export const network: Network = {
  isConnected: async () => (await fetch()).isConnected === true,
  onChange(listener) {
    let last: boolean | undefined;
    return addEventListener(({ isConnected }) => {
      const connected = isConnected === true;
      // The first report only tells how things stand, and many changes are none to us.
      if (last !== undefined && connected !== last) listener(connected);
      last = connected;
    });
  },
};
