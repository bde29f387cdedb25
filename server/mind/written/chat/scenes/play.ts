import type { ConversationStyle } from '@/navigation/records';

import type { ChatRequest } from '../../../types';
import { isChinese } from '../../language';
import type { Line } from '../line';
import type { Listener } from '../listener';
import type { Scene, Step } from './scene';

/** To what doesn't fit. */
const REPEAT: readonly Line[] = [
  ["Sorry, I didn't quite catch that.", '抱歉，我没太听清。'],
  ['Excuse me, could you say that again?', '不好意思，能再说一遍吗？'],
  ["Hm, I'm not sure I understand.", '嗯，我不太确定听懂了。'],
];

const GO_ON: readonly Line[] = [
  ['Never mind, we can come back to that.', '没关系，这个我们回头再说。'],
  ["All right, let's go on.", '好，我们继续。'],
];

/** What each manner of talking puts before a reply, be the news good or bad. */
const MANNERS: Readonly<Record<ConversationStyle, readonly Line[]>> = {
  formal: [
    ['Understood.', '明白了。'],
    ['I see.', '原来如此。'],
  ],
  casual: [],
  slang: [
    ['Gotcha.', '懂了。'],
    ['Right, right.', '嗯嗯。'],
    ['I hear you.', '明白你的意思。'],
  ],
};

const HARD_LEVELS: readonly string[] = ['cet6', 'ielts7_tem8', 'native'];

const showExample = ({ example }: Step): Line => [
  `You could say: "${example}"`,
  `你可以说：“${example}”`,
];

/** The partner's next words in a situation; null once it has been played to its end. */
export function playScene(scene: Scene, request: ChatRequest, listener: Listener): Line[] | null {
  const { partner } = request;
  const steps = scene.steps.filter(({ isHard }) => !isHard || HARD_LEVELS.includes(partner.level));
  const wasSaid = (line: Line): boolean => !listener.isFresh(line);
  const [first] = steps;
  if (!first) return null;
  if (listener.said.length === 0) return [first.say];
  if (wasSaid(scene.end)) return null;

  const at = steps.findLastIndex(({ say }) => wasSaid(say));
  const step = steps[at] ?? first;
  const isAnswered = !isChinese(listener.text) && step.hears.test(listener.text);
  const next = steps[at + 1]?.say ?? scene.end;
  return playStep({ scene, step, isAnswered, next, style: partner.style }, listener);
}

interface Moment {
  scene: Scene;
  /** What the partner asked last. */
  step: Step;
  /** The learner's newest words fit it. */
  isAnswered: boolean;
  next: Line;
  /** There is nothing else to go on with before this step is answered. */
  isNeeded?: boolean;
  style: ConversationStyle;
}

/** The answer to the learner's newest words, and what follows. */
export function playStep(
  { scene, step, isAnswered, next, isNeeded = false, style }: Moment,
  listener: Listener,
): Line[] {
  const { text } = listener;
  const answered = scene.asked.find(([hears, line]) => hears.test(text) && listener.isFresh(line));
  const isQuestion = /\?|^(?:what|where|when|why|who|which|how|do|does|is|are|can|could)\b/i.test(
    text,
  );
  if (answered && (isQuestion || !isAnswered))
    // What was asked before still waits for its answer, unless the question was one.
    return isAnswered ? [answered[1], next] : [answered[1], ...remind(step, listener)];
  if (isAnswered) {
    const manner = listener.chooseFresh(MANNERS[style]);
    return manner ? [manner, step.reply, next] : [step.reply, next];
  }

  const help = showExample(step);
  if (isNeeded || listener.isFresh(help)) {
    const repeat = listener.choose(REPEAT);
    return repeat ? [repeat, help] : [help];
  }
  const goOn = listener.choose(GO_ON);
  return goOn ? [goOn, next] : [next];
}

const REMINDERS: readonly Line[] = [
  ['And what about my question?', '那我刚才的问题呢？'],
  ['Now, where were we?', '我们刚才说到哪儿了？'],
];

const remind = (step: Step, listener: Listener): Line[] => {
  const line = listener.chooseFresh(REMINDERS);
  return line ? [line] : [showExample(step)];
};

export const SCENE_IS_OVER: Line = [
  "And that's the end of our scene. Well played! Now we can simply chat.",
  '我们的情景演完了，演得真好！现在可以随便聊聊。',
];
