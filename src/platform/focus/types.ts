import type { Text, View, ViewProps } from 'react-native';

type Focusable = View | Text | null;

export interface Focus {
  /** Where the screen reader goes on, and in a browser the keys as well. */
  moveTo(view: Focusable): void;
  /**
   * A layer has opened over everything: it gets the focus, unless something in it has it already, and keeps it.
   * Call the result once the layer is left and what lies below can be reached again: the focus returns there.
   */
  enterLayer(layer: Focusable): () => void;
  /** For a view whose content nobody can reach by keys or screen reader while it is covered. */
  getCoverProps(isCovered: boolean): ViewProps;
}
