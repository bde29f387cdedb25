import type { ReactNode } from 'react';

import { ListRow, RowPanel } from '@/components/ListRow';
import { NextStepCard } from '@/components/NextStepCard';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import type { HomePartProps } from './types';

/** Takes the count out of "62 due", so that it can stand large before the rest. */
const withoutCount = (text: string, count: number) => text.replace(String(count), '').trim();

/**
 * What to learn now: what is due stands out, else the new words; the other way and those of `children` are
 * rows below. Or the news that there is neither.
 */
export function ActionCards({
  home,
  theme,
  styles,
  onLearn,
  children,
}: HomePartProps & { onLearn(): void; children: ReactNode }) {
  const { t } = useI18n();
  const { unlearnedCount, practiceCount } = home.cta;
  const learn = {
    icon: 'auto-stories' as const,
    title: t('wordHome.learnNew'),
    text: t('wordHome.unlearnedCount', { count: unlearnedCount }),
    onPress: onLearn,
  };
  const practice = {
    title: t('wordHome.practice'),
    text: t('wordHome.practiceCount', { count: practiceCount }),
    onPress: home.handleStartPractice,
  };
  const next = practiceCount > 0 ? practice : unlearnedCount > 0 ? learn : null;
  const nextCount = practiceCount || unlearnedCount;
  return (
    <>
      <Text style={[styles.sectionTitle, next && styles.besideBird]} role="heading">
        {t('wordHome.startLearning')}
      </Text>
      {next ? (
        <NextStepCard
          title={next.title}
          figure={String(nextCount)}
          text={withoutCount(next.text, nextCount)}
          step={{ label: t('home.startLearning'), onPress: next.onPress }}
        />
      ) : null}
      <RowPanel>
        {next ? null : (
          <ListRow
            icon="check-circle"
            iconColor={theme.colors.success}
            title={t('wordHome.allDone')}
            text={t('wordHome.allDoneDesc')}
          />
        )}
        {next === practice && unlearnedCount > 0 ? <ListRow {...learn} /> : null}
        {children}
      </RowPanel>
    </>
  );
}
