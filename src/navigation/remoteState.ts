import { setDynamicConfig, type DynamicConfig } from '../api/bases';
import { inBackground } from '../api/failures';
import { device } from '../platform/device';
import { documents } from '../platform/documents';
import { script } from '../platform/script';
import { RootViewManager } from '../services/overlays/RootViewManager';
import { StorageManager } from '../services/StorageManager';
import { hasUpdate } from '../services/text/numbers';
import { nothingToLose } from '../services/unfinished';
import { StateAtoms, store } from '../state';
import type { AppState, ShutDown, VersionInfo } from '../state/AppStateAtom';
import { sameAnswer } from '../state/reuse';

const CONFIG_KEY = 'DYNAMIC_CONFIG';

interface PlatformDocument extends Omit<VersionInfo, 'latestVersion'> {
  version: string;
}

const remember = (news: AppState) => store.set(StateAtoms.AppStateAtom.state, (state) => ({ ...state, ...news }));

export async function storedConfig(): Promise<DynamicConfig | undefined> {
  const stored = await StorageManager.get(CONFIG_KEY);
  return typeof stored === 'object' && stored !== null ? stored : undefined;
}

/** Takes over the service's configuration for this version; true when the script starts anew with it. */
async function adoptConfig(config: DynamicConfig | undefined): Promise<boolean> {
  if (!config || sameAnswer(await storedConfig(), config)) return false;
  await StorageManager.set(CONFIG_KEY, JSON.stringify(config));
  // A configuration that the device doesn't keep would restart the app for ever.
  if (!sameAnswer(await storedConfig(), config)) return false;
  // The restart may have to wait, but nothing more goes to the old server.
  setDynamicConfig(config);
  await nothingToLose();
  await script.restart();
  return true;
}

async function readPlatform() {
  const document = await documents.read<PlatformDocument>(`configs/${device.os}`);
  if (!document) return;
  const { version: latestVersion, minimumVersion, forceUpdate, dynamicConfig } = document;
  const hadMandatoryUpdate = hasUpdate(device.appVersion, minimumVersion);
  const hadOptionalUpdate = hasUpdate(device.appVersion, latestVersion);
  remember({
    versionInfo: { latestVersion, minimumVersion, forceUpdate, dynamicConfig },
    hadMandatoryUpdate,
    hadOptionalUpdate,
  });
  // A restart may have to wait until people are back at home, and this can't.
  if (hadMandatoryUpdate) setTimeout(RootViewManager.showMandatoryUpdateDialog, 300);
  if (await adoptConfig(dynamicConfig?.[device.appVersion])) return;
  if (hadOptionalUpdate && !hadMandatoryUpdate) setTimeout(RootViewManager.showOptionalUpdateDialog, 300);
}

async function readNewFeatures() {
  const newFeatureInfo = await documents.read<Record<string, unknown>>('feature_settings/feature_info_dialog');
  if (newFeatureInfo) remember({ newFeatureInfo });
}

function followShutDown(shutDown: ShutDown = {}) {
  const { shutDown: before, hadMandatoryUpdate } = store.get(StateAtoms.AppStateAtom.state) ?? {};
  remember({ shutDown });
  if (shutDown.isShutdownApp)
    RootViewManager.showRootPersistentView({ name: 'shutDown', props: { shutdownData: shutDown } });
  else if (before?.isShutdownApp) {
    RootViewManager.clearRootView();
    if (hadMandatoryUpdate) RootViewManager.showMandatoryUpdateDialog();
  }
}

/** Follows what the service says to all its clients: shutdown, versions, configuration. Without an answer nothing changes. */
export function getAppState() {
  documents.watch<ShutDown>('configs/shutdown', followShutDown);
  inBackground(readPlatform());
  inBackground(readNewFeatures());
}
