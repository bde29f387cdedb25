/** A failure of a device service, with the code that its callers decide by. */
export function deviceError(code: string, message = code): Error & { code: string } {
  return Object.assign(new Error(message), { code });
}
