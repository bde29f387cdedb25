/*
 * Draws one of two flags from a few stroked paths in a 30 by 20 box; any code but US gets the
 * second one.
 */
import Svg, { Path, Rect } from 'react-native-svg';

import type { ENGLISH_VARIANTS } from '@/data/conversationOptions';

type FlagCode = (typeof ENGLISH_VARIANTS)[number]['flagCode'];

/**
 * Strokes 3 wide centred on y 3 cover 1.5 to 4.5; the last, on 21, shows only from 19.5 to the
 * edge at 20.
 */
const STRIPES = 'M0 3h30M0 9h30M0 15h30M0 21h30';
/**
 * Each h0 is a line of no length, which shows as a dot only thanks to the round line cap.
 */
const STARS = 'M3 3h0M7 3h0M11 3h0M5 6h0M9 6h0M3 9h0M7 9h0M11 9h0';
const DIAGONALS = 'M0 0L30 20M30 0L0 20';
const CROSS = 'M15 0v20M0 10h30';

/** The flag of a country where English is spoken, small: its stars are dots. */
export function CountryFlag({ code }: { code: FlagCode }) {
  return (
    <Svg width={30} height={20} viewBox="0 0 30 20" aria-hidden>
      {code === 'US' ? (
        <>
          <Rect width={30} height={20} fill="#FFFFFF" />
          <Path d={STRIPES} stroke="#B22234" strokeWidth={3} />
          <Rect width={14} height={12} fill="#3C3B6E" />
          <Path d={STARS} stroke="#FFFFFF" strokeWidth={1.6} strokeLinecap="round" />
        </>
      ) : (
        <>
          <Rect width={30} height={20} fill="#012169" />
          <Path d={DIAGONALS} stroke="#FFFFFF" strokeWidth={4} />
          <Path d={DIAGONALS} stroke="#C8102E" strokeWidth={1.5} />
          <Path d={CROSS} stroke="#FFFFFF" strokeWidth={6.5} />
          <Path d={CROSS} stroke="#C8102E" strokeWidth={4} />
        </>
      )}
    </Svg>
  );
}
