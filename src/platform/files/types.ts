export type FolderName = 'cache' | 'documents';
export interface FileEntry {
  name: string;
  uri: string;
  sizeBytes: number;
  modifiedAt: number;
  isFolder: boolean;
}

/**
 * The application's own files. All calls but `ready` and the readers are synchronous.
 * A uri stays valid after a restart and ends in the file's real extension.
 */
export interface Files {
  /** Must have resolved before the first other call; repeated calls are cheap. */
  ready(): Promise<void>;
  /** The uri of a path below one of the two folders; nothing is created. */
  uriOf(folder: FolderName, ...path: string[]): string;
  exists(uri: string): boolean;
  sizeOf(uri: string): number;
  list(folderUri: string): FileEntry[];
  createFolder(uri: string): void;
  /** Replaces what stands there; missing folders above are created. */
  write(uri: string, content: string | Uint8Array): void;
  append(uri: string, bytes: Uint8Array): void;
  /** Overwrites bytes in the middle of an existing file. */
  patch(uri: string, offset: number, bytes: Uint8Array): void;
  /** Replaces the target. */
  move(fromUri: string, toUri: string): void;
  /** Also removes a folder with all it holds; a missing file is no error. */
  delete(uri: string): void;
  readBytes(uri: string): Promise<Uint8Array>;
  readBase64(uri: string): Promise<string>;
  /** What a picture view, player or upload form can open; the uri itself on the phone. */
  toPlayable(uri: string): Promise<string>;
}
