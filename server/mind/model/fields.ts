/** One field of an answer: what the model is asked for, and how its value is read. */
export interface Field<T> {
  /**
   * Sent to the model as JSON Schema; `read` still checks the value, since not every server holds
   * the model to it.
   */
  schema: object;
  /** Throws when the value doesn't fit. */
  read(value: unknown): T;
}

/**
 * Being `never`, it can stand as the other branch of an expression of whatever type.
 */
const refuse = (expected: string): never => {
  throw new Error(`The model's answer lacks ${expected}`);
};

export const text = (description: string): Field<string> => ({
  schema: { type: 'string', description },
  read: (value) =>
    typeof value === 'string' && value.trim() !== '' ? value.trim() : refuse(description),
});

/** May be empty. */
export const note = (description: string): Field<string | null> => ({
  schema: { type: 'string', description: `${description}; "" if there is nothing to say` },
  // Never throws: a missing or wrongly typed note becomes null and doesn't spoil the record around
  // it.
  read: (value) => (typeof value === 'string' && value.trim() !== '' ? value.trim() : null),
});

export const score = (description: string): Field<number> => ({
  schema: { type: 'number', description: `${description}, from 0 (worst) to 10 (best)` },
  read: (value) => {
    const number = Number(value);
    // Number() makes 0 of null and "", which would pass for the worst score.
    if (value === null || value === '' || !Number.isFinite(number)) return refuse(description);
    // Held within the range first, then rounded to one decimal: 14 becomes 10, and 7.26 becomes
    // 7.3.
    return Math.round(Math.min(10, Math.max(0, number)) * 10) / 10;
  },
});

export const flag = (description: string): Field<boolean> => ({
  schema: { type: 'boolean', description },
  read: (value) => (typeof value === 'boolean' ? value : refuse(description)),
});

type Shape = Record<string, Field<unknown>>;
/**
 * Takes each field's type from its reader, so a shape is written once and types its own result.
 */
type ValueOf<S extends Shape> = { [Name in keyof S]: S[Name] extends Field<infer T> ? T : never };

export const record = <S extends Shape>(shape: S): Field<ValueOf<S>> => ({
  schema: {
    type: 'object',
    properties: Object.fromEntries(
      Object.entries(shape).map(([name, { schema }]) => [name, schema]),
    ),
    required: Object.keys(shape),
    additionalProperties: false,
  },
  read: (value) => {
    if (typeof value !== 'object' || value === null) return refuse('an object');
    const given = value as Record<string, unknown>;
    // One field that throws fails the whole record; names outside the shape are dropped.
    return Object.fromEntries(
      Object.entries(shape).map(([name, field]) => [name, field.read(given[name])]),
    ) as ValueOf<S>;
  },
});

/** What doesn't fit is left out. */
export const list = <T>(item: Field<T>): Field<T[]> => ({
  schema: { type: 'array', items: item.schema },
  read: (value) =>
    !Array.isArray(value)
      ? []
      : value.flatMap((it) => {
          // Each item has its own try, so a bad one costs only itself.
          try {
            return [item.read(it)];
          } catch {
            return [];
          }
        }),
});
