/*
 * Shows today's topic and, on a second tab, the past entries. The state lives in useSpeakingDiary;
 * this screen only chooses what to draw from it. On the today tab an entry for the day brings up
 * the finished view, and its absence the form, so a successful submission swaps one for the other
 * without navigation.
 */
import { View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Screen } from '@/components/Screen';
import { EmptyView } from '@/components/states/EmptyView';
import { SegmentedControl } from '@/components/states/SegmentedControl';
import { Text } from '@/components/text';
import { STAR_GOLD } from '@/data/colors';
import { useTheme } from '@/theme';

import { AnswerForm } from './AnswerForm';
import { DiaryCard } from './DiaryCard';
import { FinishedEntry } from './FinishedEntry';
import { createStyles } from './styles';
import { useSpeakingDiary } from './useSpeakingDiary';

export function SpeakingDiaryScreen() {
  const { theme } = useTheme();
  const styles = createStyles(theme);
  // Called above the tabs, so a draft survives a look at the history, although the form itself is
  // unmounted meanwhile.
  const diary = useSpeakingDiary();
  const { t, activeTab, diaries, todayDiary } = diary;
  // The topic comes from the loaded data through the child function, while the entries come from
  // the hook, which has merged in a new one. Segment 0 is today and 1 the history; the labels, the
  // active index and onChange must keep to that order.
  return (
    <Screen title={t('diary.title')} scrolls loader={diary.loader} empty={null}>
      {({ topic }) => (
        <>
          <SegmentedControl
            segments={[t('diary.todayTab'), t('diary.historyTab')]}
            activeIndex={activeTab === 'today' ? 0 : 1}
            onChange={(index) => diary.setActiveTab(index === 0 ? 'today' : 'history')}
            theme={theme}
          />
          {activeTab === 'today' ? (
            <>
              <View style={styles.topic}>
                <View style={styles.line}>
                  <Icon name="lightbulb" size={20} color={STAR_GOLD} />
                  <Text style={styles.label}>{t('diary.todayTopic')}</Text>
                </View>
                <Text style={styles.question}>{topic.topic}</Text>
                {topic.topicZh ? <Text style={styles.translation}>{topic.topicZh}</Text> : null}
              </View>
              {todayDiary ? (
                <FinishedEntry entry={todayDiary} styles={styles} />
              ) : (
                <AnswerForm
                  text={diary.userText}
                  onChangeText={diary.setUserText}
                  isSubmitting={diary.isSubmitting}
                  onSubmit={() => void diary.handleSubmit()}
                  styles={styles}
                />
              )}
            </>
          ) : diaries.length === 0 ? (
            <EmptyView icon="book" title={t('diary.noHistory')} />
          ) : (
            diaries.map((entry) => <DiaryCard key={entry.id} entry={entry} styles={styles} />)
          )}
        </>
      )}
    </Screen>
  );
}
