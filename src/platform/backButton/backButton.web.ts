/*
 * Turns the browser's back button and the Escape key into presses offered to the registered
 * listeners. The window's events are watched only while a listener is registered, and a press
 * dealt with renews the history entry it used up.
 */
import type { BackButton } from './types';

const listeners: (() => boolean)[] = [];
/**
 * `some` stops at the first listener that returns true.
 */
const press = (): boolean => [...listeners].reverse().some((listener) => listener());

// The browser's back button takes an entry off the history, so one of ours always lies on top.
const GUARD = 'quillory-back';
const guard = () => history.pushState(GUARD, '');

function onPopState() {
  if (press()) guard();
  else history.back();
}

function onKeyDown(event: KeyboardEvent) {
  if (event.key === 'Escape' && !event.isComposing && press()) event.preventDefault();
}

export const backButton: BackButton = {
  onPress(listener) {
    if (listeners.length === 0) {
      if (history.state !== GUARD) guard();
      window.addEventListener('popstate', onPopState);
      window.addEventListener('keydown', onKeyDown);
    }
    listeners.push(listener);
    return () => {
      listeners.splice(listeners.lastIndexOf(listener), 1);
      if (listeners.length > 0) return;
      window.removeEventListener('popstate', onPopState);
      window.removeEventListener('keydown', onKeyDown);
    };
  },
};
