import { Refusal } from './reply';

const refuse = (name: string, expected: string): never => {
  throw new Refusal(400, 'INVALID_REQUEST', `"${name}" must be ${expected}`);
};

/** The fields of a JSON object from outside. A reader refuses the request when its field doesn't fit. */
export class Fields {
  private readonly values: Record<string, unknown>;

  constructor(value: unknown) {
    this.values = typeof value === 'object' && value !== null ? { ...value } : {};
  }

  /** As it came, for records that are only kept and given back. */
  get raw(): Readonly<Record<string, unknown>> {
    return this.values;
  }

  has(name: string): boolean {
    return this.values[name] !== undefined && this.values[name] !== null;
  }

  /** A text that is not empty. */
  text(name: string): string {
    const value = this.values[name];
    return typeof value === 'string' && value.trim() !== '' ? value : refuse(name, 'a text');
  }

  optionalText(name: string): string | null {
    if (!this.has(name)) return null;
    const value = this.values[name];
    return typeof value === 'string' ? value : refuse(name, 'a text');
  }

  number(name: string): number {
    const value = this.values[name];
    return typeof value === 'number' && Number.isFinite(value) ? value : refuse(name, 'a number');
  }

  optionalNumber(name: string): number | null {
    return this.has(name) ? this.number(name) : null;
  }

  boolean(name: string): boolean {
    const value = this.values[name];
    return typeof value === 'boolean' ? value : refuse(name, 'true or false');
  }

  oneOf<T extends string>(name: string, choices: readonly T[]): T {
    const found = choices.find((choice) => choice === this.values[name]);
    return found ?? refuse(name, `one of ${choices.join(', ')}`);
  }

  texts(name: string): string[] {
    return this.array(name).map((item) =>
      typeof item === 'string' ? item : refuse(name, 'a list of texts'),
    );
  }

  list(name: string): Fields[] {
    return this.array(name).map((item) => new Fields(item));
  }

  /** The fields of an inner object; none when it is missing. */
  inner(name: string): Fields {
    return new Fields(this.values[name]);
  }

  /** An optional list; empty when it is missing. */
  optionalList(name: string): Fields[] {
    return this.has(name) ? this.list(name) : [];
  }

  private array(name: string): unknown[] {
    const value = this.values[name];
    return Array.isArray(value) ? value : refuse(name, 'a list');
  }
}
