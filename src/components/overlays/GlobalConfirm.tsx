/*
 * Turns the current question into a dialog with one or two buttons. The hook supplies the
 * question, whether it is open, and the handlers; the buttons only report which callback was
 * chosen, and the dialog reports when it has closed.
 */
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { Dialog } from '../Dialog';
import { DialogButton } from './DialogButton';
import { useGlobalConfirm } from './useGlobalConfirm';

/** The one question the application asks; its answer runs after the dialog has gone. */
export function GlobalConfirm() {
  // Leaves 40 on either side and limits the height: a screen of 360 by 640 gives at most 280 by
  // 384.
  const { width, height } = useTheme().theme.screen;
  const { t } = useI18n();
  const { shown, isOpen, answer, back, handleClosed } = useGlobalConfirm();
  // Depends on the question, not on isOpen, so the dialog keeps its text while it closes.
  if (!shown) return null;
  return (
    <Dialog
      isOpen={isOpen}
      onClose={back}
      onClosed={handleClosed}
      title={shown.title}
      message={shown.message}
      style={{ maxWidth: width - 80, maxHeight: height * 0.6 }}
      buttons={
        <>
          {shown.showCancel === false ? null : (
            <DialogButton
              look="secondary"
              label={shown.cancelText ?? t('common.cancel')}
              onPress={() => answer('onCancel')}
            />
          )}
          <DialogButton
            look={shown.destructive ? 'danger' : 'primary'}
            icon={shown.destructive ? 'error-outline' : undefined}
            label={shown.confirmText ?? t('common.confirm')}
            onPress={() => answer('onConfirm')}
          />
        </>
      }
    />
  );
}
