import type { Settings } from '../../settings.config.ts';

declare const __SETTINGS__: Settings;

/** Addresses of the app's own origin are written from "/"; a request needs them whole. */
function withOrigin(name: string, value: string): string {
  if (!value.startsWith('/')) return value;
  const address = new URL(value, window.location.origin);
  if (name === 'CHAT_WEBSOCKET') address.protocol = address.protocol === 'https:' ? 'wss:' : 'ws:';
  return address.href;
}

export const settings = Object.fromEntries(
  Object.entries(__SETTINGS__).map(([name, value]) => [
    name,
    name === 'BASENAME' ? value : withOrigin(name, value),
  ]),
) as Settings;
