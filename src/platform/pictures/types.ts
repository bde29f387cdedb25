export interface Picture {
  uri: string;
  width: number;
  height: number;
}
/** Carried out in this order; the later steps see the picture as the earlier ones left it. */
export interface PictureChange {
  rotateClockwise?: 90 | 180 | 270;
  crop?: { originX: number; originY: number; width: number; height: number };
  /** The height follows in proportion. */
  resizeToWidth?: number;
  /** 0 to 1, of the JPEG that is written. */
  quality?: number;
}
/** Each call writes a new JPEG, its orientation applied: without a change that is all. */
export interface Pictures {
  change(uri: string, change?: PictureChange): Promise<Picture>;
}
