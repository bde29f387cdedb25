import { useEffect, useState } from 'react';
import { useStore } from 'zustand';

import { type AudioPlayer, createAudioPlayer } from './createAudioPlayer';

/** A view's own player of recordings and other stored sounds; it falls silent when the view goes. */
export function useAudioPlayer(): AudioPlayer {
  const [player] = useState(createAudioPlayer);
  useEffect(() => {
    player.open();
    return player.close;
  }, [player]);
  return useStore(player.store);
}
