/** What the server's details of a word may replace, once they are cached. */
export const DETAIL_COLUMNS = [
  'phonetic_us',
  'phonetic_uk',
  'audio_url_us',
  'audio_url_uk',
  'audio_ai_explanation_url',
  'meanings',
  'examples',
  'etymology',
  'collocations',
  'inflections',
  'tags',
] as const;

const overlaid = DETAIL_COLUMNS.map((column) => `COALESCE(c.${column}, w.${column}) AS ${column}`);

/** Words `w` with their cached details laid over them; a condition may follow. */
export const SELECT_FULL_WORDS = `SELECT w.id, w.word, w.pos, w.meaning_cn, w.meaning_en, w.level,
    w.bnc_coca_level, w.is_headword, w.headword_id, w.synced_at, ${overlaid.join(', ')}
  FROM words w LEFT JOIN word_details_cache c ON c.word_id = w.id`;
