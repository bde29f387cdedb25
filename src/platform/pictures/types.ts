export interface Picture {
  uri: string;
  width: number;
  height: number;
}
export interface PictureChange {
  rotateClockwise?: 90 | 180 | 270;
  crop?: { originX: number; originY: number; width: number; height: number };
  resizeToWidth?: number;
  /** 0 to 1, of the JPEG that is written. */
  quality?: number;
}
/** Each call writes a new file, its orientation applied; with no change it just measures. */
export interface Pictures {
  change(uri: string, change?: PictureChange): Promise<Picture>;
}
