/*
 * Holds the state and the actions behind the open sheet of one word. It starts from what the host
 * hands over and asks the database for the rest: missing details, an unknown favourite flag and
 * the progress, each in an effect of its own. What is shown is derived from these at each render.
 * Actions go through the user store, and the host hears of them only after they have succeeded.
 * The state belongs to a single word, so another word needs a new instance, which the key in
 * WordDetailSheet provides.
 */
import { useEffect, useRef, useState } from 'react';

import { useTTS } from '@/audio';
import {
  ensureWordDetails,
  getWordById,
  getWordProgress,
  isFavorited,
  type LocalProgress,
  type LocalWord,
  parseLocalWord,
} from '@/database';
import { useI18n } from '@/i18n';
import type { UserId, WordId } from '@/ids';
import { createLog } from '@/log';
import { useUserStore } from '@/session';
import { confirm } from '@/stores/confirmStore';

import { isAiLookupId } from '../aiLookup';
import { type Accent, preparePronunciation, pronounceWord } from '../pronounceWord';
import { getStatusColor, isSkipped as isProgressSkipped } from '../wordStatus';
import { orderTags } from './orderTags';

const log = createLog('WordDetail');

export interface WordDetailInputs {
  word: LocalWord;
  /** As the host knows it; the sheet reads it anew. */
  progress?: LocalProgress | null;
  /** The library from which the word was opened. */
  currentTag?: string | null;
  /** Left out where the host doesn't know it. */
  initialFavorited?: boolean;
  /** The sheet has left the screen. */
  onClose(): void;
  onFavoriteChange?(isFavorited: boolean): void;
  onSkipped?(wordId: WordId): void;
}

/**
 * `meanings` is still JSON text here, so an empty list is the truthy string `[]` and has to be
 * ruled out by itself.
 */
const hasMeanings = ({ meanings }: LocalWord) => !!meanings && meanings !== '[]';

/** What the open sheet of one word shows and does. Once it is removed it calls nothing any more. */
export function useWordDetailSheet({
  word: handedWord,
  progress: handedProgress,
  currentTag,
  initialFavorited,
  onFavoriteChange,
  onSkipped,
}: WordDetailInputs) {
  const { t } = useI18n();
  const tts = useTTS();
  const [isOpen, setIsOpen] = useState(true);
  const userId = useUserStore((state) => state.userId);
  const addFavorite = useUserStore((state) => state.addFavorite);
  const removeFavorite = useUserStore((state) => state.removeFavorite);
  const skipWord = useUserStore((state) => state.skipWord);
  const [detailedWord, setDetailedWord] = useState<LocalWord | null>(null);
  // Null means not known yet. It is drawn as unstarred, but lets a late answer from the database
  // see whether a toggle came first.
  const [starred, setStarred] = useState<boolean | null>(initialFavorited ?? null);
  const [isTogglingFavorite, setIsTogglingFavorite] = useState(false);
  const [showEtymology, setShowEtymology] = useState(false);
  const [showCollocations, setShowCollocations] = useState(false);

  const { id } = handedWord;
  const isAiWord = isAiLookupId(id);
  const word = detailedWord ?? handedWord;
  const { meanings, etymology, collocations, tags } = parseLocalWord(word);
  const orderedTags = orderTags(tags, currentTag);
  const progress = useProgress(id, userId, handedProgress);
  const status = progress?.status ?? 'new';
  const isSkipped = isProgressSkipped(progress);
  const isStarred = starred ?? false;

  // Tells the asynchronous actions, once they come back, whether the sheet is still mounted. It is
  // set inside the effect because React's strict mode runs cleanup and effect once more on
  // mounting.
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  // Judged by the handed word, not by the detailed one, so the arrival of details doesn't set off
  // the effect again.
  const needsDetails = !isAiWord && !hasMeanings(handedWord);
  useEffect(() => {
    if (!needsDetails) return;
    // The word is read again only after `ensureWordDetails` has finished. If either step fails,
    // the handed word stays on show.
    ensureWordDetails([id])
      .then(() => getWordById(id))
      .then(setDetailedWord)
      .catch((error: unknown) => log.warn('No details:', error));
  }, [id, needsDetails]);

  // A host that says `false` knows the answer; only `undefined` leads to a read.
  const needsFavorite = !isAiWord && initialFavorited === undefined;
  useEffect(() => {
    if (!needsFavorite) return;
    isFavorited(id, userId)
      // The learner may have been quicker.
      .then((answer) => setStarred((current) => current ?? answer))
      .catch((error: unknown) => log.warn('Favourite unknown:', error));
  }, [id, userId, needsFavorite]);

  async function handleToggleFavorite() {
    // A second tap during a toggle is dropped, as it would start from the same old `isStarred`.
    if (isTogglingFavorite || isAiWord) return;
    const toggle = isStarred ? removeFavorite : addFavorite;
    setIsTogglingFavorite(true);
    try {
      await toggle(id);
    } catch (error) {
      log.error('切换收藏失败:', error);
      setIsTogglingFavorite(false);
      return;
    }
    setIsTogglingFavorite(false);
    // `isStarred` is still the value from the render in which the tap came, so its opposite is the
    // new state even after the wait. On failure this line isn't reached and the star stays as it
    // was.
    setStarred(!isStarred);
    if (isShown.current) onFavoriteChange?.(!isStarred);
  }

  useEffect(() => preparePronunciation(tts, word, 'us'), [tts, word]);
  const isSounding = tts.isLoading || tts.isPlaying;

  // While anything sounds, a press on either accent only stops it; the next press starts the
  // accent pressed.
  function handlePlayPronunciation(accent: Accent) {
    if (isSounding) tts.stop();
    else void pronounceWord(tts, word, accent);
  }

  function handleClose() {
    tts.stop();
    setIsOpen(false);
  }

  // A failure is logged and leaves the sheet open. On success the host is told first, then the
  // sheet begins to close.
  async function markAsMastered() {
    try {
      await skipWord(id);
    } catch (error) {
      log.error('跳过失败:', error);
      return;
    }
    if (!isShown.current) return;
    onSkipped?.(id);
    handleClose();
  }

  // Skipped is asked first because a word can be both: withStatus gives a mastered word
  // `isSkipped: 1`, and such a word gets the skipped text here.
  function getStatusText(): string {
    if (isSkipped) return t('words.masteredSkipped');
    if (status === 'learned') return t('words.learningStatus');
    return status === 'mastered' ? t('words.masteredStatus') : t('words.notLearned');
  }

  return {
    isOpen,
    meanings,
    etymology,
    collocations,
    tags: orderedTags,
    status,
    statusColor: getStatusColor(status),
    statusText: getStatusText(),
    isSkipped,
    /** Nothing is offered before it is known whether it is done already. */
    canMaster: !isAiWord && progress !== undefined && status !== 'mastered' && !isSkipped,
    isAiWord,
    isStarred,
    isTogglingFavorite,
    handleToggleFavorite,
    tts,
    handlePlayPronunciation,
    showEtymology,
    setShowEtymology,
    showCollocations,
    setShowCollocations,
    handleSkipWord() {
      if (isAiWord) return;
      confirm({
        title: t('words.markMasteredTitle'),
        message: t('words.markMasteredDesc'),
        onConfirm: markAsMastered,
      });
    },
    handleClose,
  } as const;
}

/** What the learner has done with the word; undefined until it is known. */
function useProgress(
  wordId: WordId,
  userId: UserId,
  handed: LocalProgress | null | undefined,
): LocalProgress | null | undefined {
  // `handed` is only the first value; later changes come from the reads below, which
  // `progressRevision` sets off again. If nothing was handed and the read fails, this stays
  // undefined and `canMaster` stays false, whereas null counts as known and means status 'new'.
  const [progress, setProgress] = useState(handed);
  const revision = useUserStore((state) => state.progressRevision);
  useEffect(() => {
    // Each run of the effect has its own flag, so a slow answer for an earlier user or revision
    // can't overwrite a newer one.
    let isGone = false;
    getWordProgress(userId, wordId).then(
      (read) => {
        if (!isGone) setProgress(read);
      },
      (error: unknown) => log.warn('Progress unknown:', error),
    );
    return () => {
      isGone = true;
    };
  }, [wordId, userId, revision]);
  return progress;
}
