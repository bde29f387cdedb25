export type FolderName = 'cache' | 'documents';
export interface FileEntry {
  name: string;
  uri: string;
  sizeBytes: number;
  modifiedAt: number;
  isFolder: boolean;
}

export interface FormPart {
  uri: string;
  /** The media type, such as "image/jpeg". */
  type: string;
  name: string;
}

/**
 * The application's own files. All calls but `ready` and the readers are synchronous.
 * A uri stays valid after a restart and ends in the file's real extension; a path without "file://"
 * means the same file.
 */
export interface Files {
  /** Must have resolved before the first other call; repeated calls are cheap. */
  ready(): Promise<void>;
  /** The uri of a path below one of the two folders; nothing is created. */
  uriOf(folder: FolderName, ...path: string[]): string;
  exists(uri: string): boolean;
  /** 0 for a missing file. */
  sizeOf(uri: string): number;
  /** What lies directly in the folder, in no particular order; nothing when it is missing. */
  list(folderUri: string): FileEntry[];
  createFolder(uri: string): void;
  /** Replaces what stands there; missing folders above are created. */
  write(uri: string, content: string | Uint8Array): void;
  /** Creates a missing file. */
  append(uri: string, bytes: Uint8Array): void;
  /** Overwrites bytes in the middle of an existing file. */
  patch(uri: string, offset: number, bytes: Uint8Array): void;
  /** Moves one file; replaces the target, missing folders above it are created. */
  move(fromUri: string, toUri: string): void;
  /** Also removes a folder with all it holds; a missing file is no error. */
  delete(uri: string): void;
  readBytes(uri: string): Promise<Uint8Array>;
  readBase64(uri: string): Promise<string>;
  /**
   * What a picture view or player can open; valid until the file changes or the page is left. Never
   * store it. Web addresses come back as they are; on the phone so does everything.
   */
  toPlayable(uri: string): Promise<string>;
  /** Adds the file to a form that is sent to the server. */
  appendTo(form: FormData, field: string, part: FormPart): Promise<void>;
}
