/*
 * Draws one bottom sheet with its backdrop, handle, content and footer, and stays mounted through
 * the exit. Opening has two steps: usePassage fades the backdrop in, and the sheet rises once
 * Later reports its content as drawn. A tap on the backdrop, a drag and the layer's back action
 * just call onClose; the exit starts when the parent answers by turning isOpen false. When it has
 * finished, onGone tells the parent.
 */
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { type Theme, useTheme } from '@/theme';

import { Later } from '../Later';
import { Layer } from '../layers/Layer';
import type { SheetProps } from '../Sheet';
import { Text } from '../text';
import { usePassage } from './usePresence';
import { useSheetMotion } from './useSheetMotion';

/** A sheet from its entrance until it has left. */
export function PresentSheet({
  isOpen,
  onClose,
  onGone,
  title,
  accessibilityLabel = title,
  scrolls = true,
  isTall = false,
  footer,
  children,
}: Omit<SheetProps, 'onClosed'> & { onGone(): void }) {
  const { theme } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const motion = useSheetMotion();
  // True at first, as a new scroll view stands at offset 0. At an offset of 120 the content's drag
  // is off and a downward finger scrolls; back at 0 the same movement pulls the sheet. Offsets
  // below 0 count as the top too.
  const [isAtTop, setIsAtTop] = useState(true);
  // Stands before the effect that calls rise: effects run in their order here, so when a drawn
  // sheet is opened again, enter comes first.
  usePassage(isOpen, motion, onGone);
  // An empty sheet would rise as a strip and then jump to its height.
  const [isDrawn, setIsDrawn] = useState(false);
  // Keeps one identity over all renders for Later. Nothing sets isDrawn back to false, so a sheet
  // that is reopened while it leaves rises without waiting.
  const noteDrawn = useCallback(() => setIsDrawn(true), []);
  // useSheetMotion returns new functions on each render. As a dependency, rise would restart the
  // spring every time; the effect event calls the latest one without being a dependency.
  const rise = useEffectEvent(motion.rise);
  // Until both are true the sheet stays a window height below its place, out of sight. If it is
  // closed before its content is drawn, it never rises and just the exit plays.
  useEffect(() => {
    if (isOpen && isDrawn) rise();
  }, [isOpen, isDrawn]);
  const styles = createStyles(theme);
  // Goes to whatever is lowest: the footer if there is one, else the scrolled page. With an inset
  // of 34 and a spacing.lg of 16, say, that makes 50. Content that doesn't scroll gets the bare
  // inset.
  const end = { paddingBottom: bottom + theme.spacing.lg };
  return (
    <Layer isLeaving={!isOpen} onBack={onClose} accessibilityLabel={accessibilityLabel}>
      <GestureHandlerRootView style={styles.root}>
        <Animated.View style={[styles.backdrop, motion.backdropStyle]}>
          <Pressable
            aria-hidden
            tabIndex={-1}
            style={StyleSheet.absoluteFill}
            onPress={() => {
              // The second tap of a double tap that opened the sheet lands on the backdrop and
              // would close it again at once.
              if (!motion.isStrayTap()) onClose();
            }}
          />
        </Animated.View>
        <Animated.View style={[styles.sheet, isTall && styles.tall, motion.sheetStyle]}>
          <View style={styles.under} />
          <GestureDetector gesture={motion.createDrag(onClose)}>
            <View style={styles.top}>
              <View style={styles.handle} />
              {title ? (
                <Text style={styles.title} role="heading">
                  {title}
                </Text>
              ) : null}
            </View>
          </GestureDetector>
          {scrolls ? (
            // The content moves the sheet only from its top; a browser then leaves downward drags to us.
            <GestureDetector
              gesture={motion.createDrag(onClose).enabled(isAtTop)}
              touchAction="pan-down"
              userSelect="auto"
            >
              <ScrollView
                style={styles.content}
                contentContainerStyle={[styles.page, footer ? styles.aboveFooter : end]}
                showsVerticalScrollIndicator={false}
                keyboardShouldPersistTaps="handled"
                bounces={false}
                overScrollMode="never"
                scrollEventThrottle={16}
                onScroll={({ nativeEvent }) => setIsAtTop(nativeEvent.contentOffset.y <= 0)}
              >
                <Later onDrawn={noteDrawn}>{children}</Later>
              </ScrollView>
            </GestureDetector>
          ) : (
            <View
              style={[styles.content, isTall && styles.fill, !footer && { paddingBottom: bottom }]}
            >
              <Later onDrawn={noteDrawn}>{children}</Later>
            </View>
          )}
          {footer ? <View style={[styles.footer, end]}>{footer}</View> : null}
        </Animated.View>
      </GestureHandlerRootView>
    </Layer>
  );
}

/**
 * The content may shrink while the handle, title and footer keep their height, so long content
 * gives way within the 85 percent. A tall sheet has that height even with little content.
 */
const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    root: { flex: 1 },
    backdrop: { ...StyleSheet.absoluteFill, backgroundColor: colors.overlay },
    sheet: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      maxHeight: '85%',
      // In the dark theme no shadow sets it off.
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: colors.border.light,
      borderTopLeftRadius: spacing.borderRadius.xl,
      borderTopRightRadius: spacing.borderRadius.xl,
      backgroundColor: colors.sheet,
    },
    tall: { height: '85%' },
    /** Hides what is behind the sheet's lower edge while its spring overshoots. */
    under: {
      position: 'absolute',
      top: '100%',
      marginTop: -1, // no seam
      left: 0,
      right: 0,
      height: 80,
      backgroundColor: colors.sheet,
    },
    top: { alignItems: 'center', paddingTop: 10, paddingBottom: 14 },
    handle: { width: 36, height: 4, borderRadius: 2, backgroundColor: colors.border.medium },
    title: {
      ...typography.textStyles.sectionTitle,
      marginTop: spacing.md,
      paddingHorizontal: spacing.lg,
      textAlign: 'center',
      color: colors.text.primary,
    },
    content: { flexGrow: 0, flexShrink: 1 },
    fill: { flexGrow: 1 },
    page: { paddingHorizontal: spacing.lg, gap: spacing.md },
    aboveFooter: { paddingBottom: spacing.md },
    footer: { paddingHorizontal: spacing.lg, paddingTop: spacing.sm },
  });
