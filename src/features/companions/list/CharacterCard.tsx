import { ActivityIndicator, View } from 'react-native';

import { getLocalizedText } from '@/chat/labels';
import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { CharacterPicture } from './CharacterPicture';
import type { ChatCharacter } from './listChatCharacters';
import type { Styles } from './styles';

interface CharacterCardProps {
  entry: ChatCharacter;
  greeting: 'loading' | 'playing' | 'silent';
  onGreetingPress(): void;
  onPress(): void;
  styles: Styles;
}

export function CharacterCard({
  entry,
  greeting,
  onGreetingPress,
  onPress,
  styles,
}: CharacterCardProps) {
  const { colors } = useTheme().theme;
  const { t, effectiveLanguage } = useI18n();
  const { character, themeColor, emoji, isUnlocked, unlockConditionKey } = entry;
  return (
    <View style={[styles.card, !isUnlocked && styles.locked]}>
      <View style={[styles.bar, { backgroundColor: themeColor }]} />
      <Tappable
        aria-label={character.name}
        disabled={!isUnlocked}
        onPress={onPress}
        style={styles.body}
      >
        <CharacterPicture uri={character.avatar} size={48} {...{ emoji, themeColor }} />
        <View style={styles.texts}>
          <Text style={styles.name}>{character.name}</Text>
          <Text numberOfLines={1} style={styles.description}>
            {getLocalizedText(character.description, effectiveLanguage)}
          </Text>
          <View style={styles.phrase}>
            {character.greetingAudio ? (
              <Tappable
                aria-label={t('aiChats.playGreeting', { name: character.name })}
                aria-pressed={greeting === 'playing'}
                onPress={onGreetingPress}
                hitSlop={12}
              >
                {greeting === 'loading' ? (
                  <ActivityIndicator size={12} color={colors.primary} />
                ) : (
                  <Icon
                    name={greeting === 'playing' ? 'volume-up' : 'volume-down'}
                    size={18}
                    color={greeting === 'playing' ? colors.primary : colors.text.tertiary}
                  />
                )}
              </Tappable>
            ) : null}
            <Text numberOfLines={1} style={styles.catchphrase}>
              {character.catchphrase}
            </Text>
          </View>
        </View>
        {isUnlocked ? (
          <Icon name="chevron-right" size={20} color={colors.text.tertiary} />
        ) : (
          <View style={styles.lock}>
            <Icon name="lock" size={16} color={colors.text.disabled} />
            {unlockConditionKey ? (
              <Text style={styles.unlock}>{t(`aiChats.${unlockConditionKey}`)}</Text>
            ) : null}
          </View>
        )}
      </Tappable>
    </View>
  );
}
