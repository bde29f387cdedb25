import type { EpisodeConfig } from '@/api/stories';
import { fetchUrlAhead } from '@/audio';

/** Brings the lines of an episode onto the device in their order, so that none has to be waited for. */
export async function fetchEpisodeAhead({ script }: EpisodeConfig, isWanted: () => boolean) {
  for (const line of script)
    if ('audioUrl' in line && line.audioUrl && isWanted()) await fetchUrlAhead(line.audioUrl);
}
