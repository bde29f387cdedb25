import { PUSH_PATH } from '../push';
import { socketRoute } from '../sockets';

/** Unlocked achievements, messages of the assistant and social notices, as they happen. */
export const pushSocket = socketRoute(PUSH_PATH, (connection) => {
  connection.onMessage((type) => {
    if (type === 'ping') connection.send({ type: 'pong' });
  });
  connection.send({ type: 'auth_ok' });
});
