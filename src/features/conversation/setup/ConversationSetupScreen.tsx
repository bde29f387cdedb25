/*
 * Walks through three steps held in local state, not in separate routes, and gathers each step's
 * result until the last one can build the config. Each step reports only when it is completed, and
 * the config then goes to the loading screen.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { FREE_CONVERSATION_SCENARIO_ID } from '@/data/conversationOptions';
import type { ConversationConfig } from '@/navigation/records';
import type { AppNavigation } from '@/navigation/types';

import { type LanguageSettings, LanguageSettingsStep } from './LanguageSettingsStep';
import { ModeSelectionStep } from './ModeSelectionStep';
import type { ModeChoice } from './modeChoice';
import { VoicePreferencesStep, type VoiceSettings } from './VoicePreferencesStep';

/**
 * Flattens the three results into one record. A free talk is stored as predefined with a reserved
 * scenario id, a predefined one carries its scenario, and a custom one leaves selectedScenario
 * undefined and adds role and description. Spreading false adds no keys, so the custom fields are
 * absent otherwise.
 */
function toConfig(
  { variant, style, difficulty }: LanguageSettings,
  voice: VoiceSettings,
  choice: ModeChoice,
): ConversationConfig {
  const isFree = choice.mode === 'free';
  return {
    mode: choice.mode,
    difficulty,
    englishVariant: variant,
    conversationStyle: style,
    ...voice,
    scenarioType: isFree ? 'predefined' : choice.scenarioType,
    selectedScenario: isFree
      ? { id: FREE_CONVERSATION_SCENARIO_ID }
      : choice.scenarioType === 'predefined'
        ? choice.scenario
        : undefined,
    ...(!isFree &&
      choice.scenarioType === 'custom' && {
        customRole: choice.aiRole,
        customScenario: choice.scenarioDesc,
      }),
  };
}

/** Three steps to a conversation: which English, whose voice, and what about. */
export function ConversationSetupScreen() {
  const navigation = useNavigation<AppNavigation>();
  const [step, setStep] = useState(1);
  const [language, setLanguage] = useState<LanguageSettings>({
    difficulty: 'cet4',
    variant: 'american',
    style: 'casual',
  });
  const [voice, setVoice] = useState<VoiceSettings | null>(null);
  // The completed language and voice settings stay in state, so an earlier step reopens with them.
  const handleBack = () => (step === 1 ? navigation.goBack() : setStep(step - 1));

  function handleLanguageSettings(settings: LanguageSettings) {
    setLanguage(settings);
    setStep(2);
  }
  function handleVoiceSettings(settings: VoiceSettings) {
    setVoice(settings);
    setStep(3);
  }

  if (step === 1)
    return (
      <LanguageSettingsStep
        initialSettings={language}
        onBack={handleBack}
        onNext={handleLanguageSettings}
      />
    );
  // Step 3 is reached only after a voice is set; the extra test lets the compiler treat voice as
  // non-null below.
  if (step === 2 || !voice)
    return (
      <VoicePreferencesStep
        variant={language.variant}
        initialVoiceId={voice?.voiceId}
        initialEnableTips={voice?.enableTips}
        onBack={handleBack}
        onComplete={handleVoiceSettings}
      />
    );
  // Replacing the route takes the setup off the stack, so going back from loading does not return
  // here.
  return (
    <ModeSelectionStep
      onBack={handleBack}
      onNext={(choice) =>
        navigation.replace('ConversationLoading', { config: toConfig(language, voice, choice) })
      }
    />
  );
}
