import { NavigationContext, useFocusEffect } from '@react-navigation/native';
import { type ReactNode, use } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { type Theme, useTheme } from '@/theme';

import type { IconName } from './icons/Icon';
import { useBackListener } from './layers/useBackPress';
import { ScreenHeader } from './ScreenHeader';
import { type EmptyState, type LoaderResult, LoaderView } from './states/LoaderView';

interface FrameProps {
  /** Left out, the screen has no header: draw the back button in `top`. */
  title?: string;
  /** A pictogram before the title. */
  icon?: IconName;
  /** Of title and pictogram. */
  color?: string;
  /** Of the title, where it isn't the theme's. */
  font?: string;
  /** Controls at the right edge of the header: `HeaderButton`s, or a `Button` with look "quiet". */
  right?: ReactNode;
  /** A run that is left rather than gone back from: a cross in place of the arrow. */
  isRun?: boolean;
  /** In place of going back, also for the system's back button: ask first, or leave one's own way. */
  onBack?: () => void;
  /** A tab: its frame keeps the edges free, and there is nothing to go back to. */
  isTab?: boolean;
  /** Under the header whatever the state: a search field, filters. */
  top?: ReactNode;
  /** At the lower edge whatever the state, usually a `Button`; it stays while the content scrolls. */
  footer?: ReactNode;
  /** A page with the usual margins that scrolls. Left out for lists, which scroll by themselves. */
  scrolls?: boolean;
  /** Of the content of a page that scrolls. */
  contentStyle?: StyleProp<ViewStyle>;
}

interface PlainScreenProps extends FrameProps {
  loader?: undefined;
  empty?: undefined;
  children?: ReactNode;
}

interface LoadedScreenProps<T> extends FrameProps {
  /**
   * The result of `useFocusLoader` or `useDataLoader`, or of a query from `@/session/queries`. The screen shows
   * its loading, its failure with a retry, and a missing connection by itself.
   */
  loader: LoaderResult<T>;
  /** What stands there when nothing was found; null where there always is something. */
  empty: EmptyState<T> | null;
  /** Draws what was loaded. */
  children(data: T): ReactNode;
}

/** The frame of every screen. What lies over it, such as a `Sheet`, may stand beside or inside it. */
export function Screen<T>(props: PlainScreenProps | LoadedScreenProps<T>) {
  const {
    title,
    icon,
    color,
    right,
    isRun,
    onBack,
    isTab = false,
    top,
    footer,
    scrolls = false,
  } = props;
  const { theme } = useTheme();
  // Before the sign-in there is no navigator, and screens bring their own way back.
  const navigation = use(NavigationContext);
  const goBack = onBack ?? navigation?.goBack;
  const styles = createStyles(theme);
  const inPage = (content: ReactNode) =>
    scrolls ? (
      <ScrollView
        style={styles.fill}
        contentContainerStyle={[styles.page, props.contentStyle]}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      >
        {content}
      </ScrollView>
    ) : (
      content
    );
  return (
    <SafeAreaView style={styles.screen} edges={isTab ? [] : undefined}>
      {onBack && navigation ? <OwnWayBack onBack={onBack} /> : null}
      {title === undefined ? null : (
        <ScreenHeader
          title={title}
          icon={icon}
          color={color}
          font={props.font}
          onBack={isTab ? undefined : goBack}
          isRun={isRun}
          right={right}
        />
      )}
      {top}
      {props.loader ? (
        <LoaderView loader={props.loader} empty={props.empty}>
          {(data) => inPage(props.children(data))}
        </LoaderView>
      ) : (
        inPage(props.children)
      )}
      {footer ? <View style={styles.footer}>{footer}</View> : null}
    </SafeAreaView>
  );
}

/** Answers the system's back button while the screen is in view. */
function OwnWayBack({ onBack }: { onBack(): void }) {
  useFocusEffect(useBackListener(onBack));
  return null;
}

const createStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background.primary },
    fill: { flex: 1 },
    page: {
      paddingHorizontal: spacing.lg,
      paddingTop: spacing.sm,
      paddingBottom: spacing.xl,
      gap: spacing.md,
    },
    footer: {
      paddingHorizontal: spacing.lg,
      paddingTop: spacing.spacing[3],
      paddingBottom: spacing.md,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: colors.border.light,
    },
  });
