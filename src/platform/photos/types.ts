export interface Album {
  id: string;
  title: string;
  count: number;
}
export interface Photo {
  id: string;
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
  /** In a browser: lets the user add files to what `getPage` lists. On the phone: nothing. */
  addFromDevice(): Promise<boolean>;
}
