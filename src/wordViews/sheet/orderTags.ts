/** The library in which the learner is comes first; "全部" stands for all of them. */
export function orderTags(tags: readonly string[], currentTag?: string | null): readonly string[] {
  if (!currentTag || currentTag === '全部') return tags;
  const isCurrent = (tag: string) => tag === currentTag;
  return [...tags.filter(isCurrent), ...tags.filter((tag) => !isCurrent(tag))];
}
