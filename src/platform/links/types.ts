export interface Links {
  /** Opens a web page or "mailto:" address outside the application. */
  open(address: string): Promise<void>;
  /** The address the application was opened with, or null. */
  initial(): Promise<string | null>;
}
