import type { AppState, AppStateName } from './types';

const current = (): AppStateName => (document.hidden ? 'background' : 'active');

export const appState: AppState = {
  current,
  onChange(listener) {
    let last = current();
    const tell = (state: AppStateName) => {
      if (state !== last) listener((last = state));
    };
    const onVisibility = () => tell(current());
    // A page that is closed or left may not be hidden before: the last chance to save.
    const onLeave = () => tell('background');
    document.addEventListener('visibilitychange', onVisibility);
    window.addEventListener('pagehide', onLeave);
    window.addEventListener('pageshow', onVisibility);
    return () => {
      document.removeEventListener('visibilitychange', onVisibility);
      window.removeEventListener('pagehide', onLeave);
      window.removeEventListener('pageshow', onVisibility);
    };
  },
};
