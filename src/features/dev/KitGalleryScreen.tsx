/*
 * Lays out samples of the shared components for checking by eye, once in the light and once in the
 * dark theme, one below the other. The screen itself only keeps whether its sheet and its dialog
 * are open; the header button opens the dialog, the footer button the sheet. Each set of samples
 * has its own state and reads the theme of the nearest provider, which is what lets both themes
 * stand on one page.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTTS } from '@/audio';
import { AudioButton } from '@/components/AudioButton';
import { Button, type ButtonProps } from '@/components/Button';
import { Dialog } from '@/components/Dialog';
import { HeaderButton } from '@/components/HeaderButton';
import { Icon } from '@/components/icons/Icon';
import { IconNames } from '@/components/icons/IconNames';
import { Pager } from '@/components/lists/Pager';
import { SearchField } from '@/components/lists/SearchField';
import { StatusBadge } from '@/components/lists/StatusBadge';
import { DialogButton } from '@/components/overlays/DialogButton';
import { ListRow, RowPanel } from '@/components/ListRow';
import { BIRD_ABOVE_CARD, NextStepCard } from '@/components/NextStepCard';
import { RunEnd } from '@/components/RunEnd';
import { Screen } from '@/components/Screen';
import { Sheet } from '@/components/Sheet';
import { LoaderView } from '@/components/states/LoaderView';
import { SegmentedControl } from '@/components/states/SegmentedControl';
import { Text } from '@/components/text';
import { Toggle } from '@/components/Toggle';
import { Verdict } from '@/quiz';
import { type Theme, type ThemeMode, ThemeProvider, useTheme } from '@/theme';

/** Every shared view in both themes; with the development aids only. */
export function KitGalleryScreen() {
  // The sheet and the dialog are controlled from here: they get `isOpen` and ask to be closed
  // through `onClose`, so without these states they would not react to a press.
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const [isDialogOpen, setIsDialogOpen] = useState(false);
  const closeSheet = () => setIsSheetOpen(false);
  // Shared by `onClose` and both dialog buttons, which do nothing else.
  const closeDialog = () => setIsDialogOpen(false);
  return (
    <Screen
      title="KitGallery"
      right={<HeaderButton icon="info" label="Dialog" onPress={() => setIsDialogOpen(true)} />}
      scrolls
      contentStyle={styles.page}
      footer={<Button label="Sheet" leadsOn onPress={() => setIsSheetOpen(true)} />}
    >
      <InTheme mode="light" />
      <InTheme mode="dark" />
      <Sheet
        isOpen={isSheetOpen}
        onClose={closeSheet}
        title="A sheet"
        footer={<Button label="Close" onPress={closeSheet} />}
      >
        <Samples />
      </Sheet>
      <Dialog
        isOpen={isDialogOpen}
        onClose={closeDialog}
        closesBeside
        icon="lightbulb"
        title="A dialog"
        message="It closes at a tap beside it."
        buttons={
          <>
            <DialogButton look="secondary" label="Later" onPress={closeDialog} />
            <DialogButton label="Good" onPress={closeDialog} />
          </>
        }
      />
    </Screen>
  );
}

/**
 * Pins the theme for everything inside it. Both the setting and the effective mode are the given
 * one, and `setTheme` does nothing, so no sample can change the theme of its half or of the app.
 * The samples in the sheet aren't wrapped in this and follow the surrounding theme.
 */
function InTheme({ mode }: { mode: ThemeMode }) {
  return (
    <ThemeProvider control={{ setting: mode, effectiveMode: mode, setTheme: () => undefined }}>
      <Samples />
    </ThemeProvider>
  );
}

/**
 * The type rejects a name that isn't a look, but it doesn't notice one left out. A new look of
 * `Button` has to be added here by hand to be seen.
 */
const LOOKS: readonly NonNullable<ButtonProps['look']>[] = [
  'primary',
  'secondary',
  'quiet',
  'danger',
];
/**
 * The idle base with no data and no error. Each entry of `STATES` changes one field of it, so that
 * it shows a single case.
 */
const LOADER = { data: undefined, isLoading: false, error: null };
/**
 * In order: loading, failed, offline with nothing to show, and loaded but empty. The list is
 * fixed, so its index can serve as the key.
 */
const STATES = [
  { ...LOADER, isLoading: true },
  { ...LOADER, error: 'The server could not do it.' },
  { ...LOADER, isOffline: true },
  { ...LOADER, data: [] },
];

/**
 * Used in three places, the two themes and the sheet. Each one has its own text, tab, page and
 * toggle, so trying a control in one doesn't move its twin in another.
 */
function Samples() {
  const { theme } = useTheme();
  const tts = useTTS();
  const [text, setText] = useState('');
  const [tab, setTab] = useState(0);
  // Starts away from both ends of the 9 pages, so turning can be tried in either direction at
  // once.
  const [page, setPage] = useState(2);
  const [isOn, setIsOn] = useState(true);
  const { primary, success, warning } = theme.colors;
  const themed = createStyles(theme);
  // A plain function that is called, not a component. As a component defined in here it would be a
  // new type at each render, and React would mount its content afresh, so the search field would
  // lose its focus with each letter typed.
  const row = (content: ReactNode) => <View style={styles.row}>{content}</View>;
  return (
    <View style={themed.samples}>
      {LOOKS.map((look) => (
        <View key={look} style={styles.row}>
          <Button look={look} label={look} icon="check" style={styles.share} onPress={() => {}} />
          <Button look={look} size="small" label="small" onPress={() => {}} />
          <Button look={look} size="small" label="off" isDisabled onPress={() => {}} />
          <Button look={look} size="small" label="busy" isBusy onPress={() => {}} />
        </View>
      ))}
      {row(<SearchField text={text} placeholder="Search" onChangeText={setText} />)}
      <SegmentedControl
        segments={['One', 'Two', 'Three']}
        activeIndex={tab}
        onChange={setTab}
        theme={theme}
      />
      {row(
        <>
          <AudioButton tts={tts} id="word" text="gallery">
            <Text style={themed.text}>gallery</Text>
          </AudioButton>
          <StatusBadge text="learned" color={warning} />
          <StatusBadge text="mastered" color={success} />
          <Toggle value={isOn} onChange={setIsOn} accessibilityLabel="Toggle" />
        </>,
      )}
      <Looks />
      <Pager page={page} pageTotal={9} color={primary} onTurn={setPage} />
      {STATES.map((loader, index) => (
        <View key={index} style={styles.state}>
          <LoaderView loader={loader} empty={{ icon: 'inbox', title: 'Nothing here' }}>
            {() => null}
          </LoaderView>
        </View>
      ))}
      <View style={styles.icons}>
        {Object.entries(IconNames).map(([key, name]) => (
          <Icon key={key} name={name} />
        ))}
      </View>
    </View>
  );
}

/** What gives screens their look: the next step, rows, verdicts, ends of runs. */
function Looks() {
  // Reads the theme itself, so it follows the provider around it like `Samples` does. The empty
  // view at the top of its output keeps `BIRD_ABOVE_CARD` free for the bird over the first card;
  // the second card has `hasBird` off and needs no such gap.
  const { theme } = useTheme();
  const themed = createStyles(theme);
  // Shared by both cards. The handlers here do nothing, as only the look matters.
  const step = { label: 'Go on', onPress: () => {} };
  return (
    <>
      <View style={themed.belowBird} />
      <NextStepCard
        title="Time to review"
        text="62 words are due"
        step={step}
        link={{ label: 'Learning path', onPress: () => {} }}
      />
      <NextStepCard title="Review" figure="62" text="words" step={step} hasBird={false} />
      <RowPanel>
        <ListRow icon="map" title="A way on" text="What lies there" onPress={() => {}} />
        <ListRow icon="menu-book" title="A figure" value="7/8" />
        <ListRow
          icon="check-circle"
          title="A task"
          text="5 of 5"
          control={<Button size="small" label="Claim" onPress={() => {}} />}
        />
      </RowPanel>
      <Verdict isCorrect title="Well done" explanation="An explanation stands below." />
      <Verdict isCorrect={false} answer="explain" />
      <RunEnd
        title="Level complete!"
        stars={{ count: 2 }}
        detail="11 of 12 are right"
        reward="+69 XP"
      />
      <RunEnd title="Nothing is wrong!" figure="100%" isPerfect />
    </>
  );
}

/**
 * Holds what doesn't depend on the theme, so it is built once. The page has no side padding
 * because each set of samples brings its own, along with a background that shows where its theme
 * ends. The fixed height gives each loader state a frame of the same size.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  share: { flex: 1 },
  state: { height: 190 },
  icons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});

/**
 * Built inside `Samples` and `Looks` rather than in the screen, which stands outside the pinned
 * themes and would give both halves the same colours.
 */
const createStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    samples: { gap: spacing.md, padding: spacing.md, backgroundColor: colors.background.primary },
    text: { color: colors.text.primary },
    belowBird: { height: BIRD_ABOVE_CARD },
  });
