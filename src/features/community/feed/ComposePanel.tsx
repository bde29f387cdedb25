/*
 * Shows the sheet in which a post is written: its type, its text, and the buttons to cancel or
 * publish. The draft lives in useCommunity and the parts here only read and set it, so closing the
 * sheet loses nothing. Publishing is left to the same hook, which closes the sheet when it
 * succeeds.
 */
import { View } from 'react-native';

import { Button } from '@/components/Button';
import { Sheet } from '@/components/Sheet';
import { Tappable } from '@/components/Tappable';
import { Text, TextInput } from '@/components/text';
import { useFocusLater } from '@/components/useFocusLater';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { getTypeColor, getTypeLabel, POST_TYPES } from '../postTypes';
import type { CommunityStyles } from '../styles';
import type { useCommunity } from './useCommunity';

/**
 * The type is derived from the hook's result, so a handler renamed there shows up here as a type
 * error.
 */
interface ComposePanelProps {
  community: ReturnType<typeof useCommunity>;
  styles: CommunityStyles;
}

/** Where a new post is written. Closed without publishing, it keeps what was written. */
export function ComposePanel({ community, styles }: ComposePanelProps) {
  const { t } = useI18n();
  return (
    <Sheet
      isOpen={community.showCompose}
      onClose={() => community.setShowCompose(false)}
      accessibilityLabel={t('community.newPost')}
    >
      <ComposeForm community={community} styles={styles} />
    </Sheet>
  );
}

/**
 * Cancel stays usable while a post is being sent: it hides the sheet but doesn't stop the request.
 * Publish is disabled meanwhile and shows the loading text.
 */
function ComposeForm({ community, styles }: ComposePanelProps) {
  const { t } = useI18n();
  const { colors } = useTheme().theme;
  const { composeType, isSubmitting } = community;
  const input = useFocusLater();
  return (
    <>
      <View style={styles.composeHeader}>
        <Button
          look="quiet"
          size="small"
          label={t('common.cancel')}
          onPress={() => community.setShowCompose(false)}
        />
        <Text style={styles.composeTitle} role="heading">
          {t('community.newPost')}
        </Text>
        <Button
          size="small"
          label={t(isSubmitting ? 'common.loading' : 'community.publish')}
          isDisabled={isSubmitting}
          onPress={community.handleSubmitPost}
        />
      </View>
      <View style={styles.types}>
        {POST_TYPES.map((type) => {
          const color = getTypeColor(type, colors);
          // Two hex digits are added as opacity: "#3366FF" becomes "#3366FF20", and hex 20 is 32
          // of 255, about 13 %. This needs a colour of the form #RRGGBB; a short or named colour
          // would no longer be valid.
          const chosen = { borderColor: color, backgroundColor: `${color}20` };
          const isChosen = type === composeType;
          // The label can't be null here, because the loop runs over values of PostType and each
          // of those has an entry in the table of looks. An unchosen type passes false as its
          // second style, which React Native ignores.
          return (
            <Tappable
              key={type}
              aria-pressed={isChosen}
              onPress={() => community.setComposeType(type)}
              style={[styles.type, isChosen && chosen]}
            >
              <Text style={[styles.typeLabel, isChosen && { color }]}>
                {t(getTypeLabel(type)!)}
              </Text>
            </Tappable>
          );
        })}
      </View>
      <TextInput
        ref={input}
        multiline
        value={community.composeText}
        onChangeText={community.setComposeText}
        placeholder={t('community.composePlaceholder')}
        placeholderTextColor={colors.text.tertiary}
        aria-label={t('community.composePlaceholder')}
        style={styles.composeInput}
      />
    </>
  );
}
