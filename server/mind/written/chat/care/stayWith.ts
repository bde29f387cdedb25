/*
 * Keeps the talk on danger or loss after the partner has spoken to either: the partner's last
 * message decides the group of follow-ups, and the result is null when the learner asks something,
 * wants another subject or makes small talk.
 */
import { isQuestion } from '../answer';
import type { Line } from '../line';
import type { Listener } from '../listener';
import { SMALL_TALK } from '../smallTalk';
import { DANGER_LINES } from './danger';
import { LOSS_LINES } from './loss';
import { GENTLE_LINES, GRAVE_LINES } from './suspicion';

const AFTER_DANGER: readonly Line[] = [
  [
    'I am still here. Is there somebody near you whom you could tell now? 12356 answers at any time, too.',
    '我还在。身边有没有人，你现在就可以告诉？12356 也随时有人接听。',
  ],
  [
    'Take all the time you need. You matter, and people at 12356 would like to listen.',
    '慢慢来，不着急。你很重要，12356 那边也有人愿意听你说。',
  ],
];

const AFTER_LOSS: readonly Line[] = [
  ['I am glad that you can say it. There is no hurry.', '能说出来就好。不用着急。'],
  ['Thank you for telling me. I am listening.', '谢谢你告诉我。我在听。'],
  [
    'I hear you. We can stay with this, or talk about something else, as you like.',
    '我明白。我们可以继续聊这个，也可以聊点别的，看你。',
  ],
];

/** Cheerful questions wait until the learner asks something or wishes for another subject. */
export function stayWith({ text, wasJustSaid, chooseFresh }: Listener): Line | null {
  const isElsewhere =
    isQuestion(text) || /\b(?:something else|another (?:topic|subject))\b|别的/i.test(text);
  if (isElsewhere || SMALL_TALK.some(({ hears }) => hears.test(text))) return null;
  // flat() puts the follow-ups beside the lines that lead to them, so one said last turn counts
  // too and the mood can last beyond a single reply.
  const lines = [
    [[...DANGER_LINES, ...GRAVE_LINES], AFTER_DANGER] as const,
    [[...LOSS_LINES, ...GENTLE_LINES], AFTER_LOSS] as const,
  ].find((both) => both.flat().some(wasJustSaid))?.[1];
  // Once both danger follow-ups, or all three on loss, were said, this gives null instead of
  // repeating one.
  return (lines && chooseFresh(lines)) ?? null;
}
