import type { FirstSettings } from '../../settings.config.ts';

declare const __SETTINGS__: FirstSettings;

/**
 * Turns a path of the app's own origin into a full URL. Older browsers only accept "ws" URLs for web sockets.
 */
function withOrigin(name: string, value: string): string {
  const address = value.startsWith('/') ? new URL(value, window.location.origin).href : value;
  return name === 'CHAT_WEBSOCKET' ? address.replace(/^http/, 'ws') : address;
}

export const resolveAddresses = <Given extends object>(given: Given) =>
  Object.fromEntries(
    Object.entries(given).map(([name, value]) => [
      name,
      name === 'BASENAME' ? value : withOrigin(name, value),
    ]),
  ) as Given;

export const settings = resolveAddresses(__SETTINGS__);
