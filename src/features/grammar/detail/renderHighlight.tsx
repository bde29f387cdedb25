import type { ReactNode } from 'react';
import type { TextStyle } from 'react-native';

import { Text } from '@/components/text';

/** A sentence, for a `Text`, in which the first occurrence of the stretch is marked, whatever its letter case. */
export function renderHighlight(
  sentence: string,
  highlight: string | undefined,
  style: TextStyle,
): ReactNode {
  const start = highlight ? sentence.toLowerCase().indexOf(highlight.toLowerCase()) : -1;
  if (!highlight || start < 0) return sentence;
  const end = start + highlight.length;
  return (
    <>
      {sentence.slice(0, start)}
      <Text style={style}>{sentence.slice(start, end)}</Text>
      {sentence.slice(end)}
    </>
  );
}
