import type { Route } from '../http/route';
import type { SocketRoute } from '../sockets';
import { achievementRoutes } from './achievements';
import { assistantRoutes } from './assistant';
import { authRoutes } from './auth';
import { chatSessionRoutes } from './chatSessions';
import { companionRoutes } from './companions';
import { conversationRoutes } from './conversation';
import { diaryRoutes } from './diary';
import { dictionaryRoutes } from './dictionary';
import { grammarRoutes } from './grammar';
import { phonemeRoutes } from './phonemes';
import { pictureRoutes } from './pictures';
import { pushSocket } from './push';
import { readingRoutes } from './reading';
import { serviceRoutes } from './service';
import { speechRoutes } from './speech';
import { speechStreams } from './speechStreams';
import { statsRoutes } from './stats';
import { translationRoutes } from './translation';
import { uploadRoutes } from './uploads';
import { userRoutes } from './user';
import { wordListRoutes } from './wordLists';
import { wordRoutes } from './words';
import { wordTutorRoutes } from './wordTutor';

/** Every route the application calls; a new domain adds its list here. */
export const routes: readonly Route[] = [
  ...serviceRoutes,
  ...uploadRoutes,
  ...authRoutes,
  ...userRoutes,
  ...dictionaryRoutes,
  ...translationRoutes,
  ...wordRoutes,
  ...wordTutorRoutes,
  ...wordListRoutes,
  ...statsRoutes,
  ...phonemeRoutes,
  ...achievementRoutes,
  ...conversationRoutes,
  ...chatSessionRoutes,
  ...companionRoutes,
  ...diaryRoutes,
  ...assistantRoutes,
  ...readingRoutes,
  ...grammarRoutes,
  ...pictureRoutes,
  ...speechRoutes,
];

export const socketRoutes: readonly SocketRoute[] = [pushSocket, ...speechStreams];
