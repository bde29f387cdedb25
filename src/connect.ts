import { onlineManager } from '@tanstack/react-query';

import { connectApi } from '@/api';
import { safe } from '@/async';
import { config } from '@/config';
import { setDatabaseHost } from '@/database/databaseManager';
import { buildAllRootIndexes } from '@/database/rootIndex';
import { i18n } from '@/i18n';
import { createLog } from '@/log';
import { getCurrentRouteName } from '@/navigation/handle';
import { appInfo } from '@/platform/appInfo/appInfo';
import { appState } from '@/platform/appState/appState';
import { files } from '@/platform/files/files';
import { keyValue } from '@/platform/keyValue/keyValue';
import { network } from '@/platform/network/network';
import { bindReleases } from '@/platform/releases/bindReleases';
import { secureStore } from '@/platform/secureStore/secureStore';
import { databases } from '@/platform/sqlite/databases';
import { connectSessions, tryGetSession } from '@/session';
import { useAppStore } from '@/stores/appStore';
import { confirm } from '@/stores/confirmStore';
import { connectSync } from '@/sync';

import wordsAsset from '../assets/words.db';

const log = createLog('App');

/** The phone's data had broken, and what was left of them is in a new place. */
function onRestored(): void {
  void tryGetSession()?.sync();
  confirm({
    title: i18n.t('restored.title'),
    message: i18n.t('restored.message'),
    confirmText: i18n.t('restored.confirm'),
    showCancel: false,
    onConfirm: () => {},
  });
}

/** What is counted and drawn from words can be read now. */
function onWordsReady(): void {
  log.info('词库已就绪');
  void tryGetSession()?.userStore.getState().reloadAfterSync();
  void safe('buildAllRootIndexes', buildAllRootIndexes);
}

/** Hands every lower folder what it needs of the device and of the folders above it. */
export function connect(): void {
  // A page can fall back on the server it came from.
  if (!config.apiUrl && appInfo.platform === 'android')
    log.error('Built without EXPO_PUBLIC_API_URL: there is no server to reach');
  bindReleases();
  setDatabaseHost({ databases, keyValue, wordsAsset, onRestored, onWordsReady });
  connectApi({ secureStore, appVersion: appInfo.version, toPlayable: files.toPlayable });
  connectSync({ network, appState });
  onlineManager.setEventListener((setOnline) => {
    void network.isConnected().then(setOnline);
    return network.onChange(setOnline);
  });
  connectSessions({
    keyValue,
    appState,
    getCurrentRouteName,
    loadAuthenticatedResources: () => useAppStore.getState().loadAuthenticatedResources(),
  });
}
