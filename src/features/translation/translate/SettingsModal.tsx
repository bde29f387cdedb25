/*
 * Shows the dialog for spoken translations: a switch for playing results automatically, and one
 * choice of voice each for Chinese and English. Values are read from the translation settings and
 * changes go directly to their setters, with no draft in between. The done button and the dialog's
 * own closing therefore both just call `onClose`, and neither saves or undoes anything. The two
 * voice lists are the same component, fed with characters of different roles.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import type { Character } from '@/api/speech';
import { ChatAvatar } from '@/chat';
import { Chip } from '@/components/Chip';
import { Dialog } from '@/components/Dialog';
import { DialogButton } from '@/components/overlays/DialogButton';
import { Text } from '@/components/text';
import { Toggle } from '@/components/Toggle';
import { useI18n } from '@/i18n';
import { useCharacters, useTranslationSettings } from '@/stores/appSelectors';
import { perTheme, useTheme } from '@/theme';

/**
 * The owner holds `visible` and has to set it to false in `onClose`; the dialog doesn't hide
 * itself.
 */
interface SettingsModalProps {
  visible: boolean;
  onClose(): void;
}

/** Whether translations are spoken by themselves, and by whom. */
export function SettingsModal({ visible, onClose }: SettingsModalProps) {
  const { t } = useI18n();
  const styles = createStyles(useTheme().theme);
  // The role decides who is on offer: `reading_teacher` for the Chinese voice, `conversation` for
  // the English one.
  const { getCharactersByRole } = useCharacters();
  const settings = useTranslationSettings();
  return (
    <Dialog
      isOpen={visible}
      onClose={onClose}
      closesBeside
      title={t('translation.broadcastSettings')}
      buttons={<DialogButton label={t('translation.done')} onPress={onClose} />}
    >
      <ScrollView style={styles.area} contentContainerStyle={styles.content}>
        <View style={styles.row}>
          <Text style={styles.label}>{t('translation.autoPlayResult')}</Text>
          <Toggle
            value={settings.autoPlay}
            onChange={settings.setAutoPlay}
            accessibilityLabel={t('translation.autoPlayResult')}
          />
        </View>
        <Text style={styles.hint}>{t('translation.autoPlayHint')}</Text>
        <View style={styles.divider} />
        <VoiceChoice
          title={t('translation.chineseVoice')}
          characters={getCharactersByRole('reading_teacher')}
          chosen={settings.voiceZh}
          onChoose={settings.setVoiceZh}
        />
        <VoiceChoice
          title={t('translation.englishVoice')}
          characters={getCharactersByRole('conversation')}
          chosen={settings.voiceEn}
          onChoose={settings.setVoiceEn}
        />
      </ScrollView>
    </Dialog>
  );
}

interface VoiceChoiceProps {
  title: string;
  characters: readonly Character[];
  /**
   * The id of a character, not its name. If it matches none of `characters`, no chip is shown as
   * selected.
   */
  chosen: string;
  onChoose(id: string): void;
}

/**
 * Holds no choice of its own: a press reports the id, and the mark moves once `chosen` comes back
 * changed. A character without an avatar gets a chip with its name alone.
 */
function VoiceChoice({ title, characters, chosen, onChoose }: VoiceChoiceProps) {
  const styles = createStyles(useTheme().theme);
  return (
    <>
      <Text style={styles.section} role="heading">
        {title}
      </Text>
      <View style={styles.chips}>
        {characters.map(({ id, name, avatar }) => (
          <Chip
            key={id}
            label={name}
            picture={avatar ? <ChatAvatar type="ai" avatarUrl={avatar} size={22} /> : undefined}
            isSelected={id === chosen}
            onPress={() => onChoose(id)}
          />
        ))}
      </View>
    </>
  );
}

/**
 * With `flexGrow` 0 and `flexShrink` 1 the scroll area is as high as its content while there is
 * room, and shrinks and scrolls when there isn't. In `chips`, `rowGap` takes precedence over `gap`
 * between wrapped lines, so `gap` is left to set the space between neighbours.
 */
const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    area: { flexGrow: 0, flexShrink: 1 },
    content: { gap: spacing.sm },
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
    label: { flex: 1, fontSize: typography.fontSize.base, color: colors.text.primary },
    hint: { fontSize: typography.fontSize.xs, color: colors.text.secondary },
    divider: {
      height: StyleSheet.hairlineWidth,
      marginVertical: spacing.xs,
      backgroundColor: colors.border.medium,
    },
    section: {
      marginTop: spacing.xs,
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.spacing[3], rowGap: 12 },
  }),
);
