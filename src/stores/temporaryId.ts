let last = 0;

/** For a message that the server has not named yet: "temp_" and the time, later by a little for the next one. */
export function createTemporaryId(): string {
  last = Math.max(Date.now(), last + 1);
  return `temp_${last}`;
}
