import { type ReactNode, startTransition, useEffect, useState } from 'react';

/** More than a screen shows. */
const FIRST_ROWS = 12;

interface RowsProps<Item> {
  items: readonly Item[];
  renderRow(item: Item): ReactNode;
}

/** Draws a screenful at once and the rows below it right afterwards, so that a new list appears without a pause. */
export function Rows<Item>({ items, renderRow }: RowsProps<Item>) {
  const [isWhole, setIsWhole] = useState(false);
  useEffect(() => startTransition(() => setIsWhole(true)), []);
  return (isWhole ? items : items.slice(0, FIRST_ROWS)).map(renderRow);
}
