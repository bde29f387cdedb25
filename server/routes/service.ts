import { ENDPOINTS } from '@/api/endpoints';

import { plain } from '../http/reply';
import { openRoute, type Route } from '../http/route';

export const serviceRoutes: readonly Route[] = [
  openRoute('GET', ENDPOINTS.HEALTH, () => plain({ status: 'healthy' })),
];
