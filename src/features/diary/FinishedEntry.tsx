/*
 * Shows an entry that has been handed in: a closing banner with the score, the learner's own
 * words, then the remarks on them. Whatever is absent from the entry is left out rather than shown
 * empty.
 */
import { View } from 'react-native';

import type { DiaryEntry } from '@/api';
import { RunEnd } from '@/components/RunEnd';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import type { Styles } from './styles';

/** Today's answer with everything that was said about it. */
export function FinishedEntry({ entry, styles }: { entry: DiaryEntry; styles: Styles }) {
  const { t } = useI18n();
  const { userText, aiCorrection, aiSuggestion, aiScore } = entry;
  // The order here is the order on the screen. A remark that is null or empty is skipped together
  // with its label, so an entry with only a suggestion shows one part.
  const fromTeacher = [
    { label: t('diary.aiCorrection'), text: aiCorrection },
    { label: t('diary.aiSuggestion'), text: aiSuggestion },
  ];
  // Figure and detail go together: without a numeric score both are undefined, while a score of 0
  // gives 0/10.
  return (
    <View style={styles.finished}>
      <RunEnd
        title={t('diary.alreadyDone')}
        figure={typeof aiScore === 'number' ? `${aiScore}/10` : undefined}
        detail={typeof aiScore === 'number' ? t('diary.score') : undefined}
      />
      <View style={styles.part}>
        <Text style={styles.label}>{t('diary.yourAnswer')}</Text>
        <Text style={styles.text}>{userText}</Text>
      </View>
      {fromTeacher.map(({ label, text }) =>
        text ? (
          <View key={label} style={styles.part}>
            <Text style={styles.label}>{label}</Text>
            <Text style={styles.remark}>{text}</Text>
          </View>
        ) : null,
      )}
    </View>
  );
}
