import { useState } from 'react';

import { permissions } from '@/platform/permissions/permissions';
import type { PermissionKind, PermissionState } from '@/platform/permissions/types';
import { type PermissionType, usePermissionGuideStore } from '@/stores/permissionGuideStore';

/** "denied" can be asked again, "blocked" only changed in the system's settings. */
type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'undetermined';

const KINDS: Record<PermissionType, PermissionKind> = {
  camera: 'camera',
  mediaLibrary: 'photos',
  microphone: 'microphone',
};

function toStatus({ granted, undetermined, canAskAgain }: PermissionState): PermissionStatus {
  if (granted) return 'granted';
  if (undetermined) return 'undetermined';
  return canAskAgain ? 'denied' : 'blocked';
}

async function checkPermission(type: PermissionType): Promise<PermissionStatus> {
  const status = toStatus(await permissions.get(KINDS[type]));
  // Until it was asked, the system can't tell whether a question for the microphone would show.
  return type === 'microphone' && status !== 'granted' ? 'undetermined' : status;
}

async function askPermission(type: PermissionType): Promise<PermissionStatus> {
  try {
    return toStatus(await permissions.ask(KINDS[type]));
  } catch (error) {
    if (type === 'microphone') return 'denied';
    throw error;
  }
}

/** One kind of permission; the system's own question comes only after a guide has said why. */
export function usePermission(type: PermissionType) {
  const [status, setStatus] = useState<PermissionStatus>('undetermined');
  const { showGuide } = usePermissionGuideStore.getState();
  const learn = (next: PermissionStatus) => {
    setStatus(next);
    return next;
  };
  return {
    status,
    check: async () => learn(await checkPermission(type)),
    /** Whether the permission is granted in the end. */
    async request(): Promise<boolean> {
      const known = await checkPermission(type);
      if (known === 'granted' || known === 'blocked') learn(known);
      if (known === 'granted') return true;
      const isAllowed = await showGuide(type);
      if (!isAllowed) return false;
      if (known === 'blocked') {
        await permissions.openSettings();
        return false;
      }
      return learn(await askPermission(type)) === 'granted';
    },
    openSettings: permissions.openSettings,
  };
}
