// The words asset is part of every installation, and encrypted data does not compress: so each fact stands in it once, in
// the table `entries`. The views give what the application imports.

export const ASSET_SCHEMA = [
  `CREATE TABLE asset.entries (
     id TEXT, -- NULL: the word in lower case
     word TEXT, phonetic_us TEXT, phonetic_uk TEXT, meaning_cn TEXT, level INTEGER, band INTEGER, head TEXT,
     libraries INTEGER, -- bit n: the library with row id n
     meanings TEXT,     -- [[pos, cn, en, register, number of its sentence], …]
     sentences TEXT,    -- [[en, cn], …]
     etymology TEXT,    -- [prefix, meaning, root, meaning, suffix, meaning, analysis]
     collocations TEXT, -- [[pattern, cn], …]
     forms TEXT         -- [form, …]
   )`,
  'CREATE TABLE asset.library_info (tag TEXT, word_count INTEGER)',
  `CREATE VIEW asset.word_tags AS
     SELECT coalesce(id, lower(word)) AS word_id, tag
     FROM entries JOIN library_info ON libraries >> library_info.rowid & 1`,
  `CREATE VIEW asset.words AS SELECT
     coalesce(id, lower(word)) AS id,
     word,
     phonetic_us,
     coalesce(phonetic_uk, phonetic_us) AS phonetic_uk,
     NULL AS audio_url_us,
     NULL AS audio_url_uk,
     NULL AS audio_ai_explanation_url,
     meanings ->> '$[0][0]' AS pos,
     meaning_cn,
     meanings ->> '$[0][2]' AS meaning_en,
     level,
     band AS bnc_coca_level,
     head IS NULL AS is_headword,
     coalesce(head, id, lower(word)) AS headword_id,
     (SELECT json_group_array(json_object(
        'id', coalesce(id, lower(word)) || ':' || (key + 1),
        'pos', value ->> 0,
        'meaningCn', value ->> 1,
        'meaningEn', value ->> 2,
        'exampleEn', sentences ->> ('$[' || (value ->> 4) || '][0]'),
        'exampleCn', sentences ->> ('$[' || (value ->> 4) || '][1]'),
        'orderIndex', key,
        'register', value ->> 3)) FROM json_each(meanings)) AS meanings,
     (SELECT json_group_array(json_object('en', value ->> 0, 'cn', value ->> 1))
        FROM json_each(sentences)) AS examples,
     -- the patch drops the members that are null
     iif(etymology IS NULL, NULL, json_patch('{}', json_object(
        'prefix', etymology ->> 0, 'prefixMeaning', etymology ->> 1,
        'root', etymology ->> 2, 'rootMeaning', etymology ->> 3,
        'suffix', etymology ->> 4, 'suffixMeaning', etymology ->> 5,
        'analysis', etymology ->> 6))) AS etymology,
     (SELECT json_group_array(json_object(
        'id', coalesce(id, lower(word)) || ':p' || (key + 1), 'pattern', value ->> 0, 'meaningCn', value ->> 1))
        FROM json_each(collocations)) AS collocations,
     (SELECT json_group_array(json_object('id', value, 'inflection', value, 'type', 'form'))
        FROM json_each(forms)) AS inflections,
     (SELECT json_group_array(tag) FROM library_info
        WHERE libraries >> library_info.rowid & 1) AS tags,
     0 AS synced_at,
     etymology ->> 2 AS etymology_root
   FROM entries`,
];
