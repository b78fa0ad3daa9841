import type { LaterSettings } from '../../settings.config.ts';
import { wholeAddresses } from './settings';

declare const __LATER_SETTINGS__: LaterSettings;

/** Settings that the log-in doesn't read. Those in JSON are for `remoteSettings.json`. */
export const lazySettings = wholeAddresses(__LATER_SETTINGS__);
