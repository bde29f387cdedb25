/**
 * A WebSocket that closing ends at any time. React Native's own forgets to close one that is still
 * connecting: it connects all the same, tells its owner of it, and stays.
 */
export function openSocket(url: string): WebSocket {
  const socket = new WebSocket(url);
  const close = socket.close.bind(socket);
  let isClosed = false;
  socket.close = (...reason) => {
    isClosed = true;
    close(...reason);
  };
  socket.addEventListener('open', (event) => {
    if (!isClosed) return;
    (event as Event).stopImmediatePropagation();
    close();
  });
  return socket;
}
