/*
 * Draws the breakdown of a word into prefix, root and suffix, each with its meaning, and a free
 * analysis below them. The three are gathered into one list in the order they have in the word,
 * those without text drop out, and the rest goes into a FoldablePanel. The caller holds the
 * unfolded flag, so nothing is remembered here.
 */
import { View } from 'react-native';

import { Text } from '@/components/text';
import type { WordEtymology } from '@/database';
import { useI18n } from '@/i18n';

import { StatusBadge } from '@/components/lists/StatusBadge';
import { FoldablePanel } from './FoldablePanel';
import type { SectionProps } from './styles';

interface EtymologySectionProps extends SectionProps {
  etymology: WordEtymology | null;
  isUnfolded: boolean;
  onToggle(): void;
}

/** The parts of which the word is made. */
export function EtymologySection({ etymology, ...props }: EtymologySectionProps) {
  const { t } = useI18n();
  const { styles } = props;
  const { primary, success, warning } = props.theme.colors;
  // Stands after `useI18n`, since React needs the same hooks at each render, with or without an
  // etymology.
  if (!etymology) return null;
  const parts = [
    {
      label: t('wordCard.prefix'),
      part: etymology.prefix,
      meaning: etymology.prefixMeaning,
      color: primary,
    },
    {
      label: t('wordCard.root'),
      part: etymology.root,
      meaning: etymology.rootMeaning,
      color: success,
    },
    {
      label: t('wordCard.suffix'),
      part: etymology.suffix,
      meaning: etymology.suffixMeaning,
      color: warning,
    },
  ].filter(({ part }) => part);
  // An analysis alone opens no panel: without a prefix, root or suffix the whole section stays
  // away.
  if (parts.length === 0) return null;
  return (
    <FoldablePanel emoji="💡" title={t('wordCard.etymology')} {...props}>
      {parts.map(({ label, part, meaning, color }) => (
        <View key={label} style={styles.part}>
          <StatusBadge text={label} color={color} />
          <Text style={styles.partText}>
            <Text style={styles.strong}>{part}</Text>
            {meaning ? ` (${meaning})` : ''}
          </Text>
        </View>
      ))}
      {etymology.analysis ? (
        <Text style={[styles.small, styles.note]}>{etymology.analysis}</Text>
      ) : null}
    </FoldablePanel>
  );
}
