import { useEffect } from 'react';

import { useI18n } from '@/i18n';
import { type PermissionType, usePermissionGuideStore } from '@/stores/permissionGuideStore';

import { Dialog } from '../Dialog';
import { DialogButton } from './DialogButton';

const GUIDES = {
  camera: {
    icon: 'photo-camera',
    title: 'permissionRationale.cameraTitle',
    message: 'permissionRationale.cameraMessage',
  },
  mediaLibrary: {
    icon: 'photo-library',
    title: 'permissionRationale.storageTitle',
    message: 'permissionRationale.storageMessage',
  },
  microphone: {
    icon: 'mic',
    title: 'permissionRationale.micTitle',
    message: 'permissionRationale.micMessage',
  },
} as const;

/** Says why a permission is needed before the system asks for it. */
export function PermissionGuideModal() {
  const type = usePermissionGuideStore((state) => (state.visible ? state.permissionType : null));
  // The dialog goes with the session: whoever waits for its answer must not wait for ever.
  useEffect(() => () => usePermissionGuideStore.getState().cancel(), []);
  return type ? <Guide key={type} type={type} /> : null;
}

/** It has no way out but its two answers, and makes room at once for the system's own question. */
function Guide({ type }: { type: PermissionType }) {
  const { t } = useI18n();
  const { icon, title, message } = GUIDES[type];
  const { cancel, confirm } = usePermissionGuideStore.getState();
  return (
    <Dialog
      isOpen
      icon={icon}
      title={t(title)}
      message={t(message)}
      style={{ maxWidth: undefined }}
      buttons={
        <>
          <DialogButton look="secondary" label={t('common.cancel')} onPress={cancel} />
          <DialogButton label={t('permissionRationale.allow')} onPress={confirm} />
        </>
      }
    />
  );
}
