import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import ReanimatedSwipeable from 'react-native-gesture-handler/ReanimatedSwipeable';

import { type Theme, useTheme } from '@/theme';

import { Tappable } from '../Tappable';
import { Text } from '../text';

const ACTION_WIDTH = 80;

interface SwipeRowProps {
  /** Of the button that a swipe to the left uncovers. */
  label: string;
  /** `close` covers the button again. */
  onAction(close: () => void): void;
  children: ReactNode;
}

/** A row that can be swiped to delete it. Offer another way as well: not everybody can swipe. */
export function SwipeRow({ label, onAction, children }: SwipeRowProps) {
  const { theme } = useTheme();
  const styles = createStyles(theme);
  return (
    <GestureHandlerRootView style={styles.root}>
      <ReanimatedSwipeable
        rightThreshold={ACTION_WIDTH / 2}
        overshootRight={false}
        renderRightActions={(_progress, _translation, { close }) => (
          <Tappable onPress={() => onAction(close)} style={styles.action}>
            <Text style={styles.label}>{label}</Text>
          </Tappable>
        )}
      >
        {children}
      </ReanimatedSwipeable>
    </GestureHandlerRootView>
  );
}

const createStyles = ({ colors, typography }: Theme) =>
  StyleSheet.create({
    root: { flex: 0 },
    action: {
      width: ACTION_WIDTH,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.error,
    },
    label: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.medium,
      color: colors.text.inverse,
    },
  });
