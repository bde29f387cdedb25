import type { Route } from '../http/route';
import type { SocketRoute } from '../sockets';
import { pushSocket } from './push';
import { serviceRoutes } from './service';

/** Every route the application calls; a new domain adds its list here. */
export const routes: readonly Route[] = [...serviceRoutes];

export const socketRoutes: readonly SocketRoute[] = [pushSocket];
