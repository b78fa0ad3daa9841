import type { FirstSettings } from '../../settings.config.ts';

declare const __SETTINGS__: FirstSettings;

/** Addresses of the app's own origin are written from "/"; a request needs them whole. */
function withOrigin(name: string, value: string): string {
  if (!value.startsWith('/')) return value;
  const address = new URL(value, window.location.origin);
  if (name === 'CHAT_WEBSOCKET') address.protocol = address.protocol === 'https:' ? 'wss:' : 'ws:';
  return address.href;
}

export const wholeAddresses = <Given extends object>(given: Given) =>
  Object.fromEntries(
    Object.entries(given).map(([name, value]) => [
      name,
      name === 'BASENAME' ? value : withOrigin(name, value),
    ]),
  ) as Given;

export const settings = wholeAddresses(__SETTINGS__);
