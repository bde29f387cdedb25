import { View } from 'react-native';

import { Tappable } from '@/components/Tappable';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import type { HomePartProps } from './types';

/** New words, words to review, or the news that there is neither. */
export function ActionCards({ home, theme, styles, onLearn }: HomePartProps & { onLearn(): void }) {
  const { t } = useI18n();
  const { primary, success, text } = theme.colors;
  const { unlearnedCount, practiceCount } = home.cta;
  const actions = [
    {
      icon: 'auto-stories' as const,
      color: primary,
      title: t('wordHome.learnNew'),
      text: t('wordHome.unlearnedCount', { count: unlearnedCount }),
      isOffered: unlearnedCount > 0,
      open: onLearn,
    },
    {
      icon: 'fitness-center' as const,
      color: success,
      title: t('wordHome.practice'),
      text: t('wordHome.practiceCount', { count: practiceCount }),
      isOffered: practiceCount > 0,
      open: home.handleStartPractice,
    },
  ].filter(({ isOffered }) => isOffered);

  if (actions.length === 0) {
    return (
      <View style={[styles.card, styles.row]}>
        <View style={[styles.actionDisc, { backgroundColor: `${success}1F` }]}>
          <Icon name="check-circle" size={24} color={success} />
        </View>
        <View style={styles.texts}>
          <Text style={[styles.name, { color: success }]}>{t('wordHome.allDone')}</Text>
          <Text style={styles.hint}>{t('wordHome.allDoneDesc')}</Text>
        </View>
      </View>
    );
  }
  return actions.map((action) => (
    <Tappable key={action.icon} onPress={action.open} style={[styles.card, styles.row]}>
      <View style={[styles.actionDisc, { backgroundColor: `${action.color}1F` }]}>
        <Icon name={action.icon} size={24} color={action.color} />
      </View>
      <View style={styles.texts}>
        <Text style={styles.name}>{action.title}</Text>
        <Text style={styles.hint}>{action.text}</Text>
      </View>
      <Icon name="chevron-right" size={22} color={text.tertiary} />
    </Tappable>
  ));
}
