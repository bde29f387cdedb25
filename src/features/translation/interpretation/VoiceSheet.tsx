/*
 * Lets the user pick the voice for spoken translations: one radio row for the clone, then a chip
 * for each preset. The choice lives in the translation settings store, not in this component, so a
 * press is written there at once and the store's value decides where the mark is drawn. There is
 * no provisional choice: the footer button only closes the sheet and undoes nothing.
 */
import { View } from 'react-native';

import { Button } from '@/components/Button';
import { Chip } from '@/components/Chip';
import { Icon } from '@/components/icons/Icon';
import { Sheet } from '@/components/Sheet';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { useTranslationSettings } from '@/stores/appSelectors';
import { useTheme } from '@/theme';

import { createInterpretationStyles } from './interpretationStyles';
import { INTERPRETATION_VOICE_CLONE, INTERPRETATION_VOICES, isPreset } from './voices';

/** Who speaks the translation. */
export function VoiceSheet({ isOpen, onClose }: { isOpen: boolean; onClose(): void }) {
  const { t } = useI18n();
  const { theme } = useTheme();
  const styles = createInterpretationStyles(theme);
  const { interpretationVoice, setInterpretationVoice } = useTranslationSettings();
  // Derived by exclusion: whatever isPreset does not accept counts as the clone, so the clone row
  // is marked whenever the stored value is not a preset.
  const isClone = !isPreset(interpretationVoice);
  const { primary } = theme.colors;
  // The clone row and the chips write to the same setting, so choosing one takes the mark off the
  // other.
  return (
    <Sheet
      isOpen={isOpen}
      onClose={onClose}
      title={t('interpretation.voiceTitle')}
      footer={<Button label={t('translation.done')} onPress={onClose} />}
    >
      <Text style={styles.voiceHint}>{t('interpretation.voiceHint')}</Text>
      <Tappable
        role="radio"
        aria-checked={isClone}
        onPress={() => setInterpretationVoice(INTERPRETATION_VOICE_CLONE)}
        style={[styles.clone, isClone && styles.chosen]}
      >
        <Icon name="graphic-eq" size={26} color={primary} />
        <View style={styles.fill}>
          <Text style={styles.cloneTitle}>{t('interpretation.voice.clone')}</Text>
          <Text style={styles.cloneText}>{t('interpretation.voice.cloneDesc')}</Text>
        </View>
        {isClone ? <Icon name="check-circle" size={22} color={primary} /> : null}
      </Tappable>
      <Text style={styles.group} role="heading">
        {t('interpretation.voice.presetTitle')}
      </Text>
      <View style={styles.chips}>
        {INTERPRETATION_VOICES.map(({ id, nameKey }) => (
          <Chip
            key={id}
            label={t(nameKey)}
            isSelected={interpretationVoice === id}
            onPress={() => setInterpretationVoice(id)}
          />
        ))}
      </View>
    </Sheet>
  );
}
