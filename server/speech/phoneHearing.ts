import type { HeardSound } from './alignment';
import type { Phones } from './pronunciations';
import { recognize } from './recognizer';

/**
 * Sounds that learners put in place of others. The recogniser is offered every word said right and with
 * one of these; anything else it has to spell out sound by sound, which costs more the longer it is.
 */
const MIX_UPS: Record<string, readonly string[]> = {
  ...{ th: ['s', 'f', 't'], dh: ['d', 'z'], v: ['w', 'f'], w: ['v'], r: ['l', 'w'], l: ['r', 'n'] },
  ...{ n: ['l'], ng: ['n'], z: ['s'], s: ['sh', 'th'], sh: ['s'], zh: ['sh'], jh: ['ch'] },
  ...{ iy: ['ih'], ih: ['iy', 'eh'], ae: ['eh', 'aa'], eh: ['ae', 'ih'], uw: ['uh'], uh: ['uw'] },
  ...{ ao: ['ow'], ow: ['ao'], ey: ['eh'], ay: ['ae'], er: ['ah'], aw: ['ao'], hh: ['f'] },
};
const SOUNDS =
  'aa ae ah ao aw ay b ch d dh eh er ey f g hh ih iy jh k l m n ng ow oy p r s sh t th uh uw v w y z zh'.split(
    ' ',
  );
const MIX_UP_WEIGHT = 1e-4;
const SPELLED_WEIGHT = 0.02;
const COST_OF_EACH_PART = '1e-20';

/** The sounds somebody makes while reading `words`, each given with the ways to say it. */
export async function hearPhones(
  samples: Int16Array,
  words: readonly (readonly Phones[])[],
): Promise<HeardSound[]> {
  const entries = new Map<string, HeardSound[]>(
    SOUNDS.map((sound) => [`sound_${sound}`, [{ phone: sound, word: null }]]),
  );
  const places = words.map((ways, word) => {
    const offers = [`/${SPELLED_WEIGHT}/ <spelled>`];
    const offer = (phones: Phones, weight: number) => {
      const name = `w${word}_${entries.size}`;
      entries.set(
        name,
        phones.map((phone) => ({ phone, word })),
      );
      offers.push(`/${weight}/ ${name}`);
    };
    for (const phones of ways) offer(phones, 1);
    for (const phones of mixUps(ways[0]!)) offer(phones, MIX_UP_WEIGHT);
    return `[ ${offers.join(' | ')} ]`;
  });
  const spelled = SOUNDS.map((sound) => `sound_${sound}`).join(' | ');
  const heard = await recognize(samples, {
    arguments: [
      ...['-jsgf', 'reading.gram', '-dict', 'reading.dict'],
      ...['-lw', '1', '-wip', COST_OF_EACH_PART],
    ],
    files: {
      'reading.gram': `#JSGF V1.0;
grammar reading;
<spelled> = ( ${spelled} )+;
public <all> = ${places.join(' ')};
`,
      'reading.dict': [...entries].map(([name, sounds]) => `${name} ${spell(sounds)}\n`).join(''),
    },
  });
  return heard.split(' ').flatMap((name) => entries.get(name) ?? []);
}

const mixUps = (phones: Phones): Phones[] =>
  phones.flatMap((phone, at) => (MIX_UPS[phone] ?? []).map((other) => phones.with(at, other)));

const spell = (sounds: readonly HeardSound[]) =>
  sounds.map(({ phone }) => phone.toUpperCase()).join(' ');
