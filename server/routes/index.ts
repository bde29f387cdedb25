import type { Route } from '../http/route';
import type { SocketRoute } from '../sockets';
import { achievementRoutes } from './achievements';
import { authRoutes } from './auth';
import { phonemeRoutes } from './phonemes';
import { pushSocket } from './push';
import { serviceRoutes } from './service';
import { statsRoutes } from './stats';
import { uploadRoutes } from './uploads';
import { userRoutes } from './user';
import { wordListRoutes } from './wordLists';
import { wordRoutes } from './words';

/** Every route the application calls; a new domain adds its list here. */
export const routes: readonly Route[] = [
  ...serviceRoutes,
  ...uploadRoutes,
  ...authRoutes,
  ...userRoutes,
  ...wordRoutes,
  ...wordListRoutes,
  ...statsRoutes,
  ...phonemeRoutes,
  ...achievementRoutes,
];

export const socketRoutes: readonly SocketRoute[] = [pushSocket];
