/*
 * Collects difficulty, variant and style on one page as a local draft that starts from the
 * parent's settings. Taps on the cards change only this draft, and the Next button hands the whole
 * of it up. Since the draft starts complete, Next needs no check and is never disabled.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { CONVERSATION_STYLES, ENGLISH_VARIANTS } from '@/data/conversationOptions';
import { useI18n } from '@/i18n';
import type { ConversationStyle, DifficultyLevel, EnglishVariant } from '@/navigation/records';
import { type Theme, useTheme } from '@/theme';

import { CountryFlag } from './CountryFlag';
import { DifficultyCards } from './DifficultyCards';
import { OptionCard } from './OptionCard';
import { SetupSection, SetupStep } from './SetupStep';

/**
 * Also the shape in which the parent keeps the result and passes it back in, so reopening the step
 * shows the earlier choices.
 */
export interface LanguageSettings {
  difficulty: DifficultyLevel;
  variant: EnglishVariant;
  style: ConversationStyle;
}

interface LanguageSettingsStepProps {
  initialSettings: LanguageSettings;
  onNext(settings: LanguageSettings): void;
  /**
   * Takes no settings: leaving backwards drops whatever was changed since the step opened.
   */
  onBack(): void;
}

export function LanguageSettingsStep({
  initialSettings,
  onNext,
  onBack,
}: LanguageSettingsStepProps) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const styles = createStyles(theme);
  // The prop is read on the first render only; a later change of it would not reach a mounted
  // step.
  const [settings, setSettings] = useState(initialSettings);
  // Merges into the settings of the current render, so one field changes and the other two stay.
  // Two calls within one event would both start from the same old settings, and the second would
  // undo the first; put joint changes into a single call.
  const change = (changes: Partial<LanguageSettings>) => setSettings({ ...settings, ...changes });
  // The variant cards share one row in equal halves, while difficulty and style cards are stacked.
  // The visible label is repeated as the card's label prop because OptionCard uses that for screen
  // readers and draws only its children.
  return (
    <SetupStep title={t('conversation.language.title')} step={1} onBack={onBack}>
      <SetupSection icon="signal-cellular-alt" title={t('conversation.language.difficultyLabel')}>
        <DifficultyCards
          value={settings.difficulty}
          onChange={(difficulty) => change({ difficulty })}
        />
      </SetupSection>
      <SetupSection icon="language" title={t('conversation.language.variantLabel')}>
        <View style={styles.pair}>
          {ENGLISH_VARIANTS.map(({ value, flagCode }) => (
            <OptionCard
              key={value}
              label={t(`conversation.variant.${value}.label`)}
              isSelected={value === settings.variant}
              onPress={() => change({ variant: value })}
              style={styles.half}
            >
              <CountryFlag code={flagCode} />
              <Text style={styles.label}>{t(`conversation.variant.${value}.label`)}</Text>
            </OptionCard>
          ))}
        </View>
      </SetupSection>
      <SetupSection icon="chat" title={t('conversation.language.styleLabel')}>
        {CONVERSATION_STYLES.map(({ value, iconName }) => (
          <OptionCard
            key={value}
            label={t(`conversation.style.${value}.label`)}
            isSelected={value === settings.style}
            onPress={() => change({ style: value })}
          >
            <Icon name={iconName} size={24} color={theme.colors.primary} />
            <View style={styles.texts}>
              <Text style={styles.label}>{t(`conversation.style.${value}.label`)}</Text>
              <Text style={styles.description}>{t(`conversation.style.${value}.description`)}</Text>
            </View>
          </OptionCard>
        ))}
      </SetupSection>
      <Button label={t('conversation.setup.next')} leadsOn onPress={() => onNext(settings)} />
    </SetupStep>
  );
}

/**
 * A shrinking label lets a long variant name wrap beside the flag instead of pushing out of its
 * half.
 */
const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    pair: { flexDirection: 'row', gap: spacing.spacing[3] },
    half: { flex: 1 },
    texts: { flex: 1, gap: 2 },
    label: {
      flexShrink: 1,
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.medium,
      color: colors.text.primary,
    },
    description: { fontSize: typography.fontSize.sm, color: colors.text.secondary },
  });
