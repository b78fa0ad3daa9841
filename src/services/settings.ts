import type { FirstSettings } from '../../settings.config.ts';

declare const __SETTINGS__: FirstSettings;

/**
 * Turns a path of the app's own origin into a full URL. Older browsers only accept "ws" URLs for web sockets.
 */
function withOrigin(name: string, value: string): string {
  const url = value.startsWith('/') ? new URL(value, window.location.origin).href : value;
  return name === 'CHAT_WEBSOCKET' ? url.replace(/^http/, 'ws') : url;
}

export const resolveUrls = <Settings extends object>(rawSettings: Settings) =>
  Object.fromEntries(
    Object.entries(rawSettings).map(([name, value]) => [
      name,
      name === 'BASENAME' ? value : withOrigin(name, value),
    ]),
  ) as Settings;

export const settings = resolveUrls(__SETTINGS__);
