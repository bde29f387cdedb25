export interface Latest {
  /** Starts an attempt; every older one is over. */
  begin(): object;
  isCurrent(token: object): boolean;
  /** Ends the running attempt without starting another. */
  cancel(): void;
}

/** Tells an answer that is still wanted from one whose attempt was replaced or whose owner has gone. */
export function createLatest(): Latest {
  let current: object | null = null;
  return {
    begin: () => (current = {}),
    isCurrent: (token) => token === current,
    cancel: () => {
      current = null;
    },
  };
}
