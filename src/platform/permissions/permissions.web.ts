import type { Permissions, PermissionState } from './types';

const GRANTED: PermissionState = { granted: true, canAskAgain: true, undetermined: false };

async function getMicrophone(): Promise<PermissionState> {
  const { state } = await navigator.permissions.query({ name: 'microphone' as PermissionName });
  return {
    granted: state === 'granted',
    canAskAgain: state !== 'denied', // the browser remembers a refusal until the user takes it back
    undetermined: state === 'prompt',
  };
}

async function askForMicrophone(): Promise<PermissionState> {
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ audio: true });
    stream.getTracks().forEach((track) => track.stop());
    return GRANTED;
  } catch (error) {
    if (error instanceof DOMException && error.name === 'NotAllowedError') return getMicrophone();
    throw error;
  }
}

/** Pictures come through file choosers, where the choice itself is the permission. */
export const permissions: Permissions = {
  get: async (kind) => (kind === 'microphone' ? getMicrophone() : GRANTED),
  ask: async (kind) => (kind === 'microphone' ? askForMicrophone() : GRANTED),
  async openSettings() {}, // a page can't open them
};
