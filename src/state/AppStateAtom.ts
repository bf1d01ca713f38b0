import type { DynamicConfig } from '../api/bases';
import { keyedAtom } from './keyedAtom';

/** The shutdown notice of the service; texts by locale code, "{n}" standing for a line break. */
export interface ShutDown {
  isShutdown?: boolean;
  isShutdownApp?: boolean;
  start?: Date;
  end?: Date;
  shutDownNote?: { title?: Record<string, string>; description?: Record<string, string> };
}

export interface VersionInfo {
  latestVersion?: string;
  minimumVersion?: string;
  forceUpdate?: boolean;
  /** Configuration by app version. */
  dynamicConfig?: Record<string, DynamicConfig>;
}

/** What the service's remote documents say, as far as they have arrived. */
export interface AppState {
  shutDown?: ShutDown;
  versionInfo?: VersionInfo;
  hadMandatoryUpdate?: boolean;
  hadOptionalUpdate?: boolean;
  newFeatureInfo?: Record<string, unknown>;
}

export const AppStateAtom = {
  state: keyedAtom<AppState | null>('appStateAtom', null),
};
