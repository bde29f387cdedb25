import { readDeviceScript } from '../deviceScript.web';
import type { Headphones } from './types';

/** A browser doesn't tell, so they count as connected unless the script says otherwise. */
export const headphones: Headphones = {
  isConnected: async () => readDeviceScript().headphones ?? true,
};
