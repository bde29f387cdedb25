import { twoDigits } from '@/twoDigits';

import type { ExerciseItem, ExerciseType } from './types';

/** Gives the items of a type their ids: "tr01" is the first translation. */
export const numberItems = <Type extends ExerciseType>(
  type: Type,
  prefix: string,
  contents: readonly Omit<ExerciseItem<Type>, 'type' | 'id'>[],
): readonly ExerciseItem<Type>[] =>
  contents.map(
    (content, index) =>
      ({
        type,
        id: `${prefix}${twoDigits(index + 1)}`,
        ...content,
      }) as unknown as ExerciseItem<Type>,
  );
