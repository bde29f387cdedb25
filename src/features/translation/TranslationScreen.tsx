/*
 * Holds text and voice translation on one tab and live interpretation on the other, under a shared
 * header. The translator hook supplies the languages to both tabs and everything else to the
 * first. InterpretationView reports through onActiveChange whether it is running, and while it is,
 * the screen locks the languages, the tabs and the way out.
 */
import { usePreventRemove } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChatInput } from '@/chat';
import { HeaderButton } from '@/components/HeaderButton';
import { Screen } from '@/components/Screen';
import { SegmentedControl } from '@/components/states/SegmentedControl';
import { VoiceRecordingModal } from '@/components/voice/VoiceRecordingModal';
import { useI18n } from '@/i18n';
import { toast } from '@/stores/toastStore';
import { useTheme } from '@/theme';

import { InterpretationView } from './interpretation/InterpretationView';
import { LanguageSelector } from './translate/LanguageSelector';
import { SettingsModal } from './translate/SettingsModal';
import { TranslationHistory } from './translate/TranslationHistory';
import { useTranslationState } from './translate/useTranslationState';

/**
 * The place of the interpretation tab among the segments below; the two must change together.
 */
const INTERPRETATION = 1;

export function TranslationScreen() {
  const { t } = useI18n();
  const { theme } = useTheme();
  // Called here and not inside the tab, so the typed text and the results outlast a visit to the
  // other tab.
  const translator = useTranslationState();
  const { sourceLanguage, targetLanguage, isVoiceMode, isRecording } = translator;
  const [tab, setTab] = useState(0);
  // Set by InterpretationView itself. It guards that view from being unmounted, as changing the
  // tab or leaving the screen would do.
  const [isInterpreting, setIsInterpreting] = useState(false);
  const [showSettings, setShowSettings] = useState(false);
  // Shared by both guards, so a blocked tab change and a blocked exit show the same message.
  const warn = () => toast.bottom.warning(t('translation.tabSwitchWarningMessage'));
  // While interpretation runs, React Navigation holds back the removal of the screen and calls
  // warn instead. Since warn doesn't dispatch the held action again, the learner stays until
  // interpretation has stopped.
  usePreventRemove(isInterpreting, warn);

  // Only one tab is mounted at a time, while SettingsModal stands outside the choice and opens
  // from either. The language switch is disabled during a recording too, so the pair can't be
  // changed from here halfway through one. In voice mode sending text is disabled.
  return (
    <Screen
      title={t('translation.title')}
      right={
        <>
          <LanguageSelector
            sourceLanguage={sourceLanguage}
            targetLanguage={targetLanguage}
            disabled={isRecording || isInterpreting}
            onSwitch={translator.handleSwitchLanguage}
          />
          <HeaderButton
            icon="settings"
            label={t('translation.broadcastSettings')}
            onPress={() => setShowSettings(true)}
          />
        </>
      }
      top={
        <View style={styles.tabs}>
          <SegmentedControl
            theme={theme}
            segments={[t('translation.tabTranslate'), t('translation.tabInterpretation')]}
            activeIndex={tab}
            onChange={(next) => (isInterpreting && next !== INTERPRETATION ? warn() : setTab(next))}
          />
        </View>
      }
    >
      {tab === INTERPRETATION ? (
        <InterpretationView
          sourceLanguage={sourceLanguage}
          targetLanguage={targetLanguage}
          onActiveChange={setIsInterpreting}
        />
      ) : (
        <>
          <TranslationHistory
            results={translator.results}
            isVoiceMode={isVoiceMode}
            onPlayTTS={translator.playHistoryTTS}
            onPlayVoice={translator.handlePlayVoice}
            playingVoiceId={translator.playingVoiceId}
            playingTTSId={translator.playingTTSId}
          />
          <ChatInput
            value={translator.inputText}
            onChangeText={translator.setInputText}
            onSend={() => void translator.handleTextTranslate()}
            isSendDisabled={isVoiceMode}
            placeholder={t('translation.inputPlaceholder', {
              language: t(sourceLanguage === 'zh-CN' ? 'translation.langZh' : 'translation.langEn'),
            })}
            isVoiceMode={isVoiceMode}
            onToggleMode={translator.toggleVoiceMode}
            voicePanHandlers={translator.voicePanResponder}
            holdToTalk={t('translation.holdToTalk')}
          />
          <VoiceRecordingModal
            visible={translator.showVoiceModal}
            durationShared={translator.durationShared}
            volumeHistoryShared={translator.volumeHistoryShared}
            isInCancelZone={translator.isInCancelZone}
            isInitializing={translator.isInitializing}
          />
        </>
      )}
      <SettingsModal visible={showSettings} onClose={() => setShowSettings(false)} />
    </Screen>
  );
}

/**
 * Needs nothing from the theme, so it is created once for the module.
 */
const styles = StyleSheet.create({ tabs: { paddingHorizontal: 16, paddingBottom: 8 } });
