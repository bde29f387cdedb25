/** The room that the application has, in density-independent units. */
export interface WindowSize {
  width: number;
  height: number;
}
