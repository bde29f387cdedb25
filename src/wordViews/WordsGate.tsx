/*
 * Chooses by the state in the words store between the children, an error with a retry, and a
 * loading view. It starts nothing when it mounts: preparation is asked for here only by the retry
 * or by a connection that returns after a failure. The outcome comes back through the store, which
 * is why the promise's own rejection is dropped.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';

import { ensureWordsData, wordsState } from '@/database';
import { useI18n } from '@/i18n';
import { network } from '@/platform/network/network';
import { getTrackColor, useTheme } from '@/theme';

import { ErrorView } from '@/components/states/ErrorView';
import { LoadingView } from '@/components/states/LoadingView';
import { Text } from '@/components/text';

/** The state of the words tells of a failure. */
const prepareWords = () => void ensureWordsData().catch(() => {});

/** What needs words, once they are there; until then how far they are, or that they could not be had. */
export function WordsGate({ children }: { children: ReactNode }) {
  const { t } = useI18n();
  const words = useStore(wordsState);
  const hasFailed = words.status === 'failed';
  useEffect(() => {
    // The network is listened to only while the state is failed; what onChange returns becomes the
    // effect's cleanup and ends the listening.
    if (!hasFailed) return;
    return network.onChange((isConnected) => {
      if (isConnected) prepareWords();
    });
  }, [hasFailed]);

  if (words.status === 'ready') return children;
  if (hasFailed) return <ErrorView message={t('words.prepareFailed')} onRetry={prepareWords} />;
  // A progress of null means no share is known and hides the bar, whereas 0 still draws an empty
  // one.
  return (
    <View style={styles.fill}>
      <LoadingView message={t('words.preparing')} />
      {words.progress === null ? null : <Progress share={words.progress} />}
    </View>
  );
}

function Progress({ share }: { share: number }) {
  const { colors } = useTheme().theme;
  // Rounded down, so that 0.996 shows 99 and 100 appears only when the share is full.
  const percent = Math.floor(share * 100);
  return (
    <View style={styles.progress}>
      <View
        role="progressbar"
        aria-valuenow={percent}
        style={[styles.track, { backgroundColor: getTrackColor(colors) }]}
      >
        <View style={{ width: `${percent}%`, backgroundColor: colors.primary }} />
      </View>
      <Text style={[styles.percent, { color: colors.text.secondary }]}>{`${percent}%`}</Text>
    </View>
  );
}

/**
 * The progress lies over the loading view and doesn't shift it. The filled part has no height of
 * its own: the track is a row, which stretches it to 6.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  progress: { position: 'absolute', left: 0, right: 0, top: '62%', alignItems: 'center', gap: 8 },
  track: { flexDirection: 'row', width: 200, height: 6, borderRadius: 3, overflow: 'hidden' },
  percent: { fontSize: 13, fontVariant: ['tabular-nums'] },
});
