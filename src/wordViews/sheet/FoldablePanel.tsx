/*
 * Draws a titled panel whose body exists only while `isUnfolded` is true. It holds no state: a tap
 * calls `onToggle`, and nothing changes until the caller hands back the other flag. Folding
 * unmounts the children, so state kept inside them is lost.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Tappable } from '@/components/Tappable';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text';

import type { SectionProps } from './styles';

interface FoldablePanelProps extends SectionProps {
  emoji: string;
  title: string;
  isUnfolded: boolean;
  onToggle(): void;
  children: ReactNode;
}

/** Shows its content at a tap and hides it at the next, wherever on the panel. */
export function FoldablePanel({ theme, styles, isUnfolded, ...props }: FoldablePanelProps) {
  return (
    <Tappable aria-expanded={isUnfolded} onPress={props.onToggle} style={styles.panel}>
      <View style={styles.panelHeader}>
        <Text>{props.emoji}</Text>
        <Text style={styles.panelTitle}>{props.title}</Text>
        <Icon
          name={isUnfolded ? 'expand-less' : 'expand-more'}
          size={22}
          color={theme.colors.text.tertiary}
        />
      </View>
      {isUnfolded ? <View style={styles.panelContent}>{props.children}</View> : null}
    </Tappable>
  );
}
