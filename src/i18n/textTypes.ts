import type * as chineseTranslations from './zh';

/** The Chinese tables are the list of keys and placeholders; the English ones must match them. */
type Texts = typeof chineseTranslations;
type Family = keyof Texts;

export type Language = 'zh-CN' | 'en';

/** A family's table in another language: the same keys, its own texts. */
export type SameKeys<Source> = {
  readonly [Key in keyof Source]: Source[Key] extends readonly string[]
    ? readonly string[]
    : string;
};
export type UiStringTable = { readonly [F in Family]: SameKeys<Texts[F]> };

/** Every text's address: the family, a dot, the key within the family's table. */
export type TextKey = { [F in Family]: `${F}.${keyof Texts[F] & string}` }[Family];

type TextOf<Key> = Key extends `${infer F extends Family}.${infer Rest}`
  ? Rest extends keyof Texts[F]
    ? Texts[F][Rest]
    : never
  : never;

type Placeholders<Text> = Text extends `${string}{{${infer Name}}}${infer Rest}`
  ? Name | Placeholders<Rest>
  : never;

/** The keys whose text stands alone, for tables such as `{ icon, titleKey }`. */
export type PlainTextKey = {
  [Key in TextKey]: TextOf<Key> extends readonly string[]
    ? never
    : [Placeholders<TextOf<Key>>] extends [never]
      ? Key
      : never;
}[TextKey];

type Values<Key> = [Placeholders<TextOf<Key>>] extends [never]
  ? []
  : [values: Readonly<Record<Placeholders<TextOf<Key>>, string | number>>];

/** Gives the text of a key. The values of its placeholders are asked for by the compiler. */
export type Translate = <Key extends TextKey>(
  key: Key,
  ...values: Values<Key>
) => TextOf<Key> extends readonly string[] ? readonly string[] : string;
