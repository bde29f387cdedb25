import type { Partner, Turn } from '../../types';
import type { Line } from './line';
import { type Question, QUESTIONS, type Subject } from './questions';
import { sayAs } from './wording';

export interface Asked {
  subject: Subject;
  question: Question;
}

const ALL: readonly Asked[] = (Object.keys(QUESTIONS) as Subject[]).flatMap((subject) =>
  QUESTIONS[subject].map((question) => ({ subject, question })),
);

/** What the chat so far tells the partner. */
export class Listener {
  readonly said: readonly string[];
  readonly heard: readonly string[];
  /** The newest words of the learner. */
  readonly text: string;

  constructor(
    private readonly partner: Partner,
    turns: readonly Turn[],
  ) {
    const textsOf = (who: Turn['from']): string[] =>
      turns.filter(({ from }) => from === who).map(({ text }) => text);
    this.said = textsOf('partner');
    this.heard = textsOf('learner');
    this.text = this.heard.at(-1) ?? '';
  }

  isFresh = (line: Line): boolean => {
    const [text] = sayAs(this.partner, line);
    return !this.said.some((said) => said.includes(text));
  };

  wasJustSaid = (line: Line): boolean =>
    this.said.at(-1)?.includes(sayAs(this.partner, line)[0]) ?? false;

  /** One that wasn't said yet, beginning elsewhere each time; after all were said, one of them again. */
  choose<T extends Line>(lines: readonly T[]): T | undefined {
    return this.chooseFresh(lines) ?? lines[this.turn % lines.length];
  }

  chooseFresh = <T extends Line>(lines: readonly T[]): T | undefined => {
    const start = this.turn % Math.max(lines.length, 1);
    return [...lines.slice(start), ...lines.slice(0, start)].find(this.isFresh);
  };

  /** Each character begins elsewhere, so that two don't say the same. */
  private get turn(): number {
    const { characterId = '' } = this.partner;
    return this.said.length + characterId.length + (characterId.codePointAt(0) ?? 0);
  }

  /** What the learner is answering now. */
  get pending(): Asked | undefined {
    const last = this.said.at(-1);
    return last === undefined ? undefined : this.askedIn(last);
  }

  /** Every question so far, the newest last. */
  get asked(): Asked[] {
    return this.said.map((text) => this.askedIn(text)).filter((it) => it !== undefined);
  }

  private askedIn(text: string): Asked | undefined {
    return ALL.find(({ question }) => text.includes(sayAs(this.partner, question.ask)[0]));
  }
}
