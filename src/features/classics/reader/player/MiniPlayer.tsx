/*
 * Shows a bar with two rows: what is being played and where, with a stop button, and below it the
 * controls with a preview of the sentence. It keeps no state of its own: position, loading and
 * pause come from player, and presses go straight back to player's methods. The chapter is needed
 * just to look up a translation.
 */
import { ActivityIndicator, View } from 'react-native';

import type { ClassicsChapter } from '@/api/classics';
import { Icon, type IconName } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { CLASSICS } from '@/data/classics';
import { useTheme } from '@/theme';

import { useBookTexts } from '../../useBookTexts';
import type { ChapterPlayer } from '../chapterPlayer';
import { createStyles } from './styles';

interface MiniPlayerProps {
  /**
   * Its methods are handed to buttons as bare functions, so they can't rely on being called with
   * player as "this".
   */
  player: ChapterPlayer;
  /**
   * Must be the chapter that player's places refer to, since they are used as indexes into its
   * paragraphs.
   */
  chapter: ClassicsChapter;
}

const { accent, ink, inkMuted } = CLASSICS;

/** Says which sentence is heard, and steers it. */
export function MiniPlayer({ player, chapter }: MiniPlayerProps) {
  const { pick } = useBookTexts();
  const styles = createStyles(useTheme().theme);
  const { track, isLoading, isPaused, canPrev, canNext } = player;
  const { currentParaIdx, currentSentIdx, currentSentCountInPara: count } = player;
  // Places count from 0 and are shown from 1: places 2 and 0 read "Para 3 · Sent 1". With no place
  // yet, both show 1.
  const [paragraph, sentence] = [(currentParaIdx ?? 0) + 1, (currentSentIdx ?? 0) + 1];
  const doing = track === 'en' ? pick('Reading', '朗读中') : pick('Explaining', '讲解中');
  const place = pick(
    `Para ${paragraph} · Sent ${sentence}/${count}`,
    `第 ${paragraph} 段 · 第 ${sentence}/${count} 句`,
  );
  // Taking 1 off again gives the list's index. The empty object keeps the destructuring from
  // throwing when there is no such paragraph.
  const { sentenceTranslations } = chapter.paragraphs[paragraph - 1] ?? {};
  // Null on the "en" track. The preview then shows the spoken sentence itself, as it does for a
  // missing or empty translation.
  const translation = track === 'ai' ? sentenceTranslations?.[sentence - 1] : null;

  // An impossible step stays in its place, disabled and faint, so the row doesn't shift.
  const step = (iconName: IconName, label: string, isPossible: boolean, go: () => void) => (
    <Tappable
      aria-label={label}
      disabled={!isPossible}
      style={[styles.control, !isPossible && styles.disabled]}
      pressedStyle={styles.pressed}
      onPress={go}
    >
      <Icon name={iconName} size={28} color={isPossible ? ink : CLASSICS.inkFaint} />
    </Tappable>
  );
  // While loading, the middle button is disabled and shows a spinner, but stop can still be
  // pressed.
  return (
    <View style={styles.player}>
      <View style={styles.row}>
        <Icon name={track === 'en' ? 'volume-up' : 'auto-awesome'} size={16} color={accent} />
        <Text numberOfLines={1} style={styles.status}>
          {`${doing} · ${place}`}
        </Text>
        <Tappable aria-label={pick('Stop', '停止')} style={styles.control} onPress={player.stop}>
          <Icon name="close" size={20} color={inkMuted} />
        </Tappable>
      </View>
      <View style={styles.row}>
        {step('skip-previous', pick('Previous sentence', '上一句'), canPrev, player.playPrev)}
        <Tappable
          aria-label={isPaused ? pick('Play', '播放') : pick('Pause', '暂停')}
          aria-busy={isLoading}
          disabled={isLoading}
          style={styles.control}
          pressedStyle={styles.pressed}
          onPress={isPaused ? player.resume : player.pause}
        >
          {isLoading ? (
            <ActivityIndicator size="small" color={accent} />
          ) : (
            <Icon name={isPaused ? 'play-arrow' : 'pause'} size={32} color={accent} />
          )}
        </Tappable>
        {step('skip-next', pick('Next sentence', '下一句'), canNext, player.playNext)}
        <Text numberOfLines={1} style={styles.preview}>
          {translation || player.currentHighlightSentence}
        </Text>
      </View>
    </View>
  );
}
