import { useState } from 'react';

import { Button } from '@/components/Button';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { ModeCard } from './ModeCard';
import { type ModeChoice, type ModeDraft, toModeChoice } from './modeChoice';
import { ScenarioSelector } from './ScenarioSelector';
import { SetupStep } from './SetupStep';

interface ModeSelectionStepProps {
  onNext(choice: ModeChoice): void;
  onBack(): void;
}

const NOTHING_CHOSEN: ModeDraft = {
  mode: null,
  scenarioType: 'predefined',
  scenario: null,
  aiRole: '',
  scenarioDesc: '',
};

export function ModeSelectionStep({ onNext, onBack }: ModeSelectionStepProps) {
  const { t } = useI18n();
  const { colors } = useTheme().theme;
  const [draft, setDraft] = useState(NOTHING_CHOSEN);
  const [selectedCategory, setSelectedCategory] = useState('travel');
  const change = (changes: Partial<ModeDraft>) => setDraft({ ...draft, ...changes });
  const choice = toModeChoice(draft);
  return (
    <SetupStep title={t('conversation.setup.selectMode')} step={3} onBack={onBack}>
      <ModeCard
        icon="forum"
        title={t('conversation.mode.free.title')}
        description={t('conversation.mode.free.description')}
        features={[
          { icon: 'star', text: t('conversation.mode.free.feature1') },
          { icon: 'chat', text: t('conversation.mode.free.feature2') },
        ]}
        gradient={colors.gradient.primary}
        isSelected={draft.mode === 'free'}
        onPress={() => change({ mode: 'free' })}
      />
      <ModeCard
        icon="theater-comedy"
        title={t('conversation.mode.scenario.title')}
        description={t('conversation.mode.scenario.description')}
        features={[
          { icon: 'gps-fixed', text: t('conversation.mode.scenario.feature1') },
          { icon: 'local-library', text: t('conversation.mode.scenario.feature2') },
        ]}
        gradient={[colors.primaryDark, colors.warning]}
        isSelected={draft.mode === 'scenario'}
        onPress={() => change({ mode: 'scenario' })}
      />
      {draft.mode === 'scenario' ? (
        <ScenarioSelector
          draft={draft}
          onChange={change}
          selectedCategory={selectedCategory}
          onCategoryChange={(category) => {
            setSelectedCategory(category);
            change({ scenario: null });
          }}
        />
      ) : null}
      <Button
        icon="play-arrow"
        label={t('conversation.setup.start')}
        isDisabled={!choice}
        onPress={() => choice && onNext(choice)}
      />
    </SetupStep>
  );
}
