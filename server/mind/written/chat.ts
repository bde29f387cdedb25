/*
 * Writes the partner's next chat message from fixed sentences: a greeting or a thank-you, followed
 * by a question. Which questions were already asked is worked out from the partner's earlier
 * turns, so no state is kept between calls. The learner's own words have no influence on the
 * choice, and `memory` is handed back as it came.
 */
import type { ChatReply, ChatRequest } from '../types';

/** Questions that lead on whatever was said, each with its translation. */
const QUESTIONS: readonly (readonly [en: string, zh: string])[] = [
  ['What did you do today?', '你今天做了什么？'],
  ['What do you like to do after school or work?', '放学或下班后你喜欢做什么？'],
  ['What is your favourite food?', '你最喜欢吃什么？'],
  ['Who do you like to spend time with?', '你喜欢和谁在一起？'],
  ['What made you smile this week?', '这周有什么事让你开心？'],
  ['Where would you like to travel?', '你想去哪里旅行？'],
];

export function writeChatReply({ turns, memory }: ChatRequest): ChatReply {
  const said = turns.filter(({ from }) => from === 'partner').map(({ text }) => text);
  // Looks for the question inside each message, because it was sent with "Hello!" or "Thank you
  // for telling me." in front. Rewording a question makes it count as unasked in chats that are
  // under way.
  const unused = QUESTIONS.find(([en]) => !said.some((text) => text.includes(en)));
  // Once all six were asked, the number of partner messages picks one: 6 % 6 = 0 gives the first
  // question again, 7 % 6 = 1 the second. The remainder stays within the list, so the last
  // fallback only satisfies the type.
  const [question, translation] = unused ?? QUESTIONS[said.length % QUESTIONS.length] ?? ['', ''];
  // Goes by the partner's turns alone. If the learner wrote first, the reply is still a greeting.
  return said.length === 0
    ? { text: `Hello! ${question}`, translation: `你好！${translation}`, memory }
    : {
        text: `Thank you for telling me. ${question}`,
        translation: `谢谢你告诉我。${translation}`,
        memory,
      };
}
