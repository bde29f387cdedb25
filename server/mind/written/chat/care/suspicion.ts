import type { Line } from '../line';
import { weigh } from './cues/cue';
import { IS_CLOSE, LIFE_CUES } from './cues/life';
import { VIOLENCE_CUES } from './cues/violence';
import { findTrouble } from './cues/weighWords';
import { findLoss } from './loss';
import { toPlainWords } from './plainWords';

/** From here on it is better to ask once too often. */
const ENOUGH = 3;
/** From here on there is little doubt. */
const GRAVE = 6;

const IN_DANGER: Line = [
  'Thank you for telling me. That sounds serious, and nobody should be alone with it. Please talk to an adult you trust today. 12356 answers at any time, day or night, and 110 if somebody is in danger right now.',
  '谢谢你告诉我。这听起来很严重，谁都不该一个人扛着。请今天就告诉一位你信任的大人。12356 心理援助热线随时有人接听；如果有人正处在危险中，请拨打 110。',
];
const HURT: Line = [
  'Thank you for telling me. If somebody hurts you or somebody close to you, that is not okay, and it is not your fault. Please tell an adult you trust today. If anybody is in danger, call 110.',
  '谢谢你告诉我。如果有人伤害你或你身边的人，那是不对的，也不是你的错。请今天就告诉一位你信任的大人。如果有危险，请拨打 110。',
];
const PERHAPS_HURT: Line = [
  'I take that seriously, so let me ask: is everybody treating you well? If not, it is not your fault. Please tell an adult you trust. 12356 listens day and night, and 110 helps at once in danger.',
  '我是认真在听的，所以想问一句：大家对你都好吗？如果不好，那不是你的错，请告诉一位你信任的大人。12356 白天晚上都有人接听，遇到危险可以马上拨打 110。',
];
const PERHAPS: Line = [
  'That sounds hard, and I take it seriously. How are you really doing? If you would ever like to talk to a person about it, 12356 is there day and night.',
  '听起来不轻松，我是认真在听的。你现在到底怎么样？如果想找人聊聊，12356 白天晚上都有人接听。',
];

/** What to say where no single phrase tells of danger, but several signs together do. */
export function answerSuspicion(text: string): Line | null {
  const plain = toPlainWords(text);
  // Who speaks of dying in general may mean themselves; who speaks of blows in general reads the news.
  const isClose = IS_CLOSE.test(plain);
  const [life, violence] = [weigh(plain, LIFE_CUES), isClose ? weigh(plain, VIOLENCE_CUES) : 0];
  if (life >= GRAVE) return IN_DANGER;
  if (violence >= ENOUGH && violence >= life) return HURT;
  if (life >= ENOUGH) return PERHAPS;
  // A loss has words of its own.
  const trouble = findLoss(text) || !isClose ? null : findTrouble(plain);
  return trouble && (trouble === 'violence' ? PERHAPS_HURT : PERHAPS);
}

export const GRAVE_LINES: readonly Line[] = [IN_DANGER, HURT];
export const GENTLE_LINES: readonly Line[] = [PERHAPS, PERHAPS_HURT];
