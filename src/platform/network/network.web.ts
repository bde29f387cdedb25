/*
 * Takes the connection state from the browser: `navigator.onLine` answers a question, and two
 * window events report changes until the returned function removes both listeners.
 */
import type { Network } from './types';

export const network: Network = {
  isConnected: async () => navigator.onLine,
  onChange(listener) {
    const onOnline = () => listener(true);
    const onOffline = () => listener(false);
    window.addEventListener('online', onOnline);
    window.addEventListener('offline', onOffline);
    return () => {
      window.removeEventListener('online', onOnline);
      window.removeEventListener('offline', onOffline);
    };
  },
};
