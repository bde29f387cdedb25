/*
 * Draws a row of actions beside the held line, on a layer of its own that fades in. The caller
 * supplies the actions and closes the bubble; nothing is kept here between renders.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { Icon, type IconName } from '@/components/icons/Icon';
import { Layer } from '@/components/layers/Layer';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { CLASSICS } from '@/data/classics';
import { useTheme } from '@/theme';

import { createStyles } from './styles';

export interface SentenceAction {
  /**
   * Must differ within one bubble, since React tells the items apart by it.
   */
  key: string;
  iconName: IconName;
  label: string;
  onPress(): void;
}

interface SentenceBubbleProps {
  /** How far down the screen the finger was. */
  anchorY: number;
  icons: readonly SentenceAction[];
  onDismiss(): void;
}

/** Above the line, so that the finger doesn't hide it. */
const ABOVE = 22;
/**
 * The least distance from the top: a finger at 300 puts the bubble at 278, one at 70 would give 48
 * and gets 60.
 */
const HIGHEST = 60;

/** What can be done with the sentence that was held. */
export function SentenceBubble({ anchorY, icons, onDismiss }: SentenceBubbleProps) {
  const styles = createStyles(useTheme().theme);
  // The full-size Pressable comes before the menu and so lies beneath it: a tap beside the menu
  // dismisses, a tap on an item reaches the item.
  return (
    <Layer onBack={onDismiss}>
      <Animated.View entering={FadeIn.duration(150)} style={StyleSheet.absoluteFill}>
        <Pressable aria-hidden tabIndex={-1} style={StyleSheet.absoluteFill} onPress={onDismiss} />
        <View role="menu" style={[styles.bubble, { top: Math.max(anchorY - ABOVE, HIGHEST) }]}>
          {icons.map(({ key, iconName, label, onPress }) => (
            <Tappable key={key} role="menuitem" style={styles.action} onPress={onPress}>
              <Icon name={iconName} size={22} color={CLASSICS.ink} />
              <Text numberOfLines={1} style={styles.actionLabel}>
                {label}
              </Text>
            </Tappable>
          ))}
        </View>
      </Animated.View>
    </Layer>
  );
}
