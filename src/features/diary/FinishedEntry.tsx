import { View } from 'react-native';

import type { DiaryEntry } from '@/api';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import type { Styles } from './styles';

/** Today's answer with everything that was said about it. */
export function FinishedEntry({ entry, styles }: { entry: DiaryEntry; styles: Styles }) {
  const { t } = useI18n();
  const { success } = useTheme().theme.colors;
  const { userText, aiCorrection, aiSuggestion, aiScore } = entry;
  const fromTeacher = [
    { label: t('diary.aiCorrection'), text: aiCorrection },
    { label: t('diary.aiSuggestion'), text: aiSuggestion },
  ];
  return (
    <View style={styles.card}>
      <View style={styles.line}>
        <Icon name="check-circle" size={22} color={success} />
        <Text style={styles.done}>{t('diary.alreadyDone')}</Text>
      </View>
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
      {typeof aiScore === 'number' ? (
        <View style={[styles.line, styles.between]}>
          <Text style={styles.label}>{t('diary.score')}</Text>
          <Text style={styles.score}>{`${aiScore}/10`}</Text>
        </View>
      ) : null}
    </View>
  );
}
