/** The statements that create a table and its indexes where they are missing; indexes map a name to its columns. */
export function table(
  name: string,
  columns: string,
  indexes: Record<string, string> = {},
  options = '',
): string[] {
  return [
    `CREATE TABLE IF NOT EXISTS ${name} (${columns}) ${options}`,
    ...Object.entries(indexes).map(
      ([index, indexed]) => `CREATE INDEX IF NOT EXISTS ${index} ON ${name} (${indexed})`,
    ),
  ];
}
