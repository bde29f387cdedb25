import type { HeardSound } from './alignment';
import { mixUps } from './confusions';
import { SOUNDS, type Phones } from './pronunciations';
import { recognize } from './recognizer';

const MIX_UP_WEIGHT = 1e-4;
const SPELLED_WEIGHT = 0.02;
const COST_OF_EACH_PART = '1e-20';

/**
 * The sounds somebody makes while reading `words`, each given with the ways to say it. The recogniser is
 * offered every word said right and with one sound mixed up; anything else it has to spell out sound by
 * sound, which costs more the longer it is. `twins` are other things that may be said for any word.
 */
export async function hearPhones(
  samples: Int16Array,
  words: readonly (readonly Phones[])[],
  twins: readonly Phones[] = [],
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
    for (const phones of [...twins, ...mixUps(ways[0]!).map((mixUp) => mixUp.phones)])
      offer(phones, MIX_UP_WEIGHT);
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

const spell = (sounds: readonly HeardSound[]) =>
  sounds.map(({ phone }) => phone.toUpperCase()).join(' ');
