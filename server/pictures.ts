/** Pictures drawn by the server itself, as SVG text, so that the content needs no files of others. */

export interface Face {
  /**
   * Fills the whole square behind the head.
   */
  back: string;
  /**
   * Also the colour of the beard and of the long hair.
   */
  hair: string;
  skin: string;
  shirt: string;
  long?: boolean;
  /**
   * Turns the mouth white as well, so that it stands out from the hair colour around it.
   */
  beard?: boolean;
  glasses?: boolean;
}

/**
 * Later shapes cover earlier ones, so the order matters: long hair comes before shirt, neck and
 * head to hang behind them, while beard, fringe and glasses come after the head.
 */
export function drawFace({ back, hair, skin, shirt, long, beard, glasses }: Face): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="240" height="240" viewBox="0 0 240 240">
<rect width="240" height="240" fill="${back}"/>
${long ? `<path d="M62 112a58 62 0 0 1 116 0v70q-58 22-116 0z" fill="${hair}"/>` : ''}
<path d="M34 240q6-58 62-64h48q56 6 62 64z" fill="${shirt}"/>
<path d="M102 150h36v30q-18 18-36 0z" fill="${skin}"/><path d="M102 160q18 16 36 0v8q-18 14-36 0z" opacity=".12"/>
<ellipse cx="120" cy="116" rx="46" ry="52" fill="${skin}"/>
${beard ? `<path d="M74 118q4 54 46 54t46-54q-6 26-20 26h-52q-14 0-20-26z" fill="${hair}"/>` : ''}
<path d="M72 112q-4-58 48-60t48 60q-8-30-34-36-30 12-50 8-8 10-12 28z" fill="${hair}"/>
<g fill="#2B2523"><circle cx="102" cy="116" r="5"/><circle cx="138" cy="116" r="5"/></g>
<path d="M104 142q16 14 32 0" fill="none" stroke="${beard ? '#fff' : '#A8442F'}" stroke-width="5" stroke-linecap="round"/>
${glasses ? '<g fill="none" stroke="#3B3634" stroke-width="4"><circle cx="101" cy="116" r="15"/><circle cx="139" cy="116" r="15"/><path d="M116 114h8"/></g>' : ''}
</svg>`;
}

/** Shapes of 400 × 300 before a sky of two colours. */
export interface Drawing {
  /** From the upper edge to the lower one. */
  back: readonly [string, string];
  /**
   * SVG markup, put in as it is after the sky and so in front of it.
   */
  shapes: string;
}

/**
 * The shapes keep to 400 × 300 units, and each unit is shown as two pixels.
 */
export const drawPicture = ({ back: [above, below], shapes }: Drawing): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="800" height="600" viewBox="0 0 400 300">
<defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="${above}"/><stop offset="1" stop-color="${below}"/></linearGradient></defs>
<rect width="400" height="300" fill="url(#sky)"/>${shapes}</svg>`;

/** A book bound in cloth: its title above a window, through which one sees into the story. */
export interface Cover {
  cloth: string;
  /** Letters and lines. */
  ink: string;
  /** Shapes of 280 × 300; the window's upper corners are round. */
  window: Drawing;
}

/**
 * In characters, spaces included.
 */
const LONGEST_LINE = 13;

/**
 * Fills each line with as many words as fit. "The Wind in the Willows" gives "The Wind in" and
 * "the Willows", as adding "the" to the first would make 15 characters. A word that is too long by
 * itself stays whole on its own line.
 */
function breakTitle(title: string): string[] {
  const lines: string[] = [];
  for (const word of title.split(' ')) {
    // For the first word there is no line yet and this text is meaningless, which is why the
    // length of lines is checked before it is used.
    const joined = `${lines.at(-1)} ${word}`;
    if (lines.length > 0 && joined.length <= LONGEST_LINE) lines[lines.length - 1] = joined;
    else lines.push(word);
  }
  return lines;
}

export function drawCover(title: string, author: string, { cloth, ink, window }: Cover): string {
  const {
    back: [above, below],
    shapes,
  } = window;
  const lines = breakTitle(title);
  // A bold letter is about 0.6 times as wide as high, and the frame leaves 300 × 160.
  const longest = Math.max(...lines.map(({ length }) => length));
  // The tightest of three limits wins. Two lines of at most 11 characters allow 44, 43.99 by width
  // and 80 by height, so the size is 43.
  const size = Math.floor(Math.min(44, 300 / 0.62 / longest, 160 / lines.length));
  // The baseline of the first line. The block is centred on y 112, and a third of the size is
  // added because letters stand on their baseline. Two lines of size 43 come to about 103 and 150.
  const top = 112 - ((lines.length - 1) * size * 1.08) / 2 + size / 3;
  // A bare ampersand would make the SVG malformed, so it is written as an entity.
  const letters = (text: string, y: number, height: number) =>
    `<text x="204" y="${Math.round(y)}" font-size="${height}">${text.replaceAll('&', '&amp;')}</text>`;
  // The window's group is moved to its place on the cover, so its shapes and the clip path count
  // from the window's own corner. The outline is drawn after them and outside the clipping, which
  // keeps its full width and covers the cut edge.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="800" height="1200" viewBox="0 0 400 600">
<defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="${above}"/><stop offset="1" stop-color="${below}"/></linearGradient>
<clipPath id="window"><path d="M0 300V140a140 140 0 0 1 280 0v160z"/></clipPath></defs>
<rect width="400" height="600" fill="${cloth}"/><path d="M0 0h14v600H0z" opacity=".16"/><path d="M14 0h3v600h-3z" fill="#fff" opacity=".14"/>
<rect x="32" y="18" width="350" height="564" rx="4" fill="none" stroke="${ink}" stroke-width="2.5"/>
<g fill="${ink}" font-family="Georgia, 'Times New Roman', serif" font-weight="bold" text-anchor="middle">${lines
    .map((line, i) => letters(line, top + i * size * 1.08, size))
    .join('')}${letters(author, 560, 20)}</g>
<g transform="translate(67 214)"><g clip-path="url(#window)"><rect width="280" height="300" fill="url(#sky)"/>${shapes}</g>
<path d="M0 300V140a140 140 0 0 1 280 0v160z" fill="none" stroke="${ink}" stroke-width="5"/></g>
</svg>`;
}
