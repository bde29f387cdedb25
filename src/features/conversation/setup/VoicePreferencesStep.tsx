/*
 * The second step of the wizard lets the learner pick a voice of the given English variant, hear
 * it first, and turn tips on or off. Voices come from the app's stores, while the pick and the
 * switch stay in local state until the button at the end hands both to `onComplete`. The voice
 * that counts is worked out anew at each render from the stored id and the current list, so the
 * marked card and the reported settings agree.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTTS } from '@/audio';
import { AudioButton } from '@/components/AudioButton';
import { Button } from '@/components/Button';
import { Icon } from '@/components/icons/Icon';
import { ErrorView } from '@/components/states/ErrorView';
import { LoadingView } from '@/components/states/LoadingView';
import { Text } from '@/components/text';
import { Toggle } from '@/components/Toggle';
import { useI18n } from '@/i18n';
import type { ConversationConfig, EnglishVariant } from '@/navigation/records';
import { useCharacters, useVoices } from '@/stores/appSelectors';
import { type Theme, useTheme } from '@/theme';

import { OptionCard } from './OptionCard';
import { SetupSection, SetupStep } from './SetupStep';

/**
 * Picked from `ConversationConfig` so that the types of these fields follow the navigation record
 * by themselves.
 */
export type VoiceSettings = Pick<
  ConversationConfig,
  'voiceId' | 'voiceName' | 'voiceGender' | 'enableTips'
>;

interface VoicePreferencesStepProps {
  variant: EnglishVariant;
  /**
   * Read at mount alone, as the start value of a state; a later change of this prop has no effect
   * on a mounted step. The same goes for `initialEnableTips`.
   */
  initialVoiceId?: string;
  initialEnableTips?: boolean;
  /**
   * Called by the button at the end only, with the voice and the tips together. `onBack` takes no
   * arguments, so leaving that way reports nothing.
   */
  onComplete(settings: VoiceSettings): void;
  onBack(): void;
}

/** Heard from a voice that has no greeting of its own. */
const SAMPLE = "Hello! It's nice to meet you. Shall we talk?";

export function VoicePreferencesStep({
  variant,
  initialVoiceId = '',
  initialEnableTips = true,
  onComplete,
  onBack,
}: VoicePreferencesStepProps) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const styles = createStyles(theme);
  // One object serves the preview buttons of all the cards, and the id of the voice tells them
  // apart.
  const tts = useTTS();
  const { isVoicesLoaded, getVoicesByVariant, refreshVoices } = useVoices();
  // Characters are looked up by the id of a voice. Where none is found, `url` is undefined and the
  // button has only `SAMPLE` to go by; `SAMPLE` is passed along in either case.
  const { getCharacterById } = useCharacters();
  // What was passed in or tapped last, which need not be in the current list. Read `chosen` for
  // the voice that counts: with voices a and b and a stored id x, a is marked and reported, though
  // the state still says x.
  const [voiceId, setVoiceId] = useState(initialVoiceId);
  const [enableTips, setEnableTips] = useState(initialEnableTips);
  // `chosen` falls back to the first of these, so it is undefined only when the list is empty.
  const voices = getVoicesByVariant(variant);
  // A voice of the other variant, chosen before, counts as none.
  const chosen = voices.find(({ id }) => id === voiceId) ?? voices[0];
  const title = t('conversation.voice.title');

  // An empty list means two things. Before the voices are loaded it shows the loading view;
  // afterwards it shows an error with a retry inside the normal page. Voices that are already
  // there are listed even while the flag is still false. This early return has to stay below the
  // hooks, which React needs to be called in the same order at each render.
  if (!isVoicesLoaded && voices.length === 0)
    return (
      <SetupStep title={title} step={2} onBack={onBack}>
        <LoadingView message={t('common.loading')} />
      </SetupStep>
    );
  return (
    <SetupStep title={title} step={2} onBack={onBack}>
      <SetupSection
        icon="volume-up"
        title={`${t('conversation.voice.selectVoice')} (${t(`conversation.variant.${variant}.label`)})`}
      >
        {voices.length === 0 ? (
          <ErrorView message={t('words.loadFailed')} onRetry={() => void refreshVoices()} />
        ) : null}
        {voices.map(({ id, name, accent, avatar }) => (
          <OptionCard
            key={id}
            label={name}
            isSelected={id === chosen?.id}
            onPress={() => setVoiceId(id)}
          >
            <Image source={avatar} style={styles.avatar} contentFit="cover" aria-hidden />
            <View style={styles.texts}>
              <Text style={[styles.label, id === chosen?.id && styles.chosen]}>{name}</Text>
              <Text style={styles.description}>{accent}</Text>
            </View>
            <AudioButton
              tts={tts}
              id={id}
              text={SAMPLE}
              voice={id}
              url={getCharacterById(id)?.greetingAudio}
              label={`${t('conversation.voice.preview')} ${name}`}
              style={styles.preview}
            />
          </OptionCard>
        ))}
      </SetupSection>
      <SetupSection icon="school" title={t('conversation.voice.enableTips')}>
        <View style={styles.tips}>
          <Icon name="lightbulb" size={24} color={theme.colors.warning} />
          <View style={styles.texts}>
            <Text style={styles.label}>{t('conversation.voice.enableTips')}</Text>
            <Text style={styles.description}>{t('conversation.voice.enableTipsDesc')}</Text>
          </View>
          <Toggle
            value={enableTips}
            onChange={setEnableTips}
            accessibilityLabel={t('conversation.voice.enableTips')}
          />
        </View>
      </SetupSection>
      <Button
        label={t('conversation.setup.next')}
        leadsOn
        onPress={() =>
          onComplete({
            voiceId: chosen?.id ?? '',
            voiceName: chosen?.name ?? '',
            voiceGender: chosen?.gender ?? 'female',
            enableTips,
          })
        }
      />
    </SetupStep>
  );
}

/**
 * `flex: 1` on the texts takes up the free width of a row, which pushes the preview button or the
 * toggle to its end.
 */
const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    avatar: { width: 48, height: 48, borderRadius: spacing.borderRadius.base },
    texts: { flex: 1, gap: 2 },
    label: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.medium,
      color: colors.text.primary,
    },
    chosen: { color: colors.primary },
    description: { fontSize: typography.fontSize.sm, color: colors.text.secondary },
    preview: { marginRight: spacing.lg },
    tips: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing[3],
      padding: spacing.md,
      borderRadius: spacing.borderRadius.base,
      backgroundColor: colors.surface,
    },
  });
