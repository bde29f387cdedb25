/**
 * Places a vocabulary size in a table of levels, and tells how far it lies into its level and
 * which level comes next. The table runs upwards without gaps: the `max` of each level is the
 * `min` of the one after it. `getVocabularyLevelInfo` finds the next level by the position of the
 * found object, so `findVocabularyLevel` must return an entry of the table itself and not a copy.
 */
export interface VocabularyLevel {
  min: number;
  /** The first size above the level. */
  max: number;
  level: string;
  description: string;
  detail: string;
}

export interface VocabularyLevelInfo {
  level: string;
  description: string;
  detail: string;
  /** 0 to 1: how far the size lies into its level. */
  progress: number;
  nextLevel: { name: string; required: number } | null;
}

const A1: VocabularyLevel = {
  min: 0,
  max: 2000,
  level: 'A1',
  description: '入门·中考',
  detail: '能理解基础日常词汇，进行简单的日常交流',
};
const C2_PLUS: VocabularyLevel = {
  min: 13000,
  max: 20000,
  level: 'C2+',
  description: '精通·母语',
  detail: '词汇量达到或接近受过高等教育的母语者水平',
};

export const VOCABULARY_LEVELS: readonly VocabularyLevel[] = [
  A1,
  {
    min: 2000,
    max: 3500,
    level: 'A2',
    description: '基础·高考',
    detail: '能理解简单的日常对话，阅读简单文章',
  },
  {
    min: 3500,
    max: 5000,
    level: 'B1',
    description: '进阶·四级',
    detail: '能阅读一般性文章，进行日常英语交流',
  },
  {
    min: 5000,
    max: 6500,
    level: 'B2',
    description: '中级·六级',
    detail: '能流畅阅读英文文章，理解大部分影视内容',
  },
  {
    min: 6500,
    max: 8000,
    level: 'B2+',
    description: '中高·雅思6',
    detail: '能阅读英文原著，进行较复杂的英语交流',
  },
  {
    min: 8000,
    max: 10000,
    level: 'C1',
    description: '高级·雅思7',
    detail: '能无障碍阅读各类英语材料',
  },
  {
    min: 10000,
    max: 13000,
    level: 'C2',
    description: '专业·专八',
    detail: '能阅读学术文献，词汇量接近受过教育的母语者',
  },
  C2_PLUS,
];

/** Every size has its level: what lies above the table belongs to the last one. */
export function findVocabularyLevel(size: number): VocabularyLevel {
  if (size >= C2_PLUS.max) return C2_PLUS;
  // A size on a border belongs to the upper level: 1999 is A1, 2000 is A2. A negative size or NaN
  // matches no entry and falls back to A1.
  return VOCABULARY_LEVELS.find(({ min, max }) => min <= size && size < max) ?? A1;
}

export function getVocabularyLevelInfo(size: number): VocabularyLevelInfo {
  const found = findVocabularyLevel(size);
  // After the last level this reads past the end of the table and gives undefined, which becomes a
  // `nextLevel` of null.
  const next = VOCABULARY_LEVELS[VOCABULARY_LEVELS.indexOf(found) + 1];
  // For 2750 in A2 the progress is (2750 - 2000) / (3500 - 2000) = 0.5. The bounds matter for
  // sizes outside the table: 25000 would give about 1.7 and -1 less than 0.
  return {
    level: found.level,
    description: found.description,
    detail: found.detail,
    progress: Math.min(Math.max((size - found.min) / (found.max - found.min), 0), 1),
    nextLevel: next ? { name: next.level, required: next.min } : null,
  };
}
