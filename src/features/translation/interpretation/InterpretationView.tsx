/*
 * Draws the live interpretation screen from one hook: useInterpretationView supplies the mode,
 * subtitles, connection flags, duration and error, and takes presses back through chooseMode,
 * pressMain and clearSegments. The only state kept here is whether the voice sheet is open.
 * isActive ties the parts together: while a session runs, the mode chips are disabled and the
 * voice button is gone, so this screen does not offer a change that a session with its config
 * already taken could not follow.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';

import { Chip } from '@/components/Chip';
import { HeaderButton } from '@/components/HeaderButton';
import { Icon, type IconName } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { AppNavigation } from '@/navigation/types';
import type { InterpretationMode } from '@/services/interpretationRecordService';
import { useTheme } from '@/theme';

import { ControlBar } from './ControlBar';
import { describeError } from './describeError';
import { createInterpretationStyles } from './interpretationStyles';
import { SubtitleList } from './SubtitleList';
import { type InterpretationViewProps, useInterpretationView } from './useInterpretationView';
import { VoiceSheet } from './VoiceSheet';

/** Live interpretation: how it is given, its subtitles, and the button that starts and stops it. */
export function InterpretationView(props: InterpretationViewProps) {
  const { t } = useI18n();
  const navigation = useNavigation<AppNavigation>();
  const { theme } = useTheme();
  const styles = createInterpretationStyles(theme);
  const [isChoosingVoice, setIsChoosingVoice] = useState(false);
  const view = useInterpretationView(props);
  const { isActive, mode, error } = view;

  // Builds one mode chip. With mode 's2s', the 's2s' chip is selected and its icons take the
  // inverse colour, while the 's2t' chip keeps the secondary one. The small headset appears on the
  // 's2s' chip alone, when lacksHeadphones is set, whether or not that chip is selected.
  const option = (value: InterpretationMode, label: string, icon: IconName) => {
    const color = mode === value ? theme.colors.text.inverse : theme.colors.text.secondary;
    return (
      <Chip
        label={label}
        picture={
          <>
            <Icon name={icon} size={16} color={color} />
            {value === 's2s' && view.lacksHeadphones ? (
              <Icon name="headset" size={14} color={color} />
            ) : null}
          </>
        }
        isSelected={mode === value}
        isDisabled={isActive}
        onPress={() => void view.chooseMode(value)}
      />
    );
  };

  // onClear is null while there are no subtitles, so ControlBar gets no handler when there is
  // nothing to clear. VoiceSheet is rendered in every state and steered by isOpen, not mounted on
  // demand.
  return (
    <>
      <View style={styles.modes}>
        <HeaderButton
          icon="history"
          label={t('interpretation.recordsTitle')}
          onPress={() => navigation.navigate('InterpretationRecords')}
        />
        <View style={styles.options}>
          {option('s2t', t('translation.modeTextOnly'), 'subtitles')}
          {option('s2s', t('translation.modeVoiceText'), 'volume-up')}
        </View>
        {mode === 's2s' && !isActive ? (
          <HeaderButton
            icon="record-voice-over"
            label={t('interpretation.voiceTitle')}
            onPress={() => setIsChoosingVoice(true)}
          />
        ) : null}
      </View>
      <SubtitleList segments={view.segments} />
      {error ? (
        <View style={styles.error} role="alert">
          <Icon name="error-outline" size={20} color={theme.colors.wrong.text} />
          <Text style={styles.errorText}>{describeError(error, t)}</Text>
        </View>
      ) : null}
      <ControlBar
        isInitializing={view.isInitializing}
        isActive={isActive}
        isConnected={view.isConnected}
        duration={view.durationShared}
        onPress={() => void view.pressMain()}
        onClear={view.segments.length > 0 ? view.clearSegments : null}
      />
      <VoiceSheet isOpen={isChoosingVoice} onClose={() => setIsChoosingVoice(false)} />
    </>
  );
}
