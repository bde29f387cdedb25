/*
 * Flattens all exports of `all`, single routes and lists alike, and splits them by whether they
 * have a `method`: HTTP routes do, socket routes don't.
 */
import type { Route } from '../http/route';
import type { SocketRoute } from '../sockets';
import * as all from './all';

const lists: (Route | SocketRoute | readonly (Route | SocketRoute)[])[] = Object.values(all);
const entries = lists.flat();

export const routes = entries.filter((entry): entry is Route => 'method' in entry);
export const socketRoutes = entries.filter((entry): entry is SocketRoute => !('method' in entry));
