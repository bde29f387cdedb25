import { ActivityIndicator, StyleSheet, View } from 'react-native';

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
      {/* Behind the rest, for a button inside of a button can't be reached by screen readers. */}
      <Tappable
        aria-label={character.name}
        disabled={!isUnlocked}
        onPress={onPress}
        style={StyleSheet.absoluteFill}
        pressedStyle={styles.pressed}
      />
      <View style={styles.body} pointerEvents="box-none">
        <View pointerEvents="none">
          <CharacterPicture uri={character.avatar} size={56} {...{ emoji, themeColor }} />
        </View>
        <View style={styles.texts} pointerEvents="box-none">
          <View pointerEvents="none">
            <Text style={styles.name}>{character.name}</Text>
            <Text numberOfLines={1} style={styles.description}>
              {getLocalizedText(character.description, effectiveLanguage)}
            </Text>
          </View>
          <Tappable
            aria-label={t('aiChats.playGreeting', { name: character.name })}
            aria-pressed={greeting === 'playing'}
            disabled={!character.greetingAudio}
            onPress={onGreetingPress}
            style={styles.phrase}
          >
            <View style={[styles.bubble, greeting === 'playing' && styles.speaking]}>
              {character.greetingAudio ? <Speaker greeting={greeting} /> : null}
              <Text numberOfLines={1} style={styles.catchphrase}>
                {character.catchphrase}
              </Text>
            </View>
          </Tappable>
        </View>
        <View style={styles.lock} pointerEvents="none">
          {isUnlocked ? (
            <Icon name="chevron-right" size={20} color={colors.text.tertiary} />
          ) : (
            <Icon name="lock" size={16} color={colors.text.disabled} />
          )}
          {!isUnlocked && unlockConditionKey ? (
            <Text style={styles.unlock}>{t(`aiChats.${unlockConditionKey}`)}</Text>
          ) : null}
        </View>
      </View>
    </View>
  );
}

function Speaker({ greeting }: Pick<CharacterCardProps, 'greeting'>) {
  const { primary } = useTheme().theme.colors;
  if (greeting === 'loading') return <ActivityIndicator size={16} color={primary} />;
  const name = greeting === 'playing' ? 'volume-up' : 'volume-down';
  return <Icon name={name} size={18} color={primary} />;
}
