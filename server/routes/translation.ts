/*
 * Translates a text into a chosen language, or a chat message into Chinese, by asking the mind. A
 * translation marked isLiteral is withheld, and the caller is told so in their own language.
 */
import { ENDPOINTS } from '@/api/endpoints';

import { findSpokenTranslation } from '../chats';
import { ok, plain, unsuccessful } from '../http/reply';
import { route, type Route } from '../http/route';
import { noteWords } from '../mind';

/** Word by word it would read like nonsense. */
const CANNOT_TRANSLATE = {
  en: 'This text can’t be translated now',
  'zh-CN': '这段文字暂时无法翻译',
};

export const translationRoutes: readonly Route[] = [
  route('POST', ENDPOINTS.TTS_TRANSLATE, async ({ server, body, language }) => {
    // "zh-CN" and "zh-TW" both become "zh"; every other language becomes "en".
    const to = body.text('targetLanguage').startsWith('zh') ? 'zh' : 'en';
    const { translation, isLiteral } = await server.mind.translate(body.text('text'), to);
    return isLiteral
      ? unsuccessful(CANNOT_TRANSLATE[language])
      : ok({ translatedText: translation });
  }),
  /** Of a message in a chat. */
  route('POST', ENDPOINTS.CHAT_TRANSLATE, async ({ server, userId, body, language }) => {
    const text = body.text('text');
    // A translation already found for this user and text is used first, which spares asking the
    // mind; only its notes are made here.
    const spoken = findSpokenTranslation(server, userId, text);
    if (spoken) return plain({ translation: spoken, notes: noteWords(text, spoken) });
    const { translation, notes, isLiteral } = await server.mind.translate(text, 'zh');
    if (isLiteral) return unsuccessful(CANNOT_TRANSLATE[language]);
    return plain({ translation, notes });
  }),
];
