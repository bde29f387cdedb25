export interface Log {
  info(message: string, ...details: unknown[]): void;
  warn(message: string, ...details: unknown[]): void;
  error(message: string, ...details: unknown[]): void;
}

/** A log whose lines begin with the component's name in brackets. Never hand it tokens or phone numbers. */
export function createLog(component: string): Log {
  const tag = `[${component}]`;
  return {
    info: (message, ...details) => console.log(`${tag} ${message}`, ...details),
    warn: (message, ...details) => console.warn(`${tag} ${message}`, ...details),
    error: (message, ...details) => console.error(`${tag} ${message}`, ...details),
  };
}
