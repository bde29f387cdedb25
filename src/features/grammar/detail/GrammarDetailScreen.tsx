/*
 * Shows the names and difficulty of a grammar point, its explanation and the buttons to a lesson
 * and to practice. The names come from the local catalogue and stand at once, while the
 * explanation is loaded and may arrive as plain text or in sections. The buttons sit outside the
 * loader, so they can be used while it is loading or after it has failed.
 */
import { View } from 'react-native';

import { Button } from '@/components/Button';
import { Screen } from '@/components/Screen';
import { LoaderView } from '@/components/states/LoaderView';
import { Text } from '@/components/text';
import { DIFFICULTY_COLORS, DIFFICULTY_LABELS } from '@/data/grammarCatalogue';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { UnknownPoint } from '../UnknownPoint';
import { SkeletonContent } from './SkeletonContent';
import { StructuredContent } from './StructuredContent';
import { createStyles } from './styles';
import { useGrammarDetail } from './useGrammarDetail';

/** The explanation of one grammar point, to read and to hear. */
export function GrammarDetailScreen() {
  const { t } = useI18n();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const detail = useGrammarDetail();
  const { point, explanation } = detail;
  // The point is missing when the route has no code or one that the catalogue doesn't know. The
  // hooks must stay above this return, so that their order is the same on each render.
  if (!point) return <UnknownPoint />;
  // Has to be a six-digit hex colour, because the badge appends 15 to it as alpha: hex 15 is 21 of
  // 255, about 8 percent.
  const color = DIFFICULTY_COLORS[point.difficulty];
  return (
    <Screen title={t('learn.grammarDetail')} scrolls>
      <View style={styles.titles}>
        <Text style={styles.name} role="heading">
          {point.nameZh}
        </Text>
        <Text style={styles.nameEn}>{point.nameEn}</Text>
        <View style={[styles.badge, { backgroundColor: `${color}15` }]}>
          <Text style={[styles.badgeText, { color }]}>{DIFFICULTY_LABELS[point.difficulty]}</Text>
        </View>
      </View>
      {explanation.isLoading ? (
        <SkeletonContent styles={styles} />
      ) : (
        <LoaderView
          loader={explanation}
          empty={{
            icon: 'menu-book',
            title: t('learn.loadFailed'),
            // Text is empty when it has no characters, and an object when it is null or lacks
            // sections; the object branch below relies on those sections.
            isEmpty: ({ explanation: content }) =>
              typeof content === 'string' ? !content : !content?.sections,
          }}
        >
          {({ explanation: content, audioUrl }) =>
            typeof content === 'object' && content ? (
              <StructuredContent
                sections={content.sections}
                audioUrl={audioUrl}
                soundId={detail.soundId}
                tts={detail.tts}
                styles={styles}
                theme={theme}
              />
            ) : (
              <View style={styles.card}>
                <Text style={styles.text}>{content}</Text>
              </View>
            )
          }
        </LoaderView>
      )}
      <Button label={t('learn.startLesson')} icon="school" onPress={detail.handleStartLesson} />
      <Button
        label={t('learn.startPractice')}
        icon="quiz"
        look="secondary"
        onPress={detail.handleStartPractice}
      />
    </Screen>
  );
}
