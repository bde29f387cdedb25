import { createLog } from '@/log';
import { permissions } from '@/platform/permissions/permissions';
import { usePermissionGuideStore } from '@/stores/permissionGuideStore';

const log = createLog('audioUtils');

/** Whether the microphone may be used. Asks when it isn't known yet; never fails. */
export async function requestAudioPermission(_reason?: string): Promise<boolean> {
  try {
    const known = await permissions.get('microphone');
    if (known.granted) return true;
    const isAllowed = await usePermissionGuideStore.getState().showGuide('microphone');
    if (!isAllowed) return false;
    const answer = await permissions.ask('microphone');
    if (!answer.granted && !answer.canAskAgain) await permissions.openSettings();
    return answer.granted;
  } catch (error) {
    log.error('请求录音权限失败:', error);
    return false;
  }
}
