/*
 * Lets the user pick a mode and, for a scenario, its details, all in one draft. On each render the
 * draft is turned into a finished choice or nothing, and that result alone decides whether Start
 * is enabled.
 */
import { useState } from 'react';

import { Button } from '@/components/Button';
import { useI18n } from '@/i18n';

import { FreeModeCard, ScenarioModeCard } from './modeCards';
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
  const [draft, setDraft] = useState(NOTHING_CHOSEN);
  // Kept here, beside the draft, because the selector unmounts in free mode; switching back finds
  // category and scenario as they were.
  const [selectedCategory, setSelectedCategory] = useState('travel');
  const change = (changes: Partial<ModeDraft>) => setDraft({ ...draft, ...changes });
  const choice = toModeChoice(draft);
  return (
    <SetupStep title={t('conversation.setup.selectMode')} step={3} onBack={onBack}>
      <FreeModeCard isSelected={draft.mode === 'free'} onPress={() => change({ mode: 'free' })} />
      <ScenarioModeCard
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
            // A scenario belongs to the category it was picked from, so it is dropped; otherwise
            // Start could use one that is no longer on display.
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
