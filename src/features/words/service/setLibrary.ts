import { useUserStore } from '@/session';

/** Makes a library the one that the learner learns from. Screens follow at once, before it is stored. */
export async function setLibrary(tag: string): Promise<void> {
  await useUserStore.getState().setCurrentLibraryTag(tag);
}
