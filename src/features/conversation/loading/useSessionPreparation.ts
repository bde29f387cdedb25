/*
 * Runs the preparation of a conversation once per mounted screen and reports it as state and
 * animated values. The effect starts createConversation, whose stages move the progress bar;
 * success replaces this screen with the chat, failure shows an error and then goes back. Leaving
 * the screen closes the run: the flag tells createConversation to stop, and the cleanup cancels a
 * pending navigation. The changing messages and the icon's motion run on their own, independent of
 * the real progress.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import {
  type SharedValue,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
  Easing,
} from 'react-native-reanimated';

import { getLocalizedText } from '@/chat/labels';
import type { IconName } from '@/components/icons/Icon';
import { type Language, useI18n } from '@/i18n';
import { createLog } from '@/log';
import type { ConversationConfig } from '@/navigation/records';
import type { AppScreens } from '@/navigation/screens';
import type { AppNavigation } from '@/navigation/types';
import { useCurrentUser } from '@/session';

import { createConversation, type LoadingStage } from './createConversation';

const log = createLog('ConversationLoading');

/** What the learner reads while waiting, in turn. */
export const loadingMessageKeys = [
  { key: 'settingUpScene', emoji: '🎬', icon: 'camera-alt' },
  { key: 'trainingActor', emoji: '🎭', icon: 'psychology' },
  { key: 'readingScript', emoji: '📚', icon: 'book' },
  { key: 'adjustingLights', emoji: '🎨', icon: 'lightbulb' },
  { key: 'buildingStage', emoji: '🎪', icon: 'school' },
  { key: 'tuningSpeakers', emoji: '🎵', icon: 'volume-up' },
  { key: 'applyingMakeup', emoji: '👔', icon: 'person' },
  { key: 'connectingSet', emoji: '📱', icon: 'refresh' },
  { key: 'castingMagic', emoji: '🌟', icon: 'star' },
  { key: 'startingEngine', emoji: '🚀', icon: 'play-arrow' },
] as const satisfies readonly { key: string; emoji: string; icon: IconName }[];

const MESSAGE_MS = 1500;
const TURN_MS = 2000;
const PULSE_MS = 800;
const OPEN_CHAT_MS = 800;
const GO_BACK_MS = 5000;
const LONGEST_TITLE = 30;

/**
 * Each stage moves the bar towards its share in the given time and then rests there until the next
 * one. So it reaches 40% within 1000 ms, waits for the prompt, goes on to 80%, and is filled just
 * after success.
 */
const STAGES = { prepare: { share: 0.4, ms: 1000 }, create: { share: 0.8, ms: 500 } } as const;

function getScenarioTitle(
  { selectedScenario, customScenario }: ConversationConfig,
  language: Language,
) {
  const title = getLocalizedText(selectedScenario?.title, language);
  if (title || !customScenario) return title;
  // The limit counts the kept characters, not the dots: 30 characters stay whole, while 31 become
  // the first 30 plus '...'.
  return customScenario.length > LONGEST_TITLE
    ? `${customScenario.slice(0, LONGEST_TITLE)}...`
    : customScenario;
}

/** Makes the conversation that the wizard has set up, and goes on to it. */
export function useSessionPreparation() {
  const { t, effectiveLanguage } = useI18n();
  const navigation = useNavigation<AppNavigation>();
  const config = useRoute<RouteProp<AppScreens, 'ConversationLoading'>>().params?.config;
  const user = useCurrentUser();
  const userId = user?.id;
  const [loadingStage, setLoadingStage] = useState<LoadingStage>('prepare');
  const [isComplete, setIsComplete] = useState(false);
  const [errorInfo, setErrorInfo] = useState<{ title: string; message: string } | null>(null);
  const progress = useSharedValue(0);

  useEffect(() => {
    // A missing config and a missing user end alike: nothing is requested and the screen goes back
    // at once.
    if (!config || !userId) {
      log.error('ConversationLoadingScreen: Missing config in route params');
      navigation.goBack();
      return;
    }
    // These two belong to this one run of the effect. The callbacks and the cleanup share them, so
    // leaving the screen is noticed even in the middle of a request.
    let isOpen = true;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const prepare = async () => {
      const chat = await createConversation({
        config,
        userId,
        language: effectiveLanguage,
        t,
        mayGoOn: () => isOpen,
        onStage(stage) {
          setLoadingStage(stage);
          progress.set(withTiming(STAGES[stage].share, { duration: STAGES[stage].ms }));
        },
      });
      // Null means that the learner has left, so neither state nor navigation may follow.
      if (!chat) return;
      progress.set(withTiming(1, { duration: 300 }));
      setIsComplete(true);
      // The short delay lets the full bar and the success notice be seen. Using replace takes the
      // loading screen out of the history, so going back from the chat doesn't start another
      // preparation.
      timer = setTimeout(() => navigation.replace('ConversationChat', chat), OPEN_CHAT_MS);
    };
    prepare().catch((error: unknown) => {
      // An error that arrives after leaving is dropped; otherwise its timer would later send the
      // learner back from some other screen.
      if (!isOpen) return;
      // The error's own message is preferred, and the general text serves when it is empty or when
      // something other than an Error was thrown.
      setErrorInfo({
        title: t('conversation.loading.createFailed'),
        message:
          (error instanceof Error && error.message) ||
          t('conversation.loading.createFailedMessage'),
      });
      timer = setTimeout(() => navigation.goBack(), GO_BACK_MS);
    });
    return () => {
      isOpen = false;
      // Success and failure store their timer in the same variable, and one run ends in just one
      // of them, so a single call cancels either.
      clearTimeout(timer);
    };
    // One conversation for each opening, whatever changes meanwhile.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  return {
    t,
    config,
    loadingStage,
    isComplete,
    errorInfo,
    progress,
    scenarioTitle: config ? getScenarioTitle(config, effectiveLanguage) : '',
    currentMessageIndex: useMessageIndex(),
    ...useIconMotion(),
  };
}

function useMessageIndex(): number {
  const [currentMessageIndex, setCurrentMessageIndex] = useState(0);
  useEffect(() => {
    // The remainder brings the index from 9 back to 0. Ten messages of 1500 ms make a round of 15
    // seconds.
    const timer = setInterval(
      () => setCurrentMessageIndex((index) => (index + 1) % loadingMessageKeys.length),
      MESSAGE_MS,
    );
    return () => clearInterval(timer);
  }, []);
  return currentMessageIndex;
}

/** Turns in degrees, and a factor of the size, both without end. */
function useIconMotion(): { spin: SharedValue<number>; scaleValue: SharedValue<number> } {
  const spin = useSharedValue(0);
  const scaleValue = useSharedValue(1);
  useEffect(() => {
    // A repeat starts again from 0, which looks the same as 360 degrees, and linear easing keeps
    // the speed even across that jump. The -1 means without end.
    spin.set(withRepeat(withTiming(360, { duration: TURN_MS, easing: Easing.linear }), -1));
    // The sequence grows to 1.1 and returns to 1, so each round of 1600 ms ends where the next
    // begins and no jump is seen.
    scaleValue.set(
      withRepeat(
        withSequence(
          withTiming(1.1, { duration: PULSE_MS }),
          withTiming(1, { duration: PULSE_MS }),
        ),
        -1,
      ),
    );
  }, [spin, scaleValue]);
  return { spin, scaleValue };
}
