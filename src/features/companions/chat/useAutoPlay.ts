import { useEffect, useRef, useState } from 'react';

import { keyValue } from '@/platform/keyValue/keyValue';

/** One setting of the device, for all users and characters. */
const KEY = 'companion_auto_play_tts';

/** Whether a character's messages are spoken as they come. */
export function useAutoPlay() {
  const [autoPlayTTS, setAutoPlayTTS] = useState(true);
  /** What holds now, or will as soon as the stored setting was read. */
  const latest = useRef(Promise.resolve(true));

  useEffect(() => {
    const stored = keyValue.get(KEY).then(
      (value) => value !== 'false',
      () => true,
    );
    latest.current = stored;
    void stored.then((isOn) => {
      if (latest.current === stored) setAutoPlayTTS(isOn);
    });
  }, []);

  return {
    autoPlayTTS,
    getAutoPlay: () => latest.current,
    changeAutoPlay(isOn: boolean) {
      latest.current = Promise.resolve(isOn);
      setAutoPlayTTS(isOn);
      keyValue.set(KEY, String(isOn)).catch(() => {}); // Then it holds until the chat is left.
    },
  };
}
