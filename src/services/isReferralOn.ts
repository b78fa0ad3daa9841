import type { Configurations } from './records';
import { remoteSettings } from './remoteSettings';

/** Whether the operator lets people invite friends; unknown without the settings. */
export function isReferralOn(configurations: Configurations | null | undefined): boolean | undefined {
  const setting = remoteSettings.json<unknown>(configurations, 'frontEnd.referral.enabled', false);
  return setting === undefined ? undefined : Boolean(setting);
}
