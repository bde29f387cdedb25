/*
 * Holds the grammar syllabus as constant data and derives from it what screens need: levels with
 * their units, totals, counts by difficulty and a lookup by code. The list of units is the one
 * source; a unit names its level by number, and a point belongs to the unit that contains it.
 * Everything derived is worked out once, when the module is loaded, so the data must stand above
 * the constants that read it, and a later change to the arrays would not reach the counts. Colours
 * for levels and difficulties come from the shared palette, while units carry their own.
 */
import { GRAMMAR_DIFFICULTY_COLORS, GRAMMAR_LEVEL_COLORS } from './colors';

/** What grammar there is to learn: levels hold units, units hold points. Codes are shared with the server. */

export type GrammarDifficulty = keyof typeof GRAMMAR_DIFFICULTY_COLORS;

/**
 * The smallest thing to learn. It doesn't name its unit or level, which is why the lookup by code
 * returns the unit along with the point.
 */
export interface GrammarPoint {
  /**
   * Unique among all points and units. The lookup compares it exactly, case included, and stops at
   * the first match, so a second point with the same code could never be found.
   */
  code: string;
  nameZh: string;
  nameEn: string;
  /**
   * Set for each point by itself and not derived from the level: level 2 mixes "basic" and
   * "intermediate", and level 4 mixes "intermediate" and "advanced".
   */
  difficulty: GrammarDifficulty;
}

/** A unit; its points stand in teaching order. */
export interface GrammarCategory {
  /**
   * Shares one space of codes with the points, though the lookup below searches points only and
   * finds nothing for a unit's code.
   */
  code: string;
  nameZh: string;
  nameEn: string;
  /**
   * An icon's name as a plain string, so a misspelt one passes the type check here.
   */
  icon: string;
  /** "#" and six digits: screens append an alpha. */
  color: string;
  /**
   * Must be the number of an entry in GRAMMAR_LEVELS_META, 1 to 5. The type allows any number: a
   * unit with level 6 would appear under no level, yet its points would still be counted and found
   * by code.
   */
  level: number;
  /**
   * Read-only in the type because the same array is handed out by the lookup and by the grouped
   * levels, without a copy.
   */
  points: readonly GrammarPoint[];
}

/**
 * A level without its units; GRAMMAR_LEVELS below adds them.
 */
export interface GrammarLevel {
  level: number;
  nameZh: string;
  nameEn: string;
  color: string;
  /**
   * Exactly two colours, start and end. The start is the same as the level's own colour in the
   * current palette.
   */
  gradient: readonly [string, string];
}

/**
 * Joins a level's names with its colours. The number is typed as a key of the palette, so a level
 * without colours there is a compile error rather than an undefined entry at run time.
 */
const toLevel = (
  level: keyof typeof GRAMMAR_LEVEL_COLORS,
  nameZh: string,
  nameEn: string,
): GrammarLevel => {
  // For level 2 this gives "#3B82F6" as the colour, and a gradient from there to "#2563EB".
  const { primary, gradient } = GRAMMAR_LEVEL_COLORS[level];
  return { level, nameZh, nameEn, color: primary, gradient };
};

/**
 * The order here is the order of the levels in GRAMMAR_LEVELS. The numbers must not repeat: two
 * entries with the same number would both receive the same units.
 */
export const GRAMMAR_LEVELS_META: readonly GrammarLevel[] = [
  toLevel(1, '入门基础', 'Foundations'),
  toLevel(2, '进阶表达', 'Building Up'),
  toLevel(3, '中级突破', 'Intermediate'),
  toLevel(4, '高级应用', 'Advanced'),
  toLevel(5, '高阶精通', 'Mastery'),
];

/**
 * Units stand in order of level, and within a level in the order in which they are shown by
 * GRAMMAR_LEVELS. Keep a new unit beside the others of its level, or the flattened levels no
 * longer match this list, which the test compares. The first unit of each level has the level's
 * own colour and the others have neighbouring or contrasting ones. Adding or removing a point
 * changes the total and one of the difficulty counts, which the test states as numbers.
 */
export const GRAMMAR_CATEGORIES: readonly GrammarCategory[] = [
  {
    code: 'be_verb_nouns',
    nameZh: 'be 动词与名词',
    nameEn: 'Be Verb & Nouns',
    icon: 'article',
    color: '#10B981',
    level: 1,
    points: [
      {
        code: 'be_verb',
        nameZh: 'be 动词的用法',
        nameEn: 'Be Verb (am/is/are/was/were)',
        difficulty: 'basic',
      },
      { code: 'noun_plurals', nameZh: '名词复数变化', nameEn: 'Noun Plurals', difficulty: 'basic' },
      {
        code: 'countable_uncountable',
        nameZh: '可数与不可数名词',
        nameEn: 'Countable & Uncountable Nouns',
        difficulty: 'basic',
      },
      {
        code: 'articles_a_an_the',
        nameZh: '冠词 a/an/the',
        nameEn: 'Articles: a/an/the',
        difficulty: 'basic',
      },
    ],
  },
  {
    code: 'basic_tenses',
    nameZh: '基础时态',
    nameEn: 'Basic Tenses',
    icon: 'schedule',
    color: '#0D9488',
    level: 1,
    points: [
      {
        code: 'simple_present',
        nameZh: '一般现在时',
        nameEn: 'Simple Present',
        difficulty: 'basic',
      },
      { code: 'simple_past', nameZh: '一般过去时', nameEn: 'Simple Past', difficulty: 'basic' },
      {
        code: 'present_continuous',
        nameZh: '现在进行时',
        nameEn: 'Present Continuous',
        difficulty: 'basic',
      },
      {
        code: 'simple_future',
        nameZh: '一般将来时',
        nameEn: 'Simple Future (will / be going to)',
        difficulty: 'basic',
      },
    ],
  },
  {
    code: 'describing_things',
    nameZh: '描述与修饰',
    nameEn: 'Describing Things',
    icon: 'tune',
    color: '#059669',
    level: 1,
    points: [
      {
        code: 'adjective_usage',
        nameZh: '形容词用法与位置',
        nameEn: 'Adjective Usage & Position',
        difficulty: 'basic',
      },
      {
        code: 'comparative_superlative',
        nameZh: '比较级与最高级',
        nameEn: 'Comparative & Superlative',
        difficulty: 'basic',
      },
      {
        code: 'prepositions_time',
        nameZh: '时间介词 at/on/in',
        nameEn: 'Prepositions of Time',
        difficulty: 'basic',
      },
      {
        code: 'prepositions_place',
        nameZh: '地点与方向介词',
        nameEn: 'Prepositions of Place & Direction',
        difficulty: 'basic',
      },
    ],
  },
  {
    code: 'making_sentences',
    nameZh: '造句基础',
    nameEn: 'Making Sentences',
    icon: 'format-list-numbered',
    color: '#16A34A',
    level: 1,
    points: [
      {
        code: 'basic_sentence_patterns',
        nameZh: '基本句型',
        nameEn: 'Basic Sentence Patterns (SVO/SVC/SVOO)',
        difficulty: 'basic',
      },
      {
        code: 'questions_formation',
        nameZh: '疑问句的构成',
        nameEn: 'Forming Questions',
        difficulty: 'basic',
      },
      { code: 'imperative', nameZh: '祈使句', nameEn: 'Imperative Sentences', difficulty: 'basic' },
      {
        code: 'there_be',
        nameZh: 'There be 句型',
        nameEn: 'There be Structure',
        difficulty: 'basic',
      },
    ],
  },
  {
    code: 'pronouns_determiners',
    nameZh: '代词与限定词',
    nameEn: 'Pronouns & Determiners',
    icon: 'person-outline',
    color: '#3B82F6',
    level: 2,
    points: [
      {
        code: 'personal_possessive_pronouns',
        nameZh: '人称代词与物主代词',
        nameEn: 'Personal & Possessive Pronouns',
        difficulty: 'basic',
      },
      {
        code: 'reflexive_demonstrative',
        nameZh: '反身代词与指示代词',
        nameEn: 'Reflexive & Demonstrative Pronouns',
        difficulty: 'basic',
      },
      {
        code: 'quantifiers',
        nameZh: '限定词 some/any/much/many/few/little',
        nameEn: 'Quantifiers & Determiners',
        difficulty: 'basic',
      },
      {
        code: 'it_usage',
        nameZh: 'It 的特殊用法',
        nameEn: 'Special Uses of "It"',
        difficulty: 'intermediate',
      },
    ],
  },
  {
    code: 'modal_verbs',
    nameZh: '情态动词',
    nameEn: 'Modal Verbs',
    icon: 'help-outline',
    color: '#6366F1',
    level: 2,
    points: [
      {
        code: 'can_could',
        nameZh: 'can/could 能力与许可',
        nameEn: 'can/could: Ability & Permission',
        difficulty: 'basic',
      },
      {
        code: 'must_have_to',
        nameZh: 'must/have to 必须与义务',
        nameEn: 'must/have to: Obligation',
        difficulty: 'basic',
      },
      {
        code: 'should_may_might',
        nameZh: 'should/may/might 建议与可能',
        nameEn: 'should/may/might: Advice & Possibility',
        difficulty: 'intermediate',
      },
      {
        code: 'will_would',
        nameZh: 'will/would 意愿与推测',
        nameEn: 'will/would: Willingness & Prediction',
        difficulty: 'intermediate',
      },
    ],
  },
  {
    code: 'connecting_ideas',
    nameZh: '连接与表达',
    nameEn: 'Connecting Ideas',
    icon: 'link',
    color: '#2563EB',
    level: 2,
    points: [
      {
        code: 'coordinating_conjunctions',
        nameZh: '并列连词 and/but/or/so',
        nameEn: 'Coordinating Conjunctions',
        difficulty: 'basic',
      },
      {
        code: 'subordinating_conjunctions',
        nameZh: '从属连词 because/although/if',
        nameEn: 'Subordinating Conjunctions',
        difficulty: 'intermediate',
      },
      {
        code: 'correlative_conjunctions',
        nameZh: '关联连词 not only...but also',
        nameEn: 'Correlative Conjunctions',
        difficulty: 'intermediate',
      },
      {
        code: 'adverbs',
        nameZh: '副词的分类与位置',
        nameEn: 'Adverbs: Types & Position',
        difficulty: 'intermediate',
      },
    ],
  },
  {
    code: 'more_tenses',
    nameZh: '进阶时态',
    nameEn: 'More Tenses',
    icon: 'update',
    color: '#4F46E5',
    level: 2,
    points: [
      {
        code: 'past_continuous',
        nameZh: '过去进行时',
        nameEn: 'Past Continuous',
        difficulty: 'intermediate',
      },
      {
        code: 'present_perfect',
        nameZh: '现在完成时',
        nameEn: 'Present Perfect',
        difficulty: 'intermediate',
      },
      {
        code: 'present_perfect_vs_past',
        nameZh: '现在完成时 vs 一般过去时',
        nameEn: 'Present Perfect vs Simple Past',
        difficulty: 'intermediate',
      },
      {
        code: 'past_perfect',
        nameZh: '过去完成时',
        nameEn: 'Past Perfect',
        difficulty: 'intermediate',
      },
    ],
  },
  {
    code: 'passive_voice',
    nameZh: '被动语态',
    nameEn: 'Passive Voice',
    icon: 'swap-horiz',
    color: '#8B5CF6',
    level: 3,
    points: [
      {
        code: 'passive_basic',
        nameZh: '被动语态基础',
        nameEn: 'Passive Voice Basics',
        difficulty: 'intermediate',
      },
      {
        code: 'passive_tenses',
        nameZh: '各时态的被动语态',
        nameEn: 'Passive in Different Tenses',
        difficulty: 'intermediate',
      },
      {
        code: 'have_something_done',
        nameZh: '使役结构 have/get sth done',
        nameEn: 'Causative: have/get sth done',
        difficulty: 'intermediate',
      },
    ],
  },
  {
    code: 'relative_clauses',
    nameZh: '定语从句',
    nameEn: 'Relative Clauses',
    icon: 'account-tree',
    color: '#A855F7',
    level: 3,
    points: [
      {
        code: 'relative_pronouns',
        nameZh: '关系代词 who/which/that',
        nameEn: 'Relative Pronouns: who/which/that',
        difficulty: 'intermediate',
      },
      {
        code: 'relative_adverbs',
        nameZh: '关系副词 where/when/why',
        nameEn: 'Relative Adverbs: where/when/why',
        difficulty: 'intermediate',
      },
      {
        code: 'restrictive_non_restrictive',
        nameZh: '限制性与非限制性定语从句',
        nameEn: 'Restrictive vs Non-restrictive',
        difficulty: 'advanced',
      },
      {
        code: 'subject_verb_agreement',
        nameZh: '主谓一致',
        nameEn: 'Subject-Verb Agreement',
        difficulty: 'intermediate',
      },
    ],
  },
  {
    code: 'reported_sentence_variety',
    nameZh: '转述与句式',
    nameEn: 'Reported Speech & Variety',
    icon: 'record-voice-over',
    color: '#7C3AED',
    level: 3,
    points: [
      {
        code: 'reported_speech',
        nameZh: '间接引语与转述',
        nameEn: 'Reported Speech',
        difficulty: 'intermediate',
      },
      {
        code: 'question_tags',
        nameZh: '反意疑问句',
        nameEn: 'Question Tags',
        difficulty: 'intermediate',
      },
      {
        code: 'exclamatory',
        nameZh: '感叹句',
        nameEn: 'Exclamatory Sentences',
        difficulty: 'intermediate',
      },
    ],
  },
  {
    code: 'noun_clauses',
    nameZh: '名词性从句',
    nameEn: 'Noun Clauses',
    icon: 'layers',
    color: '#9333EA',
    level: 3,
    points: [
      {
        code: 'object_clause',
        nameZh: '宾语从句',
        nameEn: 'Object Clauses',
        difficulty: 'intermediate',
      },
      {
        code: 'subject_predicative_clause',
        nameZh: '主语从句与表语从句',
        nameEn: 'Subject & Predicative Clauses',
        difficulty: 'advanced',
      },
      {
        code: 'so_neither',
        nameZh: 'so do I / neither 附和结构',
        nameEn: 'so do I / neither do I',
        difficulty: 'intermediate',
      },
    ],
  },
  {
    code: 'adverbial_clauses',
    nameZh: '状语从句',
    nameEn: 'Adverbial Clauses',
    icon: 'call-split',
    color: '#6D28D9',
    level: 3,
    points: [
      {
        code: 'adverbial_time_condition',
        nameZh: '时间与条件状语从句',
        nameEn: 'Adverbial Clauses of Time & Condition',
        difficulty: 'intermediate',
      },
      {
        code: 'adverbial_reason_result',
        nameZh: '原因与结果状语从句',
        nameEn: 'Adverbial Clauses of Reason & Result',
        difficulty: 'intermediate',
      },
      {
        code: 'adverbial_concession_purpose',
        nameZh: '让步与目的状语从句',
        nameEn: 'Adverbial Clauses of Concession & Purpose',
        difficulty: 'advanced',
      },
      {
        code: 'real_conditional',
        nameZh: '真实条件句',
        nameEn: 'Real Conditionals (Zero & First)',
        difficulty: 'intermediate',
      },
    ],
  },
  {
    code: 'infinitives_gerunds',
    nameZh: '不定式与动名词',
    nameEn: 'Infinitives & Gerunds',
    icon: 'merge-type',
    color: '#F59E0B',
    level: 4,
    points: [
      {
        code: 'infinitive_usage',
        nameZh: '不定式的用法',
        nameEn: 'Infinitive Usage',
        difficulty: 'intermediate',
      },
      {
        code: 'gerund_usage',
        nameZh: '动名词的用法',
        nameEn: 'Gerund Usage',
        difficulty: 'intermediate',
      },
      {
        code: 'gerund_vs_infinitive',
        nameZh: '动名词 vs 不定式',
        nameEn: 'Gerund vs Infinitive',
        difficulty: 'advanced',
      },
      {
        code: 'phrasal_verbs',
        nameZh: '短语动词基础',
        nameEn: 'Phrasal Verbs Basics',
        difficulty: 'intermediate',
      },
    ],
  },
  {
    code: 'participles',
    nameZh: '分词',
    nameEn: 'Participles',
    icon: 'settings-input-component',
    color: '#D97706',
    level: 4,
    points: [
      {
        code: 'present_participle',
        nameZh: '现在分词的用法',
        nameEn: 'Present Participle',
        difficulty: 'advanced',
      },
      {
        code: 'past_participle',
        nameZh: '过去分词的用法',
        nameEn: 'Past Participle',
        difficulty: 'advanced',
      },
      {
        code: 'participle_as_modifier',
        nameZh: '分词作定语与状语',
        nameEn: 'Participle as Modifier',
        difficulty: 'advanced',
      },
    ],
  },
  {
    code: 'subjunctive_mood',
    nameZh: '虚拟语气',
    nameEn: 'Subjunctive Mood',
    icon: 'lightbulb',
    color: '#EA580C',
    level: 4,
    points: [
      {
        code: 'unreal_conditional',
        nameZh: '虚拟条件句',
        nameEn: 'Unreal Conditionals (Second & Third)',
        difficulty: 'advanced',
      },
      {
        code: 'wish_if_only',
        nameZh: 'wish/if only 虚拟语气',
        nameEn: 'wish / if only',
        difficulty: 'advanced',
      },
      {
        code: 'modal_perfect',
        nameZh: '情态动词 + have done',
        nameEn: 'Modal + Have Done',
        difficulty: 'advanced',
      },
    ],
  },
  {
    code: 'practical_advanced',
    nameZh: '实用进阶',
    nameEn: 'Practical Advanced',
    icon: 'trending-up',
    color: '#DC2626',
    level: 4,
    points: [
      {
        code: 'used_to',
        nameZh: 'used to / be used to / get used to',
        nameEn: 'used to / be used to / get used to',
        difficulty: 'intermediate',
      },
      {
        code: 'future_continuous_perfect',
        nameZh: '将来进行时与完成时',
        nameEn: 'Future Continuous & Future Perfect',
        difficulty: 'advanced',
      },
      {
        code: 'perfect_continuous',
        nameZh: '完成进行时',
        nameEn: 'Perfect Continuous Tenses',
        difficulty: 'advanced',
      },
      {
        code: 'zero_article',
        nameZh: '零冠词与冠词进阶',
        nameEn: 'Zero Article & Advanced Articles',
        difficulty: 'intermediate',
      },
    ],
  },
  {
    code: 'special_structures',
    nameZh: '特殊句式',
    nameEn: 'Special Structures',
    icon: 'swap-vert',
    color: '#EF4444',
    level: 5,
    points: [
      { code: 'inversion', nameZh: '倒装句', nameEn: 'Inversion', difficulty: 'advanced' },
      {
        code: 'cleft_sentence',
        nameZh: '强调句',
        nameEn: 'Cleft Sentences (It is...that)',
        difficulty: 'advanced',
      },
      {
        code: 'comparison_structures',
        nameZh: '高级比较结构',
        nameEn: 'Advanced Comparison (as...as / the more...the more)',
        difficulty: 'advanced',
      },
    ],
  },
  {
    code: 'advanced_expression',
    nameZh: '高阶表达',
    nameEn: 'Advanced Expression',
    icon: 'auto-awesome',
    color: '#EC4899',
    level: 5,
    points: [
      {
        code: 'result_purpose_clauses',
        nameZh: '结果与目的结构',
        nameEn: 'Result & Purpose Structures',
        difficulty: 'advanced',
      },
      {
        code: 'compound_complex',
        nameZh: '并列句与复合句',
        nameEn: 'Compound & Complex Sentences',
        difficulty: 'advanced',
      },
      {
        code: 'formal_subjunctive',
        nameZh: '正式虚拟语气',
        nameEn: 'Formal Subjunctive (suggest/demand that...)',
        difficulty: 'advanced',
      },
    ],
  },
];

/**
 * Copies each level's fields and adds the units whose number matches. The filter keeps their
 * order, so level 1 gets "be_verb_nouns", "basic_tenses", "describing_things" and
 * "making_sentences", and the five levels hold 4, 4, 5, 4 and 2 units. The units are the very
 * objects of the list above, so a unit reached through a level is identical to the one returned by
 * the lookup.
 */
export const GRAMMAR_LEVELS = GRAMMAR_LEVELS_META.map((level) => ({
  ...level,
  units: GRAMMAR_CATEGORIES.filter((unit) => unit.level === level.level),
}));

/**
 * All points in one row, unit after unit; used only for counting, since the link to the unit is
 * lost here.
 */
const ALL_POINTS = GRAMMAR_CATEGORIES.flatMap(({ points }) => points);

/**
 * Counts points and not units: 16, 16, 17, 14 and 6 on the five levels make 69.
 */
export const totalGrammarPoints = ALL_POINTS.length;

/**
 * Goes through all points at each call. It is a constant and not a hoisted function, so it has to
 * stay above the record that calls it while the module loads.
 */
const countPoints = (wanted: GrammarDifficulty): number =>
  ALL_POINTS.filter(({ difficulty }) => difficulty === wanted).length;

/**
 * The record type demands an entry for every difficulty, so a new one can't be forgotten here.
 * Each point has exactly one difficulty, and therefore the three counts add up to the total: 22 +
 * 29 + 18 = 69.
 */
export const grammarPointsByDifficulty: Readonly<Record<GrammarDifficulty, number>> = {
  basic: countPoints('basic'),
  intermediate: countPoints('intermediate'),
  advanced: countPoints('advanced'),
};

/** The same in both interface languages. */
export const DIFFICULTY_LABELS: Readonly<Record<GrammarDifficulty, string>> = {
  basic: '基础',
  intermediate: '进阶',
  advanced: '高级',
};

/**
 * The same object under a shorter name. The palette file exports another DIFFICULTY_COLORS with
 * other keys and values, so mind which one is imported: "intermediate" is "#3B82F6" here and
 * "#FF9800" there.
 */
export const DIFFICULTY_COLORS = GRAMMAR_DIFFICULTY_COLORS;

/**
 * Finds a point together with the unit that holds it. An undefined code is accepted, so a caller
 * with an optional value needn't check first; it simply matches nothing. The result holds the
 * catalogue's own objects, which callers should treat as read-only.
 */
export function getGrammarPointByCode(
  code: string | undefined,
): { category: GrammarCategory; point: GrammarPoint } | undefined {
  // A plain search is enough for a list of this size: at most 69 codes are compared.
  for (const category of GRAMMAR_CATEGORIES) {
    // For "there_be" the first three units yield undefined, and the fourth, "making_sentences",
    // has it as its last point.
    const point = category.points.find((candidate) => candidate.code === code);
    // Leaves at the first match, while the unit is still at hand; the search need not go on
    // because codes are unique.
    if (point) return { category, point };
  }
  // Reached for an unknown code, an empty or undefined one, a unit's code, or one in other letter
  // case such as "There_be". Callers must handle it, as nothing is thrown.
  return undefined;
}
