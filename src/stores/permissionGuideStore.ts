import { create } from 'zustand';

export type PermissionType = 'camera' | 'mediaLibrary' | 'microphone';

interface PermissionGuideState {
  visible: boolean;
  permissionType: PermissionType | null;
  resolve: ((allowed: boolean) => void) | null;
  /** Explains why a permission is needed; resolves to whether the user wants to go on. */
  showGuide(type: PermissionType): Promise<boolean>;
  confirm(): void;
  cancel(): void;
}

const HIDDEN = { visible: false, permissionType: null, resolve: null };

export const usePermissionGuideStore = create<PermissionGuideState>()((set, get) => {
  const settle = (allowed: boolean) => {
    const { resolve } = get();
    set(HIDDEN);
    resolve?.(allowed);
  };
  return {
    ...HIDDEN,
    showGuide(type) {
      // Only one guide can be answered: whoever asked before it is told no.
      get().resolve?.(false);
      return new Promise((resolve) => set({ visible: true, permissionType: type, resolve }));
    },
    confirm: () => settle(true),
    cancel: () => settle(false),
  };
});
