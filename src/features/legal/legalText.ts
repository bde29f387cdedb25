import type { Language } from '@/i18n';

/**
 * A legal text as people edit it, one block a line:
 * `# ` a section, `## ` a part of it, `- ` an item of a list, `@ ` the way to reach the operator, else a paragraph.
 */
interface LegalText {
  title: string;
  body: string;
}

/** The Chinese text is the one that binds; the other one helps to read it. */
export type LegalDocumentText = Record<Language, LegalText>;

export const LEGAL_VERSION = { version: '1.0.0', updatedAt: [2026, 12, 25] } as const;

type BlockKind = 'heading' | 'subheading' | 'paragraph' | 'item' | 'contact';

export interface Block {
  kind: BlockKind;
  text: string;
}

const MARKS: readonly [mark: string, kind: BlockKind, shown: string][] = [
  ['## ', 'subheading', ''],
  ['# ', 'heading', ''],
  ['- ', 'item', '• '],
  ['@ ', 'contact', ''],
];

export const readBlocks = (body: string): Block[] =>
  body
    .split('\n')
    .filter((line) => line !== '')
    .map((line) => {
      const found = MARKS.find(([mark]) => line.startsWith(mark));
      if (!found) return { kind: 'paragraph', text: line };
      const [mark, kind, shown] = found;
      return { kind, text: shown + line.slice(mark.length) };
    });
