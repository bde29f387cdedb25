import Svg, { G, Path } from 'react-native-svg';

import type { Theme } from '@/theme';

import { BOSS_STARS } from '../levelRules';

import type { LevelNode } from './levelNodes';
import { getCellWidth, getDip, LEVELS_PER_ROW, type LevelRow, NODE, ROW_HEIGHT } from './pathRows';

/** The learner can go on from here. */
const isOpen = ({ status, level, progress }: LevelNode) =>
  status === 'completed' && (!level.isBoss || progress!.stars >= BOSS_STARS);

/** The middle of a level that doesn't hang lower than the row begins. */
const MIDDLE = NODE / 2;
/** So far the path swings out where it turns into the next row. */
const TURN = 46;
/** Room for that turn on each side of the row. */
const ASIDE = 24;

interface TrailProps {
  row: LevelRow;
  color: string;
  theme: Theme;
}

/** The path behind a row of levels: a line where the learner has been, dots where it leads on. */
export function Trail({ row: { nodes, isReversed, leadsDown }, color, theme }: TrailProps) {
  const cell = getCellWidth(theme);
  const getX = (place: number) => (isReversed ? LEVELS_PER_ROW - place - 0.5 : place + 0.5) * cell;
  const getY = (place: number) => MIDDLE + getDip(place);

  function getWay(place: number): string | null {
    const [x, y] = [getX(place), getY(place)];
    if (place < nodes.length - 1) {
      const [nextX, nextY] = [getX(place + 1), getY(place + 1)];
      const between = (x + nextX) / 2;
      return `M${x} ${y}C${between} ${y} ${between} ${nextY} ${nextX} ${nextY}`;
    }
    if (!leadsDown) return null;
    const turn = x + (isReversed ? -TURN : TURN);
    return `M${x} ${y}C${turn} ${y} ${turn} ${y + ROW_HEIGHT} ${x} ${y + ROW_HEIGHT}`;
  }

  return (
    <Svg
      width={LEVELS_PER_ROW * cell + 2 * ASIDE}
      height={ROW_HEIGHT + NODE}
      style={[PLACE]}
      aria-hidden
    >
      <G x={ASIDE}>
        {nodes.map((node, place) => {
          const way = getWay(place);
          if (!way) return null;
          const look = isOpen(node)
            ? { stroke: color, strokeWidth: 6 }
            : { stroke: theme.colors.border.dark, strokeWidth: 5, strokeDasharray: '0.1 11' };
          return <Path key={node.level.id} d={way} fill="none" strokeLinecap="round" {...look} />;
        })}
      </G>
    </Svg>
  );
}

const PLACE = { position: 'absolute', left: -ASIDE, top: 0, pointerEvents: 'none' } as const;
