/*
 * Offers the first chapter of the scenarios as a single row, titled in the learner's language, and
 * opens it by its id.
 */
import { useNavigation } from '@react-navigation/native';

import { ListRow, RowPanel } from '@/components/ListRow';
import { useI18n } from '@/i18n';
import type { AppNavigation } from '@/navigation/types';

import { getChapter } from './data';

/**
 * Has to be a key of SCENARIO_CHAPTERS: the lookup below is asserted to succeed, and reading the
 * title would throw otherwise.
 */
const FIRST_CHAPTER = 'mia_school_ch1';

export function ScenarioEntrance() {
  const { t, effectiveLanguage } = useI18n();
  const navigation = useNavigation<AppNavigation>();
  const chapter = getChapter(FIRST_CHAPTER)!;
  return (
    <RowPanel>
      <ListRow
        icon="theater-comedy"
        title={effectiveLanguage === 'en' ? chapter.title : chapter.titleZh}
        text={t('aiChats.startScenario')}
        onPress={() => navigation.navigate('ScenarioPlay', { chapterId: chapter.id })}
      />
    </RowPanel>
  );
}
