import type { Account } from '../seeds/accounts.ts';
import { newPersonalSettings, type PersonalSettings } from '../seeds/personalSettings.ts';
import { state } from '../state.ts';

export function settingsOf({ id }: Account): PersonalSettings {
  state.personalSettings[id] ??= newPersonalSettings();
  return state.personalSettings[id];
}
