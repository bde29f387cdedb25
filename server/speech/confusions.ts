import { wordThatSounds, type Phones } from './pronunciations';

/** Sounds that Chinese speakers of English put in place of others, or hear as the same. */
const MIX_UPS: Record<string, readonly string[]> = {
  ...{ th: ['s', 'f', 't'], dh: ['d', 'z'], v: ['w', 'f'], w: ['v'], r: ['l'], l: ['r', 'n'] },
  ...{
    n: ['l', 'ng'],
    ng: ['n'],
    z: ['s', 'dh'],
    s: ['th', 'sh', 'z'],
    sh: ['s', 'ch'],
    ch: ['sh'],
  },
  ...{ f: ['th', 'v'], d: ['dh'], t: ['th'], zh: ['sh'], jh: ['ch'], hh: ['f'], iy: ['ih'] },
  ...{ ih: ['iy'], ae: ['eh'], eh: ['ae', 'ey'], ey: ['eh'], uw: ['uh'], uh: ['uw'], ay: ['ae'] },
  ...{ ao: ['ow'], ow: ['ao', 'aa'], er: ['ah'], aw: ['ao'] },
};

export interface MixUp {
  phones: Phones;
  /** Which sound was replaced. */
  at: number;
  /** What a listener takes it for, if it is a word: "ship" said as "sheep". */
  word?: string;
}

/** Everything that comes out when one sound of a word is mixed up. */
export const mixUps = (phones: Phones): MixUp[] =>
  phones.flatMap((phone, at) =>
    (MIX_UPS[phone] ?? []).map((other) => {
      const said = phones.with(at, other);
      return { phones: said, at, word: wordThatSounds(said) };
    }),
  );
