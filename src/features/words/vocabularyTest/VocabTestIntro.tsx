/*
 * Shows one of two openings, chosen by whether an earlier test record is passed in. With a record
 * it shows the last size, level and date, a retest warning and a retest button; without one it
 * shows a title and four lines about the test. Both share the line list and the button, which
 * hands control back through `onStartTest`.
 */
import { ScrollView, View } from 'react-native';

import { Button } from '@/components/Button';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import type { VocabTestRecord } from '@/database';
import { useI18n } from '@/i18n';
import { getLocalDateString } from '@/localDate';
import { CAT_CONFIG } from '@/services/vocabularyTest';
import { useTheme } from '@/theme';

import type { TestStyles } from './styles';

interface VocabTestIntroProps {
  /**
   * Null means there is no earlier result to show, and selects the first-time opening.
   */
  vocabularyTest: VocabTestRecord | null;
  /**
   * Shown as the button's busy state; the rest of the view stays as it is while a test loads.
   */
  isLoading: boolean;
  onStartTest(): Promise<void>;
  styles: TestStyles;
}

/** What the test is, or its last result, and the way into it. */
export function VocabTestIntro({
  vocabularyTest,
  isLoading,
  onStartTest,
  styles,
}: VocabTestIntroProps) {
  const { colors } = useTheme().theme;
  const { t } = useI18n();
  // The limits come from the test engine's own settings, so the length told to the learner follows
  // a change made there.
  const { minQuestions: min, maxQuestions: max } = CAT_CONFIG;
  const length = t('vocabTest.questionCount', { min, max });
  // Held in a const so that TypeScript also narrows `vocabularyTest` to a record in the branch
  // that reads its fields.
  const isRetest = vocabularyTest !== null;
  // `as const` keeps the icon's name a literal; as a plain string it would be too wide for a
  // property that takes a fixed set of names.
  const done = { icon: 'check-circle' as const, color: colors.success };
  // Both branches yield the same shape of icon, colour and text, so one loop draws either. The
  // text also serves as the React key, so two lines in a list must not read the same.
  const lines = isRetest
    ? [
        {
          icon: 'info-outline' as const,
          color: colors.text.tertiary,
          text: t('vocabTest.retestWarning'),
        },
        { ...done, text: length },
      ]
    : [t('vocabTest.info1'), t('vocabTest.info2'), length, t('vocabTest.info4')].map((text) => ({
        ...done,
        text,
      }));
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.intro}>
      {isRetest ? (
        <View style={styles.lastResult}>
          <Text style={styles.lastResultTitle}>{t('vocabTest.lastResult')}</Text>
          <Text style={styles.lastResultSize}>
            {vocabularyTest.estimatedVocabulary.toLocaleString()}
          </Text>
          <View style={styles.levelBadge}>
            <Text style={styles.levelBadgeText}>{vocabularyTest.level}</Text>
          </View>
          <Text style={styles.testDate}>
            {t('vocabTest.testDate', { date: getLocalDateString(vocabularyTest.eventTime) })}
          </Text>
        </View>
      ) : (
        <>
          <View style={styles.disc}>
            <Icon name="analytics" size={64} color={colors.primary} />
          </View>
          <Text style={styles.introTitle} role="heading">
            {t('vocabTest.title')}
          </Text>
          <Text style={styles.subtitle}>{t('vocabTest.subtitle')}</Text>
        </>
      )}
      <View style={styles.lines}>
        {lines.map(({ icon, color, text }) => (
          <View key={text} style={styles.line}>
            <Icon name={icon} size={20} color={color} />
            <Text style={styles.lineText}>{text}</Text>
          </View>
        ))}
      </View>
      <Button
        icon={isRetest ? 'refresh' : 'play-arrow'}
        label={t(isRetest ? 'vocabTest.retest' : 'vocabTest.startTest')}
        isBusy={isLoading}
        onPress={() => void onStartTest()}
        style={styles.wide}
      />
    </ScrollView>
  );
}
