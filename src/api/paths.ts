/** Appends segments to a path of the table, each encoded so that it stays one segment. */
export const pathOf = (endpoint: string, ...segments: (string | number)[]): string =>
  [endpoint, ...segments.map(encodeURIComponent)].join('/');

type QueryValue = string | number | boolean | null | undefined;

/** A query string in the encoding of web forms; what is missing is left out. */
export function buildQuery(values: Readonly<Record<string, QueryValue>>): string {
  const query = new URLSearchParams();
  for (const [name, value] of Object.entries(values)) {
    if (value !== undefined && value !== null) query.set(name, String(value));
  }
  const text = query.toString();
  return text && `?${text}`;
}
