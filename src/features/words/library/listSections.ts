import { LIBRARY_CATEGORIES } from '@/wordViews/libraries';
import type { LibraryInfo } from '@/database';

export interface LibrarySection {
  id: string;
  name: string;
  libraries: LibraryInfo[];
}

/** The offered libraries by category. What has no words on this device is left out. */
export function listSections(available: readonly LibraryInfo[]): LibrarySection[] {
  const counts = new Map(available.map(({ tag, wordCount }) => [tag, wordCount]));
  return LIBRARY_CATEGORIES.map(({ id, name, tags }) => ({
    id,
    name,
    libraries: tags
      .map((tag) => ({ tag, wordCount: counts.get(tag) ?? 0 }))
      .filter(({ wordCount }) => wordCount > 0),
  })).filter(({ libraries }) => libraries.length > 0);
}
