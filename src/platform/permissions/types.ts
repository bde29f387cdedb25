export type PermissionKind = 'camera' | 'photos' | 'microphone';
export interface PermissionState {
  granted: boolean;
  /** False once only the settings page can change the answer. */
  canAskAgain: boolean;
  undetermined: boolean;
}
export interface Permissions {
  get(kind: PermissionKind): Promise<PermissionState>;
  ask(kind: PermissionKind): Promise<PermissionState>;
  openSettings(): Promise<void>;
}
