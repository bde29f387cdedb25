import { View } from 'react-native';

import { Button } from '@/components/Button';
import { Tappable } from '@/components/Tappable';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import type { HomePartProps } from './types';

/** For a learner whose level nobody knows yet. */
export function TestInvitation({ home, theme, styles }: HomePartProps) {
  const { t } = useI18n();
  const features = [
    t('wordHome.stateAFeature1'),
    t('wordHome.stateAFeature2'),
    t('wordHome.stateAFeature3'),
  ];
  return (
    <>
      <View style={[styles.card, styles.testCard]}>
        <Text style={styles.emoji} aria-hidden>
          📊
        </Text>
        <Text style={styles.testTitle} role="heading">
          {t('wordHome.stateATitle')}
        </Text>
        <Text style={styles.testText}>{t('wordHome.stateADesc')}</Text>
        <View style={styles.features}>
          {features.map((feature) => (
            <Text key={feature} style={styles.feature}>{`· ${feature}`}</Text>
          ))}
        </View>
        <Button
          label={t('wordHome.startTest')}
          leadsOn
          onPress={home.handleOpenVocabularyTest}
          style={styles.wide}
        />
      </View>
      <Tappable onPress={home.handleSwitchLibrary} style={[styles.card, styles.row]}>
        <View style={styles.texts}>
          <Text style={styles.hint}>{t('wordHome.skipTestHint')}</Text>
          <Text style={styles.linkText}>{t('wordHome.skipTestLink')}</Text>
        </View>
        <Icon name="chevron-right" size={22} color={theme.colors.text.tertiary} />
      </Tappable>
    </>
  );
}
