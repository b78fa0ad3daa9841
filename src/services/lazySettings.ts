import type { LaterSettings } from '../../settings.config.ts';
import { wholeAddresses } from './settings';

declare const __LATER_SETTINGS__: LaterSettings;

/** Settings that the log-in page doesn't need. Read those in JSON with `remoteSettings.json`. */
export const lazySettings = wholeAddresses(__LATER_SETTINGS__);
