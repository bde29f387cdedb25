/*
 * Joins the session, the chosen mode and the watch over the headphones into one object for the
 * view. The mode "s2s" needs headphones, which is checked when it is chosen, again before a start,
 * and while the session runs. `pressMain` both starts and stops.
 */
import { useEffect, useState } from 'react';

import { useI18n } from '@/i18n';
import { headphones } from '@/platform/headphones/headphones';
import type { InterpretationMode } from '@/services/interpretationRecordService';
import { useTranslationSettings } from '@/stores/appSelectors';
import { toast } from '@/stores/toastStore';

import type { LanguageCode } from '../languages';
import { useHeadphones } from './useHeadphones';
import { useSimultaneousInterpretation } from './useSimultaneousInterpretation';
import { isPreset } from './voices';

export interface InterpretationViewProps {
  sourceLanguage: LanguageCode;
  targetLanguage: LanguageCode;
  onActiveChange(isActive: boolean): void;
}

/**
 * From the app's codes to those `InterpretationConfig` takes.
 */
const CODES = { 'zh-CN': 'zh', 'en-US': 'en' } as const;

export function useInterpretationView({
  sourceLanguage,
  targetLanguage,
  onActiveChange,
}: InterpretationViewProps) {
  const { t } = useI18n();
  const interpretation = useSimultaneousInterpretation();
  const { isActive, stop } = interpretation;
  const { interpretationVoice } = useTranslationSettings();
  const [mode, setMode] = useState<InterpretationMode>('s2t');
  // With no session running they are watched in either mode; during one, just for "s2s".
  const isConnected = useHeadphones(!isActive || mode === 's2s');

  useEffect(() => {
    onActiveChange(isActive);
    // The parent also hears false when the view goes in the middle of a session.
    return () => onActiveChange(false);
  }, [isActive, onActiveChange]);

  // Null means not known yet, and must not end a session.
  const isCutOff = isActive && mode === 's2s' && isConnected === false;
  useEffect(() => {
    if (!isCutOff) return;
    stop();
    toast.bottom.warning(t('translation.headphoneDisconnectedMessage'));
  }, [isCutOff, stop, t]);

  /** Out of the loudspeaker the translation would reach the microphone. */
  async function hasHeadphones() {
    // If the question fails, the last watched answer counts; null is then taken as a no.
    const answer = await headphones.isConnected().catch(() => isConnected);
    if (!answer) toast.bottom.warning(t('translation.headphoneRequiredMessage'));
    return answer;
  }

  return {
    ...interpretation,
    mode,
    lacksHeadphones: isConnected === false,
    async chooseMode(next: InterpretationMode) {
      if (isActive || (next === 's2s' && !(await hasHeadphones()))) return;
      setMode(next);
    },
    async pressMain() {
      if (isActive) return stop();
      if (mode === 's2s' && !(await hasHeadphones())) return;
      // Spreading false adds nothing, so without "s2s" and a listed voice there is no `speakerId`.
      interpretation.start({
        sourceLanguage: CODES[sourceLanguage],
        targetLanguage: CODES[targetLanguage],
        mode,
        ...(mode === 's2s' && isPreset(interpretationVoice) && { speakerId: interpretationVoice }),
      });
    },
  };
}
