export interface Album {
  id: string;
  title: string;
  count: number;
}
export interface Photo {
  id: string;
  /** In a browser shown through `files.toPlayable`, as every file is. */
  uri: string;
  width: number;
  height: number;
  creationTime: number;
}
export interface PhotoPage {
  assets: Photo[];
  hasNextPage: boolean;
  endCursor?: string;
  totalCount: number;
}
/** The device's picture library, newest first, and the camera. */
export interface Photos {
  getAlbums(): Promise<Album[]>;
  getPage(options: { albumId?: string; first: number; after?: string }): Promise<PhotoPage>;
  /** Gives the picture's location, or null when the user left the camera. */
  takePicture(): Promise<string | null>;
  /** Whether the user must hand over pictures before `getPage` can list them, as in a browser. */
  readonly needsAdding: boolean;
  /** Lets the user choose files, which belong to the library from then on; false when none came. */
  addFromDevice(): Promise<boolean>;
}
