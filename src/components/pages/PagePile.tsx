import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

import { clipping } from '@/platform/clipping/clipping';

import { type PagePileInputs, usePagePile } from './usePagePile';

export type PagePilePosition = Omit<
  ReturnType<typeof usePagePile>,
  'gesture' | 'pileStyle' | 'handleLayout'
>;

export interface PagePileProps extends PagePileInputs {
  /** Draws the pages, each as high as `pageHeight` and placed by its index. */
  children(position: PagePilePosition): ReactNode;
}

/** Pages above each other, one as high as the room that it's given; a swipe brings the next. */
export function PagePile({ children, ...inputs }: PagePileProps) {
  const { gesture, pileStyle, handleLayout, ...position } = usePagePile(inputs);
  return (
    <GestureHandlerRootView style={styles.window} onLayout={handleLayout}>
      <GestureDetector gesture={gesture}>
        <Animated.View style={[{ height: position.pageHeight * inputs.count }, pileStyle]}>
          {children(position)}
        </Animated.View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ window: { flex: 1, ...clipping } });
