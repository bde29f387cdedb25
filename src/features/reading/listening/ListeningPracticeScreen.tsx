/*
 * Frames the practice of one text: title, mode tabs and speeds on top, the view of the chosen mode
 * below. The practice hook is called once here and its result passed down, so controls and views
 * work on the same state. Because that state lives above the views, a change of mode loses neither
 * the dictation nor the quiz.
 */
import { View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { createStyles as createQuestionStyles, QuestionScroll } from '@/quiz';
import { TapPause } from '@/components/overlays/TapPause';
import { Screen } from '@/components/Screen';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { Chip } from '@/components/Chip';
import { ComprehensionView } from './ComprehensionView';
import { DictationView, type ModeViewProps } from './DictationView';
import { getMaterialTitle } from './materials';
import { createStyles } from './styles';
import { SPEED_OPTIONS, useListeningPractice } from './useListeningPractice';

/** Trains the ear on one text. */
export function ListeningPracticeScreen() {
  const { t, effectiveLanguage } = useI18n();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const practice = useListeningPractice();
  const { material, dictation, quiz } = practice;
  // Both views take the same props. The mode is also the key of QuestionScroll, so a change of
  // mode builds a new scroll area instead of keeping the old position.
  const ModeView = practice.mode === 'dictation' ? DictationView : ComprehensionView;
  // Joins what decides the visible content into one string, such as '2.true.false.false' for the
  // third sentence with its solution open. A change in one part gives TapPause a new value.
  const shown = [
    dictation.currentSentenceIndex,
    dictation.showAnswer,
    dictation.isDictationDone,
    quiz.showQuizResults,
  ].join('.');
  return (
    <>
      <Screen
        title={material ? getMaterialTitle(material, effectiveLanguage) : t('listening.practice')}
        onBack={practice.goBack}
        top={material ? <Controls practice={practice} styles={styles} theme={theme} /> : null}
        loader={practice.loader}
        empty={{
          icon: 'headphones',
          title: t('listening.noMaterials'),
          // A loaded text is an object and so not empty in itself; without sentences there is
          // nothing to practise, and that counts as empty.
          isEmpty: ({ sentences }) => sentences.length === 0,
        }}
      >
        {() => (
          <View style={styles.page}>
            <QuestionScroll
              key={practice.mode}
              isAnswered={practice.mode === 'dictation' && practice.dictation.showAnswer}
              styles={createQuestionStyles(theme)}
            >
              <View style={styles.content}>
                <ModeView practice={practice} styles={styles} theme={theme} />
              </View>
            </QuestionScroll>
          </View>
        )}
      </Screen>
      <TapPause shown={shown} />
    </>
  );
}

/**
 * Rendered only once the text is there, since the number of questions decides which tabs are
 * offered.
 */
function Controls({ practice, styles, theme }: ModeViewProps) {
  const { t } = useI18n();
  // The const assertion keeps each mode a literal, which switchMode requires; as plain strings
  // they would not fit its type.
  const tabs = [
    { mode: 'dictation', icon: 'edit', label: t('listening.dictation') },
    { mode: 'comprehension', icon: 'quiz', label: t('listening.comprehension') },
  ] as const;
  // Without questions only the dictation tab remains, which is also the mode the hook starts in.
  const offered = practice.questions.length > 0 ? tabs : tabs.slice(0, 1);
  return (
    <View style={styles.controls}>
      <View style={styles.tabs} role="tablist">
        {offered.map(({ mode, icon, label }) => {
          const isActive = mode === practice.mode;
          const { primary, text } = theme.colors;
          return (
            <Tappable
              key={mode}
              role="tab"
              aria-selected={isActive}
              onPress={() => practice.switchMode(mode)}
              style={[styles.tab, isActive && styles.activeTab]}
            >
              <Icon name={icon} size={18} color={isActive ? primary : text.secondary} />
              <Text style={[styles.tabText, isActive && styles.activeTabText]}>{label}</Text>
            </Tappable>
          );
        })}
      </View>
      <View style={styles.speeds}>
        <Text style={styles.caption}>{t('listening.speed')}</Text>
        {SPEED_OPTIONS.map((speed) => (
          <Chip
            key={speed}
            label={`${speed}x`}
            isSelected={speed === practice.speed}
            onPress={() => practice.setSpeed(speed)}
          />
        ))}
      </View>
    </View>
  );
}
