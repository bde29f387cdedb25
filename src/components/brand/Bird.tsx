import type { ReactNode } from 'react';
import Svg, { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

const BODY = '#8B6CFF';
const WING = '#5B3FD6';
const INK = '#2A1B66';
const GOLD = '#FFC24B';
const PALE = '#B8A5FF';

/** Of the logo, in its own colours. */
const BODY_PATH =
  'M396 176c-10-40-46-66-88-66-50 0-88 36-94 84-8 62-48 108-128 146 34 40 84 62 136 62 92 0 158-66 158-152 0-8 0-14-2-22C386 212 398 196 396 176z';

const line = { fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

const Body = ({ eye, beak }: { eye: ReactNode; beak?: ReactNode }) => (
  <>
    <Path {...line} stroke={GOLD} strokeWidth="10" d="M226 396v52M272 390v58" />
    <Path fill={BODY} d={BODY_PATH} />
    {eye}
    {beak ?? <Path fill={GOLD} d="M394 168l52 34-58 18z" />}
  </>
);

const FoldedWing = () => (
  <>
    <Path fill={WING} d="M120 392c14-86 62-150 152-178-22 92-64 150-134 168z" />
    <Path {...line} stroke="#FFFFFF" strokeWidth="8" d="M144 378c28-56 60-98 98-132" />
  </>
);

const OpenEye = () => (
  <>
    <Circle cx="318" cy="172" r="17" fill={INK} />
    <Circle cx="324" cy="166" r="5" fill="#FFFFFF" />
  </>
);

const Branch = () => (
  <Path {...line} stroke={PALE} strokeWidth="12" d="M96 452c96-12 224-12 320 0" />
);

const MOODS = {
  /** On its branch: nothing is here yet. */
  waiting: (
    <>
      <Branch />
      <Path fill={PALE} d="M404 446c4-30 24-46 52-46 0 28-20 46-52 46z" />
      <Body eye={<OpenEye />} />
      <FoldedWing />
    </>
  ),
  /** Below a cloud: something went wrong. */
  lost: (
    <>
      <Branch />
      <G transform="rotate(8 250 400)">
        <Body eye={<Path {...line} stroke={INK} strokeWidth="10" d="M302 170c8 11 24 11 32 0" />} />
        <FoldedWing />
      </G>
      <Path
        fill={PALE}
        d="M112 150c-26 0-44-18-44-40s18-40 42-40c8-28 32-44 58-44 32 0 56 22 60 52 22 2 36 18 36 36 0 20-16 36-38 36z"
      />
      <Path
        {...line}
        stroke={BODY}
        strokeWidth="10"
        d="M112 180l-10 24M156 180l-10 24M200 180l-10 24"
      />
    </>
  ),
  /** Both wings up, a hand's breadth above the ground. */
  cheering: (
    <>
      <Ellipse cx="262" cy="470" rx="84" ry="9" fill={PALE} opacity={0.45} />
      <G transform="rotate(-8 262 300)">
        <Path {...line} stroke={GOLD} strokeWidth="10" d="M232 396l-14 38M276 392l8 40" />
        <Path fill={PALE} d="M286 250C214 214 190 136 214 44c62 36 96 96 96 190z" />
        <Path fill={BODY} d={BODY_PATH} />
        <Path {...line} stroke={INK} strokeWidth="10" d="M304 174c8-12 24-12 32 0" />
        <Path fill={GOLD} d="M391 158l60 20-56 18z" />
        <Path fill={GOLD} d="M394 202l38 20-42 8z" />
        <Path
          fill={WING}
          d="M284 318C178 300 108 226 92 112c104 16 196 78 222 160 8 28-6 50-30 46z"
        />
        <Path {...line} stroke="#FFFFFF" strokeWidth="8" d="M132 152c26 58 68 98 122 122" />
      </G>
      <Path fill={GOLD} d="M430 62l10 24 26 2-20 16 6 26-22-14-22 14 6-26-20-16 26-2z" />
      <Circle cx="120" cy="60" r="10" fill={PALE} />
      <Circle cx="470" cy="300" r="10" fill="#34D399" />
      <Circle cx="60" cy="290" r="10" fill="#FB7185" />
      <Rect
        x="330"
        y="30"
        width="18"
        height="18"
        rx="4"
        fill="#60A5FA"
        transform="rotate(20 339 39)"
      />
    </>
  ),
  /** Sits on the upper edge of what to do next; its box ends at its feet. */
  perched: (
    <>
      <Body eye={<OpenEye />} />
      <FoldedWing />
    </>
  ),
  /** With something to say. */
  talking: (
    <>
      <Branch />
      <G transform="translate(-40 0)">
        <Body eye={<OpenEye />} beak={<Path fill={GOLD} d="M392 160l56 8-40 22 34 30-54-2z" />} />
        <FoldedWing />
      </G>
      <Path
        fill={PALE}
        d="M396 30h64c22 0 38 16 38 36v30c0 20-16 36-38 36h-26l-26 26v-26h-12c-22 0-38-16-38-36V66c0-20 16-36 38-36z"
      />
      <Circle cx="396" cy="82" r="8" fill={WING} />
      <Circle cx="428" cy="82" r="8" fill={WING} />
      <Circle cx="460" cy="82" r="8" fill={WING} />
    </>
  ),
};

export type BirdMood = keyof typeof MOODS;

/** The bird of the logo, as it keeps the learner company. It is decoration: the words beside it tell the rest. */
export const Bird = ({ mood, size }: { mood: BirdMood; size: number }) => (
  <Svg
    width={size}
    height={size}
    viewBox={mood === 'perched' ? '84 98 356 356' : '0 0 512 512'}
    aria-hidden
  >
    {MOODS[mood]}
  </Svg>
);

/** In one colour, for a place among pictograms. */
export const BirdGlyph = ({ color, size }: { color: string; size: number }) => (
  <Svg width={size} height={size} viewBox="92 82 380 380" aria-hidden>
    <Path
      fill={color}
      d={`${BODY_PATH}M318 155a17 17 0 1 0 0 34 17 17 0 1 0 0-34z`}
      fillRule="evenodd"
    />
    <Path fill={color} d="M404 160l54 42-62 18z" />
  </Svg>
);
