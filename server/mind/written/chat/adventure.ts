import {
  ADVENTURE_SCENES,
  type AdventureObjective,
  isAdventure,
} from '../../../content/adventures';
import { SCENARIOS } from '../../../content/scenarios';
import { says } from '../../../stories/ideas';
import type { AdventureAnswer, AdventureRequest, Partner, Turn } from '../../types';
import { isChinese } from '../language';
import type { Line } from './line';
import { Listener } from './listener';
import { answerConcern, isConcerning } from './safety';
import { findScene, type Scene, type Step } from './scenes';
import { playStep } from './scenes/play';
import { sayAs, sayInEveryWay } from './wording';

/** Who plays an adventure. Fails for a title that none is written for. */
export function findAdventurePartner(title: string): Partner {
  const played = isAdventure(title) ? ADVENTURE_SCENES[title] : undefined;
  const scene = SCENARIOS.find(({ id }) => id === played?.scenarioId);
  if (!scene) throw new Error(`No adventure is written for "${title}"`);
  return { scene, level: 'elementary', variant: 'american', style: 'casual' };
}

/** Something that the learner said, and what had been asked last. */
interface Said {
  text: string;
  asked: Step;
}

/** Words that no step takes for an answer. */
const UNSURE =
  /^(?:sorry|pardon|excuse me|what|huh|again)\W*$|\bi (?:don['’]?t|do not) (?:know|understand)\b|\b(?:can|could) you (?:please )?(?:repeat|say that|speak)\b|^please repeat\b/i;

const isAnswer = ({ text, asked }: Said): boolean =>
  !isChinese(text) && !UNSURE.test(text) && asked.hears.test(text);

function listen({ steps }: Scene, turns: readonly Turn[]): Said[] {
  let asked = steps[0]!;
  const heard: Said[] = [];
  for (const { from, text } of turns)
    if (from === 'learner') heard.push({ text, asked });
    else
      asked =
        steps.find(({ say }) => sayInEveryWay(say).some((line) => text.includes(line))) ?? asked;
  return heard;
}

interface Goal extends AdventureObjective {
  place: number;
  asks: Step;
}

function isReached({ told, answered, asks }: Goal, said: Said): boolean {
  const text = said.text.replace(/[\s.!]+$/, '');
  if (says(text, ['', told])) return true;
  return said.asked === asks && (answered ? says(text, ['', answered]) : isAnswer(said));
}

/**
 * Plays the written scene towards the objectives: what was told unasked isn't asked any more, and an objective that
 * was passed over comes up again. Only what the learner says reaches one.
 */
export function playWrittenAdventure({ title, turns }: AdventureRequest): AdventureAnswer {
  const partner = findAdventurePartner(title);
  const scene = findScene(partner)!;
  const written = ADVENTURE_SCENES[title]!;
  const goals = written.objectives.map((objective, place): Goal => ({
    ...objective,
    place,
    asks: scene.steps[objective.step]!,
  }));
  const listener = new Listener(partner, turns);
  // Words that call for help are no part of the game.
  const heard = listen(scene, turns).filter(({ text }) => !isConcerning(text));
  const reached = goals.filter((goal) => heard.some((said) => isReached(goal, said)));
  const answer = (lines: readonly Line[]): AdventureAnswer => ({
    text: lines.map((line) => sayAs(partner, line)[0]).join(' '),
    reached: reached.map(({ place }) => place),
  });
  const concern = answerConcern(listener.text, listener.isFresh);
  if (concern) return answer([concern]);

  const { asked } = heard.at(-1) ?? { asked: scene.steps[0]! };
  const next = chooseNext({ scene, goals, reached, asked, listener });
  const goal = goals.find(({ asks }) => asks === asked);
  const isAnswered = goal
    ? reached.includes(goal)
    : heard.some((said) => said.asked === asked && isAnswer(said));
  const earlier = heard.slice(0, -1);
  const news = reached.find((it) => !earlier.some((said) => isReached(it, said)));
  return answer(
    playStep(
      {
        scene,
        step: isAnswered || !news ? asked : news.asks,
        isAnswered: isAnswered || news !== undefined,
        next: next?.say ?? written.end ?? scene.end,
        isNeeded: next === asked,
        style: partner.style,
      },
      listener,
    ),
  );
}

interface Progress {
  scene: Scene;
  goals: readonly Goal[];
  reached: readonly Goal[];
  asked: Step;
  listener: Listener;
}

/** What to ask after this; nothing once every objective is reached. */
function chooseNext({ scene, goals, reached, asked, listener }: Progress): Step | undefined {
  if (reached.length === goals.length) return undefined;
  const isOpen = (step: Step): boolean => {
    const goal = goals.find(({ asks }) => asks === step);
    return goal ? !reached.includes(goal) : !step.isHard && listener.isFresh(step.say);
  };
  const steps = scene.steps.slice(0, Math.max(...goals.map(({ step }) => step)) + 1);
  const at = steps.indexOf(asked);
  // What was passed over comes last.
  return [...steps.slice(at + 1), ...steps.slice(0, at + 1)].find(isOpen);
}
