import { useEffect, useState } from 'react';

import { apiClient } from '@/api/apiClient';

interface Greetings {
  zhCN: string;
  enUS: string;
}

/** The greeting of the day in both languages; asked for once. */
export function useDailyGreeting() {
  const [greetings, setGreetings] = useState<Greetings | null>(null);
  const [loading, setLoading] = useState(true);
  useEffect(() => {
    apiClient
      .getDailyGreeting()
      .then(({ success, data }) => {
        const texts = data?.greetings;
        if (success) setGreetings({ zhCN: texts?.['zh-CN'] || '', enUS: texts?.['en-US'] || '' });
      })
      // The client has spoken for failures that matter; the screen has a line of its own.
      .catch(() => {})
      .finally(() => setLoading(false));
  }, []);
  return { greetings, loading };
}
