import type { Context } from 'hono';
import { type Env, ipAddressOf } from '../../http.ts';
import type { Device, LoginActivity } from '../../seeds/access.ts';
import type { Account } from '../../seeds/accounts.ts';
import { state } from '../../state.ts';
import { issueToken, newSessionId } from '../../tokens.ts';

const systems: [RegExp, LoginActivity['osName']][] = [
  [/iPhone|iPad/, 'IOS'],
  [/Android/, 'ANDROID'],
  [/Windows/, 'WINDOWS'],
  [/Mac OS/, 'MAC'],
  [/Linux|X11/, 'UNIX'],
];

/** Records the log-in and returns a new token. */
export function completeLogIn(c: Context<Env>, account: Account, device?: Device) {
  const deviceName = device ? device.name || device.model : null;
  const userAgent = c.req.header('User-Agent') ?? '';
  const osName = systems.find(([pattern]) => pattern.test(userAgent))?.[1] ?? 'UNKNOWN';
  const isMobile = osName === 'IOS' || osName === 'ANDROID' || deviceName !== null;
  state.loginActivities.push({
    accountId: account.id,
    ip: ipAddressOf(c.env),
    lastLogin: Date.now(),
    deviceName,
    osName,
    platform: isMobile ? 'MOBILE' : 'DESKTOP',
  });
  account.lastLogin = new Date().toISOString();
  account.lastSession = account.lastLogin;
  const sessionId = newSessionId();
  device?.sessions.add(sessionId);
  return c.json({ token: issueToken(account.id, sessionId) });
}
