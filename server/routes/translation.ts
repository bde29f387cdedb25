import { ENDPOINTS } from '@/api/endpoints';

import { findSpokenTranslation } from '../chats';
import { ok, plain, unsuccessful } from '../http/reply';
import { route, type Route } from '../http/route';
import { noteWords } from '../mind';

export const translationRoutes: readonly Route[] = [
  route('POST', ENDPOINTS.TTS_TRANSLATE, async ({ server, body }) => {
    const to = body.text('targetLanguage').startsWith('zh') ? 'zh' : 'en';
    const { translation } = await server.mind.translate(body.text('text'), to);
    return ok({ translatedText: translation });
  }),
  /** Of a message in a chat. */
  route('POST', ENDPOINTS.CHAT_TRANSLATE, async ({ server, userId, body, language }) => {
    const text = body.text('text');
    const spoken = findSpokenTranslation(server, userId, text);
    if (spoken) return plain({ translation: spoken, notes: noteWords(text, spoken) });
    const { translation, notes, isLiteral } = await server.mind.translate(text, 'zh');
    // Word by word it would read like nonsense in a chat.
    if (isLiteral)
      return unsuccessful(
        language === 'en' ? 'This text can’t be translated now' : '这段文字暂时无法翻译',
      );
    return plain({ translation, notes });
  }),
];
