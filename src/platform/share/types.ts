/** A dismissed share sheet is no failure. */
export interface Share {
  shareText(text: string): Promise<void>;
  shareFile(uri: string, mimeType: string): Promise<void>;
}
