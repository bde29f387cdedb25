export interface Network {
  /** An unknown answer counts as not connected. */
  isConnected(): Promise<boolean>;
  onChange(listener: (connected: boolean) => void): () => void;
}
