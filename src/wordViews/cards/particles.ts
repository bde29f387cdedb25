export const PARTICLE_COUNT = 30;
/** Milliseconds from the press until the last star has faded. */
export const ANIMATION_DURATION = 2000;
const STAR_CHARS = ['★', '☆', '✦', '✧', '✯', '✶'] as const;

/** One star of the burst that answers "mastered". It rises from the middle of the lower edge. */
export interface StarParticle {
  id: number;
  star: string;
  startX: number;
  endY: number;
  driftX: number;
  midDriftX: number;
  /** Of the letter. */
  size: number;
  /** Degrees, and how many more over the whole burst. */
  rotation: number;
  rotationSpeed: number;
  baseOpacity: number;
  /** Which of the burst's three colours. */
  colorVariant: 0 | 1 | 2;
}

const pick = <T>(list: readonly T[]) => list[Math.floor(Math.random() * list.length)]!;
const spread = (width: number) => (Math.random() - 0.5) * width;

export const generateParticles = (width: number): StarParticle[] =>
  Array.from({ length: PARTICLE_COUNT }, (_, id) => ({
    id,
    star: pick(STAR_CHARS),
    startX: spread(width) * (0.6 + 0.4 * Math.random()),
    endY: -(220 + 380 * Math.random()),
    driftX: spread(180),
    midDriftX: spread(70),
    size: 12 + 16 * Math.random(),
    rotation: 360 * Math.random(),
    rotationSpeed: spread(540),
    baseOpacity: 0.6 + 0.4 * Math.random(),
    colorVariant: pick([0, 1, 2] as const),
  }));
