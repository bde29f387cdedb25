/*
 * Connects the preparation hook to its animation; without a config the screen stays blank while
 * the hook navigates back.
 */
import { Screen } from '@/components/Screen';

import { LoadingAnimation } from './LoadingAnimation';
import { useSessionPreparation } from './useSessionPreparation';

export function ConversationLoadingScreen() {
  const { config, ...preparation } = useSessionPreparation();
  return <Screen>{config ? <LoadingAnimation config={config} {...preparation} /> : null}</Screen>;
}
