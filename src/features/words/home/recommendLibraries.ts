const SUITABLE: Partial<Record<string, readonly string[]>> = {
  A1: ['小学', '初中'],
  A2: ['小学', '初中'],
  B1: ['高中', '四级'],
  B2: ['四级', '六级'],
  'B2+': ['六级', '考研'],
  C1: ['六级', '考研'],
  C2: ['GRE', '托福'],
  'C2+': ['GRE', '托福'],
};
const OTHERWISE = ['四级', '六级'];
const NONE: readonly string[] = [];

/** The libraries that suit a tested level such as "B1", the best match first. */
export function recommendLibraries(level: string | undefined): readonly string[] {
  if (!level) return NONE;
  const [band = ''] = level.split(' ');
  return SUITABLE[band] ?? OTHERWISE;
}
