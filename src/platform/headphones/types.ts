/**
 * Lets callers ask whether headphones are connected at that moment.
 */
export interface Headphones {
  isConnected(): Promise<boolean>;
}
