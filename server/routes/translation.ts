import { ENDPOINTS } from '@/api/endpoints';

import { ok, plain } from '../http/reply';
import { route, type Route } from '../http/route';
import { translate } from '../translation';

export const translationRoutes: readonly Route[] = [
  route('POST', ENDPOINTS.TTS_TRANSLATE, ({ body }) =>
    ok({ translatedText: translate(body.text('text'), body.text('targetLanguage')) }),
  ),
  route('POST', ENDPOINTS.CHAT_TRANSLATE, async ({ server, body }) =>
    plain(await server.mind.translate(body.text('text'))),
  ),
];
