const PAGE = 20;

/** The part of a list that a request with `cursor` and `limit` asks for, and the cursor of the next one. */
export function cutPage<Item>(
  all: readonly Item[],
  query: URLSearchParams,
): { items: Item[]; nextCursor: string | null } {
  const start = Number(query.get('cursor') ?? 0);
  const end = start + Number(query.get('limit') ?? PAGE);
  return { items: all.slice(start, end), nextCursor: end < all.length ? String(end) : null };
}

/** The same for a request that counts its pages from 1. */
export function cutNumberedPage<Item>(
  all: readonly Item[],
  query: URLSearchParams,
  length = PAGE,
): { items: Item[]; hasMore: boolean } {
  const page = Math.max(1, Math.floor(Number(query.get('page')) || 1));
  return {
    items: all.slice((page - 1) * length, page * length),
    hasMore: all.length > page * length,
  };
}
