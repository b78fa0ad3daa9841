import type { LaterSettings } from '../../settings.config.ts';
import { resolveAddresses } from './settings';

declare const __LATER_SETTINGS__: LaterSettings;

/** Settings that the log-in page doesn't need. Read those in JSON with `remoteSettings.json`. */
export const lazySettings = resolveAddresses(__LATER_SETTINGS__);
