import { apiClient } from '@/api';
import { openSocket } from '@/platform/socket/openSocket';

import { getSessionHost } from './host';

/** Opens a WebSocket to the API server; the path may bring its query. */
export function openServerSocket(path: string): WebSocket {
  // Without an address of its own the server is the one that the page came from.
  const origin = apiClient.baseUrl || globalThis.location.origin;
  const url = origin.replace(/^http/, 'ws') + path;
  const socket = getSessionHost().createSocket?.(url) ?? openSocket(url);
  socket.binaryType = 'arraybuffer'; // as on the phone; a blob is read late, after younger messages
  return socket;
}
