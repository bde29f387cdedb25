/*
 * Renders a word's collocations in a foldable panel, each with its pattern and, where present, its
 * meaning and examples. Folding is left to the parent: `isUnfolded` and `onToggle` pass straight
 * through to the panel with the other props.
 */
import { View } from 'react-native';

import { Text } from '@/components/text';
import type { WordCollocation } from '@/database';
import { useI18n } from '@/i18n';
import { safeJsonParse } from '@/safeJsonParse';

import { FoldablePanel } from './FoldablePanel';
import type { SectionProps } from './styles';

interface CollocationsSectionProps extends SectionProps {
  collocations: readonly WordCollocation[];
  isUnfolded: boolean;
  onToggle(): void;
}

/** Phrases in which the word is often met. */
export function CollocationsSection({ collocations, ...props }: CollocationsSectionProps) {
  const { t } = useI18n();
  const { styles } = props;
  // Without collocations even the panel's title is left out. The hook above has to run before this
  // return, since hooks must be called on every render.
  if (collocations.length === 0) return null;
  return (
    <FoldablePanel emoji="📝" title={t('wordCard.collocations')} {...props}>
      {collocations.map((collocation) => {
        const examples = getExamples(collocation);
        return (
          <View key={collocation.id} style={styles.collocation}>
            <Text style={styles.strong}>{collocation.pattern}</Text>
            {collocation.meaningCn ? (
              <Text style={styles.small}>{collocation.meaningCn}</Text>
            ) : null}
            {examples.length > 0 ? (
              <View style={styles.note}>
                {examples.map((example) => (
                  <Text key={example} style={styles.small}>{`• ${example}`}</Text>
                ))}
              </View>
            ) : null}
          </View>
        );
      })}
    </FoldablePanel>
  );
}

function getExamples({ examples }: WordCollocation): readonly string[] {
  // Examples may arrive as JSON text or already parsed. The text '["a","b"]' gives two lines;
  // null, or JSON that holds no array, gives an empty list and so no note box.
  const list: unknown = typeof examples === 'string' ? safeJsonParse(examples, []) : examples;
  return Array.isArray(list) ? list.map(String) : [];
}
