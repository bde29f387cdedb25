export interface StoredEntry {
  /** Without a slash at either end. */
  path: string;
  sizeBytes: number;
  modifiedAt: number;
  isFolder: boolean;
}

/** Keeps the bytes behind the index. Calls are carried out in the order in which they are made. */
export interface FileStore {
  load(): Promise<StoredEntry[]>;
  /** Null when nothing is there. */
  find(path: string): Promise<StoredEntry | null>;
  createFolder(path: string): Promise<void>;
  /** Without an offset the bytes replace the whole file. Missing folders are created. The store keeps the bytes. */
  write(path: string, bytes: Uint8Array, offset?: number): Promise<void>;
  move(from: string, to: string): Promise<void>;
  remove(path: string): Promise<void>;
  read(path: string): Promise<Blob>;
}
