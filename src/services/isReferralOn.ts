import type { Configurations } from './records';
import { remoteSettings } from './remoteSettings';

/** Whether users can invite friends. Undefined while the remote settings aren't loaded. */
export function isReferralOn(configurations: Configurations | null | undefined): boolean | undefined {
  const setting = remoteSettings.json<unknown>(configurations, 'frontEnd.referral.enabled', false);
  return setting === undefined ? undefined : Boolean(setting);
}
