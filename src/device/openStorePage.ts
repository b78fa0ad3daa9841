import { AppUpdate } from '@capawesome/capacitor-app-update';
import { laterSettings } from '@/services/laterSettings';

/** Leads to the app's own page in the store of the phone. Only iOS has to be told which one that is. */
export const openStorePage = (): Promise<void> =>
  AppUpdate.openAppStore({ appId: laterSettings.APP_STORE_ID });
