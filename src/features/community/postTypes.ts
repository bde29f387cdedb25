/*
 * Defines the tabs of the feed and the types of post, with a label and a colour for each type.
 */
import type { PostType } from '@/api/community';
import type { PlainTextKey } from '@/i18n';
import type { ThemeColors } from '@/theme';

export const TAB_KEYS = ['all', 'share', 'question', 'note'] as const;
export type TabKey = (typeof TAB_KEYS)[number];

export const POST_TYPES: readonly PostType[] = ['share', 'question', 'note'];

/**
 * Record makes the compiler ask for an entry here whenever PostType gains a member. The colour is
 * a function because it depends on the theme.
 */
const LOOKS: Record<PostType, { label: PlainTextKey; color(colors: ThemeColors): string }> = {
  share: { label: 'community.typeShare', color: ({ primary }) => primary },
  question: { label: 'community.typeQuestion', color: ({ warning }) => warning },
  note: { label: 'community.typeNote', color: ({ success }) => success },
};

/** Nothing for a type that this version doesn't know. */
export const getTypeLabel = (type: string): PlainTextKey | null =>
  Object.hasOwn(LOOKS, type) ? LOOKS[type as PostType].label : null;

/**
 * An unknown type gets the secondary text colour. Object.hasOwn keeps inherited names such as
 * "toString" from being taken for a type.
 */
export const getTypeColor = (type: string, colors: ThemeColors): string =>
  Object.hasOwn(LOOKS, type) ? LOOKS[type as PostType].color(colors) : colors.text.secondary;
