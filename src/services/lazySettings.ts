import type { LazySettings } from '../../settings.config.ts';
import { resolveUrls } from './settings';

declare const __LATER_SETTINGS__: LazySettings;

/** Settings that the log-in page doesn't need. Read those in JSON with `remoteSettings.json`. */
export const lazySettings = resolveUrls(__LATER_SETTINGS__);
