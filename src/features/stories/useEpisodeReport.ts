import { useMutation } from '@tanstack/react-query';

import { createLog } from '@/log';
import { useRequiredSession } from '@/session';
import type { OutboxPayloads } from '@/sync';

const log = createLog('StoryPractice');

/** Keeps the result of an episode: lists show it from then on, and the server hears of it when it can be reached. */
export function useEpisodeReport() {
  const session = useRequiredSession();
  const { mutate, isError, variables } = useMutation({
    mutationFn: (result: OutboxPayloads['episode_finished']) =>
      session.record('episode_finished', result),
    onError: (error) => log.error('保存剧情进度失败:', error),
  });
  return {
    report: mutate,
    /** Not even this device could keep it. */
    isUnsaved: isError,
    retry: () => variables && mutate(variables),
  };
}
