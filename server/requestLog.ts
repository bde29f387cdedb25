import type { UserId } from '@/ids';

export interface LoggedRequest {
  readonly method: string;
  readonly path: string;
  readonly query: Readonly<Record<string, string>>;
  /** The user whose valid token came along. */
  readonly userId: UserId | null;
  /** Without the token. */
  readonly headers: Readonly<Record<string, string | undefined>>;
  body: Readonly<Record<string, unknown>>;
  readonly at: number;
  /** Null while it is being answered, and for ever when no answer went out. */
  status: number | null;
}

const KEPT = 5000;

/** What arrived, in order; tests read it to see what the application really sent. */
export class RequestLog {
  private entries: LoggedRequest[] = [];

  constructor(private readonly enabled: boolean) {}

  add(request: LoggedRequest): void {
    if (!this.enabled) return;
    this.entries.push(request);
    if (this.entries.length > KEPT) this.entries.shift();
  }

  /** All, or those of one path ("*" at its end stands for any rest). */
  list(path = '*'): readonly LoggedRequest[] {
    return this.entries.filter((entry) =>
      path.endsWith('*') ? entry.path.startsWith(path.slice(0, -1)) : entry.path === path,
    );
  }

  clear(): void {
    this.entries = [];
  }
}
